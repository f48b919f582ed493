import { reg } from '../../core/registry';
import type { Sprite } from '../../engine';
import type { Num } from '../../player/values';
import { ResMgr } from '../ResMgr';

const MISSING = ['', '0'];

/** The house, the statue and the pool as they are at a level. A part that it doesn't name is not built yet. */
export function showMansion(parts: readonly Sprite[], level: Num): void {
  const pictures = reg.db.MansionUpdateDB[Number(level)]?.pic.split(';') ?? [];
  for (const [index, sprite] of parts.entries()) {
    const picture = pictures[index] ?? '';
    sprite.node.active = !MISSING.includes(picture);
    if (sprite.node.active) ResMgr.loadSpf(ResMgr.mansionFrontPath + picture, sprite);
  }
}
