import type { Sprite } from '../engine';
import { ResMgr } from './ResMgr';

/** Hides the sprite where there is none to show. */
export function showPicture(sprite: Sprite, path: string | undefined): void {
  sprite.node.active = Boolean(path);
  if (path) ResMgr.loadSpf(path, sprite);
}
