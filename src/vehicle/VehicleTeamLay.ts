import { html2Escape } from '../core/markup';
import { reg } from '../core/registry';
import { Button, backOut, Component, call, delay, moveTo, Node, RichText, Sprite, sequence } from '../engine';
import type { smSyncLooseMoney } from '../net/records';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { whenDrawn } from '../ui/common/whenDrawn';
import { vehiclePictures } from '../ui/features/pictures';
import { ResMgr } from '../ui/ResMgr';
import { askToSkip, endParade, isOwn, showOwner } from './parades';

declare module '../core/registry' {
  interface Screens {
    vehicleTeamLay: VehicleTeamLay;
  }
}

/** The floats: where each comes to stand, and how long after the first it sets out. */
const FLOATS = [
  { y: -200, wait: 0 },
  { y: -500, wait: 0.25 },
  { y: -800, wait: 0.5 },
];
const SEATS = 2;
const WAVE = FLOATS.length * SEATS;
const OUTSIDE = 400;
const FIREWORKS = 'chezhanyanhua';

/** Small fleets take their time. */
const paceOf = (vehicles: number) => (vehicles <= 18 ? 2 : vehicles <= 30 ? 1.5 : 1);

/** Somebody's vehicles drive through the town, six at a time. */
export class VehicleTeamLay extends Component implements Told<'VehicleTeamLay'> {
  static readonly key = 'vehicleTeamLay';
  private parade!: smSyncLooseMoney;
  private playIndex = 0;
  private closed: (() => void) | null = null;
  private readonly ui = bind(this, { nameRit: RichText, vehicleLay: Node, fireworks: Node, skipBut: Button });

  /** Runs once, when the screen has gone. */
  setOnDestroyCallback(closed: () => void): void {
    this.closed = closed;
  }

  override onLoad(): void {
    const { ui } = this;
    const parade = reg.userMgr.vehicleGoOutList.shift();
    if (!parade) {
      this.node.destroy();
      return;
    }
    this.parade = parade;
    const name = html2Escape(parade.playerName);
    ui.nameRit.text = `<color=#FFE27A>${name}</color><color=#FFFFFF>的车队出行中</color>`;
    showOwner(this.node, parade);
    onTap(ui.skipBut.node, () => (isOwn(parade) ? this.node.destroy() : askToSkip(this)));
    this.goOn();
    // Those of the later waves come meanwhile.
    for (const picture of vehiclePictures(parade.list)) ResMgr.loadSpf(picture);
  }

  override onDestroy(): void {
    this.closed?.();
    this.closed = null;
  }

  private drive(wave: readonly { typeId: number }[]): void {
    const pace = paceOf(this.parade.list.length);
    const last = Math.ceil(wave.length / SEATS) - 1;
    for (const [index, { y, wait }] of FLOATS.entries()) {
      const float = bindUnder(this.ui.vehicleLay, `row${index + 1}`, Node);
      this.load(float, wave.slice(index * SEATS, (index + 1) * SEATS));
      if (index > last) continue;
      const to = { x: -this.ui.vehicleLay.width / 2, y };
      const arrival = [delay(wait * pace), moveTo(0.8 * pace, to).ease(backOut), call(() => light(float, true))];
      if (index === last)
        arrival.push(
          delay(0.5 * pace),
          call(() => this.goOn()),
        );
      float.run(sequence(...arrival));
    }
    this.scheduleOnce(() => this.fire(), pace);
  }

  private load(float: Node, vehicles: readonly { typeId: number }[]): void {
    float.active = vehicles.length > 0;
    float.x = OUTSIDE;
    light(float, false);
    for (let seat = 0; seat < SEATS; seat++) {
      const place = bindUnder(float, `car${seat + 1}`, Node);
      const row = reg.db.VehicleDB[vehicles[seat]?.typeId ?? 0];
      place.active = row !== undefined;
      if (row) ResMgr.loadSpf(ResMgr.vehicleFrontPath + row.pic, bindUnder(place, 'carSpr', Sprite));
    }
  }

  private fire(): void {
    const path = `chedui/${FIREWORKS}`;
    reg.fun.addNodeAndCreateSpineAction({ node: this.ui.fireworks, path, actionName: FIREWORKS });
  }

  private goOn(): void {
    const wave = this.parade.list.slice(this.playIndex, this.playIndex + WAVE);
    this.playIndex += WAVE;
    if (wave.length) whenDrawn(this, vehiclePictures(wave), () => this.drive(wave));
    else endParade(this, this.parade);
  }
}

function light(float: Node, isLit: boolean): void {
  for (const place of ['car1', 'car2']) bindUnder(bindUnder(float, place, Node), 'lampSpr', Node).active = isLit;
}
