import { staffManagerStateType } from '../core/enums/town';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import { Component, Label, Node, ProgressBar, RichText, Sprite } from '../engine';
import type { buildingNanagerTemp } from '../net/records';
import { bind, bindUnder } from '../ui/bind';
import { entriesOf } from '../ui/common/prizes';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { request } from '../ui/request';
import { showStars } from '../ui/widgets/looks';
import { canPay, showCost } from '../ui/widgets/prices';
import { write } from '../ui/write';

declare module '../core/registry' {
  interface Screens {
    staffSMUpdate: StaffSMUpdateLay;
  }
}

const { LOCK, UPDATE, COMPLETED, UNLOCK } = staffManagerStateType;
/** Of a star, or of a chance: 1000 is all of it. */
const percent = (value: number) => `${(value / 10).toFixed(1)}%`;

/** One manager: not yet here, to be hired, to be promoted, or at the top. */
export class StaffSMUpdateLay extends Component implements Told<'StaffSMUpdateLay'> {
  static readonly key = 'staffSMUpdate';
  private manager: buildingNanagerTemp = { id: 0, exp: 0 };
  private readonly ui = bind(this, { updateLay: Node, completeLay: Node, unlockLay: Node, lockLay: Node });

  setStaffUpdateData(manager: buildingNanagerTemp): void {
    this.manager = manager;
    if (this.loaded) this.updateUiInfo();
  }

  override onLoad(): void {
    const { ui } = this;
    for (const face of [ui.updateLay, ui.completeLay, ui.unlockLay, ui.lockLay]) {
      onTap(bindUnder(face, 'closeBut', Node), () => this.node.destroy());
    }
    onTap(bindUnder(ui.updateLay, 'updateBut', Node), () => this.promote());
    onTap(bindUnder(ui.unlockLay, 'unlockBut', Node), () => this.promote());
    this.updateUiInfo();
  }

  override onDestroy(): void {
    refresh('staffSM', 'updateUiInfo');
  }

  updateUiInfo(): void {
    const { ui, state, row } = this;
    const faces = { [UPDATE]: ui.updateLay, [COMPLETED]: ui.completeLay, [UNLOCK]: ui.unlockLay, [LOCK]: ui.lockLay };
    for (const [of, face] of Object.entries(faces)) face.active = Number(of) === state;
    const face = faces[state];
    if (!row || !face) return;
    bindUnder(face, 'descRit', RichText).text = row.description;
    ResMgr.loadSpf(`myGui/buildManager/${row.pic}`, bindUnder(face, 'renSpr', Sprite));
    if (state === LOCK) {
      bindUnder(face, 'conditionLab', Label).text = `${row.unlockNum}个10级建筑可解锁`;
      return;
    }
    const { BuildManagUpdateDB } = reg.db;
    const addition = Number(BuildManagUpdateDB[state === UNLOCK ? 1 : this.step]?.addition ?? 0) / 10;
    bindUnder(face, 'addLab', Label).text = `+${state === UNLOCK ? addition : addition.toFixed(1)}%`;
    if (state !== UNLOCK) showStars(bindUnder(face, 'stars', Node), this.step);
    if (state === UPDATE) this.showProgress(face, row.name);
    const [price] = this.price;
    if (price) showCost(face, price);
  }

  private get row() {
    return reg.db.BuildManagDB[this.manager.id];
  }

  private get step(): number {
    return Math.floor(this.manager.exp / reg.userMgr.StaffManagerStarPer);
  }

  private get state(): number {
    const { exp } = this.manager;
    if (exp < 0) return LOCK;
    if (exp === 0) return UNLOCK;
    return this.step >= Object.keys(reg.db.BuildManagUpdateDB).length ? COMPLETED : UPDATE;
  }

  private get price() {
    const next = this.state === LOCK ? null : reg.db.BuildManagUpdateDB[this.step + 1];
    return entriesOf(next?.consume).slice(0, 1);
  }

  private showProgress(face: Node, name: string): void {
    const { StaffManagerStarPer } = reg.userMgr;
    const done = this.manager.exp % StaffManagerStarPer;
    const next = reg.db.BuildManagUpdateDB[this.step + 1];
    bindUnder(face, 'titleLab', Label).text = name;
    bindUnder(face, 'expPrb', ProgressBar).progress = done / StaffManagerStarPer;
    write(face, {
      expLab: percent(done),
      chanceLab: percent(Number(next?.fakeprobability)),
      gainLab: `+${percent(Number(next?.addExp))}`,
    });
  }

  /** Not every attempt succeeds, though each is paid for. */
  private promote(): void {
    const { price } = this;
    const { id, exp } = this.manager;
    if (!price.length || !canPay(...price)) return;
    request(reg.pb.M_ID_UPDATE_BUILDING_MANAGER, { buildMangerId: id }, reply => {
      const { audioMgr, commonUi, fun, userMgr } = reg;
      userMgr.updateBuildManagerByMsg(reply);
      if (!reply.buildManager) return;
      this.setStaffUpdateData(reply.buildManager);
      if (reply.buildManager.exp <= exp) {
        commonUi.createShowTipInfo('这次没有成功，再试一次吧');
        return;
      }
      fun.addNodeAndCreateSpineAction({ node: bindUnder(this.ui.updateLay, 'renSpr', Node), path: 'ui005/ui005' });
      audioMgr.playSFX(audioMgr.SOUND_PATH_UPGRAD_SMALL);
    });
  }
}
