import { unionPositionType, unionReason } from '../core/enums/rivals';
import { html2Escape } from '../core/markup';
import { unionTitle } from '../core/names';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import { isDone } from '../core/reply';
import type { UnionBuilding, UnionLevel } from '../data/rows';
import type {
  cmUnionCreate,
  cmUnionModify,
  smUnionAll,
  smUnionJoinList,
  smUnionModify,
  smUnionPositionSet,
  UnionBuildingTemp,
  UnionJoinTemp,
  UnionMemberTemp,
  UnionTemp,
} from '../net/records';
import type { TextOnScreen } from './services';
import { findRow } from './tables';
import type { UserMgr } from './UserMgr';
import { num, replaced } from './values';

type Done = (succeeded: boolean) => void;

const { LEFT, EXPELLED, DISSOLVED, CREATED, JOINED } = unionReason;
const FAREWELLS: Record<number, string> = {
  [LEFT]: '退出商会成功',
  [EXPELLED]: '你已被踢出商会',
  [DISSOLVED]: '商会已经解散',
};

/** Where players without a union look for one: a member has no use for them. */
const DOORS = ['unionCreateLay', 'unionRealCreateLay', 'unionSearchLay'] as const;

/** Texts that a union shows, as the player knows them. */
const TEXTS = [
  { field: 'name', name: '名称' },
  { field: 'weixin', name: '微信号' },
  { field: 'qq', name: '微QQ群号' },
  { field: 'outNotice', name: '家训' },
  { field: 'innerNotice', name: '公告' },
] as const;
/** In bytes. */
const NAME_SIZE = 31;
const NOTICE_SIZE = 127;

/** What a union may do with so much experience. */
export function unionLevel(experience: number): UnionLevel {
  const levels = Object.values(reg.db.Union);
  return levels.find(row => row.Experience > experience) ?? levels.at(-1)!;
}

/** A member does something for his union once a day. */
export const hasBuilt = (member: Pick<UnionMemberTemp, 'lastBuildingTime'> | null, now?: number): boolean =>
  num(member?.lastBuildingTime) >= reg.time.getCurZeroTime(now);

/** How far a union, or one of its buildings, is on its level. On the top one the bar goes on past its end. */
export function levelProgress(
  now: { Experience: number },
  before: { Experience: number } | undefined,
  experience: number,
): { done: number; span: number } {
  const start = before?.Experience ?? 0;
  return { done: experience - start, span: now.Experience ? now.Experience - start : start };
}

/** Whether a union keeps all of it. Who reads only a part of how to reach the master doesn't reach him. */
export const isKept = (contact: string): boolean => reg.tool.truncateStringInBytes(contact, NAME_SIZE) === contact;

/** What somebody must have given to his union to get that post. */
export const neededFor = (post: number): number => num(reg.db.UNION_POSITION_NEED_CONTRIBUTION?.split(';')[post - 1]);

/** The player's union: its level, its buildings, its members, and those who want to join. */
export class Union {
  static readonly resets: (keyof Union)[] = [
    'union',
    'unionQuitTime',
    'unionJoinList',
    'buildingList',
    'memberList',
    'selfUnionMemberData',
    'applyUnions',
  ];

  union: UnionTemp | null = null;
  /** Of the current level. */
  unionStaticData: UnionLevel | null = null;
  memberList: UnionMemberTemp[] | null = null;
  selfUnionMemberData: UnionMemberTemp | null = null;
  buildingList: Record<number, { static: UnionBuilding; exp: number }> | null = null;
  unionJoinList: Record<number, UnionJoinTemp> = {};
  /** Unions that the player has asked to take him. */
  applyUnions: Record<number, boolean> = {};
  unionType = 0;
  /** When the player last left a union; null if he never did. */
  unionQuitTime: number | null = null;
  /** His union has taken him in, and he hasn't been on its grounds yet. */
  isNewcomer = false;

  initUnionAll(this: UserMgr, record?: smUnionAll | null): void {
    if (!record) return;
    this.initUnionBuildingList(record);
    this.updateUnion(record);
    this.updateUnionMember(record);
    this.updateUnionLvUiShow();
    this.unionType = record.type ?? 0;
    showMembership(this);
    refresh('unionTreasureHouseLay', 'updateUiInfo');
    refresh('unionBuildingLay', 'updateUiInfo');
    refresh('unionMemberLay', 'updateUiInfo');
    refresh('unionPartyLay', 'updateUiInfo');
    refresh('unionShopLay', 'updateUiInfo');
    refresh('unionBossOpenLay', 'updateUiInfo');
    showForms();
  }

  // The union

  /** The level follows from the experience, whatever the server says. */
  updateUnion(this: UserMgr, { union }: { union?: UnionTemp | null }): void {
    const before = this.union?.lv;
    this.union = union ? { ...union, lv: this.getUnionLvByExp(union.experience) } : null;
    this.unionStaticData = (union && findRow(reg.db.Union, { Lv: this.union?.lv })) ?? null;
    if (this.union && this.union.lv !== before) meetMore();
  }

  getUnionLvByExp(this: UserMgr, experience?: number | null): number {
    return experience == null ? 1 : unionLevel(experience).Lv;
  }

  /** Celebrates a level that the union reached since the player last saw its home; not while he fights or celebrates. */
  updateUnionLvUiShow(this: UserMgr): void {
    const save = this.getSaveUserData();
    const current = this.union && { unionId: this.union.unionId, lv: this.union.lv };
    if (current && save.union?.unionId === current.unionId) {
      const { unionLay, unionBossBattleLay, unionUpdateLay } = reg.ui;
      if (save.union.lv === current.lv || !unionLay || unionBossBattleLay || unionUpdateLay) return;
      reg.commonUi.createUnionUpdateLay({ lastLv: save.union.lv, curLv: current.lv });
    }
    save.union = current;
    this.setSaveUserData();
  }

  /** The player has left. */
  setUnionNull(this: UserMgr): void {
    this.union = null;
    this.buildingList = null;
    this.memberList = null;
    this.unionQuitTime = reg.time.getServerTime();
  }

  initUnionBuildingList(this: UserMgr, { buildingList }: Pick<smUnionAll, 'buildingList'>): void {
    const first = reg.db.getDbListBySearch(reg.db.UnionBuilding, { Lv: 1 });
    this.buildingList = Object.fromEntries(first.map(row => [row.ID, { static: row, exp: 0 }]));
    for (const building of buildingList) this.updateUnionSingleBuilding(building);
  }

  updateUnionSingleBuilding(this: UserMgr, { buildingId, exp, lv }: UnionBuildingTemp, redraw = false): void {
    const row = findRow(reg.db.UnionBuilding, { ID: buildingId, Lv: lv });
    if (row && this.buildingList) this.buildingList[buildingId] = { static: row, exp };
    if (redraw) refresh('unionTreasureHouseLay', 'updateUiInfo');
  }

  // Members

  updateUnionMember(this: UserMgr, { memberList }: Pick<smUnionAll, 'memberList'>): void {
    this.memberList = memberList;
    this.selfUnionMemberData = memberList.find(({ userId }) => userId === this.playerId) ?? null;
    if (this.selfUnionMemberData?.unionId === 0) this.union = null;
  }

  /** Without a union, the player's own record comes without his id. */
  syncSelfMemberNoUnion(this: UserMgr, member?: UnionMemberTemp | null): void {
    if (member) this.updateUnionSingerMember({ ...member, userId: member.userId ?? this.playerId });
  }

  updateUnionSingerMember(this: UserMgr, member: UnionMemberTemp): void {
    const isSelf = member.userId === this.playerId;
    const isMember = member.unionId > 0 || isSelf;
    if (this.memberList) this.memberList = replaced(this.memberList, member, 'userId', isMember);
    if (isSelf) {
      this.unionQuitTime = member.quitTime;
      this.selfUnionMemberData = member;
      if (member.unionId === 0) this.union = null;
    }
    refresh('unionLay', 'updateUiInfo');
    refresh('unionShopLay', 'updateUiInfo');
    refresh('unionBuildingLay', 'updateUiInfo');
    refresh('unionMemberLay', 'updateUiInfo');
    showForms();
  }

  /** The player may decide for the union. */
  isUnionLeader(this: UserMgr): boolean {
    const { MASTER, DEPUTY_MASTER } = unionPositionType;
    const position = this.selfUnionMemberData?.position;
    return position === MASTER || position === DEPUTY_MASTER;
  }

  initUnionJoinList(this: UserMgr, { list }: smUnionJoinList): void {
    this.unionJoinList = Object.fromEntries(list.map(request => [request.userId, request]));
    showRequests();
  }

  syncUnionJoin(this: UserMgr, { list }: smUnionJoinList): void {
    for (const request of list) {
      if (request.exist) this.unionJoinList[num(request.userId)] = request;
      else delete this.unionJoinList[num(request.userId)];
    }
    showRequests();
  }

  isHaveNewUnionJionList(this: UserMgr): boolean {
    return this.isUnionLeader() && Object.keys(this.unionJoinList).length > 0;
  }

  /** The player has not donated today. */
  getUnionTreasureHouseRedDot(this: UserMgr): boolean {
    return !this.selfUnionMemberData?.buildingTimes;
  }

  // Requests

  /** Tells a member that he is one. */
  isCanCreateUnion(this: UserMgr): boolean {
    if (this.union) reg.commonUi.createShowTipInfo('您已加入商会了');
    return !this.union;
  }

  sendCreateUnionMsg(this: UserMgr, body: cmUnionCreate, done?: Done): void {
    const texts = acceptable(body);
    const message = reg.pb.M_ID_UNION_CREATE;
    if (texts) reg.net.sendPbMsg(message, texts, reply => done?.(isDone(reply)), message);
  }

  /** Changes something of what the player's union says about itself; the message carries the rest as it is. */
  sendUnionModifyMsg(this: UserMgr, change: Partial<cmUnionModify>, done?: Done): void {
    if (!this.union) return;
    const { unionName: name, weiXin: weixin, qqMessage: qq, outNotice, innerNotice, isAllowRandomJoin } = this.union;
    const texts = acceptable({ name, weixin, qq, outNotice, innerNotice, isAllowRandomJoin, ...change });
    if (!texts) return;
    const message = reg.pb.M_ID_UNION_MODIFY;
    const modified = (reply: smUnionModify) => {
      if (isDone(reply)) this.updateUnion(reply);
      done?.(isDone(reply));
    };
    reg.net.sendPbMsg(message, texts, modified, message);
  }

  sendUnionMemberPosition(this: UserMgr, userId: number, position: number, done?: Done): void {
    const message = reg.pb.M_ID_UNION_POSITION_SET;
    const appointed = (reply: smUnionPositionSet) => {
      if (isDone(reply) && reply.member) this.updateUnionSingerMember(reply.member);
      done?.(isDone(reply));
    };
    reg.net.sendPbMsg(message, { userId, position }, appointed, message);
  }

  // Names

  updateUnionNameShow(this: UserMgr, label: TextOnScreen, unionName?: string | null): void {
    label.node.active = Boolean(unionName);
    if (unionName) label.text = unionTitle(unionName);
  }

  /** "张三  @百福商会" */
  updatePlayerNameUnionNameShow(
    this: UserMgr,
    label: Pick<TextOnScreen, 'text'>,
    playerName?: string | null,
    unionName?: string | null,
  ): void {
    const player = playerName ? `${html2Escape(playerName)}</size>` : '';
    const union = unionName ? `<size=18>  @${html2Escape(unionTitle(unionName))}` : '';
    label.text = `<color=#ec662b><size=22>${player}${union}</size></c>`;
  }
}

/** A larger union sends more talents against its monsters, and against more of them. */
function meetMore(): void {
  const { net, pb, ui } = reg;
  refresh('consortiumEditBALay', 'updateUiInfo');
  if (ui.unionBossLay) net.sendPbMsg(pb.M_ID_UNION_BOSS_DATA, null, null);
}

/** Whoever fills one in may have lost the post that it takes. */
function showForms(): void {
  refresh('unionJoinLay', 'updateUiInfo');
  refresh('unionInfoLay', 'updateUiInfo');
  refresh('unionButManager', 'updateUiInfo');
  refresh('unionModifyLay', 'updateUiInfo');
  refresh('unionInnerNoticeLay', 'updateUiInfo');
}

function showRequests(): void {
  refresh('unionJoinLay', 'updateUiInfo');
  refresh('unionInfoLay', 'updateUiInfo');
  refresh('unionLay', 'updateRedPoint');
}

/** Tells the player what has become of his membership. */
function showMembership(player: UserMgr): void {
  const { unionType } = player;
  const farewell = FAREWELLS[unionType];
  // Whoever has found a union waits for no other, and may ask each of them again when he has left it.
  if (unionType === CREATED || unionType === JOINED) player.applyUnions = {};
  if (farewell) {
    reg.commonUi.createShowTipInfo(farewell);
    forget(player);
    close('unionLay');
  } else if (unionType === CREATED) {
    close('unionCreateLay');
    // It is paid for: who loses the screen to a weak line must not be told to try again.
    if (!reg.ui.unionLay) enter(player, () => {});
  } else if (unionType === JOINED) welcome(player);
  else refresh('unionLay', 'updateUiInfo');
  // The page on which its members talk comes and goes with it.
  if (unionType) refresh('friendListLay', 'updateState');
}

/** What was said and done in a union is no news of the next one. */
function forget(player: UserMgr): void {
  player.isNewcomer = false;
  player.unionBossList = null;
  player.isOpenUnionBossLay = false;
  player.unionPartyInfo = null;
  player.unionTalkHistorys = [];
  player.unionSingleTalkStr = '';
  player.isNewUnionTalk = false;
  reg.data.unionNoticeInfos = reg.data.baseUnionNoticeInfos = null;
}

/** Whoever has asked a while ago may be in the middle of a fight. Afterwards it may have settled itself. */
function welcome(player: UserMgr): void {
  const { announceDialog, createDialogInfo } = reg.commonUi;
  const question = {
    title: reg.lang.get('GK_Tip'),
    content: `你已成功加入${html2Escape(unionTitle(player.union?.unionName))}，是否要进入商会领地!`,
    leftData: {},
    rightFun: () => enter(player),
  };
  player.isNewcomer = true;
  const doors = DOORS.filter(door => reg.ui[door]);
  for (const door of doors) close(door);
  if (doors.length) createDialogInfo(question);
  else announceDialog(question, () => player.isNewcomer);
}

function enter({ union }: UserMgr, goOn?: () => void): void {
  reg.commonUi.setAllLayDestroy();
  if (union) reg.commonUi.createUnionLay(goOn);
  else reg.commonUi.createShowTipInfo('您还未加入商会,不能进入');
}

/** With all that was opened over it: nothing works there any more. */
function close(key: 'unionLay' | (typeof DOORS)[number]): void {
  reg.commonUi.closeAbove(key);
  reg.ui[key]?.node?.destroy();
}

/** The texts at their greatest length; nothing when one holds a banned word, which the player is told. */
function acceptable<T extends cmUnionCreate & Partial<cmUnionModify>>(body: T): T | null {
  const { tool } = reg;
  const texts: T = {
    ...body,
    name: tool.truncateStringInBytes(body.name, NAME_SIZE),
    weixin: tool.truncateStringInBytes(body.weixin, NAME_SIZE),
    outNotice: tool.truncateStringInBytes(body.outNotice, NOTICE_SIZE),
  };
  if (body.innerNotice) texts.innerNotice = tool.truncateStringInBytes(body.innerNotice, NOTICE_SIZE);
  const banned = TEXTS.find(({ field }) => tool.isHaveDirtyByStr(texts[field] ?? ''));
  if (banned) reg.commonUi.createShowTipInfo(`您输入的${banned.name}含有非法字符!请重新输入!`);
  return banned ? null : texts;
}
