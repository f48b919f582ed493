import { reg } from '../../core/registry';
import { Button, Component, Node, Sprite } from '../../engine';
import { bind, bindUnder } from '../../ui/bind';
import { CompAction } from '../../ui/CompAction';
import { getLastLayer } from '../../ui/common/layers';
import { ResMgr } from '../../ui/ResMgr';
import { showMansion } from '../../ui/widgets/mansion';
import { shownTown } from '../shownTown';
import { floatGold, isInView } from './floatGold';
import { GoldTaps, ownMansion } from './GoldTaps';

/** Under these screens the butler taps along where the player can see it. */
const VISIBLE_UNDER = ['mainBuildLay', 'mansionUpdateLay'];

/** The mansion, which gives gold for every tap. */
export class Mansion extends Component {
  private readonly taps = new GoldTaps();
  /** Seconds until the butler's next tap, and the part of the mansion that he taps then. */
  private curAutoClickTime = 0;
  private autoSprIndex = 0;
  private readonly ui = bind(this, {
    mansionTouchLay: Button,
    fingerArr: Node,
    airship: Node,
    1: Node,
    2: Node,
    3: Node,
  });

  override onLoad(): void {
    // Without the sound of a button: it has one of its own.
    this.ui.mansionTouchLay.node.on('click', () => this.tap());
    CompAction.setNodeUpDownAction(this.ui.airship, 2.5, 8);
  }

  override update(dt: number): void {
    const { autoClickTimes = 0, addGoldSpeed = 0 } = ownMansion() ?? {};
    if (!autoClickTimes) return;
    this.curAutoClickTime -= dt;
    if (this.curAutoClickTime > 0 || !VISIBLE_UNDER.includes(getLastLayer()?.name ?? '')) return;
    this.curAutoClickTime = 1 / autoClickTimes;
    this.showAutomaticTap(addGoldSpeed);
  }

  updateMansionUiInfo(): void {
    const { isShowSelf, playerData } = shownTown;
    const level = isShowSelf ? reg.userMgr.mansionLevel : playerData?.mansionLevel;
    const pictures = this.parts.map(part => bindUnder(part, 'spr', Sprite));
    showMansion(pictures, level ?? 0);
  }

  /** The server has sent the player's gold. */
  confirmGold(): void {
    this.taps.confirm();
    this.showAddMansionGold();
  }

  showAddMansionGold(): void {
    reg.ui.main?.topics.selfPlayerInfoLay.showGoldNum(this.taps.unconfirmed);
  }

  sendMansionTouchGold(): void {
    this.taps.sendMansionTouchGold();
  }

  setMainsionEffect(): void {
    const { audioMgr, fun } = reg;
    fun.addNodeAndCreateSpineAction({ node: this.ui[1], path: 'ui039/ui039', pos: { x: 0, y: 80 }, scale: 2 });
    audioMgr.playSFX(audioMgr.SOUND_PATH_BUILD_UP);
  }

  showMansionFinger(): void {
    reg.fun.addFingerLay(this.ui.fingerArr);
  }

  removeFinger(): void {
    reg.fun.removeFingerLay(this.ui.fingerArr);
  }

  private get parts(): Node[] {
    return [this.ui[1], this.ui[2], this.ui[3]];
  }

  private tap(): void {
    if (shownTown.isShowSelf) {
      this.taps.addMansionTouchGold();
      this.showAddMansionGold();
      this.showAddMansionTouchUi();
    }
    this.removeFinger();
  }

  private showAddMansionTouchUi(): void {
    const house = this.ui[1];
    const gold = ownMansion()?.addGoldSpeed;
    if (!gold || !isInView(house)) return;
    floatGold(house, gold);
    reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_GET_GOLD);
    playerMansionUpAction(this.parts);
    CompAction.showGoldDropOutEffect(house);
  }

  private showAutomaticTap(gold: number): void {
    const part = this.parts[this.autoSprIndex];
    this.autoSprIndex = (this.autoSprIndex + 1) % this.parts.length;
    if (part && shownTown.isShowSelf && ResMgr.isAllLoadSpa && isInView(part)) floatGold(part, gold);
  }
}

/** Each begins when the one before it is halfway up. */
function playerMansionUpAction([first, ...others]: Node[]): void {
  if (first) CompAction.setNodeToUpAction(first, () => playerMansionUpAction(others));
}
