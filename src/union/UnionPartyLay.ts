/*
 * Runs the dinner screen from the party state in reg.userMgr, which the private getters read
 * afresh on every use. A full redraw goes through updateUiInfo, which remembers the state it drew;
 * loopUpdate compares against that and otherwise only moves the clock on. The list calls fill for
 * each table, and fill hands free seats the join request. Music follows the open state by way of
 * showTime, and is given back when the screen is destroyed.
 */
import { sysRule } from '../core/enums/home';
import { unionPartyType } from '../core/enums/rivals';
import { unionTitle } from '../core/names';
import { reg } from '../core/registry';
import { Component, Label, Node, Sprite } from '../engine';
import type { UnionPartyUserTemp } from '../net/records';
import { banquetTiers } from '../player/banquetThanks';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { headNumber, showHead } from '../ui/widgets/heads';
import { NoticeTicker } from '../ui/widgets/NoticeTicker';
import { tint } from '../ui/widgets/states';
import { write } from '../ui/write';
import { openNews, unionNotice } from './news';
import { seatGuests } from './seating';

/**
 * Handed to unionNotice here, where the union's grounds hand over their inner notice.
 */
const SILENCE = '维护商会和谐的的最好办法不就是一起吃饭吗';

/** The union at dinner: its leaders invite, its members take their seats, and a letter thanks them when it is over. */
export class UnionPartyLay extends Component {
  static readonly key = 'unionPartyLay';
  /**
   * Whether the feast's music was started from here. showTime calls play on every tick, and this
   * keeps the track from starting over each time.
   */
  private hasMusic = false;
  /** What the screen was drawn for. */
  private drawn = '';
  private readonly ui = bind(this, {
    closeBut: Node,
    guizeBut: Node,
    yulanBut: Node,
    jubanBut: Node,
    canjiaSpr: Node,
    joinedSpr: Node,
    joinedLab: Label,
    timeTitleLab: Label,
    timeLab: Label,
    noticeLay: NoticeTicker,
    list: ScrollViewEx,
  });

  override onLoad(): void {
    const { ui } = this;
    ui.noticeLay.next = () => unionNotice(() => SILENCE);
    ui.noticeLay.showNextNotice();
    onTap(ui.noticeLay.node, openNews);
    onTap(ui.closeBut, () => this.node.destroy());
    onTap(ui.guizeBut, () => reg.commonUi.createRuleLay(sysRule.UNION_PARTY_RULE));
    onTap(ui.jubanBut, () => this.host());
    onTap(ui.yulanBut, showThanks);
    fillList(ui.list, {
      // The leading null is the host's table, which fill tells apart from the guests' tables after
      // it. With nobody seated it is still there.
      records: () => [null, ...seatGuests(this.guests)],
      fill: (cell, table) => this.fill(cell, table),
    });
    this.updateUiInfo();
  }

  override onDestroy(): void {
    // Does nothing unless the feast's music is on; then it hands the sound back to the main
    // screen.
    this.play(false);
  }

  updateUiInfo(): void {
    const { ui, party, isJoined } = this;
    const { memberList, union, unionStaticData } = reg.userMgr;
    write(this.node, {
      nameLab: unionTitle(union?.unionName),
      levelLab: union?.lv ?? 1,
      joinedLab: this.guests.length,
      memberLab: `${memberList?.length ?? 0}/${unionStaticData?.MaxPeopleNum ?? 0}`,
    });
    ui.canjiaSpr.active = isJoined;
    // Everybody sees this button once a banquet can be held; whether the player may hold one is
    // checked in host() after the tap. Without party data it stays hidden.
    ui.jubanBut.active = !party?.isOpen && party?.canOpen === true;
    ui.joinedSpr.active = ui.joinedLab.node.active = party?.isOpen === true;
    // Must be stored on each redraw, or loopUpdate would see a difference every time and reload
    // the list without end.
    this.drawn = this.state;
    ui.list.reloadData();
    this.showTime();
  }

  /** The banquet ends and can be held again without anybody saying so. */
  loopUpdate(): void {
    if (this.state !== this.drawn) this.updateUiInfo();
    else this.showTime();
  }

  private get party() {
    return reg.userMgr.unionPartyNow();
  }

  private get state(): string {
    const { party } = this;
    // Goes from "true false" to "false false" when a feast ends and the pause begins, and to
    // "false true" when the pause is over. Guests are not part of it, so a new guest shows up only
    // when updateUiInfo is called from elsewhere.
    return `${party?.isOpen} ${party?.canOpen}`;
  }

  private get guests(): readonly UnionPartyUserTemp[] {
    // Once the feast is over this is empty, even if the last guest list is still held in userMgr.
    return (this.party?.isOpen && reg.userMgr.unionPartyUserList) || [];
  }

  private get isJoined(): boolean {
    return this.party?.isOpen === true && this.party.isJoin === true;
  }

  private host(): void {
    const { commonUi, pb, userMgr } = reg;
    if (!userMgr.isUnionLeader()) {
      commonUi.createShowTipInfo('您不是会长或副会长,无法开启.');
      return;
    }
    request(pb.M_ID_UNION_PARTY_OPEN, {}, () => {
      commonUi.createShowTipInfo('开启宴会成功');
      // The answer may come after the screen was closed, so the button is touched only while the
      // screen is valid.
      if (this.valid) this.ui.jubanBut.active = false;
    });
  }

  private showTime(): void {
    const { ui, party } = this;
    // The defaults describe having no party at all: not open, but free to open, which hides both
    // time labels.
    const { isOpen = false, canOpen = true, openTime = 0, partyTime = 0, coolTime = 0 } = party ?? {};
    // Both spans count from the opening. With openTime 1000, partyTime 600 and coolTime 5000 the
    // end is 1599 during the feast and 6000 after it. At server time 1200 an open feast has 399
    // left, and a passed end shows as 0.
    const end = openTime + (isOpen ? partyTime - 1 : coolTime);
    ui.timeTitleLab.node.active = ui.timeLab.node.active = isOpen || !canOpen;
    ui.timeTitleLab.text = isOpen ? '结束时间：' : '冷却时间：';
    ui.timeLab.text = reg.time.getTimeStrByTimeLong(Math.max(0, end - reg.time.getServerTime()));
    tint(ui.timeLab, isOpen);
    this.play(isOpen);
  }

  private play(isFeast: boolean): void {
    const { audioMgr, ui } = reg;
    if (isFeast === this.hasMusic) return;
    this.hasMusic = isFeast;
    if (isFeast) audioMgr.playBGM(audioMgr.SOUND_PATH_BGM4);
    else ui.main?.playMusic();
  }

  /** The host's table has nobody at it. */
  private fill(cell: Node, table: (UnionPartyUserTemp | null)[] | null): void {
    // Both halves are set on every fill, so a cell that showed the other kind of table before
    // comes out right.
    bindUnder(cell, 'headLay', Node).active = table === null;
    bindUnder(cell, 'tableLay', Node).active = table !== null;
    bindUnder(cell, 'siren', Node).active = this.party?.isOpen === true;
    if (!table) return;
    const canJoin = this.party?.isOpen === true && !this.isJoined;
    for (let number = 0; number < unionPartyType.TABLE; number++) {
      // An entry has three cases: a guest, null for a free seat, and undefined past the end of the
      // array. For [guest, null], seat 1 shows the guest, seat 2 appears only while the player can
      // still join, and seat 3 stays hidden.
      const guest = table[number];
      const seat = bindUnder(cell, `seat${number + 1}`, Node);
      seat.active = Boolean(guest) || (guest === null && canJoin);
      bindUnder(seat, 'freeSpr', Node).active = !guest;
      bindUnder(seat, 'guestLay', Node).active = Boolean(guest);
      // join checks nothing itself. It relies on free seats being visible only while canJoin
      // holds.
      onTap(seat, guest ? null : join);
      if (!guest) continue;
      showGuest(seat, guest);
    }
  }
}

/** Whoever has a picture of his own from elsewhere is a head in its frame; all others sit on their chairs. */
function showGuest(seat: Node, { headUrl, playerName, userId }: UnionPartyUserTemp): void {
  const isOwn = userId === reg.userMgr.playerId;
  // The player himself always sits on a chair, whatever his headUrl says. For others, "http" also
  // matches "https".
  const isForeign = !isOwn && headUrl.startsWith('http');
  const figure = bindUnder(seat, 'guestSpr', Sprite);
  const head = bindUnder(seat, 'headSpr', Sprite);
  figure.node.active = !isForeign;
  // The picture's parent is its frame, so switching the parent hides both together.
  head.node.parent!.active = isForeign;
  if (isForeign) showHead(head, headUrl);
  else ResMgr.loadSpf(`myGui/dinner/${isOwn ? 'dinner_icon_11' : `guest_${headNumber(headUrl)}`}`, figure);
  write(seat, { nameLab: playerName });
}

function join(): void {
  // Only the dialog is opened here; the new guest gets his seat with the next updateUiInfo.
  request(reg.pb.M_ID_UNION_PARTY_JOIN, {}, () =>
    reg.commonUi.createDialogInfo({
      title: '参加成功',
      content: '家宴时间结束后，通过邮件发放家宴奖励，商会等级越高，参加人数越多，奖励越丰厚',
      rightData: {},
    }),
  );
}

function showThanks(): void {
  // Expects three tiers in rising order; each but the first begins at its from. If half starts at
  // 10 and all at 20, then 9 guests earn few, 10 to 19 earn half, and 20 earn all.
  const [few, half, all] = banquetTiers(reg.userMgr.unionStaticData);
  const gift = (text: string, contribution: number) =>
    `${text}则奖励： <color=#158209>商会贡献x${contribution}</color>`;
  const lines = [
    '家宴结束时 将会根据参加人数发放邮件奖励。',
    '商会等级越高，奖励越丰厚。',
    '',
    gift(`参加人数＜${half.from}`, few.contribution),
    gift(`参加人数≥${half.from}且＜${all.from}`, half.contribution),
    gift(`参加人数=${all.from}`, all.contribution),
  ];
  reg.commonUi.createDialogInfo({ title: '奖励预览', content: lines.join('\r\n'), rightData: {} });
}
