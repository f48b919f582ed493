import { reg } from '../../src/core/registry';
import { Button, EditBox, type Node } from '../../src/engine';
import { CommonUi } from '../../src/ui/CommonUi';
import { isAtEase } from '../../src/ui/common/announcements';
import { SPOT } from '../../src/ui/common/layers';
import { shown } from '../../tests/sight';
import type { Game } from './Game';

const PRESSES = 3000;
/** So often a button is new to the child. */
const NOVELTY = 4;
/** Presses after which the parents put the phone away for some hours. */
const PATIENCE = 150;
/** One leads out of the game, the other is only there for a moment. */
const EXITS = ['changeAcount', SPOT];

/** Ample for whatever is on sale. */
export function fillPockets({ player }: Game): void {
  Object.assign(player, { diamond: 5e5, talentExp: '100000000', finance: '100000000', contribution: 1e6 });
  const goods = Object.keys(reg.db.GoodsDB).map(Number);
  for (const itemType of goods.filter(id => id >= 300_000 && id < 400_000)) {
    if (player.items.some(item => item.itemType === itemType)) continue;
    player.items.push({ itemId: itemType, itemType, num: 50, isExist: true });
  }
}

/**
 * A child gets hold of the phone and presses whatever is there, always in the same order. Much of it is refused, and
 * rightly so; but nothing may break, stay without an answer or leave the two sides with different books.
 */
export async function leaveToChild(game: Game): Promise<void> {
  fillPockets(game);
  await game.logIn();
  const { refused } = game.found;
  const known = refused.length;
  const pressed: Record<string, number> = {};
  const trail: string[] = [];
  for (let press = 1; press <= PRESSES; press++) {
    const screen = CommonUi.getLastLayer();
    const keyOf = ({ name }: Node) => `${screen?.name}/${name}`;
    const buttons = pressable();
    const fresh = buttons.filter(button => (pressed[keyOf(button)] ?? 0) < NOVELTY);
    const choice = fresh.length && chance() < 0.8 ? fresh : buttons;
    const button = choice[Math.floor(chance() * choice.length)];
    if (!button || chance() < 0.03) {
      await game.home();
      continue;
    }
    const key = keyOf(button);
    pressed[key] = (pressed[key] ?? 0) + 1;
    trail.push(key);
    game.doing = `a child, ${trail.slice(-6).join(' > ')}`;
    await game.guarded(async () => {
      await game.poke(button);
      if (chance() < 0.3) await game.pass(2);
      for (const field of shown(CommonUi.getLastLayer())) field.get(EditBox)?.type('早上好');
    });
    if (press % 10 === 0) await game.compare();
    if (press % PATIENCE === 0) await game.leap(Math.floor(8 * chance()) * 3600 + 600);
  }
  refused.length = known;
  await game.logOut();
}

/** What a finger may press: on the top screen, or in the town when nothing lies over it. */
export const pressable = (): Node[] =>
  [...shown(isAtEase() ? undefined : CommonUi.getLastLayer())].filter(
    node => (node.get(Button)?.interactable ?? node.events.has('touchend')) && !EXITS.includes(node.name),
  );

let seed = 1;
/** From 0 to 1. */
export function chance(): number {
  seed = (Math.imul(seed, 1_103_515_245) + 12_345) & 0x7fff_ffff;
  return seed / 0x8000_0000;
}
