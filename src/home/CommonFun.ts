import { joined } from '../core/joined';
import * as buttons from '../ui/common/buttons';
import * as claims from '../ui/common/claims';
import * as companies from '../ui/common/companies';
import * as effects from '../ui/common/effects';
import * as fingers from '../ui/common/fingers';
import * as online from '../ui/common/online';
import * as pictures from '../ui/common/pictures';
import * as purchases from '../ui/common/purchases';
import * as redPoints from '../ui/common/redPoints';
import * as seatAttacks from '../ui/common/seatAttacks';
import * as sharing from '../ui/common/sharing';
import * as states from '../ui/common/states';
import * as talk from '../ui/common/talk';
import * as titles from '../ui/common/titles';
import * as touchLog from '../ui/common/touchLog';
import * as tradeWarRanks from '../ui/common/tradeWarRanks';
import * as firstSight from './common/firstSight';
import * as goTo from './common/goTo';
import * as session from './common/session';
import * as unionFights from './common/unionFights';
import * as visits from './common/visits';

declare module '../core/registry' {
  interface Registry {
    fun: typeof CommonFun;
  }
}

/** What the screens of all features share: one service, one module a topic. */
export const CommonFun = joined(
  buttons,
  claims,
  companies,
  effects,
  fingers,
  firstSight,
  goTo,
  online,
  pictures,
  purchases,
  redPoints,
  seatAttacks,
  session,
  sharing,
  states,
  talk,
  titles,
  touchLog,
  tradeWarRanks,
  unionFights,
  visits,
);
