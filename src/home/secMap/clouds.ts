import { animations } from '../../engine';
import type { Effect, Mark } from '../../engine/effects';

/** From above the highest window to below it. */
const COUNT = 20;
const STEP = 95;

/** They stand along the edge of a page that comes in, and billow. The lower ones hide the flat undersides. */
const clouds: Effect = t =>
  Array.from({ length: COUNT }, (_, i): Mark => {
    const wave = Math.sin(2 * Math.PI * (t + 0.37 * i));
    return {
      look: 'town/cloud',
      color: '#ffffff',
      size: 300 + 60 * Math.sin(5 * i) + 16 * wave,
      x: 50 * Math.sin(2.4 * i) + 14 * wave,
      y: STEP * ((COUNT - 1) / 2 - i),
      rotation: 0,
      stretch: 1,
      alpha: 1,
    };
  });

animations['qiehuan/qiehuan'] = [clouds];
