/*
 * Joins the functions of many topic modules into the one object that the registry knows as `fun`.
 * Screens call them through `reg.fun`, as in `reg.fun.logout()`, without naming the module they
 * come from. A new topic needs both its import and its place among the arguments of `joined`.
 */
import { joined } from '../core/joined';
import * as buttons from '../ui/common/buttons';
import * as effects from '../ui/common/effects';
import * as fingers from '../ui/common/fingers';
import * as redPoints from '../ui/common/redPoints';
import * as touchLog from '../ui/common/touchLog';
import * as boards from '../ui/features/boards';
import * as claims from '../ui/features/claims';
import * as companies from '../ui/features/companies';
import * as online from '../ui/features/online';
import * as pictures from '../ui/features/pictures';
import * as purchases from '../ui/features/purchases';
import * as seatAttacks from '../ui/features/seatAttacks';
import * as servers from '../ui/features/servers';
import * as sharing from '../ui/features/sharing';
import * as talk from '../ui/features/talk';
import * as states from '../ui/features/taskStates';
import * as titles from '../ui/features/titles';
import * as tradeWarRanks from '../ui/features/tradeWarRanks';
import * as features from './common/features';
import * as firstSight from './common/firstSight';
import * as goTo from './common/goTo';
import * as session from './common/session';
import * as unionFights from './common/unionFights';
import * as visits from './common/visits';

/**
 * This only tells the compiler of the field and puts nothing into the registry. The type is taken
 * from the joined object itself, so there is no second list of functions to keep in step.
 */
declare module '../core/registry' {
  interface Registry {
    fun: typeof CommonFun;
  }
}

/** What the screens of all features share: one service, one module a topic. */
export const CommonFun = joined(
  boards,
  buttons,
  claims,
  companies,
  effects,
  features,
  fingers,
  firstSight,
  goTo,
  online,
  pictures,
  purchases,
  redPoints,
  seatAttacks,
  servers,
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
