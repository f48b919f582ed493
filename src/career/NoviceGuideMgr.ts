import { reportType, systemOpenId, taskStateType } from '../core/enums/home';
import { isAudit } from '../core/isAudit';
import { reg } from '../core/registry';
import type { NoviceGuide } from '../data/rows';
import { engine, type Node } from '../engine';
import { FIRST_BUILDING } from '../player/buildings';
import { promisedGold } from '../player/invest';
import { num } from '../player/values';
import { isPanelOnItsWay } from '../ui/common/tabPanels';
import { type GuideStep, parseSteps, stepType } from './guideSteps';

interface Guide {
  id: number;
  nextId: number;
  steps: GuideStep[];
}

/** Where a guide goes on after an interruption. */
interface Place {
  id: number;
  step: number;
  /** So many stood in the town when he was led there. */
  shops?: number;
}

/** What the overlay is given to show. */
export interface ShownStep extends GuideStep {
  comp: Node | null;
}

const { SYSTEM_OVERSEA_GOODS, SYSTEM_PARTY_PRIVATE, SYSTEM_TRADE_WAR } = systemOpenId;
const UNAUDITED = [SYSTEM_PARTY_PRIVATE, SYSTEM_TRADE_WAR];

const MAP = 'mainBuildLay';
const OVERLAY = 'noviceGuideLay';
/** Where the houses around the mansion stand. */
const HOUSES = '/mansionLay/';
/** What lies in there can only be pointed at while it is open. */
const DRAWER = '/leftCenterLay/';
/** What a guide showed a screen for is done when it leads out of it. */
const WAY_BACK = /\/(closeBut|guanbiBut|industryBut)$/;
/** In the first shop, once for each of its staff. */
const HIRING = /\/zhaomuBut$/;
/** Shown only in the player's own town. */
const OWN_TOWN = 'myselfUILay';

/** Where a newcomer enters his first shop to hire its staff. */
const HIRING_PLACE: Place = { id: 4, step: 2 };
/** Its second step leads to the reward of the main task. */
const CLAIM_GUIDE = 2;
const CLAIM_STEP = 1;

/** Where the town is scrolled to before a guide begins. */
const MANSION = -1;
const PLACES: Record<number, number> = { 4: FIRST_BUILDING, 8: MANSION, 9: MANSION, 19: MANSION };

/** Seconds after which a step is given up that should be possible and isn't, so that no guide stands still for ever. */
const PATIENCE = 4;

/** Milliseconds until an overlay that a weak line has lost is asked for again. */
const PAUSE = 3000;

/**
 * Leads the player by the hand. A guide is a chain of steps, and guides follow one another; the overlay shows the step
 * that is due. The player's own save knows the last step in the town, where a guide goes on after an interruption.
 */
export class NoviceGuideMgr {
  private static curGuide: Guide | null = null;
  private static curSteps: GuideStep | null = null;
  private static stepIndex = 0;
  /** The overlay has the step. */
  private static isShow = false;
  /** A step in the town was left out: so is what it would have opened. */
  private static isLeavingOut = false;
  private static waited = 0;

  static isHaveNovice(): boolean {
    return NoviceGuideMgr.curGuide !== null;
  }

  /** Starts a guide in place of the one that runs; 0 is none. */
  static addNGDataById(id: number, stepIndex = 0): void {
    const row = id && !reg.config.isEscapeNoviceGuide ? reg.db.NoviceGuidesDB[id] : null;
    if (!row?.data) return;
    reg.fun.addTouchInfoByStr1('NoviceGuide');
    NoviceGuideMgr.end();
    NoviceGuideMgr.curGuide = { ...row, nextId: nextOf(row), steps: parseSteps(id, row.data) };
    NoviceGuideMgr.stepIndex = stepIndex;
    reg.userMgr.ngId = id;
    if (id === 1) reg.ui.main?.scrollToTop(0);
    else if (PLACES[id]) reg.ui.main?.scrollToOffset(PLACES[id]);
  }

  /** Goes on where the player was led last, and says whether there was such a place. */
  static resume(): boolean {
    const { userMgr, db } = reg;
    const { guide: saved } = userMgr.getSaveUserData();
    // The reload may have lost the last of the staff, and with them the reward.
    const isUnstaffed = saved?.id === CLAIM_GUIDE && saved.step < CLAIM_STEP && !hasReward();
    const guide = isUnstaffed ? HIRING_PLACE : saved;
    // Who has no building yet can only be in the first ones: else it is the save of an earlier life.
    const first = db.NoviceGuidesDB[userMgr.firstNGId];
    if (!guide || isOutgrown(guide) || (first && ![first.id, first.nextId].includes(guide.id))) return false;
    // The line may have lost the building that the second one has him found.
    const isUnbuilt = guide.id === first?.nextId;
    NoviceGuideMgr.addNGDataById(guide.id, isUnbuilt ? 0 : guide.step);
    return NoviceGuideMgr.isHaveNovice();
  }

  static clearData(): void {
    NoviceGuideMgr.isLeavingOut = false;
    NoviceGuideMgr.end();
  }

  /** What was left out stays so in the guide that follows. */
  private static end(): void {
    NoviceGuideMgr.curGuide = null;
    reg.ui.main?.makeRoom(false);
    NoviceGuideMgr.dropStep();
  }

  /** Before each frame. */
  static updateNextStep(): void {
    const { curGuide } = NoviceGuideMgr;
    if (!curGuide) return;
    if (!NoviceGuideMgr.curSteps && !NoviceGuideMgr.isPrizeDue(curGuide)) NoviceGuideMgr.takeStep(curGuide);
    const step = NoviceGuideMgr.curSteps;
    if (step) NoviceGuideMgr.present(step);
  }

  /** On a silent line the staff is hired, and the prize for it has yet to come. */
  private static isPrizeDue({ id }: Guide): boolean {
    const isNext = id === CLAIM_GUIDE && NoviceGuideMgr.stepIndex === CLAIM_STEP;
    return isNext && !hasReward() && num(promisedGold(reg.userMgr)) > 0;
  }

  /** The overlay tells that the player has done it. */
  static removeNGData({ reportId }: GuideStep): void {
    if (NoviceGuideMgr.isShow && NoviceGuideMgr.curSteps?.reportId === reportId) NoviceGuideMgr.dropStep();
  }

  private static dropStep(): void {
    NoviceGuideMgr.curSteps = null;
    NoviceGuideMgr.isShow = false;
    NoviceGuideMgr.waited = 0;
  }

  private static takeStep(guide: Guide): void {
    const index = NoviceGuideMgr.stepIndex++;
    const step = guide.steps[index];
    if (!step) {
      NoviceGuideMgr.finish(guide);
      return;
    }
    const isInTown = step.targetLayName === MAP;
    if (isInTown) NoviceGuideMgr.isLeavingOut = guide.id === CLAIM_GUIDE && index === CLAIM_STEP && !hasReward();
    const isNeedless = step.type === stepType.UNLESS && reg.commonUi.layerIsShow(step.showTargetLayName);
    if (NoviceGuideMgr.isLeavingOut || isNeedless || isHired(guide, index)) {
      NoviceGuideMgr.takeStep(guide);
      return;
    }
    if (isInTown) remember({ id: guide.id, step: index });
    else if (WAY_BACK.test(step.compPath)) remember(nextInTown(guide, index));
    // After an interruption it is closed.
    if (step.compPath.includes(DRAWER)) reg.ui.main?.openCenter();
    NoviceGuideMgr.curSteps = step;
    report(step.reportId);
  }

  private static finish(guide: Guide): void {
    const last = guide.steps.at(-1);
    if (last) report(last.reportId + 1);
    NoviceGuideMgr.end();
    if (guide.nextId) NoviceGuideMgr.addNGDataById(guide.nextId);
    else {
      NoviceGuideMgr.isLeavingOut = false;
      remember(null);
    }
  }

  private static showAgain(): void {
    if (!reg.ui.ngLay) NoviceGuideMgr.isShow = false;
  }

  /** Shows the step while its screen is on top and its target in sight, and hides the overlay while they are not. */
  private static present(step: GuideStep): void {
    const target = targetOf(step);
    const overlay = reg.ui.ngLay;
    if (target !== undefined) {
      if (!NoviceGuideMgr.isShow) {
        reg.ui.main?.makeRoom(step.compPath.includes(HOUSES));
        if (target && step.compPath.startsWith(`${MAP}/`)) reg.ui.main?.reveal(target);
        reg.commonUi.createNoviceGuideLay({ ...step, comp: target }, () => setTimeout(NoviceGuideMgr.showAgain, PAUSE));
      }
      NoviceGuideMgr.isShow = true;
      NoviceGuideMgr.waited = 0;
      overlay?.setCovered(false);
      return;
    }
    overlay?.setCovered(true);
    // Whoever has closed what the step is about can be led on from the tab that he is on.
    const isOnHisWay = reg.commonUi.isHomeOnTop(OVERLAY) && NoviceGuideMgr.nextPossible >= 0;
    if (!isStuck(step) && !isOnHisWay) return;
    NoviceGuideMgr.waited += engine.deltaTime;
    if (NoviceGuideMgr.waited > PATIENCE) NoviceGuideMgr.giveUp();
  }

  /** The first of the later steps that can be done now, or -1. */
  private static get nextPossible(): number {
    const { curGuide, stepIndex } = NoviceGuideMgr;
    return curGuide!.steps.findIndex((step, index) => index >= stepIndex && targetOf(step) !== undefined);
  }

  /** Goes on with what can be done now, or else with the next thing in the town. */
  private static giveUp(): void {
    const { nextPossible } = NoviceGuideMgr;
    if (nextPossible >= 0) NoviceGuideMgr.stepIndex = nextPossible;
    else NoviceGuideMgr.isLeavingOut = true;
    NoviceGuideMgr.dropStep();
  }
}

const report = (id: number) => globalThis.sdk?.reportLoadAndNoviceFun(reportType.NOVICE, id);

/** The butler speaks of his bargains where they can be paid for. An audit sees neither festivals nor the trade war. */
function nextOf({ nextId }: NoviceGuide): number {
  const missing = [...(reg.config.canPay ? [] : [SYSTEM_OVERSEA_GOODS]), ...(isAudit() ? UNAUDITED : [])];
  return missing.some(system => reg.db.SystemOpenDB[system]?.guideId === nextId) ? 0 : nextId;
}

function nextInTown({ id, nextId, steps }: Guide, index: number): Place | null {
  const step = steps.findIndex(({ targetLayName }, later) => later > index && targetLayName === MAP);
  if (step >= 0) return { id, step };
  return nextId ? { id: nextId, step: 0 } : null;
}

/** Whoever has more shops by now has gone on without a guide, on another device. The first one is founded in a guide. */
const isOutgrown = ({ shops = 1 }: Place): boolean => reg.userMgr.buildCountKeyed > Math.max(shops, 1);

function remember(guide: Place | null): void {
  const { userMgr } = reg;
  userMgr.getSaveUserData().guide = guide && { ...guide, shops: userMgr.buildCountKeyed };
  userMgr.setSaveUserData();
}

/** After an interruption some of the staff are there already, and the words for each of them are said. */
function isHired({ steps }: Guide, index: number): boolean {
  const { compPath } = steps[index]!;
  if (!HIRING.test(compPath)) return false;
  const place = index - steps.findIndex(step => step.compPath === compPath);
  // The first one came with the shop.
  return (reg.userMgr.buildList[FIRST_BUILDING]?.staffCount ?? 0) > place + 1;
}

function hasReward(): boolean {
  const task = reg.userMgr.curMaskerTask;
  return !task || reg.fun.getDailyState(task) === taskStateType.CLAIMABLE;
}

const topScreen = () => reg.commonUi.getLastLayer(OVERLAY)?.name;

/** Another tab is on its way, or somebody else's town is shown. */
const isElsewhere = ({ targetLayName }: GuideStep) =>
  isPanelOnItsWay() || (targetLayName === MAP && !reg.commonUi.layerIsShow(OWN_TOWN));

/** The node to point at, null for a step without one; undefined while the step can't be shown. */
function targetOf(step: GuideStep): Node | null | undefined {
  if (topScreen() !== step.targetLayName || isElsewhere(step)) return undefined;
  if (!step.compPath) return null;
  const target = reg.commonUi.getGameRootNode()?.find(step.compPath);
  return target?.activeInTree ? target : undefined;
}

/** Nothing else is in the way, and still the target isn't there: what should have opened it has failed. */
const isStuck = (step: GuideStep) => [step.targetLayName, MAP].includes(topScreen() ?? '') && !isElsewhere(step);
