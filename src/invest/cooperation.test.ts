/*
 * Plays offers of shared companies through from both ends. For the other people the tests act on
 * the server, with publish, befriend and tell; for the player they tap the screens. open() brings
 * up the tab with the offers and waits for its button, and the checks then look at the server's
 * player, at reg.userMgr or at the texts shown. Messages take a while to arrive, so what follows
 * from a tap is awaited with soon, eventually or appear.
 */
import { afterEach, expect, test } from 'vitest';
import { befriend, tell } from '../../server/friends';
import { companyOf, publish } from '../../server/people/partners';
import type { Player } from '../../server/player';
import { ask } from '../../tests/client';
import { eventually } from '../../tests/eventually';
import { HOUR } from '../core/CommonTime';
import { mainButType } from '../core/enums/home';
import { reg } from '../core/registry';
import { appear, closeScreen, holdBack, openScreen, soon, tap, texts, typeIn } from '../ui/testing';

afterEach(closeScreen);

async function open() {
  const played = await openScreen(() => reg.ui.main!.updateLayByState(mainButType.BUILDLIST));
  await appear('requestBut');
  return played;
}
/**
 * Reads the server's side, not the client's. A player without an entry for these cards has 0 of
 * them.
 */
const cards = (player: Player, typeId: number) =>
  player.items.find(({ itemType }) => itemType === reg.db.InvestCompanyDB[typeId]!.cardsArr)?.num ?? 0;

test('a friend offers a company; together both gain, and he is closer from then on', async () => {
  const { game, player } = await open();
  const [friend] = game.population.some(1);
  befriend(player, friend!);
  // The trade adds 10 to this, which makes the 505 expected below. The push near the end brings
  // 510, so the two pieces of news can be told apart on the screen.
  player.cohesion[friend!.playerId] = 495;
  tell(game, player, friend!);
  // The trade uses up the first company; the others have to be untouched at the end, on the server
  // as on the client.
  const [own, ...others] = player.cooperations;
  // The offer is of the same industry as the player's own company, which is what doubles the
  // cards.
  const offer = companyOf(friend!, own!.typeId);
  const before = cards(player, offer.typeId);
  publish(game, offer, player);
  await soon(() => expect(reg.userMgr.isHasNewCooperationRequest).toBe(true));
  tap('requestBut');
  await appear('agreeBut');
  expect(texts()).toContain(offer.name);
  tap('agreeBut');
  await appear('joinBut');
  // Keeps the result screen from opening until arrive() is called, so that the new cohesion is
  // there before it. It has to be set up before the tap that asks for the screen.
  const arrive = holdBack('ZLHZ_hezuochenggongLay');
  tap('joinBut');
  // Half as much again would be for whoever is as close as they are from now on.
  await eventually(() => expect(reg.userMgr.getFriendById(friend!.playerId)?.cohesion).toBe(505));
  arrive();
  await appear('quedingBut');
  // Small companies bring two cards; twice for the same trade, and a quarter more for the friendship.
  await eventually(() => expect(cards(player, offer.typeId) - before).toBe(5));
  // The screen has to show the same number as the server has given: 2 cards, times 2, times 1.25.
  expect(texts()).toContain('5');
  expect(player.cooperations).toEqual(others);
  expect(friend!.cooperations).toEqual([]);
  await appear(`与${friend!.playerName}的亲密度：505`);
  // On a slow line the news of it comes behind the screen.
  game.online(player.playerId)!.push('M_ID_SYNC_FRIEND_COHESION', { playerId: friend!.playerId, cohesion: 510 });
  await appear(`与${friend!.playerName}的亲密度：510`);
  expect(reg.userMgr.cooperations).toHaveLength(others.length);
});

test('an offer that is gone by the time of the answer leaves the list', async () => {
  const { game, player, tips } = await open();
  const [friend] = game.population.some(1);
  const offer = companyOf(friend!, player.cooperations[0]!.typeId);
  publish(game, offer, player);
  tap('requestBut');
  await appear('agreeBut');
  expect(texts()).toContain(offer.name);
  // The offer goes on the server while the client still lists it, so the player finds out only
  // when he answers.
  friend!.cooperations = [];
  tap('agreeBut');
  await appear('joinBut');
  tap('joinBut');
  await soon(() => {
    expect(tips).not.toEqual([]);
    expect(reg.ui.cooperationSelect).toBeUndefined();
    expect(texts()).not.toContain(offer.name);
  });
});

test('an offer that nobody has answered in time leaves the open list', async () => {
  const { game } = await open();
  const [offer] = game.population.some(1).map(person => companyOf(person));
  // A name of its own keeps this offer apart from those that others may make meanwhile.
  publish(game, Object.assign(offer!, { name: '没人要' }));
  tap('requestBut');
  await appear('没人要');
  // Others of the town may offer something in that hour.
  game.advance(HOUR + 1);
  await soon(() => expect(texts()).not.toContain('没人要'));
});

test('an offer that comes while their list is open joins it, and leaves the choice where it was', async () => {
  const { game } = await open();
  const [first, faster] = game.population.some(2).map(person => companyOf(person));
  // The offer that comes second is the faster one. In a list that goes by speed it lands above the
  // first, and the choice must not slip to it.
  Object.assign(first!, { name: '慢慢来', speed: '1' });
  Object.assign(faster!, { name: '快快来', speed: '9' });
  tap('requestBut');
  await appear('暂无合作请求');
  publish(game, first!);
  await appear('agreeBut');
  publish(game, faster!);
  await appear('快快来');
  // His card at the top shows who would be agreed to.
  expect(texts().filter(text => text === '慢慢来')).toHaveLength(2);
  // Offers that come in while the list is open count as seen and light no red point.
  expect(reg.userMgr.isHasNewCooperationRequest).toBe(false);
});

test('whoever refuses an offer does not refuse the one that has just taken its place', async () => {
  const { game, player } = await open();
  const [person, other, latest] = game.population.some(3);
  for (const [index, offer] of [person, other].map(one => companyOf(one!)).entries()) {
    // The first offer gets speed 9 and the second 8, so the one that is about to vanish is the
    // faster.
    publish(game, Object.assign(offer, { name: ['快快来', '慢慢来'][index], speed: String(9 - index) }));
  }
  tap('requestBut');
  await appear('refuseBut');
  // Somebody else was quicker, and the next offer tells of it.
  person!.cooperations = [];
  publish(game, companyOf(latest!));
  await soon(() => expect(texts()).not.toContain('快快来'));
  // The list has only just changed under the button, so this tap was meant for the offer that is
  // gone. It must refuse nobody; only the second tap, after the button has appeared again, counts
  // for the offer shown by then.
  tap('refuseBut');
  // Whatever was sent before it has arrived with its answer.
  await ask(reg.pb.M_ID_COOPERATION_REQUEST_LIST);
  expect(player.refused).toEqual([]);
  await appear('refuseBut');
  tap('refuseBut');
  await eventually(() => expect(player.refused).toHaveLength(1));
});

test('where many offer companies to everybody their red point rests, and a friend lights it at once', async () => {
  const { game, player } = await open();
  // The first offer is kept for the end, where it goes to the player himself instead of to
  // everybody.
  const [friend, ...others] = game.population.some(20).map(person => companyOf(person));
  const isLit = async () => {
    // Whatever was sent before it has arrived with its answer.
    await ask(reg.pb.M_ID_COOPERATION_REQUEST_LIST);
    return reg.userMgr.isHasNewCooperationRequest;
  };
  for (const offer of others) publish(game, offer);
  expect(await isLit()).toBe(true);
  // With the point put out by hand, one more offer to everybody has to leave it dark. The offer to
  // the player himself then has to light it, although just as many came before.
  reg.userMgr.setIsHasNewCooperationRequest(false);
  publish(game, others[0]!);
  expect(await isLit()).toBe(false);
  publish(game, friend!, player);
  expect(await isLit()).toBe(true);
});

test('a company that was refused is there again once it is offered anew', async () => {
  const { game, player } = await open();
  const [offer] = game.population.some(1).map(person => companyOf(person));
  // The enormous speed is there to keep this offer ahead of others, so that refuseBut means this
  // one.
  publish(game, Object.assign(offer!, { name: '再来一次', speed: '9'.repeat(20) }));
  // Its hour is nearly over when he refuses it.
  game.advance(HOUR - 60);
  tap('requestBut');
  await appear('再来一次');
  tap('refuseBut');
  await soon(() => expect(texts()).not.toContain('再来一次'));
  // Of the hour only 60 were left, so 120 more carry the old offer past its end. The refusal must
  // not outlast it and hide the new one.
  game.advance(120);
  publish(game, offer!, player);
  await appear('再来一次');
});

test('a company is offered to the one whose name is typed, whatever the keyboard puts behind it', async () => {
  const { game, player } = await open();
  const [friend] = game.population.some(1);
  tap('publishBut');
  await appear('指定玩家发布');
  tap('指定玩家发布');
  // The blank behind the name is the point of the test: a search for exactly this text would find
  // nobody.
  typeIn('nameInput', `${friend!.playerName} `);
  tap('发  布');
  await eventually(() =>
    expect(player.cooperations.map(({ cooperationId }) => cooperationId)).toContain(friend!.playerId),
  );
});

test('the player finds a partner, and offers what is left to everybody', async () => {
  const { player, tips } = await open();
  // The partner takes the first company, so only the others are left to be offered to everybody.
  const [own, ...others] = player.cooperations;
  tap('partnerBut');
  await appear('joinBut');
  expect(texts()).toContain(own!.name);
  tap('joinBut');
  await appear('quedingBut');
  tap('quedingBut');
  await eventually(() => expect(player.totalCooperationTimes).toBe(1));
  await appear('publishBut');
  tap('publishBut');
  await appear('allTog');
  tap('allTog');
  tap('发  布');
  // Comparing whole arrays checks two things at once: the first company is gone, and each one left
  // has status 1.
  await eventually(() => expect(player.cooperations.map(({ status }) => status)).toEqual(others.map(() => 1)));
  await eventually(() => expect(tips).toContain('发送合作成功'));
  expect(texts()).toContain('全服');
});
