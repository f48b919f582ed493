/*
 * Answers what players do for their union's war and lets made-up members do the same on their
 * turns. The requests for talents, books and gold pass through during, which finds the player's
 * union, checks the stage and limits the pace before anything changes. They then alter the
 * campaign shared by the whole union and tell its members. Talents and books belong to one stage
 * and gold to a later one, once rivals are known. Watching the battle is open to any player at any
 * time.
 */
import { prize } from '../../assets/tables/ids';
import { goodsCategory } from '../../src/core/enums/goods';
import { unionFightStage } from '../../src/core/enums/rivals';
import { reg } from '../../src/core/registry';
import { carWarsLeft, FEWEST_TALENTS, talentWarsLeft } from '../../src/player/unionWar';
import type { Answers, Feature } from '../feature';
import type { GameServer } from '../GameServer';
import { Pace } from '../Pace';
import type { Player } from '../player';
import { pay } from '../purse';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';
import { type Union, unionOf } from '../unions';
import {
  abroad,
  type Campaign,
  campaignOf,
  donate,
  hasSeat,
  proceed,
  stageOf,
  tellChange,
  tellPool,
  tellUnionWar,
  volunteer,
} from '../unionWars';
import { ownTalent } from './talents';
import { ownUnion } from './union';

declare module '../player' {
  interface Player {
    /** The month in which his talents and cars have been to so many wars. */
    warMonth: number;
  }
}

const { PQ, MZ } = unionFightStage;

const answers: Answers = {
  /** Whoever replaces another takes his place in the line. */
  M_ID_UNION_FIGHT_DISPATCH_TALENT(session, { upTalentId, downTalentId }) {
    const { player } = session;
    const { playerId } = player;
    const { union, campaign } = during(session, PQ);
    const isSent = (talentId: number) => (sent: Campaign['team'][number]) =>
      sent.playerId === playerId && sent.talentId === talentId;
    const place = campaign.team.findIndex(isSent(downTalentId));
    // The new line is put together apart from the campaign, so a refusal further down leaves the
    // team as it was.
    const others = campaign.team.filter(sent => !isSent(downTalentId)(sent));
    // Without a talent to send this is a plain withdrawal, which is refused once his book is read:
    // a book needs a talent to go with it.
    if (upTalentId) {
      const talent = ownTalent(player, upTalentId);
      const car = player.vehicles.find(({ talentId }) => talentId === upTalentId);
      demand(!others.some(isSent(upTalentId)), refusals.busy);
      demand(talentWarsLeft(talent) > 0, refusals.noFightsLeft);
      demand(!car || carWarsLeft(car) > 0, refusals.carTired);
      // The seat is asked for without the one who leaves, otherwise a player with all seats taken
      // could not exchange anybody.
      demand(hasSeat({ ...campaign, team: others }, playerId), refusals.seatsTaken);
      // With A, B, C in line, sending D for B leaves A, C and puts D at 1: A, D, C. If nobody was
      // replaced, place is -1 and the newcomer goes to the end.
      others.splice(place < 0 ? others.length : place, 0, { playerId, talentId: upTalentId });
    } else demand(!campaign.books[playerId], refusals.notNow);
    campaign.team = others;
    tellChange(session, union);
    return {};
  },

  M_ID_UNION_FIGHT_INSPIRE(session, { money }) {
    const { union, campaign } = during(session, MZ);
    // The size is checked again because members may have left since the rivals were found.
    demand(campaign.rivals && campaign.team.length >= FEWEST_TALENTS, refusals.teamTooSmall);
    // Only whole numbers above zero pass; '0', '-5' and '1.5' are refused before they reach the
    // purse, where a negative price must not arrive. The amount stays text, so large sums lose no
    // digits.
    demand(/^[1-9]\d*$/.test(money), refusals.notNow);
    pay(session, prize({ gold: money }));
    give(session.game, union, session.player, money);
    return {};
  },

  /** Each reader has one book a war, and somebody to read it to. */
  M_ID_UNION_FIGHT_USE_BOOK(session, { bookType }) {
    const { player } = session;
    const { union, campaign } = during(session, PQ);
    // The number comes from the client and is also what gets paid, so it must be a book for the
    // war and not just any goods.
    demand(reg.db.GoodsDB[bookType]?.category === goodsCategory.UNION_WAR, refusals.notUsable);
    demand(!campaign.books[player.playerId], refusals.alreadyTaken);
    demand(
      campaign.team.some(({ playerId }) => playerId === player.playerId),
      refusals.talentFirst,
    );
    pay(session, `${bookType}=1`);
    campaign.books[player.playerId] = bookType;
    tellChange(session, union);
    return {};
  },

  /** The latest battle of any union, as it saw it. */
  M_ID_CROSS_UNION_FIGHT_RECORD(session, { unionId }) {
    const { game, player } = session;
    const union = game.commons.unions[unionId];
    demand(union, refusals.noSuchUnion);
    const { battle } = campaignOf(game, union);
    demand(battle, refusals.notNow);
    // Only members count as watchers, and each of them once.
    if (union.unionName === player.unionName && !battle.watchedBy.includes(player.playerId)) {
      battle.watchedBy.push(player.playerId);
      session.afterwards(() => tellUnionWar(session));
    }
    return { ...battle.record, enemyServerId: abroad(session) };
  },
};

/** Of what somebody does for the war: all members hear of it, and it takes a while to reckon up their team. */
const pace = new Pace(1, 20);

/** The player's union and its war, at the only time for what he wants. */
function during(session: Session, stage: number): { union: Union; campaign: Campaign } {
  const union = ownUnion(session);
  demand(stageOf(session.game.now()) === stage, refusals.notOpenNow);
  // Comes last, so a request at the wrong time does not use up the player's pace, while one
  // refused later on does.
  pace.keep(session);
  return { union, campaign: campaignOf(session.game, union) };
}

function give(game: GameServer, union: Union, { playerId }: Player, gold: string): void {
  const { gifts } = campaignOf(game, union);
  // Further gifts are added to the first: '1000' and then '700' are kept as '1700'.
  gifts[playerId] = reg.arith.add(gifts[playerId] ?? '0', gold);
  tellPool(game, union);
}

/** The made-up members send somebody, some with a book, and put something into the pool. */
function help(game: GameServer, person: Player): void {
  const stage = stageOf(game.now());
  const union = stage === PQ || stage === MZ ? unionOf(game, person) : undefined;
  if (!union) return;
  const campaign = campaignOf(game, union);
  if (stage === PQ) volunteer(campaign, union, person);
  else if (campaign.rivals) {
    donate(campaign, person);
    tellPool(game, union);
  }
}

/**
 * Numbers the months without a break over the years: December 2023 is 24287 and January 2024 is
 * 24288. The time is in seconds, and the month is that of the server's time zone.
 */
function monthOf(now: number): number {
  const date = new Date(now * 1000);
  return 12 * date.getFullYear() + date.getMonth();
}

export const unionWar: Feature = {
  answers,
  // No real month has the number 0, so the first dawn always clears the counts.
  begin: () => ({ warMonth: 0 }),
  greet: tellUnionWar,
  pulse: proceed,
  act: help,

  dawn(player, now) {
    const month = monthOf(now);
    // Compares months instead of waiting for the first of one, so a player whose dawn was missed
    // that day is still rested at his next.
    if (player.warMonth === month) return;
    player.warMonth = month;
    for (const one of [...player.talents, ...player.vehicles]) one.unionFightTimes = 0;
  },
};
