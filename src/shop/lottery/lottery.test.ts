import { afterEach, expect, test, vi } from 'vitest';
import { ids, prize } from '../../../assets/tables/ids';
import { FROM_LUCK_POOL, talentId } from '../../../assets/tables/joining';
import { isOn, runsAt } from '../../../server/calendar';
import { seed } from '../../../server/draws';
import { earn } from '../../../server/purse';
import { newTalent } from '../../../server/roster';
import { eventually } from '../../../tests/eventually';
import { leapWhile } from '../../../tests/leapWhile';
import { find } from '../../../tests/sight';
import { noticeType } from '../../core/enums/home';
import { reg } from '../../core/registry';
import { Label } from '../../engine';
import { WAIT_OUT_TIME } from '../../net/ReplyQueue';
import { bindUnder } from '../../ui/bind';
import { createLuckPoolLay } from '../../ui/openers/offers';
import { appear, closeScreen, openScreen, pass, read, see, soon, tap, texts } from '../../ui/testing';

afterEach(async () => {
  vi.restoreAllMocks();
  await closeScreen();
});

test('ten prizes come one after the other, or at once for those who skip', async () => {
  const { player } = await openScreen(createLuckPoolLay, { player: { diamond: 450, items: [] } });
  seed(3);
  tap('抽10次');
  await soon(() => see('skipBut'));
  expect(player.diamond).toBe(0);
  expect(player.luckValue).toBe(10);
  tap('guanbiBut');
  expect(reg.ui.luckPoolLay?.valid).toBe(true);
  pass(8);
  see('prize3');
  tap('skipBut');
  await appear('quedingBut');
  tap('quedingBut');
  pass(0.5);
  expect(texts()).toContain('10');
  tap('guanbiBut');
  expect(reg.ui.luckPoolLay).toBeUndefined();
});

test('whoever has the talent reads what a full bowl brings instead', async () => {
  const { player } = await openScreen(createLuckPoolLay, {
    player: { diamond: 50, items: [], luckValue: 100, talents: [newTalent(talentId(FROM_LUCK_POOL))] },
  });
  see('takenSpr');
  await read('下次必定获得人才引进卡×5。');
  tap('抽1次');
  await eventually(() => expect(player.items).toMatchObject([{ itemType: ids.exchangeCard, num: 5 }]));
});

test('a lost connection leaves nobody before a wheel that never turns', async () => {
  await openScreen(createLuckPoolLay, { player: { diamond: 500 } });
  const pool = reg.ui.luckPoolLay!;
  reg.net.connected = false;
  pool.ask(reg.pb.M_ID_LUCK_DRAW, { drawType: 1 }, () => {});
  expect(pool.showPlayerEffect).toBe(false);
  reg.net.connected = true;
  pool.ask(reg.pb.M_ID_LUCK_DRAW, { drawType: 1 }, () => {});
  expect(pool.showPlayerEffect).toBe(true);
  reg.net.connected = false;
  pass(0.1);
  expect(pool.showPlayerEffect).toBe(false);
  reg.net.connected = true;
});

test('a lost answer leaves nobody before the pool for longer than the cover', async () => {
  const { game } = await openScreen(createLuckPoolLay, { player: { diamond: 500 } });
  const pool = reg.ui.luckPoolLay!;
  game.faults.plan('M_ID_LUCK_DRAW', 'silence');
  tap('抽10次');
  expect(pool.showPlayerEffect).toBe(true);
  vi.spyOn(reg.net, 'ping').mockReturnValue();
  vi.spyOn(performance, 'now').mockReturnValue(performance.now() + WAIT_OUT_TIME);
  pass(0.1);
  expect(pool.showPlayerEffect).toBe(false);
});

const isHere = (now: number) => runsAt(now).some(run => run.activity.id === 101 && isOn(run, now));

/** Before the wheel, on a day on which it is in town. */
async function openWheel() {
  const { game, player } = await openScreen(createLuckPoolLay, { player: { diamond: 5000 } });
  leapWhile(game, now => !isHere(now));
  await eventually(() => {
    reg.ui.luckPoolLay?.loopUpdate();
    pass(0.1);
    see('luckyWheelBut');
  });
  tap('luckyWheelBut');
  // It comes in with its price.
  expect(texts()).toContain('50');
  await soon(() => expect(reg.ui.luckPoolLay?.showPlayerEffect).toBe(false), 0.5);
  return { game, player };
}

test('a wheel that leaves town while somebody looks at it takes its button along', async () => {
  const { game } = await openWheel();
  see('rollStartBut');
  leapWhile(game, isHere);
  await eventually(() => {
    reg.ui.luckyWheelLay?.loopUpdate();
    pass(0.1);
    expect(texts()).toContain('活动时间已结束');
  });
  expect(find('rollStartBut')).toBeUndefined();
});

test('diamonds that come in while somebody stands before the wheel are counted at once', async () => {
  const { game, player } = await openWheel();
  earn(game.online(player.playerId)!, prize({ diamonds: 7 }));
  await read('5007');
});

test('the wheel stops on what the server gave, six times', async () => {
  const { player } = await openWheel();
  for (const price of [50, 100, 200, 400, 800, 1500]) {
    expect(texts()).toContain(`${price}`);
    const before = player.diamond;
    tap('rollStartBut');
    await eventually(() => expect(player.diamond).toBeGreaterThan(before));
    await soon(() => see('getRewardBut'), 0.5);
    const [rate] = Object.entries(reg.userMgr.luckyWheelRateToAngle()).find(
      ([, angle]) => Math.abs((see('wheelSpr').rotation % 360) - angle) < 0.01,
    )!;
    expect(player.diamond - before).toBe(Math.round(price * Number(rate)) - price);
    tap('closeBut');
    expect(reg.ui.luckPoolLay?.valid).toBe(true);
    await soon(() => expect(reg.userMgr.isLuckPoolButRed()).toBe(false));
    tap('getRewardBut');
    pass(0.5);
  }
  expect(texts()).toContain('活动次数用尽');
});

test('nobody reads above the wheel what it gives before it stands still', async () => {
  await openWheel();
  const balance = bindUnder(reg.ui.main!.node, 'diamondLab', Label);
  tap('rollStartBut');
  await eventually(() => expect(Number(reg.userMgr.diamond)).toBeGreaterThan(5000));
  expect(balance.text).toBe('4,950');
  await appear('getRewardBut');
  tap('getRewardBut');
  await soon(() => expect(balance.text).toBe(reg.arith.addCommasByNumber(reg.userMgr.diamond)), 0.5);
});

test('what stands on no field of the wheel is given all the same, and nobody is held before it', async () => {
  await openWheel();
  vi.spyOn(reg.userMgr, 'luckyWheelRateToAngle').mockReturnValue({});
  tap('rollStartBut');
  await appear('getRewardBut');
  tap('getRewardBut');
  tap('closeBut');
  expect(reg.ui.luckPoolLay).toBeUndefined();
});

test('the town hears once what the wheel gave, and not before the player has seen it', async () => {
  const { game, player } = await openWheel();
  const told = () =>
    game.lines.filter(({ type, sendId }) => type === noticeType.LUCKY_WHEEL && sendId === player.playerId);
  tap('rollStartBut');
  await eventually(() => expect(player.wheelNews).toHaveLength(1));
  expect(told()).toEqual([]);
  for (let second = 0; second < 12; second++) game.advance(1);
  expect(told()).toHaveLength(1);
});
