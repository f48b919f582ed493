/*
 * Tests that rewards, fights, purchases and talk keep to their limits when requests come twice,
 * too early, too often or with odd amounts. Each test gets a server and an established player of
 * its own, so nothing carries over. It usually writes the state it needs straight into the player
 * or the game, sends requests through the client, and compares the answer's ret with a refusal,
 * where 0 means done. Many also look at the state afterwards, since a refusal must not leave
 * anything paid.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ids } from '../../assets/tables/ids';
import { DAY, HOUR, MINUTE } from '../../src/core/CommonTime';
import { cardType } from '../../src/core/enums/goods';
import { unionPositionType, warAttackType } from '../../src/core/enums/rivals';
import { buildingPostType } from '../../src/core/enums/town';
import { reg } from '../../src/core/registry';
import type { TalentTemp } from '../../src/net/records';
import { investingOf } from '../../src/player/companies';
import { LARGEST } from '../../src/player/values';
import { ask, bindClient, logIn, logOut } from '../../tests/client';
import { eventually } from '../../tests/eventually';
import { secondPlayer } from '../../tests/secondPlayer';
import { toMonday } from '../../tests/toMonday';
import { register } from '../accounts';
import { runsAt } from '../calendar';
import { dayOf } from '../day';
import { bossesOf } from '../dungeon';
import { admit } from '../membership';
import { announce, townNews } from '../news';
import { establish } from '../people/established';
import type { Player } from '../player';
import { refusals } from '../refusals';
import { newVehicle } from '../roster';
import { SEATS } from '../seats';
import { type Served, serve } from '../serve';
import type { Union } from '../unions';
import { formulas } from '../world';

/** What no honest client sends. */

let served: Served;
/**
 * The server's own record and not the client's copy: what a test writes here is what the next
 * request is judged by.
 */
let player: Player;

beforeEach(async () => {
  served = await serve();
  bindClient();
  const { game } = served;
  player = establish(register(game, { userName: 'dev', serverId: 1 }), '黄铜先生', 14, game.now());
  await logIn(served.port, player.playerId);
});

afterEach(async () => {
  logOut();
  await served.close();
});

test('ten parades asked for at once are one', async () => {
  const best = Object.values(reg.db.VehicleDB).reduce((one, other) => (other.star > one.star ? other : one));
  for (let cars = 0; cars < 40; cars++) player.vehicles.push(newVehicle(player, best.ID));
  player.goldSpeed = '9'.repeat(30);
  // All ten are sent before any answer is awaited, so a check that is separated from its mark by a
  // pause would let several through.
  const results = await Promise.all(Array.from({ length: 10 }, () => ask(reg.pb.M_ID_LOOSE_MONEY)));
  expect(results.map(({ ret }) => ret)).toEqual([0, ...Array(9).fill(refusals.notNow)]);
  expect(served.game.commons.parades.underWay).toHaveLength(1);
});

test('at the stroke of midnight the reward of the new day is paid once', async () => {
  const { game } = served;
  const best = Object.values(reg.db.VehicleDB).reduce((one, other) => (other.star > one.star ? other : one));
  for (let cars = 0; cars < 40; cars++) player.vehicles.push(newVehicle(player, best.ID));
  Object.assign(player, { goldSpeed: '9'.repeat(30), lifelongCardEndTime: 2 ** 31 - 1 });
  // All three were last taken on the day that is ending, so each is due again once midnight has
  // come.
  player.identityGetRewardTime = player.lastGetLifelongCardTime = player.looseMoneyTime = game.now();
  const midnight = reg.time.getCurZeroTime(game.now()) + DAY;
  // The pulse of the world would begin the day, and reckon up what he really earns.
  player.day = dayOf(midnight);
  // Both claims of a pair see the very same second, the one where a stored time equals the start
  // of the day. The spy sits on this test's game and goes with it.
  vi.spyOn(game, 'now').mockReturnValue(midnight);
  const twice = async (claim: () => Promise<{ ret: number }>) => [(await claim()).ret, (await claim()).ret];
  expect({
    identity: await twice(() => ask(reg.pb.M_ID_IDENTITY_GET_REWARD)),
    card: await twice(() => ask(reg.pb.M_ID_GET_MONTHCARD_REWARD, { cardType: cardType.LIFELONG_CARD })),
    parade: await twice(() => ask(reg.pb.M_ID_LOOSE_MONEY)),
  }).toEqual({
    identity: [0, refusals.alreadyTaken],
    card: [0, refusals.alreadyTaken],
    parade: [0, refusals.notNow],
  });
});

test('what is given once, or once a day, is not given twice', async () => {
  Object.assign(player, {
    signCompletedDay: 3,
    signRewardDay: 4,
    identityFundEndTime: LARGEST,
    lastGetRumorCardTime: 0,
  });
  // Counts diamonds and items only; gold is not compared.
  const wealth = () => JSON.stringify([player.diamond, player.items]);
  const [champion] = served.game.commons.halls[2]!;
  const claims = {
    signIn: () => ask(reg.pb.M_ID_GET_SIGN_REWARD),
    fund: () => ask(reg.pb.M_ID_IDENTITY_DAILY_REWARD, {}),
    share: () => ask(reg.pb.M_ID_GET_TASK_SHARE, {}),
    shortcut: () => ask(reg.pb.M_SHARE_DESKTOP),
    rumourCards: () => ask(reg.pb.M_ID_GET_RUMOR_CARD),
    worship: () => ask(reg.pb.M_ID_WORSHIP_FAME, { fameType: 2, playerId: champion!.playerId }),
  };
  for (const [name, claim] of Object.entries(claims)) {
    const before = wealth();
    expect([name, (await claim()).ret]).toEqual([name, 0]);
    const after = wealth();
    // The first claim has to change something, or a reward that pays nothing would pass the
    // comparison after the second one.
    expect([name, after]).not.toEqual([name, before]);
    // The refusals differ from claim to claim, so any answer but 0 will do.
    expect([name, (await claim()).ret]).not.toEqual([name, 0]);
    expect(wealth()).toBe(after);
  }
});

test('what a card and a fund pay is for those who have bought them', async () => {
  const fund = runsAt(served.game.now()).find(({ activity }) => activity.activityName === '身份基金')!;
  const { activityId, tiers } = fund;
  const answers = [
    await ask(reg.pb.M_ID_GET_MONTHCARD_REWARD, { cardType: cardType.WEEK_CARD }),
    await ask(reg.pb.M_ID_ACTIVITY_GET_REWARD, { activityId, conditionId: tiers[0]!.conditionId }),
  ];
  expect(answers.map(({ ret }) => ret)).toEqual([refusals.notNow, refusals.notNow]);
});

test('what nobody has earned yet is not paid', async () => {
  const now = served.game.now();
  // Keys that are whole numbers come in ascending order, so the last key is the highest aim.
  const lastAim = Number(Object.keys(reg.db.TargetDB).at(-1));
  // Both deadlines lie ahead, so it is the missing value and not the time that stands in the way
  // of the last aim.
  player.journey = { step: lastAim - 1, value: '0', targetEndTs: now + HOUR, systemEndTs: now + DAY };
  // Asked before the tasks are read from the player, because the next line needs one among them
  // that falls short of its param2.
  await ask(reg.pb.M_ID_BOX_GETINFO);
  const unmet = player.boxTasks.find(({ id, value }) => Number(value) < Number(reg.db.RichBoxDB[id]!.param2))!;
  const [chest] = reg.db.DAILY_TASK_ACTIVE_VALUE.split(';').map(Number);
  const car = Object.values(reg.db.VehicleViewDB).find(({ VehicleID }) => VehicleID)!;
  const claims = {
    journey: () => ask(reg.pb.M_ID_ABROAD_REWARD, { id: lastAim }),
    boxTask: () => ask(reg.pb.M_ID_BOX_GETREWARD, { id: unmet.id }),
    box: () => ask(reg.pb.M_ID_BOX_GET_SCORE_REWARD),
    chest: () => ask(reg.pb.M_ID_GET_TASK_INTEGAL, { index: chest! }),
    threePayments: () => ask(reg.pb.M_ID_RECHARGE_THREE_REWARD, {}),
    company: () => ask(reg.pb.M_ID_GET_INVENT_AWARD, { index: player.company!.index, name: '清风 科技' }),
    training: () => ask(reg.pb.M_ID_TALENT_LEARN_REWARD, { investmentId: player.sites[0]!.investmentId }),
    car: () => ask(reg.pb.M_ID_VEHICLESHOW_REWARD, { id: car.ID }),
    boss: () => ask(reg.pb.M_ID_CONSORTIUM_BOSS_REWARD),
    trial: () => ask(reg.pb.M_ID_CONSORTIUM_BOSS_PASS_REWARD),
  };
  for (const [name, claim] of Object.entries(claims)) {
    expect([name, (await claim()).ret]).toEqual([name, refusals.notDone]);
  }
  // Aim 1 lies behind the step he was put at, so it counts as taken and not as undone.
  expect(await ask(reg.pb.M_ID_ABROAD_REWARD, { id: 1 })).toMatchObject({ ret: refusals.alreadyTaken });
});

test('nothing is made of nothing, and no wheel turns that is not in town', async () => {
  const wealth = () => JSON.stringify([player.diamond, player.items]);
  const before = wealth();
  // A count of -1 would turn the price of composing into a gain if it ever reached the sums, so it
  // has to be refused beforehand.
  const answers = [
    await ask(reg.pb.M_ID_ITEM_COMPOSE, { goodId: ids.moneyBag, count: 1 }),
    await ask(reg.pb.M_ID_ITEM_COMPOSE, { goodId: ids.diploma, count: -1 }),
    await ask(reg.pb.M_ID_LUCK_DRAW, { drawType: 1000 }),
    await ask(reg.pb.M_ID_LUCKY_WHEEL),
  ];
  const { eventOver, notUsable } = refusals;
  expect(answers.map(({ ret }) => ret)).toEqual([notUsable, notUsable, notUsable, eventOver]);
  expect(wealth()).toBe(before);
});

test('a tap on a company takes what a tap costs', async () => {
  const company = player.company!;
  const singleGold = Number(investingOf(player)!.singleGold);
  const tap = (addGold: string) => ask(reg.pb.M_ID_INVENT_COMPANY, { index: company.index, addGold });
  const { talentExp } = player;
  // An amount is a list of taps parted by commas, and one bad tap spoils the whole list: the full
  // price followed by 1 is refused, and so is twice the price in a single tap.
  for (const addGold of [
    '0',
    '1',
    '0,0,0',
    '',
    '-5',
    '1e3',
    `${singleGold},1`,
    `${2 * singleGold}`,
    '1,'.repeat(3000),
  ]) {
    const { ret } = await tap(addGold);
    expect([addGold, [refusals.notNow, refusals.noTaps].includes(ret as 5)]).toEqual([addGold, true]);
  }
  expect(player.talentExp).toBe(talentExp);
  // A tap may be worth less than the full price; half of it, rounded up, is still taken. With a
  // price of 5 that would be 3.
  expect(await tap(`${singleGold},${Math.ceil(singleGold / 2)}`)).toMatchObject({ ret: 0 });
  // With 3 left to the total, a tap of exactly 3 is taken and fills the company up without going
  // beyond it.
  company.currentGold = reg.arith.sub(company.totalGold, 3);
  expect(await tap('3')).toMatchObject({ ret: 0, investment: { currentGold: company.totalGold } });
});

test('nobody wins a race by sending his talents home before it begins', async () => {
  const { game } = served;
  const { buildingId } = player.buildings[0]!;
  const { talent: talentIds } = formulas(player).getBuildTalenAddSkillById(buildingId);
  const post = (operate: number) =>
    ask(reg.pb.M_ID_BUILD_CONSTITUTE, { buildingId, talentIds: talentIds.slice(0, 1), operate });
  await post(buildingPostType.APPOINT);
  const { goldSpeed } = player;
  await post(buildingPostType.DISMISS);
  // Shows that sending the talent home really lowers the speed; otherwise the 0 at the end would
  // prove nothing.
  expect(Number(player.goldSpeed)).toBeLessThan(Number(goldSpeed));
  toMonday(game);
  game.advance(1);
  await post(buildingPostType.APPOINT);
  game.advance(1);
  const race = runsAt(game.now()).find(({ activity }) => activity.activityName === '赚速大赛')!;
  // The speed he regains by appointing the same talent again must not count. A missing entry fails
  // too, so the race has to have begun for him.
  expect(player.timed[race.activityId]?.value).toBe('0');
});

test('whoever becomes president as a race ends gets no prize of presidents', async () => {
  const { game } = served;
  // The town's next second would close the board.
  clearInterval(game['pulse']);
  const [union] = Object.values(game.commons.unions) as [Union];
  admit(game, player, union);
  const { activityId, endTime, tiers } = runsAt(game.now()).find(
    ({ activity }) => activity.activityName === '商会争霸',
  )!;
  const claim = () => ask(reg.pb.M_ID_ACTIVITY_GET_REWARD, { activityId, conditionId: tiers[0]!.conditionId });
  // The clock stands at the end of the race while the board is still open, so the first claim
  // comes too early.
  vi.spyOn(game, 'now').mockReturnValue(endTime);
  expect(await claim()).toMatchObject({ ret: refusals.notNow });
  // Moves no time but lets the world take its step, which closes the board. He becomes the owner
  // only after that, so his prize is that of a member.
  game.advance(0);
  union.ownerId = player.playerId;
  expect(await claim()).toMatchObject({ ret: 0, isPresidentReward: false });
});

test('nobody chooses whom he beats among those who have done nothing', async () => {
  const [rival] = served.game.population.some(1);
  const talentIds = player.talents.slice(0, 6).map(({ talentId }) => talentId);
  const fightUserId = rival!.playerId;
  const challenge = (attackType: number) =>
    ask(reg.pb.M_ID_CONSORTIUM_PEPARE, { talentIds, fightUserId, attackType, recordTime: 0 });
  const { FROM_NEWS, FROM_VISIT, REVENGE } = warAttackType;
  // These kinds of attack let the client name the opponent. Nothing has happened between the two
  // players that would give him the right to, so each is refused.
  for (const kind of [FROM_NEWS, FROM_VISIT, REVENGE]) {
    expect(await challenge(kind)).toMatchObject({ ret: refusals.notNow });
  }
});

test('nobody fells the monsters of one union after the other', async () => {
  const { game } = served;
  const [first, second] = Object.values(game.commons.unions) as [Union, Union];
  const strike = async (union: Union, talent: TalentTemp) => {
    bossesOf(game, union)[1]!.isOpen = 1;
    return (await ask(reg.pb.M_ID_UNION_BOSS_ATTACK, { bossId: 1, talentIdList: [talent.talentId] })).ret;
  };
  // Two different talents, so that the second refusal comes from the player's own count of fights
  // and not from a tired talent.
  const [one, other] = player.talents as [TalentTemp, TalentTemp];
  admit(game, player, first);
  expect(await strike(first, one)).toBe(0);
  await ask(reg.pb.M_ID_UNION_QUIT);
  admit(game, player, second);
  // The fights used go with the player and not with the union, so a change of union brings no new
  // ones; the next day does.
  expect(await strike(second, other)).toBe(refusals.noFightsLeft);
  game.advance(DAY);
  expect(await strike(second, other)).toBe(0);
});

test('worship pays once at each board that is shown, and who comes again hears what he has left', async () => {
  const fan = await secondPlayer(served, '膜拜的人');
  const paid: number[] = [];
  for (let type = 0; type < 31; type++) {
    for (const message of ['M_ID_RANK_WORSHIP', 'M_ID_CROSS_RANK_WORSHIP'] as const) {
      // A type is noted once for each message that pays it, so a board paid through both messages
      // would stand in the list twice.
      if ((await fan.ask(message, { type })).ret === 0) paid.push(type);
    }
  }
  expect(paid).toEqual([3, 5, 11]);
  expect(await fan.ask('M_ID_RANK_WORSHIP', { type: 3 })).toMatchObject({ ret: refusals.usedUpToday });
  const { worshipTimes } = fan.player;
  // The refused request also sends him his count, and as that comes apart from the answer, it has
  // to be waited for.
  await eventually(() => expect(fan.heard('M_ID_PLAYER_OTHER_DATA').at(-1)).toMatchObject({ worshipTimes }));
  fan.leave();
});

test('whoever pays without end has no more than can be told of him', async () => {
  player.diamond = LARGEST - 1;
  // The chat takes this line as a test payment of 1007 and tells nobody. One below the limit
  // before, the diamonds stop at the limit instead of passing it.
  await ask(reg.pb.M_ID_SEND_WORLD_TALK, { content: '@pay 1007' });
  expect(player.diamond).toBe(LARGEST);
  const visitor = await secondPlayer(served, '看热闹的人');
  const { playerId } = player;
  const { playerData } = await visitor.ask('M_ID_OTHER_PLAYER_INFO', { playerId, type: 1 });
  expect(playerData).toMatchObject({ playerId });
  visitor.leave();
});

test('what has not opened yet brings nothing', async () => {
  const { talentId } = player.talents[0]!;
  const challenge = { talentIds: [talentId], fightUserId: 0, attackType: 1, recordTime: 0 };
  // Several of these name nobody, such as playerId 0, and still get notOpen, so whether the
  // feature is open is checked before whom or what the request names.
  const deeds = {
    visit: () => ask(reg.pb.M_ID_VEHICLESHOW_Draw),
    drink: () => ask(reg.pb.M_ID_VEHICLESHOW_CostAdd, { type: 1 }),
    trial: () => ask(reg.pb.M_ID_CONSORTIUM_BOSS_ATK, { id: 1 }),
    tradeWar: () => ask(reg.pb.M_ID_FIGHT_WORLD_BOSS, { talantId: talentId, flag: 0 }),
    businessWar: () => ask(reg.pb.M_ID_CONSORTIUM_PEPARE, challenge),
    forum: () => ask(reg.pb.M_ID_TOPFORUM_CREATE_FORUM),
    seatInForum: () => ask(reg.pb.M_ID_TOPFORUM_JOIN_FORUM, { id: 1, pos: 0 }),
    lesson: () => ask(reg.pb.M_ID_DAXUE_SIGNUP, { classid: 1, talentId: [talentId] }),
    homage: () => ask(reg.pb.M_ID_WORSHIP_FAME, { fameType: 2, playerId: 0 }),
    square: () => ask(reg.pb.M_ID_SELF_RICH_AREA_SITTING, { seatId: 1, talentId: [talentId] }),
  };
  // What his client has sent by itself opens them, too.
  await deeds.visit();
  for (const [name, act] of Object.entries(deeds)) {
    // With each answer the next one opens to him.
    player.systemOpenId = 0;
    expect([name, (await act()).ret]).toEqual([name, refusals.notOpen]);
  }
});

test('nobody keeps everybody else busy with what costs him little or nothing', async () => {
  const { game } = served;
  // Diamonds enough for every turn, so that only the pace can refuse him.
  player.diamond = LARGEST;
  const house = Math.max(...Object.keys(SEATS).map(Number));
  const talentIds = player.talents.slice(0, 1).map(({ talentId }) => talentId);
  const sitDown = async () => {
    const { ret } = await ask(reg.pb.M_ID_ROB_RICH_AREA, { richareaId: house, talentIds, enemyUserId: 0 });
    // Leaves the seat again so that the next round finds it free; only the answer to sitting down
    // is counted.
    await ask(reg.pb.M_ID_RULLOUT_RICH_AREA, { id: house });
    return ret;
  };
  const [union] = Object.values(game.commons.unions);
  Object.assign(player, { unionName: union!.unionName });
  player.member.position = unionPositionType.DEPUTY_MASTER;
  const { unionName: name, weiXin: weixin, qqMessage: qq, outNotice } = union!;
  const shout = async () => {
    // Sends the union's own texts back, so the notice to the members is the part chosen here.
    const texts = { name, weixin, qq, outNotice, innerNotice: '喂', isAllowRandomJoin: true };
    return (await ask(reg.pb.M_ID_UNION_MODIFY, texts)).ret;
  };
  const showFace = async () => (await ask(reg.pb.M_ID_SET_HEAD_URL, { headUrl: '2' })).ret;
  for (const act of [sitDown, shout, showFace]) {
    const results = new Set<number>();
    for (let times = 0; times < 70; times++) results.add(await act());
    // Both answers must turn up among the 70 and no third one, so a refusal for some other reason
    // fails the test as well.
    expect(results).toEqual(new Set([0, refusals.tooFast]));
    game.advance(MINUTE);
    expect(await act()).toBe(0);
  }
});

test('nobody fills the news of the town by himself', () => {
  const { game } = served;
  const told = () => game.lines.filter(({ sendId }) => sendId === player.playerId).length;
  // Twenty in a row leave five lines; an hour later there is room for at least one more.
  for (let company = 0; company < 20; company++) announce(game, player, townNews.COMPANY, '加微信 科技', '1');
  expect(told()).toBe(5);
  game.advance(HOUR);
  announce(game, player, townNews.COMPANY, '加微信 科技', '1');
  expect(told()).toBe(6);
});

test('of many who have news at once as much is told as people can read, however much is said meanwhile', () => {
  const { game } = served;
  // On a busy machine the town has had time for news of its own.
  game.lines.length = 0;
  let told = 0;
  for (let index = 0; index < 30; index++) {
    // Each announcement comes from a different person, so the limit on one person's news cannot be
    // what stops them.
    const person = Object.assign(register(game, { userName: `${index}` }), { playerName: `${index}` });
    // If the limit looked only at the latest lines of any kind, these twenty would hide the
    // earlier news and more than ten would be told.
    for (let line = 0; line < 20; line++) game.talk({ type: 0, content: '早', sendTime: game.now() });
    announce(game, person, townNews.FORUM);
    // News that is held back leaves the chat line of type 0 as the last one, so only what was
    // really told is counted.
    if (game.lines.at(-1)?.type === townNews.FORUM) told++;
  }
  expect(told).toBe(10);
});
