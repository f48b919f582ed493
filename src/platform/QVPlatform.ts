import { reg } from '../core/registry';
import { BasePlatform, type Purchase } from './BasePlatform';

/** The plain web page: the player types the name of an account, and nobody asks for a password or for money. */
export class QVPlatform extends BasePlatform {
  override login(...request: Parameters<BasePlatform['login']>): void {
    super.login(...request);
    this.loginCB(true);
  }

  /** Plays what a channel does: the player pays, or changes his mind. */
  override pay(goods: Purchase): void {
    let isAgreed = false;
    const agree = () => {
      isAgreed = true;
      this.payByCommand(goods);
    };
    reg.commonUi.createDialogInfo({
      title: '支付',
      content: `${goods.goodsName}<br/>¥ ${goods.priceRMB}<br/>这里只是演练，不收真钱。`,
      leftData: { name: '取消' },
      rightData: { name: '支付', fun: agree },
      // Also when another screen sweeps the question away.
      gone: () => isAgreed || goods.fun?.(false),
    });
  }
}
