import { reg } from '../../core/registry';
import { Button, Label, type Node } from '../../engine';
import { isLimited, leftToday } from '../../player/prices';
import { componentOf } from '../bind';
import { enableButton } from '../widgets/states';

function enable(button: Node | null | undefined, enabled: boolean): void {
  if (button) enableButton(componentOf(button, Button), enabled, '今日购买次数已用完');
}

/** Writes how often an offer can still be bought today, if there is a limit, and stops its button after the last time. */
export function updateShopBuyTimeInfo(mallId: number, label: Node | null, button?: Node | null): void {
  const offer = reg.db.MallDB[mallId];
  if (!offer || !label) return;
  const left = leftToday(reg.userMgr, offer);
  label.active = isLimited(offer);
  enable(button, left > 0);
  if (!label.active) return;
  const { RED, DEEP_GREEN } = reg.enum.colorType;
  componentOf(label, Label).text = `今日剩余:${left}次`;
  label.color = left ? DEEP_GREEN : RED;
}

/** The same in the union's shop: a number in a row of its own, which goes with the last purchase. */
export function updateUnionShopBuyTimeInfo(mallId: number, row: Node | null, label: Node, button?: Node | null): void {
  const offer = reg.db.MallDB[mallId];
  if (!offer || !row) return;
  const left = leftToday(reg.userMgr, offer);
  row.active = isLimited(offer) && left > 0;
  enable(button, left > 0);
  if (!isLimited(offer)) return;
  const { RED, WHITE } = reg.enum.colorType;
  componentOf(label, Label).text = left;
  label.color = left ? WHITE : RED;
}
