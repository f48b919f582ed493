/*
 * Shows the thanks for a worship in one of two panels, for a player or for a union. setData keeps
 * what it is given, and updateUiInfo picks the panel, fills the gain that both have in common and
 * leaves the rest to showPlayer or showUnion. Data may come before or after loading, since both
 * setData and onLoad lead to the same drawing.
 */
import { unionTitle } from '../core/names';
import { reg } from '../core/registry';
import { Component, Label, Node, Sprite } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { updateIndetityInfoByData } from '../ui/features/identity';
import { townOf } from '../ui/features/servers';
import type { Worshipped } from '../ui/openers/ranks';
import { showHead } from '../ui/widgets/heads';
import { levelByExp } from './rankedRow';

const WISDOM = ['大家一起合作，先赚他个一个亿！', '钱是王八蛋，要尊重梦想！', '发财不易，互帮互助是美德！'];

/** Whom the player has worshipped, and what it brought him. */
export class MoBaiLay extends Component implements Told<'MoBaiLay'> {
  /**
   * Starts empty so that loading without data still draws: the player panel, with gold and an
   * amount of 0.
   */
  private worshipped: Worshipped = {};
  private readonly ui = bind(this, {
    bgSpr: Node,
    headSpr: Sprite,
    nameLab: Label,
    identityBut: Node,
    descBgSpr: Node,
    bgSpr2: Node,
    jiazuLab: Label,
    quSpr: Node,
    dengjiSpr: Node,
  });

  setData(worshipped: Worshipped): void {
    this.worshipped = worshipped;
    // Before loading the data is only kept, and onLoad draws it.
    if (this.loaded) this.updateUiInfo();
  }

  override onLoad(): void {
    reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_THUMBS_UP);
    this.updateUiInfo();
  }

  private updateUiInfo(): void {
    const { ui, worshipped } = this;
    const { isUnion = false, isDiamonds = false, gold } = worshipped;
    ui.bgSpr.active = !isUnion;
    ui.bgSpr2.active = isUnion;
    // Both panels hold nodes named guang, numLab, goldSpr and diamondSpr, so these are looked up
    // below the chosen panel and not bound once for the class.
    const panel = isUnion ? ui.bgSpr2 : ui.bgSpr;
    reg.action.setNodeRotation(bindUnder(panel, 'guang', Node));
    bindUnder(panel, 'numLab', Label).text = `X${reg.arith.getCostStrUnitNumber(gold ?? 0)}`;
    bindUnder(panel, 'goldSpr', Node).active = !isDiamonds;
    bindUnder(panel, 'diamondSpr', Node).active = isDiamonds;
    if (isUnion) this.showUnion(worshipped);
    else this.showPlayer(worshipped);
  }

  private showPlayer({ nickname, headUrl, titleId, titleName }: Worshipped): void {
    const { ui } = this;
    ui.nameLab.text = nickname ?? '';
    showHead(ui.headSpr, headUrl ?? null);
    updateIndetityInfoByData(ui.identityBut, titleId, titleName);
    // The random number stays below 1, so with three sayings the index is 0, 1 or 2 and never past
    // the end.
    bindUnder(ui.descBgSpr, 'Lab', Label).text = WISDOM[Math.floor(Math.random() * WISDOM.length)]!;
  }

  private showUnion({ unionName, serverId, exp }: Worshipped): void {
    const { ui } = this;
    ui.jiazuLab.text = unionTitle(unionName);
    bindUnder(ui.quSpr, 'Lab', Label).text = townOf(serverId);
    bindUnder(ui.dengjiSpr, 'Lab', Label).text = levelByExp(exp);
  }
}
