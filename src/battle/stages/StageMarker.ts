import { reg } from '../../core/registry';
import type { Mission } from '../../data/rows';
import { Component, Label, Node, Sprite, type Vec2 } from '../../engine';
import { bind } from '../../ui/bind';
import { CompAction } from '../../ui/CompAction';
import { entriesOf } from '../../ui/common/prizes';
import { ResMgr } from '../../ui/ResMgr';

type State = 'passed' | 'current' | 'locked';

/** What stands farther up the road is smaller, and the stage that is on is a little larger. */
const zoomAt = (y: number, state: State) => (0.9 - y * 0.0005) * (state === 'current' ? 1.1 : 1);
/** From the road to the middle of the medal. */
const RAISED = 26;
/** From the middle of the map to where a phone's screen ends, but for a little room. */
const EDGE = 367;

/** A stage on the map: its medal on a pedestal, its name, and what clearing it brings. */
export class StageMarker extends Component {
  private readonly ui = bind(this, {
    guangSpr: Node,
    dizuoSpr: Sprite,
    butSpr: Node,
    spr: Sprite,
    iconSpr: Sprite,
    mingziLab: Label,
    jiesuoSpr: Node,
    jiesuoLab: Label,
    tipSpr: Node,
  });

  show(stage: Mission, { x, y }: Vec2): void {
    const { ui, node } = this;
    const state = stateOf(stage);
    const isCurrent = state === 'current';
    const isBoss = stage.bossIcon !== '0';
    const scale = zoomAt(y, state);
    Object.assign(node, { x, y: y + RAISED, scale, zOrder: isCurrent ? 2 : 1 });
    ui.guangSpr.active = isCurrent;
    ui.mingziLab.node.active = state !== 'locked';
    ui.mingziLab.text = stage.name;
    const medal = state === 'locked' ? 3 : isCurrent && isBoss ? 2 : 1;
    ResMgr.loadSpf(`myGui/check/check_btn_0${medal}`, ui.spr);
    ResMgr.loadSpf(`myGui/check/img_dizuo${state === 'locked' ? '_g' : ''}`, ui.dizuoSpr);
    ui.iconSpr.node.active = medal === 1;
    if (medal === 1) ResMgr.loadSpf(`myGui/check/check_${isCurrent ? 'fontImg_01' : 'icon_05'}`, ui.iconSpr);
    const gain = isCurrent ? gainOf(stage) : '';
    ui.jiesuoSpr.active = gain !== '';
    ui.jiesuoLab.text = gain;
    this.placeGain(x / scale, EDGE / scale);
    CompAction.clearActionShake(ui.butSpr);
    if (isCurrent) CompAction.actionShakeHead(ui.butSpr);
  }

  /** Over the medal, but where the screen ends only its tip. */
  private placeGain(x: number, edge: number): void {
    const { jiesuoSpr, tipSpr } = this.ui;
    const reach = edge - jiesuoSpr.width / 2;
    jiesuoSpr.x = Math.max(-reach, Math.min(reach, x)) - x;
    tipSpr.x = -jiesuoSpr.x;
  }
}

function stateOf(stage: Mission): State {
  const { userMgr } = reg;
  if (userMgr.isMissionPassed(stage)) return 'passed';
  return stage.pointid === userMgr.missionStatic?.pointid ? 'current' : 'locked';
}

/** Who joins, or what is unlocked. */
function gainOf({ unlockbuilding }: Mission): string {
  const { ITEM_BIG_TYPE_BUILD, ITEM_BIG_TYPE_TALENT, ITEM_BIG_TYPE_VEHICLE } = reg.goods;
  const [prize] = entriesOf(unlockbuilding);
  if (prize?.bigType === ITEM_BIG_TYPE_BUILD) return `通关解锁${reg.db.BuildBaseDB[prize.typeId]?.name}`;
  const isNamed = prize && [ITEM_BIG_TYPE_TALENT, ITEM_BIG_TYPE_VEHICLE].includes(prize.bigType);
  return isNamed ? `通关获得${prize.name}` : '';
}
