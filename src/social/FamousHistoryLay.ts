/*
 * Shows the champions of one hall: the present holder large at the top, and the whole list below.
 * The hall must be chosen before the page loads, because onLoad reads it once to fetch the
 * champions and the title, and nothing redraws later. The first champion in the list is taken as
 * the holder, and he appears in the list as well.
 */
import { unionTitle } from '../core/names';
import { reg } from '../core/registry';
import { Button, Component, Label, Node } from '../engine';
import type { FameTemp } from '../net/records';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { addTalentSkillEffect, updatePlayerHeadImgByData, updateVehicleImgByData } from '../ui/features/pictures';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { write } from '../ui/write';
import { identityOf } from './rankedRow';

/** All who have ever held a hall, below the one who holds it now. */
export class FamousHistoryLay extends Component implements Told<'FamousHistoryLay'> {
  private viewFameType = 1;
  private readonly ui = bind(this, {
    guanbiBut: Button,
    titleLbl: Label,
    topPanel: Node,
    manSpr: Node,
    vehicleSpi: Node,
    nameLabel: Label,
    titleLabel: Label,
    unionLabel: Label,
    likesLbl: Label,
    locationLabel: Label,
    history: ScrollViewEx,
  });

  /**
   * Only stores the hall, so a call after loading changes nothing on the page. Without a call it
   * is hall 1.
   */
  setViewFameType(kind: number): void {
    this.viewFameType = kind;
  }

  override onLoad(): void {
    const { ui, viewFameType } = this;
    // A hall without a list is treated as empty, which leaves the top panel hidden and the list
    // without rows.
    const champions = reg.userMgr.getFameList(viewFameType) ?? [];
    onTap(ui.guanbiBut.node, () => this.node.destroy());
    ui.titleLbl.text = reg.db.FameHallDB[viewFameType]?.name ?? '';
    this.showHolder(champions[0]);
    fillList(ui.history, {
      records: () => champions,
      fill: (cell, { headUrl, playerName, enterTime, likeValue }) => {
        updatePlayerHeadImgByData(headUrl, bindUnder(cell, 'headIcon', Node));
        write(cell, { nameLabel: playerName, timeLabel: dayOf(enterTime), likesLabel: likeValue ?? 0 });
      },
    });
  }

  /**
   * Visibility is settled before the early return, so that an empty hall hides the panel, the
   * portrait and the car.
   */
  private showHolder(holder: FameTemp | undefined): void {
    const { ui } = this;
    const talent = reg.db.TalentDB[holder?.talentId ?? 0];
    ui.topPanel.active = holder !== undefined;
    ui.manSpr.active = talent !== undefined;
    // The car shows only beside a known talent, and a vehicle type of 0 or none hides it.
    ui.vehicleSpi.active = Boolean(talent && holder?.vehicleTypeId);
    if (!holder) return;
    addTalentSkillEffect(talent, ui.manSpr);
    updateVehicleImgByData({ typeId: holder.vehicleTypeId ?? 0, lv: holder.vehicleLevel ?? 0 }, ui.vehicleSpi);
    updatePlayerHeadImgByData(holder.headUrl, bindUnder(ui.topPanel, 'headIcon', Node));
    ui.nameLabel.text = holder.playerName;
    ui.titleLabel.text = identityOf(holder);
    ui.unionLabel.text = holder.unionName ? unionTitle(holder.unionName) : '无商会';
    ui.likesLbl.text = `人气：${holder.likeValue}`;
    ui.locationLabel.text = holder.city || '未定位';
  }
}

/**
 * Keeps the first ten characters, so a text that begins yyyy-mm-dd becomes yyyy/mm/dd and the time
 * of day is dropped.
 */
const dayOf = (time: number): string => reg.time.timeToString(time).slice(0, 10).replaceAll('-', '/');
