import type { HairBack, HairFront } from './hair';

export const PROFESSIONS = ['athlete', 'star', 'entrepreneur', 'noble', 'scientist'] as const;
export type Profession = (typeof PROFESSIONS)[number];
/** Traders are met on the way; nobody can hire them. */
export type Dress = Profession | 'trader';
export type Sex = 'f' | 'm';

export interface Person {
  sex: Sex;
  profession: Dress;
  hair: readonly [back: HairBack, front: HairFront];
  hairColour: string;
  skin: string;
  cloth: string;
  eyes: string;
  tie: string;
  glasses: boolean;
  beard?: boolean;
}

const SKIN = ['#FFDCC2', '#FBCFAE', '#EDB58D'];
export const GREY = '#8C8FA8';
const HAIR = ['#2E2633', '#4A2F2A', '#7A4526', '#B8682E', '#E9B44C', GREY, '#A8324A', '#3D4A86'];
const CLOTH = ['#3E6FC9', '#2F9A8C', '#8357C9', '#D9495F', '#E58A2B', '#4A5578', '#C2467F', '#3B9BD6'];
const EYES = ['#7A4526', '#3E7FC9', '#3E9A5C', '#8A4FC0'];
const TIES = ['#E8475A', '#F2A627', '#3E6FC9', '#2F9A8C'];

const STYLES: Record<Sex, readonly Person['hair'][]> = {
  m: [
    ['none', 'part'],
    ['none', 'quiff'],
    ['none', 'slick'],
    ['none', 'curls'],
  ],
  f: [
    ['long', 'bangs'],
    ['bob', 'sweep'],
    ['wavy', 'sweep'],
    ['bun', 'crown'],
    ['tail', 'sweep'],
    ['long', 'crown'],
  ],
};

/** The same number gives the same person, whoever asks and whenever. */
export function personOf(seed: number, profession: Profession, sex: Sex = seed % 2 ? 'f' : 'm'): Person {
  let state = (seed * 2654435761) >>> 0;
  const pick = <T>(choices: readonly T[]): T => {
    state = (Math.imul(state ^ (state >>> 15), 2246822519) + 374761393) >>> 0;
    return choices[((state ^ (state >>> 13)) >>> 0) % choices.length]!;
  };
  return {
    sex,
    profession,
    hair: pick(STYLES[sex]),
    hairColour: pick(HAIR),
    skin: pick(SKIN),
    cloth: pick(CLOTH),
    eyes: pick(EYES),
    tie: pick(TIES),
    glasses: pick([false, false, false, false, true]),
  };
}

/** He leads newcomers through the town, and stands before the mansion. */
export const BUTLER: Person = { ...personOf(41, 'entrepreneur', 'm'), hairColour: GREY, cloth: '#3A3F5C' };
