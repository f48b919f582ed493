import { reg } from '../core/registry';
import { createWaitLoading } from './common/wait';

declare module '../core/platform' {
  interface Platform {
    /** Whether others may read this text: 0 if so. */
    msgSecCheck(text: string, answer: (verdict: { errCode: number; errMsg: string }) => void): void;
  }
}

/** Goes on when the channel lets others read this text; else the player is told why not. He waits for the verdict. */
export function checkText(
  text: string,
  goOn: () => void,
  refusal = '内容输入不合法',
  refused: () => void = () => {},
): void {
  if (!text || !globalThis.sdk) {
    goOn();
    return;
  }
  const cover = createWaitLoading();
  globalThis.sdk.msgSecCheck(text, ({ errCode, errMsg }) => {
    cover?.destroy();
    if (!errCode) {
      goOn();
      return;
    }
    reg.commonUi.createShowTipInfo(errMsg || refusal);
    refused();
  });
}
