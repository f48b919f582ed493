import { type Contestant, talentInRing } from '../battle/core/ring/Contestant';
import { Playback } from '../battle/core/ring/Playback';
import { battleResultType } from '../core/enums/rivals';
import { reg } from '../core/registry';
import { Component } from '../engine';
import type { WarTalent } from '../player/unionWar';
import { num } from '../player/values';
import type { Told } from '../ui/common/setups';
import type { UnionFight } from '../ui/openers/battles';
import { foreignName } from './foreignName';

/** The war of the unions, duel by duel, as far as anybody came to fight. */
export class UnionBattleLay extends Component implements Told<'UnionBattleLay'> {
  static readonly key = 'unionBattleLay';
  private fight: UnionFight | null = null;

  setData(fight: UnionFight): void {
    this.fight = fight;
    if (this.loaded) this.play(fight);
  }

  override onLoad(): void {
    if (this.fight) this.play(this.fight);
  }

  private play(fight: UnionFight): void {
    const { enemyServerId, fightMsgs, unionName } = fight;
    const own = lineUp(fightMsgs.map(({ selfTalent }) => selfTalent));
    const rivals = lineUp(fightMsgs.map(({ otherTalent }) => otherTalent));
    this.node.get(Playback)!.play({
      title: foreignName(enemyServerId, unionName),
      teams: [own.team, rivals.team],
      callers: [[], []],
      duels: fightMsgs.map(({ selfTalent, otherTalent }, index) => ({
        selfTalentId: own.places[index]!,
        selfMaxHp: selfTalent.maxHp,
        selfEndHp: selfTalent.endHp,
        enemyTalentId: rivals.places[index]!,
        enemyMaxHp: otherTalent.maxHp,
        enemyEndHp: otherTalent.endHp,
      })),
      ended: () => this.end(fight),
    });
  }

  private end({ addScore, selfAddGold, state }: UnionFight): void {
    const { LOST, WIN } = battleResultType;
    reg.commonUi.createBattleResultLay({
      state,
      resultType: num(addScore) > 0 ? WIN : LOST,
      addScore,
      addGold: selfAddGold,
      fun: () => this.valid && this.node.destroy(),
    });
  }
}

/** Everybody once, and who of them fights in each duel: the same talent may have come with several members. */
function lineUp(talents: WarTalent[]): { team: Contestant[]; places: number[] } {
  const team: Contestant[] = [];
  const numbers = new Map<string, number>();
  const places = talents.map(talent => {
    const name = `${talent.playerName}/${talent.talentId}`;
    const id = numbers.get(name) ?? numbers.size + 1;
    if (!numbers.has(name)) team.push(contestant(id, talent));
    numbers.set(name, id);
    return id;
  });
  return { team, places };
}

function contestant(id: number, { playerName, talentId, vehicleLv, vehicleTypeId }: WarTalent): Contestant {
  const row = reg.db.TalentDB[talentId];
  const vehicle = vehicleTypeId ? { typeId: vehicleTypeId, lv: num(vehicleLv) } : null;
  const talent = talentInRing({ talentId, level: 0, static: row }, vehicle);
  return { ...talent, id, caption: `${playerName} · ${row?.name ?? ''}` };
}
