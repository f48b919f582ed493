import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import { isDone } from '../core/reply';
import type { RichBox } from '../data/rows';
import type { BoxTemp, smBoxInfo, smRewardBox } from '../net/records';
import type { Spot } from './services';
import type { UserMgr } from './UserMgr';
import type { Num } from './values';

/** The prize of a box task: points for the treasure box. */
const BOX_POINTS = 100017;

/** The points at which one treasure box after the other can be opened. */
export const boxThresholds = (): number[] => reg.db.RICHBOX_NEED_INTERAL.split(';').map(Number);

/** The tasks that fill the treasure box. */
export class BoxTasks {
  static readonly resets: (keyof BoxTasks)[] = [];

  boxTasks: Record<number, BoxTemp & { static: RichBox }> = {};
  boxIntegral: Num = 0;
  /** Boxes opened so far. */
  totalRewardBoxCount = 0;

  initBoxTask(this: UserMgr, { box, boxIntegral, totalRewardBoxCount }: smBoxInfo): void {
    this.boxIntegral = boxIntegral;
    this.totalRewardBoxCount = totalRewardBoxCount;
    for (const task of box) store(this, task);
    refresh('activityBoxLay', 'updateUiInfo');
    refresh('activityBoxLay', 'updateAttriUiInfo');
  }

  syncBoxTask(this: UserMgr, task?: BoxTemp | null): void {
    if (task) store(this, task);
    refresh('activityBoxLay', 'updateUiInfo');
  }

  /** A box was opened. */
  getBoxScoreReward(this: UserMgr): void {
    const opened = this.totalRewardBoxCount;
    this.totalRewardBoxCount += 1;
    refresh('activityBoxLay', 'OpenBoxEffect', opened);
    refresh('activityBoxLay', 'updateAttriUiInfo');
  }

  /** The new total of points comes as an attribute. */
  sendGetBoxTaskReward(this: UserMgr, id: number, points: number, from: Spot): void {
    const message = reg.pb.M_ID_BOX_GETREWARD;
    const claimed = (reply: smRewardBox) => {
      if (!isDone(reply)) return;
      reg.commonUi.createRewardFloatEffect(`${BOX_POINTS}=${points}`, from);
      this.removeCompleteBoxTask(id);
      this.syncBoxTask(reply.nextBox);
    };
    reg.net.sendPbMsg(message, { id }, claimed, message);
  }

  removeCompleteBoxTask(this: UserMgr, id: number): void {
    delete this.boxTasks[id];
  }
}

function store(player: UserMgr, task: BoxTemp): void {
  const row = reg.db.RichBoxDB[task.id];
  if (row) player.boxTasks[task.id] = { ...task, static: row };
  else console.log(`element.achievementId=====================no in RichBoxDB=${task.id}`);
}
