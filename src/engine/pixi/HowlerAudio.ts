import { Howl, Howler } from 'howler';
import type { Clip } from '../assets';
import type { AudioBackend } from '../audio';

declare module 'howler' {
  interface Howl {
    _refreshBuffer(sound: { _node: { bufferSource?: AudioBufferSourceNode | null } }): this;
  }
}

/** What is asked for twice while the device still wakes begins twice there, and nothing would ever end the first one. */
class Sound extends Howl {
  override _refreshBuffer(sound: Parameters<Howl['_refreshBuffer']>[0]): this {
    sound._node.bufferSource?.stop();
    return super._refreshBuffer(sound);
  }
}

/** The part of music that goes round. */
const ROUND = 'round';

const part = ([start, end]: readonly [number, number]): [offset: number, duration: number, loop: boolean] => [
  start * 1000,
  (end - start) * 1000,
  true,
];

/** Nothing is heard before the first touch, nor from a hidden page. */
const isAllowed = () => !document.hidden && navigator.userActivation?.hasBeenActive !== false;

/**
 * Sounds in the browser. It refuses them before the first touch: music waits for it, and effects are skipped, since
 * they would all be heard at once. Without a sound device everything stays silent.
 */
export class HowlerAudio implements AudioBackend {
  private readonly howls = new Map<string, Howl>();
  private readonly playing = new Map<number, Howl>();

  constructor() {
    window.addEventListener('pointerup', () => this.wake());
  }

  play(clip: Clip, loop: boolean, volume: number): number {
    if (!loop && !isAllowed()) return -1;
    const howl = this.howlOf(clip);
    const id = howl.play(loop && clip.loop ? ROUND : undefined);
    howl.loop(loop, id);
    howl.volume(volume, id);
    if (!loop) howl.once('end', () => this.playing.delete(id), id);
    this.playing.set(id, howl);
    // It begins when the page is to be seen again.
    if (document.hidden) howl.pause(id);
    return id;
  }

  stop(id: number): void {
    this.playing.get(id)?.stop(id);
    this.playing.delete(id);
  }

  pause(id: number): void {
    this.playing.get(id)?.pause(id);
  }

  resume(id: number): void {
    const howl = this.playing.get(id);
    if (!howl || howl.playing(id)) return;
    // What was asked for while the page was hidden is fetched now.
    if (howl.state() === 'unloaded' && isAllowed()) howl.load();
    howl.play(id);
  }

  setVolume(id: number, volume: number): void {
    this.playing.get(id)?.volume(volume, id);
  }

  stopAll(): void {
    for (const id of [...this.playing.keys()]) this.stop(id);
  }

  pauseAll(): void {
    for (const id of this.playing.keys()) this.pause(id);
  }

  resumeAll(): void {
    if (Howler.ctx?.state === 'running') for (const id of this.playing.keys()) this.resume(id);
    else this.wake();
  }

  /**
   * A phone that has slept or rung may keep the sound to itself, some until they are touched. What is begun before it
   * gives it back may stay silent for good.
   */
  private async wake(): Promise<void> {
    if (!this.playing.size || Howler.ctx?.state === 'running') return;
    try {
      await Howler.ctx?.resume();
    } catch {
      return;
    }
    if (!document.hidden) for (const id of this.playing.keys()) this.resume(id);
  }

  private howlOf(clip: Clip): Howl {
    let howl = this.howls.get(clip.url);
    if (!howl) {
      howl = this.open(clip);
      this.howls.set(clip.url, howl);
    }
    return howl;
  }

  /** What nobody can hear yet is not fetched yet. What a weak line has lost is fetched again the next time. */
  private open(clip: Clip): Howl {
    const { url, loop } = clip;
    const sprite = loop && { [ROUND]: part(loop) };
    const howl = new Sound({ src: url, sprite, preload: isAllowed(), onloaderror: () => this.forget(url) });
    if (!isAllowed()) window.addEventListener('pointerup', () => howl.load(), { once: true });
    return howl;
  }

  private forget(url: string): void {
    const lost = this.howls.get(url);
    lost?.unload();
    this.howls.delete(url);
    for (const [id, howl] of this.playing) if (howl === lost) this.playing.delete(id);
  }
}
