/*
 * Raises the level, the stars and the skills of a player's talents, and now and then finds a new
 * talent for one of the made-up people. Each of the three requests looks up the talent with
 * ownTalent, checks its limits, takes the price and then changes the talent in place. The level
 * and the stars hold each other back: a star row names the level at which training stops and the
 * next star becomes possible. Afterwards the gold speed is told again.
 */
import { ids, prize } from '../../assets/tables/ids';
import { identityAddType } from '../../src/core/enums/town';
import { reg } from '../../src/core/registry';
import type { TalentTemp } from '../../src/net/records';
import { firstPrize } from '../../src/player/tables';
import { skillIds } from '../../src/player/talentFormulas';
import { tellGoldSpeed } from '../earnings';
import type { Answers, Feature } from '../feature';
import type { GameServer } from '../GameServer';
import { announceLegend } from '../news';
import { diligenceOf } from '../people/Population';
import { anyOf, happens } from '../people/whims';
import type { Player } from '../player';
import { count } from '../progress';
import { pay } from '../purse';
import { demand, refusals } from '../refusals';
import { employs, newTalent, openSlots } from '../roster';
import type { Session } from '../Session';
import { formulas } from '../world';

const answers: Answers = {
  M_ID_TALENT_LEVEL_UP(session, { talentId, times }) {
    const { player } = session;
    const presses = times ?? 1;
    const talent = ownTalent(player, talentId);
    const user = formulas(player);
    const mayRaiseTen = user.isCanAddByIdentityType(
      reg.db.StatusDB[player.identityId],
      identityAddType.TALENT_TEN_UPDATE,
    );
    demand(presses <= 1 || mayRaiseTen, refusals.identityTooLow);
    demand(talent.level < starRow(talent).level, refusals.starFirst);
    // More than ten presses are cut to ten: 50 count as 10. The formulas answer with the levels
    // gained and their price together, so both have to come from this one call.
    const { levels, price } = user.getTalentNextLevels(talent, Math.min(presses, TEN));
    pay(session, prize({ talentExp: price }), 1, refusals.noTalentExp);
    talent.level += levels;
    count(session, 'trainings', levels);
    tellGoldSpeed(session);
    return { talent };
  },

  M_ID_TALENT_STAR_UP(session, { talentId }) {
    const talent = ownTalent(session.player, talentId);
    const { level, consume } = starRow(talent);
    demand(talent.level >= level, refusals.talentFirst);
    // The price stands in the row of the present star, but without a row for the next one there is
    // nothing to rise to.
    demand(reg.db.TalentUpdateStarDB[talent.star + 1], refusals.topLevel);
    pay(session, consume);
    talent.star++;
    // Needs the new star, so it has to follow the increment.
    talent.lvs = openSlots(talent.lvs, reg.db.TalentDB[talentId]!.quality, talent.star);
    tellGoldSpeed(session);
    return { talent };
  },

  M_ID_TALENT_SKILL_UPDATE(session, { talentId, skillPos }) {
    const { db } = reg;
    const talent = ownTalent(session.player, talentId);
    // A position without a skill falls back to id 0, and a row that isn't found there is refused
    // below as locked.
    const skill = db.TalentSkillDB[skillIds(db.TalentDB[talentId])[skillPos] ?? 0];
    const level = talent.lvs[skillPos] ?? 0;
    demand(skill && level > 0, refusals.skillLocked);
    const next = db.getDbDataBySearch(db.TalentSkillUpdateDB, { level, skillType: skill.type });
    demand(skill.isCanUpdate && next, refusals.skillTop);
    demand(talent.level >= next.needTalentLv, refusals.talentFirst);
    // May refuse, so the new level is written after it.
    study(session, talent, next.consume);
    talent.lvs[skillPos] = level + 1;
    tellGoldSpeed(session);
    return { lv: level + 1 };
  },
};

const TEN = 10;

const starRow = ({ star }: TalentTemp) => reg.db.TalentUpdateStarDB[star]!;

/**
 * Gives out the stored talent itself, not a copy: what callers change on it is changed for the
 * player. An unknown id ends in a refusal, so they needn't check for undefined.
 */
export function ownTalent({ talents }: Player, talentId: number): TalentTemp {
  const talent = talents.find(other => other.talentId === talentId);
  demand(talent, refusals.notHired);
  return talent;
}

/** What a talent has learned belongs to nobody else; all other prices are the player's. */
function study(session: Session, talent: TalentTemp, price: string): void {
  const learned = firstPrize(price);
  if (learned?.typeId !== ids.skillExp) {
    pay(session, price);
    return;
  }
  // A talent without exp counts as 0. With 30 learned and a price of 50, -20 is left and the
  // request is refused before anything is written.
  const left = (talent.exp ?? 0) - Number(learned.count);
  demand(left >= 0, refusals.noItems);
  talent.exp = left;
  session.push('M_ID_SYNC_TALENT_LIST', { list: [talent] });
}

/** One in so many turns of the made-up people finds somebody new. */
const SEARCH = 1500;

/** Whoever joins a company is as good as the weakest there. */
function act(game: GameServer, person: Player): void {
  if (!happens(diligenceOf(person) / SEARCH)) return;
  // Picks among those not yet employed; whoever has them all gets nobody.
  const newcomer = anyOf(
    Object.keys(reg.db.TalentDB)
      .map(Number)
      .filter(id => !employs(person, id)),
  );
  if (!newcomer) return;
  // With talents of levels 12, 30 and 7, the newcomer starts at 7.
  person.talents.push(newTalent(newcomer, Math.min(...person.talents.map(({ level }) => level))));
  announceLegend(game, person, newcomer);
}

export const talents: Feature = {
  answers,
  act,
  tellDay(session) {
    const { player } = session;
    session.push('M_ID_TALENT_LIST', { list: player.talents });
  },
};
