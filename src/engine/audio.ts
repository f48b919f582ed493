import type { Clip } from './assets';

/** Sounds by the id that `play` gives; -1 means none. Unknown ids are ignored. */
export interface AudioBackend {
  play(clip: Clip, loop: boolean, volume: number): number;
  stop(id: number): void;
  pause(id: number): void;
  resume(id: number): void;
  setVolume(id: number, volume: number): void;
  stopAll(): void;
  pauseAll(): void;
  resumeAll(): void;
}
