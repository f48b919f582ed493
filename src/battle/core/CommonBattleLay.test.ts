/*
 * Runs made-up fights through the battle screen and checks which screens, texts and match data are
 * left afterwards. The fights come from fightAmongOurselves, and play and blow swap in duels where
 * a test needs exact numbers. Game time moves by pass, so a test that waits for the result steps
 * through the playback inside eventually until reg.ui.commonBattleResultLay is valid. Leaving that
 * result is what closes the battle behind it. The last test opens a result without a battle.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { eventually } from '../../../tests/eventually';
import { battleResultType, battleType } from '../../core/enums/rivals';
import { reg } from '../../core/registry';
import { engine } from '../../engine';
import type { ConsortiumTemp, FinanceFightDetailTemp } from '../../net/records';
import type { Fight } from '../../ui/openers/battles';
import { closeScreen, lose, openScreen, pass, see, soon, stands, tap, texts } from '../../ui/testing';
import { fightAmongOurselves } from './testing';

afterEach(closeScreen);

/**
 * Stands for a talent id that neither the player's list nor the talent table knows.
 */
const NOBODY = 599_999;

/**
 * By default the first talent of each side meet: the own one falls from 1000 to 400, the rival
 * from 600 to -5, which is below zero on purpose. Both sides need at least one talent.
 */
const blow = (fight: Fight, fields: Partial<FinanceFightDetailTemp> = {}): FinanceFightDetailTemp => ({
  selfTalentId: fight.talentIds[0]!,
  selfMaxHp: 1000,
  selfEndHp: 400,
  enemyTalentId: fight.enemyTalents[0]!.talentId,
  enemyMaxHp: 600,
  enemyEndHp: -5,
  ...fields,
});
/**
 * Gives each duel a message of its own after a leading one with an empty list. The battle flattens
 * the messages, so the empty one must add no duel.
 */
const play = (duels: (fight: Fight) => FinanceFightDetailTemp[]) => (fight: Fight) => ({
  ...fight,
  fightMsgs: [{ list: [] }, ...duels(fight).map(duel => ({ list: [duel] }))],
});

/**
 * Each entry bends an ordinary fight into an odd one. In the 60 rounds the rival ends with his
 * full 600 each time, so nobody falls and the record has to run out by itself.
 */
const RECORDS: [string, (fight: Fight) => Fight][] = [
  ['without fighters', fight => ({ ...fight, fightMsgs: [], talentIds: [], enemyTalents: [] })],
  ['of one hit', play(fight => [blow(fight)])],
  ['of 60 rounds', play(fight => Array.from({ length: 60 }, () => blow(fight, { selfEndHp: 999, enemyEndHp: 600 })))],
  [
    'of unknown talents',
    play(fight => [blow(fight, { enemyTalentId: NOBODY }), blow(fight, { selfTalentId: NOBODY })]),
  ],
  [
    'of a talent without a row and a vehicle that nobody knows',
    fight => ({
      ...play(() => [blow(fight, { enemyTalentId: NOBODY })])(fight),
      enemyTalents: [{ ...fight.enemyTalents[0]!, talentId: NOBODY }],
      enemyVehicleList: [{ ...fight.enemyVehicleList[0]!, talentId: NOBODY, typeId: 1 }],
    }),
  ],
];

test.each(RECORDS)('a record %s reaches its result', async (_, odd) => {
  await openScreen(() => reg.commonUi.createBattleLay(odd(fightAmongOurselves(3, 3))));
  await eventually(() => {
    // 300 frames of 0.1 make 30 seconds of play for each attempt, and eventually repeats them
    // until the result is there.
    for (let frame = 0; frame < 300; frame++) pass(0.1);
    expect(reg.ui.commonBattleResultLay?.valid).toBe(true);
  });
});

// The first own talent ends at -4 and is shown with 0, while the rival keeps 4. In the second duel
// the own talent loses 1000 - 600 = 400, but the rival can lose no more than the 4 he had left,
// though his record says 1004 and -600.
test('whoever wins keeps what the fight has left him, were it a hair', async () => {
  const narrow = play(fight => [
    blow(fight, { selfEndHp: -4, enemyMaxHp: 1004, enemyEndHp: 4 }),
    // Taunts cost more than the blow.
    blow(fight, { selfTalentId: fight.talentIds[1]!, selfEndHp: 600, enemyMaxHp: 1004, enemyEndHp: -600 }),
  ]);
  await openScreen(() => reg.commonUi.createBattleLay(narrow(fightAmongOurselves(2, 2))));
  await soon(() => expect(texts()).toEqual(expect.arrayContaining(['能力：4', '能力：0'])));
  await soon(() => expect(texts()).toEqual(expect.arrayContaining(['-400', '-4'])));
  await soon(() => expect(texts()).toEqual(expect.arrayContaining(['能力：600', '能力：0'])));
});

test('a skipped battle ends at once, and the screens behind its result go however that is left', async () => {
  const weekCardEndTime = reg.time.getServerTime() + 86_400;
  await openScreen(() => reg.commonUi.createBattleLay(fightAmongOurselves()), { player: { weekCardEndTime } });
  tap('tiaoguoBut');
  await eventually(() => expect(reg.ui.commonBattleResultLay?.valid).toBe(true));
  pass(60);
  // Destroys the result without its button, so the battle can go only through the result's
  // onDestroy.
  reg.commonUi.getLastLayer()?.destroy();
  pass(0.1);
  expect(reg.ui.commonBattleLay).toBeUndefined();
});

test('a battle whose result a weak line has lost ends all the same', async () => {
  const weekCardEndTime = reg.time.getServerTime() + 86_400;
  const find = lose('COMMON_battleResultLay');
  await openScreen(() => reg.commonUi.createBattleLay(fightAmongOurselves()), { player: { weekCardEndTime } });
  tap('tiaoguoBut');
  await soon(() => expect(reg.ui.commonBattleLay).toBeUndefined());
  find();
});

test('a battle that other news closes leaves neither match nor music behind', async () => {
  // The battle holds the match before and after the fight. The new score of 7 must stay out of
  // userMgr while the fight is shown and arrive once the battle is destroyed.
  const consortium = { score: 7, enemyUserId: 0 } as ConsortiumTemp;
  await openScreen(() => {
    const before = { score: 0, enemyUserId: 1 } as ConsortiumTemp;
    reg.userMgr.consortium = before;
    reg.commonUi.createBattleLay({ ...fightAmongOurselves(), before, consortium });
  });
  expect(reg.userMgr.consortium?.score).not.toBe(7);
  const playBGM = vi.fn();
  // The real audioMgr stays behind as the prototype, so everything but these two members still
  // works.
  reg.audioMgr = Object.create(reg.audioMgr, { playBGM: { value: playBGM }, SOUND_PATH_BGM1: { value: 'town' } });
  reg.commonUi.setAllLayDestroy();
  pass(0.1);
  expect(reg.userMgr.consortium).toEqual(consortium);
  expect(playBGM).toHaveBeenCalledExactlyOnceWith('town');
});

test('whoever leaves the town from a battle hears nothing more of it', async () => {
  await openScreen(() => reg.commonUi.createBattleLay(fightAmongOurselves()));
  const playBGM = vi.fn();
  reg.audioMgr = Object.create(reg.audioMgr, { playBGM: { value: playBGM } });
  // Destroys the whole scene instead of the layers, and here no town music may start.
  engine.scene.destroy();
  pass(0.1);
  expect(playBGM).not.toHaveBeenCalled();
});

test('without a week card nobody skips, and whoever buys one meanwhile is no longer told to', async () => {
  const player = { identityId: 0 };
  const { tips } = await openScreen(() => reg.commonUi.createBattleLay(fightAmongOurselves()), { player });
  // Either text counts as being told, so both must be gone for false.
  const isTold = () => texts().some(text => text.includes('购买周卡') || text.includes('解锁8倍速'));
  expect(isTold()).toBe(true);
  tap('tiaoguoBut');
  await stands('privilegeTipsLay');
  expect(reg.ui.commonBattleResultLay).toBeUndefined();
  expect(tips).toEqual([]);
  reg.commonUi.nodeOf('privilegeTipsLay')?.destroy();
  reg.userMgr.weekCardEndTime = reg.time.getServerTime() + 86_400;
  // The hint has to notice the new card while the battle stays open.
  pass(1.1);
  expect(isTold()).toBe(false);
});

test('a battle ends while somebody reads how to skip one: only its result is left', async () => {
  await openScreen(() => reg.commonUi.createBattleLay(fightAmongOurselves(1, 1)));
  tap('tiaoguoBut');
  await stands('privilegeTipsLay');
  await eventually(() => {
    for (let frame = 0; frame < 300; frame++) pass(0.1);
    expect(reg.ui.commonBattleResultLay?.valid).toBe(true);
  });
  expect(reg.commonUi.nodeOf('privilegeTipsLay')).toBeFalsy();
});

test('whoever reaches for a button of the battle just as it ends reads its result', async () => {
  await openScreen(() => reg.commonUi.createBattleLay(fightAmongOurselves(1, 1)));
  // Taken while the battle is still on top, since the taps below go to this same button after the
  // result has covered it.
  const skip = see('tiaoguoBut');
  await eventually(() => {
    // Stops at the first frame with a result, so that no time passes before the tap.
    for (let frame = 0; frame < 300 && !reg.ui.commonBattleResultLay; frame++) pass(0.1);
    expect(reg.ui.commonBattleResultLay?.valid).toBe(true);
  });
  // A tap this early is spared by the result; half a second later the same tap closes it.
  tap(skip);
  expect(reg.ui.commonBattleResultLay?.valid).toBe(true);
  pass(0.5);
  tap(skip);
  expect(reg.ui.commonBattleResultLay).toBeUndefined();
});

test('the scene of a result reaches the upper edge of the window when the phone is turned upright', async () => {
  const { width, height } = engine.frameSize();
  engine.resize(800, 360);
  await openScreen(() =>
    reg.commonUi.createBattleResultLay({ state: battleType.CONSORTIUM, resultType: battleResultType.WIN }),
  );
  await stands('commonBattleResultLay');
  const scene = see('sceneLay');
  expect(scene.y).toBeLessThan(0);
  engine.resize(360, 800);
  pass(0.1);
  // With no spare height the component computes a negative zero, which toBe(0) would refuse.
  expect(scene.y).toBeCloseTo(0);
  engine.resize(width, height);
});
