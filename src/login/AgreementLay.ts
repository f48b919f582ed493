import { reg } from '../core/registry';
import { Button, Component } from '../engine';
import { bind } from '../ui/bind';

declare module '../core/registry' {
  interface Screens {
    agreementLay: AgreementLay;
  }
}

/** What players agree to. The text stands in the prefab. */
export class AgreementLay extends Component {
  private readonly ui = bind(this, { guanbiBut: Button });

  override onLoad(): void {
    reg.ui.agreementLay = this;
    reg.front.addSingleButtonFun(this.ui.guanbiBut.node, () => this.node.destroy());
  }

  override onDestroy(): void {
    if (reg.ui.agreementLay === this) delete reg.ui.agreementLay;
  }
}
