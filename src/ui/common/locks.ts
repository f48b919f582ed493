/*
 * Turns a system's table row into words about what opens it, and leads the player there. The kind
 * in `conditionValue` picks an entry of one shared table, from which both the locked panel and the
 * short tip build their sentence; only the panel uses the button's text and action. A kind without
 * an entry leaves the panel as it is and shows no tip. Showing a system that has just opened is
 * separate: it moves the town into view, closes the screens above it and then opens the next one.
 */
import { systemConditionType } from '../../core/enums/home';
import { reg } from '../../core/registry';
import type { SystemOpen } from '../../data/rows';
import { Label, type Node, RichText } from '../../engine';
import { bindUnder } from '../bind';
import { CompAction } from '../CompAction';
import { speedText } from '../features/speed';
import { askForOffer } from '../openers/business';
import { setAllLayDestroy } from './layers';
import { open } from './setups';
import { onTap } from './taps';

interface Condition {
  before: string;
  /** What stands out in green. */
  shown(value: string): string | number;
  after: string;
  /** The button that leads to where the condition can be met. */
  button: string;
  go(): void;
}

const amount = (value: string) => reg.arith.getCostStrUnitNumber(value);
/**
 * The id is looked up at the tap, not while this table is being built.
 */
const goTo = (id: 'INVEST' | 'MISSION' | 'IDENTITY') => () => void reg.fun.goToLayById(reg.enum.systemGoToId[id]);

const { GOLD_SPEED, COMPANIES, MISSION, IDENTITY, TASK } = systemConditionType;

/** What opens a system, by the kind of its condition. */
const CONDITIONS: Record<number, Condition> = {
  [GOLD_SPEED]: {
    before: '赚钱速度达到',
    shown: speedText,
    after: '',
    button: '去赚钱',
    go: () => reg.commonUi.createSecretBooksLay(),
  },
  [COMPANIES]: { before: '累计投资', shown: amount, after: '家企业', button: '去投资', go: goTo('INVEST') },
  [MISSION]: {
    before: '通关',
    // The row holds the id after the stage to be cleared: a value of 11 shows the name of stage
    // 10. A stage without data leaves the name empty.
    shown: value => reg.userMgr.getStateMissionDataByID(Number(value) - 1)?.name ?? '',
    after: '关卡，',
    button: '去通关',
    go: goTo('MISSION'),
  },
  [IDENTITY]: {
    before: '身份升到',
    shown: value => `[${reg.userMgr.getPlayerIdentityName(Number(value))}]`,
    after: '',
    button: '去升级',
    go: goTo('IDENTITY'),
  },
  [TASK]: {
    before: '完成任务',
    // Without a row for the task its bare id is shown.
    shown: value => reg.db.TaskDB[Number(value)]?.introduction ?? value,
    after: '',
    button: '去完成',
    go: () => reg.commonUi.createTaskMasterLay(),
  },
};

const WHITE = '<color=#FFFFFF>';
const GREEN = '<color=#50FF04>';

/** Fills the panel that stands in place of a locked system. */
export function goLockShowByData(panel: Node | null, row: SystemOpen | null): void {
  const condition = row && CONDITIONS[Number(row.conditionValue)];
  // An unknown kind ends here, before the lock shakes or any text changes.
  if (!panel || !condition) return;
  const lock = panel.find('lockSpf');
  if (lock) CompAction.actionShake(lock);
  const { before, after } = condition;
  const shown = condition.shown(String(row.value));
  const text = `${WHITE}<outline color=#372605 width=2>${before}${GREEN}${shown}${WHITE}${after}可解锁</c></outline>`;
  bindUnder(panel, 'descRit', RichText).text = text;
  const button = panel.find('gotoBut');
  if (!button) return;
  onTap(button, condition.go);
  bindUnder(button, 'Label', Label).text = condition.button;
}

/** Tells what opens a system. */
export function showSystemOpenTip(id: number): void {
  const row = reg.db.SystemOpenDB[id];
  const condition = row && CONDITIONS[Number(row.conditionValue)];
  if (condition)
    reg.commonUi.createShowTipInfo(`${condition.before}${condition.shown(String(row.value))}${condition.after}可解锁`);
}

/** Shows the player a system that has just opened. */
export function createSystemOpenGuide(id: number): void {
  const systems = reg.enum.systemOpenId;
  const town = reg.ui.main;
  if (id === systems.SYSTEM_MANAGER) town?.openCenter();
  const { SYSTEM_RANK, SYSTEM_FAME_HALL, SYSTEM_COLLEGE, SYSTEM_TOP_FORUM } = systems;
  if ([SYSTEM_RANK, SYSTEM_FAME_HALL, SYSTEM_COLLEGE, SYSTEM_TOP_FORUM].includes(id)) town?.scrollToTop(0);
  if ([systems.SYSTEM_VEHICLESHOW, systems.SYSTEM_OVERSEA_GOODS].includes(id)) town?.scrollToOffset(-1);
  // Has to come before the opening below: it also gives up screens asked for earlier that still
  // load, so one requested before this call would be dropped with them.
  setAllLayDestroy();
  if (id === systems.SYSTEM_OVERSEA_GOODS) askForOffer();
  else open('XSYD_xingongnengLay', 'newSystemOpenLay', 'NewSystemOpenLay', screen => screen.setData(id));
}
