import { HOUR } from '../core/CommonTime';
import { itemIdType, offerStateType } from '../core/enums/goods';
import { refresh } from '../core/refresh';
import { reg } from '../core/registry';
import { isDone } from '../core/reply';
import type { PushHandlers } from './messages';
import type { smUseItem } from './records';

/** What the player is and has: attributes, items, purchases. */
export const playerHandlers = {
  smPlayerData: record => reg.userMgr.initUserData(record),
  smAttriuteArr: ({ attrs }) => reg.userMgr.syncUserData(attrs),
  smSyncGoldSpeed: record => reg.userMgr.syncGoldSpeed(record),
  smPlayerOtherData: record => reg.userMgr.initSyncPlayerOtherData(record),
  smPlayerOfflineAward: record => reg.userMgr.initPlayerOfflineReward(record),

  // Items

  smDepotData: record => reg.userMgr.updateDepotDataByMsg(record),
  smSyncItemData: record => reg.userMgr.updateDepotDataByMsg(record, true),
  smUseItem: reply => {
    if (!isDone(reply)) return;
    const { attrType, attrValue, reward } = reply;
    const field = reg.userMgr.attriKeys?.[attrType];
    if (field) {
      Reflect.set(reg.userMgr, field, attrValue);
      refresh('main', 'updateUiInfo', field);
    }
    if (reward) reg.commonUi.createRewardFloatEffect(reward, reg.userMgr.useItemVer);
    tellUse(reply);
  },
  smOpenItemGift: reply => {
    if (isDone(reply)) reg.commonUi.createRewardDialogInfo(reply.gift);
  },

  // Shop

  smBuyGoods: reply => {
    const tip = isDone(reply) && HIRED[reg.db.MallDB[reply.goodId ?? 0]?.category ?? 0];
    if (tip) reg.commonUi.createShowTipInfo(tip);
  },
  smGetShopDatas: record => showShop(record),
  smSyncShopDatas: record => showShop(record),
  smUserBuyShopCountList: record => reg.userMgr.initUserBuyShopCount(record),
  smBuyShopCountTemp: shopData => reg.userMgr.syncBuyShopCount({ shopData }),
  smSyncBuyShop: ({ reward }) => {
    reg.userMgr.noteTold(reward);
    if (reg.ui.main) reg.commonUi.createRewardFloatEffect(reward);
    // It may come with the login, before there is a town to show it in, and another one behind it.
    else if (reward)
      reg.commonUi.announce(`commonRewardLay ${reward}`, () => reg.commonUi.createRewardDialogInfo(reward));
    // A fund or a card that was paid for as the line broke.
    else reg.commonUi.announce('paid', () => reg.commonUi.createShowTipInfo('购买成功'));
  },

  // Rewards of paid offers

  smGetFirstChargeReward: reply => {
    const { FIRST_CHARGE_REWARD } = reg.db;
    if (!isDone(reply) || !FIRST_CHARGE_REWARD) return;
    const show = () => reg.commonUi.createRewardDialogInfo(FIRST_CHARGE_REWARD);
    // It may come with the login, before there is a town to show it in.
    if (reg.ui.main) show();
    else reg.commonUi.announce('commonRewardLay', show);
  },
  smGetThreeGiftReward: reply => {
    if (!isDone(reply)) return;
    reg.userMgr.isRewardThreeGif = true;
    refresh('activityThreeRechargeLay', 'updateUiInfo');
    reg.commonUi.createCommonRewardEffect(reg.db.THREE_GIFT_EXTRA_REWARD);
  },
  smNewRandomGiftInfo: ({ status, showEndTs }) => {
    Object.assign(reg.userMgr.haitaoModel, { status, showEndTs: showEndTs ?? 0 });
    const shown = reg.ui.haitaoLay?.node;
    if (status !== offerStateType.RUNS && shown) {
      reg.commonUi.createShowTipInfo('活动已结束');
      shown.destroy();
    }
    refresh('main', 'updateHaitaoState');
  },
  smIdentityFundDailyReward: ({ hasReward }) => {
    reg.userMgr.isGetIdentityDailyReward = hasReward;
  },
  smRecevBillReward: reply => {
    if (isDone(reply) && reply.reward) reg.commonUi.createRewardDialogInfo(reply.reward);
  },
} satisfies PushHandlers;

/** Mall offers that hire people, by category. */
const HIRED: Record<number, string> = { 6: '成功购买建筑工人', 7: '成功购买营销工人', 8: '成功购买运输工人' };

function showShop(record: Parameters<typeof reg.data.updateShopData>[0]): void {
  reg.data.updateShopData(record);
  refresh('shopLay', 'updateUiInfo');
}

/** A doubling card says what it brings; after any other item a reward that flies is answer enough. */
function tellUse({ itemType, itemNum, reward }: smUseItem): void {
  const goods = itemType ? reg.db.GoodsDB[itemType] : null;
  if (itemType && !goods) return;
  if (!goods || itemType !== itemIdType.DOUBLE_CARD) {
    if (!reward) reg.commonUi.createShowTipInfo('使用成功');
    return;
  }
  const hours = Math.trunc((goods.param2 * (itemNum ?? 0)) / HOUR);
  reg.commonUi.createDialogInfo({
    title: '使用成功',
    content:
      `<color=#ffffff><outline color=#372605 width=2>当前赚钱速度额外加成:<color=#FFC62D>${goods.param1 / 10}%<br/>` +
      `<color=#ffffff>加成效果时间添加:<color=#FFC62D>${hours}小时</outline>`,
    rightData: {},
  });
}
