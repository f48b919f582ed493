import { expect, test } from 'vitest';
import { withGame } from '../browser/game';
import type { Hand } from '../browser/hand';
import { eventually } from '../eventually';

const game = withGame();
/** For each thing that is waited for, in milliseconds, on a busy machine. */
const SLOWEST = 40_000;

/** Does only what he is shown, until `isDone`. Each of the `interruptions` comes after that many touches. */
async function follow(hand: Hand, isDone: () => boolean, interruptions: Record<number, () => Promise<unknown>> = {}) {
  const { page } = hand;
  for (let touches = 0; !(await page.evaluate(isDone)); ) {
    if (await hand.follow()) await interruptions[++touches]?.();
    // As fast as a finger that reads.
    await page.waitForTimeout(500);
  }
}

/** Takes the name that is proposed, and lays the morning paper aside; while that still unfolds it ignores a touch. */
async function begin(hand: Hand): Promise<void> {
  await hand.nameHimself();
  const isReading = () => reg!.commonUi.layerIsShow('StroyLay');
  await hand.page.waitForFunction(isReading);
  while (await hand.page.evaluate(isReading)) {
    await hand.tap('enterBut');
    await hand.page.waitForTimeout(1000);
  }
}

const playerOf = (name: string) => game.server.players.all.find(({ account }) => account.endsWith(name))!;

/** Nobody leads him any more. A town that has only just been built takes up its guide as it starts. */
const isFree = () => reg?.ui.main?.hasStarted === true && !reg.ngm.isHaveNovice() && reg.userMgr.buildCountKeyed > 0;

test('a newcomer is led from his first login to the first talent, and then decides himself', async () => {
  const hand = await game.newHand();
  hand.page.setDefaultTimeout(SLOWEST);
  await hand.page.goto(game.url);
  await hand.logIn('newcomer');
  await begin(hand);
  await follow(hand, isFree);
  const player = playerOf('newcomer');
  expect(player.buildings[0]!.staffCount).toBeGreaterThanOrEqual(5);
  expect(player.claimed).toHaveLength(1);

  // A few hires later.
  player.goldSpeed = '120';
  await hand.page.waitForFunction(() => reg!.ui.newSystemOpenLay);
  await hand.page.waitForTimeout(2500);
  await hand.tap('click');
  await hand.page.waitForFunction(() => reg!.ngm.isHaveNovice());
  await follow(hand, isFree);
  await eventually(() => expect(player.talents[0]!.level).toBe(2));
  expect(hand.errors).toEqual([]);
});

test('a reload, a lost connection and a resized window do not lead him astray', async () => {
  const hand = await game.newHand();
  const { page } = hand;
  page.setDefaultTimeout(SLOWEST);
  await page.goto(game.url);
  await hand.logIn('unlucky');
  await begin(hand);
  await follow(hand, isFree, {
    4: async () => {
      await page.reload();
      await hand.logIn('unlucky');
      await page.waitForFunction(() => reg?.ui.main?.hasStarted);
    },
    8: async () => {
      game.server.online(playerOf('unlucky').playerId)!.close();
      await hand.tap('确 定');
      await page.waitForFunction(() => reg?.ui.main?.hasStarted);
    },
    11: () => page.setViewportSize({ width: 500, height: 700 }),
  });
  expect(playerOf('unlucky').claimed).toHaveLength(1);
});
