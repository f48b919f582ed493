/*
 * Plays against a running server through the client's messages, and compares answers, pushes and
 * the player's record with what the tables and formulas give. A server is started and a new player
 * logged in before a test, and both are gone after it. Tests prepare a case by changing the record
 * directly, and hear pushes by putting handlers into `reg.net.resvMsg`, which must be there before
 * the step that sets off the push. As time stands still between their leaps, gold can be checked
 * to the last coin.
 */
import { readFileSync } from 'node:fs';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { ids, prize } from '../assets/tables/ids';
import { DAY, HOUR } from '../src/core/CommonTime';
import { reg } from '../src/core/registry';
import type { BodyOf, MessageId } from '../src/net/messages';
import { OWN_SQUARE } from '../src/player/seats';
import { ask, bindClient, logIn, logOut } from '../tests/client';
import { eventually } from '../tests/eventually';
import { leapWhile } from '../tests/leapWhile';
import { register } from './accounts';
import { festivalAt } from './calendar';
import type { Player } from './player';
import { blank, type MessageName, messageOf } from './protocol';
import { earn } from './purse';
import { refusals } from './refusals';
import { newTalent } from './roster';
import { type Served, serve } from './serve';
import { formulas } from './world';

const PANCAKES = 200100;
const FLOWERS = 200200;

// The server's clock moves only when a test moves it.
vi.useFakeTimers({ toFake: ['Date'], now: new Date('2026-05-04T10:00:00') });

let served: Served;
/**
 * The server's own record and no copy: what a test writes here the next request finds, and what a
 * request changes can be read here.
 */
let player: Player;

beforeEach(async () => {
  served = await serve();
  bindClient();
  player = register(served.game, { userName: 'dev', serverId: 1 });
  await logIn(served.port, player.playerId);
});

// The client goes first, so that the server closes without him.
afterEach(async () => {
  logOut();
  await served.close();
});

/**
 * Opens the first shop, with one on its staff. It costs nothing: the 1000 gold of a new player are
 * still whole afterwards, and the sums below start from them.
 */
const build = () => ask(reg.pb.M_ID_UNLOCK_BUILD, { buildingId: PANCAKES });

/** What the town earns by the client's own sum. */
const speed = () => Number(formulas(player).getTotalBuildGoldSpeed());

/**
 * Puts goods straight into the record, without a push to the client. The kind serves as the item's
 * own id too, so the returned number can be used in a request at once.
 */
const give = (goodsId: number, num: number) => {
  player.items.push({ itemId: goodsId, itemType: goodsId, num, isExist: true });
  return goodsId;
};

test('answers every request that a client sends', async () => {
  const catalogue: { name: MessageName; direction: string; entry?: false }[] = JSON.parse(
    readFileSync('assets/protobuf/messages.json', 'utf8'),
  );
  const asked = catalogue.filter(({ direction, entry }) => direction.startsWith('request') && entry !== false);
  const silent: string[] = [];
  for (const { name } of asked) {
    // Messages without a reply can't be waited for, and the login has already been answered before
    // the test began.
    const message = messageOf(name);
    if (!message.reply || name === 'M_ID_LOGIN') continue;
    // An empty request will often be refused, but a refusal is an answer as well. What counts here
    // is that something comes back.
    const body = message.request ? blank(message.request.type) : null;
    const answered = ask(message.id as MessageId, body as BodyOf<MessageId>);
    // The timer resolves to undefined, which marks the message as silent after five seconds. It
    // runs in real time, since of the timers and clocks only `Date` is faked.
    if (!(await Promise.race([answered, new Promise(late => setTimeout(late, 5000))]))) silent.push(name);
  }
  expect(silent).toEqual([]);
});

describe('the town', () => {
  test('earns what the formulas say, and charges what they ask', async () => {
    await build();
    const before = speed();
    expect(player.goldSpeed).toBe(String(before));
    served.game.advance(100);
    const shown = formulas(player);
    // One is on the staff already, so the two new ones are priced from a staff of 1 and of 2.
    const price = Number(shown.getBuildStaffCost(PANCAKES, 1)) + Number(shown.getBuildStaffCost(PANCAKES, 2));
    const { ret, building } = await ask(reg.pb.M_ID_RECRUIT_STAFF, { buildingId: PANCAKES, staffCount: 2 });
    expect([ret, building?.staffCount]).toEqual([0, 3]);
    // The 100 seconds before the purchase are paid at the old speed, and the price comes off after
    // that. From then on three earn instead of one.
    expect(player.gold).toBe(String(1000 + 100 * before - price));
    expect(player.goldSpeed).toBe(String(3 * before));
  });

  test('refuses what is too early or too dear', async () => {
    await build();
    expect(await ask(reg.pb.M_ID_UNLOCK_BUILD, { buildingId: FLOWERS })).toMatchObject({ ret: refusals.speedTooLow });
    expect(await ask(reg.pb.M_ID_UPDATE_BUILD, { buildingId: PANCAKES })).toMatchObject({ ret: refusals.staffFirst });
    expect(await ask(reg.pb.M_ID_RECRUIT_STAFF, { buildingId: PANCAKES, staffCount: 900 })).toMatchObject({
      ret: refusals.noGold,
    });
    // A negative number must not turn the price into a gift.
    expect(await ask(reg.pb.M_ID_RECRUIT_STAFF, { buildingId: PANCAKES, staffCount: -5 })).toMatchObject({
      ret: refusals.notNow,
    });
    // None of the four refusals may have cost gold or changed the staff.
    expect([player.gold, player.buildings[0]?.staffCount]).toEqual(['1000', 1]);
  });

  test('pays taps by their number, not by the sum that the client names', async () => {
    // The client claims two billion, but five taps are paid at the mansion's rate for one tap.
    await ask(reg.pb.M_ID_RECEV_GOLD, { recevNum: 5, critNum: 0, goldNum: 2_000_000_000 });
    const tap = Number(reg.db.MansionUpdateDB[1]?.addGoldSpeed);
    expect(player.gold).toBe(String(1000 + 5 * tap));
    // The clock stands still, so five million claimed taps all fall into the same moment. Together
    // with the first five, fewer than 60 may be paid.
    for (let times = 0; times < 5; times++) {
      await ask(reg.pb.M_ID_RECEV_GOLD, { recevNum: 1_000_000, critNum: 0, goldNum: 0 });
    }
    expect(Number(player.gold)).toBeLessThan(1000 + 60 * tap);
  });

  test('takes no gold away when the clock was set back', async () => {
    await build();
    await ask(reg.pb.M_ID_RECEV_GOLD, { recevNum: 20, critNum: 0, goldNum: 0 });
    const { gold } = player;
    // An hour back makes the time since the last booking negative. `book` counts that as zero
    // seconds, but notes the earlier time, so that earning goes on from there and not an hour
    // later.
    served.game.advance(-HOUR);
    await ask(reg.pb.M_ID_RECEV_GOLD, { recevNum: 20, critNum: 0, goldNum: 0 });
    expect(player.gold).toBe(gold);
    served.game.advance(1);
    await ask(reg.pb.M_ID_RECEV_GOLD, { recevNum: 20, critNum: 0, goldNum: 0 });
    // One second after the step back brings one second of the shop's earnings, and the 20 taps are
    // paid again.
    expect(Number(player.gold)).toBe(Number(gold) + speed() + 20 * Number(reg.db.MansionUpdateDB[1]?.addGoldSpeed));
  });
});

test('a better mansion raises what the whole town earns', async () => {
  await build();
  // Written past the server, so `goldSpeed` is out of date until the mansion's new level has it
  // counted anew.
  player.buildings[0]!.staffCount = 100;
  player.gold = '1000000000';
  give(ids.buildingCard, 100);
  expect(await ask(reg.pb.M_ID_HOUSE_LEVEL_UP)).toMatchObject({ ret: 0, mansionLevel: 2 });
  const { consume } = reg.db.MansionUpdateDB[1]!;
  // Puts the price together from what is missing afterwards, and compares it with the price that
  // the table gives for leaving the first level.
  expect(consume).toBe(prize({ gold: 1_000_000_000 - Number(player.gold), buildingCard: 100 - player.items[0]!.num }));
  // The table counts in thousandths: 50 would be 5 per cent, a factor of 1.05. The server reaches
  // the same by dividing by 10 and adding whole per cents to 100.
  const bonus = reg.db.MansionUpdateDB[2]!.addGoldAddition / 1000;
  expect(player.goldSpeed).toBe(String(Math.floor(speed() * (1 + bonus))));
});

test('six beginners earn a coin a minute on the humblest seat, as soon as there are seats', () => {
  const beginners = Object.values(reg.db.TalentDB).filter(({ quality }) => quality === 1);
  player.talents = beginners.slice(0, 6).map(({ Id }) => newTalent(Id, 6));
  const user = formulas(player);
  const team = player.talents.map(({ talentId }) => talentId);
  // The sum for 60 seconds must not come out as zero, or the first seats would be worth nothing to
  // a beginner.
  expect(Number(user.getSeatIncome(team, user.getRichStationFinanceAdd(OWN_SQUARE, 1)!, 60))).toBeGreaterThan(0);
});

test('what a later version has left in the world keeps nobody out, nor what a feature fails to tell', async () => {
  logOut();
  // A talent with a field that the protocol doesn't know: it has to reach the client all the same.
  player.talents.push({ ...newTalent(500001), mood: 'cheerful' } as Player['talents'][0]);
  // A site without any of its fields can't be told. The error has to name `siteList`, while the
  // login goes on and the talents still arrive.
  player.sites = [{} as Player['sites'][0]];
  const told = vi.fn();
  reg.net.resvMsg = { ...reg.net.resvMsg, smTalentList: told };
  // Keeps the expected error out of the test's output, and at hand for the check below.
  const errors = vi.spyOn(console, 'error').mockReturnValue();
  await logIn(served.port, player.playerId);
  expect(told).toHaveBeenCalledWith({ list: [expect.objectContaining({ talentId: 500001 })] });
  expect(String(errors.mock.calls)).toContain('siteList');
  errors.mockRestore();
});

test('whoever has no shop yet is not told that his absence brought nothing', async () => {
  await leave();
  served.game.advance(HOUR);
  const told = vi.fn();
  // Set before the login, because word of an absence comes with it.
  reg.net.resvMsg.smPlayerOfflineAward = told;
  await logIn(served.port, player.playerId);
  expect(told).not.toHaveBeenCalled();
});

test('the gold of an absence is paid and told, up to a limit', async () => {
  await build();
  await leave();
  served.game.advance(HOUR);
  const told = vi.fn();
  reg.net.resvMsg.smPlayerOfflineAward = told;
  await logIn(served.port, player.playerId);
  expect(told).toHaveBeenCalledWith({ offlineTime: HOUR, goldCount: String(speed() * HOUR) });
  expect(player.gold).toBe(String(1000 + speed() * HOUR));

  // A long day is no absence, even when the line breaks at its end.
  served.game.advance(12 * HOUR);
  await leave();
  await logIn(served.port, player.playerId);
  expect(player.gold).toBe(String(1000 + speed() * 13 * HOUR));

  await leave();
  // Of these 100 hours one day is paid. With the first hour away and the 12 hours online that
  // makes 1 + 12 + 24 = 37 hours of earnings.
  served.game.advance(100 * HOUR);
  await logIn(served.port, player.playerId);
  expect(player.gold).toBe(String(1000 + speed() * (13 * HOUR + DAY)));
});

test('a doubling card doubles until it ends', async () => {
  await build();
  const itemId = give(ids.earningsCard, 1);
  expect(await ask(reg.pb.M_ID_USE_ITEM, { itemId, itemNum: 1, param1: 0 })).toMatchObject({ ret: 0 });
  expect(player.goldSpeed).toBe(String(2 * speed()));
  const speeds: string[] = [];
  // Listens from here on, after the card has been used, so that the one speed heard is the one
  // that returns when the card ends.
  reg.net.resvMsg.smSyncGoldSpeed = ({ goldSpeed }) => speeds.push(goldSpeed);
  // The card lasts one of the two hours. `bookGold` splits the time at its end: 2 for the first
  // hour and 1 for the second make three hours of plain earnings.
  served.game.advance(2 * HOUR);
  await ask(reg.pb.M_ID_PING);
  expect(speeds).toEqual([String(speed())]);
  expect(player.gold).toBe(String(1000 + 3 * speed() * HOUR));
  expect(await ask(reg.pb.M_ID_USE_ITEM, { itemId, itemNum: 1, param1: 0 })).toMatchObject({ ret: refusals.noItems });

  give(ids.earningsCard, 1);
  await ask(reg.pb.M_ID_USE_ITEM, { itemId, itemNum: 1, param1: 0 });
  await leave();
  served.game.advance(3 * DAY);
  // The end of the card has been reckoned with while he was away, before any login.
  expect(player.goldSpeed).toBe(String(speed()));
  await logIn(served.port, player.playerId);
  // The absence is paid for one day, and the card doubles its first hour: 24 + 1 hours, on top of
  // the 3 from before.
  expect(player.gold).toBe(String(1000 + speed() * (3 * HOUR + HOUR + DAY)));
});

test('the shop counts its limits, and delivers what a test payment asks for', async () => {
  // Any row will do that is sold for diamonds and has a limit small enough to be bought up in one
  // go.
  const limited = Object.values(reg.db.MallDB).find(
    row => row.price.startsWith(`${ids.diamonds}=`) && row.buyUpLimit < 50,
  )!;
  player.diamond = 1_000_000;
  const buy = (num: number) => ask(reg.pb.M_ID_BUY_GOODS, { goodId: limited.id, num });
  expect(await buy(limited.buyUpLimit)).toMatchObject({ ret: 0 });
  expect(await buy(1)).toMatchObject({ ret: refusals.boughtUp });

  const weekCard = 1009;
  expect(await ask(reg.pb.M_ID_SEND_WORLD_TALK, { content: `@pay ${weekCard}`, type: 0 })).toMatchObject({ ret: 0 });
  expect(player.weekCardEndTime).toBeGreaterThan(served.game.now());
  // What is paid for with money can't be had by asking for it as ordinary goods, although the same
  // card was delivered a moment ago.
  expect(await ask(reg.pb.M_ID_BUY_GOODS, { goodId: weekCard, num: 1 })).toMatchObject({ ret: refusals.notOnSale });
  const order = { openid: '', openkey: '', pf: '', zoneid: '', appid: '', itemid: '1001' };
  const { rechargeValue } = player;
  expect(await ask(reg.pb.M_QZONE_PAY, order)).toMatchObject({ ret: 0 });
  expect(player.rechargeValue).toBeGreaterThan(rechargeValue);
  const butlersPack = 12001;
  expect(await ask(reg.pb.M_ID_BUY_GOODS, { goodId: butlersPack, num: 1 })).toMatchObject({ ret: refusals.notOnSale });
});

test('what is lit at festivals is kept until there is one', async () => {
  const { game } = served;
  earn(game.online(player.playerId)!, `${ids.sparkler}=2`);
  const light = () => {
    // The request names the item by its id, so that is looked up by kind. Taking it apart throws
    // if no sparkler is left.
    const { itemId } = player.items.find(({ itemType }) => itemType === ids.sparkler)!;
    return ask(reg.pb.M_ID_USE_ITEM, { itemId, itemNum: 1, param1: 0 });
  };
  // Leaves a festival first, should the test begin in one, so that the refusal doesn't depend on
  // the calendar. The second leap goes on to the next festival.
  leapWhile(game, now => festivalAt(now) > 0);
  const { curScore } = player;
  expect(await light()).toMatchObject({ ret: refusals.noFestival });
  // A refused sparkler brings no points either.
  expect(player.curScore).toBe(curScore);
  leapWhile(game, now => !festivalAt(now));
  expect(await light()).toMatchObject({ ret: 0 });
});

test('a pack of a festival that is paid for as it ends is delivered, and none after its last day', async () => {
  const { game } = served;
  const buy = async () => {
    // Packs that belong to a festival and have a price in money. All are ordered, and those that
    // were delivered are counted.
    const packs = Object.values(reg.db.MallDB).filter(({ festivalType, priceRMB }) => festivalType && priceRMB);
    const order = ({ id }: { id: number }) => ask(reg.pb.M_ID_SEND_WORLD_TALK, { content: `@pay ${id}`, type: 0 });
    return (await Promise.all(packs.map(order))).filter(({ ret }) => ret === 0).length;
  };
  // Into a festival and out again at its end: there a payment begun in time may still arrive. A
  // day later it is too late for that.
  leapWhile(game, now => !festivalAt(now));
  leapWhile(game, now => festivalAt(now) > 0);
  expect(await buy()).toBe(1);
  game.advance(DAY);
  expect(await buy()).toBe(0);
});

test('the neighbours stand on the boards, and can be visited', async () => {
  // With one gold a second he is last on this board, so his rank is the number of people.
  Object.assign(player, { playerName: '新来的', goldSpeed: '1' });
  const { worldRanks, myRank } = await ask(reg.pb.M_ID_PLAYER_RANK, { type: 3 });
  expect(myRank).toBe(served.game.people.length);
  const { playerId, playerName } = worldRanks.rankList[0]!;
  const home = await ask(reg.pb.M_ID_OTHER_PLAYER_INFO, { playerId, type: 1 });
  expect(home.playerData).toMatchObject({ playerId, playerName });
  expect(home.buildList.length).toBeGreaterThan(0);
  expect((await ask(reg.pb.M_ID_OTHER_PLAYER_INFO, { playerId, type: 2 })).talentList.length).toBeGreaterThan(0);
});

test('streets have their events, one at a time and each rewarded once', async () => {
  player.systemOpenId = 0;
  // Events belong to shops, so a few are needed. Writing them into the record pays nothing by
  // itself, as the clock stands still until the reward.
  player.buildings = [PANCAKES, FLOWERS, 200300].map(buildingId => ({
    buildingId,
    staffCount: 10,
    level: 1,
    talentIds: [],
  }));
  const add = () => ask(reg.pb.M_ID_RANDOM_ADD_EVENTS, { type: 1 });
  const { event } = await add();
  const [id = 0] = event?.eventList ?? [];
  expect(reg.db.RandomEvent[id]?.type).toBe(1);
  expect(event?.nextAddBuildEventTs).toBeGreaterThan(served.game.now());
  expect(await add()).toMatchObject({ ret: refusals.tooFast });

  // The first number of `K` is how many seconds of the shop's earnings the event pays. The reward
  // is rounded down and added to the untouched 1000 gold.
  const [factor] = reg.db.RandomEvent[id]!.K.split(',').map(Number);
  const shop = formulas(player).getSingleBuildGoldSpeed(reg.db.RandomEvent[id]!.attachId);
  const answer = () => ask(reg.pb.M_ID_RANDOM_GET_REWARD, { id, param: 1 });
  expect(await answer()).toMatchObject({ ret: 0, event: { eventList: [] } });
  expect(player.gold).toBe(String(1000 + Math.floor(Number(shop) * factor!)));
  // An event that has been answered has left the list, and a second answer must not pay again.
  expect(await answer()).toMatchObject({ ret: refusals.alreadyTaken });
});

test('a friend is liked once an hour, and a card spreads a rumour', async () => {
  const host = served.game.population.some(1)[0]!;
  const { playerId } = host;
  const like = () => ask(reg.pb.M_ID_DIANZAN, { playerId });
  // `itemId` is declared below, which is fine as long as nobody calls this before that line has
  // run.
  const rumour = () => ask(reg.pb.M_ID_USE_ITEM, { itemId, itemNum: 1, param1: playerId });
  const itemId = give(ids.rumourCard, 2);
  expect(await like()).toMatchObject({ ret: refusals.notFriends });
  await ask(reg.pb.M_ID_ADD_FRIEND, { playerId });
  // Asked one after the other, so the second like falls into the same hour as the first and is
  // refused.
  expect([await like(), await like()]).toMatchObject([{ ret: 0 }, { ret: refusals.tooFast }]);
  expect([host.heartNum, player.likeTimes]).toEqual([1, 4]);
  expect([await rumour(), await rumour()]).toMatchObject([{ ret: 0 }, { ret: refusals.tooFast }]);
  // The rumour takes back the one heart that the like gave. The refused one costs no card: of two,
  // one is left.
  expect([host.heartNum, player.items[0]?.num]).toEqual([0, 1]);
  served.game.advance(HOUR);
  expect(await like()).toMatchObject({ ret: 0 });
  const { romorList } = await ask(reg.pb.M_ID_OTHER_PLAYER_INFO, { playerId, type: 1 });
  // Like, rumour, like, in the order in which they happened. The refused ones have left no trace.
  expect(romorList.map(({ operType, userid }) => [operType, userid])).toEqual([
    [1, player.playerId],
    [2, player.playerId],
    [1, player.playerId],
  ]);
});

test('who is online at midnight hears of the new offer and of what may happen in his streets', async () => {
  player.systemOpenId = 2 ** 19;
  const [offer, events] = [vi.fn(), vi.fn()];
  Object.assign(reg.net.resvMsg, { smNewRandomGiftInfo: offer, SysnEventList: events });
  // Used up on purpose, so that a number above zero can come from nothing but the new day.
  player.events.curDayRemainAddBuildCnt = 0;
  // From ten in the morning this leads over one midnight.
  served.game.advance(24 * HOUR);
  await eventually(() => expect(offer).toHaveBeenCalledWith({ status: 1, showEndTs: 0 }));
  expect(events.mock.lastCall?.[0].event.curDayRemainAddBuildCnt).toBeGreaterThan(0);
});

test('who is online while the server sleeps hears how late it is before what that has earned', async () => {
  const heard: string[] = [];
  Object.assign(reg.net.resvMsg, { smPing: () => heard.push('time'), smSyncGoldSpeed: () => heard.push('gold') });
  // Shifts the clock behind the server's back instead of calling `advance`, so that it has to find
  // the gap itself, as after a sleep. Ten in the morning and 20 hours lead into the next day.
  served.game['clock'].shift += 20 * HOUR;
  await eventually(() => expect(heard).toContain('gold'));
  expect(heard[0]).toBe('time');
});

test('whose page has stood still hears what he has by now, once it goes on', async () => {
  await ask(reg.pb.M_ID_PING);
  const gold = vi.fn();
  Object.assign(reg.net.resvMsg, { smSyncGoldSpeed: gold });
  const begin = performance.now();
  // The faked `Date` leaves this clock alone, so a page that stood still is played by mocking it.
  const clock = vi.spyOn(performance, 'now');
  // Seconds since the beginning, and how often gold has been told by then. The gaps are 10, 50 and
  // 10 seconds: the long one sets off the push, and the short ones add nothing.
  for (const [seconds, times] of [
    [10, 0],
    [60, 1],
    [70, 1],
  ] as const) {
    clock.mockReturnValue(begin + 1000 * seconds);
    await ask(reg.pb.M_ID_PING);
    // A second question leaves room for a push that follows the answer to the ping.
    await ask(reg.pb.M_ID_GET_ONLINE);
    expect(gold).toHaveBeenCalledTimes(times);
  }
  clock.mockRestore();
});

test('who is online at midnight hears how late it is before what the new day brings', async () => {
  const { game } = served;
  // Stops 20 seconds before midnight, so that the shift of 30 below ends 10 seconds after it. With
  // so short a step it is the new day, and not a long gap, that has the time told.
  game.advance(reg.time.getZeroTimeIn(1, game.now()) - 20 - game.now());
  // Waits for an answer before listening, so that what the leap itself has set off isn't taken for
  // news of midnight.
  await ask(reg.pb.M_ID_GET_ONLINE);
  const heard: string[] = [];
  Object.assign(reg.net.resvMsg, { smPing: () => heard.push('time'), smSyncGoldSpeed: () => heard.push('gold') });
  game['clock'].shift += 30;
  await eventually(() => expect(heard).toContain('gold'));
  expect(heard[0]).toBe('time');
});

test('the butler has one pack a day, from the day on which he begins to travel', async () => {
  const view = () => ask(reg.pb.M_ID_VIEW_NEW_RANDOMGIFT, {});
  expect(await view()).toMatchObject({ ret: refusals.notNow });
  // Only this bit is set, and with it the butler begins to travel: the request that was refused
  // above is now answered.
  player.systemOpenId = 2 ** 19;
  player.diamond = 100_000;
  const { ret, shopId, status } = await view();
  expect([ret, status]).toEqual([0, 2]);
  // Looking again must show the same pack, or one could go on asking until a better one came.
  expect(await view()).toMatchObject({ ret: 0, shopId });
  const buy = (num: number) => ask(reg.pb.M_ID_BUY_GOODS, { goodId: shopId!, num });
  // There is one pack, so two are refused as a whole, and the refusal leaves it on sale.
  expect(await buy(2)).toMatchObject({ ret: refusals.notOnSale });
  expect(await buy(1)).toMatchObject({ ret: 0 });
  expect(await view()).toMatchObject({ ret: refusals.notNow });
  served.game.advance(24 * HOUR);
  expect(await view()).toMatchObject({ ret: 0, status: 2 });
  // Late on the next day it is to be had until midnight, when he brings another one.
  const midnight = reg.time.getCurZeroTime(served.game.now()) + 2 * DAY;
  // The pack was seen at ten on the second day. This goes on to 23:00 on the third, one hour
  // before the midnight at which it ends.
  served.game.advance(midnight - HOUR - served.game.now());
  expect(await view()).toMatchObject({ ret: 0, showEndTs: midnight });
});

/** Logs out, and waits until the server has noticed. */
async function leave(): Promise<void> {
  logOut();
  // The server learns of the closed connection a little later. If the clock leapt before that, the
  // time would count as a long day online and not as an absence.
  await eventually(() => expect(served.game.online(player.playerId)).toBeUndefined());
}
