/*
 * Gathers named functions that each open one screen, for a caller to run one by one. Openers
 * without parameters are found in `CommonUi` by the pattern of their names, and some that need
 * arguments are written out in `about`. Building the list opens nothing, and the player's data is
 * read only when an entry is called.
 */
import { shopSingleType } from '../../src/core/enums/goods';
import { battleType, unionShopType } from '../../src/core/enums/rivals';
import { reg } from '../../src/core/registry';
import { CommonUi } from '../../src/ui/CommonUi';

/**
 * Name first, so that the pairs from `Object.entries` fit as they are.
 */
type Opener = [name: string, open: () => void];

/** All screens that can be opened over the town. */
export const screens = (): Opener[] => [...plain(), ...Object.entries(about)];

/** Whatever opens without being told anything. */
const plain = (): Opener[] =>
  Object.entries(CommonUi).flatMap(([name, open]) =>
    /^create\w+Lay$/.test(name) && typeof open === 'function' && !open.length ? [[name, open as () => void]] : [],
  );

/** Screens that are about something of the player's: the first one that he has. */
const about: Record<string, () => void> = {
  building: () => CommonUi.createBuildLay(first(reg.userMgr.buildList)),
  'building staff': () => CommonUi.createBuildEmpoyTalentLay(first(reg.userMgr.buildList).buildingId),
  talent: () => CommonUi.createTalentUpLay(first(reg.userMgr.talentList).talentId),
  'talent star': () => CommonUi.createTalentStarLay(first(reg.userMgr.talentList)),
  'car to drive': () => CommonUi.createVehicleEqupLay(first(reg.userMgr.talentList).talentId),
  classroom: () => CommonUi.createCollegeStationLay(1),
  'choice for a class': () => CommonUi.createCollegeChooseTalentLay(1),
  'union shop': () => CommonUi.createUnionShopLay(unionShopType.ITEM),
  mall: () => CommonUi.createShopLay(1),
  'shop of the trials': () => CommonUi.createShopSingleLay(shopSingleType.CONSORTIUM_BOSS),
  'team for a seat': () => CommonUi.createConsortiumEditBALay({ type: battleType.RICH, stationId: 1120, pos: 1 }),
  'team for the trade war': () => CommonUi.createConsortiumEditBALay({ type: battleType.TRADE_WAR }),
};

/**
 * The owned list must not be empty: it would give undefined in spite of the `!`, and callers that
 * read an id from it would throw.
 */
const first = <T>(owned: Record<number, T>): T => Object.values(owned)[0]!;
