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
    const cancel = () => goods.fun?.(false);
    reg.commonUi.createDialogInfo({
      title: '支付',
      content: `${goods.goodsName}<br/>¥ ${goods.priceRMB}<br/>这里只是演练，不收真钱。`,
      closeData: { fun: cancel },
      leftData: { name: '取消', fun: cancel },
      rightData: { name: '支付', fun: () => this.payByCommand(goods) },
    });
  }
}
