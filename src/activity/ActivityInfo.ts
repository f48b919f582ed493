import { reg } from '../core/registry';
import { Component, Label } from '../engine';
import { type ActivityEntry, phaseLeft, phaseOf } from '../player/activities';
import { bind } from '../ui/bind';

/** What an activity is about, how long it runs, and how far the player is; belongs to the root of its screen. */
export class ActivityInfo extends Component {
  private entry: ActivityEntry | null = null;
  private readonly ui = bind(this, {
    neirongLab: Label,
    dateLab: Label,
    jinduLab: Label,
    shijianLab: Label,
    timeLab: Label,
  });

  show(entry: ActivityEntry, value = ''): void {
    this.entry = entry;
    const { ui } = this;
    const { description, conditionalText1 = '', unit } = entry.static;
    const shown = value.includes('-') ? value : value && reg.arith.getCostStrUnitNumber(value);
    ui.neirongLab.text = `内容：${description}`;
    ui.dateLab.text = datesOf(entry);
    ui.jinduLab.text = `${conditionalText1}:${shown}${unit}`;
    this.tick();
  }

  /** Once a second. */
  tick(): void {
    const { ui, entry } = this;
    if (!entry) return;
    const phase = phaseOf(entry.static);
    const isAnnounced = phase === 'announced';
    ui.shijianLab.text = isAnnounced ? '开始时间' : '剩余时间';
    if (isAnnounced) ui.timeLab.text = reg.time.TimeToDateHang(entry.static.beginTime, 1) ?? '';
    else ui.timeLab.text = phase === 'running' ? phaseLeft(entry.static) : '活动时间已结束';
  }
}

export function datesOf({ static: { beginTime, endTime } }: ActivityEntry): string {
  const date = (time: number) => reg.time.TimeToDateHang(time, 5);
  return `时间：${date(beginTime)}~${date(endTime)}`;
}
