import { establish } from '../../server/people/established';
import { HOUR } from '../../src/core/CommonTime';
import { DataMgr } from '../../src/core/DataMgr';
import { systemGoToId as GO } from '../../src/core/enums/home';
import { reg } from '../../src/core/registry';
import type { Node } from '../../src/engine';
import { ACTIONS } from '../../src/home/frame/buttons/actions';
import { Marks, marks } from '../../src/home/frame/buttons/marks';
import { UserMgr } from '../../src/player/UserMgr';
import { CommonUi } from '../../src/ui/CommonUi';
import { Tabs } from '../../src/ui/widgets/Tabs';
import { shown } from '../../tests/sight';
import { changes, type Look, look } from '../leftOpen/look';
import { Game } from '../month/Game';
import { daily, often } from '../month/habits';
import { untilMorning } from '../month/play';

/** Plots of somebody who begins, and of somebody who has every feature. */
const SIZES = [0, 24];
/** Seconds until a screen, and what a tab shows, have come in. */
const [ENTRANCE, TURN] = [1, 0.6];
/** Seconds in which the town has looked at each of its red points. */
const ROUND = 3;

/** What is reached from the town itself. */
const HOUSES = ['VEHICLE', 'RANK', 'COLLEGE', 'TRADE_WAR', 'STAFF_MANAGER'] as const;

/** Shows and hides others, and would be found as it was left. */
const FOLDING = 'rightActiveBut';

/** They may differ. */
const APART = [
  // News go by on their own, and what has opened or was given to him is shown when nothing else is there.
  /noticeLay|playerWorldTalkLay|newSystemOpenLay|getRewardLay|spareSpot|fingerLay/,
  // What was said or left at the door while he was away is no news.
  /xinBg\/redSpr|friendnoLay/,
  // What he has chosen last, and where he has scrolled to.
  /talentLay|richLay\/lay|selectLianTog/,
  // Others overtake him, and events come in.
  /rankLab|buildEventList/,
  // Animations stay for the next time.
  /\/spi$/,
];

/** What the town and each place tell, by their names. */
type Tour = Map<string, Look>;

/**
 * Lives through a Sunday and the night to a new week with the page open. After each part of it he logs in anew, twice:
 * what both new pages tell alike, the old one should have told as well.
 */
export async function playAndReturn() {
  const places = new Set<string>();
  const strays: string[] = [];
  for (const plots of SIZES) await live(plots, places, strays);
  return { places: places.size, strays };
}

async function live(plots: number, places: Set<string>, strays: string[]): Promise<void> {
  const game = new Game();
  await game.start('2026-03-08 08:00');
  // Now and then one of the town's own sends his cars past, before whatever is open.
  Object.assign(reg.commonUi, { createVehicleTeamLay: (passed: () => void) => passed() });
  if (plots) establish(game.player, '勤快掌柜', plots, game.now);
  // Until others have lived there, boards are empty.
  await game.leap(HOUR);
  await game.logIn();
  const compare = async (when: string) => {
    // The server tells what has happened by itself.
    await game.leap(1);
    const played = await tour(game);
    await returnTo(game);
    const fresh = await tour(game);
    await returnTo(game);
    const again = await tour(game);
    // The town is there behind every screen.
    const told = new Set<string>();
    for (const [place, then] of played) {
      const [now, later] = [fresh.get(place), again.get(place)];
      if (!now || !later) continue;
      places.add(place);
      const restless = changes(now, later);
      for (const path of changes(then, now).filter(path => !restless.includes(path) && !told.has(path))) {
        told.add(path);
        strays.push(`${plots} plots, ${when}, ${place}, ${path}: ${then.get(path)} instead of ${now.get(path)}`);
      }
    }
  };

  for (const { system, play } of [...often, ...daily]) {
    if (system && !reg.userMgr.getSystemIsOpenById(system)) continue;
    await game.guarded(() => play(game));
    await game.home();
  }
  await compare('after a day of everything');
  await game.leap(12 * HOUR);
  await compare('in the evening');
  await game.leap(untilMorning());
  await compare('on the next morning');
  await game.close();
}

/** As after the page was loaded anew. */
async function returnTo(game: Game): Promise<void> {
  await game.logOut();
  Object.assign(reg, { userMgr: new UserMgr(), data: new DataMgr() });
  Object.assign(marks, new Marks());
  await game.logIn();
}

/** The town, then whatever its buttons open, with all tabs there. */
async function tour(game: Game): Promise<Tour> {
  const seen: Tour = new Map();
  // After each login its door calls whoever has not been inside since.
  reg.userMgr.collegeLogin = false;
  await game.home();
  await game.pass(ROUND);
  await game.home();
  seen.set('town', view());
  const houses = HOUSES.map(name => [name, () => reg.fun.goToLayById(GO[name])] as const);
  for (const [name, open] of [...Object.entries(ACTIONS), ...houses]) {
    if (name === FOLDING) continue;
    await game.home();
    await game.guarded(() => game.open(open));
    await game.pass(ENTRANCE);
    seen.set(name, view());
    for (const [index, tab] of tabs().entries()) {
      if (!tab.activeInTree) continue;
      await game.guarded(() => game.poke(tab));
      await game.pass(TURN);
      seen.set(`${name}, tab ${index + 1}`, view());
    }
  }
  await game.home();
  return seen;
}

const tabs = (): Node[] => [...shown()].reverse().flatMap(node => (node.get(Tabs) ? node.children : []));

const view = (): Look =>
  new Map([...look(CommonUi.getGameRootNode()!)].filter(([path]) => !APART.some(apart => apart.test(path))));
