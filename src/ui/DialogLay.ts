import { reg } from '../core/registry';
import { Button, Component, Label, Node, Outline, RichText, Sprite } from '../engine';
import { bind, bindUnder } from './bind';
import { onTap } from './common/taps';
import { ResMgr } from './ResMgr';

declare module '../core/registry' {
  interface Screens {
    /** The latest dialog. */
    dialog: DialogLay;
  }
}

export interface DialogButton {
  name?: string;
  /** Keeps the dialog open by answering true. */
  fun?: (button: Node) => unknown;
  bgImgName?: string;
  /** 1: can't be pressed. */
  gray?: number;
  /** The first prize of this text shows on the button. */
  award?: string;
}

export interface DialogOptions {
  title?: string;
  content?: unknown;
  leftData?: DialogButton;
  rightData?: DialogButton;
  leftFun?: DialogButton['fun'];
  rightFun?: DialogButton['fun'];
  closeData?: { fun?: () => unknown };
  /** Font size of the text. */
  size?: number;
  /** A text that scrolls. */
  isMultLine?: boolean;
  hideCloseBtn?: boolean;
  reward?: string;
}

const GREY_OUTLINE = '#7a7a7a';

/** A question with one or two buttons. */
export class DialogLay extends Component {
  protected options: DialogOptions = {};
  protected readonly ui = bind(this, {
    titleLab: Label,
    guanbiBut: Button,
    butLay: Node,
    leftBut: Node,
    rightBut: Node,
    contentRit: RichText,
    contentSrv: Node,
  });

  /** Comes before the load step. */
  setData({ leftFun, rightFun, ...options }: DialogOptions): void {
    this.options = options;
    if (options.leftData || leftFun) this.options.leftData = { ...options.leftData, ...(leftFun && { fun: leftFun }) };
    if (options.rightData || rightFun)
      this.options.rightData = { ...options.rightData, ...(rightFun && { fun: rightFun }) };
    if (this.loaded) this.updateUiInfo();
  }

  override onLoad(): void {
    const { guanbiBut, leftBut, rightBut } = this.ui;
    onTap(guanbiBut.node, () => this.answer(this.options.closeData?.fun?.()));
    onTap(leftBut, () => this.answer(this.options.leftData?.fun?.(leftBut)));
    onTap(rightBut, () => this.answer(this.options.rightData?.fun?.(rightBut)));
    guanbiBut.node.active = !this.options.hideCloseBtn;
    this.updateUiInfo();
    this.register();
  }

  override onDestroy(): void {
    if (reg.ui.dialog === this) delete reg.ui.dialog;
  }

  updateUiInfo(): void {
    const { leftData, rightData, title = '' } = this.options;
    const content = this.text;
    if (!content) return;
    const { butLay, leftBut, rightBut, titleLab } = this.ui;
    titleLab.text = title;
    butLay.active = Boolean(leftData || rightData);
    leftBut.active = Boolean(leftData);
    rightBut.active = Boolean(rightData);
    if (leftData) this.btnSetUiByData(leftData, leftBut);
    if (rightData) this.btnSetUiByData(rightData, rightBut);
    this.showContent(content);
  }

  btnSetUiByData({ name, bgImgName, gray, award }: DialogButton, button: Node): void {
    const label = bindUnder(button, 'Label', Label);
    if (name) label.text = name;
    if (bgImgName) ResMgr.loadSpf(bgImgName, button.get(Sprite));
    if (gray === 1) {
      bindUnder(button, button.name, Button).interactable = false;
      const outline = label.node.get(Outline);
      if (outline) outline.color = GREY_OUTLINE;
    }
    const prize = award ? reg.goods.getResPathByPrizes(award)?.[0] : null;
    if (!prize) return;
    const icon = bindUnder(button, 'awardSpr', Sprite);
    icon.node.active = true;
    ResMgr.loadSpf(prize.icon, icon);
    bindUnder(button, 'awardNumLab', Label).text = prize.count;
    this.ui.butLay.height = button.height + icon.node.height;
  }

  protected get text(): string {
    return String(this.options.content ?? '');
  }

  protected register(): void {
    reg.ui.dialog = this;
  }

  protected showContent(content: string): void {
    this.fill(Boolean(this.options.isMultLine), `<color=#6f370a>${content}</color>`);
  }

  /** Puts the text into the plain or the scrolling body. */
  protected fill(isLong: boolean, content: string): void {
    const { contentRit, contentSrv } = this.ui;
    contentRit.node.active = !isLong;
    contentSrv.active = isLong;
    const body = isLong ? bindUnder(contentSrv, 'contentRit', RichText) : contentRit;
    if (this.options.size) body.fontSize = this.options.size;
    body.text = content;
  }

  /** Any answer but true closes the dialog. */
  private answer(result: unknown): void {
    if (result !== true) this.node.destroy();
  }
}
