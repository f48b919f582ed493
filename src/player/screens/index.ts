import { guard } from '../../core/guard';
import { reg } from '../../core/registry';
import type { itemTemp } from '../../net/records';
import type { ActivitiesScreens } from './activities';
import type { BattlesScreens } from './battles';
import type { BusinessScreens } from './business';
import type { HomeScreens } from './home';
import type { RanksScreens } from './ranks';
import type { ShopScreens } from './shop';
import type { SocialScreens } from './social';
import type { TalentsScreens } from './talents';
import type { Changed, ShowsAttributes, ShowsItems } from './traits';
import type { UnionScreens } from './union';
import type { VehiclesScreens } from './vehicles';

export type { Changed } from './traits';

/** What the player state and the push handlers call on open screens, by their keys. `openers.test.ts` holds them to it. */
export interface PlayerScreens
  extends ActivitiesScreens,
    BattlesScreens,
    BusinessScreens,
    HomeScreens,
    RanksScreens,
    ShopScreens,
    SocialScreens,
    TalentsScreens,
    UnionScreens,
    VehiclesScreens {}

declare module '../../core/registry' {
  interface Screens extends PlayerScreens {}
}

type Listener = Partial<ShowsAttributes & ShowsItems>;
const openScreens = () => Object.values(reg.ui) as Listener[];

/** Tells every open screen that shows attributes which ones have changed. */
export function updateAllUiAttri(changed: Changed): void {
  for (const screen of openScreens()) guard(() => screen?.updateAttriUiInfo?.(changed));
}

/** Tells every open screen that counts items which ones have changed. */
export function updateAllItemUiInfo(items: itemTemp[]): void {
  for (const screen of openScreens()) guard(() => screen?.updateItemUiInfo?.(items));
}
