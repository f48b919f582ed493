import { prize } from '../../assets/tables/ids';
import { DAY, HOUR } from '../../src/core/CommonTime';
import { rankType } from '../../src/core/enums/social';
import { reg } from '../../src/core/registry';
import type { investmentTemp } from '../../src/net/records';
import { COMPANY_NAME_WIDTH, investingOf, mostTaps, regainTaps } from '../../src/player/companies';
import { canCooperate, canInvest, found, newSite, nextCompany } from '../companies';
import { dayOf, isSameWeek } from '../day';
import { tellGoldSpeed } from '../earnings';
import type { Answers, Feature } from '../feature';
import type { GameServer } from '../GameServer';
import { announce, townNews } from '../news';
import { tellOffers } from '../people/partners';
import { lot } from '../people/whims';
import type { Filled, Player } from '../player';
import { count } from '../progress';
import { earn, pay } from '../purse';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';
import { sendOtherData } from '../state';
import { isClearName, isRude } from '../wording';
import { formulas } from '../world';

declare module '../player' {
  interface Player {
    /** Taps on companies, for the boards. */
    invested: { today: number; week: number; monday: number };
  }
}

const MOST_TAPS = 200;
const WHOLE = /^\d{1,60}$/;
/** Taps in an hour of the keenest of the made-up people. Most of them have better things to do. */
const KEENEST = 9;

const answers: Answers = {
  /** Each amount is one tap. Those that the company doesn't need any more cost nothing. */
  M_ID_INVENT_COMPANY(session, { index, addGold }) {
    const { arith } = reg;
    const { player } = session;
    const company = ownCompany(session, index);
    const { singleGold, addTalentExp } = investingOf(player)!;
    const least = arith.mul(singleGold, Number.parseInt(reg.db.INVESTMENT_RANDNUMBER, 10) / 1000);
    const taps = (addGold ?? '').split(',');
    demand(taps.length <= Math.min(MOST_TAPS, company.investmentTimes), refusals.noTaps);
    demand(
      taps.every(gold => WHOLE.test(gold) && arith.isBigSame(singleGold, gold)),
      refusals.notNow,
    );
    demand(!isFull(company), refusals.notNow);
    const { gold, taken } = takeIn(company, taps, least);
    pay(session, prize({ gold: arith.sub(gold, company.currentGold) }));
    if (company.investmentTimes >= mostTaps(formulas(player))) company.coolTime = session.game.now();
    company.investmentTimes -= taken;
    company.currentGold = gold;
    player.invested.today += taken;
    player.invested.week += taken;
    earn(session, prize({ talentExp: addTalentExp }), taken);
    count(session, 'investments', taken);
    return { investment: company };
  },

  M_ID_GET_INVENT_AWARD(session, { index, name }) {
    const { game, player } = session;
    const { investmentId, getGoldSpeed, ...company } = ownCompany(session, index);
    demand(isFull(company), refusals.notDone);
    demand(player.cooperations.length <= Number(reg.db.INVEST_COMPANY_NUMBER), refusals.tooManyCompanies);
    const end = ` ${reg.db.InvestCompanyDB[investmentId]!.shortName}`;
    const own = name.slice(0, -end.length);
    // Words may stand apart: the industry does as well.
    const withoutBlanks = own.replace(/[ \u3000]/g, '');
    demand(withoutBlanks && isClearName(withoutBlanks), refusals.unreadable);
    demand(!isRude(withoutBlanks), refusals.unfit);
    const width = reg.tool.getStrLen(own);
    demand(
      name.endsWith(end) && width >= COMPANY_NAME_WIDTH.min && width <= COMPANY_NAME_WIDTH.max,
      refusals.nameLength,
    );
    earn(session, prize({ gold: formulas(player).getInvestAddGoldSpeed(reg.db.INVESTMENT_GETMONEY_TIME) }));
    // What has been offered meanwhile is news to whoever can cooperate from now on.
    if (!canCooperate(player)) session.afterwards(() => tellOffers(session));
    const cooperation = found(player, name, investmentId, getGoldSpeed);
    session.push('M_ID_COOPERATION_SYNC_INFO', { cooperation });
    openSite(session, investmentId);
    player.totalInvestemntTimes++;
    player.totalCooperationGoldSpeed = reg.arith.add(player.totalCooperationGoldSpeed, getGoldSpeed);
    sendOtherData(session);
    tellGoldSpeed(session);
    announce(game, player, townNews.COMPANY, name, company.totalGold);
    player.company = nextCompany(player, game.now());
    return { investment: player.company };
  },
};

const isFull = ({ currentGold, totalGold }: Pick<investmentTemp, 'currentGold' | 'totalGold'>) =>
  reg.arith.isBigSame(currentGold, totalGold);

/** What a company has after so many of the taps, until it is full. */
function takeIn({ currentGold, totalGold }: Filled<investmentTemp>, taps: string[], least: string) {
  const { arith } = reg;
  let gold = currentGold;
  let taken = 0;
  while (taken < taps.length && arith.isSmall(gold, totalGold)) {
    const tap = taps[taken++]!;
    gold = arith.add(gold, tap);
    // Only the last one may be smaller: it takes what is missing.
    demand(arith.isBigSame(tap, least) || arith.isBigSame(gold, totalGold), refusals.notNow);
  }
  return { gold: arith.isBig(gold, totalGold) ? totalGold : gold, taken };
}

/** With the taps that have come back since the last look. */
function ownCompany({ game, player }: Session, index: number): Filled<investmentTemp> {
  const { company } = player;
  demand(company && company.index === index, refusals.notOpen);
  regainTaps(formulas(player), company, game.now());
  return company;
}

function openSite(session: Session, investmentId: number): void {
  const { sites } = session.player;
  if (sites.some(site => site.investmentId === investmentId)) return;
  const site = newSite(investmentId);
  sites.push(site);
  session.push('M_ID_SYNC_TALENT_LEARN', { siteList: sites });
}

/** A card gives taps at once, also more than come back by themselves. */
export function addTaps(session: Session, taps: number): void {
  const company = ownCompany(session, session.player.company?.index ?? 0);
  company.investmentTimes += taps;
  session.push('M_ID_SYNC_INVESTMENT', { investment: company });
}

const mondayOf = (now: number) => reg.time.getCurWeekFirstDataZeroTime(now);

/** Whoever comes first finds a town that has invested since midnight, each at the pace that he has on that day. */
function tapsSince(midnight: number, { playerId }: Player, now: number): number {
  let taps = 0;
  for (let day = midnight; day < now; day += DAY) {
    taps += Math.floor((KEENEST * Math.min(DAY, now - day) * lot(playerId, day) ** 3) / HOUR);
  }
  return taps;
}

/** What everybody has invested since then. Real players' taps are counted one by one. */
function investedSince(game: GameServer, midnight: number, counted: (player: Player) => number) {
  const now = game.now();
  return (player: Player) =>
    game.population.isOne(player.playerId) ? tapsSince(midnight, player, now) : counted(player);
}

export const invest: Feature = {
  answers,
  begin: now => ({
    company: null,
    cooperations: [],
    lastCompany: 0,
    sites: [],
    invested: { today: 0, week: 0, monday: mondayOf(now) },
  }),
  greet(session) {
    const { company } = session.player;
    session.push('M_ID_INVEST_LIST', { list: company ? [company] : [] });
    session.push('M_ID_INVESTMENT_LEVEL_LIST', {});
  },
  /** A privilege card may have ended with the day, and with it the room for more taps. */
  tellDay(session) {
    const { company } = session.player;
    if (company) session.push('M_ID_SYNC_INVESTMENT', { investment: ownCompany(session, company.index) });
  },
  dawn(player, now) {
    const monday = mondayOf(now);
    const { week, monday: before } = player.invested;
    player.invested = { today: 0, week: isSameWeek(monday, before) ? week : 0, monday };
  },
  /** The first company is there when the feature opens. */
  tick(session) {
    const { game, player } = session;
    if (player.company || !canInvest(player)) return;
    player.company = nextCompany(player, game.now());
    session.push('M_ID_SYNC_INVESTMENT', { investment: player.company });
  },
  /** For who is away, his last day and week may be over without having been cleared. */
  board(type, game) {
    const now = game.now();
    const [midnight, monday] = [reg.time.getCurZeroTime(now), mondayOf(now)];
    if (type === rankType.INVEST_DAY) {
      return investedSince(game, midnight, ({ day, invested }) => (day === dayOf(now) ? invested.today : 0));
    }
    if (type === rankType.INVEST_WEEK) {
      return investedSince(game, monday, ({ invested }) => (isSameWeek(monday, invested.monday) ? invested.week : 0));
    }
    return undefined;
  },
};
