import { reg } from '../../core/registry';
import type { RichAreaRankTemp } from '../../net/records';
import { numberSeats } from '../../player/seats';

const NAMES = ['苏半夏', '江百川', '周慕言', '顾知行', '温以宁', '程野', '裴景', '陆沉'];
const [CHAIR, OWN] = [4, 5];

/** What the player state knows of the rich area: of five chairs one is free, and here and there he sits himself. */
export function openArea() {
  const { db, time, userMgr } = reg;
  const { seats, numbers } = numberSeats(db.RichBattleDB);
  Object.assign(userMgr, { RichStationDatas: seats, RichRichareaIds: numbers, finance: '864000' });
  const now = time.getServerTime();
  const held = (id: number): RichAreaRankTemp => ({
    id,
    userId: id === OWN ? userMgr.playerId : 10_400_000 + (id % NAMES.length),
    headUrl: id === OWN ? userMgr.headUrl : String(3 + 4 * (id % NAMES.length)),
    nickname: id === OWN ? userMgr.playerName : NAMES[id % NAMES.length]!,
    totalAttribute: Math.round(4e6 / (id + 4)),
    getRewardTime: now - 4000 - 700 * (id % 9),
    unionName: id % 3 ? '晨曦' : null,
  });
  const taken = Object.keys(seats).map(Number);
  return { held: taken.filter(id => id % CHAIR).map(held), seatOf: held, now };
}
