/** Result codes; the player reads the text that `ErrorCodeDB` has for them. */
export const refusals = {
  notOpen: 1,
  failed: 2,
  unknownPlayer: 3,
  tooFast: 4,
  notNow: 5,
  noGold: 101,
  noDiamonds: 102,
  noItems: 103,
  notUsable: 104,
  noTalentExp: 105,
  noCurrency: 106,
  alreadyTaken: 107,
  notDone: 108,
  nameTaken: 109,
  nameLength: 110,
  usedUpToday: 113,
  plotLocked: 201,
  speedTooLow: 202,
  stageFirst: 203,
  staffFirst: 204,
  topLevel: 205,
  mansionTop: 207,
  managerTop: 208,
  identityTooLow: 209,
  notHired: 301,
  starFirst: 302,
  skillLocked: 303,
  skillTop: 304,
  talentFirst: 305,
  busy: 306,
  seatsTaken: 307,
  signUpClosed: 309,
  noTicket: 310,
  noVehicle: 401,
  vehicleTop: 402,
  slotsFull: 403,
  driven: 404,
  noShowPower: 405,
  noLuck: 406,
  tooWeak: 601,
  noFightsLeft: 602,
  allBeaten: 605,
  notOpenNow: 606,
  forumOver: 607,
  seatProtected: 608,
  noSuchPlayer: 1501,
  alreadyFriends: 1502,
  notFriends: 2002,
  cantAfford: 1102,
  boughtUp: 1103,
  notOnSale: 1104,
  noSuchUnion: 4501,
  inUnion: 4502,
  noUnion: 4503,
  unionFull: 4504,
  notYourPost: 4505,
  unionTooPoor: 4506,
  unionTooSmall: 4507,
  masterStays: 4509,
  unionNameTaken: 4510,
  builtToday: 4511,
  bossFallen: 4512,
  requestsFull: 4513,
  bossAsleep: 4514,
  postsFull: 4515,
  tooLittleGiven: 4516,
  alreadyHandled: 4612,
  signedUp: 11502,
  talentSignedUp: 11508,
} as const;

/** Ends a request: the player may not do this, or can't pay for it. */
export class Refusal extends Error {
  /** Some refusals bring along what the player had not seen. */
  constructor(
    readonly ret: number,
    readonly news: object = {},
  ) {
    super(`refused with ${ret}`);
  }
}

/** Refuses what does not hold. */
export function demand(holds: unknown, ret: number): asserts holds {
  if (!holds) throw new Refusal(ret);
}
