import { DAY, HOUR, MINUTE } from '../../src/core/CommonTime';
import { systemOpenId } from '../../src/core/enums/home';
import { reg } from '../../src/core/registry';
import type { UniversityClass } from '../../src/data/rows';
import type { classSignUpTemp, smGetAllClass, TalentTemp } from '../../src/net/records';
import { CLASSROOM, collegeRewards, collegeTicket, MOST_PUPILS, phase } from '../../src/player/college';
import { sum } from '../../src/player/values';
import { placeOf } from '../boards';
import { hourOn } from '../day';
import type { Answers, Feature } from '../feature';
import type { GameServer } from '../GameServer';
import { sendLetter } from '../letters';
import { announce, townNews } from '../news';
import { lot } from '../people/whims';
import type { Player } from '../player';
import { count, demandOpened, hasReached } from '../progress';
import { earn, pay } from '../purse';
import { demand, Refusal, refusals } from '../refusals';
import type { Session } from '../Session';
import { portraitOf } from '../titles';
import { formulas } from '../world';
import { ownTalent } from './talents';

declare module '../commons' {
  interface Commons {
    college: Term;
  }
}

declare module '../player' {
  interface Player {
    /** Classes whose prize he has taken, and in which term. */
    collegePrizes: { term: number; classes: number[] };
  }
}

/** A term lasts a day. It is named after the midnight at which it begins. */
interface Term {
  term: number;
  /** Who has signed up, by class. */
  classes: Record<number, classSignUpTemp[]>;
  /** The best of the term before. */
  winners: Record<number, classSignUpTemp | undefined>;
}

/** When players can sign up no more, and when the ranks stand: late enough for those who only play in the evening. */
const [SIGN_UP_ENDS, CLASSES_END] = [22 * HOUR, 22 * HOUR + 5 * MINUTE];
const endOf = (term: number) => reg.time.getZeroTimeIn(1, term);
const { SIGN_UP, RESULTS } = phase;

/** Levels count downwards. */
const LOWEST = 3;
/** Of the people in town, so many at most come to a class. */
const [FEWEST, MOST] = [9, 19];
/** The last seat is never theirs. */
const THEIRS = CLASSROOM - 1;

const answers: Answers = {
  M_ID_DAXUE_GETALL: session => timetable(session, headsIn(session.game)),

  M_ID_DAXUE_GET_CLASSINFO({ game }, { classId }) {
    demand(reg.db.UniversityClassDB[classId], refusals.notNow);
    return { signupList: entrants(game, classId), lastFirstPlayer: winnerOf(game, classId) };
  },

  M_ID_DAXUE_SIGNUP(session, { classid, talentId }) {
    const { game, player } = session;
    demandOpened(player, systemOpenId.SYSTEM_COLLEGE);
    const lesson = reg.db.UniversityClassDB[classid];
    demand(lesson && phaseOf(game).status === SIGN_UP, refusals.signUpClosed);
    const list = entrants(game, classid);
    demand(!entryOf(termOf(game), classid, player), refusals.signedUp);
    if (list.length >= CLASSROOM) throw new Refusal(refusals.classFull, { signupList: list });
    const talents = [...new Set(talentId)].map(id => ownTalent(player, id));
    demand(talents.length && talents.length <= MOST_PUPILS, refusals.notNow);
    demand(
      talents.every(({ talentId: id }) => reg.db.TalentDB[id]?.type === lesson.type),
      refusals.notNow,
    );
    const isTired = talents.some(({ nextSignUpTs }) => (nextSignUpTs ?? 0) > game.now());
    if (isTired) throw new Refusal(refusals.talentSignedUp, { signupList: list });
    pay(session, `${collegeTicket(lesson.level)}=1`, 1, refusals.noTicket);
    const next = endOf(termOf(game).term);
    for (const talent of talents) talent.nextSignUpTs = next;
    session.push('M_ID_SYNC_TALENT_LIST', { list: talents });
    list.push(
      entry(
        player,
        talents.map(talent => talent.talentId),
      ),
    );
    makeRoom(game, list);
    count(session, 'lessons');
    return { signupList: list };
  },

  M_ID_DAXUE_REWARD(session, { classid }) {
    const { game, player } = session;
    const college = termOf(game);
    const taken = prizesOf(player, college.term);
    demand(phaseOf(game).status === RESULTS && entryOf(college, classid, player), refusals.notDone);
    demand(!taken.includes(classid), refusals.alreadyTaken);
    // Nobody may have looked into the class since sign-up closed.
    entrants(game, classid);
    player.collegePrizes = { term: college.term, classes: [...taken, classid] };
    const { reward, talentreward } = prizeOf(college, classid, player);
    earn(session, reward);
    if (ranked(college, classid)[0]?.uid === player.playerId)
      announce(game, player, townNews.CLASS, reg.db.UniversityClassDB[classid]!.calssname);
    const sent = teach(player, entryOf(college, classid, player)!, talentreward);
    session.push('M_ID_SYNC_TALENT_LIST', { list: sent });
    return {};
  },
};

interface Heads {
  classid: number;
  count: number;
}

/** How many are in each class, without asking what everybody is able to. */
function headsIn(game: GameServer): Heads[] {
  const college = termOf(game);
  const classIds = Object.keys(reg.db.UniversityClassDB).map(Number);
  return classIds.map(classid => ({
    classid,
    count: (college.classes[classid]?.length ?? 0) + newcomers(game, college, classid).length,
  }));
}

/** The classes as one player sees them: his own first, or his prize would wait far down the list. */
function timetable({ game, player }: Session, heads: Heads[]): smGetAllClass {
  const { status, endTs } = phaseOf(game);
  const college = termOf(game);
  const taken = prizesOf(player, college.term);
  const classList = heads.map(({ classid, count }) => ({
    classid,
    count,
    isReward: Number(taken.includes(classid)),
    isSignUped: entryOf(college, classid, player) !== undefined,
  }));
  return { status, endTs, classList: classList.sort((a, b) => Number(b.isSignUped) - Number(a.isSignUped)) };
}

function phaseOf(game: GameServer): { status: number; endTs: number } {
  const { term } = termOf(game);
  const ends = [hourOn(term, SIGN_UP_ENDS), hourOn(term, CLASSES_END), endOf(term)];
  const status = ends.findIndex(end => end > game.now());
  return { status, endTs: ends[status]! };
}

/** The term that runs; a new one begins by itself. */
function termOf(game: GameServer): Term {
  const { college } = game.commons;
  const term = reg.time.getCurZeroTime(game.now());
  if (college.term === term) return college;
  const classes = Object.keys(college.classes).map(Number);
  // Nobody may have looked into them since sign-up closed.
  for (const classid of classes) fill(game, college, classid, 1);
  sendPrizes(game, college);
  const winners = Object.fromEntries(classes.map(classid => [classid, ranked(college, classid)[0]]));
  Object.assign(college, { term, classes: {}, winners });
  return college;
}

const total = ({ talentAbilityList }: classSignUpTemp) => sum(talentAbilityList);
const ranked = ({ classes }: Term, classid: number) => (classes[classid] ?? []).toSorted((a, b) => total(b) - total(a));
const entryOf = ({ classes }: Term, classid: number, { playerId }: Player) =>
  classes[classid]?.find(({ uid }) => uid === playerId);
const prizesOf = ({ collegePrizes }: Player, term: number) =>
  collegePrizes.term === term ? collegePrizes.classes : [];

function prizeOf(college: Term, classid: number, { playerId }: Player) {
  const rewards = collegeRewards(reg.db.UniversityClassDB[classid]!.level);
  const place = placeOf(ranked(college, classid), ({ uid }) => uid === playerId);
  return { ...rewards[Math.min(place, rewards.length) - 1]!, place };
}

/** What was learned stays with those who were sent. */
function teach(player: Player, { talentIdList }: classSignUpTemp, exp: number) {
  const sent = player.talents.filter(({ talentId }) => talentIdList.includes(talentId));
  for (const talent of sent) talent.exp = (talent.exp ?? 0) + exp;
  return sent;
}

/** His classmates see him as he is by now, and so does whoever reads that he led the last term. */
export function showInClasses(game: GameServer, player: Player): void {
  const { classes, winners } = termOf(game);
  for (const one of [...Object.values(classes), Object.values(winners)].flat()) {
    if (one?.uid === player.playerId) Object.assign(one, portraitOf(player));
  }
}

function entry(player: Player, talentIdList: number[]): classSignUpTemp {
  const user = formulas(player);
  const talentAbilityList = talentIdList.map(id => user.getTalentAllAttriValue(user.talentList[id]));
  return { ...portraitOf(player), uid: player.playerId, talentIdList, talentAbilityList };
}

/** The best of the term before. If nobody looked into the class then, only people from the town were in it. */
function winnerOf(game: GameServer, classid: number): classSignUpTemp | null {
  const { term, winners } = termOf(game);
  const before = { term: term - DAY, classes: {}, winners: {} };
  if (!winners[classid]) {
    fill(game, before, classid, 1);
    winners[classid] = ranked(before, classid)[0];
  }
  return winners[classid] ?? null;
}

/** Everybody in a class by now. */
const entrants = (game: GameServer, classid: number): classSignUpTemp[] => fill(game, termOf(game), classid);

/** Seats whoever has come since the last look. */
function fill(game: GameServer, college: Term, classid: number, passed?: number): classSignUpTemp[] {
  college.classes[classid] ??= [];
  const list = college.classes[classid];
  const lesson = reg.db.UniversityClassDB[classid]!;
  for (const { playerId } of newcomers(game, college, classid, passed)) {
    const person = game.population.get(playerId)!;
    list.push(entry(person, pupils(person, lesson)));
  }
  return list;
}

/** Players who come late find a seat while anybody from the town has one. The weakest of them goes home. */
function makeRoom({ population }: GameServer, list: classSignUpTemp[]): void {
  const guests = list.filter(({ uid }) => population.isOne(uid)).sort((a, b) => total(a) - total(b));
  if (guests[0] && list.length > THEIRS) list.splice(list.indexOf(guests[0]), 1);
}

/** People from the town come in one by one while sign-up is open: those who are there when that part of it has passed. */
function newcomers(
  game: GameServer,
  { classes, term }: Term,
  classid: number,
  passed = Math.min(1, (game.now() - term) / (hourOn(term, SIGN_UP_ENDS) - term)),
): Player[] {
  const list = classes[classid] ?? [];
  const lotOf = (id: number) => lot(id, term / HOUR + classid);
  // Nobody has the number 0: that lot is the class's own.
  const expected = Math.ceil((FEWEST + Math.floor(lotOf(0) * (MOST - FEWEST))) * passed);
  const known = new Set(list.map(({ uid }) => uid));
  const late = Math.min(expected - list.filter(({ uid }) => game.population.isOne(uid)).length, THEIRS - list.length);
  if (late <= 0) return [];
  const classmates = peers(game, reg.db.UniversityClassDB[classid]!).filter(({ playerId }) => !known.has(playerId));
  return classmates.sort((a, b) => lotOf(a.playerId) - lotOf(b.playerId)).slice(0, late);
}

/**
 * The strongest third of the town goes to the high classes, the next one to the middle ones, and with a beginner each to
 * the low ones: the university isn't open to the weakest.
 */
function peers({ population }: GameServer, lesson: UniversityClass): Player[] {
  const { all } = population;
  const third = all.length / 3;
  const first = lesson.level === 1 ? 0 : third;
  // Pages ask for all classes at once, and to choose everybody's best pupils for each of them would hold up the town.
  return all
    .slice(first, first + third)
    .filter(person => hasReached(person, systemOpenId.SYSTEM_COLLEGE))
    .filter(({ talents }) => talents.some(talent => isSuited(talent, lesson)));
}

const isSuited = ({ talentId }: TalentTemp, { type }: UniversityClass) => reg.db.TalentDB[talentId]?.type === type;

function pupils({ talents }: Player, lesson: UniversityClass): number[] {
  const suited = talents.filter(talent => isSuited(talent, lesson)).sort((a, b) => b.level - a.level);
  const sent = lesson.level === LOWEST ? suited.slice(-1) : suited.slice(0, MOST_PUPILS);
  return sent.map(({ talentId }) => talentId);
}

/** Whoever forgot his prizes finds them in his mailbox when the next term begins. */
function sendPrizes(game: GameServer, college: Term): void {
  for (const [id, list] of Object.entries(college.classes)) {
    const classid = Number(id);
    for (const signUp of list) {
      const player = game.players.get(signUp.uid);
      if (!player || prizesOf(player, college.term).includes(classid)) continue;
      const { reward, talentreward, place } = prizeOf(college, classid, player);
      const { calssname } = reg.db.UniversityClassDB[classid]!;
      const sent = teach(player, signUp, talentreward);
      game.online(player.playerId)?.push('M_ID_SYNC_TALENT_LIST', { list: sent });
      sendLetter(game, player, {
        title: `《${calssname}》课程奖励`,
        content: `亲爱的老板：<br/>《${calssname}》已经结课，您名列第${place}名，还没来领奖，学校把奖励给您寄来了。去上课的人才各学到${talentreward}点技能经验。`,
        prize: reward,
      });
    }
  }
}

export const college: Feature = {
  answers,
  begin: () => ({ collegePrizes: { term: 0, classes: [] } }),
  found: now => ({ college: { term: reg.time.getCurZeroTime(now), classes: {}, winners: {} } }),
  /** Prizes call from the town, too, as soon as the ranks stand, and no longer than the term. */
  pulse(game, since) {
    const { term } = termOf(game);
    const turns = [0, SIGN_UP_ENDS, CLASSES_END].map(hour => hourOn(term, hour));
    if (!game.present.length || !turns.some(turn => since < turn && turn <= game.now())) return;
    // Counted for all of them at once.
    const heads = headsIn(game);
    for (const session of game.present) session.push('M_ID_DAXUE_GETALL', timetable(session, heads));
  },
};
