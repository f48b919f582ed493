import { Component } from '../engine';

declare module '../core/registry' {
  interface Screens {
    agreementLay: AgreementLay;
  }
}

/** What players agree to. The text stands in the prefab. */
export class AgreementLay extends Component {
  static readonly key = 'agreementLay';
}
