import type { SkeletonData } from '../assets';
import { Component } from '../component';
import type { Mark } from '../effects';
import { report } from '../errors';
import { frame } from '../frame';
import { skeleton } from '../skeletons';

/** Plays the actions of an animation. Its listener hears the end of every pass, also of an unknown action. */
export class Skeleton extends Component {
  data: SkeletonData | null = null;
  timeScale = 1;
  /** Path under "spine/" and the action that plays on load. */
  path = '';
  action = '';
  loop = false;
  /** What plays now, and how many seconds of it have passed; the node is redrawn each frame meanwhile. */
  playing = '';
  time = 0;
  private isLooping = false;
  private isOver = true;
  /** The frame in which the action began; its time counts from the next one on. */
  private born = 0;
  private listener: ((action: string) => void) | null = null;

  play(action: string, loop: boolean): void {
    this.playing = action;
    this.isLooping = loop;
    this.isOver = false;
    this.time = 0;
    this.born = frame.count;
    this.node.redraw();
  }

  onComplete(listener: ((action: string) => void) | null): void {
    this.listener = listener;
  }

  /** Goes on by the time of one frame. */
  advance(dt: number): void {
    if (this.isOver || this.born === frame.count) return;
    this.time += dt * this.timeScale;
    this.node.redraw();
    const length = this.source.duration(this.playing);
    if (this.time < length) return;
    this.isOver = !this.isLooping;
    this.time = this.isLooping ? this.time % length : length;
    try {
      this.listener?.(this.playing);
    } catch (error) {
      report(error);
    }
  }

  /** What is to be seen now. */
  get marks(): readonly Mark[] {
    const { playing, source } = this;
    return playing ? source.draw(playing, Math.min(1, this.time / source.duration(playing))) : [];
  }

  override onLoad(): void {
    if (this.action && !this.playing) this.play(this.action, this.loop);
  }

  override onEnable(): void {
    frame.animated.add(this);
  }

  override onDisable(): void {
    frame.animated.delete(this);
  }

  private get source(): SkeletonData {
    this.data ??= skeleton(this.path);
    return this.data;
  }
}
