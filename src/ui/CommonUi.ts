/*
 * Gathers the functions of the modules under common, features and openers into one object,
 * CommonUi, by handing their namespaces to joined. The code here holds no state and no logic of
 * its own. A new topic needs both its import and a place in the argument list, since an import
 * alone adds nothing to the object.
 */
import { joined } from '../core/joined';
import * as announcements from './common/announcements';
import * as cells from './common/cells';
import * as dialogs from './common/dialogs';
import * as fit from './common/fit';
import * as flights from './common/flights';
import * as floats from './common/floats';
import * as layers from './common/layers';
import * as locks from './common/locks';
import * as opener from './common/opener';
import * as scenes from './common/scenes';
import * as tabPanels from './common/tabPanels';
import * as tips from './common/tips';
import * as wait from './common/wait';
import * as identity from './features/identity';
import * as portraits from './features/portraits';
import * as saleLimits from './features/saleLimits';
import * as activities from './openers/activities';
import * as battles from './openers/battles';
import * as business from './openers/business';
import * as career from './openers/career';
import * as forum from './openers/forum';
import * as invest from './openers/invest';
import * as offers from './openers/offers';
import * as ranks from './openers/ranks';
import * as rewards from './openers/rewards';
import * as shop from './openers/shop';
import * as social from './openers/social';
import * as talents from './openers/talents';
import * as tradeWar from './openers/tradeWar';
import * as union from './openers/union';
import * as vehicles from './openers/vehicles';

/**
 * The type is taken from the joined object, so what reg.commonUi offers follows the argument list
 * below without a second list to maintain. This is a declaration only and sets nothing at run
 * time.
 */
declare module '../core/registry' {
  interface Registry {
    commonUi: typeof CommonUi;
  }
}

/** The screen framework: one service, one module a topic. */
export const CommonUi = joined(
  layers,
  announcements,
  fit,
  opener,
  scenes,
  tips,
  dialogs,
  wait,
  cells,
  floats,
  flights,
  locks,
  identity,
  portraits,
  saleLimits,
  tabPanels,
  activities,
  battles,
  business,
  career,
  forum,
  invest,
  offers,
  ranks,
  rewards,
  shop,
  social,
  talents,
  tradeWar,
  union,
  vehicles,
);
