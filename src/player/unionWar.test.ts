/*
 * Runs fightUnionWar on small made-up teams and compares the hit points left after each duel, and
 * who wins, with results worked out by hand. The table of cases relies on the built-in effects of
 * the books, and the last test puts its own numbers into the tables. Both build their teams with
 * the same helper, in the order in which the talents fight.
 */
import { expect, test } from 'vitest';
import { itemIdType } from '../core/enums/goods';
import type { UnionFightTalentTemp } from '../net/records';
import { player } from './testing';
import { fightUnionWar } from './unionWar';

const {
  UNION_FIGHT_RAGE_CARD: RAGE,
  UNION_FIGHT_TAUNT_CARD: TAUNT,
  UNION_FIGHT_WINNING_CARD: STREAK,
  UNION_FIGHT_LURK_CARD: LURK,
} = itemIdType;

/** Hit points, or these with a book. */
type Sent = number | [maxHp: number, book: number];

const team = (sent: Sent[]): UnionFightTalentTemp[] =>
  sent.map((one, index) => {
    // A bare number gets itemType 0, which stands for no book.
    const [maxHp, itemType] = typeof one === 'number' ? [one, 0] : one;
    const talent = { playerName: `第${index + 1}位`, position: 4, talentId: 500001 + index, talentStar: 1 };
    return { ...talent, vehicleTypeId: 0, vehicleLv: null, itemType, maxHp };
  });

const weak = (count: number) => Array<Sent>(count).fill(10);

// Each pair in ends is one duel, own side first. With the usual taunt of 30 per cent, a rival's
// 100 counts as 70, so 100 keeps 30, and those 30 then fall to the next 70, which keeps 40.
test.each<[string, Sent[], Sent[], ends: [own: number, rival: number][], isWon: boolean]>([
  [
    'the winner goes on with what is left',
    [900, 500],
    [600, 700],
    [
      [300, 0],
      [0, 400],
      [100, 0],
    ],
    true,
  ],
  ['equals fall both, and the last of them wins for the union', [500], [500], [[0, 0]], true],
  ['nobody comes', [], [500], [], false],
  [
    'rage counts four times, for one duel',
    [[100, RAGE], 50],
    [150, 60],
    [
      [250, 0],
      [0, 10],
    ],
    false,
  ],
  [
    'rage that was in vain is over, too',
    [[100, RAGE], 50],
    [450],
    [
      [0, 50],
      [0, 0],
    ],
    true,
  ],
  [
    'taunts reach whoever comes',
    [[100, TAUNT]],
    [100, 100, 100],
    [
      [30, 0],
      [0, 40],
    ],
    false,
  ],
  ['five in a row are enough', [100, 5], weak(6), [90, 80, 70, 60, 50, 0].map(own => [own, own ? 0 : 5]), false],
  [
    'a book allows five more',
    [[200, STREAK]],
    weak(11),
    Array.from({ length: 10 }, (_, i) => [190 - 10 * i, 0]),
    false,
  ],
  ['lurking changes no duel', [[100, LURK]], [40], [[60, 0]], true],
])('%s', (_, own, rivals, ends, isWon) => {
  // Without rows for the books, effectOf falls back to USUAL.
  player({ tables: { GoodsDB: {} } });
  const battle = fightUnionWar(team(own), team(rivals));
  expect(battle.duels.map(({ selfTalent, otherTalent }) => [selfTalent.endHp, otherTalent.endHp])).toEqual(ends);
  expect(battle.isWon).toBe(isWon);
});

test('the tables say what a book does and how long a streak may be', () => {
  const tables = { GoodsDB: { [RAGE]: { param1: 50 }, [TAUNT]: { param1: 10 }, [STREAK]: { param1: 1 } } };
  player({ tables, params: { UNION_WAR_MAX_WIN_TIMES: '1' } });
  const [first] = fightUnionWar(team([[101, RAGE]]), team([[100, TAUNT]])).duels;
  // 101 × 1.5 for rage × 0.9 under the taunt is 136.35, and the fraction is dropped.
  expect([first?.selfTalent.maxHp, first?.otherTalent.maxHp]).toEqual([136, 100]);
  // One win allowed plus one from the book makes two duels, so the third rival is never fought.
  expect(fightUnionWar(team([[100, STREAK]]), team(weak(3))).duels).toHaveLength(2);
});
