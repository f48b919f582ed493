/*
 * Plays the life of a union through the real screens, from founding, joining and building to being
 * expelled, against a game server in the same process. Tests act on both sides: they tap and read
 * on the client, and change unions, members and the clock on the server. As the client learns of
 * such changes only after a while, most checks wait with `soon`, `read` or `eventually`. Several
 * tests lose or hold back a layout to imitate a weak line. The tests of `unionNotice` and
 * `seatGuests` call the functions directly.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { ids } from '../../assets/tables/ids';
import type { GameServer } from '../../server/GameServer';
import { admit, answer, expel, hasRoom } from '../../server/membership';
import { UNIONS } from '../../server/people/Population';
import type { Player } from '../../server/player';
import { earn } from '../../server/purse';
import { membersOf, news, report, tellUnion, unionOf } from '../../server/unions';
import { eventually } from '../../tests/eventually';
import { GameTest } from '../boot/GameTest';
import { DAY, HOUR, MINUTE } from '../core/CommonTime';
import { systemGoToId } from '../core/enums/home';
import { unionPositionType, unionRankType } from '../core/enums/rivals';
import { FRIEND_MENU_TYPE } from '../core/enums/social';
import { reg } from '../core/registry';
import { Node, ScrollView } from '../engine';
import { unionLevel } from '../player/union';
import { bindUnder } from '../ui/bind';
import {
  appear,
  closeScreen,
  holdBack,
  loaded,
  lose,
  openScreen,
  pass,
  read,
  see,
  settle,
  soon,
  tap,
  texts,
  typeIn,
} from '../ui/testing';
import { unionNotice } from './news';
import { seatGuests } from './seating';

vi.setConfig({ testTimeout: 60_000 });
// Each test opens a screen of its own, so the former one has to be gone.
afterEach(closeScreen);

const openUnion = () => void reg.fun.goToLayById(systemGoToId.UNION);
/**
 * The second name in the list; the server keeps this union under the number 2, which is why tests
 * below reach it as `unions[2]`.
 */
const OLD = UNIONS[1]!;

test('a union is founded, and its grounds open', async () => {
  const { player, game, tips } = await openScreen(openUnion, { player: { diamond: 1000 } });
  tap('创建商会');
  await appear('unionRealCreateLay');
  // One character is too short, and the tip is there without waiting for an answer.
  typeIn('mingchengEdit', '风');
  tap('chuangjianBut');
  expect(tips.at(-1)).toBe('请输入(4~12个字符)的商会名称');
  typeIn('mingchengEdit', '风和日丽');
  tap('chuangjianBut');
  await appear('风和日丽商会');
  expect(player).toMatchObject({ unionName: '风和日丽', member: { position: 1 } });
  // Founding takes 500 and 100 come in, which leaves 600.
  expect(player.diamond).toBe(1000 - 500 + 100);
  expect(Object.values(game.commons.unions).at(-1)?.ownerId).toBe(player.playerId);
});

test('whoever founds a union that a weak line hides is not told to try again', async () => {
  await openScreen(openUnion, { player: { diamond: 1000 } });
  tap('创建商会');
  await appear('unionRealCreateLay');
  typeIn('mingchengEdit', '风和日丽');
  // Lost just before the founding, so the union does come about and only its grounds can't be
  // shown. The message must therefore say that it is done, or the player would try to found
  // another.
  const find = lose('JIAZ_zutiLay');
  tap('chuangjianBut');
  await appear('已完成！网络不稳定，画面未能显示');
  find();
});

test('a union that was asked takes the player in after a while', async () => {
  const { player, game } = await openScreen(openUnion);
  tap('商会榜单');
  await appear('unionJoinRank');
  await soon(() => expect(texts().some(text => text.includes('申请加入'))).toBe(true));
  tap('申请加入');
  // The request has to be noted before the clock moves, or there would be nothing to answer.
  await eventually(() => expect(Object.keys(reg.userMgr.applyUnions)).toHaveLength(1));
  // Unions answer by the server's clock, so a minute is skipped instead of waited for.
  game.advance(MINUTE);
  await eventually(() => expect(player.unionName).not.toBe(''));
  await appear('dialogLay');
  // Once one union has taken him in, no request may stay open.
  expect(reg.userMgr.applyUnions).toEqual({});
  tap('rightBut');
  await appear(`${player.unionName}商会`);
});

test.each([
  ['创建商会', 'unionRealCreateLay'],
  ['查询商会', 'unionSearchLay'],
])('a union that takes the player in while he is at %s asks him in and thanks him for coming', async (button, form) => {
  const { player, game } = await openScreen(openUnion);
  tap(button);
  await appear(form);
  // Takes the player in without a request from him, while the form still lies open.
  answer(game, game.commons.unions[2]!, [player.playerId], true);
  await soon(() => expect(texts().join()).toContain('你已成功加入'));
  tap('leftBut');
  await appear('getRewardLay');
  await read(reg.db.UNION_FIRST_JOIN_REWARD, '钻石');
  tap('quedingBut');
  // The form he had open must be gone as well, so that he stands in town.
  await soon(() => expect(reg.commonUi.getLastLayer()?.name).toBe('mainBuildLay'));
});

test('whoever loses the search to a weak line can try again', async () => {
  await openScreen(openUnion);
  const find = lose('JIAZ_chaxunjiazuLay');
  tap('chaxunBut');
  await appear('网络不稳定，请重试');
  // Ends the loss, so the second tap on the same button can succeed.
  find();
  tap('chaxunBut');
  await appear('unionSearchLay');
  // The search must not leave the layer for those without a union behind it.
  expect(reg.ui.unionCreateLay).toBeUndefined();
});

test('a union that takes the player in during a fight asks him in afterwards', async () => {
  const { player, game } = await openScreen(() => reg.commonUi.createMissionBattleLay());
  answer(game, game.commons.unions[2]!, [player.playerId], true);
  await eventually(() => expect(reg.userMgr.union).toBeTruthy());
  // Waits until the dialog could be shown; otherwise its absence below might only mean that it was
  // still loading.
  await loaded('Dialog');
  pass(3);
  expect(reg.ui.dialog).toBeFalsy();
  reg.ui.missionBattleLay!.node.destroy();
  await soon(() => {
    // Asked for again at each attempt, until `see` finds the button and no longer throws.
    reg.commonUi.announceNext();
    see('rightBut');
  }, 0.5);
  expect(texts().join()).toContain('你已成功加入');
});

// One case opens the grounds, the other expels the player on the server; the first ignores the
// arguments that the second needs.
test.each([
  ['has been on its grounds already', openUnion],
  ['is no member any more', (game: GameServer, player: Player) => expel(game, unionOf(game, player)!, player)],
])('a union asks nobody in who %s by the time he is back in town', async (_, go) => {
  const { player, game } = await openScreen(() => reg.commonUi.createRenwuLay());
  answer(game, game.commons.unions[2]!, [player.playerId], true);
  await eventually(() => expect(reg.userMgr.union).toBeTruthy());
  go(game, player);
  // Each case has its own sign that it is through: the grounds are visible, or the client no
  // longer knows of a union.
  await (go === openUnion ? appear('unionLay') : eventually(() => expect(reg.userMgr.union).toBeNull()));
  reg.commonUi.setAllLayDestroy();
  // The reward for joining still comes in both cases; only the invitation has lost its point.
  await appear('getRewardLay');
  tap('quedingBut');
  game.advance(MINUTE);
  // The skipped minute must have reached the client before the silence below proves something.
  await eventually(() => expect(reg.time.getServerTime()).toBe(game.now()));
  await loaded('Dialog');
  pass(5);
  expect(texts().join()).not.toContain('你已成功加入');
});

test('a member builds, gives to a house, buys in the shop and leaves', async () => {
  const { player, game, tips } = await openScreen(openUnion, { player: { unionName: OLD, contribution: 5000 } });
  const union = game.commons.unions[2]!;
  const { wealth } = union;
  tap('unionBuildBut');
  await appear('unionBuildingLay');
  tap('建 设');
  await eventually(() => expect(tips).toContain('恭喜您，建设成功!'));
  // At least 1300 more, not exactly, since other members may build at the same time.
  expect(union.wealth).toBeGreaterThanOrEqual(wealth + 1300);
  await appear('已建设');
  tap('closeBut');
  pass(0.5);
  tap('unionTreasureHouseBut');
  await appear('unionTreasureHouseLay');
  expect(texts()).toContain('5/5');
  // The button has the same name in each row, so the row is found by its title, two levels up, and
  // searched from there.
  tap(bindUnder(see('议事厅lv1').parent!.parent!, 'juanzengBut', Node));
  await read('4/5');
  // Building and giving to a house both count as building, hence 2.
  expect(player.deeds.unionBuilds).toBe(2);
  tap('closeBut');
  pass(0.5);
  tap('exchangeBut');
  await appear('unionShopLay');
  const { contribution } = player;
  tap(bindUnder(see('建材×5').parent!, 'buyBut', Node));
  await appear('道具购买');
  tap('anniuBut');
  await eventually(() => expect(player.contribution).toBeLessThan(contribution));
  await read('贡献兑换');
  tap('closeBut');
  pass(0.5);
  // Read after the purchase, as leaving halves what is left then and rounds down: 4321 would
  // become 2160.
  const left = player.contribution;
  tap('managerBut');
  await appear('退出商会');
  tap('退出商会');
  await appear('dialogLay');
  tap('rightBut');
  await eventually(() => expect(player).toMatchObject({ unionName: '', contribution: Math.floor(left / 2) }));
  await soon(() => expect([tips.at(-1), reg.ui.unionLay]).toEqual(['退出商会成功', undefined]));
});

test('what a member buys to build with is there at once', async () => {
  // No items at all, so that the count starts at 0/5.
  const own = { unionName: OLD, items: [] };
  const { game, player } = await openScreen(() => reg.commonUi.createUnionBuildingLay(), { player: own });
  await read('0/5');
  // The cards arrive while the layer is open, and it must count them without being opened again.
  earn(game.online(player.playerId)!, `${ids.buildingCard}=5`);
  await read('5/5');
});

test('a member may build again at midnight', async () => {
  const { game } = await openScreen(() => reg.commonUi.createUnionBuildingLay(), { player: { unionName: OLD } });
  tap('建 设');
  await appear('已建设');
  // Moves the clock by exactly what is missing until midnight, so the day changes while the layer
  // stays open.
  game.advance(reg.time.getZeroTimeIn(1, game.now()) - game.now());
  await soon(() => expect(texts()).not.toContain('已建设'));
});

test('the news tells also what happened before the player came, and all of it once, however often he looks', async () => {
  const { game } = await openScreen(openUnion, { player: { unionName: OLD } });
  const union = game.commons.unions[2]!;
  // It stays above whatever the other members do meanwhile.
  const line = { type: news.BANQUET, content: '早先的会长', sendTime: game.now() + DAY };
  for (const lines of [1, 2]) {
    // Replaces the news with one line at first and two of the same the second time. Exactly two
    // must then be shown: three would mean that the earlier reading was still in the list, one
    // that equal lines were merged.
    union.news = Array(lines).fill(line);
    tap('noticeLay');
    await soon(() => expect(texts().filter(text => text.includes(line.content))).toHaveLength(lines));
    tap('closeBut');
    // The layer must be gone before the next round opens it again.
    await soon(() => expect(reg.ui.unionActivityLay).toBeUndefined());
  }
});

test('whoever reads earlier news has them before him while other members build', async () => {
  const { game } = await openScreen(openUnion, { player: { unionName: OLD } });
  const union = game.commons.unions[2]!;
  // The time grows with the number, so 29 is the latest and stands on top.
  union.news = Array.from({ length: 30 }, (_, i) => ({ type: news.JOINED, content: `${i}号`, sendTime: i }));
  tap('noticeLay');
  await soon(() => expect(texts()).toContainEqual(expect.stringContaining('29号')));
  const scroll = see('unionActivityLay > scroll').get(ScrollView)!;
  // Only the numbered lines count, so new names don't disturb the comparison; sorting makes it
  // independent of the order in which the rows are found.
  const inView = () =>
    texts()
      .filter(text => /\d号/.test(text))
      .sort();
  scroll.scrollToOffset({ x: 0, y: 1000 });
  pass(0.2);
  const before = inView();
  // Two lines come in above what is being read, which would push it down if the list did not keep
  // its place.
  for (const name of ['勤快的', '更勤快的']) report(game, union, news.DONATED, name, '藏书楼');
  // The town's own members build as well, the more the longer it takes: their news can't be counted.
  const latest = expect.objectContaining({ content: expect.stringContaining('更勤快的') });
  await soon(() => expect(reg.data.baseUnionNoticeInfos).toContainEqual(latest));
  // The data is there already; this gives the list time to draw it before the view is compared.
  await settle();
  pass(0.2);
  expect(inView()).toEqual(before);
  scroll.scrollToTop();
  pass(0.2);
  expect(texts()).toContainEqual(expect.stringContaining('勤快的'));
});

test('where dozens of members build, their latest news run over the grounds', () => {
  reg.data.unionNoticeInfos = Array.from({ length: 30 }, (_, i) => ({
    type: 106,
    times: 1,
    content: `${i}`,
    sendTime: 0,
  }));
  // Of 30 lines the first call keeps the last ten, 20 to 29, and each call takes one off the
  // front. The tenth call gets 29, and the eleventh finds nothing and falls back.
  const heard = Array.from({ length: 11 }, () => unionNotice(() => 'ours'));
  expect([heard[0], heard[9], heard[10]]).toEqual(['20', '29', 'ours']);
});

test('whoever asks a union that has filled up meanwhile sees it full in the list', async () => {
  const { game, tips } = await openScreen(() => reg.commonUi.createUnionRankLay(unionRankType.JOIN));
  await appear('申请加入');
  const title = texts().find(text => text.includes(`<u>${OLD}商会`))!;
  const union = unionOf(game, { unionName: OLD })!;
  const others = game.population.all.filter(({ playerId }) => unionOf(game, game.find(playerId)!) !== union);
  // Fills the union on the server with people from elsewhere, without telling the client.
  while (hasRoom(game, union)) admit(game, game.find(others.pop()!.playerId)!, union);
  // In a full union the town's own members make room for players, unless they hold a post.
  for (const { playerId, member } of membersOf(game, union)) {
    if (member.position === unionPositionType.CUSTOM) game.find(playerId)!.member.position = unionPositionType.CREAM;
  }
  const { MaxPeopleNum } = unionLevel(union.experience);
  // The list must still show the old number here, or reading the full one below would prove
  // nothing.
  expect(texts()).not.toContain(`${MaxPeopleNum}/${MaxPeopleNum}`);
  tap(bindUnder(see(title).parent!.parent!, 'shenqingBut', Node));
  await read(`${MaxPeopleNum}/${MaxPeopleNum}`);
  // Exactly one tip: the refusal, and no word of a request that was sent.
  expect(tips).toEqual(['商会已经满员']);
});

test('whoever wants to look at a union that has another name by now reads that one in the list', async () => {
  const { game, tips } = await openScreen(() => reg.commonUi.createUnionRankLay(unionRankType.INFO));
  await read(/<u>算盘商会/);
  // Taken before the renaming, as this is the title still on the screen when it is tapped.
  const title = texts().find(text => text.includes('<u>算盘商会'))!;
  const union = unionOf(game, { unionName: OLD })!;
  // Members refer to their union by its name, so theirs changes along with the union's own, or it
  // would lose them.
  for (const { playerId } of membersOf(game, union)) game.find(playerId)!.unionName = '新招牌';
  union.unionName = '新招牌';
  tap(title);
  await read(/<u>新招牌商会/);
  expect(tips).toEqual(['没有找到这个商会']);
});

test('a union is found by its name as screens write it, and asking it there greys nothing in the list', async () => {
  const { game } = await openScreen(openUnion);
  tap('查询商会');
  await appear('unionSearchLay');
  // The name is typed with the ending that screens add to it, which the search has to cope with.
  typeIn('mingchengEdit', `${OLD}商会`);
  tap('查 询');
  await appear('申请加入');
  expect(texts()).toContain('家训：一个铜板也是钱，两个铜板是两份钱。');
  tap('申请加入');
  await eventually(() => expect(game.commons.unions[2]!.requests).toHaveLength(1));
  await soon(() => expect(() => see('unionSearchLay')).toThrow());
  // The request has reached the server, yet the client does not note it as it does for one made
  // from the list.
  expect(reg.userMgr.applyUnions).toEqual({});
});

test('whoever is expelled finds himself in his town, whatever he had opened on the grounds', async () => {
  const { player, game, tips } = await openScreen(openUnion, { player: { unionName: OLD } });
  tap('exchangeBut');
  await appear('unionShopLay');
  // Two layers now lie over the grounds; being expelled has to clear both.
  tap(bindUnder(see('建材×5').parent!, 'buyBut', Node));
  await appear('道具购买');
  expel(game, unionOf(game, player)!, player);
  await eventually(() => expect(tips).toEqual(['你已被踢出商会']));
  await soon(() => expect(reg.commonUi.getLastLayer()?.name).toBe('mainBuildLay'));
});

test('whoever is expelled while the grounds are still loading does not get there any more', async () => {
  const { player, game, tips } = await openScreen(() => reg.commonUi.createMailLay(), { player: { unionName: OLD } });
  // Holds back two layouts on the way to the house; each entry of `arrive` lets one of them come.
  const arrive = ['JIAZ_zutiLay', 'JIAZ_zhencangguanLay'].map(holdBack);
  reg.commonUi.setAllLayDestroy();
  reg.fun.goToLayById(systemGoToId.UNION_TREASURE_HOUSE);
  // Happens while both are still held, so the way was begun as a member and would end as a
  // stranger.
  expel(game, unionOf(game, player)!, player);
  await eventually(() => expect(tips).toEqual(['你已被踢出商会']));
  // One after the other, with time after each, so that a step which only follows the first arrival
  // also gets its chance to open something.
  for (const come of arrive) {
    come();
    await settle();
    pass(0.2);
  }
  await soon(() => expect(reg.commonUi.getLastLayer()?.name).toBe('mainBuildLay'));
});

test('the page on which members talk goes with the union, and comes with the next one', async () => {
  const talk = () => reg.commonUi.createFriendListLayer(FRIEND_MENU_TYPE.UNION);
  const { player, game } = await openScreen(talk, { player: { unionName: OLD } });
  const pages = () => texts().filter(text => ['世界', '好友', '商会'].includes(text));
  // After the expulsion the fourth text turns from 商会 to 世界. Joining another union brings 商会 back
  // in third place, but the last text stays 世界: the player is not moved to the new page.
  expect(pages()).toEqual(['世界', '好友', '商会', '商会']);
  expel(game, unionOf(game, player)!, player);
  await read('系统消息');
  expect(pages()).toEqual(['世界', '好友', '世界']);
  admit(game, player, game.commons.unions[3]!);
  // `admit` changes only the server; this tells the client.
  tellUnion(game, game.commons.unions[3]!, [player.playerId]);
  await eventually(() => expect(pages()).toEqual(['世界', '好友', '商会', '世界']));
});

test('the way to a house leads over the grounds', async () => {
  const place = systemGoToId.UNION_TREASURE_HOUSE;
  await openScreen(() => void reg.fun.goToLayById(place), { player: { unionName: OLD } });
  await appear('unionTreasureHouseLay');
  tap('closeBut');
  await appear('珍藏馆');
});

test('whoever lacks something is led to the shelf of his union that has it, once it does', async () => {
  await openScreen(openUnion, { player: { unionName: UNIONS.at(-1)! } });
  reg.commonUi.createItemNotEnoughLay({ itemId: ids.strengthenCard });
  await appear('在商城购买');
  // Checked once the other source is shown, so the list has been drawn. This union's shop does not
  // offer the first item yet, but does offer the second.
  expect(texts()).not.toContain('商会商店');
  reg.commonUi.createItemNotEnoughLay({ itemId: ids.extensionCard });
  await appear('商会商店');
  tap(bindUnder(see('商会商店').parent!, 'gotoBut', Node));
  await appear('拓展卡×1');
});

test('whoever lacks the price in the shop is led out of it, to the monsters on the grounds', async () => {
  await openScreen(openUnion, { player: { unionName: OLD } });
  reg.commonUi.createUnionShopLay(1);
  await appear('unionShopLay');
  reg.commonUi.createItemNotEnoughLay({ itemId: ids.contribution, targetCount: 45 });
  await appear('挑战商会副本');
  tap('前 往');
  // Both the shop and the question must have closed, not just the one on top.
  await soon(() => expect(reg.commonUi.getLastLayer()?.name).toBe('unionLay'));
});

test('a union on its top level counts towards no further one', async () => {
  const { player, game } = await openScreen(openUnion, { player: { unionName: OLD } });
  // Far more experience than the top level asks for, so no next level is left to count towards.
  unionOf(game, player)!.experience = 1e7;
  tellUnion(game, unionOf(game, player)!);
  await soon(() => see('已满级'));
});

test('a banquet and the war open by hand, and a leader invites to dinner', async () => {
  const { player, tips } = await openScreen(() => GameTest.testUnionWar(), { player: { unionName: OLD } });
  expect(texts()).toContain('商会战');
  tap('closeBut');
  // Set on both sides: the server decides by its own record, the client by its copy.
  player.member.position = 2;
  reg.userMgr.selfUnionMemberData!.position = 2;
  GameTest.testUnionBanquet();
  await appear('举 办');
  tap('举 办');
  await appear('freeSpr');
  expect(tips).toContain('开启宴会成功');
  tap('freeSpr');
  await appear('参加成功');
  tap('rightBut');
  await appear('已参加');
});

test('a lobby left open until Tuesday lets the player send a talent and read him a book', async () => {
  const { game, tips } = await openScreen(() => GameTest.testUnionWar(), { player: { unionName: OLD } });
  const monday = reg.time.getCurWeekFirstDataZeroTime(game.now());
  // Eight days and eight hours after this week's Monday is next Tuesday at eight. As a week has
  // seven days, that lies ahead whatever day the test starts on.
  game.advance(monday + 8 * DAY + 8 * HOUR - game.now());
  await appear('点击备战');
  tap('renwuBut');
  await appear('参战阵容');
  tap('参  战');
  await appear('选择人才');
  // The first text on the layer is taken for a talent's name; the button is looked for beside it.
  tap(bindUnder(see(texts()[0]!).parent!, 'but', Node));
  await appear('更  换');
  expect(texts()).toContain('参战阵容');
  tap('mijiBut');
  await appear('使用秘笈');
  tap(bindUnder(see('秘笈·潜伏').parent!, 'but', Node));
  await appear('own2');
  // A refusal of the talent or the book would have left a tip.
  expect(tips).toEqual([]);
});

// One free seat is added before dividing: 6 guests fill one table with it, 7 need a second for the
// spare seat, and 14 need a third. There are at least two tables, so the second may be empty.
test.each([
  [0, [1, 0]],
  [6, [7, 0]],
  [7, [7, 1]],
  [14, [7, 7, 1]],
])('%i guests sit at tables of seven, with a seat to spare', (guests, tables) => {
  expect(seatGuests(Array(guests).fill('guest')).map(({ length }) => length)).toEqual(tables);
});
