/*
 * Fills one row of a ranking board from the record of a player or a union. `fillRanked` tells them
 * apart by `unionId`, shows the layout for one, hides the other, and writes only the texts of the
 * one shown. Both layouts are switched on each call, so a cell can change from one kind to the
 * other.
 */
import { unionTitle } from '../core/names';
import { reg } from '../core/registry';
import { Label, Node, Sprite } from '../engine';
import type { CrossRankRow, RankRow } from '../player/ranks';
import { bindUnder } from '../ui/bind';
import { getIndetityTotalName, updateCityInfoByCityName } from '../ui/features/identity';
import { townOf } from '../ui/features/servers';
import { showHead } from '../ui/widgets/heads';
import { showStanding } from '../ui/widgets/showStanding';
import { write } from '../ui/write';

/** A player, or a union, on any board. */
export type Ranked = RankRow & CrossRankRow;

export const levelByExp = (exp?: number | null): number => reg.userMgr.getUnionLvByExp(exp);

export const identityOf = ({ titleId, titleName }: Pick<Ranked, 'titleId' | 'titleName'>): string =>
  getIndetityTotalName(titleId, titleName);

/** Somebody on a board, or a whole union. */
export function fillRanked(cell: Node, row: Ranked, place: number, value: string, isCross: boolean): void {
  // Loose on purpose: null and undefined both mean a player, while an id of 0 would still be a
  // union.
  const isUnion = row.unionId != null;
  // Only a player's row can be marked as one's own, whatever `playerId` a union's record has.
  showStanding(cell, place, !isUnion && row.playerId === reg.userMgr.playerId);
  bindUnder(cell, 'lay1', Node).active = !isUnion;
  bindUnder(cell, 'lay2', Node).active = isUnion;
  write(cell, { lunLab: value });
  if (isUnion) {
    const level = levelByExp(row.exp);
    // A level without a row in the table shows room for 0.
    const room = reg.db.getDbDataBySearch(reg.db.Union, { Lv: level })?.MaxPeopleNum ?? 0;
    write(cell, {
      unionNameLab: `${unionTitle(row.unionName)}(${townOf(row.serverId)})`,
      masterLab: `会长:${row.masterName ?? ''}`,
      renshuLab: `人数(${row.currentPeopleCount ?? 0}/${room}人)`,
      earningsLab: `总赚速：${reg.arith.getCostStrUnitNumber(row.totalEarnMoney ?? 0)}`,
    });
    return;
  }
  showHead(bindUnder(cell, 'headSpr', Sprite), row.headUrl ?? null);
  const city = bindUnder(cell, 'city', Node);
  updateCityInfoByCityName(city, row.city);
  // Between towns the name brings its own, and there is no room for both.
  if (isCross) city.active = false;
  // Set in both cases, or a reused cell would keep the size of its last row. The smaller size
  // makes room for the town in brackets.
  bindUnder(cell, 'nichengLab', Label).fontSize = isCross ? 22 : 28;
  write(cell, {
    nichengLab: `${row.playerName}${isCross ? `(${townOf(row.serverId)})` : ''}`,
    chenghaoLab: `【${identityOf(row)}】`,
    unionLab: row.unionName ? unionTitle(row.unionName) : '',
  });
}
