/*
 * Plays whole weeks of the calendar against a real game and the client's screen, by moving the
 * clock and reading what was counted, paid and sent by letter. Most tests follow one path: find a
 * run through `runsAt`, change the player or the town, let `game.advance` count it, then claim or
 * look into the letters. Progress is counted when the game ticks, so an `advance(1)` often stands
 * between a change and the check that depends on it. The days matter, too: what a test does has to
 * fall before or after the end of a run, and within or after the day on which prizes can still be
 * taken.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { prize } from '../../assets/tables/ids';
import { DAY, HOUR, MINUTE } from '../../src/core/CommonTime';
import { reg } from '../../src/core/registry';
import { activityKind, isFestival } from '../../src/player/activities';
import { hallOf } from '../../src/player/tiers';
import { sum } from '../../src/player/values';
import { closeScreen, openScreen } from '../../src/ui/testing';
import { ask, logOut } from '../../tests/client';
import { eventually } from '../../tests/eventually';
import { leapWhile } from '../../tests/leapWhile';
import { toMonday } from '../../tests/toMonday';
import { register } from '../accounts';
import { playerBoard, unionStandings } from '../boards';
import { festivalAt, isOn, runsAt } from '../calendar';
import { assess } from '../earnings';
import { features } from '../feature';
import type { GameServer } from '../GameServer';
import { admit, expel, quit } from '../membership';
import { countProgress, progressOf } from '../participation';
import { establish } from '../people/established';
import { UNIONS } from '../people/Population';
import { publish } from '../people/partners';
import { moveIn } from '../people/seatHolders';
import type { Player } from '../player';
import { tally } from '../progress';
import { refusals } from '../refusals';
import { incomeOf, leave, SEAT_RACE, seatRaceBegin } from '../seats';
import { markSeen } from '../state';
import { type Union, unionOf } from '../unions';
import { cooperation } from './cooperation';

// A screen left open would carry its player and its game into the next test.
afterEach(closeScreen);

/**
 * Claims as the client does and resolves with the bare result code: 0 for a prize paid, otherwise
 * one of `refusals`. A refusal therefore doesn't reject the promise, and tests compare numbers.
 */
const claim = (activityId: number, conditionId: number) =>
  new Promise<number>(answered => {
    const message = reg.pb.M_ID_ACTIVITY_GET_REWARD;
    reg.net.sendPbMsg(message, { activityId, conditionId }, ({ ret }) => answered(ret), message);
  });

// The tiers ask for 50, 200, 600 and 1500 hires, and the counts below are chosen around them. 190
// reaches only the first, 10 more make exactly 200 for the second, and the 1000 after the end must
// not reach the third.
test('a weekly activity counts, pays once, waits for the late and comes again under a new id', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createRuleLay(22));
  toMonday(game);
  // Looked up anew at each call, since the run is gone after its last day and next week's has
  // another id.
  const held = () => runsAt(game.now()).find(({ activity }) => activity.id === 1);
  const { activityId, tiers } = held()!;
  const [first, second, third] = tiers;
  const mine = () => reg.userMgr.activitys?.[activityId];
  await eventually(() => expect(mine()?.[0]?.value).toBe('0'));

  tally(player, 'hires', 190);
  await eventually(() => expect(mine()?.[0]?.value).toBe('190'));
  expect(reg.userMgr.isActivityIsRedByType(activityKind.TASKS)).toBe(true);
  const before = player.diamond;
  expect(await claim(activityId, first!.conditionId)).toBe(0);
  // The first tier holds 20 diamonds besides its leaflets.
  expect(player.diamond).toBe(before + 20);
  await eventually(() => expect(mine()?.map(({ isGetReward }) => isGetReward)).toEqual([true, false, false, false]));
  expect(await claim(activityId, first!.conditionId)).toBe(refusals.alreadyTaken);
  expect(await claim(activityId, third!.conditionId)).toBe(refusals.notDone);

  // These 10 hires come before the clock leaps over the end, with no tick in between. The count
  // must still take them in, or the second tier would be refused below.
  tally(player, 'hires', 10);
  game.advance(3 * DAY);
  // Tallied when the three days are over: 1200 in all by the player's deeds, but the run stays at
  // 200.
  tally(player, 'hires', 1000);
  game.advance(1);
  // Over, but still held: for one more day it pays what was reached in time.
  expect(isOn(held()!, game.now())).toBe(false);
  expect(await claim(activityId, third!.conditionId)).toBe(refusals.notDone);
  expect(await claim(activityId, second!.conditionId)).toBe(0);

  // Now the day for latecomers has passed as well, so the run is unknown to the server and the
  // client drops its table entry.
  game.advance(DAY);
  expect(held()).toBeUndefined();
  expect(await claim(activityId, third!.conditionId)).toBe(refusals.eventOver);
  await eventually(() => expect(reg.db.ActivityDB[activityId]).toBeUndefined());
  toMonday(game);
  expect(held()!.activityId).toBeGreaterThan(activityId);
  await eventually(() => expect(reg.userMgr.activitys?.[held()!.activityId]?.[0]?.value).toBe('0'));
});

test('whoever has nothing left to raise has done what the week asks of him', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createRuleLay(22));
  // Gives what the player has reached beside the target of the highest tier. The millisecond lets
  // a tick count what was changed just before.
  const reached = (name: string) => {
    game.advance(1);
    const { activityId, tiers } = runsAt(game.now()).find(({ activity }) => activity.activityName === name)!;
    return [player.timed[activityId]?.value, tiers.at(-1)!.param3];
  };
  expect(reached('练兵场')).toEqual(['0', '250']);
  // Set directly, without a single training being tallied: the full 250 can only come from
  // `isThrough`, not from `counts`.
  for (const talent of player.talents) talent.level = 400;
  expect(reached('练兵场')).toEqual(['250', '250']);
  // The training run begins on a Wednesday and the building run on a Friday, so two days lead from
  // one to the other.
  game.advance(2 * DAY);
  expect(reached('扩建潮')).toEqual(['0', '25']);
  for (const building of player.buildings) building.level = 20;
  expect(reached('扩建潮')).toEqual(['25', '25']);
});

test('of four gifts one is chosen, and a race pays after its end', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createRuleLay(22));
  toMonday(game);
  const named = (name: string) => runsAt(game.now()).find(({ activity }) => activity.activityName === name)!;
  const race = named('赚速大赛');
  // The race counts what is added to the speed since it began. Added as text through `reg.arith`,
  // as speeds can outgrow plain numbers.
  player.steadySpeed = reg.arith.add(player.steadySpeed, '1000000000000');
  game.advance(1);
  // Who earns less than at the start has still been so far.
  player.steadySpeed = '1';
  game.advance(1);
  expect(player.timed[race.activityId]?.value).toBe('1000000000000');
  game.advance(3 * DAY);
  // A race ignores the condition that the client names, so 0 will do.
  expect(await claim(race.activityId, 0)).toBe(0);
  expect(await claim(race.activityId, 0)).toBe(refusals.alreadyTaken);
  expect(player.items.find(({ itemType }) => itemType === 370038)!.num).toBe(30 + 20);

  const [one, other] = Object.values(game.commons.unions).map(({ unionName }) => unionName);
  player.unionName = one!;
  // The union race has to end while he is still in the first union. He then moves to the other,
  // and the claim must pay him for the one he was in at the end.
  game.advance(2 * DAY);
  player.unionName = other!;
  expect(await claim(named('商会争霸').activityId, 0)).toBe(0);

  // Gifts 0 to 3 cost 30 and gifts 4 to 7 cost 128. After a recharge of 30 he may take any one of
  // the first four; the others of that price then count as taken, while the fifth is merely not
  // reached.
  const { activityId, tiers } = named('自选豪礼');
  const gifts = tiers.map(({ conditionId }) => conditionId);
  expect(await claim(activityId, gifts[0]!)).toBe(refusals.notDone);
  player.rechargeValue += 30;
  game.advance(1);
  expect(await claim(activityId, gifts[2]!)).toBe(0);
  expect(await claim(activityId, gifts[0]!)).toBe(refusals.alreadyTaken);
  expect(await claim(activityId, gifts[4]!)).toBe(refusals.notDone);
  // One was claimed, yet all four of its price show as taken, so that the client offers no second
  // choice.
  await eventually(() => expect(reg.userMgr.activitys?.[activityId]?.filter(gift => gift.isGetReward)).toHaveLength(4));
});

test('whoever misses the last day for a prize that he has earned gets it by letter, and nothing that he has taken', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createRuleLay(22));
  toMonday(game);
  game.advance(1);
  const named = (name: string) => runsAt(game.now()).find(({ activity }) => activity.activityName === name)!;
  const [season, packs] = [named('招募季'), named('累计充值')];
  // 600 hires reach the first three tiers, of which he claims one; the 30 paid reach the packs for
  // 6 and 30, and he claims both.
  tally(player, 'hires', 600);
  player.rechargeValue += 30;
  game.advance(1);
  expect(await claim(season.activityId, season.tiers[0]!.conditionId)).toBe(0);
  for (const { conditionId } of packs.tiers.slice(0, 2)) expect(await claim(packs.activityId, conditionId)).toBe(0);
  game.advance(3 * DAY);
  game.advance(1);
  // It is Thursday, and both paid runs count this. In the packs it makes 60, short of the next
  // tier at 98, so nothing is left to send. In the choice of gifts, which began today, it is the
  // first 30.
  player.rechargeValue += 30;
  game.advance(4 * DAY);
  const prizes = Object.fromEntries(player.letters.map(({ title, prizeStr }) => [title, prizeStr]));
  // The second and third tiers added up: 30 + 50 diamonds, 2 + 3 purses, 10 leaflets and 2 manager
  // cards.
  const rest = prize({ diamonds: 80, managerCard: 2, leaflets: 10, purse: 5 });
  expect(prizes).toMatchObject({ 招募季奖励: rest, 赚速大赛奖励: expect.stringContaining('=') });
  expect(prizes).not.toHaveProperty('累计充值奖励');
  const choice = named('自选豪礼');
  // The choice of gifts ends on Sunday and can be claimed through Monday, so its letter comes a
  // day after the others.
  game.advance(DAY);
  // Whoever hasn't chosen gets the first gift of the price that he reached. The reward goes
  // through `getSameTypeByReward` to have the same form as the one in the letter.
  const first = reg.goods.getSameTypeByReward(choice.tiers[0]!.reward);
  expect(player.letters.find(({ title }) => title === '自选豪礼奖励')?.prizeStr).toBe(first);
});

test('whoever comes only on the day of the prizes and leaves them there gets them by letter, too', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createRuleLay(22), {
    player: { unionName: UNIONS[1]! },
  });
  const { UNION_DRIVE } = activityKind;
  const { activityId, endTime } = runsAt(game.now()).find(({ activity }) => activity.activityType === UNION_DRIVE)!;
  game.advance(endTime - game.now());
  // Without this record he is like somebody who never came while the drive ran. It has to be made
  // anew from what his union reached.
  delete player.timed[activityId];
  // The red dot shows that the prize was offered to him before the day passes without a claim.
  await eventually(() => expect(reg.userMgr.isActivityIsRedByType(UNION_DRIVE)).toBe(true));
  game.advance(DAY);
  expect(player.letters.map(({ title }) => title)).toContain('商会福利奖励');
});

test('what the members of a union have reached by recharging waits also when they leave', async () => {
  const unionName = UNIONS[1]!;
  const { game } = await openScreen(() => reg.commonUi.createRuleLay(22), { player: { unionName } });
  const { UNION_DRIVE } = activityKind;
  const run = runsAt(game.now()).find(({ activity }) => activity.activityType === UNION_DRIVE)!;
  game.advance(run.endTime - game.now());
  await eventually(() => expect(reg.userMgr.isActivityIsRedByType(UNION_DRIVE)).toBe(true));
  // Empties the union by name alone, without `quit` or `expel`. What it reached has to be known
  // from the end of the drive, as nobody is left to add it up from.
  for (const member of game.population.ofUnion(unionName)) member.unionName = '';
  game.advance(1);
  expect(await claim(run.activityId, run.tiers[0]!.conditionId)).toBe(0);
});

test('whoever is thrown out of his union before he has taken what it reached by recharging gets it by letter', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createRuleLay(22), {
    player: { unionName: UNIONS[1]! },
  });
  const { UNION_DRIVE } = activityKind;
  const run = runsAt(game.now()).find(({ activity }) => activity.activityType === UNION_DRIVE)!;
  game.advance(run.endTime - game.now());
  await eventually(() => expect(reg.userMgr.isActivityIsRedByType(UNION_DRIVE)).toBe(true));
  // After the drive's end but before any claim. He isn't in the union when the letters go out, so
  // the prize must stay with him and not with his membership.
  expel(game, unionOf(game, player)!, player);
  game.advance(DAY);
  expect(player.letters.map(({ title }) => title)).toContain('商会福利奖励');
});

test('nor does it matter whether he has been here since it came so far', async () => {
  const { game } = await openScreen(() => reg.commonUi.createRuleLay(22));
  // Registered but never logged in, so no tick of a session has counted anything for him. Only the
  // expulsion and the end of the run can see to his prize.
  const away = register(game, { userName: '丁', serverId: 1 });
  Object.assign(away, { playerName: '丁掌柜', unionName: UNIONS[1]! });
  const { endTime } = runsAt(game.now()).find(({ activity }) => activity.activityType === activityKind.UNION_DRIVE)!;
  game.advance(endTime - game.now());
  expel(game, unionOf(game, away)!, away);
  game.advance(DAY);
  expect(away.letters.map(({ title }) => title)).toContain('商会福利奖励');
});

test('what somebody does and then closes the page at once counts, too', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createRuleLay(22));
  toMonday(game);
  game.advance(1);
  const { activityId } = runsAt(game.now()).find(({ activity }) => activity.id === 1)!;
  // No tick may come between the tally and the logout: 600 can be there only if logging out counts
  // once more.
  tally(player, 'hires', 600);
  logOut();
  // Waits until the server has let go of the session, since the closing takes its time to arrive.
  await eventually(() => expect(game.online(player.playerId)).toBeUndefined());
  expect(player.timed[activityId]?.value).toBe('600');
});

test('what others bring somebody who is away counts, unless he has not come since the race began and stays away', async () => {
  const { game } = await openScreen(() => reg.commonUi.createRuleLay(22));
  const away = register(game, { userName: '丁', serverId: 1 });
  establish(away, '丁掌柜', 14, game.now());
  const talentIds = away.talents.slice(0, 6).map(({ talentId }) => talentId);
  // One way per race in which others bring something to a player who isn't there. The keys are the
  // names of the races, by which the loop below finds them.
  const gains = {
    金融大赛() {
      // Puts him on the seat for the past hour, whoever held it, so that `leave` has an income to
      // pay out.
      game.commons.seats[1] = { userId: away.playerId, talentIds, since: game.now() - HOUR, strength: 1 };
      leave(game, 1);
    },
    商会合作赛() {
      publish(game, away.cooperations[0]!);
      // With chance fixed at 0 the town's own person takes the same path each time. It is undone
      // right after the act, or the days leapt over later would run without chance, too.
      vi.spyOn(Math, 'random').mockReturnValue(0);
      cooperation.act!(game, game.population.all[0]!);
      vi.restoreAllMocks();
    },
  };
  // Leaps to a time at which the race is on, not merely announced or waiting for claims.
  const toRace = (name: string) => {
    const raceAt = (now: number) => runsAt(now).find(run => run.activity.activityName === name && isOn(run, now));
    leapWhile(game, now => !raceAt(now));
    return raceAt(game.now())!;
  };
  for (const [name, gain] of Object.entries(gains)) {
    const race = toRace(name);
    const counted = () => Number(progressOf(game, away, race));
    gain();
    // He has gained something, but hasn't been seen since the race began, so it counts as nothing.
    expect([name, counted()]).toEqual([name, 0]);
    // Being seen once is enough: the gain from before now counts without a new one, and the next
    // adds to it.
    markSeen(away, game.now());
    const first = counted();
    expect([name, first > 0]).toEqual([name, true]);
    gain();
    expect([name, counted() > first]).toEqual([name, true]);
  }
  // Nor has he won with all the stages that he had cleared before.
  const stages = toRace('推广大赛');
  // Gives him a gain of another kind, which must not bring his cleared stages into this race.
  gains.金融大赛();
  expect(progressOf(game, away, stages)).toBe('0');
  // Nor with what he earns, however an older version had reckoned it.
  const earnings = toRace('赚速大赛');
  // Zeroes stand for a speed reckoned otherwise before. `assess` then raises them to his real
  // speed, and that leap must not pass for progress.
  Object.assign(away, { steadySpeed: '0', bestBuildings: '0' });
  gains.金融大赛();
  assess(away, game.now());
  markSeen(away, game.now());
  expect(progressOf(game, away, earnings)).toBe('0');
});

test('the letters with the prizes of a festival can be told apart, and name the places that won them', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createRuleLay(22));
  // One of the three letters is for the place of his union, so he needs one.
  player.unionName = Object.values(game.commons.unions)[0]!.unionName;
  leapWhile(game, now => !festivalAt(now));
  // Counted by the tick that follows, and plenty for a place and for tiers of points.
  player.celebrated += 5000;
  game.advance(1);
  const { activityName } = runsAt(game.now()).find(({ activity }) => isFestival(activity))!.activity;
  leapWhile(game, now => festivalAt(now) > 0);
  // The prizes can be taken for a while after the festival; the letters bring what nobody took.
  game.advance(DAY);
  const letters = player.letters.filter(({ title }) => title.startsWith(activityName!));
  expect(letters.map(({ title }) => title)).toEqual(['个人', '商会', '积分'].map(kind => `${activityName}${kind}奖励`));
  // The group in the pattern is optional, so it finds both a player's own place and that of his
  // union. The letter for points names no place and gives `undefined`.
  const places = letters.map(({ content }) => /您(的商会)?名列第/.exec(content)?.[0]);
  expect(places).toEqual(['您名列第', '您的商会名列第', undefined]);
});

test('what a race has won is sent once, also where midnight strikes while the town is at work', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createRuleLay(22));
  const race = runsAt(game.now()).find(({ activity }) => activity.activityName === '赚速大赛')!;
  // One millisecond before the run goes. With the clock put on by a second during the work, the
  // same round of pulses sees it both before and 999 ms after.
  game.advance(race.endShowTime - 1 - game.now());
  const machine = vi.spyOn(Date, 'now');
  // The present time is read before the mock is changed, so each pulse moves the clock on by one
  // second and then holds it there.
  const slow = { pulse: () => void machine.mockReturnValue(Date.now() + 1000) };
  // Put first, so that the features after it work at the later time while the round began at the
  // earlier one.
  features.unshift(slow);
  game.advance(0);
  features.splice(features.indexOf(slow), 1);
  // A second round, now wholly after midnight, would send the letter again if the first had not
  // settled the run.
  game.advance(0);
  machine.mockRestore();
  expect(player.letters.filter(({ title }) => title === '赚速大赛奖励')).toHaveLength(1);
});

test('a race stays as it ended, and its winner enters the hall of fame', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createRuleLay(22));
  toMonday(game);
  const named = (name: string) => runsAt(game.now()).find(({ activity }) => activity.activityName === name)!;
  const [race, unions] = [named('赚速大赛'), named('商会争霸')];
  // A card for speed, a week card and hearts raise what he earns only for a time. The race must
  // not count them, hence the '0' below.
  const card = { goldSpeedAddEndTime: game.now() + DAY, goldSpeedAddValue: 2000 };
  const passing = { ...card, weekCardEndTime: game.now() + DAY, heartNum: 10 };
  assess(Object.assign(player, passing), game.now());
  game.advance(1);
  expect(player.timed[race.activityId]?.value).toBe('0');
  player.steadySpeed = '1000000000000000';
  game.advance(1);
  game.advance(3 * DAY);
  await eventually(() => expect(reg.userMgr.getFameList(2)?.[0]?.playerId).toBe(player.playerId));
  // Spoils his count after the end: the rank of 1 must come from the closed board and not from
  // live progress.
  player.timed[race.activityId]!.value = '0';
  expect(playerBoard(game, player, race.activityId).myRank).toBe(1);

  game.advance(2 * DAY);
  // In the race of unions the hall takes the master of the winning union.
  const [winner] = unionStandings(game, unions.activityId);
  expect(game.commons.halls[7]![0]!.playerId).toBe(winner!.master.playerId);
  // He joins the winners only when all is over, and so has no share in their prize.
  player.unionName = winner!.unionName;
  expect(await claim(unions.activityId, 0)).toBe(refusals.notNow);
});

// Being expelled isn't his doing and costs him nothing, so the claim gives 0. Who leaves of his
// own will gives up the prize and is refused. `quit` takes its arguments in another order, hence
// the wrapper.
test.each([
  ['is thrown out of his union', expel, 0],
  ['leaves it', (game: GameServer, union: Union, player: Player) => quit(game, player, union), refusals.notNow],
])('of what a union has won whoever %s in the last minute gets his due', async (_, part, result) => {
  const { game, player } = await openScreen(() => reg.commonUi.createRuleLay(22));
  toMonday(game);
  game.advance(DAY);
  const union = Object.values(game.commons.unions)[0]!;
  admit(game, player, union);
  // Enough speed to put his union among the winners, so that the result depends only on how he
  // went.
  player.steadySpeed = '1000000000000000';
  game.advance(1);
  const race = runsAt(game.now()).find(({ activity }) => activity.activityName === '商会争霸')!;
  // Stops a minute before the end; the later advance by a minute lands exactly on it.
  game.advance(race.endTime - MINUTE - game.now());
  part(game, union, player);
  game.advance(MINUTE);
  expect(await claim(race.activityId, 0)).toBe(result);
});

test('tasks, recharges and races run on any three days, and the union drive every week', async () => {
  const { game } = await openScreen(() => reg.commonUi.createRuleLay(22));
  const { TASKS, RECHARGE, RANK_RACE, UNION_DRIVE } = activityKind;
  // Looks ahead by asking the calendar for later times, without moving the game's clock.
  const week = [0, 1, 2, 3, 4, 5, 6].map(day => {
    const now = game.now() + day * DAY;
    return runsAt(now)
      .filter(run => isOn(run, now))
      .map(({ activity }) => activity.activityType);
  });
  for (const kinds of week) expect(kinds).toEqual(expect.arrayContaining([TASKS, RECHARGE]));
  for (const [day, kinds] of week.entries()) {
    // Day 4 is the last with two days after it in the list: 4, 5 and 6. Later ones would look past
    // the week.
    if (day > 4) break;
    expect([...kinds, ...week[day + 1]!, ...week[day + 2]!]).toContain(RANK_RACE);
  }
  expect(week.flat()).toContain(UNION_DRIVE);
});

test('within a month a race leads into each hall of fame but that of the business war', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createRuleLay(22));
  // A run that lasts several days turns up once for each of them. The set below removes the
  // repeats.
  const races = Array.from({ length: 28 }, (_, day) => runsAt(game.now() + day * DAY))
    .flat()
    .filter(({ activity }) => activity.activityType === activityKind.RANK_RACE);
  const halls = new Set(races.map(({ tiers }) => hallOf(tiers)));
  // Hall 4 is the one left out. The plain sort compares as text, which is right while hall numbers
  // have one digit.
  expect([...halls].sort()).toEqual([1, 2, 3, 5, 6, 7, 8, 9]);

  // Of the stages it counts all that he has cleared, and of anything else what he adds.
  const stages = races.find(({ beginTime, tiers }) => beginTime > game.now() && hallOf(tiers) === 1)!;
  const rival = game.population.some(1)[0]!;
  game.advance(stages.beginTime + HOUR - game.now());
  // He is at stage `missionPassId`, so he has cleared one fewer: at stage 5 the race counts 4 from
  // the start.
  expect(player.timed[stages.activityId]?.value).toBe(String(player.missionPassId - 1));
  expect(progressOf(game, rival, stages)).toBe(rival.missionPassId - 1);
});

test('whoever collects from his seats after weeks has won in the race for it only what they brought since it began', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createRuleLay(22));
  leapWhile(game, now => !seatRaceBegin(now));
  const begin = seatRaceBegin(game.now());
  const race = runsAt(game.now()).find(({ activity }) => activity.id === SEAT_RACE)!;
  const talentIds = player.talents.slice(0, 6).map(({ talentId }) => talentId);
  // Measures what one collection adds to his count in the race. The seat is set anew each time,
  // because collecting changes it, and only the difference is returned, as progress adds up from
  // call to call.
  const gain = async (since: number, collect: () => unknown) => {
    game.advance(1);
    const before = Number(progressOf(game, player, race));
    game.commons.seats[1] = { userId: player.playerId, talentIds, since, strength: 1 };
    await collect();
    countProgress(player, [race], game.now());
    return Number(progressOf(game, player, race)) - before;
  };
  // Both ways of getting the income: giving up the seat, and asking for the reward while staying
  // on it.
  const ways = [() => leave(game, 1), () => ask(reg.pb.M_ID_RICH_AREA_GET_REWARD)];
  for (const collect of ways) {
    const due = await gain(begin, collect);
    // Three weeks of holding the seat before the race must add nothing, so both amounts are about
    // equal.
    const late = await gain(begin - 21 * DAY, collect);
    expect(due).toBeGreaterThan(0);
    // A minute may have passed.
    expect(late / due).toBeCloseTo(1, 1);
  }
});

test('in the race for coins from seats the town’s own earn about what theirs bring them', async () => {
  const { game } = await openScreen(() => reg.commonUi.createRuleLay(22));
  const month = Array.from({ length: 28 }, (_, day) => runsAt(game.now() + day * DAY)).flat();
  const { activity, beginTime, endTime } = month.find(({ activity }) => activity.activityName === '金融大赛')!;
  // The town's own take their seats first, or there would be no income to compare with.
  moveIn(game);
  const { all } = game.population;
  const seats = Object.entries(game.commons.seats);
  // Makes each seat look held for as long as the race lasts, without playing those days.
  for (const [, seat] of seats) seat.since -= endTime - beginTime;
  const income = sum(seats.map(([id]) => Number(incomeOf(game, Number(id)))));
  // `usual` is what the town's own are taken to win in this race. Between half and twice the real
  // income will do, so that a player meets rivals of a believable strength.
  const expected = sum(all.map(person => activity.usual!(person)));
  expect(expected / income).toBeGreaterThan(0.5);
  expect(expected / income).toBeLessThan(2);
});
