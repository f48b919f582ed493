import type { StaticUserData } from '../core/CommonFront';
import { reg } from '../core/registry';
import { type Clip, engine } from '../engine';
import { fitWidthHeightReset } from './common/fit';
import { ResMgr } from './ResMgr';
import { SOUNDS } from './sounds';

declare module '../core/registry' {
  interface Registry {
    audioMgr: AudioMgr;
  }
}

type SoundSettings = NonNullable<StaticUserData['music']>;

const DEFAULTS: SoundSettings = { bgmVolume: 0.4, sfxVolume: 0.3, bgmIsPlay: true, sfxIsPlay: true };
const NONE = -1;
const VOICE_VOLUME = 0.6;
const WECHAT_VOLUME = 0.5;
/** In milliseconds. What one tap brings in several places is heard once: together it would only be louder. */
const AT_ONCE = 80;

export interface AudioMgr extends Readonly<typeof SOUNDS> {}

/** Music, effects and voices, with the player's two switches. */
export class AudioMgr {
  bgmPath = '';
  music: Readonly<SoundSettings> = DEFAULTS;
  keyBoardAudioClip: Clip | null = null;
  private bgmAudioID = NONE;
  /** Nothing has stopped it since it was asked for. */
  private isMusicDue = false;
  private talentAudioId = NONE;
  /** Whom the player waits to hear: a clip may arrive after he has turned to somebody else, or left. */
  private talentVoice = '';
  private keyBoardAudioId = NONE;
  private isTyping = false;
  /** When each effect was last heard, by the page's own clock. */
  private readonly heard = new Map<string, number>();

  constructor() {
    Object.assign(this, SOUNDS);
  }

  init(): void {
    this.music = { ...DEFAULTS, ...reg.front.getStaticUserData().music };
    engine.onHide(() => this.pauseAll());
    engine.onShow(() => {
      this.resumeAll();
      fitWidthHeightReset();
    });
  }

  getUrl(path: string): string {
    return `sounds/${path}`;
  }

  /** The last music asked for plays, whichever clip arrives first. */
  playBGM(path: string): void {
    this.bgmPath = path;
    this.stopMusic();
    if (!this.music.bgmIsPlay) {
      console.log('-----------------------------停止背景音乐！');
      return;
    }
    this.isMusicDue = true;
    ResMgr.loadAudio(this.getUrl(path), clip => {
      if (this.bgmPath !== path || !this.isMusicDue) return;
      this.stopMusic();
      this.bgmAudioID = engine.audio.play(clip, true, this.music.bgmVolume);
    });
  }

  playSFX(path: string): void {
    const url = this.getUrl(path);
    if (!this.hasEffects) return;
    const isWechat = globalThis.sdk?.getSdkPlatformName() === 'wechat';
    ResMgr.loadAudio(url, clip => {
      const now = performance.now();
      const silence = isWechat ? clip.duration * 1000 : AT_ONCE;
      if (now - (this.heard.get(url) ?? Number.NEGATIVE_INFINITY) <= silence) return;
      this.heard.set(url, now);
      engine.audio.play(clip, false, isWechat ? WECHAT_VOLUME : VOICE_VOLUME);
    });
  }

  playTalentVoice(sentence: string | number): void {
    this.stopTalentVoice();
    if (!this.hasEffects) return;
    const url = this.getUrl(`talent/${sentence}`);
    this.talentVoice = url;
    ResMgr.loadAudio(url, clip => {
      if (this.talentVoice !== url || this.talentAudioId !== NONE) return;
      this.talentAudioId = engine.audio.play(clip, false, VOICE_VOLUME);
    });
  }

  stopTalentVoice(): void {
    this.talentVoice = '';
    if (this.talentAudioId !== NONE) engine.audio.stop(this.talentAudioId);
    this.talentAudioId = NONE;
  }

  /** The typing of a story, until it is stopped. */
  playKeyBoardVoice(path: string): void {
    this.stopKeyBoardVoice();
    if (!this.hasEffects) return;
    this.isTyping = true;
    ResMgr.loadAudio(this.getUrl(path), clip => {
      if (!this.isTyping || this.keyBoardAudioId !== NONE) return;
      this.keyBoardAudioClip = clip;
      this.keyBoardAudioId = engine.audio.play(clip, true, VOICE_VOLUME);
    });
  }

  stopKeyBoardVoice(): void {
    this.isTyping = false;
    if (this.keyBoardAudioId !== NONE) engine.audio.stop(this.keyBoardAudioId);
    this.keyBoardAudioId = NONE;
  }

  /** Plays whatever the switches say. */
  playOtherVoice(path: string): void {
    ResMgr.loadAudio(this.getUrl(path), clip => engine.audio.play(clip, false, VOICE_VOLUME));
  }

  setSFXVolume(volume: number): void {
    this.change({ sfxVolume: volume });
  }

  setBGMVolume(volume: number, force = false): void {
    if (this.bgmAudioID !== NONE) {
      if (volume <= 0) engine.audio.pause(this.bgmAudioID);
      else if (this.music.bgmVolume <= 0) engine.audio.resume(this.bgmAudioID);
      engine.audio.setVolume(this.bgmAudioID, volume);
    }
    this.change({ bgmVolume: volume }, force);
  }

  pauseSFX(): void {
    this.change({ sfxIsPlay: false });
  }

  resumeSFX(): void {
    this.change({ sfxIsPlay: true });
  }

  stopBGM(): void {
    this.stopPlayBGM();
    this.bgmAudioID = NONE;
    this.change({ bgmIsPlay: false });
  }

  startBGM(): void {
    this.change({ bgmIsPlay: true });
    if (this.bgmPath && this.bgmAudioID === NONE) this.playBGM(this.bgmPath);
  }

  /** Every sound ends, and music on its way doesn't begin. */
  stopPlayBGM(): void {
    this.isMusicDue = false;
    engine.audio.stopAll();
  }

  setLanguage(language: string): void {
    this.change({ language });
  }

  pauseAll(): void {
    engine.audio.pauseAll();
  }

  resumeAll(): void {
    engine.audio.resumeAll();
  }

  /** Others keep settings in the same record, so it is read anew before each change. */
  saveMusicData(): void {
    reg.front.getStaticUserData().music = this.music;
    reg.front.setStaticUserData();
  }

  private get hasEffects(): boolean {
    return this.music.sfxVolume > 0 && this.music.sfxIsPlay;
  }

  private stopMusic(): void {
    if (this.bgmAudioID !== NONE) engine.audio.stop(this.bgmAudioID);
    this.bgmAudioID = NONE;
  }

  private change(settings: Partial<SoundSettings>, force = false): void {
    const before = this.music;
    this.music = { ...before, ...settings };
    const isNew = (Object.keys(settings) as (keyof SoundSettings)[]).some(key => before[key] !== this.music[key]);
    if (isNew || force) this.saveMusicData();
  }
}
