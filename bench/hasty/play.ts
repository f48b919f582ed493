import { establish } from '../../server/people/established';
import { DAY } from '../../src/core/CommonTime';
import { reg } from '../../src/core/registry';
import type { Node } from '../../src/engine';
import { CommonUi } from '../../src/ui/CommonUi';
import { chance, fillPockets, leaveToChild, pressable } from '../month/child';
import { daily, often } from '../month/habits';
import { screens } from '../month/screens';
import { HastyGame } from './HastyGame';

const PLOTS = 24;
const DAYS = 2;
/** Presses from the first screen to the last. */
const DEPTH = 4;
/** Seconds until a screen has come in. */
const ENTRANCE = 1;

/** How to get to a screen from the town. */
interface Way {
  name: string;
  depth: number;
  go(): Promise<unknown>;
}

/** A player of every feature, then one who presses each button there is, and at last a child, all with hasty fingers. */
export async function beHasty(): Promise<HastyGame> {
  const game = new HastyGame();
  Math.random = chance;
  await game.start('2026-03-04 10:00');
  establish(game.player, '勤快掌柜', PLOTS, game.now);
  for (let day = 1; day <= DAYS; day++) {
    await game.logIn();
    for (const { name, play } of [...often, ...daily]) {
      game.doing = name;
      await game.guarded(() => play(game));
      await game.home();
    }
    await game.logOut();
    await game.leap(DAY);
  }
  fillPockets(game);
  // Luck is for sale only as long as some is missing.
  game.player.carShow.luck = { value: 0, since: game.now };
  await game.logIn();
  await pressAll(game);
  await game.logOut();
  await leaveToChild(game);
  await game.close();
  return game;
}

/** One button of each kind on each screen, and on those behind it. */
async function pressAll(game: HastyGame): Promise<void> {
  const tabs = Object.entries(reg.enum.mainButType);
  const openers = [
    ...tabs.map(([name, tab]) => [name, () => reg.ui.main?.updateLayByState(tab)] as const),
    ...screens(),
  ];
  const ways: Way[] = openers.map(([name, open]) => ({ name, depth: 0, go: () => game.open(open) }));
  const known = new Set<string>();
  const arrive = async ({ name, go }: Way) => {
    game.doing = name;
    await game.home();
    await game.guarded(go);
    await game.pass(ENTRANCE);
  };
  for (const way of ways) {
    await arrive(way);
    const fresh = new Set(
      pressable()
        .map(kindOf)
        .filter(kind => !known.has(kind)),
    );
    for (const kind of fresh) {
      known.add(kind);
      for (const isSlow of [false, true]) {
        await arrive(way);
        const button = pressable().find(button => kindOf(button) === kind);
        const from = CommonUi.getLastLayer()?.name;
        if (!button || !(await game.haste(button, isSlow))) continue;
        await game.settle();
        const to = CommonUi.getLastLayer()?.name ?? '';
        if (to === from || known.has(to) || way.depth === DEPTH) continue;
        known.add(to);
        const go = async () => {
          await way.go();
          await game.pass(ENTRANCE);
          const again = pressable().find(button => kindOf(button) === kind);
          if (again) game.tap(again);
          await game.settle();
        };
        ways.push({ name: `${way.name} > ${button.name}`, depth: way.depth + 1, go });
      }
      await arrive(way);
      const button = pressable().find(button => kindOf(button) === kind);
      if (button) await game.leave(button, reg.enum.mainButType.MISSION);
    }
  }
}

/** Rows of a list are alike. */
function kindOf(button: Node): string {
  const path: string[] = [];
  for (let at: Node | null = button; at && path.length < 4; at = at.parent) path.unshift(at.name.replace(/\d+$/, ''));
  return [CommonUi.getLastLayer()?.name, ...path].join('/');
}
