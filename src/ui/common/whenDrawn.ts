import type { Component } from '../../engine';
import { ResMgr } from '../ResMgr';

/** Nobody waits longer for a picture. */
const PATIENCE = 3;

/** Waits for these pictures, or else what is shown for a moment would have the face of the one before, or none. */
export function whenDrawn(screen: Component, pictures: string[], ready: () => void): void {
  const paths = new Set(pictures);
  const begin = () => {
    if (!paths.size) return;
    paths.clear();
    ready();
  };
  if (!paths.size) ready();
  screen.scheduleOnce(begin, PATIENCE);
  let missing = paths.size;
  for (const path of [...paths]) {
    ResMgr.loadSpf(path, null, () => {
      if (--missing === 0 && screen.valid) begin();
    });
  }
}
