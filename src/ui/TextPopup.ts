import { Component, Label, Node, RichText } from '../engine';
import { bind, bindUnder } from './bind';
import { onPaper } from './common/paper';
import { onTap } from './common/taps';

export interface TextOptions {
  title?: string;
  content?: unknown;
  /** Keeps the popup open by answering true. */
  closeData?: { fun?: () => unknown };
  hideCloseBtn?: boolean;
  /** The popup has ended, answered or not. */
  gone?: () => void;
  /** Font size of the text. */
  size?: number;
}

/** A title, a text that scrolls when it is long, and a way out. */
export abstract class TextPopup<Options extends TextOptions = TextOptions> extends Component {
  protected options = {} as Options;
  private readonly text = bind(this, { titleLab: Label, guanbiBut: Node, contentRit: RichText, contentSrv: Node });

  /** Comes before the load step. */
  setData(options: Options): void {
    this.options = options;
    if (this.loaded) this.updateUiInfo();
  }

  override onLoad(): void {
    const { guanbiBut } = this.text;
    onTap(guanbiBut, () => this.answer(this.options.closeData?.fun?.()));
    guanbiBut.active = !this.options.hideCloseBtn;
    this.updateUiInfo();
  }

  override onDestroy(): void {
    this.options.gone?.();
  }

  updateUiInfo(): void {
    const content = String(this.options.content ?? '');
    if (!content) return;
    const { title } = this.options;
    const { titleLab } = this.text;
    titleLab.text = title ?? '';
    titleLab.node.parent!.active = Boolean(title);
    this.showContent(content);
  }

  protected abstract showContent(content: string): void;

  /** What doesn't fit scrolls as well. */
  protected fill(isLong: boolean, content: string): void {
    const { contentRit, contentSrv } = this.text;
    for (const body of [contentRit, bindUnder(contentSrv, 'contentRit', RichText)]) {
      if (this.options.size) body.fontSize = this.options.size;
      body.text = onPaper(content);
    }
    contentRit.node.settle();
    contentSrv.active = isLong || contentRit.node.height > contentSrv.height;
    contentRit.node.active = !contentSrv.active;
  }

  /** Any answer but true closes the popup. */
  protected answer(result: unknown): void {
    if (result !== true) this.node.destroy();
  }
}
