import { HOUR } from '../core/CommonTime';
import { systemOpenId } from '../core/enums/home';
import { battleLogType, warAttackType } from '../core/enums/rivals';
import { html2Escape } from '../core/markup';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type {
  ConsortiumBattleArrayTemp,
  ConsortiumNoticeTemp,
  ConsortiumTemp,
  RichAreaFightRecordTemp,
  smBussinessBoss,
  smConsortiumInfo,
  smNewViewRecordOrPaper,
  TalentTemp,
} from '../net/records';
import { nextChallenge } from './trials';
import type { UserMgr } from './UserMgr';
import { merge, num } from './values';

export type BattleNotice = ConsortiumNoticeTemp | RichAreaFightRecordTemp;

/** As many as a log of battles shows. */
export const MOST_NOTICES = 30;

/** The business war: the current match, its news, and the boss trial. */
export class BusinessWar {
  static readonly resets: (keyof BusinessWar)[] = ['consortium', 'consortiumIsMultiGuWu'];

  consortium: ConsortiumTemp | null = null;
  /** Saved lineups. */
  consortiumBattleArray: ConsortiumBattleArrayTemp[] = [];
  /** News of the business war, the newest first. */
  battleNotices1: ConsortiumNoticeTemp[] = [];
  /** Attacks on the player's seats, the newest first. */
  battleNotices2: RichAreaFightRecordTemp[] = [];
  /** The pending challenge; 0 for an ordinary match. */
  consortiumFightUserId = 0;
  /** A `warAttackType`. */
  consortiumAttackType = warAttackType.MATCH;
  consortiumRecordTime = 0;
  /** Several cheers a tap. */
  consortiumIsMultiGuWu = false;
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

  initConsortiumByMsg(this: UserMgr, { consortium, notice, baList }: Partial<smConsortiumInfo>): void {
    if (consortium) this.consortium = consortium;
    if (notice) this.initBattleNotices(null, notice, battleLogType.CONSORTIUM);
    if (baList?.length) this.consortiumBattleArray = baList;
    refresh('consortium', 'updateData');
    refresh('consortiumBattleArrayLay', 'updateUiInfo');
  }

  /** A list replaces the log of that `battleLogType`, an item joins it. */
  initBattleNotices(this: UserMgr, list: BattleNotice[] | null, item: BattleNotice | null, type: number): void {
    const log = logOf(type);
    const notices = [...(list ?? this[log]), ...(item ? [item] : [])];
    Reflect.set(this, log, notices.sort(reg.sort.battleNoticeSort).slice(0, MOST_NOTICES));
    if (type === battleLogType.RICH) refresh('commonBattleInfo2', 'updateUiInfo');
    else refresh('consortiumBattleInfo', 'updateUiInfo');
    this.updateBattleNoticeInfo(type);
  }

  /** Shows the newest item on the ticker. */
  updateBattleNoticeInfo(this: UserMgr, type: number): void {
    const [newest] = this[logOf(type)];
    const ticker = type === battleLogType.RICH ? 'consortiumSingleBattleInfo2' : 'consortiumSingleBattleInfo1';
    if (newest) refresh(ticker, 'showTalk', this.getBattleStrByTemp(newest));
  }

  getBattleStrByTemp(this: UserMgr, item?: BattleNotice | null): string {
    if (!item) return '';
    const age = `<color=#ffffff>${reg.time.timeToSubTimeString(item.lastupdatetime)}`;
    if ('fightNickName' in item) {
      const [winner, loser] = [item.nickname, item.fightNickName].map(html2Escape);
      return `${age}<color=#ff9c00>${winner}<color=#ffffff>击败了玩家${loser}<color=#50ff04>${item.times}<color=#ffffff>人`;
    }
    const enemy = html2Escape(item.enmyNickName);
    const seat = `<color=#50ff04>${this.getRichStationNameById(item.richareaId)}`;
    return item.isWin === false
      ? `${age}<color=#ff9c00> ${enemy}<color=#ffffff>骚扰了你的${seat}<color=#1DD7FF><u>骚扰</u>`
      : `${age}<color=#FF6A5E>玩家${enemy}<color=#ffffff>抢夺了你的${seat}<color=#FF6A5E><u>复仇</u>`;
  }

  syncBussinessBoss(this: UserMgr, record: smBussinessBoss): void {
    merge(this, record);
    refresh('consortiumBossLay', 'updateUiInfo');
    refresh('consortiumScoreLay', 'updateUiInfo');
    refresh('shopSingleLay', 'updateAttriUiInfo', { bussinessBossScore: true });
  }

  syncBussinessRedPoint(this: UserMgr, { records, papers }: smNewViewRecordOrPaper): void {
    this.newViewRecord = records ?? 0;
    this.newPaper = papers ?? 0;
    refresh('consortium', 'updateRedPoint');
    if (records) refresh('consortiumRecordLay', 'updateNews');
    if (papers) refresh('consortiumBattleInfo', 'updateNews');
  }

  /** What the next tap on the cheers takes: up to so many steps, as far as the gold goes, but one in any case; none at the top. */
  getNextCheers(
    this: UserMgr,
    { buyBuffTimes, talentIdList }: Pick<ConsortiumTemp, 'buyBuffTimes' | 'talentIdList'>,
    times: number,
  ): { steps: number; price: string } {
    const { arith, db } = reg;
    const ability = this.getDATalentAllAttriValue(talentIdList);
    let [steps, price] = [0, '0'];
    for (; steps < times; steps++) {
      const next = db.ConsortiumBuffDB[buyBuffTimes + steps + 1];
      if (!next) break;
      const sum = arith.add(price, arith.mul(next.costGold, ability));
      if (steps && arith.isBig(sum, this.gold)) break;
      price = sum;
    }
    return { steps, price };
  }

  /** The talents of a saved lineup. */
  getBAListByPos(this: UserMgr, position: number): number[] | null {
    return this.consortiumBattleArray[position]?.talentIds ?? null;
  }

  hasConsortiumFightTimes(this: UserMgr): boolean {
    return Object.values(this.talentList).some(talent => num(talent.consortiumFightTimes) > 0);
  }

  /** A reward of the trials waits. */
  consortiumBossFirstKillRedDot(this: UserMgr): boolean {
    return (
      this.bussinessBossPassRewardId < this.bussinessBossUnlockId - 1 ||
      this.bussinessBossRewardId < this.bussinessBossFirstKillId
    );
  }

  consortiumBossRedDot(this: UserMgr): boolean {
    if (!this.getSystemIsOpenById(systemOpenId.SYSTEM_CONSORTIUM_BOSS)) return false;
    return this.consortiumBossFirstKillRedDot() || canChallengeBoss(this);
  }
}

/** Gives whoever has fought himself tired another fight an hour later, up to the day's limit. True if he got one. */
export function rest(talent: TalentTemp, now: number): boolean {
  const { CONSORTIUM_TALENT_COOLTIME, CONSORTIUM_TALENT_MAXTIMES } = reg.db;
  const { consortiumCurTotalFightTimes: today, consortiumFightTimes: left, coolStartTime } = talent;
  if (num(left) > 0 || num(today) >= num(CONSORTIUM_TALENT_MAXTIMES)) return false;
  if (!coolStartTime || now <= coolStartTime + HOUR) return false;
  talent.consortiumFightTimes = num(CONSORTIUM_TALENT_COOLTIME);
  talent.coolStartTime = 0;
  return true;
}

const logOf = (type: number) => (type === battleLogType.RICH ? 'battleNotices2' : 'battleNotices1');

/** A challenge is left, or one has come back by now. */
function canChallengeBoss(player: UserMgr): boolean {
  if (player.bussinessBossTodayChallengeTimes >= num(reg.db.BUSSINESS_BOSS_DAY_CHALLENGE_TIME)) return false;
  return player.bussinessBossRemainChallengeTimes > 0 || nextChallenge(player) <= reg.time.getServerTime();
}
