/*
 * Checks the wheel and the luck pool against their odds tables by drawing many times from a fixed
 * seed, and the gauge by following luckValue through the draws. Both statistical tests collect the
 * entries that stray too far and expect none, so a failure shows which ones are off.
 */
import { expect, test } from 'vitest';
import '../world';
import { FROM_LUCK_POOL, talentId } from '../../assets/tables/joining';
import { reg } from '../../src/core/registry';
import { odds, seed } from '../draws';
import { newTalent } from '../roster';
import { drawPrizes, spin } from './lotteries';

const DRAWS = 100_000;

const tally = (results: string[]) => {
  const counts = new Map<string, number>();
  for (const result of results) counts.set(result, (counts.get(result) ?? 0) + 1);
  return counts;
};

/** So far off chance alone leads once in millions of runs. */
const isNear = (count: number, share: number, draws = DRAWS) =>
  Math.abs(count - draws * share) <= 5 * Math.sqrt(draws * share * (1 - share)) + 1;

test('the wheel keeps to the odds of its table', () => {
  seed(25);
  const counts = tally(Array.from({ length: DRAWS }, spin));
  const rates = reg.db.LuckyWheel[1]!.rate.split(';').map(pair => pair.split('='));
  expect(rates.filter(([rate, weight]) => !isNear(counts.get(rate!) ?? 0, Number(weight) / 100))).toEqual([]);
});

test('the pool keeps to its odds, apart from what a full gauge gives', () => {
  seed(25);
  const prizes = reg.db.TURN_TABLE_WEIGHT.split(';');
  for (const hasTalent of [false, true]) {
    const player = { luckValue: 0, talents: hasTalent ? [newTalent(talentId(FROM_LUCK_POOL))] : [] };
    const drawn: string[] = [];
    const sure: string[] = [];
    while (drawn.length < DRAWS) {
      // Read before the draw, which resets a full gauge. Sure prizes are kept apart because they
      // would distort the shares.
      const isSure = player.luckValue >= Number(reg.db.TURN_TABLE_FULLSTAR);
      (isSure ? sure : drawn).push(drawPrizes(player, 1));
      if (isSure) expect(player.luckValue).toBe(0);
    }
    const counts = tally(drawn);
    // Whoever employs the talent can't draw it again, so its weight of 5 drops out and the others
    // share 995.
    const total = hasTalent ? 995 : 1000;
    const wrong = odds.luckPool.filter(([place, weight]) => {
      const share = hasTalent && place === 4 ? 0 : weight / total;
      return !isNear(counts.get(prizes[place - 1]!) ?? 0, share);
    });
    expect(wrong).toEqual([]);
    expect(new Set(sure)).toEqual(new Set([prizes[hasTalent ? 9 : 3]]));
  }
});

test('ten draws hold the talent once at most, and count each draw', () => {
  seed(1);
  const player = { luckValue: 95, talents: [] };
  const prizes = drawPrizes(player, 10).split(';');
  // From 95, five draws fill the gauge to 100, the sixth is sure and empties it, and the last four
  // bring it to 4.
  expect(prizes[5]).toBe(`${talentId(FROM_LUCK_POOL)}=1`);
  expect(prizes.filter(prize => prize.startsWith('500'))).toHaveLength(1);
  expect(player.luckValue).toBe(4);
});
