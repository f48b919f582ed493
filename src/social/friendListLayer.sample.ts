/*
 * Puts made-up people, chat lines and requests into the player's state and opens the popup at one
 * of its views. The exported functions take the popup's node, and those that need data write it to
 * `reg.userMgr` before they choose the tab, since the popup reads that state when it draws. Views
 * that cover the main panel are opened a moment later through `later`. `requests` and `privately`
 * start from what `friends` has set up.
 */
import { DAY, MINUTE } from '../core/CommonTime';
import { noticeType } from '../core/enums/home';
import { FRIEND_MENU_TYPE } from '../core/enums/social';
import { reg } from '../core/registry';
import type { Node } from '../engine';
import type { FriendTemp, playerSimpleTemp, smSyncWorldTalk } from '../net/records';
import type { Friend } from '../player/friends';
import { friendListLayer } from './friendListLayer';

/**
 * LINES points into this list by index, so the order matters. The ids run from 100 to 104. The
 * last name holds markup, which shows whether a view prints it as plain text, and the fourth
 * person has no union.
 */
const PEOPLE = [
  { playerName: '苏半夏', headUrl: '10', titleId: 9, city: '柳桥市', unionName: '晨曦' },
  { playerName: '顾知行', headUrl: '6', titleId: 6, city: '白鹭市', unionName: '远航' },
  { playerName: '温以宁', headUrl: '18', titleId: 4, city: '温泉市', unionName: '晨曦' },
  { playerName: '周慕言', headUrl: '24', titleId: 8, city: '黄铜镇', unionName: '' },
  { playerName: '<b>程野</b>', headUrl: '40', titleId: 2, city: '极光市', unionName: '铜雀' },
].map((person, index) => ({ ...person, playerId: 100 + index, titleName: person.city }));

/** Who says what, the newest last. Nobody: a notice. */
const LINES: [who: number | null, type: number, content: string][] = [
  [0, 0, '谁家的甜甜圈店还缺人？我这儿有位四星的贵族，闲得天天遛狗。他说只要管饭，夜班也行，就是别让他端盘子。'],
  [null, 5, '江百川|一辆红色赛车'],
  [1, 0, '恭喜恭喜！晚上赛一圈？'],
  [3, 201, '周慕言|88'],
  [2, 0, '蛋糕是我烤的，快来！'],
  [-1, 0, '给我留一块，马上到！'],
];

/**
 * World talk gets all six lines. Any other type keeps those with a speaker and kind 0, which
 * leaves four.
 */
function talk(type: number): void {
  const { time, userMgr } = reg;
  const lines = LINES.filter(([who, kind]) => type === noticeType.WORLD_TALK || (who !== null && !kind));
  for (const [index, [who, kind, content]] of lines.entries()) {
    // A notice (null) borrows the first person. Index -1 finds nobody, so the player's own fields
    // are laid over the first person and the line counts as his.
    const { playerId: sendId, playerName: sendName, ...look } = PEOPLE[who ?? 0] ?? { ...PEOPLE[0]!, ...userMgr };
    // Two minutes lie between lines: of six, the first is 12 minutes old and the last 2.
    const sendTime = time.getServerTime() - (lines.length - index) * 2 * MINUTE;
    // Kind 0 becomes the type asked for, while 5 and 201 stay as they are.
    const line = { ...look, sendId, sendName, sendTime, content, type: kind || type, ranks: '', vipLevel: index };
    userMgr.updateWorldTalkAndNotice(line as smSyncWorldTalk);
  }
}

/**
 * May come before the popup has loaded: setState then just remembers the tab, and onLoad draws it.
 */
const open = (node: Node, tab: number) => node.get(friendListLayer)?.setState(tab);

export default (node: Node): void => {
  talk(noticeType.WORLD_TALK);
  open(node, FRIEND_MENU_TYPE.WORLD_TALK);
};

export const union = (node: Node): void => {
  // Must be set before the tab is chosen, because updateState falls back to world talk for a
  // player without a union.
  reg.userMgr.union = { unionId: 1, unionName: '晨曦' } as typeof reg.userMgr.union;
  talk(noticeType.UNION_TALK);
  open(node, FRIEND_MENU_TYPE.UNION);
};

export const friends = (node: Node): void => {
  const now = reg.time.getServerTime();
  // The first three are online, the second has three unread lines, and the last logins lie 0 to 4
  // days back.
  reg.userMgr.myFriends = PEOPLE.map(
    (person, index): Friend => ({
      ...person,
      sex: 1,
      isExist: true,
      zangTime: index % 2 ? now : null,
      lastLoginTime: now - index * DAY,
      cohesion: 0,
      isOnline: index < 3,
      noReadNum: index === 1 ? 3 : 0,
    }),
  );
  reg.userMgr.myApplys = [PEOPLE[0] as FriendTemp];
  open(node, FRIEND_MENU_TYPE.FRIEND_LIST);
};

/**
 * Sets no friends, so the list shows what the state already holds.
 */
export const alone = (node: Node): void => open(node, FRIEND_MENU_TYPE.FRIEND_LIST);

/**
 * Unlike setState, the show methods touch the nodes at once, so the popup gets 100 ms to load.
 */
const later = (work: () => void) => setTimeout(work, 100);

/** What others have asked, and how the player answers. */
export const requests = (node: Node): void => {
  friends(node);
  // Comes after `friends`, which leaves a single request of its own. Three people remain here.
  reg.userMgr.myApplys = PEOPLE.slice(2) as FriendTemp[];
  later(() => node.get(friendListLayer)?.showApplyLay());
};

export const search = (node: Node): void => {
  open(node, FRIEND_MENU_TYPE.FRIEND_LIST);
  const players = PEOPLE.map((person, index) => ({ ...person, isOnline: index < 2, isApplyed: index === 1 }));
  // Calls the third argument, the reply handler, at once and with the same players whatever was
  // asked.
  const answer = (...[, , done]: unknown[]) => {
    (done as ((reply: { players: playerSimpleTemp[] }) => void) | undefined)?.({ players: players as never });
    return true;
  };
  // Has to be in place before the search panel opens, since that sends its request on being
  // enabled.
  Object.assign(reg.net, { sendPbMsg: answer });
  later(() => node.get(friendListLayer)?.showSearchLay());
};

export const privately = (node: Node): void => {
  friends(node);
  const me = reg.userMgr;
  const [, friend] = PEOPLE;
  const lines = ['在吗？', '在，刚数完钱', '晚上的宴会，给你留了靠窗的位子'];
  for (const [index, content] of lines.entries()) {
    // The middle line is the player's own; the other two come from the friend.
    const [from, to] = index === 1 ? [me, friend!] : [friend!, me];
    const sendTime = reg.time.getServerTime() - (3 - index) * MINUTE;
    const who = { sendId: from.playerId, receiveId: to.playerId, sendName: from.playerName, headUrl: from.headUrl };
    const line = { ...who, content, sendTime };
    // Filed under the friend's id even when the player is the sender, so both sides land in one
    // talk.
    reg.userMgr.updataAllFriendTalkList(friend!.playerId, { ...line, ranks: '', vipLevel: 0, type: 0, tableId: null });
  }
  later(() => node.get(friendListLayer)?.showTalkLay(friend!.playerId));
};
