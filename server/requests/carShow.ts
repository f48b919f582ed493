import { prize } from '../../assets/tables/ids';
import { systemOpenId } from '../../src/core/enums/home';
import { reg } from '../../src/core/registry';
import type { VehicleView } from '../../src/data/rows';
import type { vehicleViewTemp } from '../../src/net/records';
import { HURRIED_VIP, LUCK, luckPrice, POWER, regrown, type Supply } from '../../src/player/carShow';
import { draw, odds, pick } from '../draws';
import type { Answers, Feature } from '../feature';
import type { GameServer } from '../GameServer';
import { announce, townNews } from '../news';
import { anyOf, happens } from '../people/whims';
import type { Player } from '../player';
import { count, demandOpened } from '../progress';
import { earn, pay } from '../purse';
import { demand, refusals } from '../refusals';
import { newVehicle } from '../roster';
import type { Session } from '../Session';
import { formulas } from '../world';

declare module '../player' {
  interface Player {
    carShow: {
      power: Supply;
      luck: Supply;
      /** Refills of luck that were paid for with gold today. */
      luckBought: number;
      /** How well each stand's car knows him, by its row. */
      friendliness: Record<number, number>;
    };
  }
}

const FOR_GOLD = 1;
/** From here on a car goes home with him. */
const IN_LOVE = 100;
/** One in so many turns of the made-up people brings a car home. */
const CHARM = 600;

const answers: Answers = {
  M_ID_VEHICLESHOW_Info: session => overview(session),

  M_ID_VEHICLESHOW_CostAdd(session, { type, buyType }) {
    const { carShow } = session.player;
    demandOpen(session.player);
    if (type === POWER) drink(session);
    else buyLuck(session, buyType === FOR_GOLD);
    return { vehicleviewcost: supplies(session), buyLuckyCntByCoin: carShow.luckBought };
  },

  M_ID_VEHICLESHOW_Draw(session) {
    const { row, isCrit, reward } = visit(session);
    return {
      vehicleviewcost: supplies(session),
      vehicleviewdraw: { id: row.ID, isCrit: Number(isCrit) },
      vehicleview: row.VehicleID ? standOf(session.player, row) : null,
      reward: reward || null,
    };
  },

  M_ID_VEHICLESHOW_DrawAll(session) {
    const { player } = session;
    demand(player.vipLevel >= HURRIED_VIP, refusals.notNow);
    const visits = [visit(session)];
    while (canVisit(session)) visits.push(visit(session));
    const met = new Set(visits.map(({ row }) => row).filter(({ VehicleID }) => VehicleID));
    return {
      vehicleviewcost: supplies(session),
      vehicleviewdraw: visits.map(({ row, isCrit }) => ({ id: row.ID, isCrit: Number(isCrit) })),
      vehicleview: [...met].map(row => standOf(player, row)),
      reward: visits.flatMap(({ reward }) => reward || []).join(';'),
    };
  },

  M_ID_VEHICLESHOW_REWARD(session, { id }) {
    const { player } = session;
    const row = reg.db.VehicleViewDB[id];
    demand(row?.VehicleID && isFull(player, row), refusals.notDone);
    player.carShow.friendliness[id] = 0;
    const reward = `${row.VehicleID}=1`;
    earn(session, reward);
    announceCar(session.game, player, row.VehicleID);
    return { reward, vehicleview: standOf(player, row) };
  },
};

const announceCar = (game: GameServer, person: Player, typeId: number) =>
  announce(game, person, townNews.CAR, reg.db.VehicleDB[typeId]!.name);

/** Now and then one of the made-up people has charmed a car that he doesn't have. */
function act(game: GameServer, person: Player): void {
  const car = happens(1 / CHARM) && anyOf(reg.db.VehicleList)?.VehicleID;
  if (!car || person.vehicles.some(({ typeId }) => typeId === car)) return;
  person.vehicles.push(newVehicle(person, car));
  announceCar(game, person, car);
}

const standOf = ({ carShow }: Player, { ID }: VehicleView): vehicleViewTemp => ({
  id: ID,
  curFriendlyValue: carShow.friendliness[ID] ?? 0,
  friendlyVlaueMax: IN_LOVE,
});

const isFull = ({ carShow }: Player, { ID }: VehicleView) => (carShow.friendliness[ID] ?? 0) >= IN_LOVE;

function overview(session: Session) {
  const { player } = session;
  return {
    vehicleview: reg.db.VehicleList.map(row => standOf(player, row)),
    vehicleviewcost: supplies(session),
    buyLuckyCntByCoin: player.carShow.luckBought,
  };
}

/** Packs bring drinks before there is a show to visit. */
const demandOpen = (player: Player) => demandOpened(player, systemOpenId.SYSTEM_VEHICLESHOW);

/** Power and luck as they are by now. */
function supplies({ game, player }: Session) {
  const { carShow } = player;
  const { Vehicle_View_Lucky_Limit, Vehicle_View_Lucky_time, Vehicle_View_Strength_time } = reg.db;
  carShow.power = regrown(carShow.power, Number(Vehicle_View_Strength_time), powerLimit(player), game.now());
  carShow.luck = regrown(carShow.luck, Number(Vehicle_View_Lucky_time), Number(Vehicle_View_Lucky_Limit), game.now());
  return [
    { type: POWER, value: carShow.power.value, costTs: carShow.power.since },
    { type: LUCK, value: carShow.luck.value, costTs: carShow.luck.since },
  ];
}

const powerLimit = (player: Player) => formulas(player).getMaxPower();

/** A drink fills up the power. Who has all of it keeps his drink. */
function drink(session: Session): void {
  supplies(session);
  const { power } = session.player.carShow;
  const limit = powerLimit(session.player);
  demand(power.value < limit, refusals.powerFull);
  pay(session, prize({ showEnergy: 1 }));
  power.value = limit;
}

function buyLuck(session: Session, isForGold: boolean): void {
  supplies(session);
  const { carShow } = session.player;
  const { Lucky_cash_bye, Lucky_cash_consume, Lucky_coin_bye, Vehicle_View_Lucky_Limit } = reg.db;
  const limit = Number(Vehicle_View_Lucky_Limit);
  demand(carShow.luck.value < limit, refusals.luckFull);
  if (isForGold) pay(session, prize({ gold: luckPrice(carShow.luckBought) }));
  else pay(session, prize({ diamonds: Lucky_cash_consume }));
  if (isForGold) carShow.luckBought++;
  carShow.luck.value = Math.min(limit, carShow.luck.value + Number(isForGold ? Lucky_coin_bye : Lucky_cash_bye));
}

/** Nobody is looked at while a car waits to be taken home. */
function canVisit({ player }: Session): boolean {
  const { power, luck } = player.carShow;
  const isWaiting = reg.db.VehicleList.some(row => isFull(player, row));
  return !isWaiting && power.value >= 1 && luck.value >= Number(reg.db.Vehicle_View_Lucky_consume);
}

/** The first point that a full one lacks grows from now on. */
function use(supply: Supply, points: number, limit: number, now: number): void {
  if (supply.value >= limit) supply.since = now;
  supply.value -= points;
}

interface Visit {
  row: VehicleView;
  isCrit: boolean;
  reward: string;
}

function visit(session: Session): Visit {
  const { player } = session;
  demandOpen(player);
  supplies(session);
  const { power, luck, friendliness } = player.carShow;
  demand(power.value >= 1, refusals.noShowPower);
  demand(luck.value >= Number(reg.db.Vehicle_View_Lucky_consume), refusals.noLuck);
  demand(canVisit(session), refusals.notNow);
  const drawn = drawVisit();
  const { ID, VehicleID, perAddFriendlyValue } = drawn.row;
  const { Vehicle_View_Lucky_consume, Vehicle_View_Lucky_Limit } = reg.db;
  const now = session.game.now();
  use(power, 1, powerLimit(player), now);
  use(luck, Number(Vehicle_View_Lucky_consume), Number(Vehicle_View_Lucky_Limit), now);
  if (VehicleID) friendliness[ID] = Math.min(IN_LOVE, (friendliness[ID] ?? 0) + perAddFriendlyValue);
  earn(session, drawn.reward);
  count(session, 'carDraws');
  return drawn;
}

/** A car that likes him better and may bring a friend along, or a present. */
export function drawVisit(): Visit {
  const { VehicleDB, VehicleList, VehicleViewDB } = reg.db;
  const kind = draw(odds.showVisit);
  if (kind === 'friendliness') {
    const row = pick(VehicleList);
    const star = draw(odds.showGuest);
    const guests = Object.values(VehicleDB).filter(car => car.star === star && !VehicleList.some(isShown(car.ID)));
    return { row, isCrit: false, reward: guests.length ? `${pick(guests).ID}=1` : '' };
  }
  const row = pick(Object.values(VehicleViewDB).filter(({ VehicleID }) => !VehicleID));
  const isCrit = kind === 'doublePresent';
  const present = reg.goods.CreatePrize(row.commonReward, isCrit ? 2 : 1);
  return { row, isCrit, reward: present.map(({ typeId, count }) => `${typeId}=${count}`).join(';') };
}

const isShown = (typeId: number) => (row: VehicleView) => row.VehicleID === typeId;

export const carShow: Feature = {
  answers,
  act,
  begin: now => ({
    carShow: {
      power: { value: Number(reg.db.Vehicle_View_Strength_Limit), since: now },
      luck: { value: Number(reg.db.Vehicle_View_Lucky_Limit), since: now },
      luckBought: 0,
      friendliness: {},
    },
  }),
  dawn(player) {
    player.carShow.luckBought = 0;
  },
  tellDay(session) {
    session.push('M_ID_VEHICLESHOW_Info', overview(session));
  },
};
