/*
 * Turns a decided fight into teams, callers and a flat list of duels, and hands them to the
 * Playback on the same node. When that has ended, the result screen opens over the battle and gets
 * leave as its fun, so leaving the result destroys this node. onDestroy then ends the match, as it
 * does when the battle is closed in any other way.
 */
import { battleType } from '../../core/enums/rivals';
import { reg } from '../../core/registry';
import { Component } from '../../engine';
import { callersOf } from '../../player/calls';
import type { TalentEntry } from '../../player/talents';
import type { Told } from '../../ui/common/setups';
import { endMatch, type Fight, resultOf } from '../../ui/openers/battles';
import { fetchResult } from './fetchResult';
import { talentInRing } from './ring/Contestant';
import { Playback } from './ring/Playback';

declare module '../../core/registry' {
  interface Screens {
    commonBattleLay: CommonBattleLay;
  }
}

/** Shows a fight that the server has decided, then its result. */
export class CommonBattleLay extends Component implements Told<'CommonBattleLay'> {
  static readonly key = 'commonBattleLay';
  private fight: Fight | null = null;

  /**
   * The fight may come before or after loading: it is kept for onLoad in the first case and played
   * at once in the second.
   */
  setData(fight: Fight): void {
    this.fight = fight;
    if (this.loaded) this.play(fight);
  }

  override onLoad(): void {
    if (this.fight) this.play(this.fight);
    fetchResult();
  }

  /** However the battle is left. */
  override onDestroy(): void {
    if (this.fight) endMatch(this.fight);
  }

  private play(fight: Fight): void {
    const { db, userMgr } = reg;
    // Ids that the player's list lacks are dropped, while a rival without a table row stays, with
    // static undefined.
    const own = fight.talentIds.map(id => userMgr.talentList[id]).filter(talent => talent !== undefined);
    const rivals = fight.enemyTalents.map(talent => ({ ...talent, static: db.TalentDB[talent.talentId] }));
    const isSeat = fight.state === battleType.RICH;
    this.node.get(Playback)!.play({
      title: `玩家：${fight.enemyPlayerName}`,
      teams: [
        own.map(talent => talentInRing(talent, userMgr.getVehicleByTalentId(talent.talentId))),
        rivals.map(talent => talentInRing(talent, vehicleOf(talent, fight))),
      ],
      // In the business war only the attacker's are heard.
      callers: [callersOf(userMgr, own, rivals), isSeat ? callersOf(userMgr, rivals, own) : []],
      duels: fight.fightMsgs.flatMap(({ list }) => list),
      ended: () => reg.commonUi.createBattleResultLay({ ...resultOf(fight), fun: () => this.leave() }),
    });
  }

  private leave(): void {
    // The battle may already be gone when its result is left.
    if (this.valid) this.node.destroy();
  }
}

const vehicleOf = ({ talentId }: TalentEntry, { enemyVehicleList }: Fight) =>
  enemyVehicleList.find(vehicle => vehicle.talentId === talentId);
