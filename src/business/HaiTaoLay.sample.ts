import { offerStateType, shelfType } from '../core/enums/goods';
import { reg } from '../core/registry';
import { num } from '../player/values';

const offer = (isPaid: boolean): void => {
  const packs = Object.values(reg.db.MallDB).filter(({ shoptype }) => shoptype === shelfType.HAITAO);
  const pack = packs.find(({ priceRMB }) => num(priceRMB) > 0 === isPaid) ?? packs[0]!;
  const showEndTs = reg.time.getServerTime() + 4805;
  reg.userMgr.haitaoModel = { status: offerStateType.RUNS, showEndTs, shopId: pack.id };
};

export default (): void => offer(true);

export const diamonds = (): void => offer(false);
