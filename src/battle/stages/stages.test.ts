/*
 * Plays the campaign through its screens, with taps and a driven clock. `openMap` starts a player
 * with a chosen number of waves won and hands back his record on the other side of the line, so
 * that `player` can be compared with what the client keeps in `reg.userMgr`. `pass` moves the
 * clock, while `eventually` and `soon` try again until an awaited state is there. Five waves make
 * a stage, so `WAVES * n + k` waves won means that stage n + 1 is on with k waves behind him.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { eventually } from '../../../tests/eventually';
import { systemOpenId } from '../../core/enums/home';
import { battleResultType, battleType } from '../../core/enums/rivals';
import { reg } from '../../core/registry';
import { ResMgr } from '../../ui/ResMgr';
import {
  appear,
  closeScreen,
  holdBack,
  loaded,
  lose,
  openScreen,
  pass,
  see,
  soon,
  stands,
  tap,
  texts,
} from '../../ui/testing';
import { heldAndNeeded } from '../../ui/widgets/prices';

afterEach(closeScreen);

const { SYSTEM_RICH } = systemOpenId;
const MISSIONS = 1017;
const WAVES = 5;
const RICH = '900000000000000';

/** The map, for somebody who has won so many waves. */
async function openMap(won: number, gold = RICH) {
  // Without a title nobody is offered his gift of the day, which would lie over the map.
  const player = { missionPassId: 1 + won, gold, identityId: 0 };
  const played = await openScreen(() => reg.fun.goToLayById(MISSIONS), { player });
  await stands('missionLay');
  return played;
}

/** Both sides come in, talk, and fight it out. */
async function negotiate(): Promise<void> {
  await appear('pkBut');
  tap('pkBut');
  await result();
}

const result = () =>
  eventually(() => {
    // Small steps instead of one long one, so that what one frame starts can go on in the next.
    // Each try plays 50 × 0.1 = 5 seconds.
    for (let frame = 0; frame < 50; frame++) pass(0.1);
    expect(reg.commonUi.nodeOf('commonBattleResultLay')).toBeTruthy();
  });

/** What both sides believe that the player has. */
const agree = (player: { gold: string }) =>
  eventually(() => expect(Number(reg.userMgr.gold) / Number(player.gold)).toBeCloseTo(1, 5));

test('a wave is won and paid, and the last one clears its stage for good', async () => {
  // Eight waves won: the second stage has three behind it, so its fourth is next and the counter
  // reads 4/5.
  const { player } = await openMap(WAVES * 2 - 2);
  const cards = () => player.items.find(({ itemType }) => itemType === 310002)?.num ?? 0;
  const before = cards();
  tap('mission2');
  await stands('missionBattleLay');
  expect(texts()).toContain('4/5');
  const cost = reg.userMgr.getCurMissionCostValue();
  expect(Number(cost)).toBeGreaterThan(0);
  reg.userMgr.gateSpeed = 8;
  await negotiate();
  expect(reg.ui.missionBattleLay!['ui'].jinLab2.text).toBe('市场占有率：100%');
  // The record started at 1 + 8 = 9, and one win makes it 10.
  expect(player.missionPassId).toBe(WAVES * 2);
  expect(cards()).toBeGreaterThan(before);
  await agree(player);
  tap('titleSpr');
  await appear('pkBut');
  expect(texts()).toContain('5/5');
  // What clashed there is gone with the rival.
  expect(() => see('fightSpi')).toThrow();
  // Read before the last wave, because clearing the stage is what raises it.
  const speed = reg.userMgr.goldSpeed;
  await negotiate();
  expect(texts().join()).toContain('赚钱速度+');
  await soon(() => expect(Number(reg.userMgr.goldSpeed)).toBeGreaterThan(Number(speed)));
  // The car that this stage unlocks is revealed, and the way leads back to the map.
  tap('titleSpr');
  await stands('missionBattlePassRewardLay');
  expect(player.missionPassId).toBe(WAVES * 2 + 1);
  // `MissionDB` is keyed by a stage's first wave: 5 + 1 = 6 begins the second stage.
  expect(reg.userMgr.isMissionPassed(reg.db.MissionDB[WAVES + 1]!)).toBe(true);
});

test('the story of a stage is told before its prize is revealed', async () => {
  // Four waves won, so that a single fight clears the first stage.
  await openMap(WAVES - 1);
  reg.config.isOpenStory = true;
  tap('mission1');
  await stands('missionBattleLay');
  // Set before the fight, since a spy doesn't see calls made earlier.
  const fetching = vi.spyOn(ResMgr, 'loadPre');
  await negotiate();
  // It comes while he reads the result: until it stands there, the map beneath would take the next tap.
  expect(fetching).toHaveBeenCalledWith('prefabs/StoryLay', expect.anything());
  await loaded('StoryLay');
  tap('titleSpr');
  pass(0.1);
  see('skipBut');
  // The prize has to wait here; only skipping the story brings it.
  expect(reg.ui.missionBattlePassRewardLay).toBeUndefined();
  tap('skipBut');
  await stands('missionBattlePassRewardLay');
});

test('what opens with a stage is celebrated after its story', async () => {
  // 29 waves won: the sixth stage lacks only its last one.
  const { player } = await openMap(WAVES * 6 - 1);
  player.systemOpenId &= ~(1 << SYSTEM_RICH);
  // The client holds its own copy. If the bit stayed set there, the system would count as open
  // before the stage is won.
  reg.userMgr.systemOpenId = player.systemOpenId;
  reg.config.isOpenStory = true;
  // Keeps the story from arriving until `arrive` is called, so that the celebration is ready first
  // and has the chance to push ahead.
  const arrive = holdBack('StoryLay');
  tap('mission6');
  await stands('missionBattleLay');
  await negotiate();
  tap('titleSpr');
  await eventually(() => expect(reg.userMgr.getSaveUserData().openings).toContain(SYSTEM_RICH));
  await loaded('XSYD_xingongnengLay');
  pass(3);
  // The celebration is loaded and three seconds have gone by, so only the story that is still to
  // come can be holding it back.
  expect(reg.ui.newSystemOpenLay).toBeUndefined();
  arrive();
  await appear('skipBut');
  tap('skipBut');
  await stands('newSystemOpenLay');
});

test('whoever has too little gold takes a part of the market and comes back for the rest', async () => {
  // A hundred waves are twenty stages, or three chapters of six and two stages more, so the next
  // one stands third on its road.
  const { player } = await openMap(WAVES * 20, '500000000');
  tap('mission3');
  await stands('missionBattleLay');
  await appear('pkBut');
  tap('pkBut');
  pass(0.5);
  // The question comes only before some fights, so it is answered where it stands and passed over
  // otherwise.
  if (reg.commonUi.nodeOf('dialog')) tap('rightBut');
  await result();
  // The wave isn't won, so the number stays at 101. What was taken of the market is kept in
  // `missionRemoveBlood`, alike on both sides.
  expect(player.missionPassId).toBe(WAVES * 20 + 1);
  expect(Number(player.missionRemoveBlood)).toBeGreaterThan(0);
  expect(reg.userMgr.missionRemoveBlood).toBe(player.missionRemoveBlood);
  // All of it is gone but what came in since.
  await eventually(() => expect(Number(reg.userMgr.gold)).toBeLessThan(60 * Number(player.goldSpeed)));
});

test('in automatic mode wave follows wave until one costs too much', async () => {
  // Here a wave costs more than comes in while the test runs.
  const won = WAVES * 19;
  const { player } = await openMap(won);
  tap('mission2');
  await stands('missionBattleLay');
  await appear('pkBut');
  // Gold for three and a half fights at the present cost, set on both sides at once. The count
  // starts at won + 1, so the check for more than won + 2 asks for at least two wins.
  player.gold = reg.userMgr.gold = reg.arith.mul(reg.userMgr.getCurMissionCostValue(), 3.5);
  tap('自  动');
  // `see` throws while the button is missing, so this plays on, two seconds a try, until the
  // question is there.
  await eventually(() => {
    for (let frame = 0; frame < 20; frame++) pass(0.1);
    see('leftBut');
  });
  // Kept to show that turning the question down begins no further fight.
  const { missionPassId } = player;
  expect(missionPassId).toBeGreaterThan(won + 2);
  tap('leftBut');
  expect(reg.userMgr.gateAuto).toBe(false);
  await appear('closeBut');
  see('pkBut');
  expect(player.missionPassId).toBe(missionPassId);
});

test('whoever turns automatic mode on in mid-fight is asked about the next wave alone', async () => {
  const won = WAVES * 19;
  const { player } = await openMap(won);
  tap('mission2');
  await stands('missionBattleLay');
  await appear('pkBut');
  // Enough for one wave.
  player.gold = reg.userMgr.gold = reg.arith.mul(reg.userMgr.getCurMissionCostValue(), 1.5);
  tap('pkBut');
  // From won + 1 to won + 2 is one wave. The client knows of its win while the fight is still
  // being shown, and in that moment the mode is turned on.
  await eventually(() => expect(reg.userMgr.missionPassId).toBe(won + 2));
  // A double tap neither calls it off again nor slows it down.
  for (const button of ['自  动', '速度X1'].map(see)) {
    tap(button);
    tap(button);
  }
  expect(reg.userMgr.gateAuto).toBe(true);
  see('速度X8');
  await eventually(() => {
    for (let frame = 0; frame < 20; frame++) pass(0.1);
    see('leftBut');
  });
  // Still the one win: the next wave was asked about but not begun.
  expect(player.missionPassId).toBe(won + 2);
});

test('a result that goes by itself leaves what lies beneath to the finger at once', async () => {
  await openMap(WAVES);
  // Loaded beforehand, because the result is expected to stand in the very step that creates it.
  await loaded('COMMON_battleResultLay');
  const { MISSION: state } = battleType;
  // The second time the finger has been there before.
  for (const _ of [1, 2]) {
    reg.commonUi.createBattleResultLay({ state, resultType: battleResultType.WIN, isAuto: true, maxIndex: 1 });
    expect(reg.ui.commonBattleResultLay?.valid).toBe(true);
    pass(0.1);
    expect(reg.ui.commonBattleResultLay).toBeUndefined();
    tap('mission2');
    await stands('missionBattleLay');
    // Taken away by hand, so that the second round starts from the map again.
    reg.ui.missionBattleLay!.node.destroy();
    pass(0.5);
  }
});

test('automatic mode outlasts a line that is silent for as long as its answer may still come', async () => {
  const won = WAVES * 19;
  const { game, player } = await openMap(won);
  tap('mission2');
  await stands('missionBattleLay');
  await appear('pkBut');
  const line = game.online(player.playerId)!['socket'];
  // Paused, not closed: the client still counts as connected but gets no answer.
  line.pause();
  tap('自  动');
  pass(20);
  expect(reg.userMgr.gateAuto).toBe(true);
  line.resume();
  await soon(() => expect(player.missionPassId).toBeGreaterThan(won + 2), 2);
});

test('a stage is left after its last wave, also when a weak line has lost what it unlocks', async () => {
  // Nine waves won, so that one fight ends the second stage.
  await openMap(WAVES * 2 - 1);
  const find = lose('GK_guankajiesuoLay');
  tap('mission2');
  await stands('missionBattleLay');
  await appear('pkBut');
  tap('自  动');
  await result();
  await soon(() => expect(reg.ui.missionBattleLay).toBeUndefined(), 1);
  // Gives back what `lose` took away, so that later tests have it again.
  find();
});

test.each([false, true])(
  'a stage goes on where an earlier fight tells its result late (still loads: %s)',
  async isLate => {
    await openMap(WAVES * 2);
    tap('mission3');
    await stands('missionBattleLay');
    await appear('pkBut');
    // Both orders are tried: the result's screen either comes only with `arrive`, after the fight
    // has run, or is loaded before the fight begins.
    const arrive = isLate ? holdBack('COMMON_battleResultLay') : () => {};
    if (!isLate) await loaded('COMMON_battleResultLay');
    tap('pkBut');
    // The result of another kind of battle, told while this fight is under way.
    reg.commonUi.createBattleResultLay({ state: battleType.RICH, resultType: battleResultType.LOST });
    await eventually(() => expect(reg.userMgr.missionPassId).toBe(WAVES * 2 + 2));
    pass(10);
    arrive();
    await stands('commonBattleResultLay');
    tap('titleSpr');
    await appear('pkBut');
    // Ten waves were won before and one now, so the second wave of the third stage is next.
    expect(texts()).toContain('2/5');
  },
);

test('whoever has lost for want of gold reads how much it takes, and goes back to his rival once he has it', async () => {
  await openMap(WAVES * 20, '5');
  tap('mission3');
  await stands('missionBattleLay');
  await negotiate();
  pass(1);
  tap('goldBut');
  const cost = reg.userMgr.getCurMissionCostValue();
  // The second of the pair is the amount needed, written just as the panel writes it.
  await soon(() => expect(texts().join()).toContain(` / ${heldAndNeeded(reg.userMgr.gold, cost, 3)[1]}`));
  reg.commonUi.nodeOf('itemNotEnoughPropLay')?.destroy();
  // Only the client's copy is raised. No fight is sent after this, so the other side need not
  // know.
  reg.userMgr.gold = RICH;
  pass(1);
  tap('goldBut');
  await appear('pkBut');
});

test.each([false, true])('whoever has lost is sent to his garage only if he can enter it (%s)', async isOpen => {
  await openMap(0);
  // A number with this one bit set, so the two runs differ in the garage alone.
  reg.userMgr.systemOpenId = isOpen ? String(2 ** reg.enum.systemOpenId.SYSTEM_VEHICLE) : '0';
  reg.commonUi.createBattleResultLay({ state: battleType.MISSION, resultType: battleResultType.LOST });
  await stands('commonBattleResultLay');
  expect(texts()).toContain('去提升');
  expect(texts().includes('去车库')).toBe(isOpen);
});

test('a refused fight gives the button back and ends the automatic mode', async () => {
  const { game, player } = await openMap(WAVES * 3);
  tap('mission4');
  await stands('missionBattleLay');
  await appear('pkBut');
  // Planned before the tap, so that the first fight the automatic mode asks for is the one
  // refused.
  game.faults.plan('M_ID_MISSION_BATTLE', { refuse: 5 });
  tap('自  动');
  await soon(() => expect(reg.userMgr.gateAuto).toBe(false), 0.3);
  see('pkBut');
  see('closeBut');
  // Still 16, as at the start: a refused fight wins nothing.
  expect(player.missionPassId).toBe(WAVES * 3 + 1);
});
