import { establish } from '../../server/people/established';
import { DAY, HOUR, MINUTE } from '../../src/core/CommonTime';
import { reg } from '../../src/core/registry';
import type { Node } from '../../src/engine';
import { CommonUi } from '../../src/ui/CommonUi';
import { Game } from '../month/Game';
import { daily, often } from '../month/habits';
import { screens } from '../month/screens';
import { changes, look } from './look';

const PLOTS = 24;
/** Seconds until a screen has come in. */
const ENTRANCE = 2;
/** Seconds in which everything that moves by itself has moved. Gold grows every other one. */
const MOMENT = 3;

/** Past these each screen stays open. */
const pauses = {
  'ten minutes': () => 10 * MINUTE,
  'three hours': () => 3 * HOUR,
  midnight: () => reg.time.getCurZeroTime() + DAY + MINUTE - reg.time.getServerTime(),
};

/** They tell of others or of a price as it was when they were opened, draw by lot, or begin with what is new today. */
const APART = [
  'createActivityFestivalMainLay',
  'createActivityFestivalRankLay',
  'createActivityOpenServerLay',
  'createCollegeLay',
  'createExpandSelectFriendLay',
  'createFamousLay',
  'createMissionBattleLay',
  'createPartyInviteLay',
  'createRichRankSingleLay',
  'createUnionFightInspireLay',
];
/** News go by on their own. */
const NEWS = /noticeLay/;

export async function leaveOpen() {
  const game = new Game();
  await game.start('2026-03-04 10:00');
  establish(game.player, '勤快掌柜', PLOTS, game.now);
  await game.logIn();
  for (const { play } of [...often, ...daily]) {
    await game.guarded(() => play(game));
    await game.home();
  }
  const stale: string[] = [];
  const compared = new Set<string>();
  for (const [name, open] of screens().filter(([name]) => !APART.includes(name))) {
    for (const [pause, seconds] of Object.entries(pauses)) {
      const left = await show(game, open);
      if (!left) continue;
      await game.leap(seconds());
      // Some close when what they are about has ended.
      const before = left.valid && look(left);
      const anew = before ? await show(game, open) : null;
      // Somebody's parade may come over it.
      if (!before || !anew || anew.name !== left.name) continue;
      compared.add(name);
      const now = look(anew);
      await game.pass(MOMENT);
      const restless = changes(now, look(anew));
      for (const path of changes(before, now).filter(path => !restless.includes(path) && !NEWS.test(path)))
        stale.push(`${name} after ${pause}, ${path}: ${before.get(path)} instead of ${now.get(path)}`);
    }
  }
  await game.close();
  return { screens: compared.size, stale };
}

/** The screen on its own over the town; nothing if it doesn't open now. */
async function show(game: Game, open: () => void): Promise<Node | null> {
  await game.home();
  const town = CommonUi.getLastLayer();
  await game.guarded(() => game.open(open));
  await game.pass(ENTRANCE);
  const screen = CommonUi.getLastLayer();
  return screen === town ? null : screen;
}
