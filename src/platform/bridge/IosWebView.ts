import { type Call, MessageHost } from './MessageHost';

declare global {
  interface Window {
    webkit?: { messageHandlers?: { iOS?: { postMessage(call: Call): void } } };
  }
}

/** An iOS app that shows the game in a web view. */
export class IosWebView extends MessageHost {
  protected send(call: Call): void {
    window.webkit?.messageHandlers?.iOS?.postMessage(call);
  }
}
