import type { Amount, Prize } from '../../src/data/rows';

/** What prizes and prices are made of. The client knows most of these numbers by heart. */
export const ids = {
  gold: 100001,
  diamonds: 100002,
  fame: 100003,
  energy: 100004,
  finance: 100005,
  talentExp: 100006,
  warCoins: 100007,
  activity: 100008,
  contribution: 100009,
  unionExp: 100010,
  unionWealth: 100011,
  skillExp: 100012,
  vipPoints: 100013,
  trialCoins: 100014,
  festivalPoints: 100015,
  tradeCoins: 100016,
  boxPoints: 100017,

  managerCard: 300001,
  leaflets: 300002,
  earningsCard: 300003,
  purse: 300005,
  moneyBag: 300006,
  investCard: 310001,
  buildingCard: 310002,
  showEnergy: 311119,
  seedCapital: 320001,
  rumourCard: 340002,
  likeCard: 340003,
  certificate: 370001,
  diploma: 370002,
  doctorate: 370003,
  skillBook: 370004,
  aptitudePill: 370016,
  surprise: 370027,
  strengthenCard: 370032,
  revengeCard: 370036,
  luckTicket: 370037,
  exchangeCard: 370038,
  renameCard: 370039,
  unionRenameCard: 370040,
  bossTalentCard: 370042,
  lurkBook: 370053,
  tauntBook: 370054,
  rageBook: 370055,
  streakBook: 370056,
  modifyCard: 370057,
  silverBox: 370058,
  goldBox: 370059,
  extensionCard: 370062,
  invitation: 370078,
  protectCard: 370079,
  highTicket: 370080,
  middleTicket: 370081,
  lowTicket: 370082,

  starterPack: 360001,
  builderPack: 360002,
  coachPack: 360003,
  garagePack: 360004,
  investorPack: 360005,
  weekendPack: 360006,
  millionairePack: 360007,

  sparkler: 380001,
  lantern: 380002,
  rocket: 380003,
  fireworks: 380004,
} as const;

export type GoodsName = keyof typeof ids;

/** `prize({ gold: 500, strengthenCard: 2 })` is "100001=500;370032=2". Talents and vehicles go by their number. */
export function prize(content: { [goods in GoodsName | number]?: Amount }): Prize {
  return Object.entries(content)
    .map(([goods, count]) => `${ids[goods as GoodsName] ?? goods}=${count}`)
    .join(';');
}
