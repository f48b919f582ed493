import type { Clip } from './assets';
import type { AudioBackend } from './audio';

/** Plays nothing: for machines and tests without sound. */
export class SilentAudio implements AudioBackend {
  private next = 0;

  play(_clip: Clip): number {
    return this.next++;
  }

  stop(_id: number): void {}
  stopAll(): void {}
  pause(): void {}
  resume(): void {}
  setVolume(): void {}
  pauseAll(): void {}
  resumeAll(): void {}
}
