import type { Page } from 'playwright-core';

/** Milliseconds without any file on its way after which a page has all that it wanted. */
const REST = 1200;

/** What comes to a page over the network. */
export class Line {
  /** So far. */
  bytes = 0;
  private open = 0;
  private last = Date.now();

  static async of(page: Page): Promise<Line> {
    const line = new Line();
    const network = await page.context().newCDPSession(page);
    const turn = (open: number) => {
      line.open += open;
      line.last = Date.now();
    };
    network.on('Network.requestWillBeSent', ({ redirectResponse }) => turn(redirectResponse ? 0 : 1));
    network.on('Network.loadingFailed', () => turn(-1));
    network.on('Network.loadingFinished', ({ encodedDataLength }) => {
      line.bytes += encodedDataLength;
      turn(-1);
    });
    await network.send('Network.enable');
    return line;
  }

  /** What was just asked of the page has its time to ask for files, too. */
  async rest(): Promise<void> {
    this.last = Date.now();
    while (this.open > 0 || Date.now() - this.last < REST) await new Promise(done => setTimeout(done, REST / 10));
  }
}
