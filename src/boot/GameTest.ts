import { strategyPostType } from '../core/enums/town';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import type { VehicleTemp } from '../net/records';
import { leaveGame } from '../platform/leave';
import { SdkManager } from '../platform/SdkManager';
import { request } from '../ui/request';
import { warHarm } from '../union/warHarm';

declare module '../core/registry' {
  interface Registry {
    test: typeof GameTest;
  }
}

const CARS = [400025, 400026, 400027, 400028];
const FLEET = [400019, 400020, 400021, 400022, 400023, ...CARS, 400026, 400027, 400028];

const CAR: VehicleTemp = {
  vehicleId: 0,
  typeId: 0,
  lv: 0,
  talentId: null,
  list: [],
  equipTimes: null,
  modifyTimes: null,
  buyTimes: null,
  openHoleCount: null,
  unionFightTimes: null,
  skillUnlockState: null,
};

/** To be called by hand in the browser's console: `reg.test.testGoldSpeed()`. */
export const GameTest = {
  /** A parade of 27 cars. */
  testVehicleGoOut(): void {
    const { playerId, playerName } = reg.userMgr;
    const list = [...FLEET, ...FLEET, ...FLEET.slice(0, 3)].map(typeId => ({ ...CAR, typeId }));
    reg.userMgr.syncLooseMoney({
      playerId,
      playerName,
      titleId: 10,
      titleName: '',
      headUrl: '',
      vehicleListId: 10000063,
      list,
    });
  },

  testSystemOpen(systemOpenId: number): void {
    reg.commonUi.createSystemOpenGuide(systemOpenId);
  },

  testGoldSpeed(): void {
    reg.commonUi.createRankGoldSpeedUpShow(reg.enum.rankGoldSpeedType.GOLD_SPEED_UP, 1000, 2000);
  },

  testGetVehicle(): void {
    reg.commonUi.careteMissionBattleGetReward({ vehicleList: [400019, 400020, 400021].map(typeId => ({ typeId })) });
  },

  testGoldSpeedReward(index: number): void {
    reg.userMgr.speedCasheList.push(index);
  },

  /** Nothing in the game opens this screen. */
  testAppoint(buildingId: number): void {
    reg.commonUi.createBuildConstituteLay(buildingId);
  },

  /** Nothing in the game opens these. */
  testUnionBanquet(): void {
    reg.net.sendPbMsg(reg.pb.M_ID_UNION_PARTY_INFO, {}, null);
    reg.commonUi.createUnionPartyLay();
  },
  testUnionWar(): void {
    const info = reg.userMgr.unionFightInfo ?? { nums: 0, talents: [], rewardState: null, timeStage: null };
    reg.commonUi.createUnionFightEntryLay(info);
  },
  /** The last battle of the player's union, and whose talents did most in it. */
  testUnionBattle(): void {
    reg.fun.sendUnionFightRecord(reg.userMgr.union?.unionId ?? 0);
  },
  testUnionHarm(): void {
    request(reg.pb.M_ID_CROSS_UNION_FIGHT_RECORD, { unionId: reg.userMgr.union?.unionId ?? 0 }, reply => {
      reg.commonUi.createUnionFightHarmRank(warHarm(reg.fun.parseUnionFightData(reply).fightMsgs));
    });
  },

  /** Nor these: the strategies of companies, and their cards by industry or by level. */
  testStrategies(): void {
    const { net, pb, userMgr } = reg;
    for (const investmentId of Object.keys(userMgr.talentLearns).map(Number)) {
      // Who sends nobody away reads how a strategy stands.
      const nobody = { investmentId, talentId: 0, operate: strategyPostType.DISMISS };
      net.sendPbMsg(pb.M_ID_INVESTEMNT_LEVEL_ADD_TALENT, nobody, ({ investment }) => {
        if (investment) userMgr.syscInvestmentLevelByMsg({ im: investment });
      });
    }
    reg.commonUi.createExpandLay();
  },
  testStrategyCards(category: number): void {
    reg.commonUi.createExpandSingleSelectCompose(category, {});
  },
  testStrategyLevel(level: number): void {
    reg.commonUi.createExpandSelectCompose(level, cardId => console.log(cardId), {});
  },

  /** The empty page on which a new screen can begin. */
  testPage(): void {
    reg.commonUi.createLay('prefabs/COMMON_BgSpr', 'COMMON_BgSpr', 'COMMON_BgSpr', null);
  },

  /** Gives the map a second page, which begins after this building once it stands. */
  testSecondMap(lastOfFirstPage = 201500): void {
    reg.db.UNLOCK_SPACE_BUILD_ID = `${lastOfFirstPage}`;
    reg.config.isUnlockMultimap = true;
    refresh('main', 'openSecMap');
  },

  /** Begins anew under a channel that no page belongs to: `QQKJPlatform`, `QVAppPlatform` and so on. */
  async useChannel(name: string): Promise<void> {
    await new SdkManager().use(name);
    leaveGame();
  },

  testGotoLay(id: number, first?: unknown, second?: unknown): void {
    reg.fun.goToLayById(id, first, second);
  },
};
