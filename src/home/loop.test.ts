import { beforeEach, expect, test, vi } from 'vitest';
import { reg } from '../core/registry';
import { Label, Outline } from '../engine';
import { SecondHand } from './loop';
import type { MainUiControl } from './MainUiControl';
import { at, openTown, seen } from './testing';

let home: MainUiControl;
let clock: SecondHand;
let start: number;

beforeEach(async () => {
  home = await openTown();
  clock = new SecondHand(home.topics);
  start = reg.time.getServerTime();
  Object.assign(reg.userMgr, { gold: '500', goldSpeed: '100', mansionLevel: 0, goldSyncTime: start });
});

/** Lets the clock of the home screen tick at these seconds, and tells the gold after each. */
const goldAt = (...seconds: number[]) =>
  seconds.map(second => {
    reg.time.setServerTime(start + second);
    clock.tick();
    return reg.userMgr.gold;
  });

test('gold rises as the gold speed says, two seconds at a time', () => {
  expect(goldAt(1, 2, 3, 4)).toEqual(['500', '700', '700', '900']);
  // The page was in the background, then the server sent the gold.
  expect(goldAt(9)).toEqual(['1400']);
  reg.userMgr.syncGoldSpeed({ totalGold: '1450', goldSpeed: '200' });
  expect(goldAt(10, 11)).toEqual(['1450', '1850']);
});

test('whoever earns more asks which place he has by now, once a minute', () => {
  goldAt(0);
  const ask = vi.spyOn(reg.userMgr, 'sendRankMsg');
  const askedWith = (second: number, goldSpeed: string) => {
    reg.userMgr.goldSpeed = goldSpeed;
    goldAt(second);
    return ask.mock.calls.length;
  };
  expect([askedWith(60, '200'), askedWith(61, '300'), askedWith(120, '300'), askedWith(200, '300')]).toEqual([
    1, 1, 2, 2,
  ]);
});

test("the butler's taps count as well, of the player's own mansion only", () => {
  const level = Number(
    Object.keys(reg.db.MansionUpdateDB).find(id => reg.db.MansionUpdateDB[Number(id)]!.autoClickTimes),
  );
  const { addGoldSpeed, autoClickTimes } = reg.db.MansionUpdateDB[level]!;
  reg.userMgr.mansionLevel = level;
  home.showPlayerInfo(false, null);
  expect(goldAt(2)).toEqual([String(700 + 2 * addGoldSpeed * autoClickTimes)]);
});

test('the sign over the next plot turns green with the gold that pays for it', () => {
  const price = Number(reg.goods.CreatePrize(reg.db.BuildBaseDB[reg.userMgr.getLastCanBuildId()]!.consume)[0]!.count);
  const sign = () => at(home, 'buildToolSpf/lab').get(Outline)!.color;
  const colours = [price - 1, price].map(gold => {
    Object.assign(reg.userMgr, { gold: String(gold), goldSyncTime: start });
    goldAt(0);
    return sign();
  });
  expect(colours).toEqual(['#901F1F', '#295E1A']);
});

test('every open screen that wants it hears each second, also after one that fails', () => {
  const heard = vi.fn();
  const fail = () => {
    throw new Error('broken');
  };
  Object.assign(reg.ui, { shopLay: { loopUpdate: fail }, vehicleLay: { loopUpdate: heard }, bag: {} });
  reg.userMgr.goldSpeed = '';
  goldAt(1);
  expect(heard).not.toHaveBeenCalled();
  reg.userMgr.goldSpeed = '100';
  goldAt(2, 3);
  expect(heard).toHaveBeenCalledTimes(2);
  expect(seen.errors).toHaveLength(2);
  // The connection is lost, and the town stands for a moment longer.
  reg.userMgr.setDataNull();
  goldAt(4);
  expect(heard).toHaveBeenCalledTimes(2);
});

test('taps on the mansion are reported with the next second', () => {
  at(home, 'mansionTouchLay').emit('click');
  goldAt(1, 2);
  expect(seen.sent.filter(({ id }) => id === reg.pb.M_ID_RECEV_GOLD)).toHaveLength(1);
  expect(at(home, 'selfPlayerInfoLay/speedLab').get(Label)!.text).toBe('100金/秒');
});
