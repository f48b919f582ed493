import { reg } from '../core/registry';
import { readStored, writeStored } from '../core/stored';
import type { VehicleSkillTemp } from '../net/records';
import type { UserMgr } from './UserMgr';
import { num } from './values';

interface Held {
  playerId: number;
  /** By their type. */
  counts: Record<number, number>;
}

const KEY = 'missed';

/** What the player has won, and would have read in an answer that was lost with the line. */
export class Missed {
  /** Nothing: it is there to outlast a reconnect. */
  static readonly resets: (keyof Missed)[] = [];

  private heldThen: Held | null = null;
  /** A car's skill that he has paid for, and neither taken nor turned down. The server keeps it for him. */
  tunedSkill: (VehicleSkillTemp & { vehicleId: number; playerId: number }) | null = null;

  /** For the page that takes this one's place: who waits for an answer that doesn't come loads it anew. */
  leaveMissed(): void {
    const { heldThen, tunedSkill } = this;
    writeStored(KEY, { heldThen, tunedSkill }, 'sessionStorage');
  }

  takeMissed(): void {
    Object.assign(this, readStored(KEY, 'sessionStorage'));
    writeStored(KEY, {}, 'sessionStorage');
  }

  /** The line is gone before the server has answered him. */
  noteLostAnswer(this: UserMgr): void {
    this.heldThen ??= { playerId: this.playerId, counts: countGoods(this) };
  }

  /** The server tells him of that itself: what he has paid for he would read twice, as if he had bought it twice. */
  noteTold(this: UserMgr, reward: string): void {
    const { counts = {} } = this.heldThen ?? {};
    for (const { typeId, count } of reg.goods.CreatePrize(reward)) counts[typeId] = (counts[typeId] ?? 0) + num(count);
  }

  /** Whoever has drawn or opened something just then reads what it has brought: he would do it again, and pay twice. */
  showMissedGoods(this: UserMgr): void {
    const { heldThen } = this;
    this.heldThen = null;
    if (heldThen?.playerId !== this.playerId) return;
    const reward = Object.entries(countGoods(this))
      .map(([type, count]) => ({ type, gain: count - (heldThen.counts[Number(type)] ?? 0) }))
      .filter(({ gain }) => gain > 0)
      .map(({ type, gain }) => `${type}=${gain}`)
      .join(';');
    if (reward) this.tellWon(reward);
  }

  /** He may still take it. */
  showMissedSkill(this: UserMgr): void {
    const { playerId, vehicleId = 0, pos = 0 } = this.tunedSkill ?? {};
    if (playerId !== this.playerId || !this.vehicleList[vehicleId]) this.tunedSkill = null;
    else reg.commonUi.announce('vehicleModifyLay', () => reg.commonUi.createVehicleRerollLay(vehicleId, pos));
  }

  /** As soon as nothing else is before him: what comes by itself would else tell how a fight ends that is just loading. */
  tellWon(reward: string): void {
    reg.commonUi.announceReward('getRewardLay', reward, all => reg.commonUi.createRewardGet({ reward: all }));
  }
}

/** Also cars and talents, of whom nobody employs one twice. */
function countGoods(player: UserMgr): Record<number, number> {
  const types = [
    ...Object.values(player.backPackDatas).map(({ itemType }) => num(itemType)),
    ...Object.values(player.vehicleList).map(({ typeId }) => typeId),
  ];
  const counts = Object.fromEntries(types.map(type => [type, num(player.getItemNumByType(type))]));
  for (const { talentId } of Object.values(player.talentList)) counts[talentId] = 1;
  return counts;
}
