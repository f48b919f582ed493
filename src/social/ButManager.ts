/*
 * Runs the small menu that opens over a list of players: copy the name, befriend or part, and
 * visit. The caller hands in a record of the tapped player, which decides whether the second
 * button shows, what it says and what it does. Drawing sets that button first, then settles the
 * bubble and places it by the tapped row. Copying and visiting close the menu at once, while the
 * friendship calls get the closing as a callback.
 */
import { FRIEND_ITEM_TYPE } from '../core/enums/social';
import { reg } from '../core/registry';
import { Button, Component, Label, Node } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import { getGameWinSize, rootPosition } from '../ui/common/fit';
import type { Told } from '../ui/common/setups';
import { onTap, spareFingerOnTop } from '../ui/common/taps';
import { toneButton } from '../ui/widgets/states';
import { askForFriendship, askToPart } from './friendship';

type Tapped = Parameters<Told<'ButManager'>['setData']>[0];

const { NORMAL, APPLY, SEARCH, RANK } = FRIEND_ITEM_TYPE;
/** How far above the tapped row it stands. */
const ABOVE = 20;

/** What can be done with another player, over the list in which he was tapped. */
export class ButManager extends Component implements Told<'ButManager'> {
  static readonly key = 'butManager';
  private record!: Tapped;
  private readonly ui = bind(this, { butLay: Node, but1: Button, but2: Button, but3: Button });

  /**
   * Before loading, the record is only stored and onLoad draws it; afterwards the menu is redrawn
   * at once. The copy is shallow, so `friend` is still the caller's object.
   */
  setData(record: Tapped): void {
    this.record = { ...record };
    if (this.loaded) this.show();
  }

  /**
   * Needs a record set beforehand, because show reads it straight away.
   */
  override onLoad(): void {
    const { but1, but2, but3 } = this.ui;
    onTap(this.node, () => this.close());
    onTap(but1.node, () => {
      reg.tool.copyClipboard(this.record.friend.playerName);
      this.close();
    });
    // The state is read at the tap, so a record set later also changes what the button does.
    onTap(but2.node, () => (this.record.state === NORMAL ? this.part() : this.befriend()));
    onTap(but3.node, () => this.visit());
    this.show();
    spareFingerOnTop();
  }

  override onDestroy(): void {
    spareFingerOnTop();
  }

  private show(): void {
    const { butLay, but2 } = this.ui;
    const isOwn = this.record.state === NORMAL;
    but2.node.active = this.canBefriend();
    bindUnder(but2.node, 'lab', Label).text = isOwn ? '删除好友' : '加为好友';
    toneButton(but2, isOwn ? 'red' : 'green');
    // height() reads the bubble's height, so the column is settled first, after but2 has been
    // shown or hidden.
    butLay.settle();
    butLay.y = this.height();
    reg.action.animationForPopupNoOpacity(butLay);
  }

  /** By the row, and never beyond the edge of the window. */
  private height(): number {
    const { posY } = this.record;
    if (posY === undefined) return 0;
    // Half of the free height, as y counts from the middle: a window of 1400 and a bubble of 300
    // leave 550, so a row at 700 gives 550.
    const room = (getGameWinSize().height - this.ui.butLay.height) / 2;
    return Math.max(-room, Math.min(room, rootPosition({ x: 0, y: posY + ABOVE }).y));
  }

  /**
   * A friend can always be removed. Otherwise the button goes for players of another server and
   * for present friends, and in the APPLY and SEARCH lists also for those already asked. A missing
   * state counts as RANK, where `isApplyed` is not looked at.
   */
  private canBefriend(): boolean {
    const { friend, state = RANK } = this.record;
    if (state === NORMAL) return true;
    if (this.isAbroad || reg.userMgr.getFriendById(friend.playerId)) return false;
    return !((state === APPLY || state === SEARCH) && friend.isApplyed);
  }

  /**
   * A record without a serverId counts as the player's own server.
   */
  private get isAbroad(): boolean {
    const { serverId } = this.record;
    return Boolean(serverId) && serverId !== reg.config.curSelectServer?.serverId;
  }

  /**
   * Without a player id nothing happens and the menu stays open. `lastTarget` is taken now, so the
   * callback marks the row that was tapped even if another record is set meanwhile.
   */
  private befriend(): void {
    const { friend, lastTarget } = this.record;
    if (!friend.playerId) return;
    askForFriendship(
      friend.playerId,
      () => lastTarget?.setApplyed(true),
      () => this.close(),
    );
  }

  private part(): void {
    const { playerId } = this.record.friend;
    if (playerId) askToPart(playerId, () => this.close());
  }

  private visit(): void {
    const { friend, serverId } = this.record;
    // isAbroad is true only with a serverId, which is why the assertion holds.
    if (this.isAbroad) reg.fun.lookCrossOtherPlayerInfo(friend.playerId, serverId!);
    else reg.fun.lookOtherPlayerInfo(friend.playerId);
    this.close();
  }

  private close(): void {
    // A callback may come when the menu is already gone.
    if (this.valid) this.node.destroy();
  }
}
