/*
 * Checks what passes with time: offers, cooldowns, announcements, regained points and cards. Time
 * stands still unless a test moves it with later(), and the state catches up only when
 * loopUpdate() runs, so a test moves the clock first and then calls the loop. Calls on screens are
 * read back from done, and answer() stands in for the server's reply to a claim.
 */
import { expect, test, vi } from 'vitest';
import { reg } from '../core/registry';
import type { investmentTemp, smSyncLooseMoney } from '../net/records';
import { wantsInvesting } from './companies';
import { answer, button, done, player, talentRecord } from './testing';

/**
 * Adds to the present server time, so steps within a test add up.
 */
const later = (seconds: number) => reg.time.setServerTime(reg.time.getServerTime() + seconds);
const parade = { vehicleListId: 1, playerName: '甲' } as smSyncLooseMoney;

test('an offer to cooperate ends after its time, and the company is back among the idle ones', () => {
  const me = player({ params: { INVESTMENT_PUBLISHTIME: '3600' }, open: ['cooperation'] });
  const company = { id: 1, status: 1, speed: '5', cooperationTime: reg.time.getServerTime() };
  const slower = { ...company, id: 2, status: 0, speed: '4' };
  Object.assign(me, { cooperations: [slower, company] });
  me.setIsHasNewCooperationRequest(true);
  me.loopUpdate();
  // Exactly 3600 seconds old, the offer still stands; one second more ends it.
  later(3600);
  me.loopUpdate();
  expect([company.status, me.isHasNewCooperationRequest]).toEqual([1, true]);
  later(1);
  me.loopUpdate();
  expect([company.status, me.isHasNewCooperationRequest]).toEqual([0, false]);
  expect(done.names().at(-1)).toBe('cooperation.updateUiInfo');
  // The faster company moves to the front once both are idle, though the list began with the
  // slower one.
  expect(me.cooperations).toEqual([company, slower]);
});

test('an offer that waited at the login calls him also when the clock of his device is hours behind', () => {
  const me = player({ params: { INVESTMENT_PUBLISHTIME: '3600' } });
  // The request is flagged before the clock has its proper value. The jump that follows is longer
  // than the 3600 seconds of an offer, but must not be taken for its age.
  reg.time.serverTime = -1;
  me.setIsHasNewCooperationRequest(true);
  later(2 * 3600);
  me.loopUpdate();
  expect(me.isHasNewCooperationRequest).toBe(true);
});

test('taps on a company come back with its screen closed', () => {
  const me = player({
    tables: {
      StatusDB: { 0: { ID: 0, investmentId: 1 } },
      InvestTeamLvDb: { 1: { lv: 1, investmentTimes: 5, investmentCoolTime: 60 } },
    },
  });
  const company = {
    index: 1,
    investmentTimes: 3,
    coolTime: reg.time.getServerTime(),
    currentGold: '0',
    totalGold: '9',
  };
  me.investList = { 1: company as investmentTemp };
  later(60);
  me.loopUpdate();
  expect([company.investmentTimes, wantsInvesting(me)]).toEqual([4, false]);
  // 3660 seconds would be worth 61 taps at 60 seconds each, but the count stops at the 5 of the
  // table.
  later(3600);
  me.loopUpdate();
  expect([company.investmentTimes, wantsInvesting(me)]).toEqual([5, true]);
});

test('tired talents rest for an hour, unless they have fought enough for the day', () => {
  const me = player({ params: { CONSORTIUM_TALENT_MAXTIMES: '4', CONSORTIUM_TALENT_COOLTIME: '2' } });
  const coolStartTime = reg.time.getServerTime();
  const list = [
    talentRecord({ talentId: 1, coolStartTime }),
    talentRecord({ talentId: 2, coolStartTime, consortiumCurTotalFightTimes: 4 }),
    talentRecord({ talentId: 3 }),
  ];
  me.initSyncTalentList({ list });
  later(3601);
  me.loopUpdate();
  // Only talent 1 gets fights back. Talent 2 has used up its 4 for the day, and talent 3 has no
  // cooldown running, as its start is 0.
  expect(Object.values(me.talentList).map(talent => talent.consortiumFightTimes)).toEqual([2, 0, 0]);
});

test('parades wait for their turn, one at a time, and are dropped on demand, or when they are over', () => {
  const me = player({ open: ['vehicleTeamLay'] });
  const announced = () => done.names().filter(name => name === 'commonUi.announce').length;
  const dialog = vi.fn();
  me.setOnVehicleGoOutCompleteCallback(dialog);
  me.syncLooseMoney(parade);
  me.loopUpdate();
  expect(announced()).toBe(0);
  // Closing the screens lets the waiting parade be announced.
  reg.ui = {};
  me.loopUpdate();
  expect(announced()).toBe(1);
  me.getSaveUserData().isLookVehicleList = false;
  me.loopUpdate();
  // Switching parades off empties the queue without an announcement and runs the callback once.
  expect([announced(), me.vehicleGoOutList, dialog.mock.calls.length]).toEqual([1, [], 1]);
  me.getSaveUserData().isLookVehicleList = true;
  me.syncLooseMoney(parade);
  later(200);
  me.syncLooseMoney(parade);
  later(200);
  me.loopUpdate();
  // The first parade is now 400 seconds old and over, the second only 200, so one is left.
  expect(me.vehicleGoOutList).toHaveLength(1);
  // What one player was to hear after it is no news for the next.
  me.setOnVehicleGoOutCompleteCallback(dialog);
  // Drops the callback as well. The parade that runs out afterwards must not call it, so the count
  // stays at the one call from before.
  me.setDataNull();
  me.syncLooseMoney(parade);
  later(400);
  me.loopUpdate();
  expect(dialog).toHaveBeenCalledTimes(1);
});

test('the power of the car show grows by a point for each whole interval', () => {
  const params = { Vehicle_View_Strength_Limit: '5', Weekcard_Strength_Limit: '2', Vehicle_View_Strength_time: '60' };
  const me = player({ params });
  me.systemOpenId = 1 << 14;
  const start = reg.time.getServerTime();
  Object.assign(me, { vehiclePower: 1, vehiclePowerCoolTime: start });
  later(150);
  me.loopUpdate();
  // 150 seconds hold two whole intervals of 60, so the power goes from 1 to 3. The start moves by
  // 120 and not by 150, which keeps the 30 seconds left over for the next point.
  expect([me.vehiclePower, me.vehiclePowerCoolTime]).toEqual([3, start + 120]);
  later(1000);
  me.loopUpdate();
  expect(me.vehiclePower).toBe(5);
  me.weekCardEndTime = reg.time.getServerTime() + 1;
  expect(me.getMaxPower()).toBe(7);
  me.loopUpdate();
  // The limit rises from 5 to 7 with the week card, and the power follows in the same second,
  // without another interval of waiting.
  expect(me.vehiclePower).toBe(7);
});

test('milestones wait for their turn and then come together', () => {
  const me = player();
  me.speedCasheList.push(1, 2);
  me.loopUpdate();
  me.speedCasheList.push(3);
  me.loopUpdate();
  expect(done.names()).toEqual(['commonUi.announce', 'commonUi.announce']);
  // The last argument of the announcement is the function that opens the reward. Until it has run,
  // the milestones stay queued, and the one added in between joins them.
  const show = done.calls.at(-1)!.at(-1) as () => void;
  show();
  me.loopUpdate();
  // The first two calls are the announcements. A single layer shows all three milestones, and the
  // loop after it adds nothing.
  expect(done.calls.slice(2)).toEqual([['commonUi.createGoldSpeedRewardLay', [1, 2, 3]]]);
});

test('a card is claimed once a day, and its reward flies from the button', () => {
  const me = player({ now: '2019-03-05 23:59', params: { MONTHCARD_WELFARE: '300;0;0;0;600;0' } });
  const MONTH_CARD = 3;
  const now = reg.time.getServerTime();
  Object.assign(me, { goldSpeed: '20', monthCardEndTime: now + 3600 });
  me.btnCallBack(MONTH_CARD, button);
  answer(reg.pb.M_ID_GET_MONTHCARD_REWARD, { ret: 0, cardType: MONTH_CARD, cardGetTime: now });
  // 600, the fifth value of the setting, times the gold speed of 20 makes 12000.
  expect(done.calls.at(-1)).toEqual(['commonUi.createRewardFloatEffectByNode', '100001=12000', button]);
  expect(me.getCardStateType(MONTH_CARD)).toBe(2);
  // One minute after 23:59 a new day begins, so yesterday's claim no longer counts.
  later(60);
  expect(me.getCardStateType(MONTH_CARD)).toBe(3);
  // 3601 seconds after the start, the card is one second past its end.
  later(3541);
  expect(me.getCardStateType(MONTH_CARD)).toBe(1);
});

test('diamonds fly only for a purchase that was paid', () => {
  const me = player({ tables: { MallDB: { 1009: { id: 1009 } } }, params: { WEEKCARD_WELFARE: '300;0;0;0;600;0' } });
  me.btnCallBack(1, button);
  const offer = done.calls.find(([name]) => name === 'sdk.payStart')?.[1] as { fun(paid: boolean): void };
  offer.fun(false);
  // An unpaid purchase adds no call at all, so the list still holds only the payment itself.
  expect(done.names()).toEqual(['sdk.payStart']);
  offer.fun(true);
  // 300 is the first value of the week card's setting.
  expect(done.calls.at(-1)).toEqual(['commonUi.createRewardFloatEffectByNode', '100002=300', button]);
});
