import type { Action } from '../actions';
import { Component } from '../component';

/** Plays actions by name and emits "stopped" at their end. */
export class ClipPlayer extends Component {
  clips: Record<string, Action> = {};
  playOnLoad = '';

  play(_name: string): void {}

  stop(): void {}
}
