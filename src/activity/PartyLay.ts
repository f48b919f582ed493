import { sysRule } from '../core/enums/home';
import { banquetType } from '../core/enums/social';
import { reg } from '../core/registry';
import { Button, Component, Label, Node, Sprite } from '../engine';
import type { PartyMainTemp } from '../net/records';
import { SEATS } from '../player/banquet';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap, spareFingerOnTop } from '../ui/common/taps';
import { getIndetityTotalName } from '../ui/features/identity';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { showHead } from '../ui/widgets/heads';
import { enableButton } from '../ui/widgets/states';
import { write } from '../ui/write';

declare module '../core/registry' {
  interface Screens {
    partyLay: PartyLay;
  }
}

const TABLES = 10;
/** Seconds until the tables are asked for again, when one of them has been cleared or all are full. */
const PATIENCE = 10;

/** The banquet hall: the player's own table, and those of others where he may sit down. */
export class PartyLay extends Component implements Told<'PartyLay'> {
  static readonly key = 'partyLay';
  private isOpen = false;
  private askedAt = 0;
  /** Until the tables of others have come, none is called free. */
  private isKnown = reg.userMgr.otherPartyList.length > 0;
  /** When each shown banquet ends, by the label that says so. */
  private readonly ends = new Map<Label, number>();
  private readonly ui = bind(this, {
    guanbiBut: Node,
    wenhaoBut: Node,
    recordBtn: Node,
    searchBtn: Node,
    myItem: Node,
    ren: Node,
    openBtn: Button,
    myBtn: Node,
    openLay: Node,
    publicBtn: Node,
    privateBtn: Node,
    list: ScrollViewEx,
  });

  override onLoad(): void {
    const { ui } = this;
    onTap(ui.guanbiBut, () => this.close());
    onTap(ui.wenhaoBut, () => reg.commonUi.createRuleLay(sysRule.PARTY_RULE));
    onTap(ui.recordBtn, () => reg.commonUi.createPartyRecordLay());
    onTap(ui.searchBtn, () => reg.commonUi.createPartySearchLay());
    onTap(ui.openBtn.node, () => this.offerTables(true));
    onTap(ui.openLay, () => this.offerTables(false));
    onTap(ui.publicBtn, () => this.host(banquetType.PUBLIC));
    onTap(ui.privateBtn, () => this.host(banquetType.PRIVATE));
    onTap(ui.myBtn, () => reg.commonUi.enterPartyMainLay(this.own?.tableId ?? 0));
    this.showMyInfo();
    fillList(ui.list, {
      columns: 2,
      records: () => Array.from({ length: TABLES }, (_, index) => reg.userMgr.otherPartyList[index] ?? null),
      fill: (cell, banquet) => this.fill(cell, banquet),
    });
    this.ask();
  }

  close(): void {
    this.node.destroy();
  }

  /** The player's own table, or whether he can have one. */
  showMyInfo(): void {
    if (!this.loaded) return;
    const { ui, own } = this;
    const { userMgr } = reg;
    const say = (name: string, text: string) => (bindUnder(ui.myItem, name, Label).text = text);
    showHead(bindUnder(ui.myItem, 'headSpr', Sprite), userMgr.headUrl);
    say('playerName', userMgr.playerName);
    say('title', userMgr.getPlayerIdentityName(userMgr.identityId));
    this.isOpen = own !== null && own.endTs > reg.time.getServerTime();
    say('count', this.isOpen ? `${own?.member}/${SEATS}` : '');
    say('id', this.isOpen ? `(宴会Id:${own?.tableId})` : '');
    ui.ren.active = ui.myBtn.active = this.isOpen;
    ui.openBtn.node.active = !this.isOpen;
    this.loopUpdate();
  }

  /** The tables of others have come, or somebody sat down at one. */
  UpdatePartyItem(): void {
    if (!this.loaded) return;
    this.isKnown = true;
    this.ends.clear();
    this.ui.list.reloadData();
  }

  /** Once a second. */
  loopUpdate(): void {
    const { time } = reg;
    const now = time.getServerTime();
    for (const [label, end] of this.ends) {
      label.text = end >= now ? time.getTimeStrByTimeLong(end - now) : '宴会已结束';
    }
    const isCleared = [...this.ends.values()].some(end => end < now);
    const isFull = reg.userMgr.otherPartyList.every(({ member }) => member >= SEATS);
    if ((isCleared || isFull) && now >= this.askedAt + PATIENCE) this.ask();
    this.showWay();
    if (!this.isOpen) return;
    const left = (this.own?.endTs ?? 0) - now;
    bindUnder(this.ui.myItem, 'time', Label).text = time.getTimeStrByTimeLong(Math.max(0, left));
    if (left <= 0) this.showMyInfo();
  }

  private get own(): PartyMainTemp | null {
    return reg.userMgr.myPartyInfo?.mainParty ?? null;
  }

  /** The answer redraws the tables. */
  private ask(): void {
    this.askedAt = reg.time.getServerTime();
    reg.net.sendPbMsg(reg.pb.M_ID_PARTY_REFRESH_OTHERLIST, {}, null);
  }

  private showWay(): void {
    const { db, userMgr } = reg;
    const need = db.partyNeedScores[userMgr.partyOpenCnt];
    const isOn = userMgr.isFestivalOn();
    const why = need === undefined ? '举办次数已用完' : `节日积分达到${need}才能举办宴会`;
    const mayHost = isOn && need !== undefined && userMgr.getFestivalTotalScore() >= need;
    enableButton(this.ui.openBtn, mayHost, isOn ? why : '活动已经结束');
    if (!mayHost) this.ui.openLay.active = false;
  }

  private offerTables(isShown: boolean): void {
    this.ui.openLay.active = isShown;
    spareFingerOnTop();
  }

  private host(tableType: number): void {
    request(reg.pb.M_ID_PARTY_OPEN, { tableType }, () => {
      // The hall stays until the table stands, which then closes it.
      if (this.valid) this.ui.openLay.active = false;
      reg.commonUi.openPartySucceed();
    });
  }

  private fill(cell: Node, banquet: PartyMainTemp | null): void {
    const table = bindUnder(cell, 'open', Node);
    const time = bindUnder(table, 'time', Label);
    table.active = banquet !== null;
    bindUnder(cell, 'noOpen', Node).active = !banquet && this.isKnown;
    this.ends.delete(time);
    if (!banquet) return;
    this.ends.set(time, banquet.endTs);
    showHead(bindUnder(table, 'headSpr', Sprite), banquet.flag);
    write(table, {
      playerName: banquet.name,
      title: getIndetityTotalName(banquet.titleId, banquet.titleName),
      count: `${banquet.member}/${SEATS}`,
    });
    onTap(bindUnder(table, 'enterBtn', Node), () => reg.commonUi.enterPartyMainLay(banquet.tableId));
    this.loopUpdate();
  }
}
