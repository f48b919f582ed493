import { engine, type Node, takePlace } from '../../engine';
import { ResMgr } from '../ResMgr';
import { holdAnnouncements, isUnasked } from './announcements';
import { isTaken } from './keys';
import { openAt } from './layers';
import { loadCovered } from './spinner';

interface Turn {
  key: string;
  scene: Node;
  show: () => void;
}

let turns: Turn[] = [];

/**
 * For popups that show what the player got: while one is open, the next one waits for its key instead of being refused.
 * They are loaded first, so that each has its key as soon as it is shown.
 */
export function inTurn(path: string, key: string, show: () => void): void {
  const place = takePlace();
  const { scene } = engine;
  const [load, goOn] = isUnasked() ? [ResMgr.loadPre, holdAnnouncements()] : [loadCovered, () => {}];
  const join = () => {
    turns.push({ key, scene, show: () => openAt(place, show) });
    showNextInTurn();
    goOn();
  };
  load(`prefabs/${path}`, join, join);
}

/** Before each frame. */
export function showNextInTurn(): void {
  if (!turns.length) return;
  turns = turns.filter(({ scene }) => scene === engine.scene);
  const next = turns.find(({ key }) => !isTaken(key));
  if (!next) return;
  turns.splice(turns.indexOf(next), 1);
  next.show();
}
