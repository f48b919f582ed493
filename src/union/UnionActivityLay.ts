import { reg } from '../core/registry';
import { Component, RichText } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';

/** What has happened in the union, the latest first. */
export class UnionActivityLay extends Component {
  static readonly key = 'unionActivityLay';
  private readonly ui = bind(this, { list: ScrollViewEx });

  override onLoad(): void {
    fillList(this.ui.list, {
      records: () => reg.data.baseUnionNoticeInfos ?? [],
      fill: (cell, { content }) => {
        bindUnder(cell, 'contentRit', RichText).text = content;
      },
    });
  }

  /** The news is asked for when the screen opens. */
  updateUiInfo(): void {
    this.ui.list.reloadData();
  }
}
