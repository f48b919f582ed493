import { reg } from '../core/registry';
import { Button, Component, Label, Node } from '../engine';
import type { smSyncLooseMoney, VehicleTemp } from '../net/records';
import { bind } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { askToSkip, endParade, showOwner } from './parades';

declare module '../core/registry' {
  interface Screens {
    vehicleGoOutLay: VehicleGoOutLay;
  }
}

const LANES = 4;
const SECONDS = 4;
/** Which convoy a vehicle leads. */
const CONVOYS: Record<number, string> = {
  400021: 'chedui01',
  400022: 'chedui03',
  400023: 'chedui02',
  400024: 'chedui04',
  400025: 'chedui05',
  400026: 'chedui07',
  400027: 'chedui08',
  400028: 'chedui06',
};
const ARRIVES = 1;

/** The same parade seen from above: on four roads, the most frequent vehicles first. Nothing in the game opens it. */
export class VehicleGoOutLay extends Component {
  static readonly key = 'vehicleGoOutLay';
  private parade!: smSyncLooseMoney;
  private vehicles: VehicleTemp[] = [];
  private readonly ui = bind(this, { nameLab: Label, vehicleLay: Node, skipBut: Button });

  override onLoad(): void {
    const { ui } = this;
    const parade = reg.userMgr.vehicleGoOutList.shift();
    if (!parade) {
      this.node.destroy();
      return;
    }
    this.parade = parade;
    this.vehicles = groupsOf(parade.list).flat();
    ui.nameLab.text = parade.playerName;
    showOwner(this.node, parade);
    onTap(ui.skipBut.node, () => askToSkip(this));
    reg.fun.addNodeAndCreateSpineAction({ node: this.node, path: 'yanhua2/yanhua', isloop: true });
    for (let lane = 0; lane < LANES; lane++) this.drive(lane);
  }

  private drive(index: number): void {
    const vehicle = this.vehicles[index];
    if (!vehicle) return;
    const { width, height } = this.ui.vehicleLay;
    const { vehicleChangeLv2, vehicleChangeStar, VehicleDB } = reg.db;
    const lane = height - 150 * (index % LANES);
    const isPolished = VehicleDB[vehicle.typeId]!.star >= vehicleChangeStar && vehicle.lv >= vehicleChangeLv2;
    const car = reg.action.playVehicleGoOut({
      startPos: { x: -100, y: lane - 100 },
      endPos: { x: width + 100, y: lane - 200 },
      time: SECONDS,
      index,
      aniPath: `chedui/${CONVOYS[vehicle.typeId] ?? 'chedui'}`,
      actionName: isPolished ? 'animation2' : 'animation',
      fun: (_, phase) => {
        if (phase === ARRIVES) this.drive(index + LANES);
        else this.leave(car, index);
      },
    });
    if (isPolished && vehicle.lv >= reg.db.vehicleChangeLv3) {
      reg.fun.addNodeAndCreateSpineAction({ node: car, path: 'guang2/guang2', name: 'glow', scale: 0.5, isloop: true });
    }
    // The pictures look to the left.
    car.scaleX = -1;
    this.ui.vehicleLay.add(car);
  }

  private leave(car: Node, index: number): void {
    car.destroy();
    if (index === this.vehicles.length - 1) endParade(this, this.parade);
  }
}

/** By type, the largest group first. */
const groupsOf = (list: readonly VehicleTemp[]): VehicleTemp[][] => {
  const types = [...new Set(list.map(({ typeId }) => typeId))];
  return types.map(type => list.filter(({ typeId }) => typeId === type)).sort((a, b) => b.length - a.length);
};
