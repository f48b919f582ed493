/*
 * Plays through the building screens by tapping nodes and texts and reading what is shown, with a
 * player record on the server's side to check against. Tests that open a screen register its
 * closing first, so it is cleaned up even if an expectation fails. Answers arrive with a delay,
 * which is why most steps wait for a state or a screen before the next tap.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { ErJiFingerDB, NoviceGuidesDB } from '../../assets/tables/guides';
import { refusals } from '../../server/refusals';
import { textOf } from '../../tests/sight';
import { reg, type Screens } from '../core/registry';
import { engine } from '../engine';
import { FIRST_BUILDING } from '../player/buildings';
import { promisedGold } from '../player/invest';
import { appear, closeScreen, openScreen, read, see, soon, stands, tap } from '../ui/testing';
import prefab from './BuildingLay.prefab';

const SCREEN = 'BuildingLay';
/**
 * The first is a building's id, the second the identity given to the player in the test of hiring
 * ten at once.
 */
const [BARBER, TEN_AT_ONCE] = [200600, 12];

test('the guides point at buttons that are there', () => {
  const screen = engine.instantiate(prefab);
  const steps = Object.values(NoviceGuidesDB).flatMap(({ data }) => data.split('&'));
  const hints = Object.values(ErJiFingerDB).map(({ compPath }) => compPath);
  // Steps are parted by "&" and their paths by "^". Only paths into this screen are kept, and the
  // search below drops the prefix: "BuildingLay/zhaomuBut" is looked up as "zhaomuBut".
  const paths = [...steps, ...hints].flatMap(text => text.split('^')).filter(path => path.startsWith(`${SCREEN}/`));
  // Without this the test would also pass when no path was found at all, as the list of missing
  // ones would be empty too.
  expect(paths.length).toBeGreaterThan(0);
  expect(paths.filter(path => !screen.find(path.slice(SCREEN.length + 1)))).toEqual([]);
});

test('a grey button says what is still missing', async () => {
  onTestFinished(closeScreen);
  const plot = { buildingId: BARBER, staffCount: 0, level: 1, talentIds: [] };
  const { tips } = await openScreen(() => reg.commonUi.createBuildLay(plot), { plots: 1 });
  tap('jianzaoBut');
  expect(tips).toEqual([expect.stringContaining('产金速度达到')]);
});

test('nobody is sold bricks for a building that still lacks staff', async () => {
  onTestFinished(closeScreen);
  const open = () => reg.commonUi.createBuildLay(Object.values(reg.userMgr.buildList)[0]);
  const { player, tips } = await openScreen(open, { plots: 1, player: { items: [] } });
  // Written to both the player record and the client's state, so the two agree on a staff of one.
  // Such a direct write tells no screen, hence the redraw by hand.
  player.buildings[0]!.staffCount = reg.userMgr.buildList[player.buildings[0]!.buildingId]!.staffCount = 1;
  reg.ui.buildingLay!.updateUiShow();
  tap('shengjiBut');
  await soon(() => expect(tips.join()).toContain('员工数量不足'));
  // The player has no items either, so both things are lacking; the missing staff must be named
  // and the offer of items must not open.
  expect(reg.commonUi.nodeOf('itemNotEnoughPropLay')).toBeFalsy();
});

test('a building is put up, staffed and raised, and gets its talents', async () => {
  onTestFinished(closeScreen);
  // The first time the list has no such building and the empty plot is used; later calls open the
  // real record. The plot may be declared below, since it is read only when this runs.
  const open = () => reg.commonUi.createBuildLay(reg.userMgr.buildList[BARBER] ?? plot);
  const plot = { buildingId: BARBER, staffCount: 0, level: 1, talentIds: [] };
  const { game, player, tips } = await openScreen(open, { plots: 5, player: { gold: '100000000' } });
  // With five plots already there, the new building is at index 5.
  const until = (state: object) => soon(() => expect(player.buildings[5]).toMatchObject(state));
  tap('jianzaoBut');
  await until({ staffCount: 1 });
  await gone('buildingLay');

  open();
  await appear('zhaomuBut');
  // One came with the building, so nine more make the ten that are expected below.
  for (let i = 0; i < 9; i++) tap('zhaomuBut');
  // The last of them is still on his way.
  tap('shengjiBut');
  await until({ staffCount: 10, level: 2 });
  await appear('buildUpdateLay');
  tap('confirmBut');
  await gone('buildUpdateLay');

  tap('人才派遣');
  tap('pinqingBut');
  await appear('郝推销');
  // The building screen is only hidden while talents are chosen, so its node must still exist.
  expect(reg.commonUi.nodeOf('buildingLay')?.active).toBe(false);
  tap('郝推销');
  tap('confirmBut');
  await until({ talentIds: [500006] });
  await gone('buildEmpoyTalentLay');
  expect(reg.commonUi.nodeOf('buildingLay')?.active).toBe(true);

  tap('pinqingBut');
  await appear('recallBut');
  // Lets the recall be refused, to see that the choice outlives it.
  game.faults.plan('M_ID_BUILD_CONSTITUTE', { refuse: refusals.busy });
  tap('recallBut');
  await soon(() => expect(tips).toHaveLength(1));
  // Whom the player still sees chosen is still sent.
  tap('confirmBut');
  await gone('buildEmpoyTalentLay');
  // Still the one tip from the refusal: the choice kept on screen equals who is hired, so
  // confirming just closes it.
  expect(tips).toHaveLength(1);
  tap('pinqingBut');
  await appear('recallBut');
  tap(see('slots').children[0]!);
  expect(textOf(see('bonusRit'))).toContain('0 → 2');
  // The choice on screen is empty by now, yet the building still has its talent, so the recall is
  // a real change and must be sent.
  tap('recallBut');
  await until({ talentIds: [] });
});

test('a new level is seen to bring something, however little', async () => {
  onTestFinished(closeScreen);
  await openScreen(() => {
    // Makes level 4 earn 104000000 and level 5 earn 105000000, a difference that too coarse a unit
    // could swallow.
    vi.spyOn(reg.userMgr, 'getSingleBuildGoldSpeed').mockImplementation((_, level) => `${100 + level!}000000`);
    reg.commonUi.createBuildUpdateLay({ ...reg.userMgr.buildList[FIRST_BUILDING]!, level: 5 });
  });
  expect([textOf(see('oldSpeedLab')), textOf(see('newSpeedLab'))]).toEqual(['10400.0万', '10500.0万']);
});

test('whoever looks up what a building earns just after hiring reads of the new staff', async () => {
  onTestFinished(closeScreen);
  await openScreen(() => reg.commonUi.createBuildLay(reg.userMgr.buildList[FIRST_BUILDING]), { plots: 3 });
  tap('zhaomuBut');
  // Read right after the tap, without waiting for the server; the details must come to show this
  // same number.
  const staff = textOf(see('staffLab'));
  tap('detailBut');
  await stands('buildingDetailLay');
  await read(staff);
});

test('the price of ten hires at once is what they take', async () => {
  onTestFinished(closeScreen);
  const open = () => reg.commonUi.createBuildLay(reg.userMgr.buildList[FIRST_BUILDING]);
  await openScreen(open, { player: { identityId: TEN_AT_ONCE } });
  const price = () => textOf(see('staffPriceLab'));
  const forOne = price();
  tap('selectLianTog');
  const forTen = price();
  expect(forTen).not.toBe(forOne);
  tap('zhaomuBut');
  // The gold promised for hires on their way is put into the same format as the price label, so
  // the two texts can be compared.
  expect(reg.arith.getCostStrUnitNumber(promisedGold(reg.userMgr))).toBe(forTen);
});

/**
 * Waits until the registry has dropped the screen, which being hidden does not do. Comparing a
 * boolean keeps a failure from printing the whole component.
 */
const gone = (screen: keyof Screens) => soon(() => expect(reg.ui[screen] === undefined).toBe(true));
