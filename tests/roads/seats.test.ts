/*
 * Follows two seats of one house through a whole cycle on server and client. Both are emptied
 * first, then the second is given to another player, so that one contest meets nobody and the
 * other a holder. After the player has won both, a strong opponent takes the second back, which
 * leaves the first to be collected from and given up.
 */
import { expect, test } from 'vitest';
import { attack, leave } from '../../server/seats';
import { HOUR } from '../../src/core/CommonTime';
import { withGame } from '../browser/game';
import { eventually } from '../eventually';

const game = withGame();

/** The last house on the map lets beginners in. */
const HOUSE = 1120;

test('a player takes a seat, robs one, loses it, collects and withdraws', async () => {
  const { server } = game;
  const player = game.settle('baron');
  player.weekCardEndTime = server.now() + HOUR;
  const hand = await game.enter('baron');
  await hand.go('TALENT_BATTLE');
  // The seat ids are read from the client's tables, so the map's data must have arrived.
  await hand.page.waitForFunction(() => reg!.userMgr.richStationPlayerNums);
  const seats = await hand.page.evaluate(
    house => [1, 2].map(pos => reg!.userMgr.RichRichareaIds[`${house}_${pos}`]!),
    HOUSE,
  );
  const [free, held] = seats as [number, number];
  for (const id of seats) if (server.commons.seats[id]) leave(server, id);
  const people = server.population.all;
  const [strong, weak] = [people[0]!, people.at(-1)!].map(({ playerId }) => server.find(playerId)!);
  attack(server, weak!, [weak!.talents[0]!.talentId], held);

  const contest = async (pos: number, userId: number) => {
    // The team screen is opened directly instead of through the map. A user id of 0 becomes null,
    // which stands for an empty seat.
    await hand.page.evaluate(
      battle => reg!.commonUi.createBattleArrayLay({ type: reg!.enum.battleType.RICH, ...battle }),
      { stationId: HOUSE, pos, richData: userId ? { userId } : null },
    );
    // The pages of the map behind it bear the names of its rows.
    await hand.see('出  战');
    for (let place = 1; place <= 6; place++) await hand.tap(`modelNode${place}`);
    await hand.tap('出  战');
  };
  await contest(1, 0);
  await hand.tap('titleSpr');
  await contest(2, weak!.playerId);
  await hand.tap('tiaoguoBut');
  await hand.tap('titleSpr');
  expect(seats.map(id => server.commons.seats[id]?.userId)).toEqual([player.playerId, player.playerId]);

  const best = strong!.talents.slice(0, 6).map(({ talentId }) => talentId);
  attack(server, strong!, best, held);
  // Moving the start back lets the seat count an hour more of holding without touching the clock.
  server.commons.seats[free]!.since -= HOUR;
  await hand.tap('reportBut');
  await hand.see('fuchouBut');
  expect(await hand.read()).toContain('抢夺了');
  await hand.tap('guanbiBut');

  await hand.tap('paizhuBut');
  await hand.see('撤回');
  const before = Number(player.finance);
  // Takes the line that is nothing but a plus and digits: '+3600' gives 3600. Without such a line
  // the result is NaN, and the comparison below fails.
  const shown = Number(/^\+(\d+)$/m.exec(await hand.read())?.[1]);
  await hand.tap('一键领取');
  await eventually(() => expect(Number(player.finance)).toBe(before + shown));
  await hand.page.waitForFunction(finance => reg!.userMgr.finance === finance, player.finance);
  await hand.tap('撤回');
  await hand.tap('rightBut');
  await eventually(() => expect(server.commons.seats[free]).toBeUndefined());
  expect(hand.errors).toEqual([]);
  await hand.page.close();
}, 90_000);
