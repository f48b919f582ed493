/*
 * Plays the weekly war between players against a server started anew for each test. A fight takes
 * two requests, M_ID_CONSORTIUM_PEPARE to choose the team and the rival and then
 * M_ID_CONSORTIUM_FIGHT, while the helper call lets somebody attack a player directly, so that
 * there is a visit to answer. Scores, enemies, visits and the waiting match are kept in each
 * player's war, and tests set or read them there without going through a request. The clock is
 * moved by hand to reach a new day or the Monday on which a week is settled.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { ids } from '../../assets/tables/ids';
import { DAY, HOUR, MINUTE } from '../../src/core/CommonTime';
import { warAttackType } from '../../src/core/enums/rivals';
import { rankType } from '../../src/core/enums/social';
import { reg } from '../../src/core/registry';
import type { ConsortiumRecordTemp } from '../../src/net/records';
import { MOST_NOTICES } from '../../src/player/businessWar';
import { secondPlayer } from '../../tests/secondPlayer';
import { toMonday } from '../../tests/toMonday';
import { playerBoard } from '../boards';
import { attack } from '../businessWars';
import { defendersOf } from '../fights';
import { partFromLost } from '../lost';
import { establish } from '../people/established';
import type { Player } from '../player';
import { refusals } from '../refusals';
import { type Served, serve } from '../serve';
import { formulas } from '../world';

let served: Served;
beforeEach(async () => {
  served = await serve();
});
afterEach(() => served.close());

/** Somebody comes to a player, who may answer it; gives when that was. */
function call(guest: Player, host: Player, kind: number = warAttackType.REVENGE): number {
  // Up to six talents, as many as the teams in most of these tests.
  const talentIds = guest.talents.slice(0, 6).map(({ talentId }) => talentId);
  attack(served.game, guest, host, { rival: host.playerId, talentIds, inspires: 0, kind });
  // The newest visit stands first. Its time is what a later request names it by, as recordTime.
  return host.war.visits[0]!.lastupdatetime;
}

test('each week of the war has its letters and its champion, and all begin again', async () => {
  const { game } = served;
  toMonday(game);
  const [first, idle] = [await secondPlayer(served, '第一名'), await secondPlayer(served, '看客')];
  const { player } = first;
  // Set by hand and high enough to be first, so that the outcome doesn't hang on how fights go.
  player.war.score = 100_000;
  expect(playerBoard(game, player, rankType.CONSORTIUM_TURN_TIMES)).toMatchObject({ myRank: 1, value: '100000' });
  // Seven days from Monday bring the next one, when the week is settled.
  game.advance(7 * DAY);
  const [letter] = player.letters.filter(({ title }) => title.includes('商战'));
  expect(letter).toMatchObject({
    content: expect.stringContaining('第1名'),
    prizeStr: expect.stringContaining('=1000'),
  });
  // Whoever hasn't scored gets no letter at all.
  expect(idle.player.letters.filter(({ title }) => title.includes('商战'))).toEqual([]);
  expect(game.commons.halls[4]![0]!.playerId).toBe(player.playerId);
  // With the new week the score is 0 again, and without a score there is no rank.
  expect(playerBoard(game, player, rankType.CONSORTIUM_TURN_TIMES)).toMatchObject({ myRank: -1, value: '0' });
  // An hour into the new week the prize must not come a second time.
  game.advance(HOUR);
  expect(player.letters.filter(({ title }) => title.includes('商战'))).toHaveLength(1);
  first.leave();
  idle.leave();
});

test('a week that began while the server was off has been fought all the same', () => {
  const { game } = served;
  toMonday(game);
  // Nine days in one go pass over a Monday, so the scores looked at belong to a week that began on
  // the way.
  game.advance(9 * DAY);
  expect(game.population.all.filter(({ war }) => war.score > 0).length).toBeGreaterThan(100);
});

test('a week goes on, and ends with its prizes, though a damaged world has lost which one it is', async () => {
  const { game } = served;
  const { player, leave } = await secondPlayer(served, '第一名');
  game.advance(1);
  player.war.score = 100_000;
  const hasPrize = () => player.letters.some(({ title }) => title.includes('商战'));
  // The world no longer knows which week it is in. The next tick must neither wipe the score nor
  // pay a prize for it.
  game.commons.warWeek = 0;
  game.advance(1);
  expect([player.war.score, hasPrize()]).toEqual([100_000, false]);
  // Lost once more, but this time a Monday lies ahead, and the week has to end there as usual.
  game.commons.warWeek = 0;
  game.advance(7 * DAY);
  expect([player.war.score, hasPrize()]).toEqual([0, true]);
  leave();
});

test('a server that starts anew in another time zone ends no week before its Monday', async () => {
  const { game } = served;
  const { player, leave } = await secondPlayer(served, '第一名');
  game.advance(1);
  player.war.score = 100_000;
  // Puts the beginning of the week where a clock eight hours apart would have put it.
  game.commons.warWeek -= 8 * HOUR;
  // The beginning kept and the one reckoned now differ, but that alone must not pass for a new
  // week.
  game.advance(1);
  expect([player.war.score, player.letters.some(({ title }) => title.includes('商战'))]).toEqual([100_000, false]);
  toMonday(game);
  expect([player.war.score, player.letters.some(({ title }) => title.includes('商战'))]).toEqual([0, true]);
  leave();
});

test('whoever takes revenge provokes none', async () => {
  const { game } = served;
  const strong = await secondPlayer(served, '复仇者');
  const { player } = strong;
  establish(player, player.playerName, 29, game.now());
  const weakest = game.population.near(player, 300)[0]!;
  const talentIds = player.talents.slice(-6).map(({ talentId }) => talentId);
  // Gives the answer to the fight itself; whether the preparation was accepted shows only in that.
  const fight = async (attackType: number, recordTime = 0) => {
    await strong.ask('M_ID_CONSORTIUM_PEPARE', { talentIds, fightUserId: weakest.playerId, attackType, recordTime });
    return strong.ask('M_ID_CONSORTIUM_FIGHT');
  };
  // Revenge needs somebody on the list of enemies, so the rival is put there by hand.
  player.war.enemies = [
    {
      enmyUserId: weakest.playerId,
      enmyNickname: '',
      enmyScore: 0,
      enemyTitleId: 0,
      lastupdatetime: game.now(),
      enemyTitleName: null,
      headUrl: null,
      unionName: null,
      city: null,
    },
  ];
  expect((await fight(3)).killTalentCount).toBeGreaterThan(0);
  // He was beaten, but by way of revenge, so he has nobody to pay back.
  expect(weakest.war.enemies).toEqual([]);
  // The call runs first and leaves a visit, and its time goes along as recordTime. Answering a
  // visit, unlike revenge, does make an enemy.
  await fight(4, call(weakest, player));
  expect(weakest.war.enemies.map(({ enmyUserId }) => enmyUserId)).toEqual([player.playerId]);
  strong.leave();
});

test('each day has its matches, which pay for whom they beat, and its challenges, which cost more and more', async () => {
  const { game } = served;
  const { ask, leave, player } = await secondPlayer(served, '掌柜');
  establish(player, player.playerName, 29, game.now());
  const [weakest] = game.population.near(player, 300);
  const team = player.talents.slice(0, 6);
  // Strong enough to beat somebody in each match, on which the sums below depend.
  for (const talent of team) talent.level = 300;
  const talentIds = team.map(({ talentId }) => talentId);
  // Without a rival's id this asks for a match, even though the type is that of answering a visit.
  const send = async (fightUserId = 0, recordTime = 0) => {
    const attackType = warAttackType.FROM_VISIT;
    return (await ask('M_ID_CONSORTIUM_PEPARE', { talentIds, fightUserId, attackType, recordTime })).ret;
  };
  const match = async () => {
    // A second preparation is refused while a fight is still waiting to be fought.
    expect([await send(), await send()]).toEqual([0, refusals.notNow]);
    const [score, coins] = [player.war.score, Number(player.consortiumCurrency)];
    const beaten = (await ask('M_ID_CONSORTIUM_FIGHT')).killTalentCount ?? 0;
    expect(beaten).toBeGreaterThan(0);
    // Each one beaten brings 2 points and 20 coins, so three of them bring 6 and 60.
    expect([player.war.score, Number(player.consortiumCurrency)]).toEqual([score + 2 * beaten, coins + 20 * beaten]);
  };
  const challenge = async () => {
    const { diamond } = player;
    // Each challenge needs a fresh visit to answer, which the call leaves just before.
    expect(await send(weakest!.playerId, call(weakest!, player))).toBe(0);
    await ask('M_ID_CONSORTIUM_FIGHT');
    return diamond - player.diamond;
  };
  const { consortiumInitBuyCostDiamand: first, consortiumAddBuyCostDiamand: more } = reg.db;
  // The second round shows that matches and prices begin again the next day. The day stands in the
  // expectations so that a failure tells which round it was.
  for (const day of ['today', 'tomorrow']) {
    for (let turn = 0; turn < 3; turn++) await match();
    expect([day, await send()]).toEqual([day, refusals.noFightsLeft]);
    // Whoever is tired has one more after an hour.
    game.advance(HOUR + MINUTE);
    await match();
    // The price is for each of the six talents. Three challenges are free; if first were 10 and
    // more 5, the fourth would cost 60 and the fifth 90.
    for (const price of [0, 0, 0, first, first + more]) expect([day, await challenge()]).toEqual([day, 6 * price]);
    game.advance(DAY);
  }
  leave();
});

test('nobody takes from the same player all that he wins', async () => {
  const { game } = served;
  const strong = await secondPlayer(served, '盯梢的');
  const victim = await secondPlayer(served, '挨打的');
  for (const { player } of [strong, victim]) establish(player, player.playerName, 14, game.now());
  const { player } = strong;
  // More cards than there are challenges here, so that a lack of them can't be the reason for a
  // refusal.
  player.items.push({ itemId: 1000, itemType: ids.revengeCard, num: 9, isExist: true });
  const talentIds = player.talents.slice(0, 6).map(({ talentId }) => talentId);
  const fightUserId = victim.player.playerId;
  const challenge = async () => {
    const recordTime = call(victim.player, player);
    const attackType = warAttackType.FROM_VISIT;
    const { ret } = await strong.ask('M_ID_CONSORTIUM_PEPARE', { talentIds, fightUserId, attackType, recordTime });
    // Asked even after a refusal; what counts is the code of the preparation, kept above.
    await strong.ask('M_ID_CONSORTIUM_FIGHT');
    return ret;
  };
  expect([await challenge(), await challenge(), await challenge()]).toEqual([0, 0, 0]);
  // Three challenges of the same player are allowed in a day, and the fourth is refused although
  // there is a new visit to answer.
  expect(await challenge()).toBe(refusals.challengedEnough);
  game.advance(DAY);
  expect(await challenge()).toBe(0);
  for (const { leave } of [strong, victim]) leave();
});

test('several who name the same player every day leave him most of what he wins', async () => {
  const { game } = served;
  const [strong, victim] = [await secondPlayer(served, '盯梢的'), await secondPlayer(served, '挨打的')];
  for (const { player } of [strong, victim]) establish(player, player.playerName, 14, game.now());
  const { war } = victim.player;
  // Begins from a given score, lets nine attacks of one kind follow and gives what is left. They
  // go past the requests, so the daily number of challenges doesn't stop them.
  const attackedFrom = (score: number, kind: number) => {
    war.score = score;
    for (let turn = 0; turn < 9; turn++) call(strong.player, victim.player, kind);
    return war.score;
  };
  // Nine attacks by those who name him take 18 in all.
  expect(attackedFrom(100, warAttackType.FROM_NEWS)).toBe(82);
  // Revenge names its player too and shares that day's bound, which is used up, so nothing more is
  // taken.
  expect(attackedFrom(100, warAttackType.REVENGE)).toBe(100);
  // A match doesn't choose its victim, so the bound doesn't hold for it.
  expect(attackedFrom(100, warAttackType.MATCH)).toBeLessThan(70);
  game.advance(DAY);
  // The next day the same 18 can be taken again.
  expect(attackedFrom(100, warAttackType.REVENGE)).toBe(82);
  for (const { leave } of [strong, victim]) leave();
});

test('whoever goes alone meets rivals who are no weaker for it, though all others rest', async () => {
  const { game } = served;
  const { ask, leave, player } = await secondPlayer(served, '独行侠');
  establish(player, player.playerName, 14, game.now());
  const user = formulas(player);
  const [best] = defendersOf(player).talents;
  const others = player.talents.filter(({ talentId }) => talentId !== best!.talentId);
  // All others are out of fights and have only begun to rest, so just one talent can be sent.
  for (const talent of others) Object.assign(talent, { consortiumFightTimes: 0, coolStartTime: game.now() });
  const { consortium } = await ask('M_ID_CONSORTIUM_PEPARE', {
    talentIds: [best!.talentId],
    attackType: warAttackType.MATCH,
  });
  const rival = game.find(consortium!.enemyUserId!)!;
  // The rival isn't measured by the one talent sent: if that has an ability of 1000, he must have
  // more than 4000.
  expect(rival.prowess).toBeGreaterThan(4 * user.getTalentAllAttriValue(best));
  leave();
});

test('cheering takes gold', async () => {
  const { ask, leave, player } = await secondPlayer(served, '掌柜');
  establish(player, player.playerName, 14, served.game.now());
  const talentIds = player.talents.slice(0, 6).map(({ talentId }) => talentId);
  // Cheering belongs to a fight that has been prepared, so one has to be waiting.
  await ask('M_ID_CONSORTIUM_PEPARE', { talentIds, attackType: warAttackType.MATCH });
  const { price } = formulas(player).getNextCheers({ buyBuffTimes: 0, talentIdList: talentIds }, 1);
  // Just the price of the first cheer, so the first succeeds to the last coin and the second finds
  // no gold.
  player.gold = price;
  expect(await ask('M_ID_CONSORTIUM_BUYBUFF', { buyTimes: 1 })).toMatchObject({ ret: 0, buyBuffTimes: 1 });
  expect(await ask('M_ID_CONSORTIUM_BUYBUFF', { buyTimes: 1 })).toMatchObject({ ret: refusals.noGold });
  leave();
});

test('of two who came in the same second the other one can still be challenged', async () => {
  const { game } = served;
  const host = await secondPlayer(served, '被访者');
  const { player } = host;
  establish(player, player.playerName, 29, game.now());
  const visitors = game.population.near(player, 2);
  // The clock stands still between the two, so both visits bear the same time.
  for (const visitor of visitors) call(visitor, player);
  const [{ playerId: fightUserId }] = visitors as [Player];
  const talentIds = player.talents.slice(-6).map(({ talentId }) => talentId);
  // This is the visit of the one who came last, while fightUserId names the first. The time fits
  // both, so only the id tells them apart.
  const [{ lastupdatetime: recordTime }] = player.war.visits as [ConsortiumRecordTemp];
  await host.ask('M_ID_CONSORTIUM_PEPARE', { talentIds, fightUserId, attackType: 4, recordTime });
  const answered = player.war.visits.filter(({ isFight }) => isFight).map(({ enmyUserId }) => enmyUserId);
  // Were the visit looked up by its time alone, the other one would be marked as answered.
  expect(answered).toEqual([fightUserId]);
  host.leave();
});

test('whoever chooses a team for somebody in the paper still meets him when others have won meanwhile', async () => {
  const { game } = served;
  const reader = await secondPlayer(served, '读报人');
  const { player } = reader;
  establish(player, player.playerName, 14, game.now());
  const [strongest, hero] = game.population.all.map(({ playerId }) => game.find(playerId)!) as [Player, Player];
  // He comes first, so that every later notice pushes him further down the paper.
  call(hero, player);
  // One fewer than the paper holds, which leaves him in its last place.
  for (let times = 1; times < MOST_NOTICES; times++) call(strongest, player);
  const { list: paper } = await reader.ask('M_ID_CONSORTIUM_NOTICE');
  expect(paper?.map(({ userid }) => userid).indexOf(hero.playerId)).toBe(MOST_NOTICES - 1);
  // One more win and he is no longer among those shown, while the reader still has the old paper
  // before him.
  call(strongest, player);
  player.items.push({ itemId: 1000, itemType: ids.revengeCard, num: 1, isExist: true });
  const talentIds = player.talents.slice(0, 6).map(({ talentId }) => talentId);
  const challenge = { talentIds, fightUserId: hero.playerId, attackType: warAttackType.FROM_NEWS };
  // What he read a moment ago must still be good for a challenge.
  expect(await reader.ask('M_ID_CONSORTIUM_PEPARE', challenge)).toMatchObject({ ret: 0 });
  expect((await reader.ask('M_ID_CONSORTIUM_NOTICE')).list).toHaveLength(MOST_NOTICES);
  reader.leave();
});

test('whoever was to meet a rival who was lost with a damaged world meets another', async () => {
  const { ask, leave, player } = await secondPlayer(served, '白等的人');
  establish(player, player.playerName, 14, served.game.now());
  const talentIds = player.talents.slice(0, 6).map(({ talentId }) => talentId);
  // A match left waiting for a rival whom the world doesn't have.
  player.war.match = { rival: 1, talentIds, inspires: 0, kind: warAttackType.MATCH };
  // Has to come before the preparation, which would be refused while the old match still waits.
  partFromLost(served.game, served.game.now());
  await ask('M_ID_CONSORTIUM_PEPARE', { talentIds });
  expect(await ask('M_ID_CONSORTIUM_FIGHT')).toMatchObject({ ret: 0 });
  leave();
});

test('whoever chooses whom to pay back reads who they are by now, as they go on rising', async () => {
  const { game } = served;
  const [host, guest] = [await secondPlayer(served, '被访者'), await secondPlayer(served, '旧招牌')];
  establish(host.player, host.player.playerName, 5, game.now());
  establish(guest.player, guest.player.playerName, 14, game.now());
  const { ask, player } = host;
  // A match by the guest puts him in the host's records, among his enemies and in the paper, all
  // of which are read below.
  const lastupdatetime = call(guest.player, player, warAttackType.MATCH);
  game.advance(2 * DAY);
  // Changed only after the attack, so any list that gave the names written down then would fail.
  Object.assign(guest.player, { playerName: '新招牌', identityId: guest.player.identityId + 5, unionName: '早市' });
  const { recordlist, enemylist } = await ask('M_ID_CONSORTIUM_RECORD');
  // Name, title and union are those of today, but the time stays that of the attack, since the
  // visit is known by it.
  const now = { enmyNickname: '新招牌', enemyTitleId: guest.player.identityId, unionName: '早市', lastupdatetime };
  expect([recordlist, enemylist]).toMatchObject([[now], [now]]);
  const { list: paper } = await ask('M_ID_CONSORTIUM_NOTICE');
  // Others of the town may have been in it since.
  const news = paper?.find(({ userid }) => userid === guest.player.playerId);
  // The paper tells the same under field names of its own.
  expect(news).toMatchObject({ nickname: '新招牌', titleId: guest.player.identityId, unionName: '早市' });
  host.leave();
  guest.leave();
});
