/*
 * Turns a named action into a sequence on the node whose last step emits "stopped", keeping its
 * handle so that one clip replaces another.
 */
import type { Action, ActionHandle } from '../actions';
import { Component } from '../component';
import { call, sequence } from '../sequences';

/** Plays actions by name and emits "stopped" at their end. */
export class ClipPlayer extends Component {
  clips: Record<string, Action> = {};
  playOnLoad = '';
  private clip: ActionHandle | null = null;

  play(name: string): void {
    this.stop();
    // An unknown name still emits "stopped", so listeners are not left waiting.
    const steps = this.clips[name];
    this.clip = this.node.run(
      sequence(
        ...(steps ? [steps] : []),
        call(() => this.node.emit('stopped', name)),
      ),
    );
  }

  stop(): void {
    if (this.clip) this.node.stopAction(this.clip);
    this.clip = null;
  }

  override onLoad(): void {
    if (this.playOnLoad) this.play(this.playOnLoad);
  }
}
