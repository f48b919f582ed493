import type { Joined } from '../core/joined';
import { Activities } from './activities';
import { Banquet } from './banquet';
import { BoxTasks } from './boxTasks';
import { Buildings } from './buildings';
import { BusinessWar } from './businessWar';
import { Cards } from './cards';
import { CarShow } from './carShow';
import { Chat } from './chat';
import { College } from './college';
import { Fame } from './fame';
import { Forum } from './forum';
import { Friends } from './friends';
import { Growth } from './growth';
import { Hiring } from './hiring';
import { Identity } from './identity';
import { Invest } from './invest';
import { Items } from './items';
import { Mail } from './mail';
import { Missed } from './missed';
import { Missions } from './missions';
import { Offers } from './offers';
import { Profile } from './profile';
import { Ranks } from './ranks';
import { RichArea } from './richArea';
import { SaveData } from './save';
import { Stories } from './stories';
import { TalentExchange } from './talentExchange';
import { TalentFormulas } from './talentFormulas';
import { Talents } from './talents';
import { Tasks } from './tasks';
import { Ticks } from './ticks';
import { TradeWar } from './tradeWar';
import { Training } from './training';
import { Union } from './union';
import { UnionEvents } from './unionEvents';
import { Unsent } from './unsent';
import { VehicleFormulas } from './vehicleFormulas';
import { Vehicles } from './vehicles';

declare module '../core/registry' {
  interface Registry {
    userMgr: UserMgr;
  }
}

declare global {
  /** The same object as `reg.userMgr`, for the console. */
  var UMGR: UserMgr;
}

/** One class a feature. `resets` names the fields that a new session starts afresh; the others wait for its pushes. */
export const slices = [
  Profile,
  SaveData,
  Ticks,
  Items,
  Buildings,
  Missions,
  Identity,
  Stories,
  Cards,
  Growth,
  Invest,
  Talents,
  TalentFormulas,
  Hiring,
  Training,
  TalentExchange,
  Vehicles,
  VehicleFormulas,
  CarShow,
  Ranks,
  BusinessWar,
  RichArea,
  Activities,
  Offers,
  Tasks,
  BoxTasks,
  Friends,
  Chat,
  Mail,
  Fame,
  Union,
  UnionEvents,
  Banquet,
  College,
  TradeWar,
  Forum,
  Unsent,
  Missed,
];

export interface UserMgr extends Joined<InstanceType<(typeof slices)[number]>> {}

/**
 * The player as the server last described him, with the formulas that screens and the local game server share. Records
 * are copied onto it by field name, and formulas cross features, so it is one object; each feature is a file.
 */
export class UserMgr {
  constructor() {
    for (const Slice of slices) Object.assign(this, new Slice());
  }

  /** Before each login, the first as well as those after a lost connection. */
  setDataNull(): void {
    for (const Slice of slices) {
      const fresh = new Slice();
      for (const field of Slice.resets) Reflect.set(this, field, Reflect.get(fresh, field));
    }
  }
}

for (const { prototype } of slices) {
  const { constructor: _, ...methods } = Object.getOwnPropertyDescriptors(prototype) as Record<
    string,
    PropertyDescriptor
  >;
  for (const name of Object.keys(methods)) {
    if (name in UserMgr.prototype) throw new Error(`player state: two features define ${name}`);
  }
  Object.defineProperties(UserMgr.prototype, methods);
}
