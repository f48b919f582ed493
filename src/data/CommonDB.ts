import { complain } from '../core/complain';
import { matches } from '../core/loose';
import { reg } from '../core/registry';
import type { Derived } from './Derived';
import { deriveCaptions, deriveMissions, deriveParams, deriveTrials, entriesWith } from './derive';
import type { Params, Prize, Table, Tables } from './rows';

declare module '../core/registry' {
  interface Registry {
    db: CommonDB;
  }
}

/** A column is compared loosely, so that its type matters little. */
type Criteria<Row> = { [Column in keyof Row]?: Row[Column] | string | number };

export interface CommonDB extends Tables, Params, Derived {}

/**
 * The world's data: every table and every setting under its own name, and what is derived from them. All of it is read
 * only, but for the activities, which the server sends.
 */
export class CommonDB {
  /** The first asset is in: the login can open. */
  isLoad = false;
  isCommonDataDBLoad = false;
  isParseCommonData = false;

  /** Sent with each login: contact and threshold of the VIP service, and the players' group. */
  vipWChatNumber = '';
  vipRechargeNumber = '';
  QQNumberDB = '';
  /** Parts of random names. */
  surNameStrs: string[] | undefined;
  playNameStrs: string[] | undefined;

  /** Loads "json/" + name, once for the common data unless forced. Always answers later than the call. */
  initData(name: 'NameDataDB' | 'CommonDataDB', done?: (loaded: boolean) => void, force = false): void {
    if (!force && this.isCommonDataDBLoad) {
      queueMicrotask(() => done?.(true));
      return;
    }
    this.isCommonDataDBLoad = false;
    this.isParseCommonData = false;
    reg.loadText(`json/${name}`, async (error, text) => {
      const loaded = !error && (await this.unpack(text ?? ''));
      this.isLoad ||= loaded;
      this.isCommonDataDBLoad ||= loaded && Boolean(text) && name === 'CommonDataDB';
      // Outside the promise, so that an error of the caller's own is reported like any other.
      queueMicrotask(() => done?.(loaded));
    });
  }

  /** Takes over tables; those of the same names are replaced. */
  setTables(tables: Partial<Tables>): void {
    for (const [name, table] of Object.entries(tables)) this.put(name, table);
  }

  /** Reads settings and tables out, once for each load. */
  initStaticData(): void {
    if (!this.isParseCommonData) {
      for (const [, { param, value }] of entriesWith(this, 'ConfigDB', 'param')) this.put(param, value);
      this.TELENT_SKILL_NUM = 6;
      deriveCaptions(this);
      deriveMissions(this);
      deriveParams(this);
      deriveTrials(this);
      this.isParseCommonData = true;
    }
    this.disposeVehicleShow();
    this.dealTradeWarDB();
  }

  /** The first row with all these values; any row without criteria. */
  getDbDataBySearch<Row extends object>(table: Table<Row>, criteria: Criteria<Row>): Row | undefined {
    return Object.values(table ?? {}).find(row => matches(row, criteria));
  }

  getDbListBySearch<Row extends object>(table: Table<Row>, criteria: Criteria<Row>): Row[] {
    return Object.values(table ?? {}).filter(row => matches(row, criteria));
  }

  getTradeWarRankRewardsStr(group: number, timeSection: number, rank: number): Prize {
    const bands = rank < 1 ? [] : (this.WorldBossRankDB?.[1000 * timeSection + group]?.rankList ?? []);
    return bands.find(band => band.rank[0] <= rank && rank <= band.rank[1])?.reward ?? '';
  }

  /** Sorts the rows of the car show into its stations and their prizes. */
  disposeVehicleShow(): void {
    const rows = entriesWith(this, 'VehicleViewDB', 'rewardPool').map(([, row]) => row);
    this.VehicleList = rows.filter(row => row.VehicleID > 0).sort((a, b) => a.rewardPool - b.rewardPool);
    this.VehicleReward = {};
    for (const { VehicleID, rewardPool, commonReward } of rows) {
      if (VehicleID > 0 || !commonReward) continue;
      const others = this.VehicleReward[rewardPool];
      this.VehicleReward[rewardPool] = others ? `${others};${commonReward}` : commonReward;
    }
  }

  /** Numbers the bosses within their time sections, from 0. */
  dealTradeWarDB(): void {
    this.TradeWar = {};
    this.TradeWarFirstBoss = {};
    for (const [group, { bossList }] of entriesWith(this, 'WorldBossDB', 'bossList')) {
      const bosses: Derived['TradeWar'][number] = {};
      const firsts: Derived['TradeWarFirstBoss'][number] = {};
      let wave = 0;
      let section = 0;
      for (const boss of bossList) {
        wave = boss.type === section ? wave + 1 : 0;
        section = boss.type;
        boss.waveIndex = wave;
        bosses[boss.bossId] = boss;
        firsts[boss.type] ??= boss;
      }
      this.TradeWar[Number(group)] = bosses;
      this.TradeWarFirstBoss[Number(group)] = firsts;
    }
  }

  /** Inflates an asset, one byte a character, and takes over its tables. */
  private async unpack(text: string): Promise<boolean> {
    try {
      if (text) this.setTables(JSON.parse(await inflate(text)));
      return true;
    } catch (error) {
      reg.front.showErrorMsg(error);
      return false;
    }
  }

  /** A name from outside must not replace a method. */
  private put(name: string, value: unknown): void {
    if (name in CommonDB.prototype) complain(`the data name a table or setting "${name}"`);
    else Reflect.set(this, name, value);
  }
}

async function inflate(text: string): Promise<string> {
  const bytes = new Uint8Array(text.length);
  // Going through it as a list takes twenty times as long, and the way into the town waits for it.
  for (let i = 0; i < text.length; i++) bytes[i] = text.charCodeAt(i);
  // An iPhone's browser does it by itself since iOS 16.4.
  if (!('DecompressionStream' in globalThis)) {
    const { strFromU8, unzlibSync } = await import('fflate');
    return strFromU8(unzlibSync(bytes));
  }
  return new Response(new Blob([bytes]).stream().pipeThrough(new DecompressionStream('deflate'))).text();
}
