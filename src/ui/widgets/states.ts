import { reg } from '../../core/registry';
import { type Button, Label, Node, Outline, Sprite } from '../../engine';
import { bindUnder } from '../bind';
import { color, type Tone } from '../kit/look';
import { ResMgr } from '../ResMgr';

/** Green for what is met, held or free, red for what is lacking. */
export function tint({ node }: Label, isMet: boolean): void {
  node.color = isMet ? color.good.onLight : color.bad.onLight;
}

/** Ticks or crosses a `Condition`; without a text it keeps the one it has. */
export function showCondition(condition: Node, isMet: boolean, text?: string | number): void {
  bindUnder(condition, 'metSpr', Node).active = isMet;
  bindUnder(condition, 'unmetSpr', Node).active = !isMet;
  const label = bindUnder(condition, 'lab', Label);
  tint(label, isMet);
  if (text !== undefined) label.text = text;
}

const BUTTON = 'ui/btn-';

/**
 * A button that can't be pressed now is grey and stays in its place, and a tap tells why. Without a reason it only waits
 * for an answer.
 */
export function enableButton(button: Button, isEnabled: boolean, why: string): void {
  button.interactable = isEnabled;
  button.node.off('refused');
  if (!isEnabled && why) button.node.on('refused', () => reg.commonUi.createShowTipInfo(why));
  const sprite = button.node.get(Sprite);
  if (!sprite?.path.startsWith(BUTTON)) return;
  dye(button.node, isEnabled ? (sprite.path.slice(BUTTON.length) as Tone) : 'grey');
}

/** A button that takes a prize: once, and only when it is due. */
export function showClaim(button: Button, isDue: boolean, isTaken: boolean, why = '达成目标后才能领取'): void {
  const isClaimable = isDue && !isTaken;
  bindUnder(button.node, 'lab', Label).text = isTaken ? '已领取' : '领取';
  bindUnder(button.node, 'redSpr', Node).active = isClaimable;
  enableButton(button, isClaimable, isTaken ? '奖励已领取' : why);
}

/** Gives a button another tone, which it has again when it is enabled. */
export function toneButton(button: Button, tone: Tone): void {
  const sprite = button.node.get(Sprite);
  if (sprite) sprite.path = BUTTON + tone;
  dye(button.node, button.interactable ? tone : 'grey');
}

function dye(button: Node, tone: Tone): void {
  ResMgr.loadSpf(BUTTON + tone, button.get(Sprite));
  for (const child of button.children) {
    const outline = child.get(Outline);
    if (outline) outline.color = color.button[tone].outline;
  }
}
