import { banquetType } from '../core/enums/social';
import { html2Escape } from '../core/markup';
import { reg } from '../core/registry';
import { Component, EditBox, Label, Node, RichText, Sprite } from '../engine';
import type { PartyMainTemp } from '../net/records';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { updateCityInfoByCityName, updateIndetityInfoByData } from '../ui/features/identity';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { showHead } from '../ui/widgets/heads';

declare module '../core/registry' {
  interface Screens {
    partySearchLay: PartySearchLay;
  }
}

/** The way to a private banquet: its number leads to the table. */
export class PartySearchLay extends Component {
  static readonly key = 'partySearchLay';
  private found: PartyMainTemp | null = null;
  /** Says how long the one that was found goes on. */
  private time: Label | null = null;
  private readonly ui = bind(this, { inputEdb: EditBox, tianBut: Node, list: ScrollViewEx });

  override onLoad(): void {
    onTap(this.ui.tianBut, () => this.search());
    this.ui.inputEdb.node.on('entered', () => this.search());
    fillList(this.ui.list, {
      records: () => (this.found ? [this.found] : []),
      fill: (row, banquet) => this.fill(row, banquet),
    });
  }

  /** Once a second. */
  loopUpdate(): void {
    const { found, time } = this;
    if (!found || !time) return;
    const left = found.endTs - reg.time.getServerTime();
    const { DEEP_GREEN, RED } = reg.enum.colorType;
    time.text = left > 0 ? reg.time.getTimeStrByTimeLong(left) : '已结束';
    time.node.color = left > 0 ? DEEP_GREEN : RED;
  }

  show(found: PartyMainTemp): void {
    this.found = found;
    if (this.loaded) this.ui.list.reloadData();
  }

  private search(): void {
    const { inputEdb } = this.ui;
    const tableId = Number.parseInt(inputEdb.text, 10);
    if (!(tableId >= 0)) {
      reg.commonUi.createShowTipInfo(inputEdb.text ? '请输入宴会id！' : '请输入搜索内容！');
      inputEdb.text = '';
      return;
    }
    request(reg.pb.M_ID_PARTY_SEARCH, { tableId }, ({ mainParty }) => {
      if (!mainParty) reg.commonUi.createShowTipInfo('搜索不到该玩家举办的宴会');
      else if (this.valid) this.show(mainParty);
    });
  }

  private fill(row: Node, { tableId, tableType, flag, name, titleId, titleName, city, endTs }: PartyMainTemp): void {
    showHead(bindUnder(row, 'headSpr', Sprite), flag);
    bindUnder(row, 'nameRit', RichText).text = `<color=#EC662B>${html2Escape(name)}</color>`;
    updateCityInfoByCityName(bindUnder(row, 'cityInfo', Node), city);
    updateIndetityInfoByData(bindUnder(row, 'identityBut', Node), titleId, titleName);
    bindUnder(row, 'type', Label).text = tableType === banquetType.PUBLIC ? '举办：公开宴会' : '举办：私人宴会';
    this.time = bindUnder(row, 'time', Label);
    this.loopUpdate();
    onTap(bindUnder(row, 'joinBtn', Node), () => {
      if (endTs <= reg.time.getServerTime()) {
        reg.commonUi.createShowTipInfo('宴会已结束');
        return;
      }
      reg.commonUi.enterPartyMainLay(tableId);
      this.node.destroy();
    });
  }
}
