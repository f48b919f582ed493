import { battleLogType } from '../core/enums/rivals';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { RichBattle } from '../data/rows';
import type {
  RichAreaRankTemp,
  SelfRichAreaDataTemp,
  smGetRichStationData,
  smRichAreaFightRecordList,
  smRichAreaRankList,
  smRichStationPlayerNum,
  smRobRichArea,
  smSelfRichAreaData,
} from '../net/records';
import { OWN_SQUARE, type Seat } from './seats';
import type { UserMgr } from './UserMgr';
import { num, replaced } from './values';

/** Who sits where. */
export type ChargedSeat = RichAreaRankTemp & Partial<Seat>;

/** They are dropped from what the talents bring in. */
const INCOME_DIGITS = 5;

/** The rich area: who holds which seat, and the player's own square. */
export class RichArea {
  static readonly resets: (keyof RichArea)[] = [
    'richAreaRankList',
    'richStationPlayerNums',
    'richTakenSeats',
    'selfRichList',
    'richReportNoRead',
  ];

  /** Every seat of every station, numbered from 1. */
  RichStationDatas: Record<number, Seat> | null = null;
  /** The number of a seat by station id "_" place. */
  RichRichareaIds: Record<string, number> = {};
  /** Held seats by station; null until asked for. */
  richAreaRankList: Record<number, ChargedSeat[]> | null = null;
  /** How many seats of each station are held; null until asked for. */
  richStationPlayerNums: Record<number, number> | null = null;
  /** Numbers of the held seats, so that each is counted once. */
  richTakenSeats = new Set<number>();
  richMyStationRanks: ChargedSeat[] | null = null;
  /** The own square by place. */
  selfRichList: Record<number, SelfRichAreaDataTemp> = {};
  richReportNoRead = false;
  /** How the last attack on a seat went. */
  battleResultData: smRobRichArea | null = null;

  // Requests

  sendGetRichRankList(this: UserMgr, wait = false): void {
    const message = reg.pb.M_ID_RICH_AREA_RANK_LIST;
    this.richAreaRankList = null;
    reg.net.sendPbMsg(message, null, null, wait ? message : null);
  }

  sendGetRichstationPlayerNum(this: UserMgr): void {
    const { M_ID_RICH_STATION_PLAYER_NUM, M_ID_SELF_RICH_AREA_DATA } = reg.pb;
    reg.net.sendPbMsg(M_ID_RICH_STATION_PLAYER_NUM, null, null, M_ID_RICH_STATION_PLAYER_NUM);
    reg.net.sendPbMsg(M_ID_SELF_RICH_AREA_DATA, null, null, M_ID_SELF_RICH_AREA_DATA);
  }

  sendGetRichStationData(this: UserMgr, stationId: number): void {
    const startId = this.RichRichareaIds[`${stationId}_1`];
    if (!startId) return;
    const endId = startId + this.RichStationDatas![startId]!.static.capacity - 1;
    const message = reg.pb.M_ID_GET_RICH_STATION_DATA;
    reg.net.sendPbMsg(message, { startId, endId }, null, message);
  }

  sendGetRichPlayerData(this: UserMgr, playerId: number): void {
    reg.net.sendPbMsg(reg.pb.M_ID_GET_RICH_PLAYER_DATA, { playerId }, reply => {
      const seats = reply.list.map(seat => this.chargeStationDataById(seat));
      if (reply.playerId === this.playerId) {
        this.richMyStationRanks = seats;
        refresh('richMyStationLay', 'updateUiInfo');
        refresh('richRankSingleLay', 'updateUiInfo');
      } else refresh('richOtherStationLay', 'setUpdateData', seats, reply.playerId);
    });
  }

  // Seats of the stations

  /** May come in several messages. */
  initRichAreaRankList(this: UserMgr, { list, isFirstMsg }: smRichAreaRankList): void {
    if (isFirstMsg || !this.richAreaRankList) this.richAreaRankList = {};
    for (const record of list) {
      const seat = this.chargeStationDataById(record);
      if (seat.stationId) place(this.richAreaRankList, seat.stationId, seat);
    }
    refresh('richRankSingleLay', 'updateUiInfo');
  }

  initRichStationPlayerNum(this: UserMgr, { rids }: smRichStationPlayerNum): void {
    const counts: Record<number, number> = {};
    this.richTakenSeats = new Set(rids);
    for (const id of this.richTakenSeats) {
      const stationId = this.RichStationDatas?.[id]?.stationId;
      if (stationId) counts[stationId] = (counts[stationId] ?? 0) + 1;
    }
    this.richStationPlayerNums = counts;
    refresh('richLay', 'updateUiInfo');
  }

  /** Hands the seats of one station to its screen. */
  getRichStationData(this: UserMgr, { startId, list }: smGetRichStationData): void {
    const stationId = this.RichStationDatas?.[startId]?.stationId;
    if (!stationId) return;
    const seats = list.map(seat => this.chargeStationDataById(seat));
    const { capacity } = reg.db.RichBattleDB[stationId]!;
    for (let id = startId; id < startId + capacity; id++) this.richTakenSeats.delete(id);
    for (const { id } of seats) this.richTakenSeats.add(id);
    refresh('richStationLay', 'setUpdateData', seats, stationId);
    this.updateRichStationPlayerNum(stationId, seats.length);
  }

  updateRichStationPlayerNum(this: UserMgr, stationId: number, count: number): void {
    if (this.richStationPlayerNums) this.richStationPlayerNums[stationId] = count;
    refresh('richLay', 'updateUiInfo');
  }

  /** Somebody took a seat, or left it. */
  updateSingleRichAreaRank(this: UserMgr, { richAreaRank }: { richAreaRank: RichAreaRankTemp }): void {
    const seat = this.chargeStationDataById(richAreaRank);
    if (seat.userId !== this.playerId) {
      this.richMyStationRanks = this.richMyStationRanks?.filter(own => own.id !== seat.id) ?? null;
    }
    if (this.richAreaRankList && seat.stationId) place(this.richAreaRankList, seat.stationId, seat);
    this.countSeat(seat);
    refresh('richStationLay', 'updateSeat', seat);
    refresh('richOtherStationLay', 'updateSeat', seat);
    refresh('richMyStationLay', 'updateUiInfo');
    refresh('richRankSingleLay', 'updateUiInfo');
  }

  private countSeat(this: UserMgr, { id, stationId, userId }: ChargedSeat): void {
    const counts = this.richStationPlayerNums;
    if (!counts || !stationId || this.richTakenSeats.has(id) === Boolean(userId)) return;
    if (userId) this.richTakenSeats.add(id);
    else this.richTakenSeats.delete(id);
    this.updateRichStationPlayerNum(stationId, num(counts[stationId]) + (userId ? 1 : -1));
  }

  /** Adds station and place to a seat that the server names by number. */
  chargeStationDataById(this: UserMgr, seat: RichAreaRankTemp): ChargedSeat {
    return { ...seat, ...this.RichStationDatas?.[seat.id] };
  }

  /** "中央大街#3" */
  getRichStationNameById(this: UserMgr, seatIndex: number | string): string {
    const seat = this.RichStationDatas?.[Number(seatIndex)];
    return seat ? `${seat.static.name}#${seat.pos}` : '';
  }

  /** Per cent. The first seat earns the most. */
  getRichStationFinanceAdd(this: UserMgr, stationId?: number, place?: number): number | undefined {
    if (!stationId || !place) return undefined;
    const station = stationId === OWN_SQUARE ? this.getSelfRichDBSetting() : reg.db.RichBattleDB[stationId];
    if (!station) return undefined;
    return (station.goldSpeed + station.goldSpeedincrement * (station.capacity - place)) / 10;
  }

  /** Finance for a fight over a seat, by the power of those who went. */
  getRichFightReward(this: UserMgr, talentIds: number[], isWon: boolean): string {
    const { arith, db } = reg;
    const [perMille, base] = db.RICHAREA_WINREWARD.split(';');
    const reward = arith.add(arith.div(arith.mul(this.getZLTalentAllAttriValue(talentIds), perMille), 1000), base);
    return arith.getNumberRemoveDian(isWon ? reward : arith.div(arith.mul(reward, db.RICHAREA_FAILREWARD), 1000));
  }

  // The own square

  initSelfRichAreaData(this: UserMgr, { list }: smSelfRichAreaData): void {
    if (list.length) this.selfRichList = Object.fromEntries(list.map(seat => [seat.seatId, seat]));
    this.updateTalentSelfRichData();
    refresh('richLay', 'updateUiInfo');
    refresh('richMyStationLay', 'updateUiInfo');
  }

  syncSelfRichAreaData(this: UserMgr, { richAreaData }: { richAreaData?: SelfRichAreaDataTemp | null }): void {
    if (richAreaData) this.selfRichList[richAreaData.seatId] = richAreaData;
    this.updateTalentSelfRichData();
    refresh('richLay', 'updateUiInfo');
    refresh('richMyStationLay', 'updateUiInfo');
    refresh('richStationLay', 'updateData');
  }

  /** Talents on the own square hold no seat of a station. */
  updateTalentSelfRichData(this: UserMgr): void {
    for (const id of Object.values(this.selfRichList).flatMap(seat => seat.talentId)) {
      const talent = this.talentList[id];
      if (talent) talent.richareaId = 0;
    }
  }

  /** The row that the own square lacks. */
  getSelfRichDBSetting(this: UserMgr): RichBattle & { count: number } {
    return {
      ID: OWN_SQUARE,
      name: '居委会',
      count: 1,
      capacity: 10,
      goldSpeed: num(reg.db.PERSONAL_RICH_AREA_GOLD_SPEED),
      goldSpeedincrement: 0,
      attriLimit: 0,
      icon: 'guangchang',
    };
  }

  isInSelfRich(this: UserMgr, talentId: number): boolean {
    return Object.values(this.selfRichList).some(seat => seat.talentId.includes(talentId));
  }

  /** The seats of the own square that somebody works on. */
  getSelfRealRichList(this: UserMgr): (SelfRichAreaDataTemp & { pos: number })[] {
    const taken = Object.values(this.selfRichList).filter(seat => seat.talentId.length);
    return taken.map(seat => ({ ...seat, pos: seat.seatId }));
  }

  // Income and reports

  /** What talents have earned on a seat, whose rate is in per cent. Only whole minutes count. */
  getSeatIncome(this: UserMgr, talentIds: number[], rate: number, seconds: number): string {
    const minutes = Math.floor(Math.max(0, seconds) / 60);
    if (!minutes) return '0';
    const factor = minutes * num(reg.db.RICHAREA_PRODUCT_PARAM) * (1 + rate / 100);
    return reg.arith.divByNum(reg.arith.mul(this.getZLTalentAllAttriValue(talentIds), factor), INCOME_DIGITS);
  }

  /** Everything was collected. */
  updateRichGetReward(this: UserMgr, { getRewardTime }: { getRewardTime: number }): void {
    for (const seat of [...(this.richMyStationRanks ?? []), ...Object.values(this.selfRichList)]) {
      seat.getRewardTime = getRewardTime;
    }
  }

  /** The ticker tells at once of an attack. */
  initRichAreaFightRecordList(this: UserMgr, { list, newRecord }: smRichAreaFightRecordList): void {
    this.initBattleNotices(list, null, battleLogType.RICH);
    this.markReports(num(newRecord) > 0);
  }

  richReportReadSuccess(this: UserMgr): void {
    this.markReports(false);
  }

  private markReports(this: UserMgr, isUnread: boolean): void {
    this.richReportNoRead = isUnread;
    refresh('consortiumSingleBattleInfo2', 'updateRed');
    refresh('richLay', 'updateRed');
    if (isUnread) refresh('commonBattleInfo2', 'updateNews');
  }
}

/** A seat has its new holder, or none. */
function place(stations: Record<number, ChargedSeat[]>, stationId: number, seat: ChargedSeat): void {
  stations[stationId] = replaced(stations[stationId] ?? [], seat, 'id', Boolean(seat.userId));
}
