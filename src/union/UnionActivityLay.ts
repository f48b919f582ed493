import { reg } from '../core/registry';
import { Component, RichText, ScrollView } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';

/** What has happened in the union, the latest first. */
export class UnionActivityLay extends Component {
  static readonly key = 'unionActivityLay';
  /** Of all lines, when they were drawn last. */
  private height?: number;
  private readonly ui = bind(this, { list: ScrollViewEx });

  override onLoad(): void {
    fillList(this.ui.list, {
      records: () => reg.data.baseUnionNoticeInfos ?? [],
      fill: (cell, { content }) => {
        bindUnder(cell, 'contentRit', RichText).text = content;
      },
    });
  }

  /** The news is asked for when the screen opens. Whoever reads earlier lines keeps them before him when others come. */
  updateUiInfo(): void {
    const { list } = this.ui;
    const scroll = bindUnder(list.node, 'scroll', ScrollView);
    const heightNow = () => scroll.content?.height ?? 0;
    this.height ??= heightNow();
    list.reloadData(() => {
      const room = heightNow() - (this.height ?? 0);
      const { y } = scroll.getScrollOffset();
      this.height = heightNow();
      if (y > 0 && room > 0) list.scrollTo(y + room);
    });
  }
}
