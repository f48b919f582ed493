import { reg } from '../core/registry';
import { isDone } from '../core/reply';
import type { PushHandlers } from './messages';

/** Talents, the college and vehicles. */
export const talentHandlers = {
  smTalentList: record => reg.userMgr.initSyncTalentList(record),
  smSyncTalentList: record => reg.userMgr.initSyncTalentList(record),
  smTalentLearnSiteList: record => reg.userMgr.syncTalentLearnSiteList(record),
  smTalentInConsortium: ({ list }) => reg.userMgr.syncTalentInConsortium(list),
  smTalentInChallenge: ({ list }) => reg.userMgr.syncTalentInChallenge(list),
  smGetAllClass: record => reg.userMgr.updateCollegeInfo(record),

  smVehicleList: record => reg.userMgr.initVehicleList(record),
  VehicleTemp: vt => reg.userMgr.syncVehicle({ vt }),

  // The car show

  smVehicleView: ({ vehicleview, vehicleviewcost, buyLuckyCntByCoin }) => {
    Object.assign(reg.userMgr, { vehicleShowInfoList: vehicleview, buyLuckyCntByCoin });
    reg.userMgr.disposeVehicleShowAttr(vehicleviewcost);
  },
  smAddvehicleVewCost: reply => {
    if (!isDone(reply)) return;
    if (reply.buyLuckyCntByCoin) reg.userMgr.buyLuckyCntByCoin = reply.buyLuckyCntByCoin;
    reg.userMgr.disposeVehicleShowAttr(reply.vehicleviewcost);
  },
  smVehicleViewDraw: reply => {
    if (isDone(reply)) reg.userMgr.disposeVehicleDraw(reply);
  },
  smVehicleViewAutoDraw: reply => {
    if (isDone(reply)) reg.userMgr.disposeVehicleDrawAll(reply);
  },
  smVehicleViewReward: reply => {
    if (isDone(reply)) reg.userMgr.disposeVechicleShowReward(reply);
  },

  // Parades

  smSyncLooseMoney: record => reg.userMgr.syncLooseMoney(record),
  smNoticeVehicleCome: ({ playerNum, reward }) => {
    if (!playerNum || !reward) return;
    const tell = () => reg.commonUi.announceDialog(paradeIncome(playerNum, reward));
    const isParading = reg.userMgr.vehicleGoOutList.length > 0 || reg.ui.vehicleTeamLay;
    if (isParading) reg.userMgr.setOnVehicleGoOutCompleteCallback(tell);
    else tell();
  },
} satisfies PushHandlers;

function paradeIncome(playerNum: number, reward: string) {
  const prizes = reg.goods.getResPathByPrizes(reward) ?? [];
  const texts = prizes.map(({ count, name }) => `${reg.arith.getCostStrUnitNumber(count)}${name}  `);
  return {
    title: '车队归来',
    size: 30,
    content:
      `<color=#925a40>本次全服出行受到<color=#158209>${playerNum}名<color=#925a40>富豪的关注<br/>` +
      `<color=#925a40>累计撒出<color=#EC662B>${texts.join('')}</color>`,
    rightData: {},
  };
}
