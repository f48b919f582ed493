import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { change, earn } from '../../../server/purse';
import { sendOtherData } from '../../../server/state';
import { eventually } from '../../../tests/eventually';
import { shown, textOf } from '../../../tests/sight';
import { HOUR, MINUTE } from '../../core/CommonTime';
import { reg } from '../../core/registry';
import { createTopForumLay, createTopForumSkillLay } from '../../ui/openers/forum';
import {
  appear,
  closeScreen,
  loaded,
  lose,
  openScreen,
  pass,
  read,
  see,
  soon,
  stands,
  tap,
  texts,
} from '../../ui/testing';

const [INVITATION, PROTECT_CARD] = [370078, 370079];

// The town's people do nothing of their own accord.
beforeEach(() => void vi.spyOn(Math, 'random').mockReturnValue(0.99));
afterEach(async () => {
  vi.restoreAllMocks();
  await closeScreen();
});

const openHall = (player = {}) => openScreen(createTopForumLay, { player });
type Played = Awaited<ReturnType<typeof openHall>>;

/** Also what lies beneath an argument, and shines through. */
const allTexts = () => [...shown()].map(textOf).join();

/** Somebody of the town holds a forum, with another one on its first seat. */
function meet({ game, player }: Played, identityId: number, goldSpeed = '5') {
  const [chairman, guest] = game.population.near(player, 2);
  Object.assign(guest!, { identityId, goldSpeed });
  const person = (of: typeof chairman) => ({
    name: of!.playerName,
    fig: '3',
    titleId: of!.identityId,
    titleName: '',
    strongestTalentId: 500002,
  });
  const now = game.now();
  const seat = { ...person(guest), pos: 0, member: guest!.playerId, joinTs: now - MINUTE, vipEndTs: 0, goldSpeed };
  const forum = {
    ...person(chairman),
    createUid: chairman!.playerId,
    endTs: now + HOUR,
    member: [seat],
    dynamic: [],
  };
  // On a busy machine the town has opened some meanwhile, and this one would stand below the window.
  for (const other of game.commons.forums)
    game.broadcast('M_ID_TOPFORUM_SYNC_FORUM', { forum: { ...other, endTs: now } });
  game.commons.forums = [forum];
  game.broadcast('M_ID_TOPFORUM_SYNC_FORUM', { forum });
  return { forum: () => game.commons.forums[0]!, chairman: chairman!, guest: guest! };
}

test('a player opens a forum, and learns what it has brought when he is back in town', async () => {
  const { game, player } = await openHall({ forumExp: 0 });
  const cards = () => player.items.find(({ itemType }) => itemType === INVITATION)!.num;
  const before = cards();
  tap('创建论坛');
  await appear('gainLab');
  tap('创建');
  await stands('topForumDetailLay');
  expect(cards()).toBe(before - 1);
  expect(game.commons.forums.map(({ createUid }) => createUid)).toContain(player.playerId);
  expect(texts().join()).toContain('1. 黄铜先生消耗1个邀请函，开启了巅峰论坛');
  game.advance(2 * HOUR);
  const rate = reg.db.StatusDB[player.identityId]!.forumExp;
  await eventually(() => expect(reg.userMgr.forumExp).toBe(Math.floor(120 * rate * 1.2)));
  await soon(() => {
    reg.commonUi.announceNext();
    expect(texts().join()).toContain('巅峰论坛已经圆满结束，获得以下收益');
  }, 1);
  expect(reg.ui.topForumDetailLay).toBeUndefined();
  tap('确定');
  await eventually(() => expect(player.forumRewards).toEqual([]));
  expect(reg.userMgr.forumRewards).toBeNull();
});

test('a forum that a weak line hides is said to be open, and what it has brought is told in the hall', async () => {
  const { game } = await openHall();
  tap('创建论坛');
  await appear('gainLab');
  const findForum = lose('LT_forumDetailLay');
  tap('创建');
  await appear('已完成！网络不稳定，画面未能显示');
  findForum();
  // Until that has faded.
  pass(3);
  const findResult = lose('LT_forumResultLay');
  game.advance(2 * HOUR);
  await eventually(() => expect(reg.userMgr.forumRewards).toBeTruthy());
  await loaded('showTipInfo');
  expect(() => see('showTipInfo')).toThrow();
  findResult();
  reg.commonUi.setAllLayDestroy();
  createTopForumLay();
  await read(/巅峰论坛已经圆满结束，获得以下收益/);
});

test('whoever only looks around in a forum can leave it, although a weak line hides the hall', async () => {
  const played = await openHall();
  const { chairman } = meet(played, played.player.identityId);
  await appear(`玩家名字：${chairman.playerName}`);
  tap(`玩家名字：${chairman.playerName}`);
  await stands('topForumDetailLay');
  const find = lose('LT_forumLay');
  tap('guanbiBut');
  await soon(() => expect(reg.ui.topForumDetailLay).toBeUndefined());
  find();
});

test('an invitation that was bought on the way is there at once', async () => {
  const { game, player } = await openHall({ items: [] });
  tap('创建论坛');
  await read(/ 0\/1$/);
  earn(game.online(player.playerId)!, `${INVITATION}=1`);
  await read(/ 1\/1$/);
});

test('skills rise one after the other, also on the day on which forums open to the player', async () => {
  const open = 2 ** 17;
  const { game, player } = await openScreen(createTopForumSkillLay, {
    player: { systemOpenId: 0, forumExp: 5000 },
  });
  change(game.online(player.playerId)!, { systemOpenId: open });
  await eventually(() => expect(reg.userMgr.forumSkill).not.toBeNull());
  for (const levels of [
    [1, 0, 0, 0, 0],
    [1, 1, 0, 0, 0],
  ]) {
    tap('upBtn');
    await eventually(() => expect(player.forumSkills).toEqual(levels));
    await eventually(() => expect([1, 2, 3, 4, 5].map(id => reg.userMgr.getForumSkillLevel(id))).toEqual(levels));
  }
  // What a forum brings that ends meanwhile.
  player.forumExp = 4321;
  sendOtherData(game.online(player.playerId)!);
  await read('4321');
});

test('skills at their top name no price to save up for', async () => {
  const { game, player } = await openScreen(createTopForumSkillLay, { player: { forumSkills: [10, 10, 10, 10, 10] } });
  await eventually(() => expect(reg.userMgr.forumSkill).not.toBeNull());
  player.forumExp = 4321;
  sendOtherData(game.online(player.playerId)!);
  await read('4321', '等级：LV10', '已满级');
  expect(texts().join()).not.toContain('需要经验');
});

test('a stronger player takes a seat, protects it, and is paid for his time', async () => {
  const played = await openHall();
  const { game, player } = played;
  const { chairman, forum, guest } = meet(played, player.identityId - 1);
  await appear(`玩家名字：${chairman.playerName}`);
  tap(`玩家名字：${chairman.playerName}`);
  await stands('topForumDetailLay');
  tap('抢座');
  await appear('起开，起开，这地方是你能来的吗？');
  expect(allTexts(), 'the news tell who wins').not.toContain('驱逐离场');
  expect(forum().member.map(({ member }) => member)).toEqual([player.playerId]);
  await soon(() => expect(reg.commonUi.nodeOf('topForumBattleLay')).toBeFalsy(), 0.5);
  // The loser is still on his way out.
  expect(texts()).not.toContain('抢座');
  for (let seconds = 0; seconds < 12; seconds++) pass(1);
  await appear('开启保护');
  expect(played.tips).toEqual([]);
  expect(texts().join()).toContain(`将${guest.playerName}驱逐离场，强行占位`);
  tap('开启保护');
  await appear('rightBut');
  expect(texts().join()).toContain('是否使用贵宾卡x1进行保护');
  tap('rightBut');
  await eventually(() => expect(forum().member[0]!.vipEndTs).toBeGreaterThan(game.now()));
  expect(player.items.find(({ itemType }) => itemType === PROTECT_CARD)!.num).toBe(29);
});

test('a weaker player reads that he was sent away when the argument is over', async () => {
  const played = await openHall();
  const { chairman } = meet(played, played.player.identityId, '9'.repeat(30));
  await appear(`玩家名字：${chairman.playerName}`);
  tap(`玩家名字：${chairman.playerName}`);
  await stands('topForumDetailLay');
  tap('抢座');
  await appear('这个座位是你能坐的嘛？快给我让开');
  expect(allTexts(), 'the news tell who wins').not.toContain('呵斥离开');
  for (let seconds = 0; seconds < 12; seconds++) pass(1);
  await read(/呵斥离开/);
  await appear('抢座');
});
