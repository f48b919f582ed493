/*
 * Plays the guides for newcomers and newly opened features from end to end, touching where the
 * finger points. An engine hook moves the guide on with each update, and follow lets time pass in
 * small steps and touches until the guide is over or a wanted point is reached. The tests then
 * look at the player's record, the screen on top or the steps that were shown. Several of them
 * disturb the guide on purpose, with a refused request, a silent line, a closed page or a new
 * login, and expect it to find its way on.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { refusals } from '../../server/refusals';
import { eventually } from '../../tests/eventually';
import { find } from '../../tests/sight';
import { CommonTime } from '../core/CommonTime';
import { systemOpenId } from '../core/enums/home';
import { reg } from '../core/registry';
import { engine, Node } from '../engine';
import type { buildingTemp } from '../net/records';
import { bindUnder } from '../ui/bind';
import { loopLookFingerLayer } from '../ui/common/fingers';
import { ResMgr } from '../ui/ResMgr';
import { appear, closeScreen, openScreen, pass, soon, tap } from '../ui/testing';
import { type GuideStep, parseSteps } from './guideSteps';
import { NoviceGuideMgr } from './NoviceGuideMgr';

// Registered once for all tests of the file. Without these two calls neither the step nor the
// finger would move on as time passes.
engine.onBeforeUpdate(() => {
  NoviceGuideMgr.updateNextStep();
  loopLookFingerLayer();
});
afterEach(closeScreen);
// Some tests set page variables such as isAudit, which would otherwise last into the next test.
afterEach(() => reg.pageVars.initPageVars());

/** Touches only where the finger points, or anywhere while somebody talks, until nobody leads him any more, or so far. */
const follow = (isFar = () => !NoviceGuideMgr.isHaveNovice()) =>
  eventually(() => {
    // Little by little, since screens take their time to load.
    pass(0.05);
    // Asked before touching, so a guide that has reached the wanted point is left exactly there.
    // It is asked again after the touch, and the error makes eventually try another round.
    if (isFar()) return;
    const overlay = reg.ui.ngLay?.node;
    if (overlay?.activeInTree) {
      const finger = bindUnder(overlay, 'fingerLay', Node);
      // While somebody talks there is no finger, and a touch on the overlay itself moves the talk
      // on.
      const place = finger.active ? finger.worldPosition : overlay.worldPosition;
      engine.touch('touchstart', place);
      pass(0.1);
      engine.touch('touchend', place);
    }
    if (!isFar()) throw new Error(`the guide stands still over ${reg.commonUi.getLastLayer()?.name}`);
  });

test('a newcomer is led from his first tap to his first own decision', async () => {
  const { player } = await openScreen(() => {}, { plots: 0 });
  await follow();
  // The last hire may reach the record a little after the guide has ended, hence the waiting.
  await soon(() => expect(player.buildings[0]?.staffCount).toBeGreaterThanOrEqual(5));
  expect(player.claimed.length).toBeGreaterThan(0);
});

test('a newcomer of whom all neighbours speak badly can build the second shop, to which he is led next', async () => {
  const { player } = await openScreen(() => {}, { plots: 0, player: { heartNum: -10, gold: '5000' } });
  await follow();
  await soon(() => expect(player.buildings[0]?.staffCount).toBe(5));
  // The guide is over by now, so the page of the second shop is opened by hand.
  reg.commonUi.createBuildLay({ buildingId: 200200, staffCount: 0, level: 1, talentIds: [] });
  await appear('jianzaoBut');
  tap('jianzaoBut');
  await soon(() => expect(player.buildings).toHaveLength(2));
});

test('the finger stands on its button as soon as both are seen', async () => {
  await openScreen(() => {}, { plots: 0 });
  // Stops in the first round that finds both, before anything is touched, so a finger that arrived
  // late would be caught.
  await follow(() => Boolean(find('jianzaoBut') && reg.ui.ngLay?.node.activeInTree));
  expect(find('fingerLay')!.worldPosition.y).toBeCloseTo(find('jianzaoBut')!.worldPosition.y);
});

test('a newcomer whose line is bad at first is led as soon as it is better', async () => {
  const load = ResMgr.loadPre;
  // Only the first load of the guide's overlay fails. The mock then removes itself, and later
  // loads take the real path; all other prefabs load as usual throughout.
  const loading = vi.spyOn(ResMgr, 'loadPre').mockImplementation((path, show, failed) => {
    if (path !== 'prefabs/COMMON_yindaoLay') load(path, show, failed);
    else {
      failed?.(null);
      loading.mockRestore();
    }
  });
  await openScreen(() => {}, { plots: 0 });
  await soon(() => expect(reg.ui.ngLay).toBeDefined(), 0.05);
});

/** As after the next login. */
function comeBack(buildList: buildingTemp[]): void {
  reg.commonUi.setAllLayDestroy();
  reg.userMgr.initBuildListByMsg({ buildList });
}

test('a newcomer whose line has lost his first shop is led there again', async () => {
  const { game, player } = await openScreen(() => {}, { plots: 0 });
  // The refusal holds for one request: the next attempt to unlock the shop goes through.
  game.faults.plan('M_ID_UNLOCK_BUILD', { refuse: refusals.notNow });
  // The saved guide already stands at step 2 while the player owns no building. Resuming from that
  // step alone would skip the shop, so the buildings have to count as well.
  await follow(() => reg.userMgr.getSaveUserData().guide?.step === 2);
  expect(player.buildings).toEqual([]);

  comeBack([]);
  expect(NoviceGuideMgr.resume()).toBe(true);
  await follow();
  await soon(() => expect(player.buildings[0]?.staffCount).toBeGreaterThanOrEqual(5));
});

test('a newcomer who was refused his first shop and tries again later still hires his staff', async () => {
  const { game, player } = await openScreen(() => {}, { plots: 0 });
  game.faults.plan('M_ID_UNLOCK_BUILD', { refuse: refusals.notNow });
  await follow(() => reg.userMgr.getSaveUserData().guide?.step === 2);
  // He reads why.
  for (let seconds = 0; seconds < 6; seconds++) pass(1);
  // This tap is the player's own, without the finger. The guide has to pick him up again from
  // there.
  tap('jianzaoBut');
  await follow();
  await soon(() => expect(player.buildings[0]?.staffCount).toBeGreaterThanOrEqual(5));
});

test('a newcomer whose line is silent as he earns his first prize is still led to it', async () => {
  const { player } = await openScreen(() => {}, { plots: 0 });
  await follow(() => player.buildings.length > 0);
  // The getter is replaced while the guide is on its way, so the line counts as silent before the
  // prize is reached.
  const silence = vi.spyOn(reg.net, 'isSilent', 'get').mockReturnValue(true);
  await follow(() => reg.userMgr.ngId === 2);
  // A real timer, which runs out while follow is already trying. The guide has to wait through the
  // silence and not give up.
  setTimeout(() => silence.mockRestore(), 2000);
  await follow();
  expect(player.claimed.length).toBeGreaterThan(0);
});

test('a newcomer who was interrupted hires only those who are still missing', async () => {
  const { player } = await openScreen(() => {}, { plots: 0 });
  await follow(() => player.buildings.length > 0);
  // With 3 of 5 hired, only two are missing. A guide that hired a full round again would end above
  // 5.
  player.buildings[0]!.staffCount = 3;

  comeBack(player.buildings);
  expect(NoviceGuideMgr.resume()).toBe(true);
  await follow();
  await soon(() => expect(player.buildings[0]?.staffCount).toBe(5));
});

test('a newcomer whose last hire was lost as he left the page hires again, and is led to his first prize', async () => {
  const { player } = await openScreen(() => {}, { plots: 0 });
  await follow(() => player.buildings.length > 0);
  player.buildings[0]!.staffCount = 4;

  comeBack(player.buildings);
  // The save is ahead of the staff: it stands at guide 2, although only 4 of 5 are hired. The
  // missing hire has to come first, and the prize after it.
  reg.userMgr.getSaveUserData().guide = { id: 2, step: 0, shops: 1 };
  expect(NoviceGuideMgr.resume()).toBe(true);
  await follow();
  await soon(() => expect(player.claimed).toHaveLength(1));
});

// The screen below opens with 4 plots. Saves made at 1 or 3 shops are behind that and are not
// resumed; the one made at 4 still fits and is.
test.each([
  [{ id: 4, step: 2, shops: 1 }, false],
  [{ id: 5, step: 0, shops: 3 }, false],
  [{ id: 5, step: 0, shops: 4 }, true],
])('whoever has gone on without a guide, on another device, is not taken back to it: %o', async (guide, isLed) => {
  await openScreen(() => reg.commonUi.createPlayerInfoLay(), { plots: 4 });
  reg.userMgr.getSaveUserData().guide = guide;
  expect(NoviceGuideMgr.resume()).toBe(isLed);
  // The last case leaves a guide running, which must not reach into the next test.
  NoviceGuideMgr.clearData();
});

test('the first talent is met and trained', async () => {
  const { player } = await openScreen(() => NoviceGuideMgr.addNGDataById(5), {
    plots: 3,
    player: { talentExp: '100000' },
  });
  const levels = () => player.talents.reduce((sum, { level }) => sum + level, 0);
  const before = levels();
  // Stops right after the training, with the rest of the guide still to come.
  await follow(() => levels() > before);
  pass(0.1);
  // Who is interrupted now is not led there again: he has spent what it took.
  expect(NoviceGuideMgr.resume()).toBe(false);
  await follow();
  // Exactly one level more: the remaining steps must not train a second time.
  expect(levels()).toBe(before + 1);
  expect(reg.commonUi.getLastLayer()?.name).toBe('mainBuildLay');
});

test('whoever has closed the page that he was led to is led on from where he is', async () => {
  await openScreen(() => NoviceGuideMgr.addNGDataById(5), { plots: 3 });
  await follow(() => reg.commonUi.layerIsShow('talentUpdateLay'));
  // The page is taken away while the guide is pointing into it. Were the guide to wait for it,
  // follow would never finish.
  reg.ui.talentUpdateLay!.node.destroy();
  await follow();
  expect(reg.commonUi.getLastLayer()?.name).toBe('mainBuildLay');
});

test('whoever swipes through his town just as a feature opens sees the house that he is led to', async () => {
  const swipe = (y: number) => engine.touch('touchmove', { x: 375, y });
  await openScreen(() => {
    // The finger goes down and moves before the feature opens and is lifted only afterwards, so
    // the news arrives in the middle of a swipe.
    engine.touch('touchstart', { x: 375, y: 300 });
    swipe(350);
    reg.commonUi.createSystemOpenGuide(systemOpenId.SYSTEM_RANK);
  });
  swipe(1200);
  engine.touch('touchend', { x: 375, y: 1200 });
  // The server clock is put 3 seconds ahead before the tap that lays the news aside.
  CommonTime.setServerTime(CommonTime.getServerTime() + 3);
  tap('click');
  await soon(() => expect(reg.ui.ngLay?.node.activeInTree).toBe(true));
  // A finger within the height of the window means that the town has been moved to where the house
  // is seen, whatever the swipe did.
  expect(find('fingerLay')!.worldPosition.y).toBeLessThan(reg.commonUi.getGameWinSize().height);
  await follow();
});

test('whoever lays the last words aside with a double tap opens nothing beneath them', async () => {
  await openScreen(() => NoviceGuideMgr.addNGDataById(guideOf(systemOpenId.SYSTEM_PARTY_PRIVATE)));
  const butler = find('guanliBut')!;
  const opens = vi.fn();
  // Listens on the button that lies under the overlay, to learn which touches get through.
  butler.on('click', opens);
  const touch = () => {
    engine.touch('touchstart', butler.worldPosition);
    pass(0.1);
    engine.touch('touchend', butler.worldPosition);
  };
  await soon(() => expect(reg.ui.ngLay?.node.activeInTree).toBe(true));
  pass(0.5);
  touch();
  expect(reg.ui.ngLay!.node.active).toBe(false);
  // The second touch follows at once on the same spot and must not get through, although the
  // overlay is already hidden. The third comes half a second later and does open the button, which
  // proves that the spot was right.
  touch();
  expect(opens).not.toHaveBeenCalled();
  pass(0.5);
  touch();
  expect(opens).toHaveBeenCalledOnce();
});

test('whoever was interrupted is led on to what lies in the drawer', async () => {
  await openScreen(() => NoviceGuideMgr.addNGDataById(guideOf(systemOpenId.SYSTEM_MANAGER)));
  await follow(() => reg.commonUi.getLastLayer()?.name === 'StaffGMLay');
  // Goes on from the manager's page to the end of the guide, and fails if it stands still there.
  await follow();
});

test.each([
  ['bargains where his channel takes no money for them', 'CONSORTIUM', () => (reg.config.canPay = false)],
  ['ships in an audit, which sees none', 'TOP_FORUM', () => reg.pageVars.importPageVars({ isAudit: 1 })],
  ['festivals in an audit, which sees none', 'MANAGER', () => reg.pageVars.importPageVars({ isAudit: 1 })],
])('the butler promises no %s', async (_, name, restrict) => {
  const guide = guideOf(systemOpenId[`SYSTEM_${name}` as keyof typeof systemOpenId]);
  await openScreen(() => {
    // The restriction has to be in place before the guide starts, since it decides what follows.
    restrict();
    NoviceGuideMgr.addNGDataById(guide);
  });
  await follow();
  // Had a further guide been started, ngId would name that one instead.
  expect(reg.userMgr.ngId).toBe(guide);
});

/** In the order in which they open: a task that asks for each, and the screen to which it leads. */
test.each([
  ['TALENT', '第一位人才', 'talentUpdateLay'],
  ['DAILY', '今日事，今日毕', 'renwuLay'],
  ['MISSION', '走出家门', 'missionLay'],
  ['INVEST', '让钱去上班', 'investLay'],
  ['RANK', '见贤思齐', 'rankingLay'],
  ['COOPERATION', '三人行', 'investLay'],
  ['VEHICLE', '拧紧螺丝', 'vehicleUpdateLay'],
  ['UNION', '组团发财', 'unionCreateLay'],
  ['CONSORTIUM', '以商会友', 'consortiumLay'],
  ['RICH', '富豪席位', 'richLay'],
  // The butler shows the mansion while he has nothing to offer.
  ['OVERSEA_GOODS', '管家有话说', 'mansionUpdateLay'],
  ['CONSORTIUM_BOSS', '试炼之路', 'consortiumLay'],
  ['COLLEGE', '活到老，学到老', 'collegeLay'],
  ['FAME_HALL', '站在巨人面前', 'famousLay'],
  ['VEHICLESHOW', '心动座驾', 'vehicleShowLay'],
  ['TOP_FORUM', '高朋满座', 'topForumLay'],
  ['TRADE_WAR', '海上来信', 'tradeWarHomeLay'],
  ['MANAGER', '聘请经理', 'StaffGMLay'],
])('%s has a guide that can be followed to its end, and the task "%s" leads to it', async (name, title, screen) => {
  const system = systemOpenId[`SYSTEM_${name}` as keyof typeof systemOpenId];
  const shown: string[] = [];
  await openScreen(() => {
    const { createNoviceGuideLay, createSystemOpenGuide } = reg.commonUi;
    // Notes what each step points at and then calls the real function, so the list keeps the order
    // in which the steps appeared.
    reg.commonUi.createNoviceGuideLay = step => {
      shown.push((step as GuideStep).compPath);
      createNoviceGuideLay(step);
    };
    // A guide that follows another one is started directly; the others come through the news of
    // their feature, as in the game.
    if (isNamedByAnother(guideOf(system))) reg.ngm.addNGDataById(guideOf(system));
    else createSystemOpenGuide(system);
  });
  if (reg.ui.newSystemOpenLay) {
    CommonTime.setServerTime(CommonTime.getServerTime() + 3);
    tap('click');
  }
  await follow();
  // Compares the whole list, so a step that is left out, repeated or out of order fails, also in
  // the guides that follow by nextId.
  expect(shown).toEqual(stepsOf(guideOf(system)).map(({ compPath }) => compPath));
  await reaches('mainBuildLay');

  const task = Object.values(reg.db.TaskDB).find(row => row.title === title)!;
  reg.fun.goToLayById(task.goToScene, reg.db.AchievmentConditionDB[task.taskId]!.param1);
  await reaches(screen);
});

const guideOf = (system: number) => reg.db.SystemOpenDB[system]!.guideId;
/** What opens without a word is shown after something else. */
const isNamedByAnother = (guide: number) => Object.values(reg.db.NoviceGuidesDB).some(({ nextId }) => nextId === guide);

/** Those of the guides that follow it as well. */
function stepsOf(guideId: number): GuideStep[] {
  // An id without a row ends the recursion, so the chain of nextId must not lead back to itself.
  const guide = reg.db.NoviceGuidesDB[guideId];
  return guide ? [...parseSteps(guideId, guide.data), ...stepsOf(guide.nextId)] : [];
}

/** Waits for that screen. Where only a finger in the town points at the way in, he touches that. */
const reaches = (screen: string) =>
  soon(() => {
    // The name is read before the tap, so a round that touches the finger still fails. The new
    // screen is found in a later one.
    const top = reg.commonUi.getLastLayer()?.name;
    if (top !== screen && top === 'mainBuildLay' && find('fingerLay')) tap('fingerLay');
    expect(top).toBe(screen);
  });

test.each([
  ['a new feature', () => reg.commonUi.createSystemOpenGuide(systemOpenId.SYSTEM_RANK)],
  ['a new identity', () => reg.commonUi.createIdentityUpdateCompleteLay(3)],
])('the news of %s goes by a tap anywhere, also beside the town of a wide window', async (_, open) => {
  const { width, height } = engine.visibleSize();
  await openScreen(() => {
    // Twice as wide as high leaves room beside the town, and the touch at x = 100 falls there.
    engine.resize(2 * height, height);
    open();
  });
  // Kept before the touch, because afterwards another layer may be on top.
  const news = reg.commonUi.getLastLayer();
  CommonTime.setServerTime(CommonTime.getServerTime() + 3);
  pass(1);
  const beside = { x: 100, y: height / 2 };
  engine.touch('touchstart', beside);
  engine.touch('touchend', beside);
  // The size is put back before the check, so a failure does not leave the wide window to later
  // tests.
  engine.resize(width, height);
  expect(news?.valid).toBe(false);
});
