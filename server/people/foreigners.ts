import { reg } from '../../src/core/registry';
import type { UnionFightTalentTemp } from '../../src/net/records';
import { anyOf, between } from './whims';

/** Unions of other servers, made up when one of the town's own has to meet somebody. */

const UNIONS = '北风 灯塔 盐湖 摆渡人 十三街 山外山 大篷车 银杏 远航 老火车'.split(' ');
const FROM = '北岸 山口 雾港 石桥 松林 沙洲 盐湖 渡口 南坡 风车'.split(' ');
const TRADES = '铁匠 船工 琴师 账房 鼓手 药师 瓦匠 花农 厨娘 信使'.split(' ');

/** So much stronger or weaker than their opponents they are, all together and each for himself. */
const [FORM, TALENT] = [0.15, 0.4];
const about = (spread: number) => between(1 - spread, 1 + spread);

export const foreignUnion = (): string => anyOf(UNIONS)!;

/** Talents who are a match for such a line-up. `books` are what some of them have read. */
export function inventRivals(own: UnionFightTalentTemp[], books: number[]): UnionFightTalentTemp[] {
  const { TalentDB, VehicleDB } = reg.db;
  const [talentIds, cars] = [Object.keys(TalentDB).map(Number), Object.keys(VehicleDB).map(Number)];
  const form = about(FORM);
  const first = Math.floor(between(0, FROM.length));
  return own.map(({ maxHp, position, talentStar }, index) => ({
    playerName: `${FROM[(first + Math.floor(index / TRADES.length)) % FROM.length]}${TRADES[index % TRADES.length]}`,
    position,
    talentId: anyOf(talentIds)!,
    talentStar,
    vehicleTypeId: anyOf(cars)!,
    vehicleLv: 0,
    itemType: anyOf(books)!,
    maxHp: Math.max(1, Math.floor(maxHp * form * about(TALENT))),
  }));
}
