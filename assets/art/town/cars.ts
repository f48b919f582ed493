import { ellipse, group, mix, rect } from '../svg';
import { type Box, centred, onWall, solid } from './solids';

const wheel = (x: number) => ellipse(x, 9, 5, 5.4, '#2B2745') + ellipse(x, 9, 2, 2.2, '#C9C6DC');
const windowPane = (x: number, y: number, width: number, colour: string) => rect(x, y, width, 6.2, 1, colour);
const light = (x: number, colour: string) => rect(x, 2.5, 4, 3, 1, colour);

export interface Car {
  colour: string;
  cab?: Partial<Box>;
  /** Drives towards us, to the left instead of to the right. */
  mirrored?: boolean;
  /** Seen from behind, on its way up to the left. */
  leaving?: boolean;
}

export function car({ colour, cab = {}, mirrored = false, leaving = false }: Car): string {
  const chassis = centred(40, 20, 9, 4);
  const cabin: Box = { x: -14, y: -8, z: 13, width: 22, depth: 16, height: 9, ...cab };
  const lamps = leaving ? '#E0312E' : '#FFF3B0';
  const side = cabin.width / 2 - 3.5;
  const drawn =
    ellipse(6, 3, 34, 14, '#1E2A52', 'opacity=".28"') +
    solid(chassis, colour) +
    onWall('left', chassis, wheel(9) + wheel(31)) +
    onWall('right', chassis, light(1.5, lamps) + light(14.5, lamps)) +
    solid(cabin, mix(colour, '#FFFFFF', 0.15)) +
    onWall('left', cabin, windowPane(2.5, 1.5, side, '#BFEBFF') + windowPane(side + 4.5, 1.5, side, '#BFEBFF')) +
    onWall('right', cabin, windowPane(1.5, 1.2, cabin.depth - 3, '#7FC4F0'));
  return mirrored ? group('scale(-1 1)', drawn) : drawn;
}

/** The five that drive through the town. */
export const CARS: readonly Car[] = [
  { colour: '#FF6B57' },
  { colour: '#5FC0EE' },
  { colour: '#FFC845', cab: { x: -18, width: 34, height: 12 } },
  { colour: '#6CC76A' },
  { colour: '#A77BEA', cab: { x: -4, width: 20 } },
];
