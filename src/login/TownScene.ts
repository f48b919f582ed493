import { reg } from '../core/registry';
import { Component, type Frame, Node, Sprite } from '../engine';
import { bind } from '../ui/bind';
import { Cover } from '../ui/layout/Cover';

/** The room for one, above the slogan. */
const LOGO = { width: 700, height: 200 };

/** What the scenes before the game have in common: the town behind them and the notices that the law asks for. */
export class TownScene extends Component {
  private readonly backdrop = bind(this, {
    top: Sprite,
    ren: Sprite,
    sign_img_02: Sprite,
    sides: Node,
    rim: Node,
    banHouLab: Node,
  });

  override onLoad(): void {
    reg.commonUi.fitWidthHeightReset();
    this.initLoadingImages();
    this.backdrop.banHouLab.active = reg.config.isShowBanHou;
  }

  /** A deployment may name its own logo, figure and background, of whatever size. */
  initLoadingImages(): void {
    const { pageVars, resMgr } = reg;
    const { top, ren, sign_img_02, sides, rim } = this.backdrop;
    const load = (name: string, sprite: Sprite, shown = (_picture: Frame) => {}) =>
      resMgr.loadNetSpf(pageVars.getPageVarAsString(name), sprite, shown);
    const hasLogo = pageVars.getPageVarAsBoolean(pageVars.PV_HAS_LOGO, true);
    if (hasLogo && pageVars.hasPageVar(pageVars.PV_LOGO)) {
      load(pageVars.PV_LOGO, top, ({ width, height }) => {
        top.node.scale = Math.min(1, LOGO.width / width, LOGO.height / height);
      });
    }
    if (pageVars.hasPageVar(pageVars.PV_LOADING)) load(pageVars.PV_LOADING, ren);
    if (!pageVars.hasPageVar(pageVars.PV_BG)) return;
    load(pageVars.PV_BG, sign_img_02, ({ width, height }) => {
      const { node } = sign_img_02;
      // A wide window sees what was drawn for phones as a phone does.
      node.addComponent(Cover).most = node.width;
      node.resize(width, height);
      // They go on where the town's own picture ends.
      for (const part of [sides, rim]) part.active = false;
    });
  }
}
