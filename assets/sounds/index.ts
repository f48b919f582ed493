/** Every sound of the game under the path that screens play, made when the build asks for it. */
import { EFFECTS } from './effects';
import { MUSIC } from './music';
import { VOICES } from './voices';

export interface Sound {
  seconds: number;
  play(): Float32Array;
  /** Goes round for ever: music, and the typing while somebody talks. */
  round: boolean;
}

const under = (folder: string, sounds: Record<string, Omit<Sound, 'round'>>, isRound: (name: string) => boolean) =>
  Object.entries(sounds).map(([name, sound]): [string, Sound] => [
    `sounds/${folder}/${name}`,
    { ...sound, round: isRound(name) },
  ]);

export const SOUNDS: ReadonlyMap<string, Sound> = new Map([
  ...under('voice', EFFECTS, name => name === 'keyboard'),
  ...under('bgm', MUSIC, () => true),
  ...under('talent', VOICES, () => false),
]);
