import { ids, prize } from '../assets/tables/ids';
import { DAY, MINUTE } from '../src/core/CommonTime';
import { itemIdType } from '../src/core/enums/goods';
import { unionFightStage } from '../src/core/enums/rivals';
import { reg } from '../src/core/registry';
import type {
  smUnionFightRecord,
  TalentTemp,
  UnionFightTalentInfoTemp,
  UnionFightTalentTemp,
  VehicleTemp,
} from '../src/net/records';
import { carWarsLeft, FEWEST_TALENTS, fightUnionWar, getUnionFightStage, talentWarsLeft } from '../src/player/unionWar';
import { isSameWeek } from './day';
import type { GameServer } from './GameServer';
import { sendLetter } from './letters';
import { foreignUnion, inventRivals } from './people/foreigners';
import { anyOf, between } from './people/whims';
import type { Player } from './player';
import type { Session } from './Session';
import { credit, enrich, presentOf, tellUnion, type Union, unionOf } from './unions';
import { formulas } from './world';

/** The weekly war between a union and one of another server: who goes, what is given for it, and how it ends. */

declare module './unions' {
  interface Union {
    /** From Tuesday to Monday: prepared, then fought, then told of. */
    campaign?: Campaign;
  }
}

export interface Campaign {
  /** The Monday before it. */
  week: number;
  team: { playerId: number; talentId: number }[];
  /** By who read them. */
  books: Record<number, number>;
  /** Gold, by who gave it. */
  gifts: Record<number, string>;
  rivals: Rivals | null;
  isOver: boolean;
  battle: Battle | null;
}

interface Rivals {
  unionName: string;
  /** What they will have gathered in the end. */
  gold: string;
  /** Nobody before the battle. */
  talents: UnionFightTalentTemp[];
}

/** How it was, whatever has become of the fighters. */
interface Battle {
  talents: UnionFightTalentInfoTemp[];
  record: Pick<smUnionFightRecord, 'talentData' | 'unionName' | 'selfAddGold' | 'enemyAddGold' | 'addScore'>;
  watchedBy: number[];
}

const { PQ, MZ, JS } = unionFightStage;
const { UNION_FIGHT_RAGE_CARD, UNION_FIGHT_TAUNT_CARD, UNION_FIGHT_WINNING_CARD } = itemIdType;

/** What made-up talents may have read: most of them nothing. */
const BOOKS = [...Array(17).fill(0), UNION_FIGHT_TAUNT_CARD, UNION_FIGHT_RAGE_CARD, UNION_FIGHT_WINNING_CARD];
/** Of his best talents, from which a made-up member chooses one. */
const CHOICE = 8;
/** Of his gold that he gives. */
const GENEROSITY = 0.1;
/** Seconds between two looks at the rivals' growing pool, and in which it fills. */
const [GLANCE, COLLECTION] = [10, 30 * MINUTE];
/** Per cent that the richer side is stronger, and that its winners get on top of what they gave. */
const [LEAD, PROFIT] = [10, 20];
/** For each rival that was beaten. */
const SCORE = 10;
const THANKS = { won: 300, lost: 100 };
const REFUND = { title: '商会战资金退还', content: '您已不在原来的商会，捐赠的资金原数奉还。' };

/** On Mondays the last war still counts. */
export const stageOf = (now: number): number => getUnionFightStage(now)?.stage ?? JS;
const weekOf = (now: number) => reg.time.getCurWeekFirstDataZeroTime(now - DAY);

export function campaignOf(game: GameServer, union: Union): Campaign {
  const week = weekOf(game.now());
  if (!union.campaign || !isSameWeek(union.campaign.week, week)) {
    if (union.campaign) finish(game, union, union.campaign);
    union.campaign = { week, team: [], books: {}, gifts: {}, rivals: null, isOver: false, battle: null };
  }
  return union.campaign;
}

// Who goes

interface Fighter {
  player: Player;
  talent: TalentTemp;
  car: VehicleTemp | undefined;
  attr: number;
  book: number;
}

/** Cars that have been to their wars of the month stay at home. */
const fightersOf = (game: GameServer, { team, books }: Campaign): Fighter[] =>
  team.flatMap(({ playerId, talentId }) => {
    const player = game.look(playerId);
    const talent = player?.talents.find(own => own.talentId === talentId);
    if (!player || !talent) return [];
    const car = player.vehicles.find(vehicle => vehicle.talentId === talentId && carWarsLeft(vehicle) > 0);
    // Nothing else that he has counts here, and for all of it everybody would wait: whoever comes in is told of the whole team.
    const alone = { talents: [talent], vehicles: car ? [car] : [], buildings: [], items: [], missionPassId: 0 };
    const user = formulas({ ...player, ...alone });
    const attr = user.getTalentAllAttriValue(user.talentList[talentId]);
    return [{ player, talent, car, attr, book: books[playerId] ?? 0 }];
  });

const entryOf = ({ player, talent, attr, book }: Fighter): UnionFightTalentInfoTemp => ({
  playerId: player.playerId,
  nickName: player.playerName,
  talentId: talent.talentId,
  attr,
  position: player.member.position,
  bookType: book,
});

const recordOf = ({ player, talent, car, attr, book }: Fighter): UnionFightTalentTemp => ({
  playerName: player.playerName,
  position: player.member.position,
  talentId: talent.talentId,
  talentStar: talent.star,
  vehicleTypeId: car?.typeId ?? 0,
  vehicleLv: car?.lv ?? 0,
  itemType: book,
  maxHp: attr,
});

/** Everybody may send one, and who has learned to lurk another. */
export const hasSeat = ({ team, books }: Campaign, id: number) =>
  team.filter(({ playerId }) => playerId === id).length < (books[id] === ids.lurkBook ? 2 : 1);

/** A made-up member sends somebody, now and then with a book. */
export function volunteer(campaign: Campaign, union: Union, { playerId, talents }: Player): void {
  if (!hasSeat(campaign, playerId)) return;
  const best = talents
    .filter(talent => talentWarsLeft(talent) > 0)
    .sort((a, b) => b.level - a.level)
    .slice(0, CHOICE);
  const fighter = anyOf(best);
  if (!fighter) return;
  campaign.team.push({ playerId, talentId: fighter.talentId });
  const book = anyOf(BOOKS);
  if (book) campaign.books[playerId] = book;
  changed.add(union);
}

/** A made-up member puts something into the pool. */
export function donate({ gifts }: Campaign, person: Player): void {
  if (gifts[person.playerId]) return;
  const gift = whole(reg.arith.mul(person.gold, GENEROSITY));
  person.gold = reg.arith.sub(person.gold, gift);
  gifts[person.playerId] = gift;
}

/** Whoever leaves his union before the battle takes along his talents and what he gave. */
export function desert(game: GameServer, union: Union, playerId: number): void {
  const { campaign } = union;
  if (!campaign || campaign.isOver) return;
  const { books, gifts, team } = campaign;
  const gift = gifts[playerId];
  if (team.some(sent => sent.playerId === playerId)) {
    campaign.team = team.filter(sent => sent.playerId !== playerId);
    delete books[playerId];
    changed.add(union);
  }
  if (!gift) return;
  delete gifts[playerId];
  thank(game, playerId, REFUND, gift);
  if (stageOf(game.now()) === MZ) tellPool(game, union);
}

// What they hear of it

/** Whose members are told with the next second: it takes a while to reckon up a whole team. */
const changed = new WeakSet<Union>();

function tellTeam(game: GameServer, union: Union): void {
  const present = presentOf(game, union);
  if (!present.length) return;
  const campaign = campaignOf(game, union);
  const talents = talentsOf(game, campaign);
  for (const session of present) showTeam(session, talents, campaign);
}

/** Whoever has changed it sees that at once. */
export function tellChange(session: Session, union: Union): void {
  changed.add(union);
  tellUnionWar(session);
}

const talentsOf = (game: GameServer, campaign: Campaign) =>
  campaign.battle?.talents ?? fightersOf(game, campaign).map(entryOf);

/** Rewards come by letter, so there is never one to be claimed: the state only says whether he has watched the battle. */
function showTeam(session: Session, talents: UnionFightTalentInfoTemp[], campaign?: Campaign): void {
  const hasWatched = campaign?.battle?.watchedBy.includes(session.player.playerId);
  const timeStage = String(stageOf(session.game.now()));
  const info = { nums: talents.length, talents, rewardState: Number(hasWatched ?? false), timeStage };
  session.push('M_ID_UNION_FIGHT_TALENT_INFO', info);
}

export function tellPool(game: GameServer, union: Union): void {
  for (const session of presentOf(game, union)) showPool(session, campaignOf(game, union));
}

function showPool(session: Session, campaign: Campaign): void {
  const { rivals } = campaign;
  const { stage, end } = getUnionFightStage(session.game.now()) ?? { stage: JS, end: 0 };
  const share = stage === MZ ? 1 - (end - session.game.now()) / COLLECTION : 1;
  session.push('M_ID_UNION_SYNC_CAPITAL_POOL', {
    myGold: goldOf(campaign),
    enemyServerId: rivals && abroad(session),
    enemyUnionName: rivals?.unionName ?? null,
    enemyGold: rivals && whole(reg.arith.mul(rivals.gold, share)),
  });
}

/** Where the player is not at home. */
export const abroad = ({ game, player }: Session): number | null =>
  game.servers.find(({ serverId }) => serverId !== player.serverId)?.serverId ?? null;

/** All that a client knows of the war: nothing without a union. */
export function tellUnionWar(session: Session): void {
  const { game, player } = session;
  const union = unionOf(game, player);
  const campaign = union && campaignOf(game, union);
  showTeam(session, campaign ? talentsOf(game, campaign) : [], campaign);
  if (campaign && stageOf(game.now()) === MZ) showPool(session, campaign);
}

const whole = (amount: string) => reg.arith.getNumberRemoveDian(amount);
const goldOf = ({ gifts }: Campaign) => reg.arith.sum(Object.values(gifts));

// How it goes on

/** Once a second. A server that was off at the time catches up. */
export function proceed(game: GameServer, since: number): void {
  const now = game.now();
  const stage = stageOf(now);
  const isNext = stage !== stageOf(since) || weekOf(now) !== weekOf(since);
  const isGlance = Math.floor(since / GLANCE) !== Math.floor(now / GLANCE);
  for (const union of Object.values(game.commons.unions)) {
    const campaign = campaignOf(game, union);
    if (stage === JS) finish(game, union, campaign);
    else if (stage > PQ) seekRivals(game, union, campaign);
    if (changed.delete(union) || isNext) tellTeam(game, union);
    if (stage === MZ && (isNext || isGlance)) tellPool(game, union);
  }
}

/** Nobody looks at the wars of unions without players. */
function townsfolk({ players, population }: GameServer, { unionName }: Union): Player[] {
  return players.all.some(player => player.unionName === unionName) ? population.ofUnion(unionName) : [];
}

/** The town's own have had the whole morning, also when the server was off. */
function seekRivals(game: GameServer, union: Union, campaign: Campaign): void {
  if (campaign.rivals) return;
  for (const member of townsfolk(game, union)) volunteer(campaign, union, member);
  if (campaign.team.length < FEWEST_TALENTS) return;
  const fighters = fightersOf(game, campaign);
  const { arith } = reg;
  const wealth = arith.sum(fighters.map(({ player }) => player.gold));
  const gold = whole(arith.mul(wealth, GENEROSITY * between(0.7, 1.3)));
  campaign.rivals = { unionName: foreignUnion(), gold, talents: [] };
}

function finish(game: GameServer, union: Union, campaign: Campaign): void {
  if (campaign.isOver) return;
  seekRivals(game, union, campaign);
  campaign.isOver = true;
  changed.add(union);
  const { rivals, team } = campaign;
  if (rivals && team.length >= FEWEST_TALENTS) fight(game, union, campaign, rivals);
  else payBack(game, campaign);
}

function fight(game: GameServer, union: Union, campaign: Campaign, rivals: Rivals): void {
  const { arith } = reg;
  for (const member of townsfolk(game, union)) donate(campaign, member);
  const fighters = fightersOf(game, campaign);
  const own = fighters.map(recordOf);
  // Not before: whoever left his cars at home until the rivals were found would always win.
  rivals.talents = inventRivals(own, BOOKS);
  const gold = goldOf(campaign);
  const talentData = {
    selfTalentList: cheered(own, arith.isBig(gold, rivals.gold)),
    enemyTalentList: cheered(rivals.talents, arith.isBig(rivals.gold, gold)),
  };
  const { duels, isWon } = fightUnionWar(talentData.selfTalentList, talentData.enemyTalentList);
  const beaten = duels.filter(({ otherTalent }) => !otherTalent.endHp).length;
  const record = {
    talentData,
    unionName: rivals.unionName,
    selfAddGold: isWon ? profit(gold) : '0',
    enemyAddGold: isWon ? '0' : profit(rivals.gold),
    addScore: isWon ? SCORE * beaten : 0,
  };
  campaign.battle = { talents: fighters.map(entryOf), record, watchedBy: [] };
  for (const fighter of fighters) tire(game, fighter);
  enrich(game, fighters[0]!.player, ids.unionExp, record.addScore);
  tellUnion(game, union);
  reward(game, campaign, isWon);
}

/** The side with more gold goes to war in better spirits. */
const cheered = (talents: UnionFightTalentTemp[], isRicher: boolean) =>
  isRicher ? talents.map(talent => ({ ...talent, maxHp: Math.floor((talent.maxHp * (100 + LEAD)) / 100) })) : talents;

const profit = (gold: string) => whole(reg.arith.mul(gold, (100 + PROFIT) / 100));

function tire(game: GameServer, { player, talent, car }: Fighter): void {
  const session = game.online(player.playerId);
  talent.unionFightTimes = Number(talent.unionFightTimes) + 1;
  session?.push('M_ID_SYNC_TALENT_LIST', { list: [talent] });
  if (!car) return;
  car.unionFightTimes = Number(car.unionFightTimes) + 1;
  session?.push('M_ID_SYNC_VEHICLE', car);
}

function reward(game: GameServer, { battle, gifts, team }: Campaign, isWon: boolean): void {
  const { unionName } = battle!.record;
  const letter = isWon
    ? { title: '商会战胜利', content: `“${unionName}”的人鞠了一躬，说下次再来请教。奖励请收好。` }
    : {
        title: '商会战惜败',
        content: `“${unionName}”这次技高一筹，商会筹集的资金没能赢回来。茶已经泡好，下周二再战。`,
      };
  const fighters = new Set(team.map(({ playerId }) => playerId));
  for (const playerId of new Set([...fighters, ...Object.keys(gifts).map(Number)])) {
    const gold = isWon ? profit(gifts[playerId] ?? '0') : '0';
    thank(game, playerId, letter, gold, fighters.has(playerId) ? THANKS[isWon ? 'won' : 'lost'] : 0);
  }
}

function payBack(game: GameServer, { gifts }: Campaign): void {
  const letter = { title: '商会战未能参战', content: `派遣人数不足${FEWEST_TALENTS}人，资金原数奉还。` };
  for (const [playerId, gift] of Object.entries(gifts)) thank(game, Number(playerId), letter, gift);
}

function thank(
  game: GameServer,
  playerId: number,
  letter: { title: string; content: string },
  gold: string,
  contribution = 0,
): void {
  const member = game.find(playerId);
  if (!member) return;
  const thanks = prize({ ...(contribution && { contribution }), ...(gold !== '0' && { gold }) });
  if (!game.population.isOne(playerId)) sendLetter(game, member, { ...letter, prize: thanks });
  else {
    credit(game, member, thanks);
    member.gold = reg.arith.add(member.gold, gold);
  }
}
