import { reg } from '../../core/registry';
import { Component, Label, Node, Sprite } from '../../engine';
import { bind, bindUnder } from '../../ui/bind';
import { ResMgr } from '../../ui/ResMgr';
import { incomeOf, type OwnSeat, secondsOf } from './ownSeats';
import { rateText } from './station';

const PLACES = [1, 2, 3, 4, 5, 6];
const DAYS_TO_MINUTES = 2;

/** One of the player's seats: who sits there, for how long, and what came of it. */
export class OwnSeatRow extends Component {
  private seat!: OwnSeat;
  private readonly ui = bind(this, {
    houseSpr: Sprite,
    areaLab: Label,
    rateLab: Label,
    incomeLab: Label,
    timeLab: Label,
  });

  show(seat: OwnSeat): void {
    const { ui } = this;
    const { pos, station, stationId, talentIds } = seat;
    this.seat = seat;
    ResMgr.loadSpf(`myGui/rich/${station.icon}`, ui.houseSpr);
    ui.areaLab.text = `${station.name}#${pos}`;
    ui.rateLab.text = `金融币X${rateText(stationId, pos)}`;
    for (const place of PLACES) {
      const head = bindUnder(this.node, `talent${place}`, Node);
      const talentId = talentIds[place - 1];
      if (talentId) reg.commonUi.showTalentHead(head, talentId);
      else ResMgr.loadSpf('myGui/talent/talent_icon_02', head.get(Sprite));
    }
    this.updateSingleFinanceUiInfo();
  }

  /** Rows out of view rest. */
  updateSingleFinanceUiInfo(): void {
    if (!this.node.active) return;
    this.ui.incomeLab.text = `金融币+${incomeOf(this.seat)}`;
    this.ui.timeLab.text = reg.time.getTimeStrByEndTimeDHMS(secondsOf(this.seat), DAYS_TO_MINUTES);
  }
}
