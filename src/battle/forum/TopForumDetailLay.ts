import { MINUTE } from '../../core/CommonTime';
import { forumNews } from '../../core/enums/rivals';
import { reg } from '../../core/registry';
import { Button, Component, Label, Node } from '../../engine';
import type { ForumDynamicTemp, ForumTemp, smJoinForum } from '../../net/records';
import { num } from '../../player/values';
import { bind, bindUnder, componentOf } from '../../ui/bind';
import { addNodeAndCreateSpineAction } from '../../ui/common/effects';
import type { Told } from '../../ui/common/setups';
import { onTap, spareFingerOnTop } from '../../ui/common/taps';
import { getFormatIdentityName } from '../../ui/features/titles';
import { color } from '../../ui/kit/look';
import { request } from '../../ui/request';
import { ScrollViewEx } from '../../ui/ScrollViewEx';
import { fillList } from '../../ui/widgets/fillList';
import { Round } from '../core/Round';
import { duelOf } from './duel';
import { ForumSeat } from './ForumSeat';
import { experienceRate, minutesSince, showWho } from './faces';

declare module '../../core/registry' {
  interface Screens {
    topForumDetailLay: TopForumDetailLay;
  }
}

const SEATS = [0, 1, 2];
const NONE = -1;

const EVENTS: Record<number, string> = {
  [forumNews.OPENED]: '消耗1个邀请函，开启了巅峰论坛',
  [forumNews.JOINED]: '加入论坛',
  [forumNews.TOOK_SEAT]: '将{param2}驱逐离场，强行占位',
  [forumNews.SENT_AWAY]: '前来捣乱，被{param2}呵斥离开',
  [forumNews.PROTECTED]: '使用贵宾卡，获得一小时保护',
};
const ARGUMENTS = [forumNews.TOOK_SEAT, forumNews.SENT_AWAY];

/** One forum: its chairman, three guests, and what has happened. */
export class TopForumDetailLay extends Component implements Told<'TopForumDetailLay'> {
  static readonly key = 'topForumDetailLay';
  private createUid = 0;
  /** The seat about which the player argues. It and the news stay as before until the argument is over. */
  private contested = NONE;
  private readonly ui = bind(this, {
    guanbiBut: Button,
    chairman: Node,
    hostLab: Label,
    gainLab: Label,
    endLab: Label,
    history: ScrollViewEx,
  });

  updateForumInfo(createUid: number): void {
    this.createUid = createUid;
  }

  override onLoad(): void {
    const { ui } = this;
    onTap(ui.guanbiBut.node, () => this.leave());
    reg.action.setNodeUpDownAction(bindUnder(ui.chairman, 'experience', Node), 0.8, 15);
    for (const pos of SEATS) {
      const seat = this.seat(pos);
      seat.onClaim = () => this.claim(pos);
      seat.onProtect = protectSeat;
    }
    fillList(ui.history, {
      records: () => this.forum?.dynamic.toReversed().sort((a, b) => b.ts - a.ts) ?? [],
      fill: showEvent,
    });
    this.schedule(() => this.updateUiInfo(), 1);
  }

  override start(): void {
    this.updateUiInfo();
  }

  /** The forum has ended. */
  override update(): void {
    if (!this.forum) this.node.destroy();
  }

  updateUiInfo(): void {
    const { forum, ui } = this;
    if (!forum) return;
    const title = getFormatIdentityName(forum.titleId ?? 0, forum.titleName);
    ui.hostLab.text = title;
    ui.gainLab.text = `${experienceRate(forum.titleId)}点论坛经验`;
    ui.endLab.text = reg.time.getTimeStrByEndTime(forum.endTs);
    showChairman(ui.chairman, forum);
    for (const pos of SEATS) {
      if (pos === this.contested) continue;
      this.seat(pos).show(
        forum,
        forum.member.find(guest => guest.pos === pos),
      );
    }
    if (this.contested === NONE) ui.history.reloadData();
  }

  private get forum(): ForumTemp | null {
    return reg.userMgr.getForumByUid(this.createUid);
  }

  private seat(pos: number): ForumSeat {
    return componentOf(bindUnder(this.node, `seat${pos + 1}`, Node), ForumSeat);
  }

  /** Who only looked around goes back to the hall, and into town if a weak line has lost it: this is the only way out. */
  private leave(): void {
    const close = () => this.node.destroy();
    if (reg.userMgr.selfForumIndex() >= 0) close();
    else reg.commonUi.createTopForumLay(close, close);
  }

  private claim(pos: number): void {
    // One argument after the other.
    if (this.contested !== NONE) return;
    this.contested = pos;
    this.seat(pos).hold();
    const answered = (reply: smJoinForum) => {
      if (!this.valid) return;
      if (reply.name === null) this.sitDown(pos);
      else this.argue(pos, reply);
    };
    const { M_ID_TOPFORUM_JOIN_FORUM } = reg.pb;
    const round = this.node.get(Round)!;
    round.ask(M_ID_TOPFORUM_JOIN_FORUM, { id: this.createUid, pos }, answered, () => this.release());
  }

  private release(): void {
    this.contested = NONE;
    if (this.valid) this.updateUiInfo();
  }

  private sitDown(pos: number): void {
    this.release();
    spareFingerOnTop();
    this.play(pos, 'lichang02', 'animNodeIn');
  }

  private argue(pos: number, reply: smJoinForum): void {
    const replace = () => this.valid && this.play(pos, 'lichang01', 'animNodeOut', () => this.sitDown(pos));
    reg.commonUi.createTopForumBattleLay(duelOf(reply), reply.isJoined ? replace : () => this.release());
  }

  private play(pos: number, actionName: string, name: string, done?: () => void): void {
    const fun = () => this.valid && done?.();
    const { node } = this.seat(pos);
    addNodeAndCreateSpineAction({ node, path: `forum/${actionName}`, actionName, name, timeScale: 0.5, fun });
  }
}

function showChairman(place: Node, forum: ForumTemp): void {
  showWho(place, { ...forum, playerId: forum.createUid });
  const total = num(reg.db.PER_FORUM_TOTAL_TIME);
  const minutes = Math.min(minutesSince(forum.endTs - total), Math.floor(total / MINUTE));
  bindUnder(place, 'experienceLab', Label).text = `论坛经验：${experienceRate(forum.titleId) * minutes}x120%`;
}

function showEvent(row: Node, { ts, type, param1, param2 }: ForumDynamicTemp, index: number): void {
  const text = EVENTS[type] ?? `未被识别的记录：${type}`;
  const label = bindUnder(row, 'eventLab', Label);
  label.text = `${index + 1}. ${param1}${text.replace('{param2}', () => param2)}`;
  label.node.color = ARGUMENTS.includes(type) ? color.bad.onDark : color.text.onDark;
  bindUnder(row, 'timeLab', Label).text = reg.time.TimeToFormat(ts, '#hh#:#mm#');
}

function protectSeat(): void {
  const { commonUi, goods, pb, userMgr } = reg;
  const card = goods.GOODS_ID_PROTECT_CARD;
  const use = () => {
    if (!userMgr.isEnoughItemNum({ itemType: card, num: 1, isGoTo: true })) return;
    request(pb.M_ID_TOPFORUM_USE_VIPCARD, {}, () => commonUi.createShowTipInfo('贵宾卡使用成功'));
  };
  commonUi.createDialogInfo({
    title: reg.lang.get('GK_Tip'),
    content: '是否使用贵宾卡x1进行保护',
    reward: `${card}=${userMgr.getItemNumByType(card)}`,
    rightFun: use,
    leftFun: () => {},
  });
}
