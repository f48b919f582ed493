/*
 * Puts a question to the player and hands the tap on a button to the callback that came with the
 * options. What setData takes in is reshaped before the base class gets it, so that drawing the
 * buttons and answering a tap both read one form, leftData and rightData. A side without data has
 * its button hidden.
 */
import type { Screens } from '../core/registry';
import { Button, Label, Node, Sprite } from '../engine';
import { bind, bindUnder, componentOf } from './bind';
import { entriesOf } from './common/prizes';
import { onTap } from './common/taps';
import type { Tone } from './kit/look';
import { ResMgr } from './ResMgr';
import { type TextOptions, TextPopup } from './TextPopup';
import { enableButton, toneButton } from './widgets/states';

declare module '../core/registry' {
  interface Screens {
    /** The latest dialog. */
    dialog: DialogLay;
  }
}

interface DialogButton {
  name?: string;
  /** Keeps the dialog open by answering true. */
  fun?: (button: Node) => unknown;
  bgImgName?: string;
  tone?: Tone;
  /** 1: can't be pressed. */
  gray?: number;
  /** The first prize of this text shows on the button. */
  award?: string;
}

export interface DialogOptions extends TextOptions {
  leftData?: DialogButton;
  rightData?: DialogButton;
  leftFun?: DialogButton['fun'];
  rightFun?: DialogButton['fun'];
  /** A text that scrolls. */
  isMultLine?: boolean;
  reward?: string;
}

/**
 * A separate callback wins over the one in the data and is enough to bring up a button: leftFun
 * alone gives { fun }, which counts as data. With neither, undefined stays and the button is
 * hidden.
 */
const withFun = (data: DialogButton | undefined, fun: DialogButton['fun']) => (fun ? { ...data, fun } : data);

/** A question with one or two buttons. */
export class DialogLay extends TextPopup<DialogOptions> {
  static readonly key: keyof Screens = 'dialog';
  private asked: DialogOptions | null = null;
  private readonly ui = bind(this, { butLay: Node, leftBut: Node, rightBut: Node });

  override setData(asked: DialogOptions): void {
    const { leftFun, rightFun, ...options } = asked;
    this.asked = asked;
    super.setData({
      ...options,
      leftData: withFun(options.leftData, leftFun),
      rightData: withFun(options.rightData, rightFun),
    });
  }

  /**
   * Compares by identity: only the very object given to setData last matches, not an equal copy.
   * The base class gets a rebuilt object, so the given one is kept apart.
   */
  asks(options: DialogOptions): boolean {
    return this.asked === options;
  }

  override onLoad(): void {
    const { leftBut, rightBut } = this.ui;
    // The options are read at the tap, so a later question is answered by its own callback without
    // binding again.
    onTap(leftBut, () => this.answer(this.options.leftData?.fun?.(leftBut)));
    onTap(rightBut, () => this.answer(this.options.rightData?.fun?.(rightBut)));
    super.onLoad();
  }

  protected override showContent(content: string): void {
    this.showButtons();
    this.fill(Boolean(this.options.isMultLine), `<color=#6f370a>${content}</color>`);
  }

  protected showButtons(): void {
    const { leftData, rightData } = this.options;
    const { butLay, leftBut, rightBut } = this.ui;
    butLay.active = Boolean(leftData || rightData);
    leftBut.active = Boolean(leftData);
    rightBut.active = Boolean(rightData);
    if (leftData) this.btnSetUiByData(leftData, leftBut);
    if (rightData) this.btnSetUiByData(rightData, rightBut);
  }

  btnSetUiByData({ name, bgImgName, tone, gray, award }: DialogButton, button: Node): void {
    if (name) bindUnder(button, 'Label', Label).text = name;
    if (tone) toneButton(componentOf(button, Button), tone);
    if (gray === 1) enableButton(componentOf(button, Button), false, name ?? '');
    if (bgImgName) ResMgr.loadSpf(bgImgName, button.get(Sprite));
    const [prize] = entriesOf(award);
    if (!prize) return;
    const icon = bindUnder(button, 'awardSpr', Sprite);
    icon.node.active = true;
    ResMgr.loadSpf(prize.icon, icon);
    bindUnder(button, 'awardNumLab', Label).text = prize.count;
    // Makes room for the prize on top of the button's height: a button of 80 and an icon of 40
    // give 120.
    this.ui.butLay.height = button.height + icon.node.height;
  }
}
