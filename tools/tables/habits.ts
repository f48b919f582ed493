/**
 * What a player does who knows what pays, but neither cheats nor buys: he spends what he has on what comes back soonest.
 * Each habit may go on while `spare` grants it the seconds that the taps take.
 */

import { ids } from '../../assets/tables/ids';
import { FROM_GUIDE, talentId } from '../../assets/tables/joining';
import { newTask } from '../../server/progress';
import { DAY, HOUR, MINUTE } from '../../src/core/CommonTime';
import { reg } from '../../src/core/registry';
import type { Standing } from '../../src/data/rows';
import { type Company, priceOf, whole } from './company';

type Habit = (company: Company, spare: (seconds: number) => boolean, day: number) => void;

/** Seconds that it takes him. */
const TAP = 0.4;
const UPGRADE = 3;
const CLAIM = 5;
const FIGHT = 12;

/** Income that he gives for one stage of the tour, and saves up for a plot. */
const STAGE = 15 * MINUTE;
const PLOT = 2 * HOUR;
/** Nobody hires who is back in the money later than that. */
const LATE = 20 * DAY;
const PLENTY = 30;

const TEN_HIRES = 0;
const TEN_LEVELS = 2;
const tapFor = (company: Company, privilege: number) =>
  company.identity.tenAddtalent.split(';')[privilege] === '1' ? TAP / 10 : TAP;

/** Aims that show in what he owns. The others count as reached once their turn comes. */
const MEASURED: Standing[] = [
  'buildings',
  'staff',
  'buildingLevel',
  'grownBuildings',
  'mansionLevel',
  'managers',
  'goldSpeed',
  'identity',
  'stages',
  'talents',
  'talentLevel',
  'talentStar',
  'vehicles',
  'vehicleLevel',
];
const DAILY = 1;
const OPENING = 4;
const claimed = new WeakMap<Company, Set<number>>();

const claimTasks: Habit = (company, spare, day) => {
  const done = claimed.get(company) ?? new Set();
  claimed.set(company, done);
  for (const { taskId, type, littleType, preTaskId, reward } of Object.values(reg.db.TaskDB)) {
    const isOpen = type !== DAILY && (type !== OPENING || littleType <= day) && (!preTaskId || done.has(preTaskId));
    if (!isOpen || done.has(taskId)) continue;
    const { counts, param4 } = reg.db.AchievmentConditionDB[taskId]!;
    const isMeasured = (MEASURED as string[]).includes(counts);
    if (isMeasured && whole(newTask(company.player, taskId).param1) < whole(param4)) continue;
    if (!spare(CLAIM)) return;
    done.add(taskId);
    company.earn(reward);
  }
};

const rise: Habit = company => {
  const { player, speed } = company;
  const talents = reg.db.SystemOpenDB[1]!;
  if (speed >= whole(talents.value)) company.earn(`${talentId(FROM_GUIDE)}=1`);
  while (reg.db.StatusDB[player.identityId + 1] && speed >= whole(company.identity.goldSpeed)) {
    player.identityId++;
    company.earn(`${company.identity.unlockTalent}=1`);
  }
};

const build: Habit = company => {
  const { plot } = company;
  if (!plot || !isOpen(company) || !company.pay(plot.consume)) return;
  company.open(plot.id);
  company.look();
};

const isOpen = ({ plot, speed, player }: Company) =>
  plot !== undefined && speed >= whole(plot.goldSpeed) && player.missionPassId >= plot.companyCount;

/** What he keeps for the next plot, when it is in sight. */
function savings(company: Company): number {
  const price = isOpen(company) ? priceOf(company.plot!.consume) : 0;
  return price < PLOT * company.speed ? price : 0;
}

const improve: Habit = (company, spare) => {
  const { db } = reg;
  const { player } = company;
  const { consume } = db.MansionUpdateDB[player.mansionLevel]!;
  if (company.gold > 5 * priceOf(consume) && company.pay(consume)) player.mansionLevel++;
  for (const building of player.buildings.toSorted((a, b) => b.staffCount - a.staffCount)) {
    const row = db.getDbDataBySearch(db.BuildUpdateDB, { buildingId: building.buildingId, Level: building.level });
    if (building.staffCount < row!.needStaffCount || !spare(0)) continue;
    if (company.pay(row!.consume) && spare(UPGRADE)) building.level++;
  }
};

const promote: Habit = company => {
  const { db } = reg;
  const { player, user } = company;
  const known = new Set(player.managers.map(({ id }) => id));
  const came = Object.values(db.BuildManagDB).filter(
    row => !known.has(row.id) && row.unlockNum <= user.getMaxBuildLvNum(),
  );
  player.managers.push(...came.map(({ id }) => ({ id, exp: 0 })));
  for (const manager of player.managers) {
    const step = db.BuildManagUpdateDB[Math.floor(manager.exp / user.StaffManagerStarPer) + 1];
    if (step && company.pay(step.consume)) manager.exp += Math.ceil((step.addExp * step.fakeprobability) / 1000);
  }
};

const tour: Habit = (company, spare) => {
  const { player } = company;
  const kept = savings(company);
  while (player.talents.length) {
    const mission = company.user.getStateMissionDataByID(player.missionPassId)!;
    const stage = player.missionPassId - mission.pointid;
    const rewards = mission.reward.split(',');
    const cost = whole(company.user.getCurMissionCostValue());
    if (stage >= rewards.length || cost > company.gold - kept || cost > company.speed * STAGE || !spare(FIGHT)) return;
    company.gold -= cost;
    player.missionPassId++;
    company.earn(rewards[stage]!);
    if (stage === rewards.length - 1) company.earn(mission.unlockbuilding);
    company.look();
  }
};

const invest: Habit = (company, spare) => {
  const { singleGold, addTalentExp } = company.investing;
  const opens = whole(reg.db.SystemOpenDB[3]!.value);
  while (company.player.identityId >= opens && company.taps >= 1 && company.gold >= whole(singleGold) && spare(TAP)) {
    company.taps--;
    company.gold -= 0.75 * whole(singleGold);
    company.earn(`${ids.talentExp}=${addTalentExp}`);
  }
};

/** Always the level that adds most for its price. */
const teach: Habit = (company, spare) => {
  const { db } = reg;
  const { talents } = company.player;
  const price = (level: number) => whole(company.user.getTalentUpdateCostValue(level));
  const dear = (talent: (typeof talents)[number]) => price(talent.level) / db.TalentDB[talent.talentId]!.goldSpeed;
  for (;;) {
    const open = talents.filter(({ level, star }) => level < db.TalentUpdateStarDB[star]!.level);
    const best = open.toSorted((a, b) => dear(a) - dear(b))[0];
    if (!best || company.has(ids.talentExp) < price(best.level) || !spare(tapFor(company, TEN_LEVELS))) return;
    company.pay(`${ids.talentExp}=${price(best.level)}`);
    best.level++;
  }
};

const study: Habit = company => {
  const { db } = reg;
  for (const [from, to] of [
    [ids.certificate, ids.diploma],
    [ids.diploma, ids.doctorate],
  ] as const) {
    while (company.has(from) > PLENTY && company.pay(db.GoodsDB[to]!.composeConsume)) company.earn(`${to}=1`);
  }
  for (const talent of company.player.talents) {
    const star = db.TalentUpdateStarDB[talent.star]!;
    if (talent.level >= star.level && company.pay(star.consume)) talent.star++;
    const level = talent.lvs[0]!;
    const next = db.getDbDataBySearch(db.TalentSkillUpdateDB, { level, skillType: 1 });
    if (next && talent.level >= next.needTalentLv && company.pay(next.consume)) talent.lvs[0] = level + 1;
  }
};

const shop: Habit = company => {
  const known = new Set(company.player.talents.map(({ talentId }) => talentId));
  const market = Object.values(reg.db.MallDB).filter(({ shoptype, goodsId }) => shoptype === 4 && !known.has(goodsId));
  const cheapest = market.toSorted((a, b) => priceOf(a.price) - priceOf(b.price))[0];
  if (cheapest && company.pay(cheapest.price)) company.earn(`${cheapest.goodsId}=1`);
  else if (cheapest && company.pay(`${ids.diamonds}=30`)) company.earn(`${ids.exchangeCard}=1`);
  if (company.has(ids.diamonds) > 300 && company.pay(`${ids.diamonds}=50`)) company.earn(`${ids.buildingCard}=10`);
};

/** The best cars for the best drivers, the best four talents for the house that earns most, and so on. */
const dispatch: Habit = ({ player }) => {
  const drivers = player.talents.toSorted((a, b) => b.level - a.level);
  for (const [place, car] of player.vehicles.toSorted((a, b) => b.typeId - a.typeId).entries()) {
    car.talentId = drivers[place]?.talentId ?? 0;
  }
  const free = player.talents.toSorted((a, b) => b.lvs[0]! - a.lvs[0]! || whole(b.apt) - whole(a.apt));
  for (const building of player.buildings.toSorted((a, b) => b.staffCount - a.staffCount)) {
    building.talentIds = free.splice(0, reg.db.buildMaxEmpoyTalentNum).map(({ talentId }) => talentId);
  }
};

const tune: Habit = company => {
  const { db } = reg;
  for (const car of company.player.vehicles) {
    const { star } = db.VehicleDB[car.typeId]!;
    const next = db.getDbDataBySearch(db.VehicleStrengthenDB, { star, level: car.lv + 1 });
    if (next && company.pay(next.cost)) car.lv++;
  }
};

/** One more member of staff in each building: the price, and the seconds in which he earns it. */
export function vacancies({ player, user }: Company) {
  const talents = user.getAllTalentSpeed();
  return player.buildings.map(building => {
    const { buildingId, level, staffCount } = building;
    const gain = whole(user.getSingleStaffBuildGoldSpeed(buildingId, level, talents, 1));
    const price = whole(user.getBuildStaffCost(buildingId, staffCount));
    return { building, gain, price, payback: price / gain };
  });
}

const hire: Habit = (company, spare) => {
  const stage = whole(company.user.getCurMissionCostValue());
  const saving = savings(company) + (stage < STAGE * company.speed ? stage : 0);
  const offers = vacancies(company);
  for (;;) {
    const best = offers.reduce((a, b) => (b.payback < a.payback ? b : a));
    const kept = best.payback < saving / company.speed ? 0 : saving;
    if (best.price > company.gold - kept || best.payback > LATE || !spare(tapFor(company, TEN_HIRES))) return;
    company.gold -= best.price;
    best.building.staffCount++;
    best.price = whole(company.user.getBuildStaffCost(best.building.buildingId, best.building.staffCount));
    best.payback = best.price / best.gain;
  }
};

const HABITS = [claimTasks, rise, build, improve, promote, tour, invest, teach, study, shop, tune, dispatch, hire];

/** Does what can be done in so many seconds, the most urgent first. */
export function play(company: Company, seconds: number, day: number): void {
  let left = seconds;
  const spare = (taken: number) => {
    if (left <= 0) return false;
    left -= taken;
    return true;
  };
  for (const habit of HABITS) habit(company, spare, day);
  company.look();
}

const VISITS = 6;

/** What comes for showing up: signing in, the identity's salary, the tasks of the day, visitors. */
export function beginDay(company: Company, day: number): void {
  const { db } = reg;
  const signIn = db.SIGN_IN_PRIZE.split(',');
  company.earn(signIn[(day - 1) % signIn.length]!);
  company.earn(Object.values(db.SignInBoxsDB).find(({ cumulativeDays }) => cumulativeDays === day)?.prize ?? '');
  company.earn(company.identity.reward);
  if (company.speed < whole(db.SystemOpenDB[9]!.value)) return;
  for (const { type, reward } of Object.values(db.TaskDB)) if (type === DAILY) company.earn(reward);
  company.earn(db.DAILY_TASK_ACTIVE_REWARD);
  const visitors = Object.values(db.RandomEvent).filter(({ type }) => type !== 1);
  for (let visit = 0; visit < VISITS; visit++) company.earn(visitors[(day * VISITS + visit) % visitors.length]!.K);
}
