/*
 * Runs the mailbox: it lists the letters whose time has come, opens one in a dialog, takes gifts
 * singly or all at once, and deletes what is settled. `reg.userMgr.myMails` owns the letters;
 * `mails` is a filtered and sorted list of the same objects. Once the server has answered, the
 * records are changed first and `updateUiInfo` then builds the list anew. An answer may come after
 * the screen is gone, so callbacks check `this.valid` before they draw.
 */
import { mailGetType, mailReadType } from '../core/enums/social';
import { reg } from '../core/registry';
import { Button, Component, Label, Node, Sprite } from '../engine';
import type { mailTemp } from '../net/records';
import { isSettled, LETTERS } from '../player/mail';
import { bind, bindUnder, componentOf } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { enableButton } from '../ui/widgets/states';
import { write } from '../ui/write';
import { hasGift, readLetter, takeGift } from './letters';

declare module '../core/registry' {
  interface Screens {
    mailLay: mailLay;
  }
}

/** Year, month and day. */
const DATE = 1;

/** The mailbox: letters with what is enclosed in them. */
export class mailLay extends Component {
  static readonly key = 'mailLay';
  /** Those that have arrived, as they stand in the player state. */
  private mails: mailTemp[] = [];
  private readonly ui = bind(this, { list: ScrollViewEx, noMailSpr: Node, shanchuBut: Node, lingquBut: Node });

  override onLoad(): void {
    const { list, lingquBut, shanchuBut } = this.ui;
    onTap(shanchuBut, () => this.clear());
    onTap(lingquBut, () => this.claimAll());
    // `records` is a function because `updateUiInfo` replaces the array: a list given the array
    // itself would keep showing the old one.
    fillList(list, {
      records: () => this.mails,
      fill: (row, mail) => this.showMail(row, mail),
      tap: mail => this.open(mail),
    });
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    const { list, lingquBut, noMailSpr, shanchuBut } = this.ui;
    // `arrived` returns a new array, so sorting in place leaves the order of `myMails` alone.
    this.mails = arrived().sort(reg.sort.mailSort);
    noMailSpr.active = !this.mails.length;
    lingquBut.active = shanchuBut.active = this.mails.length > 0;
    list.reloadData();
  }

  /** Letters may be under way for a while. */
  loopUpdate(): void {
    // The count grows when a letter's time comes. Comparing counts spares a rebuild of the list on
    // every call.
    if (arrived().length !== this.mails.length) this.updateUiInfo();
  }

  private showMail(row: Node, mail: mailTemp): void {
    const { getState, readState, stickState, time, title } = mail;
    const isRead = readState === mailReadType.READED;
    const isTaken = getState === mailGetType.GETED;
    write(row, { youjianLab: title ?? '', shijianLab: reg.time.TimeToDateHang(time, DATE) ?? '' });
    bindUnder(row, 'state1', Node).active = !isRead;
    bindUnder(row, 'state2', Node).active = isRead;
    const ground = bindUnder(row, 'ground', Sprite);
    // Dimmed only when the letter is both read and taken.
    ground.node.opacity = isRead && isTaken ? 190 : 255;
    ResMgr.loadSpf(`ui/${isRead ? 'row' : 'row-1'}`, ground);
    // Sealed while its gift is inside; a pinned one has a pin.
    const icon = (stickState === 1 ? 3 : 1) + Number(isTaken);
    // Plain letters use icons 1 and 2, pinned ones 3 and 4, the higher of each pair once taken:
    // pinned and taken is 3 + 1, `message_icon_04`.
    ResMgr.loadSpf(`myGui/common/message_icon_0${icon}`, bindUnder(row, 'tubiaoSpr', Sprite));
  }

  private open(mail: mailTemp): void {
    reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_BUTTON);
    readLetter(mail, () => {
      if (this.valid) this.updateUiInfo();
      // False for a letter without a prize as well, so its button reads '确定' and stays enabled.
      const isTaken = Boolean(mail.prizeStr) && !hasGift(mail);
      reg.commonUi.createDialogInfo({
        title: '邮件详情',
        // A dialog without a text would hide the gift, too.
        content: mail.content || mail.title,
        reward: mail.prizeStr ?? '',
        rightData: {
          name: isTaken ? '已领取' : mail.prizeStr ? '领取' : '确定',
          tone: mail.prizeStr ? 'green' : 'gold',
          gray: Number(isTaken),
          fun: button => this.claim(mail, button),
        },
      });
    });
  }

  /** Keeps the letter open. One without a gift is closed by its button. */
  private claim(mail: mailTemp, button: Node): boolean {
    if (!hasGift(mail)) return false;
    takeGift(mail, () => {
      if (this.valid) this.updateUiInfo();
      // The dialog may have been closed while the request was out. The gift is taken all the same,
      // only the effect is dropped.
      if (!button.valid) return;
      reg.commonUi.createRewardFloatEffectByNode(mail.prizeStr!, button);
      bindUnder(button, 'Label', Label).text = '已领取';
      enableButton(componentOf(button, Button), false, '已领取');
    });
    // Returned before the answer is there: the dialog must stay, as the callback still changes its
    // button.
    return true;
  }

  private clear(): void {
    const { commonUi, pb, userMgr } = reg;
    // With nothing settled in the list, no request is sent, and the tip tells an empty box from
    // one with nothing to delete.
    if (!this.mails.some(isSettled)) {
      commonUi.createShowTipInfo(this.mails.length ? '没有可删除的邮件!' : '暂时没有邮件！');
      return;
    }
    request(pb.M_ID_DEL_MES_OR_MAIL, { type: LETTERS }, () => {
      commonUi.createShowTipInfo('删除成功！');
      // Filters all letters, not just the listed ones: by a slow clock a letter may not be listed
      // yet, though the server has already paid and deleted it.
      userMgr.myMails = userMgr.myMails.filter(mail => !isSettled(mail));
      if (this.valid) this.updateUiInfo();
    });
  }

  private claimAll(): void {
    const { commonUi, goods, pb, userMgr } = reg;
    if (!this.mails.length) {
      commonUi.createShowTipInfo('没有邮件可领取');
      return;
    }
    // Taken before the request, as the button may be gone when the answer comes.
    const from = this.ui.lingquBut.worldPosition;
    request(pb.M_ID_SET_MAIL_ALL_GETED, {}, ({ mesIds }) => {
      // The server's ids decide, not the list on screen, so both sides mark the same letters even
      // when their clocks differ.
      const opened = userMgr.myMails.filter(({ mesId }) => mesIds.includes(mesId));
      if (!opened.length) return;
      commonUi.createShowTipInfo('一键领取成功！');
      for (const mail of opened) Object.assign(mail, { getState: mailGetType.GETED, readState: mailReadType.READED });
      // A letter without a gift adds only an empty piece. Gifts of one kind are then summed: 50
      // and 5 diamonds float up as a single '+55'.
      const prizes = opened.map(({ prizeStr }) => prizeStr).join(';');
      commonUi.createRewardFloatEffect(goods.getSameTypeByReward(prizes) ?? '', from);
      if (this.valid) this.updateUiInfo();
    });
  }
}

function arrived(): mailTemp[] {
  // A letter dated exactly now has arrived.
  const now = reg.time.getServerTime();
  return reg.userMgr.myMails.filter(({ time }) => time <= now);
}
