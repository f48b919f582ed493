import type { Page } from 'playwright-core';
import type { GameServer } from '../server/GameServer';
import { collectGarbage } from './objects';
import { atMost } from './results';
import { inTown } from './town';

const MINUTES = 10;
/** By then everything that is made once is there, and the browser has compiled most of the code. */
const SETTLED = 10;
/** The longest step that the game takes at once. */
const FRAME = 200;
const LIMIT = 5;

/** What ten minutes of play leave in memory. */
export default function townHeap() {
  return inTown(async (page, game) => {
    const devtools = await page.context().newCDPSession(page);
    const heapAfter = async (minutes: number) => {
      for (let minute = 0; minute < minutes; minute++) await play(page, game);
      await collectGarbage(devtools);
      return (await devtools.send('Runtime.getHeapUsage')).usedSize;
    };
    const settled = await heapAfter(SETTLED);
    const value = 100 * ((await heapAfter(MINUTES)) / settled - 1);
    return atMost(LIMIT, 'town-heap', value, '%');
  });
}

/** A minute in the town: taps on the mansion, a look into a shop and at a neighbour. */
async function play(page: Page, game: GameServer): Promise<void> {
  const pass = async (seconds: number) => {
    game.advance(seconds);
    await page.evaluate(([count, apart]) => runFrames(count, apart), [(1000 * seconds) / FRAME, FRAME] as const);
  };
  await page.evaluate(() => {
    const { commonUi, fun, userMgr } = reg!;
    const mansion = commonUi.getGameRootNode()!.find('mainBuildLay/buildSrv/view/content/mansionLay/mansionTouchLay');
    for (let tap = 0; tap < 20; tap++) mansion!.emit('click');
    fun.goToLayById(reg!.enum.systemGoToId.BUILDING_UPDATE);
    commonUi.createBuildLay(Object.values(userMgr.buildList)[0]);
  });
  await pass(20);
  await page.evaluate(id => {
    reg!.ui.buildingLay?.node.destroy();
    reg!.fun.lookOtherPlayerInfo(id);
  }, game.population.some(1)[0]!.playerId);
  await pass(20);
  await page.evaluate(() => reg!.fun.goToLayById(reg!.enum.systemGoToId.BUILD));
  await pass(20);
}
