/*
 * Plays union wars through two connected players on one running server, from sending talents to
 * the letters about the result. All tests share that server, its clock and its unions, so time
 * only goes forward and each test calls join to put both players into its union with rested
 * talents. Requests go through ask, while the state of team and pool is read from the latest
 * pushed message. Such messages may come after the answer, which is why those checks are wrapped
 * in eventually.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { ids } from '../../assets/tables/ids';
import { DAY, HOUR, MINUTE } from '../../src/core/CommonTime';
import { reg } from '../../src/core/registry';
import type { smUnionFightRecord, smUnionFightTalentInfo } from '../../src/net/records';
import { fightUnionWar } from '../../src/player/unionWar';
import { eventually } from '../../tests/eventually';
import { type SecondPlayer, secondPlayer } from '../../tests/secondPlayer';
import { establish } from '../people/established';
import { UNIONS } from '../people/Population';
import { refusals } from '../refusals';
import { type Served, serve } from '../serve';
import { newUnion, type Union } from '../unions';
import { campaignOf } from '../unionWars';
import { unionWar } from './unionWar';

let served: Served;
let one: SecondPlayer;
let other: SecondPlayer;

beforeAll(async () => {
  served = await serve();
  one = await secondPlayer(served, '甲掌柜');
  other = await secondPlayer(served, '乙掌柜');
  for (const { player } of [one, other]) establish(player, player.playerName, 14, served.game.now());
});
afterAll(() => served.close());

/** Goes on to that hour of the next Tuesday, or of this one. */
function toTuesday(hour: number): void {
  const { game } = served;
  // The week is taken to begin with Monday, hence one DAY more. Hours outside the day work too: -1
  // is Monday 23:00 and 33 is Wednesday 9:00.
  const time = reg.time.getCurWeekFirstDataZeroTime(game.now()) + DAY + hour * HOUR;
  // The clock cannot go back, so an hour already past means next week's Tuesday. At 13:30, asking
  // for hour 8 goes on by 168 - 5.5 = 162.5 hours.
  game.advance(time - game.now() + (time < game.now() ? 7 * DAY : 0));
}

/** Both players belong to it, with all their talents rested. */
function join(union: Union): void {
  for (const { player } of [one, other]) {
    player.unionName = union.unionName;
    // Wars of earlier tests on this server leave some of them tired, which would get them refused
    // here.
    for (const rested of [...player.talents, ...player.vehicles]) rested.unionFightTimes = 0;
  }
}

/**
 * A downTalentId of 0 takes nobody off; an upTalentId of 0 only takes somebody off.
 */
const send = (who: SecondPlayer, upTalentId: number, downTalentId = 0) =>
  who.ask('M_ID_UNION_FIGHT_DISPATCH_TALENT', { upTalentId, downTalentId });
const read = (bookType: number) => one.ask('M_ID_UNION_FIGHT_USE_BOOK', { bookType });
const give = (money: string) => one.ask('M_ID_UNION_FIGHT_INSPIRE', { money });
/**
 * Adds health and attack into one rough number, good enough to compare two teams by their ratio.
 */
const strength = (talents: { maxHp?: number; attr?: number }[]) =>
  talents.reduce((sum, { maxHp = 0, attr = 0 }) => sum + maxHp + attr, 0);
const watch = (unionId: number) => one.ask('M_ID_CROSS_UNION_FIGHT_RECORD', { unionId }) as Promise<smUnionFightRecord>;
const team = () => one.heard('M_ID_UNION_FIGHT_TALENT_INFO').at(-1) as smUnionFightTalentInfo;
const pool = () => one.heard('M_ID_UNION_SYNC_CAPITAL_POOL').at(-1)!;

/** All made-up members have their turn. */
function everybodyHelps({ unionName }: Union): void {
  const { game } = served;
  // Calls the hook directly, so that nobody has to wait until the clock gives each member a turn.
  for (const person of game.population.ofUnion(unionName)) unionWar.act?.(game, person);
}

test('a war from its first talent to the letters', async () => {
  const { game } = served;
  const union = game.commons.unions[1]!;
  expect(union.unionName).toBe(UNIONS[0]);
  join(union);
  const [first, second, third] = one.player.talents.map(({ talentId }) => talentId) as [number, number, number];
  const [car] = one.player.vehicles;
  // The car goes to war with its driver, so its own count of wars must rise as well; that is
  // checked at the end.
  car!.talentId = first;

  toTuesday(-1);
  expect(await send(one, first)).toEqual({ ret: refusals.notOpenNow });

  toTuesday(8);
  // A book needs a talent of the same player in the team, and at this point he has sent none.
  expect(await read(ids.rageBook)).toEqual({ ret: refusals.talentFirst });
  expect(await send(one, first)).toEqual({ ret: 0 });
  expect(await send(one, first)).toEqual({ ret: refusals.busy });
  expect(await send(one, second)).toEqual({ ret: refusals.seatsTaken });
  // Without a book the player has one seat. Reading this one gives him another, so the talent
  // refused just before is now taken.
  expect(await read(ids.lurkBook)).toEqual({ ret: 0 });
  expect(await read(ids.rageBook)).toEqual({ ret: refusals.alreadyTaken });
  expect(await send(one, second)).toEqual({ ret: 0 });
  expect(await send(other, first)).toEqual({ ret: 0 });
  // The third talent replaces the second and inherits his place in the line. That is why the
  // expected list has him ahead of the other player's talent, although he was sent later.
  expect(await send(one, third, second)).toEqual({ ret: 0 });
  // After reading a book a player may still exchange talents, but not take one off without sending
  // another.
  expect(await send(one, 0, third)).toEqual({ ret: refusals.notNow });
  expect(await give('1')).toEqual({ ret: refusals.notOpenNow });
  const sent = () =>
    team()
      .talents.filter(({ playerId }) => !game.population.isOne(playerId))
      .map(({ nickName, talentId, bookType }) => [nickName, talentId, bookType]);
  const players = [
    ['甲掌柜', first, ids.lurkBook],
    ['甲掌柜', third, ids.lurkBook],
    ['乙掌柜', first, 0],
  ];
  await eventually(() => expect(sent()).toEqual(players));
  everybodyHelps(union);
  await eventually(() => expect(team().nums).toBeGreaterThan(20));

  toTuesday(12);
  await eventually(() => expect(team().timeStage).toBe('2'));
  expect(await send(other, second)).toEqual({ ret: refusals.notOpenNow });

  toTuesday(12.5);
  await eventually(() => expect(pool()).toMatchObject({ enemyServerId: 2, enemyGold: expect.any(String) }));
  const { myGold, enemyGold } = pool();
  const { gold } = one.player;
  expect(await give('-5')).toEqual({ ret: refusals.notNow });
  // Adding a 0 to the text makes ten times what he owns.
  expect(await give(`${gold}0`)).toEqual({ ret: refusals.noGold });
  expect(await give('1000')).toEqual({ ret: 0 });
  everybodyHelps(union);
  game.advance(10 * MINUTE);
  await eventually(() => expect(Number(pool().enemyGold)).toBeGreaterThan(Number(enemyGold)));
  // Members of the town give in the same ten minutes, so the pool may have grown by more than the
  // player's own 1000.
  expect(Number(pool().myGold)).toBeGreaterThanOrEqual(Number(myGold) + 1000);

  const before = team().nums;
  expect(await other.ask('M_ID_UNION_FIGHT_INSPIRE', { money: '700' })).toEqual({ ret: 0 });
  // Whoever leaves before the battle takes his talents out of the team and gets his gift back by
  // letter. He himself is then told of an empty team.
  await other.ask('M_ID_UNION_QUIT');
  expect(campaignOf(game, union).gifts).not.toHaveProperty(String(other.player.playerId));
  expect(other.player.letters.at(-1)?.prizeStr).toBe(`${ids.gold}=700`);
  await eventually(() => expect(team().nums).toBeLessThan(before));
  expect(team().talents.map(({ nickName }) => nickName)).not.toContain('乙掌柜');
  await eventually(() => expect(other.heard('M_ID_UNION_FIGHT_TALENT_INFO').at(-1)).toMatchObject({ nums: 0 }));
  // The rivals are known by now, but there is no battle to watch before the war has been fought.
  expect(await watch(1)).toMatchObject({ ret: refusals.notNow });

  const { experience } = union;
  toTuesday(13.5);
  const record = await watch(1);
  const { selfTalentList, enemyTalentList } = record.talentData;
  expect(record).toMatchObject({ ret: 0, enemyServerId: 2, unionName: pool().enemyUnionName });
  // Fights the battle again from the recorded teams. The outcome must agree with the score that
  // the server gave, as a score above 0 stands for a victory.
  const { isWon } = fightUnionWar(selfTalentList, enemyTalentList);
  const score = Number(record.addScore);
  expect(score > 0).toBe(isWon);
  // At least, not exactly: the union may gain experience from other things while the clock goes
  // on.
  expect(union.experience).toBeGreaterThanOrEqual(experience + score);
  expect(selfTalentList).toHaveLength(team().nums);
  // The richer side is a tenth stronger.
  const { gifts, rivals } = campaignOf(game, union);
  // The sum starts at minus the rivals' gold, so it ends as our gold less theirs. Gifts of 1000
  // and 500 against 1200 give a lead of 300.
  const lead = Object.values(gifts).reduce((sum, gift) => sum + Number(gift), -Number(rivals!.gold));
  // The record holds the strengths as fought and the pushed team those before the bonus. With
  // equal gold neither side gets the tenth.
  expect(strength(selfTalentList) / strength(team().talents)).toBeCloseTo(lead > 0 ? 1.1 : 1);
  expect(strength(enemyTalentList) / strength(rivals!.talents)).toBeCloseTo(lead < 0 ? 1.1 : 1);
  expect(one.player.letters.at(-1)).toMatchObject({
    title: isWon ? '商会战胜利' : '商会战惜败',
    prizeStr: isWon ? `${ids.contribution}=300;${ids.gold}=1200` : `${ids.contribution}=100`,
  });
  // Watching has put the player on the battle's list of watchers, after which the server sends him
  // the state of the war anew.
  await eventually(() => expect(team()).toMatchObject({ timeStage: '5', rewardState: 1 }));
  expect([car, one.player.talents[0]].map(tired => tired?.unionFightTimes)).toEqual([1, 1]);
  // The second talent was replaced before the war and so has not used up a fight.
  expect(one.player.talents[1]?.unionFightTimes).toBe(0);
});

test('talents and cars rest until the next month', async () => {
  const { game } = served;
  join(game.commons.unions[1]!);
  toTuesday(8);
  const [tired, fresh] = one.player.talents;
  const [car] = one.player.vehicles;
  tired!.unionFightTimes = car!.unionFightTimes = 1;
  // The car moves to a rested talent, so that the next refusal can only be due to the car.
  car!.talentId = fresh!.talentId;
  expect(await send(one, tired!.talentId)).toEqual({ ret: refusals.noFightsLeft });
  expect(await send(one, fresh!.talentId)).toEqual({ ret: refusals.carTired });
  for (let week = 0; week < 5; week++) toTuesday(8 + week / 10);
  // Whole weeks keep the clock on a Tuesday and within the hours for sending talents.
  game.advance(4 * 7 * DAY);
  expect(await send(one, tired!.talentId)).toEqual({ ret: 0 });
});

test('nine talents stay at home, and whoever gave something gets it back', async () => {
  const { game } = served;
  // The other player owns this union and holds a position in it, because he has to dismiss a
  // member further down.
  const union = { ...newUnion(99, '九个人'), ownerId: other.player.playerId };
  game.commons.unions[99] = union;
  join(union);
  other.player.member.position = 1;
  toTuesday(8);
  // Eight people with a talent each and one talent of the player make nine, one fewer than a war
  // needs.
  for (const person of game.population.some(8, 7)) person.unionName = union.unionName;
  everybodyHelps(union);
  await send(one, one.player.talents[5]!.talentId);
  expect(campaignOf(game, union).team).toHaveLength(9);
  toTuesday(12.5);
  expect(await give('500')).toEqual({ ret: refusals.teamTooSmall });
  // A union with too small a team is given no rivals at all, so there is no pool to pay into
  // either.
  expect(campaignOf(game, union).rivals).toBeNull();

  toTuesday(8);
  everybodyHelps(union);
  await send(one, one.player.talents[6]!.talentId);
  await send(other, other.player.talents[6]!.talentId);
  expect(campaignOf(game, union).team).toHaveLength(10);
  toTuesday(12.5);
  expect(await give('500')).toEqual({ ret: 0 });
  // The team was large enough when the gift was made. Dismissing one member brings it back to
  // nine, so no battle takes place and the 500 come back by letter.
  await other.ask('M_ID_UNION_KICK_PLAYER', { userId: game.population.some(8, 7)[0]!.playerId });
  toTuesday(13.5);
  expect(await watch(99)).toMatchObject({ ret: refusals.notNow });
  expect(one.player.letters.at(-1)).toMatchObject({ title: '商会战未能参战', prizeStr: `${ids.gold}=500` });
});

test('a war for which the server was off is fought by those of the town', async () => {
  const union = served.game.commons.unions[1]!;
  join(union);
  toTuesday(-1);
  // One jump of 34 hours passes over every stage of the war. The town must still have sent its
  // talents and given its gold as if it had been there.
  toTuesday(33);
  await eventually(() => expect(team().nums).toBeGreaterThan(20));
  expect(await watch(1)).toMatchObject({ ret: 0 });
  expect(Object.keys(campaignOf(served.game, union).gifts).length).toBeGreaterThan(20);
});

test('nobody finds weaker rivals by looking weak until they are found', async () => {
  const { game } = served;
  const union = game.commons.unions[1]!;
  join(union);
  toTuesday(8);
  everybodyHelps(union);
  const talents = game.population.ofUnion(union.unionName).flatMap(member => member.talents);
  const levels = talents.map(({ level }) => level);
  // All levels are 1 while rivals are sought and are put back before the battle. Rivals chosen by
  // those levels alone would be far too weak for the restored team.
  for (const talent of talents) talent.level = 1;
  toTuesday(12.25);
  for (const [index, talent] of talents.entries()) talent.level = levels[index]!;
  toTuesday(13.5);
  const { selfTalentList, enemyTalentList } = (await watch(1)).talentData;
  expect(strength(enemyTalentList) / strength(selfTalentList)).toBeGreaterThan(0.6);
});

test('nobody keeps all the others busy by changing his mind', async () => {
  const { game } = served;
  join(game.commons.unions[1]!);
  toTuesday(8);
  const { talentId } = one.player.talents[0]!;
  const results = new Set<number>();
  for (let times = 0; times < 20; times++) {
    await send(one, talentId);
    // Taking off a talent who is not in the team still answers 0 as long as no book was read, so
    // these forty requests can only end in 0 or tooFast.
    results.add((await send(one, 0, talentId)).ret);
  }
  expect(results).toEqual(new Set([0, refusals.tooFast]));
  // A minute of quiet is enough to be heard again.
  game.advance(MINUTE);
  expect(await send(one, 0, talentId)).toEqual({ ret: 0 });
});
