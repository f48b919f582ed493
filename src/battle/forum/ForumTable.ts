import { reg } from '../../core/registry';
import { Component, Label, Node } from '../../engine';
import type { ForumTemp } from '../../net/records';
import { bind, bindUnder } from '../../ui/bind';
import { getFormatIdentityName } from '../../ui/features/titles';
import { isOwn, showFace } from './faces';

/** A table in the hall: who is its chairman, how long he stays, and who sits with him. */
export class ForumTable extends Component {
  private readonly ui = bind(this, {
    chairman: Node,
    tableSpr: Node,
    roomLay: Node,
    nameLab: Label,
    titleLab: Label,
    timeLab: Label,
  });

  show(forum: ForumTemp | undefined, isMirrored: boolean): void {
    const { ui } = this;
    ui.tableSpr.scaleX = isMirrored ? -1 : 1;
    ui.chairman.active = ui.roomLay.active = forum !== undefined;
    if (!forum) return;
    const { createUid, endTs, fig, member, name, titleId, titleName } = forum;
    showFace(ui.chairman, isOwn(createUid), fig);
    ui.nameLab.text = `玩家名字：${name}`;
    ui.titleLab.text = getFormatIdentityName(titleId ?? 0, titleName);
    ui.timeLab.text = reg.time.getTimeStrByEndTime(endTs);
    for (const pos of [0, 1, 2]) {
      const seat = bindUnder(ui.roomLay, `seat${pos + 1}`, Node);
      const guest = member.find(other => other.pos === pos);
      bindUnder(seat, 'freeSpr', Node).active = !guest;
      bindUnder(seat, 'guest', Node).active = guest !== undefined;
      if (guest) showFace(seat, isOwn(guest.member), guest.fig);
    }
  }
}
