import type { SoundFile } from 'virtual:art';
import { createMp3Encoder } from 'wasm-media-encoders';
import { SOUNDS, type Sound } from '../../assets/sounds';
import { RATE } from '../../assets/sounds/synth';
import { hash, once } from './files';

/** MP3 begins and ends with a moment of silence, which is long for a click and for a loop of a second. */
const isTiny = (seconds: number, round: boolean) => seconds < (round ? 1 : 0.2);

function wav(samples: Float32Array): Buffer {
  const file = Buffer.alloc(44 + samples.length * 2);
  file.write('RIFF', 0);
  file.writeUInt32LE(36 + samples.length * 2, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(samples.length * 2, 40);
  samples.forEach((sample, i) => {
    file.writeInt16LE(Math.round(sample * 32767), 44 + i * 2);
  });
  return file;
}

async function mp3(samples: Float32Array): Promise<Buffer> {
  const encoder = await createMp3Encoder();
  encoder.configure({ sampleRate: RATE, channels: 1, bitrate: 64 });
  // The encoder answers with a view on its own memory, which the next call writes over.
  return Buffer.concat([Buffer.from(encoder.encode([samples])), Buffer.from(encoder.finalize())]);
}

/** Seconds that music has before and after its round, so that any window of its length within them is seamless. */
const SPARE = 0.3;

function withSpare(samples: Float32Array): Float32Array {
  const spare = Math.round(SPARE * RATE);
  const longer = new Float32Array(samples.length + 2 * spare);
  longer.set(samples.subarray(-spare), 0);
  longer.set(samples, spare);
  longer.set(samples.subarray(0, spare), spare + samples.length);
  return longer;
}

/** Several screens share a tune: it is one file. */
const files = new Map<Sound['play'], Promise<string>>();

async function make(path: string, { seconds, round, play }: Sound, recipes: string): Promise<string> {
  const tiny = isTiny(seconds, round);
  const [file] = await once(path, hash(recipes, path), [tiny ? 'wav' : 'mp3'], async () => {
    const samples = play();
    return [tiny ? wav(samples) : await mp3(round ? withSpare(samples) : samples)];
  });
  return file!;
}

async function record(path: string, sound: Sound, recipes: string): Promise<SoundFile> {
  const { seconds, round, play } = sound;
  const file = files.get(play) ?? make(path, sound, recipes);
  files.set(play, file);
  return {
    url: await file,
    duration: seconds,
    ...(round && !isTiny(seconds, round) && { loop: [SPARE, SPARE + seconds] }),
  };
}

/** `recipes` changes when any sound does. */
export async function recordAll(recipes: string): Promise<Record<string, SoundFile>> {
  const work = [...SOUNDS].map(async ([path, sound]) => [path, await record(path, sound, recipes)] as const);
  return Object.fromEntries(await Promise.all(work));
}
