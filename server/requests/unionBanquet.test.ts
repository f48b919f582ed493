import { expect, test } from 'vitest';
import { DAY, HOUR, MINUTE } from '../../src/core/CommonTime';
import { unionPositionType } from '../../src/core/enums/rivals';
import { reg } from '../../src/core/registry';
import { eventually } from '../../tests/eventually';
import { secondPlayer } from '../../tests/secondPlayer';
import { refusals } from '../refusals';
import { serve } from '../serve';
import { newUnion } from '../unions';

test('whoever goes from one union’s table to the next is thanked once a day', async () => {
  const served = await serve();
  const { game } = served;
  const guest = await secondPlayer(served, '赶场的');
  const masters = game.population.some(2);
  const unions = ['甲桌', '乙桌'].map((name, index) => {
    const union = newUnion(101 + index, name);
    masters[index]!.unionName = name;
    game.commons.unions[union.unionId] = { ...union, ownerId: masters[index]!.playerId };
    return game.commons.unions[union.unionId]!;
  });
  const sitDown = async (table: number) => {
    guest.player.unionName = unions[table]!.unionName;
    return (await guest.ask('M_ID_UNION_PARTY_JOIN')).ret;
  };
  const openBoth = () => {
    for (const union of unions) union.banquet = { openTime: game.now(), guests: [], isOver: false };
  };
  openBoth();
  expect([await sitDown(0), await sitDown(1)]).toEqual([0, refusals.usedUpToday]);
  game.advance(HOUR);
  await eventually(() => expect(thanks()).toBe(1));
  game.advance(DAY);
  openBoth();
  expect(await sitDown(1)).toBe(0);
  game.advance(HOUR);
  expect(thanks()).toBe(2);
  expect(await sitDown(0)).toBe(refusals.banquetOver);
  // A table of the evening before that stands past midnight makes nobody hungry for today's again.
  const midnight = reg.time.getCurZeroTime(game.now()) + DAY;
  game.advance(midnight + MINUTE - game.now());
  openBoth();
  unions[1]!.banquet!.openTime = midnight - MINUTE;
  expect([await sitDown(0), await sitDown(1), await sitDown(0)]).toEqual([0, ...Array(2).fill(refusals.usedUpToday)]);
  guest.leave();
  await served.close();

  function thanks(): number {
    return guest.player.letters.filter(({ title }) => title === '家宴奖励').length;
  }
});

test('whoever sat at the table is thanked also when the union is dissolved meanwhile', async () => {
  const served = await serve();
  const { game } = served;
  const master = await secondPlayer(served, '散伙的');
  const union = { ...newUnion(101, '末桌'), ownerId: master.player.playerId };
  game.commons.unions[101] = union;
  master.player.unionName = union.unionName;
  master.player.member.position = unionPositionType.MASTER;
  await master.ask('M_ID_UNION_PARTY_OPEN');
  await master.ask('M_ID_UNION_PARTY_JOIN');
  expect((await master.ask('M_ID_UNION_DELETE')).ret).toBe(0);
  expect(master.player.letters.map(({ title }) => title)).toContain('家宴奖励');
  master.leave();
  await served.close();
});
