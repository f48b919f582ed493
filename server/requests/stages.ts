/*
 * Lets players fight their way through the missions of MissionDB with gold, and moves the made-up
 * people along the same road by chance. Both keep their place in missionPassId, which runs on
 * through the waves of a mission, from its pointid up to the next one. Both also share the news
 * about a finished chapter.
 */
import { reg } from '../../src/core/registry';
import type { Mission } from '../../src/data/rows';
import { bookGold, tellGoldSpeed } from '../earnings';
import type { Answers, Feature } from '../feature';
import type { GameServer } from '../GameServer';
import { announce, townNews } from '../news';
import { estateOf } from '../people/established';
import { happens } from '../people/whims';
import type { Player } from '../player';
import { count } from '../progress';
import { earn } from '../purse';
import { demand, refusals } from '../refusals';
import { tellOwn } from '../state';
import { formulas } from '../world';

const answers: Answers = {
  /** Whoever can't pay for the whole market gets as much of it as his gold is worth. */
  M_ID_MISSION_BATTLE(session) {
    const { game, player } = session;
    const { arith } = reg;
    // Comes before the gold is read, since the fight is decided by what the player has by now.
    bookGold(player, game.now());
    const user = formulas(player);
    const stage = user.missionStatic;
    const ability = user.getAllTalentAllAttriValue();
    demand(stage && !user.isMissionPassed(stage), refusals.notNow);
    demand(ability > 0, refusals.talentFirst);
    // The place within the mission, from 0: with a pointid of 10 and a missionPassId of 12 it is
    // 2. It picks the reward as well as the attack.
    const wave = player.missionPassId - stage.pointid;
    const cost = arith.getNumberRemoveDian(user.getCurMissionCostValue());
    const isWon = arith.isBigSame(player.gold, cost);
    const removeMoney = isWon ? cost : arith.getNumberRemoveDian(player.gold);
    if (isWon) {
      const rewards = stage.reward.split(',');
      player.missionPassId++;
      player.missionRemoveBlood = '0';
      earn(session, rewards[wave]!);
      count(session, 'fights');
      if (wave === rewards.length - 1) {
        earn(session, stage.unlockbuilding);
        announceChapter(game, player, stage);
      }
    } else {
      // Harm in proportion to the gold: 50 gold at an ability of 200 against an attack of 100
      // takes 100. It adds up over lost fights until a win sets it back to '0'.
      const taken = arith.div(arith.mul(removeMoney, ability), stage.attack.split(';')[wave]);
      player.missionRemoveBlood = arith.getNumberRemoveDian(arith.add(player.missionRemoveBlood, taken));
    }
    // The gold is read anew here, so whatever the rewards above have added to it is kept.
    player.gold = arith.sub(player.gold, removeMoney);
    // Behind the answer: the client lets its gold run down from what it has until then.
    session.afterwards(() => tellGoldSpeed(session));
    const { missionPassId, missionRemoveBlood } = player;
    return { missionPassId, missionRemoveBlood, removeMoney };
  },
};

/** One in so many turns of the made-up people clears a mission. */
const EFFORT = 300;

/**
 * Relies on the table being in rising order of pointid, as does the findLast in act.
 */
const missionAfter = ({ pointid }: Mission): Mission | undefined =>
  Object.values(reg.db.MissionDB).find(other => other.pointid > pointid);

/** Once the last mission of a chapter is cleared. */
function announceChapter(game: GameServer, person: Player, cleared: Mission): void {
  const { chapter, chaptername } = cleared;
  // After the very last mission there is no next chapter to compare, which also counts as a
  // chapter cleared.
  if (missionAfter(cleared)?.chapter !== chapter) announce(game, person, townNews.CHAPTER, chaptername);
}

function act(game: GameServer, person: Player): void {
  const mission = Object.values(reg.db.MissionDB).findLast(({ pointid }) => pointid <= person.missionPassId);
  const next = mission && missionAfter(mission);
  // Nobody gets further than the estate with one building more than his own allows. The dice come
  // last, so they are thrown just for those who may advance.
  if (!next || next.pointid > estateOf(person.buildings.length + 1).missionPassId || !happens(1 / EFFORT)) return;
  person.missionPassId = next.pointid;
  announceChapter(game, person, mission);
}

export const stages: Feature = {
  answers,
  act,
  greet: session => tellOwn(session, 'M_ID_MISSION_INFO'),
};
