/** Short sounds under the names that screens play. */
import { level, type Note, type Player, perform, pitch, RATE } from './synth';

interface Phrase {
  by: Player;
  /** Seconds from one note to the next. */
  every?: number;
  from?: number;
  volume?: number;
  length?: number;
}

/** Notes one after another; those joined by "+" sound together, "-" is a rest. */
function phrase(text: string, { by, every = 0.08, from = 0, volume = 0.5, length = every }: Phrase): Note[] {
  return text
    .split(' ')
    .flatMap((chord, i) =>
      chord === '-'
        ? []
        : chord.split('+').map(name => ({ player: by, at: from + i * every, length, frequency: pitch(name), volume })),
    );
}

const hit = (player: Player, at: number, frequency: number, length = 0.1, volume = 0.6): Note => ({
  player,
  at,
  frequency,
  length,
  volume,
});

/** Nothing stops in the middle of ringing. */
function faded(samples: Float32Array): Float32Array {
  const length = Math.min(samples.length, 0.06 * RATE);
  return samples.map((sample, i) => sample * Math.min(1, (samples.length - 1 - i) / length));
}

const sound = (seconds: number, loudness: number, ...parts: (Note | Note[])[]) => ({
  seconds,
  play: () => level(faded(perform(parts.flat(), seconds)), loudness),
});

const coin = (pitches: string, loudness: number) => sound(0.4, loudness, phrase(pitches, { by: 'bell', every: 0.06 }));
const horn = (at: number) => phrase('A4+C#5', { by: 'brass', from: at, length: 0.12, volume: 0.3 });

export const EFFECTS = {
  ui_click: sound(0.12, 0.5, hit('knock', 0, 880), hit('marimba', 0.004, 1320, 0.05, 0.2)),
  ui_clickGold: coin('B5 E6', 0.5),
  ui_flyGold: coin('E6', 0.3),
  all_Investment: coin('G5 C6', 0.35),
  ui_getReward: sound(0.7, 0.5, phrase('G5 C6 E6', { by: 'bell', every: 0.07 })),
  ui_congratulation: sound(
    1.8,
    0.7,
    phrase('C5 E5 G5 C6', { by: 'bell', every: 0.09 }),
    phrase('C5+E5+G5+C6', { by: 'brass', from: 0.4, length: 0.6, volume: 0.3 }),
    phrase('G6 E6 G6 C7', { by: 'bell', from: 0.55, every: 0.08, volume: 0.25 }),
  ),
  'ui_thumbs-up': sound(0.8, 0.6, hit('pop', 0, 420), phrase('C6 G6', { by: 'bell', from: 0.08 })),
  ui_upgrade: sound(
    1.2,
    0.65,
    phrase('C5 D5 E5 G5 A5 C6', { by: 'marimba', every: 0.06 }),
    phrase('E6+G6+C7', { by: 'bell', from: 0.38, volume: 0.35 }),
  ),
  ui_upgradeSmall: sound(0.6, 0.55, phrase('E5 G5 C6', { by: 'marimba', every: 0.065 })),
  ui_investupgrade: sound(1, 0.6, phrase('F5 A5 C6 F6', { by: 'marimba', every: 0.08 }), hit('clap', 0.3, 1)),
  ui_answergood: sound(0.8, 0.6, phrase('G5 - C6+E6', { by: 'bell', every: 0.09 })),
  ui_answerbad: sound(0.8, 0.55, phrase('E4 - C4', { by: 'brass', every: 0.12, length: 0.2 })),
  ui_rumour: sound(
    0.7,
    0.4,
    hit('swish', 0, 1, 0.5),
    phrase('D5 C#5 C5', { by: 'flute', from: 0.1, every: 0.1, volume: 0.3 }),
  ),
  build: sound(0.7, 0.6, hit('knock', 0, 320), hit('knock', 0.17, 360), hit('knock', 0.34, 320)),
  building_upgrad: sound(
    1.3,
    0.7,
    hit('knock', 0, 320),
    hit('knock', 0.13, 380),
    phrase('C5+E5 E5+G5 G5+C6', { by: 'pluck', from: 0.28, every: 0.11 }),
    phrase('C7', { by: 'bell', from: 0.62, volume: 0.3 }),
  ),
  talent_upgrad: sound(
    1.2,
    0.65,
    phrase('D5 F#5 A5 D6', { by: 'pluck', every: 0.07 }),
    phrase('A5+D6', { by: 'flute', from: 0.28, length: 0.45, volume: 0.3 }),
  ),
  recruit_staff: sound(0.35, 0.5, hit('pop', 0, 360), hit('pop', 0.07, 520, 0.1, 0.4)),
  open_garage: sound(1.3, 0.5, hit('motor', 0, 62, 0.9), horn(0.75), horn(0.93)),
  auto_show: sound(
    1.5,
    0.55,
    hit('motor', 0, 80, 0.7),
    phrase('D5 F#5 A5+D6', { by: 'brass', from: 0.6, every: 0.14 }),
  ),
  luxury_house: sound(
    1.8,
    0.6,
    phrase('C4 E4 G4 B4 C5 E5 G5 B5 C6 E6 G6 C7', { by: 'pluck', every: 0.05, volume: 0.35 }),
    phrase('C5+E5+G5', { by: 'pad', from: 0.5, length: 0.6, volume: 0.4 }),
  ),
  open_university: sound(2, 0.55, phrase('E5 C5 D5 G4', { by: 'bell', every: 0.3, volume: 0.6 })),
  open_celebrity: sound(
    1.5,
    0.6,
    phrase('G4 G4 C5+E5+G5', { by: 'brass', every: 0.16, length: 0.3 }),
    hit('clap', 0.34, 1),
  ),
  open_forum: sound(
    1.1,
    0.6,
    hit('knock', 0, 260, 0.1, 0.8),
    hit('knock', 0.2, 260, 0.1, 0.8),
    phrase('C4+G4+E5', { by: 'pad', from: 0.3, length: 0.4 }),
  ),
  click_game_begin: sound(
    1.2,
    0.65,
    hit('pop', 0, 300),
    phrase('C5 G5 C6+E6', { by: 'pluck', from: 0.06, every: 0.1 }),
  ),
  battle_victory: sound(
    2.6,
    0.75,
    phrase('G4 C5 E5 G5+C5', { by: 'brass', every: 0.14, length: 0.15 }),
    phrase('E5+G5 - G5+C6+E5', { by: 'brass', from: 0.62, every: 0.16, length: 0.7, volume: 0.35 }),
    phrase('C7 G6 E6 G6 C7', { by: 'bell', from: 0.95, every: 0.09, volume: 0.25 }),
    hit('kick', 0.42, 50, 0.2, 0.9),
    hit('clap', 0.94, 1, 0.1, 0.7),
  ),
  battle_lose: sound(
    2,
    0.6,
    phrase('E5 D5 C5 A4', { by: 'flute', every: 0.24, length: 0.22 }),
    phrase('A3+C4+E4', { by: 'pad', from: 0.72, length: 0.7 }),
  ),
  PageTurn: sound(0.45, 0.4, hit('swish', 0, 1, 0.3), hit('hat', 0.26, 1, 0.1, 0.5)),
  keyboard: sound(
    0.6,
    0.35,
    ...[0, 0.11, 0.2, 0.33, 0.44].map((at, i) => hit('knock', at, 1500 + 180 * (i % 3), 0.04, 0.5)),
  ),
};
