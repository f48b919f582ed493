import { reg } from '../core/registry';
import { TextPopup } from './TextPopup';

/** Beyond this width, counted in letters of the smallest kind, a text scrolls. */
const PLAIN_WIDTH = 520;

export const isLongText = (text: string) => reg.tool.getStrLen(text.replace(/<[^>]*>/g, '')) > PLAIN_WIDTH;

/** Explains a feature; long texts scroll. */
export class RuleLay extends TextPopup {
  protected override showContent(content: string): void {
    this.fill(isLongText(content), content);
  }
}
