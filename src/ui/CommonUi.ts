import * as cells from './common/cells';
import * as dialogs from './common/dialogs';
import * as features from './common/features';
import * as fit from './common/fit';
import * as flights from './common/flights';
import * as floats from './common/floats';
import * as identity from './common/identity';
import * as items from './common/items';
import * as layers from './common/layers';
import * as locks from './common/locks';
import * as opener from './common/opener';
import * as portraits from './common/portraits';
import * as purchases from './common/purchases';
import * as rewards from './common/rewards';
import * as scenes from './common/scenes';
import * as tabPanels from './common/tabPanels';
import * as talk from './common/talk';
import * as tips from './common/tips';
import * as wait from './common/wait';

declare module '../core/registry' {
  interface Registry {
    commonUi: typeof CommonUi;
  }
}

/** The screen framework: one service, one module a topic. */
export const CommonUi = {
  ...layers,
  ...fit,
  ...opener,
  ...scenes,
  ...tips,
  ...dialogs,
  ...items,
  ...wait,
  ...cells,
  ...rewards,
  ...floats,
  ...flights,
  ...locks,
  ...identity,
  ...portraits,
  ...purchases,
  ...tabPanels,
  ...features,
  ...talk,
};
