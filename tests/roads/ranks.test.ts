/*
 * Plays one long browser session and checks the screens against the server's own objects, which
 * the test can read and change directly. The clock is moved first, then the player is settled, and
 * only then does he log in. The rival's earning speed is set on the server, so the town's board
 * can be read twice, with the player behind him and then ahead. Leaps of the clock and waits
 * separate the visits to the boards.
 */
import { expect, test } from 'vitest';
import { runsAt } from '../../server/calendar';
import { heldBy } from '../../server/participation';
import { DAY } from '../../src/core/CommonTime';
import type { Button } from '../../src/engine';
import { withGame } from '../browser/game';
import { eventually } from '../eventually';
import { toMonday } from '../toMonday';

const game = withGame();

/** More than any made-up company has, so that only the rival stands before him. */
const PLOTS = 36;
const RACE = '赚速大赛';

test('a player honours a champion, overtakes the leader of the town, and is paid for his place in a race', async () => {
  const { server } = game;
  toMonday(server);
  const player = game.settle('runner', '追风的阿远', PLOTS);
  const hand = await game.enter('runner');
  await hand.go('FAMOUS');
  const { page } = hand;
  const isEnabled = (name: string) =>
    page.evaluate(name => {
      const nodes = [reg!.commonUi.getRunningCanvas()!];
      // The array grows while the loop runs over it, and the loop reaches what is pushed, so this
      // walks the whole tree below the canvas.
      for (const node of nodes) nodes.push(...node.children);
      const button = nodes.find(node => node.name === name)?.get('Button') as unknown as Button;
      return button.interactable;
    }, name);

  await hand.tap('trophyBtn2');
  const [champion, former] = server.commons.halls[2]!;
  await hand.see(champion!.playerName);
  await hand.tap('worshipBtn');
  await hand.see('moBaiLay');
  expect(player.hasWorship).toBe(true);
  await hand.tap('moBaiLay');
  await hand.tap('historyBtn');
  await hand.see(`history > ${former!.playerName}`);
  await hand.tap('guanbiBut');
  await hand.tap('guanbiBut');

  // His turn to grow comes last.
  const rival = server.population.get(
    server.population.all.reduce((last, { playerId }) => Math.max(last, playerId), 0),
  )!;
  // Speeds are strings, hence the conversion both ways. If the player earns 500, the rival gets
  // '501': just ahead, so that a small gain is enough to pass him.
  rival.goldSpeed = String(Number(player.goldSpeed) + 1);
  /** From the upper edge of the screen. */
  const heightOf = async (name: string) => Number((await hand.see(`list > ${name}`)).split(' ')[1]);
  // A board that has just been asked for is shown again as it was.
  await page.waitForTimeout(2500);
  await hand.go('RANK');
  await hand.see('myPaiming > 2');
  // Heights count downwards, so the greater number is the lower row: second place here, first
  // place after the recruiting.
  expect(await heightOf(player.playerName)).toBeGreaterThan(await heightOf(rival.playerName));
  await hand.tap('mobaiBut');
  await hand.see('moBaiLay');
  await hand.tap('moBaiLay');
  expect(await isEnabled('mobaiBut')).toBe(false);
  await hand.tap('guanbiBut');

  const { buildingId } = player.buildings[0]!;
  await page.evaluate(id => reg!.commonUi.createBuildLay(reg!.userMgr.buildList[id]), buildingId);
  await hand.tap('zhaomuBut');
  await eventually(() => expect(Number(player.goldSpeed)).toBeGreaterThan(Number(rival.goldSpeed)));
  await hand.tap('closeBut');
  await hand.go('RANK');
  await hand.see('myPaiming > 1');
  expect(await heightOf(player.playerName)).toBeLessThan(await heightOf(rival.playerName));
  await hand.tap('guanbiBut');

  server.advance(3 * DAY);
  await hand.go('RANK');
  await eventually(async () => expect(await isEnabled('mobaiBut')).toBe(true));
  await hand.tap('guanbiBut');
  await hand.go('TIME_LIMIT_RANK');
  await hand.tap('lingquBut');
  // The number is copied before the tap, because the prize raises the field itself.
  const { diamond } = player;
  await hand.tap('getBut');
  await hand.see('已领取');
  const race = runsAt(server.now()).find(({ activity }) => activity.activityName === RACE)!;
  expect(Object.keys(heldBy(player, race).taken)).toHaveLength(1);
  expect(player.diamond).toBeGreaterThan(diamond);
  expect(hand.errors).toEqual([]);
}, 120_000);
