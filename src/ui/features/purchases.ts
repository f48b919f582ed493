import { shopType } from '../../core/enums/goods';
import { reg } from '../../core/registry';
import { isDone, refused } from '../../core/reply';
import { SHOW_ENERGY } from '../../player/carShow';
import { num } from '../../player/values';
import { request } from '../request';

interface Order {
  /** Of the offer, a row of `MallDB`. */
  id: number;
  num: number;
  fun?: (isBought: boolean) => void;
}

/** Buys an offer for what the game's own money is. */
export function pay({ id, num, fun }: Order): void {
  const message = reg.pb.M_ID_BUY_GOODS;
  const answered = (reply: { ret: number }) => {
    // The mall helps.
    if (reply.ret === refused.cantAfford) reg.commonUi.createShopLay(shopType.DJ);
    fun?.(isDone(reply));
  };
  reg.net.sendPbMsg(message, { goodId: id, num }, answered, message);
}

/** Buys packs and opens them at once. */
export function payAndUse({ id, num, param1, fun }: Order & { param1: number }): void {
  const opened = ({ gift }: { gift: string }) => {
    reg.commonUi.createRewardDialogInfo(gift);
    fun?.(true);
  };
  request(reg.pb.M_ID_BUY_AND_USE_ITEM, { goodId: id, num, param1 }, opened, () => fun?.(false));
}

/** Uses what gives power for the car show, or offers to buy it. */
export function AddPower(): void {
  const { commonUi, userMgr } = reg;
  if (num(userMgr.getItemNumByType(SHOW_ENERGY)) > 0) commonUi.createItemUseLay({ goodId: SHOW_ENERGY, isGoTo: true });
  else commonUi.createNotEnoughItem(SHOW_ENERGY);
}

/** Whether the player has so many diamonds. If not, he is shown where to get some. */
export const isDiamondEnough = (num: number): boolean =>
  reg.userMgr.isEnoughItemNum({ itemType: reg.goods.PRIZE_DIAMOND_ID, num, isGoTo: 1 });
