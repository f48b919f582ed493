/*
 * Lets the player pick a province and one of its towns, then asks for confirmation and sends the
 * choice to the server. The choice is kept as two indexes, `province` into the rows of the
 * ChangeCity table and `city` into the towns of that row, so the second means nothing without the
 * first. Both lists read their records through functions, and a reload is enough to show a new
 * choice. Only the server's reply moves the player and redraws the screens that show his home.
 */
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import { Button, Component, Label, Node, Sprite } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { color } from '../ui/kit/look';
import { ResMgr } from '../ui/ResMgr';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { moveTo, place } from './place';

/** Where the player is at home, which he can tell once: provinces at the left, their towns at the right. */
export class ChangeLocationLay extends Component {
  private province = 0;
  private city = 0;
  private readonly ui = bind(this, { label: Label, provinces: ScrollViewEx, cities: ScrollViewEx, okBtn: Button });

  /**
   * Starts from the present home and falls back to the first entry when it isn't in the table,
   * since a failed search gives -1. A town named like its province is written once, not twice.
   */
  override start(): void {
    const { label, provinces, cities, okBtn } = this.ui;
    const { provincial, city } = place();
    label.text = `当前：${city === provincial ? city : `${provincial} ${city}`}`;
    onTap(okBtn.node, () => this.confirm());
    this.province = Math.max(
      0,
      this.all.findIndex(({ provice }) => provice === provincial),
    );
    // `towns` depends on `province`, so this has to come after it is set.
    this.city = Math.max(0, this.towns.indexOf(city));
    fillList(provinces, {
      records: () => this.all,
      fill: (cell, { showProvice }, index) => showProvince(cell, showProvice, index === this.province),
      tap: (_, index) => this.chooseProvince(index),
    });
    fillList(cities, {
      records: () => this.towns,
      fill: (cell, name, index) => showCity(cell, name, index === this.city),
      tap: (_, index) => this.chooseCity(index),
    });
  }

  /**
   * `province` is a position in this array, not a key of the table.
   */
  private get all() {
    return Object.values(reg.db.ChangeCity);
  }

  /**
   * The table keeps the towns in one string: "A;B;C" gives three. A province index without a row
   * gives an empty list.
   */
  private get towns(): string[] {
    return this.all[this.province]?.city.split(';') ?? [];
  }

  /**
   * Tapping the chosen province again keeps the chosen town. Another province resets the town to
   * the first, because the old index belonged to a different list. Both lists reload, one for its
   * highlight and the other for its records.
   */
  private chooseProvince(index: number): void {
    if (index === this.province) return;
    this.province = index;
    this.city = 0;
    this.ui.provinces.reloadData();
    this.ui.cities.reloadData();
  }

  private chooseCity(index: number): void {
    if (index === this.city) return;
    this.city = index;
    this.ui.cities.reloadData();
  }

  /**
   * Both lookups assume that the indexes point at existing entries. Choosing the present home only
   * shows a tip, so no request is spent on it.
   */
  private confirm(): void {
    const { provice, countryShow } = this.all[this.province]!;
    const city = this.towns[this.city]!;
    const home = place();
    if (city === home.city && provice === home.provincial) {
      reg.commonUi.createShowTipInfo('您已经住在这里了');
      return;
    }
    // A province with a single town is shown by its own name alone.
    const shown = this.towns.length > 1 ? `${provice} ${city}` : provice;
    reg.commonUi.createDialogInfo({
      title: reg.lang.get('GK_Tip'),
      content: `确定将您的地址修改为：${shown}<br /><color=#F51D28>每个账号只能修改一次地址</color>`,
      // The town comes first, then the province, then `countryShow`, parted by bars. The same
      // string goes to the server and to moveTo, so the order must suit both.
      rightFun: () => this.send([city, provice, countryShow].join('|')),
    });
  }

  private send(position: string): void {
    request(reg.pb.M_ID_MODIFY_POSITION, { position }, () => {
      // The move comes before the redraws, so that they can read the new home.
      moveTo(position);
      reg.ui.main?.updatePlayerDingWeiRed();
      reg.ui.main?.showIdentityTipInfo();
      reg.ui.playerInfoLay?.showPlayerInfo();
      // The page below names his title, which names the province.
      refresh('invest', 'updateUiInfo');
      // The popup may have been closed while the request was under way.
      if (this.valid) this.node.destroy();
    });
  }
}

function showProvince(cell: Node, name: string, isChosen: boolean): void {
  const label = bindUnder(cell, 'label', Label);
  label.text = name;
  label.node.color = isChosen ? color.text.onLight : color.text.onTab;
  // The chosen province takes picture 02, the others 01.
  ResMgr.loadSpf(`myGui/Sign/ranking_btn_0${isChosen ? 2 : 1}`, bindUnder(cell, 'ground', Sprite));
}

function showCity(cell: Node, name: string, isChosen: boolean): void {
  bindUnder(cell, 'label', Label).text = name;
  // Set for both cases, so a cell filled again loses its old tick.
  bindUnder(cell, 'gouSpr', Node).active = isChosen;
  ResMgr.loadSpf(isChosen ? 'ui/row-own' : 'ui/row', bindUnder(cell, 'ground', Sprite));
}
