/** Talents greet in a language of their own: cheerful, short, and the same in every country. */
import { level, RATE } from './synth';

/** The two resonances that make a vowel, in Hz. */
const VOWELS = { a: [850, 1400], e: [480, 2000], i: [320, 2500], o: [500, 900], u: [350, 800] } as const;
type Vowel = keyof typeof VOWELS;

interface Syllable {
  vowel: Vowel;
  /** Steps above the speaker's own pitch. */
  step: number;
  seconds: number;
}

/** "a2 o0 i5": vowels and how high they are said. */
const syllables = (text: string): Syllable[] =>
  text.split(' ').map((part, i, all) => ({
    vowel: part[0] as Vowel,
    step: Number(part.slice(1)),
    seconds: i === all.length - 1 ? 0.24 : 0.12,
  }));

const near = (frequency: number, resonance: number) => 1 / (1 + ((frequency - resonance) / 140) ** 2);

function sing({ vowel, step, seconds }: Syllable, pitch: number): number[] {
  const [first, second] = VOWELS[vowel];
  const start = pitch * 2 ** (step / 12);
  const count = Math.round(seconds * RATE);
  const partials = Array.from(
    { length: 16 },
    (_, i) => near(start * (i + 1), first) + 0.6 * near(start * (i + 1), second) + 0.04,
  );
  let phase = 0;
  return Array.from({ length: count }, (_, i) => {
    const share = i / count;
    phase += (2 * Math.PI * start * (1 + 0.06 * Math.sin(share * Math.PI))) / RATE;
    const loudness = Math.sin(Math.PI * Math.min(1, share * 1.02)) ** 0.5;
    return loudness * partials.reduce((sum, strength, k) => sum + strength * Math.sin(phase * (k + 1)), 0);
  });
}

const greeting = (text: string, pitch: number) => {
  const spoken = syllables(text);
  return {
    seconds: spoken.reduce((sum, { seconds }) => sum + seconds, 0),
    play: () => level(Float32Array.from(spoken.flatMap(syllable => sing(syllable, pitch))), 0.55),
  };
};

/** How each profession greets. */
const GREETINGS = {
  athlete: 'e0 o3 e5 a7',
  star: 'a4 i7 a5 u9',
  entrepreneur: 'i2 a4 o2 a5',
  noble: 'o0 u-2 o2 a0',
  scientist: 'u0 i5 e2 i7',
} as const;

const PITCHES = { f: 270, m: 150 } as const;

/** By profession and sex: "athlete_f". */
export const VOICES = Object.fromEntries(
  Object.entries(GREETINGS).flatMap(([profession, text]) =>
    Object.entries(PITCHES).map(([sex, pitch]) => [`${profession}_${sex}`, greeting(text, pitch)]),
  ),
);
