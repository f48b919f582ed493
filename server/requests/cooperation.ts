/*
 * Pairs companies of two players, or of a player and somebody from the town, and settles what each
 * side gets. A company is published to everybody or to one addressee, and whoever agrees brings a
 * company of his own. Then join has gain settle each side and take its company off the owner's
 * list, and comeCloser raises the cohesion of friends. The town's people reach the same steps
 * through act, on their own turns.
 */
import { html2Escape } from '../../src/core/markup';
import { reg } from '../../src/core/registry';
import type { CooperationTemp } from '../../src/net/records';
import {
  ANSWER,
  cooperationCards,
  cooperationGold,
  DONE,
  getCohesionTimes,
  IDLE,
  PUBLISHED,
} from '../../src/player/companies';
import { canCooperate } from '../companies';
import type { Answers, Feature } from '../feature';
import { isAwake } from '../friends';
import type { GameServer } from '../GameServer';
import { sendLetter } from '../letters';
import { countAway } from '../participation';
import {
  companyOf,
  concerns,
  isOpen,
  offersFor,
  partnersFor,
  publish,
  tellOffers,
  withdrawLapsed,
} from '../people/partners';
import { anyOf, happens } from '../people/whims';
import type { Player } from '../player';
import { count, tally } from '../progress';
import { earn } from '../purse';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';
import { sendOtherData } from '../state';
import { formulas } from '../world';

const CLOSER = 10;
/** Chances in one turn, of which somebody has twelve an hour. */
const [OFFERS_TO_ALL, OFFERS_TO_FRIEND, TAKES_ANY, TAKES_HIS] = [0.003, 0.1, 0.005, 0.7];

const answers: Answers = {
  M_ID_COOPERATION_PUBLISH(session, { ids, oppsitePlayerName }) {
    const { game, player } = session;
    // Three outcomes: null when no name was given, which offers to everybody, undefined when
    // nobody has that name, and otherwise the player found. The check below refuses undefined and
    // the sender himself, and lets null pass.
    const addressee = oppsitePlayerName ? called(game, oppsitePlayerName) : null;
    demand(addressee !== undefined && addressee?.playerId !== player.playerId, refusals.noSuchPlayer);
    // Duplicate ids are dropped, and each company is checked before the first is published, so one
    // bad id refuses the whole request with nothing new on offer.
    const companies = [...new Set(ids)].map(id => idleCompany(session, id));
    demand(companies.length, refusals.notNow);
    for (const company of companies) publish(game, company, addressee);
    return { cooperations: companies };
  },

  M_ID_COOPERATION_REFRESH: ({ game, player }, { grade, cooperationType }) => {
    demand(reg.db.InvestCompanyDB[cooperationType], refusals.notNow);
    return { cooperations: partnersFor(game, player, grade, cooperationType) };
  },

  M_ID_COOPERATION_REQUEST_LIST: ({ game, player }) => ({ cooperations: offersFor(game, player) }),

  M_ID_COOPERATION_AGREE(session, { myCooperationId, oppositeCooperationId, oppositeUserId, isAgree, type }) {
    const { game, player } = session;
    const owner = game.find(oppositeUserId);
    // A company that has already been joined with another is off its owner's list, so a latecomer
    // is told that the partner is taken.
    const partner = owner?.cooperations.find(({ id }) => id === oppositeCooperationId);
    demand(owner && partner && owner !== player, refusals.partnerTaken);
    const isOffered = isOpen(game, partner) && concerns(partner, player);
    // The town's people are always ready to talk; players want to have offered.
    const isReady = type !== ANSWER && partner.status === IDLE && game.population.isOne(oppositeUserId);
    demand(isOffered || isReady, type === ANSWER ? refusals.offerOver : refusals.partnerTaken);
    if (!isAgree) {
      decline(session, owner, partner);
      return {};
    }
    const own = idleCompany(session, myCooperationId);
    join(game, [player, own], [owner, partner]);
    // The client shows what this one was worth by how close they were before.
    session.afterwards(() => comeCloser(game, player, owner));
    return { cooperation: own };
  },
};

/** Whoever was told a name doesn't know where it has capitals. */
function called({ people }: GameServer, name: string): Player | undefined {
  const sought = name.toLowerCase();
  // The exact spelling goes first: where both Lucky and lucky exist, each can be reached, while
  // LUCKY finds whichever comes first.
  return (
    people.find(({ playerName }) => playerName === name) ??
    people.find(({ playerName }) => playerName.toLowerCase() === sought)
  );
}

function decline({ game, player }: Session, { playerId }: Player, offer: CooperationTemp): void {
  if (offer.cooperationId) {
    // Nobody else can take it up, so its owner needn't wait until it lapses.
    offer.status = IDLE;
    game.online(playerId)?.push('M_ID_COOPERATION_SYNC_INFO', { cooperation: offer });
    return;
  }
  // An offer to everybody stays open for others; it is only noted that this player refused it. An
  // earlier note on the same company is replaced, so one remains, with the latest time.
  const others = player.refused.filter(({ userid, id }) => userid !== playerId || id !== offer.id);
  player.refused = [...others, { userid: playerId, id: offer.id, time: game.now() }];
}

function idleCompany({ game, player }: Session, id: number): CooperationTemp {
  const company = player.cooperations.find(other => other.id === id);
  demand(company && !isOpen(game, company), refusals.notNow);
  // To gain, PUBLISHED means having waited. A status left over from an offer that is no longer
  // open would send the prize by letter instead of paying it at once.
  company.status = IDLE;
  return company;
}

type Side = [player: Player, company: CooperationTemp];

/** Both gain, friends more than others. */
function join(game: GameServer, one: Side, other: Side): void {
  const [{ cohesion, friends }, { playerId }] = [one[0], other[0]];
  const times = friends.includes(playerId) ? getCohesionTimes(cohesion[playerId]) : 1;
  gain(game, one, other[1], times);
  gain(game, other, one[1], times);
}

/** Who has waited for somebody to accept reads of it in a letter. */
function gain(game: GameServer, [player, own]: Side, partner: CooperationTemp, times: number): void {
  // Has to be read before the next line overwrites the status.
  const hasWaited = own.status === PUBLISHED;
  own.status = DONE;
  player.cooperations = player.cooperations.filter(({ id }) => id !== own.id);
  player.totalCooperationTimes++;
  // The town's people lose the company and have the cooperation counted, but get no prize.
  if (game.population.isOne(player.playerId)) return;
  const user = formulas(player);
  const cards = `${user.getOutputExpandCard(partner)}=${cooperationCards(own, partner, times)}`;
  const prize = `${cards};${reg.goods.PRIZE_GOLD_ID}=${cooperationGold(user, own, partner, times)}`;
  const session = game.online(player.playerId);
  if (hasWaited) {
    // These names go into a letter that holds markup, so they are escaped.
    const [owner, name, mine] = [partner.nickName, partner.name, own.name].map(html2Escape);
    const content = `亲爱的老板：<br/>${owner}的“${name}”接受了“${mine}”的合作邀请，这是您的一份。`;
    sendLetter(game, player, { title: '合作成功', content, prize });
  } else if (session) earn(session, prize);
  if (session) {
    session.push('M_ID_COOPERATION_SYNC_INFO', { cooperation: own });
    sendOtherData(session);
    count(session, 'cooperations');
  } else countAway(game, player, () => tally(player, 'cooperations'));
}

function comeCloser(game: GameServer, one: Player, other: Player): void {
  if (!one.friends.includes(other.playerId)) return;
  for (const [player, { playerId }] of [[one, other] as const, [other, one] as const]) {
    const cohesion = (player.cohesion[playerId] ?? 0) + CLOSER;
    player.cohesion[playerId] = cohesion;
    game.online(player.playerId)?.push('M_ID_SYNC_FRIEND_COHESION', { playerId, cohesion });
  }
}

/** People of the town offer companies, now and then to a friend alone, and take up what players offer. */
function act(game: GameServer, person: Player): void {
  withdrawLapsed(game, person);
  const friend = anyOf(person.friends.flatMap(id => game.online(id)?.player ?? []).filter(canCooperate));
  // With twelve turns an hour, 0.1 makes about 1.2 offers an hour to friends who are online while
  // this person is awake, and 0.003 makes one to everybody in about 28 hours. If the first chance
  // fails, the second is still drawn.
  if (friend && isAwake(game, person.playerId) && happens(OFFERS_TO_FRIEND)) publish(game, companyOf(person), friend);
  else if (happens(OFFERS_TO_ALL)) publish(game, companyOf(person));
  for (const { playerId, cooperations } of game.players.all) {
    // Chances are drawn offer by offer until one is taken, so a person joins at most one offer of
    // each player in a turn.
    const wanted = cooperations.find(
      offer => isOpen(game, offer) && concerns(offer, person) && happens(offer.cooperationId ? TAKES_HIS : TAKES_ANY),
    );
    const player = wanted && game.find(playerId);
    const offer = player?.cooperations.find(({ id }) => id === wanted?.id);
    if (!player || !offer) continue;
    join(game, [player, offer], [person, companyOf(person)]);
    comeCloser(game, player, person);
  }
}

export const cooperation: Feature = {
  answers,
  act,
  begin: () => ({ refused: [], cohesion: {} }),
  greet(session) {
    const { game, player } = session;
    // Lapsed offers go first, so that the list sent next doesn't show them as open.
    withdrawLapsed(game, player);
    session.push('M_ID_COOPERATION_INFO', { cooperations: player.cooperations, strategicId: 0 });
    tellOffers(session);
  },
};
