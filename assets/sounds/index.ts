/** Every sound of the game under the path that screens play, made when the build asks for it. */
import type { SOUNDS as PLAYED } from '../../src/ui/sounds';
import { EFFECTS } from './effects';
import { MUSIC } from './music';
import { VOICES } from './voices';

export interface Sound {
  seconds: number;
  play(): Float32Array;
  /** Goes round for ever: music, and the typing while somebody talks. */
  round: boolean;
}

type Path = (typeof PLAYED)[keyof typeof PLAYED];
/** The sounds of a folder that screens play. Each needs its recipe. */
type Played<Folder extends string, P = Path> = P extends `${Folder}/${infer Name}` ? Name : never;

const under = (folder: string, sounds: Record<string, Omit<Sound, 'round'>>, isRound: (name: string) => boolean) =>
  Object.entries(sounds).map(([name, sound]): [string, Sound] => [
    `sounds/${folder}/${name}`,
    { ...sound, round: isRound(name) },
  ]);

export const SOUNDS: ReadonlyMap<string, Sound> = new Map([
  ...under('voice', EFFECTS satisfies Record<Played<'voice'>, object>, name => name === 'keyboard'),
  ...under('bgm', MUSIC satisfies Record<Played<'bgm'>, object>, () => true),
  ...under('talent', VOICES, () => false),
]);
