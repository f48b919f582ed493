import { Component } from '../../engine';

/** News that run along the top of the town, or of the lucky wheel. */
export class NoticeTicker extends Component {
  showNextNotice(): void {}
}
