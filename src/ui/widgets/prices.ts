import { reg } from '../../core/registry';
import type { PrizeEntry } from '../../data/DbGoods';
import { Label, type Node, Sprite } from '../../engine';
import type { Num } from '../../player/values';
import { bindUnder } from '../bind';
import { color } from '../kit/look';
import { ResMgr } from '../ResMgr';

/** What is held and what is needed, in as few digits as tell a lack: "2.8万 / 2.8万" would look like enough. */
export function heldAndNeeded(held: Num, needed: Num, minDigits = 1): [string, string] {
  const { arith } = reg;
  const write = (amount: Num) => arith.getCostStrUnitNumber(amount, null, minDigits);
  const texts: [string, string] = [write(held), write(needed)];
  const looksEnough = texts[0] === texts[1] && arith.isSmall(held, needed);
  return looksEnough ? heldAndNeeded(held, needed, minDigits + 1) : texts;
}

/** Fills a `Cost`, red when the player lacks it. One with a "needLab" also tells how much he has. */
export function showCost(cost: Node, price: PrizeEntry, held: Num = reg.userMgr.getItemNumByType(price.typeId)): void {
  const isEnough = reg.arith.isBigSame(held, price.count);
  const need = cost.child('needLab')?.get(Label);
  const label = bindUnder(cost, 'costLab', Label);
  const enough = need ? color.good.onLight : color.text.onLight;
  if (need) [label.text, need.text] = heldAndNeeded(held, price.count);
  else label.text = reg.arith.getCostStrUnitNumber(price.count);
  label.node.color = isEnough ? enough : color.bad.onLight;
  ResMgr.loadSpf(price.icon, bindUnder(cost, 'costSpr', Sprite));
}

/** Whether the player can pay all of it. If not, he is shown where to get what he lacks. */
export const canPay = (...prices: PrizeEntry[]): boolean =>
  prices.every(({ typeId, count }) => reg.userMgr.isEnoughItemNum({ itemType: typeId, num: count, isGoTo: true }));
