import { reg } from '../../core/registry';
import { Button, Label, type Node } from '../../engine';
import { num } from '../../player/values';
import { componentOf } from '../bind';
import { enableButton } from '../widgets/states';

const NO_LIMIT = 999;

/** How often an offer can still be bought today; null without such an offer. */
function purchases(goodId: number): { left: number; limit: number } | null {
  const row = reg.db.MallDB[goodId];
  if (!row) return null;
  const limit = num(row.buyUpLimit);
  return { limit, left: Math.max(0, limit - num(reg.userMgr.shopBuyGoods?.[goodId]?.count)) };
}

function enable(button: Node | null | undefined, enabled: boolean): void {
  if (button) enableButton(componentOf(button, Button), enabled, '今日购买次数已用完');
}

/** Writes how often an offer can still be bought today, if there is a limit, and stops its button after the last time. */
export function updateShopBuyTimeInfo(goodId: number, label: Node | null, button?: Node | null): void {
  const offer = purchases(goodId);
  if (!offer || !label) return;
  const isLimited = offer.limit < NO_LIMIT;
  label.active = isLimited;
  enable(button, !isLimited || offer.left > 0);
  if (!isLimited) return;
  const { RED, DEEP_GREEN } = reg.enum.colorType;
  componentOf(label, Label).text = `今日剩余:${offer.left}次`;
  label.color = offer.left ? DEEP_GREEN : RED;
}

/**
 * The same in the union's shop: a number in a row of its own, which goes with the last purchase. Here only 999 means no
 * limit, and larger ones count.
 */
export function updateUnionShopBuyTimeInfo(goodId: number, row: Node | null, label: Node, button?: Node | null): void {
  const offer = purchases(goodId);
  if (!offer || !row) return;
  const isLimited = offer.limit !== NO_LIMIT;
  row.active = isLimited && offer.left > 0;
  enable(button, !isLimited || offer.left > 0);
  if (!isLimited) return;
  const { RED, WHITE } = reg.enum.colorType;
  componentOf(label, Label).text = offer.left;
  label.color = offer.left ? WHITE : RED;
}
