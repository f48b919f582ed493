/*
 * Tests the two halves of a team fight: the duels themselves, and the calls of talents that change
 * their strength beforehand. Calls are worked out first and then handed to the function that turns
 * talents into fighters.
 */
import { expect, test } from 'vitest';
import { callersOf, fightersOf } from './calls';
import { fightOut } from './duels';
import { player, talentRecord } from './testing';

const team = (...hps: number[]) => hps.map((hp, index) => ({ id: index + 1, hp }));

// In the first row 900 - 600 leaves 300, then 300 - 700 leaves -400, and the second of the own
// team wins with 500 - 400 = 100. A negative end is what the rival has left.
test.each([
  ['the stronger one keeps what is left', [900, 500], [600, 700], [300, -400, 100], { felled: 2, lost: 1 }],
  ['equals fall both', [500, 100], [500, 300], [0, -200], { felled: 1, lost: 2 }],
  ['nobody comes', [], [500], [], { felled: 0, lost: 0 }],
])('%s', (_, own, rivals, ends, score) => {
  const outcome = fightOut(team(...own), team(...rivals));
  expect(outcome).toMatchObject(score);
  expect(outcome.duels.map(duel => duel.selfEndHp)).toEqual(ends);
});

test('talents lift the spirits of their own and scare the others, but never talk to themselves', () => {
  const [ATHLETE, STAR] = [1, 2];
  const me = player({
    tables: {
      TalentDB: {
        1: { Id: 1, type: ATHLETE, skill1: 10 },
        2: { Id: 2, type: ATHLETE, skill1: 20 },
        3: { Id: 3, type: STAR, skill1: 30 },
      },
      TalentSkillDB: {
        10: { id: 10, name: '热身操', type: 3, effectType: 2, param2: ATHLETE, param3: 10, param4: 5, isCanUpdate: 1 },
        20: { id: 20, name: '抢镜头', type: 4, effectType: 2, param2: STAR, param3: 30, param4: 0, isCanUpdate: 1 },
        30: { id: 30, name: '安可', type: 3, effectType: 2, param2: STAR, param3: 50, param4: 0, isCanUpdate: 1 },
      },
    },
    params: { TALENT_ATTRIBUTE: '0' },
  });
  const list = [1, 2, 3].map(talentId => talentRecord({ talentId, apt: 100, lvs: [2] }));
  me.initSyncTalentList({ list });
  const [athlete, rival, star] = [1, 2, 3].map(id => me.talentList[id]!) as [never, never, never];
  const own = callersOf(me, [athlete, rival], [star]);
  expect(own).toEqual([
    { talentId: 1, calls: [{ name: '热身操', isCheer: true, percent: 15, targets: [1, 2] }] },
    { talentId: 2, calls: [{ name: '抢镜头', isCheer: false, percent: 30, targets: [3] }] },
  ]);
  // The star's cheer would reach only himself, so it is dropped; the athlete's above keeps its
  // caller among the targets because another shares it.
  expect(callersOf(me, [star], [athlete])).toEqual([]);
  // Percentages add up: 100 + 15 + 20 = 135. The cheer also passed in as the rivals' call adds
  // nothing.
  expect(fightersOf(me, [athlete], own, own, 20)).toEqual([{ id: 1, hp: 135 }]);
  expect(fightersOf(me, [star], [], own)).toEqual([{ id: 3, hp: 70 }]);
});
