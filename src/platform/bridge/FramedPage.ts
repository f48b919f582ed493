import { parseAddress } from '../../core/address';
import { complain } from '../../core/complain';
import type { Callback, Events } from './GameSDKInterface';
import { type Call, MessageHost } from './MessageHost';

/** The page of a channel that shows the game in a frame. Only its own origin is heard and told anything. */
export class FramedPage extends MessageHost {
  private readonly origin = originOf(document.querySelector<HTMLElement>('#page')?.dataset['parent'] ?? '');
  private isListening = false;

  override sdkInit(events: Events, done?: Callback): void {
    // Browsers drop what is meant for another page without a word, and old ones don't name this one.
    const around = location.ancestorOrigins?.[0];
    if (around && around !== this.origin) {
      complain(`nobody can log in: the game stands in a page of ${around}, VITE_FRAME_ORIGIN names "${this.origin}"`);
    }
    if (!this.isListening) window.addEventListener('message', message => this.hear(message));
    this.isListening = true;
    super.sdkInit(events, done);
  }

  protected send(call: Call): void {
    if (window.parent !== window && this.origin) window.parent.postMessage(call, this.origin);
  }

  private hear({ source, origin, data }: MessageEvent<{ action?: unknown; data?: unknown } | null>): void {
    if (source === window.parent && origin === this.origin && data?.action) this.receive(data.action, data.data);
  }
}

/** Some copy the whole address of that page, and messages name the origin alone. */
const originOf = (address: string) => parseAddress(address)?.origin ?? '';
