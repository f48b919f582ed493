import type { FinanceFightDetailListTemp, TalentTemp, VehicleTemp } from '../src/net/records';
import { callersOf, fightersOf } from '../src/player/calls';
import { fightOut } from '../src/player/duels';
import type { TalentEntry } from '../src/player/talents';
import type { UserMgr } from '../src/player/UserMgr';
import type { Player } from './player';
import { formulas } from './world';

/** So many stand in a fight, at most. */
export const LINEUP = 6;

/** Some of a player's talents, with the formulas that know how able they are. */
export interface Team {
  player: Player;
  user: UserMgr;
  talents: TalentEntry[];
}

export function teamOf(player: Player, talentIds: number[]): Team {
  const user = formulas(player);
  return { player, user, talents: talentIds.flatMap(id => user.talentList[id] ?? []) };
}

/** Whoever is attacked sends his best. */
export function defendersOf(player: Player): Team {
  const user = formulas(player);
  const ability = (talent: TalentEntry) => user.getTalentAllAttriValue(talent);
  const talents = Object.values(user.talentList).sort((a, b) => ability(b) - ability(a));
  return { player, user, talents: talents.slice(0, LINEUP) };
}

interface Fought {
  fightMsgs: FinanceFightDetailListTemp[];
  enemyTalentList: TalentTemp[];
  vehicleList: VehicleTemp[];
  /** How many of the defenders fell, and how many of the attackers. */
  felled: number;
  lost: number;
}

interface Terms {
  /** Per cent that the attackers were cheered up beforehand. */
  inspired?: number;
  /** Are the defenders heard as well? */
  bothCall?: boolean;
}

/** The fight of two teams, as the attacker's client plays it back. */
export function fight(attackers: Team, defenders: Team, { inspired = 0, bothCall = false }: Terms = {}): Fought {
  const [own, rivals] = [attackers.talents, defenders.talents];
  const calls = callersOf(attackers.user, own, rivals);
  const answers = bothCall ? callersOf(defenders.user, rivals, own) : [];
  const { duels, felled, lost } = fightOut(
    fightersOf(attackers.user, own, calls, answers, inspired),
    fightersOf(defenders.user, rivals, answers, calls),
  );
  return { fightMsgs: [{ list: duels }], ...shown(defenders), felled, lost };
}

/** What the other side may see of a team. */
export function shown({ player, user, talents }: Team): Pick<Fought, 'enemyTalentList' | 'vehicleList'> {
  const vehicleOf = (id: number) => player.vehicles.find(({ talentId }) => talentId === id);
  return {
    enemyTalentList: talents.map(entry => ({
      ...player.talents.find(({ talentId }) => talentId === entry.talentId)!,
      curApt: user.getTalentApt(entry),
      curAttriValue: user.getTalentAllAttriValue(entry),
      vehicleTypeId: vehicleOf(entry.talentId)?.typeId ?? null,
    })),
    vehicleList: talents.flatMap(({ talentId }) => vehicleOf(talentId) ?? []),
  };
}
