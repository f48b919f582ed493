import { reg } from '../../core/registry';
import type { SystemOpen } from '../../data/rows';
import { Label, type Node, RichText } from '../../engine';
import { bindUnder } from '../bind';
import { CompAction } from '../CompAction';
import { home } from '../services';
import { setAllLayDestroy } from './layers';
import { open, openPlain } from './setups';
import { onTap } from './taps';
import { createShowTipInfo } from './tips';

interface Condition {
  /** Texts before and after the value. */
  before: string;
  after: string;
  value(value: string): string | number;
  /** The button that leads to where the condition can be met. */
  button: string;
  go(): void;
}

const amount = (value: string) => reg.arith.getCostStrUnitNumber(value);
const goTo = (id: 'INVEST' | 'MISSION' | 'IDENTITY') => () => void reg.fun.goToLayById(reg.enum.systemGoToId[id]);

/** What opens a system, by the kind of its condition. */
const CONDITIONS: Record<number, Condition> = {
  1: {
    before: '赚钱速度达到',
    after: '金/秒',
    value: amount,
    button: '去赚钱',
    go: () => openPlain('shoufumijiLay', 'secretBooksLay'),
  },
  2: { before: '累计投资', after: '家企业', value: amount, button: '去投资', go: goTo('INVEST') },
  3: {
    before: '通关',
    after: '关卡，',
    value: value => reg.userMgr.getStateMissionDataByID(Number(value) - 1)?.name ?? '',
    button: '去通关',
    go: goTo('MISSION'),
  },
  5: {
    before: '身份升到[',
    after: ']',
    value: value => reg.userMgr.getPlayerIdentityName(Number(value)),
    button: '去升级',
    go: goTo('IDENTITY'),
  },
  6: {
    before: '完成任务',
    after: '',
    value: value => reg.db.TaskDB[Number(value)]?.introduction ?? value,
    button: '去完成',
    go: () => openPlain('RW_zhuxianrenwuLay', 'taskMaster'),
  },
};

const WHITE = '<color=#FFFFFF>';
const GREEN = '<color=#50FF04>';

/** What stands in green: for a speed its unit too, for an identity not the brackets. */
function richCondition({ conditionValue, value }: SystemOpen): string {
  const condition = CONDITIONS[Number(conditionValue)]!;
  const isSpeed = Number(conditionValue) === 1;
  const [green, white] = isSpeed ? [condition.after, ''] : ['', condition.after];
  const shown = `${condition.value(String(value))}${green}`;
  return `${WHITE}<outline color=#372605 width=2>${condition.before}${GREEN}${shown}${WHITE}${white}可解锁</c></outline>`;
}

/** Fills the panel that stands in place of a locked system. */
export function goLockShowByData(panel: Node | null, row: SystemOpen | null): void {
  const condition = row && CONDITIONS[Number(row.conditionValue)];
  if (!panel || !condition) return;
  const lock = panel.find('lockSpf');
  if (lock) CompAction.actionShake(lock);
  bindUnder(panel, 'descRit', RichText).text = richCondition(row);
  const button = panel.find('gotoBut');
  if (!button) return;
  onTap(button, condition.go);
  bindUnder(button, 'Label', Label).text = condition.button;
}

/** Tells what opens a system. */
export function showSystemOpenTip(id: number): void {
  const row = reg.db.SystemOpenDB[id];
  const condition = row && CONDITIONS[Number(row.conditionValue)];
  if (condition) createShowTipInfo(`${condition.before}${condition.value(String(row.value))}${condition.after}可解锁`);
}

/** Shows the player a system that has just opened. */
export function createSystemOpenGuide(id: number): void {
  const systems = reg.enum.systemOpenId;
  const town = home();
  if (id === systems.SYSTEM_MANAGER) town?.openCenter();
  const { SYSTEM_RANK, SYSTEM_FAME_HALL, SYSTEM_COLLEGE, SYSTEM_TOP_FORUM } = systems;
  if ([SYSTEM_RANK, SYSTEM_FAME_HALL, SYSTEM_COLLEGE, SYSTEM_TOP_FORUM].includes(id)) town?.scrollToTop(0);
  if ([systems.SYSTEM_VEHICLESHOW, systems.SYSTEM_OVERSEA_GOODS].includes(id)) town?.scrollToOffset(-1);
  setAllLayDestroy();
  if (id === systems.SYSTEM_OVERSEA_GOODS) askForOffer();
  else open('XSYD_xingongnengLay', 'newSystemOpenLay', 'NewSystemOpenLay', screen => screen.setData(id));
}

/** The butler's offer is asked for first, since it may be another one by now. */
export function askForOffer(): void {
  if (!reg.config.canPay) return;
  const message = reg.pb.M_ID_VIEW_NEW_RANDOMGIFT;
  reg.net.sendPbMsg(
    message,
    {},
    reply => {
      if (reply.ret !== reg.data.RET_SUCCESS) return;
      Object.assign(reg.userMgr.haitaoModel, {
        showEndTs: reply.showEndTs,
        shopId: reply.shopId,
        status: reply.status,
      });
      openPlain('HT_haitaoLay', 'haitaoLay');
      home()?.updateHaitaoState();
    },
    message,
  );
}
