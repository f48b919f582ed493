/** Music that goes round: what rings on at its end is heard at its beginning. */
import { level, type Note, type Player, perform, pitch } from './synth';

interface Part {
  by: Player;
  volume: number;
  /** Bars apart by "|". "E5:2" lasts two beats, "-" is a rest, and a note without a number lasts one beat. */
  score: string;
}

interface Piece {
  beatsPerMinute: number;
  bars: number;
  parts: Part[];
  /** Players without a pitch: one letter for each half beat of a bar. */
  drums: Partial<Record<Player, string>>;
  drumVolume: number;
}

const BEATS = 4;

function notesOf({ by, volume, score }: Part, beat: number): Note[] {
  return score.split('|').flatMap((bar, index) => {
    let at = 0;
    return bar
      .trim()
      .split(/\s+/)
      .flatMap(entry => {
        const [chord = '-', beats = '1'] = entry.split(':');
        const start = (index * BEATS + at) * beat;
        const length = Number(beats) * beat * 0.92;
        at += Number(beats);
        if (chord === '-') return [];
        return chord.split('+').map(name => ({ player: by, at: start, length, frequency: pitch(name), volume }));
      });
  });
}

const drumsOf = ({ bars, drums, drumVolume }: Piece, beat: number): Note[] =>
  Object.entries(drums).flatMap(([player, pattern]) =>
    Array.from({ length: bars }, (_, bar) =>
      [...pattern].flatMap((letter, i) =>
        letter === '.'
          ? []
          : [
              {
                player: player as Player,
                at: (bar * BEATS + i / 2) * beat,
                length: 0.1,
                frequency: 1,
                volume: drumVolume * (letter === 'X' ? 1 : 0.5),
              },
            ],
      ),
    ).flat(),
  );

function round(piece: Piece) {
  const beat = 60 / piece.beatsPerMinute;
  const seconds = piece.bars * BEATS * beat;
  const notes = () => [...piece.parts.flatMap(part => notesOf(part, beat)), ...drumsOf(piece, beat)];
  return { seconds, play: () => level(perform(notes(), seconds, true), 0.7) };
}

/** Repeats a figure over the chords, a bar each. */
const over = (chords: readonly string[], figure: (chord: string[]) => string) =>
  chords.map(chord => figure(chord.split('+'))).join('|');

const TOWN_CHORDS = [
  'C3+E4+G4',
  'A2+C4+E4',
  'F2+A3+C4',
  'G2+B3+D4',
  'C3+E4+G4',
  'A2+C4+E4',
  'D3+F4+A4',
  'G2+B3+D4',
  'F2+A3+C4',
  'G2+B3+D4',
  'E3+G3+B3',
  'A2+C4+E4',
  'F2+A3+C4',
  'G2+B3+D4',
  'C3+E4+G4',
  'G2+B3+F4',
];

/** Sunny and unhurried: somebody whistles on the way to the shop. */
const town = round({
  beatsPerMinute: 104,
  bars: 16,
  parts: [
    { by: 'bass', volume: 0.5, score: over(TOWN_CHORDS, ([root]) => `${root}:1.5 ${root}:0.5 ${root}:2`) },
    {
      by: 'pluck',
      volume: 0.2,
      score: over(TOWN_CHORDS, ([, low, high]) => `-:0.5 ${low} ${high}:0.5 -:0.5 ${low}:0.5 ${high}`),
    },
    {
      by: 'marimba',
      volume: 0.34,
      score: `E5:0.5 G5:0.5 C6 B5:0.5 G5:0.5 E5 | A5:0.5 C6:0.5 E6 D6:0.5 C6:0.5 A5 | F5:0.5 A5:0.5 C6 A5:0.5 F5:0.5 A5 | G5 B5:0.5 D6:0.5 B5 G5
        | E5:0.5 G5:0.5 C6 B5:0.5 G5:0.5 E5 | A5:0.5 C6:0.5 E6:0.5 C6:0.5 D6 C6 | D6:0.5 A5:0.5 F5:0.5 A5:0.5 D6 C6 | B5:2 G5 -
        | - | - | - | - | A5:0.5 -:0.5 F5:0.5 A5:0.5 C6 - | B5:0.5 -:0.5 G5:0.5 B5:0.5 D6 - | E6:0.5 C6:0.5 G5 C6:2 | G5:0.5 A5:0.5 B5 D6 B5`,
    },
    {
      by: 'flute',
      volume: 0.2,
      score: `- | - | - | - | - | - | - | - | A4:1.5 C5:0.5 F5:2 | B4:1.5 D5:0.5 G5:2 | E5 D5:0.5 B4:0.5 G4:2 | A4:0.5 C5:0.5 E5 A5:2
        | F5:0.5 E5:0.5 C5 A4:2 | D5:0.5 E5:0.5 D5 B4:2 | C5:4 | -`,
    },
  ],
  drums: { shaker: 'x.X.x.X.', kick: 'X...x...', hat: '..x...x.' },
  drumVolume: 0.2,
});

const CONTEST_CHORDS = [
  'A2+C4+E4',
  'A2+C4+E4',
  'F2+A3+C4',
  'G2+B3+D4',
  'A2+C4+E4',
  'A2+C4+E4',
  'F2+A3+C4',
  'E3+G#3+B3',
  'D3+F4+A4',
  'A2+C4+E4',
  'F2+A3+C4',
  'E3+G#3+B3',
];

/** Two companies measure their strength, and enjoy it. */
const contest = round({
  beatsPerMinute: 132,
  bars: 12,
  parts: [
    { by: 'bass', volume: 0.5, score: over(CONTEST_CHORDS, ([root]) => Array(8).fill(`${root}:0.5`).join(' ')) },
    {
      by: 'pluck',
      volume: 0.22,
      score: over(
        CONTEST_CHORDS,
        ([, low, high]) => `${low}+${high}:0.5 -:0.5 ${low}+${high}:0.5 -:0.5 - ${low}+${high}`,
      ),
    },
    {
      by: 'brass',
      volume: 0.3,
      score: `A4:0.5 - C5:0.5 E5:2 | D5:0.5 C5:0.5 B4 A4:2 | A4:0.5 - C5:0.5 F5:2 | E5:0.5 D5:0.5 B4 D5:2
        | A4:0.5 - C5:0.5 E5:2 | G5:0.5 E5:0.5 D5 E5:2 | F5:0.5 E5:0.5 C5 A4:2 | B4 G#4 B4:2
        | D5:0.5 - F5:0.5 A5:2 | E5:0.5 - C5:0.5 A4:2 | F5 E5 D5 C5 | B4:2 E5:2`,
    },
  ],
  drums: { kick: 'X..xX...', clap: '..X...X.', hat: 'xxxxxxxx' },
  drumVolume: 0.3,
});

const PARTY_CHORDS = ['F2+A3+C4', 'Bb2+D4+F4', 'C3+E4+G4', 'F2+A3+C4', 'D3+F4+A4', 'Bb2+D4+F4', 'C3+E4+G4', 'F2+A3+C4'];

/** Glasses clink, and nobody wants to go home. */
const party = round({
  beatsPerMinute: 116,
  bars: 8,
  parts: [
    { by: 'bass', volume: 0.5, score: over(PARTY_CHORDS, ([root]) => `${root} - ${root} ${root}`) },
    {
      by: 'pluck',
      volume: 0.24,
      score: over(PARTY_CHORDS, ([, low, high]) => `-:0.5 ${low}+${high} ${low}+${high} ${low}+${high} ${low}:0.5`),
    },
    {
      by: 'marimba',
      volume: 0.34,
      score: `C5:0.5 F5:0.5 A5 C6:0.5 A5:0.5 F5 | D5:0.5 F5:0.5 Bb5 D6:0.5 Bb5:0.5 F5 | E5:0.5 G5:0.5 C6 Bb5:0.5 G5:0.5 E5 | F5:0.5 A5:0.5 C6 A5:2
        | D6:0.5 A5:0.5 F5 A5:0.5 D6:0.5 F6 | D6:0.5 Bb5:0.5 F5 Bb5:2 | C6:0.5 G5:0.5 E5 G5:0.5 Bb5:0.5 C6 | A5 F5:3`,
    },
  ],
  drums: { kick: 'X...X...', clap: '..x...X.', shaker: 'xXxXxXxX' },
  drumVolume: 0.24,
});

export const MUSIC = {
  loginMusic: town,
  home_bg: town,
  game_bg: contest,
  banquetSiren: party,
  banquetJiaZu: party,
  banquetQuanFu: party,
};
