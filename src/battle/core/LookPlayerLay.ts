import { reg } from '../../core/registry';
import { Component, forever, Label, Node, rotateBy, Sprite } from '../../engine';
import { bind, bindUnder } from '../../ui/bind';
import type { Told } from '../../ui/common/setups';
import { showHead } from '../../ui/widgets/heads';

declare module '../../core/registry' {
  interface Screens {
    lookPlayerLay: LookPlayerLay;
  }
}

const BLIPS = [1, 2, 3, 4];
/** In seconds. A tick of the clock that comes sooner doesn't count: the search would flash up and be gone. */
const GLIMPSE = 0.5;

/** A moment of suspense before a match, one or two seconds by the clock of the home screen. */
export class LookPlayerLay extends Component implements Told<'LookPlayerLay'> {
  static readonly key = 'lookPlayerLay';
  private found: (() => void) | null = null;
  private passed = -1;
  private age = 0;
  private readonly wait = reg.tool.getRandomByDis(1, 2);
  private readonly ui = bind(this, { beamSpr: Node, yongshiLab: Label });

  setData(found: () => void): void {
    this.found = found;
  }

  override onLoad(): void {
    this.ui.beamSpr.run(forever(rotateBy(1, 220)));
    for (const blip of BLIPS) {
      const head = bindUnder(bindUnder(this.node, `blip${blip}`, Node), 'headSpr', Sprite);
      showHead(head, String(reg.tool.getRandomByDis(1, 30)));
    }
    this.loopUpdate();
  }

  override update(dt: number): void {
    this.age += dt;
  }

  loopUpdate(): void {
    if (this.passed === 0 && this.age < GLIMPSE) return;
    this.passed++;
    this.ui.yongshiLab.text = reg.lang.get('COMMON_lookPlayerLay_yongshiLab', this.passed);
    if (this.passed >= this.wait) this.node.destroy();
  }

  override onDestroy(): void {
    delete reg.ui.lookPlayerLay;
    this.found?.();
  }
}
