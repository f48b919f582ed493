/*
 * Draws the tabs of a bar in one of two looks and puts a mark at the chosen one. Each call redraws
 * them all, so no earlier choice has to be remembered.
 */
import { Button, Label, Node, Outline } from '../../engine';
import { bindUnder } from '../bind';
import { color } from '../kit/look';

const CHOSEN = { icon: 84, iconY: 34, text: 26, textY: -32, ink: color.text.onDark };
const OTHER = { icon: 62, iconY: 16, text: 22, textY: -34, ink: color.text.onDarkSoft };

/** Marks one of the tabs of a `NavBar`; null unmarks all. */
export function chooseTab(bar: Node, chosen: Node | null): void {
  const mark = bindUnder(bar, 'selectedDeco', Node);
  mark.active = chosen !== null;
  // Comes before `x` is read, since the mark copies the place that the tab has once its parent is
  // settled.
  chosen?.parent?.settle();
  if (chosen) mark.x = chosen.x;
  // Children without a `Button` are left alone.
  for (const box of bar.children) for (const tab of box.children) if (tab.get(Button)) drawTab(tab, tab === chosen);
}

function drawTab(tab: Node, isChosen: boolean): void {
  const look = isChosen ? CHOSEN : OTHER;
  const icon = bindUnder(tab, 'spr', Node);
  icon.width = icon.height = look.icon;
  icon.y = look.iconY;
  const label = bindUnder(tab, 'lab', Label);
  label.fontSize = look.text;
  label.node.color = look.ink;
  label.node.y = look.textY;
  bindUnder(tab, 'lab', Outline).enabled = isChosen;
}
