/*
 * Drives AudioMgr against a Speaker that notes the name of a clip under its play id and drops it
 * when stopped. Before each test the clips are stored under the same sounds/ paths that getUrl
 * builds, and speaker and manager are new. A test makes its requests, lets settle bring the clips
 * in, then compares what is still heard, in starting order.
 */
import { beforeEach, expect, it } from 'vitest';
import { reg } from '../core/registry';
import { type Clip, engine } from '../engine';
import { SilentAudio } from '../engine/silence';
import { AudioMgr } from './AudioMgr';
import { settle, stage } from './testing';

class Speaker extends SilentAudio {
  readonly heard = new Map<number, string>();

  override play(clip: Clip): number {
    const id = super.play(clip);
    this.heard.set(id, clip.name);
    return id;
  }

  override stop(id: number): void {
    super.stop(id);
    this.heard.delete(id);
  }

  override stopAll(): void {
    super.stopAll();
    this.heard.clear();
  }
}

let speaker: Speaker;
let audio: AudioMgr;
const heard = () => [...speaker.heard.values()];

beforeEach(async () => {
  const { assets } = await stage();
  for (const name of ['typing', 'town', 'battle']) {
    assets.put(`sounds/${name}`, 'sound', { name, url: '', duration: 1 });
  }
  speaker = new Speaker();
  engine.audio = speaker;
  // The manager's init is not called, so it keeps its default settings with both switches on.
  // These two stand in for the saved record, which stopBGM and startBGM write to when they turn
  // the switch.
  reg.front.getStaticUserData = () => ({});
  reg.front.setStaticUserData = () => {};
  audio = new AudioMgr();
});

it('types no more when the story ended before the sound came', async () => {
  audio.playKeyBoardVoice('typing');
  audio.stopKeyBoardVoice();
  await settle();
  expect(heard()).toEqual([]);
  audio.playKeyBoardVoice('typing');
  expect(heard()).toEqual(['typing']);
});

// The second town comes within 80 milliseconds of the first and is dropped; battle has a path of
// its own and passes.
it('lets be heard once what happens in two places at the same time', async () => {
  audio.playSFX('town');
  audio.playSFX('town');
  audio.playSFX('battle');
  await settle();
  expect(heard()).toEqual(['town', 'battle']);
});

it('begins no music that was stopped before it came: the first paper is read in silence', async () => {
  audio.playBGM('town');
  audio.stopPlayBGM();
  await settle();
  expect(heard()).toEqual([]);
});

it('plays the music asked for last, also when that was while the music was off', async () => {
  audio.playBGM('town');
  audio.playBGM('battle');
  await settle();
  expect(heard()).toEqual(['battle']);
  audio.stopBGM();
  audio.playBGM('town');
  expect(heard()).toEqual([]);
  audio.startBGM();
  await settle();
  expect(heard()).toEqual(['town']);
});
