import { reg } from '../core/registry';
import type { Mall } from '../data/rows';
import { Label, Node, Sprite } from '../engine';
import { priceOf } from '../player/prices';
import { bindUnder } from '../ui/bind';
import { entriesOf } from '../ui/common/prizes';
import { showPicture } from '../ui/showPicture';

/** Where the price stands beside its currency, and without one. */
const [BESIDE_ICON, ALONE] = [
  { x: 24, width: 112 },
  { x: 0, width: 162 },
];

/** The price of the next purchase on the button of an offer, and how many are left today. Gives the button. */
export function showTerms(cell: Node, offer: Mall, withUnits = false): Node {
  const button = bindUnder(cell, 'anniuBut', Node);
  const [currency] = entriesOf(offer.price);
  const label = bindUnder(button, 'anniuLab', Label);
  showPicture(bindUnder(button, 'tubiaoSpr', Sprite), currency?.icon);
  const price = priceOf(reg.userMgr, offer);
  if (!currency) label.text = `¥ ${offer.priceRMB}`;
  else label.text = withUnits ? reg.arith.getCostStrUnitNumber(price) : price;
  Object.assign(label.node, currency ? BESIDE_ICON : ALONE);
  reg.commonUi.updateShopBuyTimeInfo(offer.id, bindUnder(cell, 'limitLab', Node), button);
  return button;
}
