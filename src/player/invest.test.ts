/*
 * Feeds server messages, written as plain objects, to a fresh player in each test and reads the
 * outcome back from his lists and queries. Most cases send a first message that fills the state
 * and a second that changes part of it, so the order of the calls matters. Besides investments and
 * cooperations they cover training seats, the exchange of talents and two rows of the growth
 * guide.
 */
import { expect, test } from 'vitest';
import { systemOpenId } from '../core/enums/home';
import { reg } from '../core/registry';
import type { CooperationTemp } from '../net/records';
import { done, player, talentRecord } from './testing';

/** Rows of the growth guide. */
const [COOPERATE, GROW_A_SITE] = [11, 12];

/**
 * Only id, status and speed matter to the order: status 0 sorts before 1, and 2 takes the company
 * off the list.
 */
const company = (id: number, status: number, speed: string): CooperationTemp => ({
  id,
  status,
  speed,
  name: '',
  typeId: 1,
  userid: 5,
  nickName: '',
  cooperationId: 0,
  cooperationNickName: '',
  cooperationTime: 0,
});

test('cooperations: idle and fast ones first, finished ones leave', () => {
  const me = player({ tables: { CooperationDB: { 3: { consume: '5;330001;330002' } } } });
  const ids = () => me.cooperations.map(({ id }) => id);
  me.initCooperationByMsg({
    cooperations: [company(1, 1, '100'), company(2, 0, '50'), company(3, 0, '500')],
    strategicId: 2,
  });
  // Both idle companies come first, 500 before 50, and company 1 is last in spite of its 100.
  // Level 2 reads the price in row 3, where 5 is dropped because it is not above `FIRST_ITEM_ID`.
  expect([ids(), me.expandRecommends]).toEqual([
    [3, 2, 1],
    [330001, 330002],
  ]);
  me.updateCooperationByMsg({ cooperations: [company(3, 2, '500'), company(2, 1, '900'), company(4, 0, '1')] });
  // Company 3 is finished and gone. Company 4 leads with a speed of only 1 because it is idle; 2
  // now beats 1 by 900 to 100.
  expect(ids()).toEqual([4, 2, 1]);
  const own = me.cooperations[0]!;
  me.cooperationSuccessShow(own, company(9, 2, '1'));
  expect([ids(), done.names()]).toEqual([[2, 1], ['commonUi.createCooperationSuccessLay']]);
});

test('fresh companies drop the taps under way, but not those that were never sent; an empty list drops none', () => {
  const me = player();
  for (const gold of ['50', 20]) me.unsent(1, 9, () => false).add(gold);
  me.lastTouchDataList = { 200100: [[{ curCost: '30', count: 1 }]] };
  me.gold = '1000';
  me.initInvestByMsg({ list: [] });
  // 1000 less the 70 not yet sent and the 30 sent leaves 900. The empty list returns before
  // `lastTouchDataList` is cleared, so the 30 stay promised.
  expect(me.getUpdateGold()).toBe(900);
  const fresh = { index: 1, investmentId: 1, name: null, currentGold: '0', totalGold: '9', exp: 0, investmentTimes: 3 };
  me.initInvestByMsg({ list: [{ ...fresh, coolTime: 0, baseGoldSpeed: null, level: 1, getGoldSpeed: null }] });
  // A list with a company in it clears the sent batches, which frees their 30; the 70 that were
  // never sent still count.
  expect([me.getUpdateGold(), me.investList[1]?.totalGold]).toEqual([930, '9']);
});

test('a company grows for its own cards, and a reply with the level alone keeps the rest', () => {
  const tables = { InvestCompanyDB: { 7: { cardsArr: 330001 } }, StrategyLevelDB: { 5: { level: 5, consume: 3 } } };
  const me = player({ tables, bag: { 330001: 3 } });
  me.initInvestmentLevelByMsg({ list: [{ investmentId: 7, level: 4, baseGoldSpeed: '1', talentIds: [1] }] });
  expect(me.getAllInvestmentLevelIsCanUpdate()).toBe(true);
  me.syscInvestmentLevelByMsg({ im: { investmentId: 7, level: 5 } });
  // At level 5 the query looks for level 6, which has no row, so it says no although 3 cards are
  // held. `talentIds` survives because the reply is merged into the known entry.
  expect([me.getAllInvestmentLevelIsCanUpdate(), me.investLevelList[7]?.talentIds]).toEqual([false, [1]]);
});

test.each([
  ['a busy seat', { talentId: 1, learnTime: -3599 }, false],
  ['a finished training', { talentId: 1, learnTime: -3600 }, true],
  ['a free seat for an idle talent', { talentId: 0, learnTime: 0 }, true],
  ['a seat that is used up', { talentId: 0, learnTime: 0, learnTimes: 2 }, false],
])('training calls for attention with %s: %s', (_, seat, isRed) => {
  const params = { UPPER_LIMIT_TRAINING_TIME: '1', INVEST_TALENT_CANLEARN_TIMES: '2' };
  const me = player({ tables: { InvestCompanyDB: { 7: { cardsArr: 330001 } } }, params });
  me.initSyncTalentList({ list: [talentRecord({ talentId: 1 })] });
  const learnTime = reg.time.getServerTime() + seat.learnTime;
  // `learnTime` must come after the spread, or the bare offset from the seat would replace the
  // absolute time. The limit of '1' amounts to 3600 seconds here: a start 3599 seconds ago is
  // still busy, one 3600 seconds ago is finished.
  const hole = { learnTimes: 1, holeNumber: 0, ...seat, learnTime };
  me.syncTalentLearnSiteList({ siteList: [{ investmentId: 7, lv: 1, totalHole: 3, holes: [hole] }] });
  expect([me.isTalentRed(), me.addHoleNum]).toEqual([isRed, 2]);
});

test('a training site calls for its next level, as long as there is one', () => {
  const tables = {
    InvestCompanyDB: { 7: { cardsArr: 330001 } },
    InvestLevelDB: { 1: { level: 1, upgrade: 3 }, 2: { level: 2, upgrade: 3 } },
  };
  const me = player({ tables, bag: { 330001: 9 } });
  // The open systems are bits of one number, so this opens a single system and closes the others.
  me.systemOpenId = 2 ** systemOpenId.SYSTEM_INVEST;
  const calls = [1, 2].map(lv => {
    me.syncTalentLearnSiteList({ siteList: [{ investmentId: 7, lv, totalHole: 1, holes: [] }] });
    return [me.isTalentRed(), me.getSecretBooksIsCanUpdate(GROW_A_SITE)];
  });
  expect(calls).toEqual([
    [true, true],
    [false, false],
  ]);
});

test('seats bought elsewhere still count after news of a single site', () => {
  const me = player();
  const site = (investmentId: number, totalHole: number) => ({ investmentId, lv: 1, totalHole, holes: [] });
  me.syncTalentLearnSiteList({ siteList: [site(1, 3), site(2, 2)] });
  me.syncTalentLearnSiteList({ siteList: [site(2, 3)] });
  // The first seat of a site is not counted: 3 and 2 seats give 2 + 1, and after the news about
  // site 2 alone it is 2 + 2.
  expect(me.addHoleNum).toBe(4);
});

test('each exchange of a talent raises its price', () => {
  const tables = {
    TalentDB: { 3: { Id: 3 } },
    MallDB: { 9: { id: 9, shoptype: 4, goodsId: 3, price: '370038=10', priceAdd: 5 } },
  };
  const me = player({ tables, bag: { 370038: 14 } });
  me.jugeTalentExchange();
  expect(me.canExchangeTalent).toBe(true);
  // One purchase lifts the price from 10 to 15, which the 14 held no longer cover.
  me.syncBuyShopCount({ shopData: { shopId: 9, count: 1 } });
  me.jugeTalentExchange();
  expect(me.canExchangeTalent).toBe(false);
});

test('the growth guide sends nobody to cooperate before he can', () => {
  const me = player();
  me.initCooperationByMsg({ cooperations: [company(1, 0, '100')], strategicId: 0 });
  const isAdvised = (system: number) => {
    me.systemOpenId = 2 ** system;
    return me.getSecretBooksIsCanUpdate(COOPERATE);
  };
  expect([systemOpenId.SYSTEM_INVEST, systemOpenId.SYSTEM_COOPERATION].map(isAdvised)).toEqual([false, true]);
});
