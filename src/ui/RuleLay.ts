import { reg } from '../core/registry';
import { DialogLay } from './DialogLay';

/** Beyond this width, counted in letters of the smallest kind, a text scrolls. */
const PLAIN_WIDTH = 520;

export const isLongText = (text: string) => reg.tool.getStrLen(text.replace(/<[^>]*>/g, '')) > PLAIN_WIDTH;

/** Explains a feature; long texts scroll. */
export class RuleLay extends DialogLay {
  protected override register(): void {}

  protected override showContent(content: string): void {
    this.fill(isLongText(content), content);
  }
}
