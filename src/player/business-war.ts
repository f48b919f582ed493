import type {
  ConsortiumBattleArrayTemp,
  ConsortiumNoticeTemp,
  ConsortiumTemp,
  RichAreaFightRecordTemp,
  smBussinessBoss,
  smConsortiumInfo,
  smNewViewRecordOrPaper,
} from '../net/records';
import type { UserMgr } from './UserMgr';
import { toBuild } from './values';

export type BattleNotice = ConsortiumNoticeTemp | RichAreaFightRecordTemp;

/** The business war: the current match, its news, and the boss trial. */
export class BusinessWar {
  static readonly resets: (keyof BusinessWar)[] = ['consortium', 'consortiumIsMultiGuWu', 'talentIdList'];

  consortium: ConsortiumTemp | null = null;
  /** Saved lineups. */
  consortiumBattleArray: ConsortiumBattleArrayTemp[] = [];
  /** News of the business war, the newest first. */
  battleNotices1: ConsortiumNoticeTemp[] = [];
  /** Attacks on the player's seats, the newest first. */
  battleNotices2: RichAreaFightRecordTemp[] = [];
  /** The pending challenge; 0 for an ordinary match. */
  consortiumFightUserId = 0;
  /** 1 match, 2 challenge from the news, 3 revenge, 4 challenge from a visit. */
  consortiumAttackType = 1;
  consortiumRecordTime = 0;
  /** Several cheers a tap. */
  consortiumIsMultiGuWu = false;
  talentIdList: number[] | null = null;
  newViewRecord = 0;
  newPaper = 0;
  consortiumRankGetRewardTime = 0;
  bussinessBossUnlockId = 0;
  bussinessBossRemainChallengeTimes = 0;
  bussinessBossTodayChallengeTimes = 0;
  bussinessBossScore = 0;
  bussinessBossLastRecoverTime = 0;
  bussinessBossRewardId = 0;
  bussinessBossFirstKillId = 0;
  bussinessBossPassRewardId = 0;

  initConsortiumByMsg(this: UserMgr, _record: Partial<smConsortiumInfo>): void {}
  /** `type` 1 business war, 2 rich area. */
  initBattleNotices(this: UserMgr, _list: BattleNotice[] | null, _item: BattleNotice | null, _type: number): void {}
  updateBattleNoticeInfo(this: UserMgr, _type: number): void {}
  syncBussinessBoss(this: UserMgr, _record: smBussinessBoss): void {}
  syncBussinessRedPoint(this: UserMgr, _record: smNewViewRecordOrPaper): void {}

  getBAListByPos(this: UserMgr, _position: number): number[] | null {
    return toBuild();
  }
  getBattleStrByTemp(this: UserMgr, _item: BattleNotice | null, _type: number): string {
    return toBuild();
  }
  hasConsortiumFightTimes(this: UserMgr): boolean {
    return false;
  }
  consortiumBossFirstKillRedDot(this: UserMgr): boolean {
    return false;
  }
  consortiumBossRedDot(this: UserMgr): boolean {
    return false;
  }
}
