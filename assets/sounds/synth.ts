/** A small band: each instrument gives the sample at a time after the stroke. */
export const RATE = 32000;

type Instrument = (seconds: number, frequency: number, length: number) => number;

const { sin, exp, PI, min, max } = Math;
const wave = (frequency: number, seconds: number) => sin(2 * PI * frequency * seconds);

/** Rises without a click. */
const attack = (seconds: number, rise: number) => min(1, seconds / rise);
/** Fades when the note ends. */
const release = (seconds: number, length: number, fall: number) => max(0, min(1, (length + fall - seconds) / fall));

/** The same noise each time, so that the same sound gives the same file. */
function noiseAt(index: number): number {
  const x = Math.imul(index ^ 0x2c1b3c6d, 0x297a2d39);
  return ((x ^ (x >>> 15)) & 0xffff) / 0x8000 - 1;
}
const noise: Instrument = seconds => noiseAt(Math.floor(seconds * RATE));
/** Without the lows, which make noise sound like a storm. */
const hiss: Instrument = (seconds, frequency, length) =>
  (noise(seconds, frequency, length) - noise(seconds - 1 / RATE, frequency, length)) / 2;

export const band = {
  marimba: (t, f) => attack(t, 0.002) * exp(-t * 7) * (wave(f, t) + 0.28 * exp(-t * 18) * wave(4 * f, t)),
  bell: (t, f) =>
    attack(t, 0.002) *
    exp(-t * 4) *
    (wave(f, t) + 0.4 * exp(-t * 5) * wave(2.76 * f, t) + 0.2 * exp(-t * 9) * wave(5.4 * f, t)) *
    0.7,
  pluck: (t, f) =>
    attack(t, 0.003) *
    exp(-t * 5) *
    (wave(f, t) +
      0.5 * exp(-t * 6) * wave(2 * f, t) +
      0.3 * exp(-t * 10) * wave(3 * f, t) +
      0.15 * exp(-t * 14) * wave(4 * f, t)) *
    0.6,
  flute: (t, f, length) =>
    attack(t, 0.05) *
    release(t, length, 0.08) *
    (sin(2 * PI * f * t + 0.25 * wave(5, t) * min(1, t * 2)) + 0.18 * wave(2 * f, t)) *
    0.7,
  brass: (t, f, length) => {
    const open = min(1, t * 14);
    const tone = wave(f, t) + 0.6 * open * wave(2 * f, t) + 0.4 * open * wave(3 * f, t) + 0.22 * open * wave(4 * f, t);
    return attack(t, 0.02) * release(t, length, 0.06) * exp(-t * 0.8) * tone * 0.42;
  },
  bass: (t, f, length) =>
    attack(t, 0.005) *
    release(t, length, 0.04) *
    exp(-t * 2) *
    (wave(f, t) + 0.35 * wave(2 * f, t) + 0.12 * wave(3 * f, t)),
  pad: (t, f, length) =>
    attack(t, 0.25) * release(t, length, 0.4) * (wave(f, t) + 0.5 * wave(f * 1.004, t) + 0.2 * wave(2 * f, t)) * 0.4,
  kick: t => exp(-t * 16) * sin(2 * PI * (48 * t + 3.2 * (1 - exp(-t * 30)))),
  clap: (t, f, length) => exp(-t * 24) * hiss(t, f, length) * 1.4,
  hat: (t, f, length) => exp(-t * 70) * hiss(t, f, length),
  shaker: (t, f, length) => attack(t, 0.02) * exp(-t * 40) * hiss(t, f, length),
  /** A knuckle on wood. */
  knock: (t, f) => exp(-t * 55) * wave(f, t) + 0.3 * exp(-t * 140) * noise(t, f, 0),
  /** A bubble: it ends higher than it began. */
  pop: (t, f) => attack(t, 0.003) * exp(-t * 22) * sin(2 * PI * f * (t + 5 * t * t)),
  swish: (t, f, length) => sin(PI * min(1, t / length)) ** 2 * hiss(t, f, length),
  motor: (t, f, length) => {
    const turns = f * (t + (0.9 * t * t) / length);
    return attack(t, 0.04) * release(t, length, 0.15) * (2 * (turns % 1) - 1 + 0.5 * sin(PI * turns)) * 0.4;
  },
} satisfies Record<string, Instrument>;
export type Player = keyof typeof band;

export interface Note {
  player: Player;
  /** In seconds. */
  at: number;
  length: number;
  frequency: number;
  volume: number;
}

const STEPS: Record<string, number> = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };

/** "A4" is 440; "F#5" and "Bb3" work as well. */
export function pitch(name: string): number {
  const [, letter, sign, octave] = /^([A-G])([#b]?)(\d)$/.exec(name) ?? [];
  if (!letter) throw new Error(`"${name}" is no note`);
  const half = STEPS[letter]! + (sign === '#' ? 1 : sign === 'b' ? -1 : 0) + 12 * (Number(octave) - 4);
  return 440 * 2 ** ((half - 9) / 12);
}

/** The longest that anything rings on. */
const TAIL = 1.6;

/** Plays the notes into `seconds` of sound. When it goes round, what rings on is heard at the beginning. */
export function perform(notes: readonly Note[], seconds: number, round = false): Float32Array {
  const samples = new Float32Array(Math.round(seconds * RATE));
  for (const { player, at, length, frequency, volume } of notes) {
    const first = Math.round(at * RATE);
    const count = Math.round((length + TAIL) * RATE);
    for (let i = 0; i < count; i++) {
      const place = round ? (first + i) % samples.length : first + i;
      if (place < samples.length) samples[place]! += volume * band[player](i / RATE, frequency, length);
    }
  }
  return samples;
}

/** As loud as the others, and soft where it would clip. */
export function level(samples: Float32Array, loudness = 0.8): Float32Array {
  const peak = samples.reduce((most, sample) => max(most, Math.abs(sample)), 0.001);
  return samples.map(sample => Math.tanh((1.3 * sample) / peak) * loudness);
}
