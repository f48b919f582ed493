import type { UnionBoss, UnionBuilding, UnionLevel } from '../data/rows';
import type {
  cmUnionCreate,
  cmUnionModify,
  smAttackUnionBoss,
  smUnionAll,
  smUnionBossList,
  smUnionJoinList,
  smUnionPartyState,
  UnionBossTemp,
  UnionBuildingTemp,
  UnionJoinTemp,
  UnionMemberTemp,
  UnionPartyUserTemp,
  UnionTemp,
} from '../net/records';
import type { TextOnScreen } from './services';
import type { UserMgr } from './UserMgr';
import { toBuild } from './values';

export interface UnionParty {
  maxUser: number;
  partyTime: number;
  coolTime: number;
  openTime: number;
  isOpen?: boolean;
  canOpen?: boolean;
  isJoin?: boolean;
}

type Done = (succeeded: boolean) => void;

/** The player's union: members, buildings, requests, bosses and banquet. */
export class Union {
  static readonly resets: (keyof Union)[] = [
    'union',
    'unionQuitTime',
    'unionJoinList',
    'buildingList',
    'memberList',
    'noticeList',
    'selfUnionMemberData',
    'unionBossList',
    'UnionBossBattleData',
    'unionPartyUserList',
    'isHaveNewUnionJoin',
  ];

  union: UnionTemp | null = null;
  /** Of the current level. */
  unionStaticData: UnionLevel | null = null;
  memberList: UnionMemberTemp[] | null = null;
  selfUnionMemberData: UnionMemberTemp | null = null;
  noticeList: unknown[] | null = null;
  buildingList: Record<number, { static: UnionBuilding; exp: number }> | null = null;
  unionJoinList: Record<number, UnionJoinTemp> = {};
  isHaveNewUnionJoin = false;
  unionType = 0;
  unionQuitTime: number | null = null;
  unionBossList: Record<number, { data: UnionBossTemp; static: UnionBoss }> | null = null;
  UnionBossBattleData: smAttackUnionBoss | null = null;
  /** The boss screen opens with the next boss data. */
  isOpenUnionBossLay = false;
  unionPartyInfo: UnionParty | null = null;
  unionPartyUserList: UnionPartyUserTemp[] | null = null;

  initUnionAll(this: UserMgr, _record?: smUnionAll | null): void {}
  syncSelfMemberNoUnion(this: UserMgr, _member?: UnionMemberTemp | null): void {}
  initUnionBuildingList(this: UserMgr, _record: Pick<smUnionAll, 'buildingList'>): void {}
  updateUnionSingleBuilding(this: UserMgr, _building: UnionBuildingTemp, _refresh?: boolean): void {}
  updateUnion(this: UserMgr, _record: { union?: UnionTemp | null }): void {}
  updateUnionLvUiShow(this: UserMgr): void {}
  updateUnionMember(this: UserMgr, _record: Pick<smUnionAll, 'memberList'>): void {}
  updateUnionSingerMember(this: UserMgr, _member: UnionMemberTemp): void {}
  setUnionNull(this: UserMgr): void {}
  initUnionJoinList(this: UserMgr, _record: smUnionJoinList): void {}
  syncUnionJoin(this: UserMgr, _record: smUnionJoinList): void {}
  sendCreateUnionMsg(this: UserMgr, _body: cmUnionCreate, _done?: Done): void {}
  sendUnionModifyMsg(this: UserMgr, _body: cmUnionModify, _done?: Done): void {}
  sendUnionMemberPosition(this: UserMgr, _userId: number, _position: number, _done?: Done): void {}
  updateUnionNameShow(this: UserMgr, _label: TextOnScreen, _unionName?: string | null): void {}
  updatePlayerNameUnionNameShow(
    this: UserMgr,
    _label: Pick<TextOnScreen, 'text'>,
    _playerName?: string | null,
    _unionName?: string | null,
  ): void {}
  syncUnionBossList(this: UserMgr, _record: smUnionBossList): void {}
  syncUnionBossBattle(this: UserMgr, _reply: smAttackUnionBoss): void {}
  syncUnionPartyInfo(this: UserMgr, _record: smUnionPartyState): void {}

  getUnionLvByExp(this: UserMgr, _experience?: number | null): number {
    return toBuild();
  }
  isHaveNewUnionJionList(this: UserMgr): boolean {
    return false;
  }
  /** Tells a member that he is one. */
  isCanCreateUnion(this: UserMgr): boolean {
    return false;
  }
  getUnionBossIsOpen(this: UserMgr): boolean {
    return false;
  }
  getUnionBossIsAlive(this: UserMgr, _bossId: number): boolean {
    return false;
  }
  getUnionBossRedDot(this: UserMgr): boolean {
    return false;
  }
  getUnionTreasureHouseRedDot(this: UserMgr): boolean {
    return false;
  }
  /** Brings `unionPartyInfo` up to date. */
  getUnionPartyDot(this: UserMgr): boolean {
    return false;
  }
}
