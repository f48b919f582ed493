import { unionPartyType } from '../core/enums/rivals';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import { isDone } from '../core/reply';
import type { UnionBoss } from '../data/rows';
import type {
  smAttackUnionBoss,
  smUnionBossList,
  smUnionFightTalentInfo,
  smUnionPartyState,
  UnionBossTemp,
  UnionPartyUserTemp,
} from '../net/records';
import type { UserMgr } from './UserMgr';
import { type Num, num } from './values';

export interface UnionParty {
  maxUser: Num;
  partyTime: number;
  coolTime: number;
  openTime: number;
  isOpen?: boolean;
  canOpen?: boolean;
  isJoin?: boolean;
}

/** What a union thanks its member with for so much harm to a boss. Each talent that he sends brings one more. */
export const bossThanks = (damage: number, talents = 0): number =>
  Math.floor((damage * num(reg.db.UNION_BOSS_CONTRIBUTION)) / 10000) + talents;

/** What a union does together: it fights bosses and holds banquets. */
export class UnionEvents {
  static readonly resets: (keyof UnionEvents)[] = [
    'unionBossList',
    'UnionBossBattleData',
    'isOpenUnionBossLay',
    'unionPartyUserList',
    'unionFightInfo',
  ];

  unionBossList: Record<number, { data: UnionBossTemp; static: UnionBoss }> | null = null;
  /** The last attack, with the boss, what it left of it, and the talents sent. */
  UnionBossBattleData: (smAttackUnionBoss & { boosId?: number; left?: number; talentList?: number[] }) | null = null;
  /** The boss screen opens with the next boss data. */
  isOpenUnionBossLay = false;
  unionPartyInfo: UnionParty | null = null;
  unionPartyUserList: UnionPartyUserTemp[] | null = null;
  /** Who goes to the war, for when its lobby opens. */
  unionFightInfo: smUnionFightTalentInfo | null = null;

  /** A refusal brings no bosses, and no screen for them. */
  syncUnionBossList(this: UserMgr, reply: smUnionBossList): void {
    if (!isDone(reply)) {
      this.isOpenUnionBossLay = false;
      return;
    }
    const { unionBossList } = reply;
    const bosses = unionBossList.map(data => [data.bossId, { data, static: reg.db.UnionBoss[data.bossId] }]);
    this.unionBossList = { ...this.unionBossList, ...Object.fromEntries(bosses) };
    refresh('unionBossLay', 'updateUiInfo');
    refresh('unionBossHarm', 'updateUiInfo');
    refresh('unionBossOpenLay', 'updateUiInfo');
    refresh('unionLay', 'updateRedPoint');
    if (!this.isOpenUnionBossLay) return;
    this.isOpenUnionBossLay = false;
    reg.commonUi.createUnionBossLay();
  }

  syncUnionBossBattle(this: UserMgr, attack: NonNullable<UserMgr['UnionBossBattleData']>): void {
    // Until the fight is seen, others may strike, too.
    this.UnionBossBattleData = { ...attack, left: num(this.unionBossList?.[num(attack.boosId)]?.data.remainBlood) };
  }

  getUnionBossIsOpen(this: UserMgr): boolean {
    return Object.keys(this.unionBossList ?? {}).some(id => this.getUnionBossIsAlive(Number(id)));
  }

  getUnionBossIsAlive(this: UserMgr, bossId: number): boolean {
    const boss = this.unionBossList?.[bossId]?.data;
    return boss !== undefined && boss.isOpen === 1 && boss.remainBlood > 0;
  }

  /** A boss stands, and some talent can still attack it. */
  getUnionBossRedDot(this: UserMgr): boolean {
    const talents = Object.keys(this.talentList).map(Number);
    const tired = this.getUnBossIsCanToBattle(talents);
    return this.getUnionBossIsOpen() && tired < talents.length;
  }

  syncUnionPartyInfo(this: UserMgr, { openTime, unionUserList }: smUnionPartyState): void {
    const { peopleUppe, banquetTime, coolCd } = reg.db.BanquetOpenDB[unionPartyType.DBINDEX]!;
    this.unionPartyInfo = { maxUser: peopleUppe, partyTime: banquetTime, coolTime: coolCd, openTime };
    this.unionPartyUserList = unionUserList;
    refresh('unionPartyLay', 'updateUiInfo');
    refresh('unionLay', 'updateRedPoint');
  }

  /** The banquet as it is by now. */
  unionPartyNow(this: UserMgr): UnionParty | null {
    const party = this.unionPartyInfo;
    if (!party) return null;
    const now = reg.time.getServerTime();
    party.canOpen = now > party.openTime + party.coolTime;
    party.isOpen = now < party.openTime + party.partyTime;
    party.isJoin = this.unionPartyUserList?.some(({ userId }) => userId === this.playerId) ?? false;
    return party;
  }

  /** The player can open the banquet, or join the open one. */
  getUnionPartyDot(this: UserMgr): boolean {
    const party = this.unionPartyNow();
    if (!party || !this.selfUnionMemberData) return false;
    if (!party.isOpen) return party.canOpen === true && this.isUnionLeader();
    // The guests are unknown after a reconnect, until they are asked for again.
    return this.unionPartyUserList !== null && !party.isJoin;
  }

  syncUnionFightTalentInfo(this: UserMgr, info: smUnionFightTalentInfo): void {
    this.unionFightInfo = info;
    refresh('unionFightEntryLay', 'syncUnionFightTalentInfo', info);
  }
}
