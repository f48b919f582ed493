import { engine, type Node, takePlace } from '../../engine';
import { isUnasked } from './announcements';
import { isTaken } from './keys';
import { openAt } from './layers';
import { loadHere } from './scenes';
import { coverWhileLoading } from './spinner';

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
  const uncover = isUnasked() ? null : coverWhileLoading();
  const join = () => {
    uncover?.();
    turns.push({ key, scene: engine.scene, show: () => openAt(place, show) });
    showNextInTurn();
  };
  loadHere(`prefabs/${path}`, join, join);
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
