import type { Clip } from './assets';
import type { AudioBackend } from './audio';

/** Answers like a sound player and plays nothing: for machines and tests without sound. */
export class SilentAudio implements AudioBackend {
  private readonly playing = new Map<number, Clip>();
  private next = 0;

  play(clip: Clip): number {
    this.playing.set(this.next, clip);
    return this.next++;
  }

  stop(id: number): void {
    this.playing.delete(id);
  }

  stopAll(): void {
    this.playing.clear();
  }

  duration(id: number): number {
    return this.playing.get(id)?.duration ?? 0;
  }

  pause(): void {}
  resume(): void {}
  setVolume(): void {}
  pauseAll(): void {}
  resumeAll(): void {}
  uncache(): void {}
}
