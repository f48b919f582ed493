import { reg } from '../core/registry';
import { Component, Node, Sprite } from '../engine';
import type { JoinPartyTemp, OpenPartyTemp } from '../net/records';
import { SEATS } from '../player/banquet';
import { bind, bindUnder } from '../ui/bind';
import { updateIndetityInfoByData } from '../ui/features/identity';
import { showTalentHead } from '../ui/features/portraits';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { showHead } from '../ui/widgets/heads';
import { Tabs } from '../ui/widgets/Tabs';
import { write } from '../ui/write';

declare module '../core/registry' {
  interface Screens {
    partyRecordLay: PartyRecordLay;
  }
}

const HELD = 0;

/** Banquets of the past: the player's own, and those where his talents sat. */
export class PartyRecordLay extends Component {
  static readonly key = 'partyRecordLay';
  private held: OpenPartyTemp[] = [];
  private joined: JoinPartyTemp[] = [];
  private readonly ui = bind(this, { tabs: Tabs, itemScv1: ScrollViewEx, itemScv2: ScrollViewEx });

  override onLoad(): void {
    const { ui } = this;
    fillList(ui.itemScv1, { records: () => this.held, fill: showHeld });
    fillList(ui.itemScv2, { records: () => this.joined, fill: showJoined });
    ui.tabs.onChange = () => this.ask();
    this.ask();
  }

  /** Anew each time. */
  private ask(): void {
    const { ui } = this;
    const { net, pb } = reg;
    const isHeld = ui.tabs.chosen === HELD;
    ui.itemScv1.node.active = isHeld;
    ui.itemScv2.node.active = !isHeld;
    if (isHeld) {
      const show = ({ records }: { records: OpenPartyTemp[] }) => {
        this.held = records;
        if (this.valid) ui.itemScv1.reloadData();
      };
      net.sendPbMsg(pb.M_ID_PARTY_RECORD_OPEN, {}, show, pb.M_ID_PARTY_RECORD_OPEN);
    } else {
      const show = ({ records }: { records: JoinPartyTemp[] }) => {
        this.joined = records;
        if (this.valid) ui.itemScv2.reloadData();
      };
      net.sendPbMsg(pb.M_ID_PARTY_RECORD_JOIN, {}, show, pb.M_ID_PARTY_RECORD_JOIN);
    }
  }
}

const showDate = (cell: Node, end: number) => write(cell, { timeLbl: `宴会时间：${reg.time.TimeToDateHang(end)}` });

function showHeld(cell: Node, { endTs, list }: OpenPartyTemp): void {
  showDate(cell, endTs);
  for (let number = 1; number <= SEATS; number++) {
    const row = bindUnder(cell, `infoNode${number}`, Node);
    const guest = list[number - 1];
    row.active = guest !== undefined;
    if (!guest) continue;
    const facts = [guest.name, reg.db.TalentDB[guest.talentId]?.name ?? '--', guest.attr, guest.score];
    for (const [index, fact] of facts.entries()) write(row, { [`info${index + 1}`]: fact });
  }
}

function showJoined(cell: Node, { mainParty, talentId, attr, score }: JoinPartyTemp): void {
  showDate(cell, mainParty.endTs);
  const host = bindUnder(cell, 'bg1', Node);
  updateIndetityInfoByData(bindUnder(host, 'identityBut', Node), mainParty.titleId, mainParty.titleName);
  showHead(bindUnder(host, 'headIcon', Sprite), mainParty.flag);
  write(host, { nameLbl: mainParty.name });
  const own = bindUnder(cell, 'bg2', Node);
  const talent = reg.db.TalentDB[talentId];
  showTalentHead(bindUnder(own, 'icon', Node), Number(talent?.icon ?? 0));
  write(own, {
    nameLbl: talent?.name ?? '',
    aptLabel: `人才能力:${attr}`,
    points: `产生积分:${score}`,
    produce: `获得积分:${reg.db.JOIN_PARTY_FIXED_SCORE}`,
  });
}
