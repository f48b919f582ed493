/*
 * Builds a player state that tests can drive without a server, a browser or real screens. player()
 * empties the shared notes, sets the clock, loads the tables and fills the global reg, where the
 * player code finds its services. Calls on screens and the sdk end up in done.calls and requests
 * in done.sent, while answer() plays the server by running the callback kept for a request. As
 * reg, done and the handlers are shared by the whole module, only the player made last is usable,
 * and player() has to come before anything else in a test.
 */
import { GamePageVars } from '../boot/GamePageVars';
import { Arith } from '../core/Arith';
import { CommonFront } from '../core/CommonFront';
import { CommonSort } from '../core/CommonSort';
import { CommonTime } from '../core/CommonTime';
import { DataMgr } from '../core/DataMgr';
import { faults } from '../core/guard';
import { Lang } from '../core/Lang';
import { reg } from '../core/registry';
import { ShieldStrData } from '../core/ShieldStrData';
import { Tool } from '../core/Tool';
import { CommonDB } from '../data/CommonDB';
import { DbGoods } from '../data/DbGoods';
import type { Params, Tables } from '../data/rows';
import { catalogue } from '../net/catalogue';
import type { MessageId, ReplyOf } from '../net/messages';
import type { TalentTemp, VehicleTemp } from '../net/records';
import type { PlayerScreens } from './screens';
import type { RewardSource } from './services';
import { UserMgr } from './UserMgr';

/** Tables that a test doesn't name are there, and empty. */
const TABLES: (keyof Tables)[] = [
  'BuildBaseDB',
  'BuildUpdateDB',
  'BuilderDB',
  'BuildManagDB',
  'BuildManagUpdateDB',
  'MansionUpdateDB',
  'StatusDB',
  'TitleDB',
  'IconOpen',
  'InvestCompanyDB',
  'InvestLevelDB',
  'InvestScaleDB',
  'StrategyLevelDB',
  'CooperationDB',
  'TalentDB',
  'TalentSkillDB',
  'TalentSkillUpdateDB',
  'TalentUpdateStarDB',
  'UniversityClassDB',
  'UniversityClassReward',
  'VehicleDB',
  'VehicleSkillDB',
  'VehicleStrengthenDB',
  'VehicleViewDB',
  'MissionDB',
  'ConsortiumActivityDB',
  'ConsortiumAwardDB',
  'RichBattleDB',
  'Union',
  'UnionBoss',
  'UnionBuilding',
  'BanquetOpenDB',
  'GoodsDB',
  'MallDB',
  'LuckyWheel',
  'TaskDB',
  'AchievmentConditionDB',
  'TargetDB',
  'RichBoxDB',
  'ActivityDB',
  'ActivityConditionDB',
  'SystemNoticeDB',
  'PlotText',
];

interface World {
  /** Rows need only the columns that the test is about. */
  tables?: { [T in keyof Tables]?: Record<number | string, Partial<Tables[T][number]>> };
  /**
   * Turned into rows of ConfigDB, each under its own name.
   */
  params?: Partial<Params>;
  /** Server time in seconds, or as a date such as "2019-03-05 12:00". */
  now?: number | string;
  /**
   * Imported after the page variables are initialised, so these values come on top.
   */
  pageVars?: Record<string, unknown>;
  /** Items held, by type. */
  bag?: Record<number, number>;
  /** The open screens. */
  open?: (keyof PlayerScreens)[];
}

/** What the player state did since `player()`. Calls read as "bag.updateState" or "commonUi.createShowTipInfo". */
export const done = {
  calls: [] as [name: string, ...args: unknown[]][],
  sent: [] as { id: MessageId; body: unknown }[],
  // Names in the order of the calls, without arguments. Built anew each time, so an earlier result
  // doesn't grow with later calls.
  names: () => done.calls.map(([name]) => name),
};

/**
 * One callback for each message id: a second request with the same id takes the place of the
 * first.
 */
const handlers = new Map<MessageId, (reply: unknown) => void>();

/** The server's answer to the request sent last. */
export function answer<I extends MessageId>(id: I, reply: ReplyOf<I>): void {
  // An id that nobody waits for is passed over without an error. The callback stays registered, so
  // the same request can be answered again.
  handlers.get(id)?.(reply);
}

/** A player state in a world of its own, with real arithmetic, prizes, orders and clock. Everything else takes notes. */
export function player({
  tables = {},
  params = {},
  now = '2019-03-05 12:00',
  pageVars = {},
  bag = {},
  open = [],
}: World = {}) {
  // Emptied in place, so that references to these arrays stay valid.
  done.calls.length = done.sent.length = 0;
  // Callbacks left by an earlier player would change that player's state, not this one's.
  handlers.clear();
  faults.handler = error => {
    // Thrown on, so that a fault reported to the handler fails the test instead of passing
    // unnoticed.
    throw error;
  };
  GamePageVars.initPageVars();
  GamePageVars.importPageVars(pageVars);
  // A number is taken as it is and text is read as a date. The clock is set before the tables and
  // the player are made, so that both start out at the time asked for.
  CommonTime.setServerTime(typeof now === 'number' ? now : CommonTime.DateToTime(now)!);

  const db = new CommonDB();
  const empty = Object.fromEntries(TABLES.map(name => [name, {}]));
  const settings = Object.fromEntries(Object.entries(params).map(([param, value]) => [param, { param, value }]));
  // Later spreads win: a table named by the test replaces the empty one as a whole, and ConfigDB
  // comes from params even if tables has one too.
  db.setTables({ ...empty, ...(tables as Partial<Tables>), ConfigDB: settings });
  db.initStaticData();

  const userMgr = new UserMgr();
  for (const [type, num] of Object.entries(bag)) {
    // The type serves as the item's id as well, so a test can hold one stack of each type.
    userMgr.backPackDatas[Number(type)] = { itemId: Number(type), itemType: Number(type), num, isExist: true };
  }
  // Entries are overwritten in the reg that all modules share. The ui object is new and has keys
  // for the open screens only, so a screen that isn't listed counts as closed. The front object
  // inherits from CommonFront, so that a test can set fields on it without changing the original.
  Object.assign(reg, {
    arith: Arith,
    config: { canPay: true, isBanShu: false, isOpenStory: false },
    data: new DataMgr(),
    db,
    dirty: ShieldStrData,
    front: Object.create(CommonFront),
    goods: DbGoods,
    lang: Lang,
    pageVars: GamePageVars,
    sort: CommonSort,
    time: CommonTime,
    tool: Tool,
    userMgr,
    commonUi: notes('commonUi'),
    ngm: { isHaveNovice: () => false },
    net: { sendPbMsg },
    pb: Object.fromEntries(catalogue.map(([name, id]) => [name, id])),
    ui: Object.fromEntries(open.map(key => [key, notes(key)])),
  });
  // Comes after reg is filled, so that whatever it looks up there belongs to this player.
  reg.data.init();
  // These globals stay in place after the test, until the next player() replaces them. The storage
  // starts empty, so nothing saved by an earlier test is read back.
  Object.assign(globalThis, { sdk: notes('sdk'), localStorage: memory() });
  return userMgr;
}

function sendPbMsg(id: MessageId, body: unknown, reply?: (reply: unknown) => void): boolean {
  done.sent.push({ id, body });
  // A request without a callback leaves an earlier one with the same id in place.
  if (reply) handlers.set(id, reply);
  return true;
}

/** A button to press. */
export const button = {} as RewardSource;

/** Something whose every method only notes its call. */
function notes(name: string): object {
  return new Proxy(
    {},
    {
      // Reading any property gives a new function, so a check whether a method exists succeeds for
      // any name. Calls return undefined. Even `then` is answered this way, so awaiting such an
      // object would never finish.
      get:
        (_, method) =>
        (...args: unknown[]) =>
          void done.calls.push([`${name}.${String(method)}`, ...args]),
    },
  );
}

function memory(): Pick<Storage, 'getItem' | 'setItem'> {
  const saved = new Map<string, string>();
  // A missing key gives null, as in a browser, and not the undefined of a Map.
  return { getItem: key => saved.get(key) ?? null, setItem: (key, value) => void saved.set(key, value) };
}

/** A talent as the server sends it. */
export const talentRecord = (fields: Partial<TalentTemp>): TalentTemp => ({
  talentId: 1,
  apt: 0,
  level: 1,
  star: 1,
  richareaId: 0,
  richareaFightTimes: 3,
  lvs: [1, 1, 1, 1, 1, 1],
  consortiumFightTimes: 0,
  consortiumChallengeTimes: 0,
  consortiumBuyTimes: 0,
  richareaBuyTimes: 0,
  coolStartTime: 0,
  consortiumCurTotalFightTimes: 0,
  exp: 0,
  attackUnionBoosTime: 0,
  unionFightTimes: 0,
  curApt: null,
  curAttriValue: null,
  vehicleTypeId: null,
  nextSignUpTs: null,
  nextJoinPartyTs: null,
  nextChallengeWorldBossTs: null,
  ...fields,
});

/** A vehicle as the server sends it; its skills by their ids, each worth 10 per cent. */
export const vehicleRecord = ({
  skills = [],
  ...fields
}: Partial<VehicleTemp> & { skills?: number[] }): VehicleTemp => ({
  vehicleId: 1,
  typeId: 1,
  lv: 0,
  talentId: 0,
  list: skills.map((skillId, pos) => ({ pos, skillId, value: 10 })),
  equipTimes: 0,
  modifyTimes: 0,
  buyTimes: 0,
  openHoleCount: 0,
  unionFightTimes: 0,
  skillUnlockState: 0,
  ...fields,
});
