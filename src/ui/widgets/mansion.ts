import { reg } from '../../core/registry';
import type { Sprite } from '../../engine';
import type { Num } from '../../player/values';
import { ResMgr } from '../ResMgr';
import { showPicture } from '../showPicture';

const MISSING = ['', '0'];

/** The house, the statue and the pool as they are at a level. A part that isn't built yet has no picture. */
export function mansionPictures(level: Num): string[] {
  const names = reg.db.MansionUpdateDB[Number(level)]?.pic.split(';') ?? [];
  return names.map(name => (MISSING.includes(name) ? '' : ResMgr.mansionFrontPath + name));
}

export function showMansion(parts: readonly Sprite[], level: Num): void {
  for (const [index, picture] of mansionPictures(level).entries()) {
    const sprite = parts[index];
    if (sprite) showPicture(sprite, picture);
  }
}
