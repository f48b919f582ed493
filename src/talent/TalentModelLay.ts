/*
 * Fills one card of a roster, for the player himself or for somebody else. setData takes an id and
 * looks for the talent in the list it was given, or else in the player's own; one who isn't found
 * there is drawn from his table row alone.
 */
import { reg } from '../core/registry';
import { Component, Label, Node } from '../engine';
import type { TalentMap } from '../player/talents';
import type { VehicleMap } from '../player/vehicles';
import { bind } from '../ui/bind';
import { showTalentCard } from '../ui/widgets/talentCard';

export interface TalentModel {
  talentId: number;
  /** Of another player. */
  talentList?: TalentMap | null;
  vehicleList?: VehicleMap | null;
}

/** Somebody in a roster: how far he has come, what he drives, and whether he can be raised. */
export class TalentModelLay extends Component {
  private readonly ui = bind(this, { aptLab: Label, carSpr: Node, redSpr: Node });

  setData({ talentId, talentList, vehicleList }: TalentModel): void {
    const { ui } = this;
    const { db, userMgr } = reg;
    const row = db.TalentDB[talentId];
    if (!row) return;
    const talent = (talentList ?? userMgr.talentList)[talentId];
    const apt = talent ? userMgr.getTalentApt(talent, null, vehicleList) : row.qualification;
    showTalentCard(this.node, row, talent ?? null);
    ui.aptLab.text = `资质:${apt}`;
    ui.carSpr.active = talent !== undefined && userMgr.getCurTalentEquipVehicle(talent, vehicleList) !== null;
    // A given talentList means another player's roster, where there is nothing to raise, so the
    // red point stays off.
    ui.redSpr.active =
      !talentList && (userMgr.getTalentIsCanTuPo(talent) || userMgr.getTalentGoldUpdateSkillIsCanUpdate(talent));
  }
}
