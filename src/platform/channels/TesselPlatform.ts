import { reg } from '../../core/registry';
import type { LoginForm, Purchase } from '../BasePlatform';
import { SignedPlatform } from './SignedPlatform';

/** What a purchase counts as, by goods id; all else is 1. */
const GOODS_TYPES: Record<number, number> = { 1009: 2, 1010: 2, 1504: 3, 1505: 3, 1506: 3 };

/** The pages of the third channel. They name the player, and take no money. */
export class TesselPlatform extends SignedPlatform {
  private channelId = TesselPlatform.TESSEL_CHANNEL_OTHER;

  getTesselChannelId(): number {
    return this.channelId;
  }
  setTesselChannelId(id: number): void {
    this.channelId = id;
  }

  override initSdk(): void {
    this.sellNothing();
  }

  override login(...request: Parameters<SignedPlatform['login']>): void {
    super.login(...request);
    const { pageVars } = reg;
    if (pageVars.hasPageVar(pageVars.PV_OPENID)) this.setUid(pageVars.getPageVarAsString(pageVars.PV_OPENID));
    // By it the backend knows his servers.
    this.setOpenid(this.getUid());
    this.loginCB(true);
  }

  /** The pages sign nothing, so that the name of the account says it all. */
  override adaptCGILoginInfo(form: LoginForm): boolean {
    super.adaptCGILoginInfo(form);
    delete form.openid;
    return true;
  }

  override pay(goods: Purchase): void {
    console.log(JSON.stringify(this.billOf(goods)));
    super.pay(goods);
  }

  /** The channel's form of an order, ready for a payment service of its own. */
  private billOf({ id, priceRMB, goodsName, orderNum }: Purchase): object {
    const bill = {
      Bill: priceRMB,
      ServerId: reg.userMgr.curServer?.serverId,
      ProductName: goodsName,
      ProductNum: 1,
      CustomInfo: orderNum,
    };
    if (this.channelId !== TesselPlatform.TESSEL_CHANNEL_WB) return bill;
    return { ...bill, extstr: JSON.stringify({ goodstype: GOODS_TYPES[id] ?? 1 }) };
  }

  override switchAccount(): void {
    reg.fun.logout();
    globalThis.androidApp?.switchAccount?.();
  }
}
