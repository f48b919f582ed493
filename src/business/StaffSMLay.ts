import { itemIdType } from '../core/enums/goods';
import { reg } from '../core/registry';
import type { BuildManager } from '../data/rows';
import { Component, Label, Node, Sprite } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import { ResMgr } from '../ui/ResMgr';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { tintPlate } from '../ui/widgets/looks';
import { write } from '../ui/write';

declare module '../core/registry' {
  interface Screens {
    staffSM: StaffSMLay;
  }
}

/** Has not come yet. */
export const ABSENT = -1;
const [GREY, GREEN, ORANGE] = [0, 2, 4];

/** Those who run the buildings, and what they bring the whole town. */
export class StaffSMLay extends Component {
  static readonly key = 'staffSM';
  private readonly ui = bind(this, {
    captionLab: Label,
    countLab: Label,
    addLab: Label,
    cardLab: Label,
    managers: ScrollViewEx,
  });

  override start(): void {
    fillList(this.ui.managers, {
      columns: 4,
      records: () => Object.values(reg.db.BuildManagDB),
      fill: (cell, manager) => this.fill(cell, manager),
      tap: ({ id }) => reg.commonUi.createStaffSMUpdateLay(reg.userMgr.buildManagerList[id] ?? { id, exp: ABSENT }),
    });
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    const { ui } = this;
    const { userMgr } = reg;
    ui.captionLab.text = `${userMgr.buildOpenManagerLevel}级建筑数量：`;
    ui.countLab.text = userMgr.getMaxBuildLvNum();
    ui.addLab.text = `+${(100 * userMgr.getBuildManagerAdd()).toFixed(1)}%`;
    ui.cardLab.text = userMgr.getItemNumByType(itemIdType.BUILD_MANAGER_CARD);
    if (this.hasStarted) ui.managers.reloadData();
  }

  private fill(cell: Node, { id, name, unlockNum }: BuildManager): void {
    const { userMgr } = reg;
    const manager = userMgr.buildManagerList[id];
    const step = Math.floor((manager?.exp ?? 0) / userMgr.StaffManagerStarPer);
    const look = manager ? (step ? GREEN : ORANGE) : GREY;
    const picture = bindUnder(cell, 'spr', Sprite);
    ResMgr.loadSpf(`ui/card-${look}`, bindUnder(cell, 'card', Sprite));
    tintPlate(bindUnder(cell, 'nameLab', Node), look);
    ResMgr.loadSpf(`myGui/buildManager/${id}`, picture);
    ResMgr.loadSpf(manager ? 'ui/tag' : 'ui/pill', bindUnder(cell, 'stateSpr', Sprite));
    picture.grey = !manager;
    write(cell, {
      nameLab: name,
      levelLab: step ? `Lv${step}` : '',
      stateLab: manager ? '可解锁' : '未解锁',
      conditionLab: `${unlockNum}个10级建筑可解锁!`,
    });
    bindUnder(cell, 'namePlate', Node).active = manager !== undefined;
    bindUnder(cell, 'conditionSpr', Node).active = !manager;
    bindUnder(cell, 'stateSpr', Node).active = !step;
    bindUnder(cell, 'redSpr', Node).active = manager !== undefined && userMgr.getSingerManagerIsCanUpdate(manager);
  }
}
