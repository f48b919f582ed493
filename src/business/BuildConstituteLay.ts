/*
 * Lists the player's talents and lets each be appointed to one building or dismissed from it.
 * setData names the building, onLoad ties the list to the talents, and fill writes each row
 * according to where its talent works. A tap goes through appoint to dispatchTalents, whose
 * callback reloads the list so that labels and buttons follow the new state.
 */
import { reg } from '../core/registry';
import { Component, Node, Sprite } from '../engine';
import type { TalentEntry } from '../player/talents';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { speedText } from '../ui/features/speed';
import { ResMgr } from '../ui/ResMgr';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { write } from '../ui/write';
import { dispatchTalents } from './dispatchTalents';

declare module '../core/registry' {
  interface Screens {
    buildConstituteLay: BuildConstituteLay;
  }
}

/** Appoints one talent after another to a building, or dismisses him. */
export class BuildConstituteLay extends Component implements Told<'BuildConstituteLay'> {
  static readonly key = 'buildConstituteLay';
  private buildingId = 0;
  private readonly ui = bind(this, { talents: ScrollViewEx });

  /**
   * Stores the building and redraws nothing; rows that are already filled need updateData.
   */
  setData(buildingId: number): void {
    this.buildingId = buildingId;
  }

  override onLoad(): void {
    fillList(this.ui.talents, {
      records: () => Object.values(reg.userMgr.talentList),
      fill: (row, talent) => this.fill(row, talent),
    });
  }

  updateData(): void {
    this.ui.talents.reloadData();
  }

  /**
   * The talent must have an entry in TalentDB. One without a known building shows "-" as his
   * place.
   */
  private fill(row: Node, talent: TalentEntry): void {
    const { commonUi, db, userMgr } = reg;
    const { talentId, level, buildingId } = talent;
    const { name, quality } = db.TalentDB[talentId]!;
    const isHere = buildingId === this.buildingId;
    write(row, {
      nameLab: name,
      levelLab: `LV${level}`,
      speedLab: `+${speedText(userMgr.getTalentSpeed(talent))}`,
      placeLab: db.BuildBaseDB[buildingId ?? 0]?.name ?? '-',
    });
    commonUi.showTalentHead(bindUnder(row, 'headSpr', Node), talentId);
    ResMgr.loadSpf(`myGui/talent/talent_other_0${quality}`, bindUnder(row, 'qualitySpr', Sprite));
    bindUnder(row, 'currentLab', Node).active = isHere;
    for (const [button, shown] of [['appointBut', !isHere] as const, ['dismissBut', isHere] as const]) {
      const node = bindUnder(row, button, Node);
      node.active = shown;
      // The tap does the opposite of what held when the row was filled, so a row has to be filled
      // again after a change.
      onTap(node, () => this.appoint(talentId, !isHere));
    }
  }

  private appoint(talentId: number, isWanted: boolean): void {
    // The talent is taken out first, so appointing him twice cannot list him twice. With 3 and 5
    // in the building, appointing 7 sends [3, 5, 7] and dismissing 5 sends [3]. A building without
    // an entry counts as empty.
    const others = reg.userMgr.buildList[this.buildingId]?.talentIds.filter(id => id !== talentId) ?? [];
    dispatchTalents(this.buildingId, isWanted ? [...others, talentId] : others, () => this.updateData());
  }
}
