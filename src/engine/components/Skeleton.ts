import type { SkeletonData } from '../assets';
import { Component } from '../component';

/** Plays the actions of an animation. Its listener hears the end of every pass, also of an unknown action. */
export class Skeleton extends Component {
  data: SkeletonData | null = null;
  timeScale = 1;
  premultipliedAlpha = false;
  /** Path under "spine/" and the action that plays on load. */
  path = '';
  action = '';
  loop = false;

  /** What plays now, and how many seconds of it have passed; the node is redrawn each frame meanwhile. */
  playing = '';
  time = 0;

  play(_track: number, _action: string, _loop: boolean): void {}

  onComplete(_listener: ((action: string) => void) | null): void {}
}
