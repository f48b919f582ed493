import { engine, Node } from '../engine';
import { parseSteps } from './guideSteps';
import { NoviceGuideLay } from './NoviceGuideLay';

/** Points at a place of that size, seen from the middle of the screen. */
function point(overlay: Node, x: number, y: number, text: string, up = 0): void {
  const [step] = parseSteps(1, `2^^^${text}^0|${up}`);
  const comp = new Node('target');
  const { width, height } = engine.visibleSize();
  Object.assign(comp, { x: width / 2 + x, y: height / 2 + y, width: 160, height: 100 });
  overlay.get(NoviceGuideLay)?.initData({ ...step!, comp });
}

export default (overlay: Node): void => point(overlay, 0, -62, '看，这块空地就是您的<color=#158209>第一步</color>');

/** At the right edge the hand is mirrored. */
export const edge = (overlay: Node): void => point(overlay, 300, -200, '煎饼摊支起来了，进去看看');

/** Near the top, with the bubble in the middle. */
export const high = (overlay: Node): void => point(overlay, 327, 480, '辛苦费，拿好！');

export const bottom = (overlay: Node): void => point(overlay, -107, -600, '有人敲门，说想来上班');

/** Words without anything to press: a tap anywhere goes on. */
export const words = (overlay: Node): void => {
  const [step] = parseSteps(1, '1^^欢迎来到<color=#158209>黄铜镇</color>！我是管家。镇上已经很久没有人好好做生意了。');
  overlay.get(NoviceGuideLay)?.initData({ ...step!, comp: null });
};
