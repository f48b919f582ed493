import { battleResultType, battleType, warAttackType } from '../../core/enums/rivals';
import { reg } from '../../core/registry';
import type { BusinessBoss, Mission } from '../../data/rows';
import type {
  ConsortiumTemp,
  FinanceFightDetailListTemp,
  smUnionFightRecord,
  TalentTemp,
  VehicleTemp,
} from '../../net/records';
import { type TrialFight, trialFight } from '../../player/trials';
import type { WarDuel } from '../../player/unionWar';
import { num } from '../../player/values';
import { createDialogInfo } from '../common/dialogs';
import { open, openOutcome, openPlain, type SetUps } from '../common/setups';

/** What a lineup is put together for, a `battleType`, and all that this battle needs to know. */
export interface BattleRequest {
  type: number;
  /** The business war: whom the player has named, 0 or nobody for a match. */
  fightUserId?: number;
  /** A `warAttackType`. */
  atackType?: number;
  recordTime?: number;
  /** The rich area: -1 is the player's own square. Seats count from 1. */
  stationId?: number;
  pos?: number;
  /** Who holds the seat. */
  richData?: { userId: number | null } | null;
  /** A boss of the union. */
  boosId?: number;
  /** A table of the festival's banquets. */
  partyId?: number;
  /** A lineup to begin with. */
  baList?: number[];
}

/** A fight between two teams that the server has decided, as the playback shows it. */
export interface Fight {
  /** `CONSORTIUM` or `RICH` of `battleType`. */
  state: number;
  fightMsgs: FinanceFightDetailListTemp[];
  /** Both teams in fighting order; an id of 0 is an empty place. */
  talentIds: number[];
  enemyTalents: TalentTemp[];
  enemyVehicleList: VehicleTemp[];
  enemyPlayerName: string;
  /** The business war: it is won with a score above 0. */
  addScore?: number | null;
  killTalentCount?: number | null;
  reward?: string | null;
  /** The match as it stands afterwards, and as the player saw it before. */
  consortium?: ConsortiumTemp | null;
  before?: ConsortiumTemp | null;
  /** The rich area: who has won, and the seat. */
  winId?: number | null;
  richareaId?: number;
}

/** The war of the player's union, as it was fought. */
export interface UnionFight extends Omit<smUnionFightRecord, 'ret' | 'talentData'> {
  state: number;
  fightMsgs: WarDuel[];
}

/** How a fight has ended. Its own kind of battle says which of the rest it brings. */
export interface BattleResult {
  /** A `battleType`. */
  state: number;
  /** A `battleResultType`. */
  resultType: number;
  reward?: string | null;
  killTalentCount?: number | null;
  enemyTalentCount?: number;
  /** The seat in the rich area, and who fought for it. */
  richareaId?: number;
  talentIds?: number[];
  /** The stage. */
  missionStatic?: Pick<Mission, 'unlockbuilding' | 'addAddition'> | null;
  /** Closes by itself after so many frames. */
  isAuto?: boolean;
  maxIndex?: number;
  /** The war of unions: what the player's own has won. */
  addScore?: number | null;
  addGold?: string | null;
  /** Goes on with the battle's own screen: runs once, however the result is left. */
  fun?: (() => void) | null;
}

/** A number that is chosen with plus and minus, above `smallNum` and up to `maxNum`. */
export interface NumberChoice {
  smallNum: number;
  maxNum: number;
  curNum: number;
  fun(chosen: number): void;
}

declare module '../common/setups' {
  interface SetUps {
    CommonBattleLay: { setData(fight: Fight): void };
    CommonBattleResultLay: { setData(result: BattleResult): void };
    CommonBossBattleLay: { setData(trialId: number): void };
    ConsortiumAddAssetLay: { setData(choice: NumberChoice): void };
    ConsortiumEditBALay: { setData(battle: BattleRequest): void };
    LookPlayerLay: { setData(found: () => void): void };
    RichOtherStationLay: { setData(playerId: number): void };
    RichStationLay: { setData(stationId: number): void };
    UnionBattleLay: { setData(fight: UnionFight): void };
  }
}

/** Plays a fight back; its result follows by itself, also for who can't watch it. */
export function createBattleLay(fight: Fight): void {
  const tellResult = () => createBattleResultLay({ ...resultOf(fight), fun: () => endMatch(fight) });
  openOutcome('ZD_zhandouLay', 'commonBattleLay', 'CommonBattleLay', screen => screen.setData(fight), tellResult);
}

/**
 * The next match can be looked for. Whatever was heard of the war since the fight is newer: what an attack has cost, or the
 * next rival, whom a fight that a slow line held back would take away.
 */
export function endMatch({ before, consortium }: Fight): void {
  const { userMgr } = reg;
  if (consortium && userMgr.consortium === before) userMgr.initConsortiumByMsg({ consortium });
}

export function resultOf({ state, talentIds, richareaId, enemyTalents, ...fight }: Fight): BattleResult {
  const isWon = state === battleType.RICH ? fight.winId === reg.userMgr.playerId : num(fight.addScore) > 0;
  return {
    state,
    resultType: isWon ? battleResultType.WIN : battleResultType.LOST,
    talentIds,
    richareaId,
    reward: fight.reward,
    killTalentCount: fight.killTalentCount,
    enemyTalentCount: enemyTalents.length,
  };
}

export const createUnionBattleLay = (fight: UnionFight) =>
  open('Union_zhandouLay', 'unionBattleLay', 'UnionBattleLay', screen => screen.setData(fight));

export function createBattleResultLay(result: BattleResult): void {
  const tell = (screen: SetUps['CommonBattleResultLay']) => screen.setData(result);
  openOutcome('COMMON_battleResultLay', 'commonBattleResultLay', 'CommonBattleResultLay', tell, () => result.fun?.());
}

/** The lineup editor. `shown` runs when it is about to stand. */
export const createConsortiumEditBALay = (battle: BattleRequest, shown?: () => void) =>
  open('SZ_zhenrongbianjiLay', 'consortiumEditBALay', 'ConsortiumEditBALay', screen => {
    screen.setData(battle);
    shown?.();
  });

/** The same for a fight, if there may be one. */
export function createBattleArrayLay(battle: BattleRequest | null, shown?: () => void): void {
  if (battle && challenge(battle)) createConsortiumEditBALay(battle, shown);
}

/** The lineups that were saved for the business war. */
export function createConsortiumBattleLay(fightUserId: number, atackType: number, recordTime: number): void {
  const battle = { type: battleType.CONSORTIUM, fightUserId, atackType, recordTime };
  if (challenge(battle)) openPlain('SZ_chuzhanrencaiLay', 'consortiumBattleArrayLay');
}

/**
 * Notes whom the player names in the business war: its lineups read that from the player state. False if there is to be
 * no fight: nobody fights himself, and a business war that still runs comes first.
 */
function challenge(battle: BattleRequest): boolean {
  const { type, fightUserId = 0, atackType = warAttackType.MATCH, recordTime = 0 } = battle;
  const { userMgr } = reg;
  if (fightUserId === userMgr.playerId) {
    reg.commonUi.createShowTipInfo('你不能挑战自己');
    return false;
  }
  if (type !== battleType.CONSORTIUM) return true;
  userMgr.consortiumFightUserId = fightUserId;
  userMgr.consortiumAttackType = atackType;
  userMgr.consortiumRecordTime = recordTime;
  if (!userMgr.consortium?.enemyUserId) return true;
  createDialogInfo({
    title: reg.lang.get('GK_Tip'),
    content: '您正处于商战中,是否进入!',
    rightFun: () => void reg.fun.goToLayById(reg.enum.systemGoToId.CONSORTIUM),
    leftFun: () => {},
  });
  return false;
}

export const createCommonBattleInfo = () => openPlain('JT_zhanbaoLay', 'commonBattleInfo');

export const createCommonBattleResultXiangqingLay = (shown?: () => void) =>
  openPlain('COMMON_battleResultXiangqingLay', 'commonBattleResultXiangqingLay', shown);

export const createConsortiumBattleInfo = () => openPlain('SZ_shangbaoLay', 'consortiumBattleInfo');

export const createConsortiumRecordLay = () => openPlain('SZ_laifangjiluLay', 'consortiumRecordLay');

export const createConsortiumScoreLay = () => openPlain('SZ_shoushaLay', 'consortiumScoreLay');

export const createMissionBattleLay = () => openPlain('GK_zhandouLay', 'missionBattleLay');

export const createRichMyStationLay = () => openPlain('RC_wodepaizhuLay', 'richMyStationLay');

export const createRichRankSingleLay = () => openPlain('RC_paihangbangLay', 'richRankSingleLay');

/** One of the places in the rich area. */
export const createRichStationLay = (stationId: number) =>
  open('RC_judianLay', 'richStationLay', 'RichStationLay', screen => screen.setData(stationId));

/** The seats that another player holds there. */
export const createRichOtherStationLay = (playerId: number) =>
  open('RC_tadepaizhuLay', 'richOtherStationLay', 'RichOtherStationLay', screen => screen.setData(playerId));

/** A trial of the business war; its result follows by itself, also for who can't watch it. */
export function createCommonBossBattleLay(trialId: number): void {
  const tellResult = () => {
    const trial = reg.db.BusinessBossDB[trialId];
    if (trial) createBattleResultLay(resultOfTrial(trial, trialFight(reg.userMgr, trial)));
  };
  const tell = (screen: SetUps['CommonBossBattleLay']) => screen.setData(trialId);
  openOutcome('ZD_zhandouBossLay', 'commonBossBattleLay', 'CommonBossBattleLay', tell, tellResult);
}

export function resultOfTrial({ currencyBase }: BusinessBoss, { felled, bosses }: TrialFight): BattleResult {
  return {
    state: battleType.CONSORTIUMBOSS,
    resultType: felled ? battleResultType.WIN : battleResultType.LOST,
    reward: felled ? `${reg.goods.PRIZE_CONSORTIUM_BOSS}=${currencyBase * felled}` : '',
    killTalentCount: felled,
    enemyTalentCount: bosses.length,
  };
}

/** A rival is looked for. The server has him already. */
export const createLookPlayerLay = (found: () => void) =>
  openOutcome('COMMON_lookPlayerLay', 'lookPlayerLay', 'LookPlayerLay', screen => screen.setData(found), found);
