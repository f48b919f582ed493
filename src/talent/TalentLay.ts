import { reg } from '../core/registry';
import type { Talent } from '../data/rows';
import type { TalentEntry } from '../player/talents';
import { ResMgr } from '../ui/ResMgr';
import { isHeld, Roster } from './Roster';

declare module '../core/registry' {
  interface Screens {
    talentLay: TalentLay;
  }
}

/** The player's own roster, a main tab of the home screen. */
export class TalentLay extends Roster {
  static readonly key = 'talentLay';

  /** Whoever comes here opens somebody, a newcomer the only one he has: that page comes while he looks around. */
  override start(): void {
    super.start();
    ResMgr.loadPre('prefabs/RC_shengjiLay', () => {});
    const first = this.list.find(isHeld);
    if (first) ResMgr.loadSpf(`${ResMgr.talentFrontPath}${first.talentId}`);
  }

  /** Much may have changed since the tab was last shown: meanwhile nothing is drawn. */
  override onEnable(): void {
    this.updateUiByState();
  }

  override onDisable(): void {
    reg.userMgr.isTalentShowVehicleEquip = false;
  }

  /** Goods for a star may come over this list, from the shop or a letter. */
  updateItemUiInfo(): void {
    this.updateRedPoint();
  }

  /** Marks whoever can be raised by now. */
  updateRedPoint(): void {
    if (this.node.activeInTree) this.parts.talents.reloadData();
  }

  override updateUiByState(): void {
    if (this.node.activeInTree) super.updateUiByState();
  }

  /** Whoever is opened, the others of his kind can be leafed through from there. */
  protected override choose(talent: TalentEntry | Talent): void {
    const { commonUi } = reg;
    if (isHeld(talent)) commonUi.createTalentUpLay(talent.talentId, undefined, this.list.filter(isHeld));
    else commonUi.createShowTalentInfo(talent.Id, undefined, this.list.filter(other => !isHeld(other)) as Talent[]);
  }
}
