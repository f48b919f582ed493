import { reg } from '../../core/registry';
import type { PrizeEntry } from '../../data/DbGoods';
import { type Button, Label, Node, Outline, Sprite } from '../../engine';
import type { Num } from '../../player/values';
import { bindUnder } from '../bind';
import { color, type Tone } from '../kit/look';
import { ResMgr } from '../ResMgr';

/** Ticks or crosses a `Condition`; without a text it keeps the one it has. */
export function showCondition(condition: Node, isMet: boolean, text?: string | number): void {
  bindUnder(condition, 'metSpr', Node).active = isMet;
  bindUnder(condition, 'unmetSpr', Node).active = !isMet;
  const label = bindUnder(condition, 'lab', Label);
  label.node.color = isMet ? color.good.onLight : color.bad.onLight;
  if (text !== undefined) label.text = text;
}

/** Fills a `Cost`, red when the player lacks it. One with a "needLab" also tells how much he has. */
export function showCost(cost: Node, price: PrizeEntry, held: Num = reg.userMgr.getItemNumByType(price.typeId)): void {
  const isEnough = reg.arith.isBigSame(held, price.count);
  const need = cost.child('needLab')?.get(Label);
  const label = bindUnder(cost, 'costLab', Label);
  const enough = need ? color.good.onLight : color.text.onLight;
  label.text = reg.arith.getCostStrUnitNumber(need ? held : price.count);
  label.node.color = isEnough ? enough : color.bad.onLight;
  if (need) need.text = reg.arith.getCostStrUnitNumber(price.count);
  ResMgr.loadSpf(price.icon, bindUnder(cost, 'costSpr', Sprite));
}

const BUTTON = 'ui/btn-';

/** A button that can't be pressed now is grey and stays in its place. */
export function enableButton(button: Button, isEnabled: boolean): void {
  button.interactable = isEnabled;
  const sprite = button.node.get(Sprite)!;
  const tone = isEnabled ? (sprite.path.slice(BUTTON.length) as Tone) : 'grey';
  ResMgr.loadSpf(BUTTON + tone, sprite);
  for (const child of button.node.children) {
    const outline = child.get(Outline);
    if (outline) outline.color = color.button[tone].outline;
  }
}
