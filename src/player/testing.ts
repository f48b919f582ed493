import { GameConfig } from '../boot/GameConfig';
import { GamePageVars } from '../boot/GamePageVars';
import { Arith } from '../core/Arith';
import { CommonSort } from '../core/CommonSort';
import { CommonTime } from '../core/CommonTime';
import { DataMgr } from '../core/DataMgr';
import { Lang } from '../core/Lang';
import { reg } from '../core/registry';
import { ShieldStrData } from '../core/ShieldStrData';
import { Tool } from '../core/Tool';
import { CommonDB } from '../data/CommonDB';
import { DbGoods } from '../data/DbGoods';
import type { Params, Tables } from '../data/rows';
import { catalogue } from '../net/catalogue';
import type { MessageId, ReplyOf } from '../net/messages';
import type { PlayerScreens } from './screens';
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
  params?: Partial<Params>;
  /** Server time in seconds, or as a date such as "2019-03-05 12:00". */
  now?: number | string;
  pageVars?: Record<string, unknown>;
  /** The open screens. */
  open?: (keyof PlayerScreens)[];
}

/** What the player state did since `player()`. Calls read as "bag.updateState" or "commonUi.createShowTipInfo". */
export const done = {
  calls: [] as [name: string, ...args: unknown[]][],
  sent: [] as { id: MessageId; body: unknown }[],
  names: () => done.calls.map(([name]) => name),
};

const handlers = new Map<MessageId, (reply: never) => void>();

/** The server's answer to the request sent last. */
export function answer<I extends MessageId>(id: I, reply: ReplyOf<I>): void {
  handlers.get(id)?.(reply as never);
}

/** A player state in a world of its own, with real arithmetic, prizes, orders and clock. Everything else takes notes. */
export function player({ tables = {}, params = {}, now = '2019-03-05 12:00', pageVars = {}, open = [] }: World = {}) {
  done.calls.length = done.sent.length = 0;
  handlers.clear();
  GamePageVars.initPageVars();
  GamePageVars.importPageVars(pageVars);
  CommonTime.setServerTime(typeof now === 'number' ? now : CommonTime.DateToTime(now)!);

  const db = new CommonDB();
  const empty = Object.fromEntries(TABLES.map(name => [name, {}]));
  const settings = Object.fromEntries(Object.entries(params).map(([param, value]) => [param, { param, value }]));
  db.setTables({ ...empty, ...(tables as Partial<Tables>), ConfigDB: settings });
  db.initStaticData();

  const userMgr = new UserMgr();
  Object.assign(reg, {
    arith: Arith,
    config: { ...GameConfig },
    data: new DataMgr(),
    db,
    dirty: ShieldStrData,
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
  reg.data.init();
  Object.assign(globalThis, { sdk: notes('sdk'), localStorage: memory() });
  return userMgr;
}

function sendPbMsg(id: MessageId, body: unknown, reply?: (reply: never) => void): boolean {
  done.sent.push({ id, body });
  if (reply) handlers.set(id, reply);
  return true;
}

/** Something whose every method only notes its call. */
function notes(name: string): object {
  return new Proxy(
    {},
    {
      get:
        (_, method) =>
        (...args: unknown[]) =>
          void done.calls.push([`${name}.${String(method)}`, ...args]),
    },
  );
}

function memory(): Pick<Storage, 'getItem' | 'setItem'> {
  const saved = new Map<string, string>();
  return { getItem: key => saved.get(key) ?? null, setItem: (key, value) => void saved.set(key, value) };
}
