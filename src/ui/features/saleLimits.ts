import { reg } from '../../core/registry';
import { Button, Label, type Node } from '../../engine';
import { UNLIMITED } from '../../player/items';
import { boughtToday } from '../../player/prices';
import { num } from '../../player/values';
import { componentOf } from '../bind';
import { enableButton } from '../widgets/states';

/** How often an offer can still be bought today; null without such an offer. */
function purchases(offerId: number): { left: number; limit: number } | null {
  const row = reg.db.MallDB[offerId];
  if (!row) return null;
  const limit = num(row.buyUpLimit);
  return { limit, left: Math.max(0, limit - boughtToday(reg.userMgr, row)) };
}

function enable(button: Node | null | undefined, enabled: boolean): void {
  if (button) enableButton(componentOf(button, Button), enabled, '今日购买次数已用完');
}

/** Writes how often an offer can still be bought today, if there is a limit, and stops its button after the last time. */
export function updateShopBuyTimeInfo(offerId: number, label: Node | null, button?: Node | null): void {
  const offer = purchases(offerId);
  if (!offer || !label) return;
  const isLimited = offer.limit < UNLIMITED;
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
export function updateUnionShopBuyTimeInfo(offerId: number, row: Node | null, label: Node, button?: Node | null): void {
  const offer = purchases(offerId);
  if (!offer || !row) return;
  const isLimited = offer.limit !== UNLIMITED;
  row.active = isLimited && offer.left > 0;
  enable(button, !isLimited || offer.left > 0);
  if (!isLimited) return;
  const { RED, WHITE } = reg.enum.colorType;
  componentOf(label, Label).text = offer.left;
  label.color = offer.left ? WHITE : RED;
}
