import type { Frame, Page } from 'playwright-core';
import type { systemGoToId } from '../../src/core/enums/home';
import type { Registry } from '../../src/core/registry';
import type { Node } from '../../src/engine';

declare global {
  /** The game's services, as its page offers them. */
  var reg: Registry | undefined;
}

/** The page draws more often than the game moves. On a busy machine both are slow. */
const frame = async () => {
  for (let drawn = 0; drawn < 3; drawn++) await new Promise(requestAnimationFrame);
};

/** Plays the game as a finger does. The page shows a single canvas, so things are found by their nodes or their texts. */
export class Hand {
  /** What went wrong on the page. */
  readonly errors: string[] = [];
  /** Where the game runs: on the page, or in a frame that covers it. */
  game: Page | Frame;

  constructor(readonly page: Page) {
    this.game = page;
    page.on('pageerror', error => this.errors.push(error.message));
    page.on('console', message => message.type() === 'error' && this.errors.push(message.text()));
  }

  /**
   * Waits until it is on the screen and stands still, since popups spring open, and touches its middle: once, or as an
   * impatient finger does.
   */
  async tap(name: string, times = 1): Promise<void> {
    const { mouse } = this.page;
    let place = await this.see(name);
    for (let last = null; place !== last; place = await this.see(name)) {
      last = place;
      await this.game.evaluate(frame);
    }
    const [x = 0, y = 0] = place.split(' ').map(Number);
    await mouse.move(x, y);
    for (let done = 0; done < times; done++) {
      await mouse.down();
      await mouse.up();
    }
  }

  async type(box: string, text: string): Promise<void> {
    await this.tap(box);
    const field = this.game.locator('body > input, body > textarea');
    await field.fill(text);
    await field.blur();
  }

  /** An account that nobody has used yet begins anew. */
  async logIn(account: string): Promise<void> {
    await this.type('un_eb', account);
    await this.tap('loginBut');
  }

  /** Where a way of the game leads. */
  async go(place: keyof typeof systemGoToId): Promise<void> {
    await this.page.evaluate(place => void reg!.fun.goToLayById(reg!.enum.systemGoToId[place]), place);
  }

  /** Keeps the name that is proposed unless he has another. A touch that comes at once is ignored. */
  async nameHimself(name?: string): Promise<void> {
    await this.see('createNameBut');
    if (name) await this.type('un_eb', name);
    await this.page.waitForTimeout(1500);
    await this.tap('createNameBut');
  }

  /** Waits until it is on the screen, and says where: "x y". */
  async see(name: string): Promise<string> {
    const place = await this.game.waitForFunction(placeOf, name);
    return (await place.jsonValue()) as string;
  }

  /** Whether it is there already. */
  async sees(name: string): Promise<boolean> {
    return (await this.game.evaluate(placeOf, name)) !== null;
  }

  /** Touches where a newcomer is shown to, if he is. */
  async follow(): Promise<boolean> {
    const [x, y] = (await this.game.evaluate(placeOfGuide))?.split(' ').map(Number) ?? [];
    if (x === undefined || y === undefined) return false;
    await this.page.mouse.click(x, y);
    return true;
  }

  /** All that can be read on the screen. */
  read(): Promise<string> {
    return this.game.evaluate(() => {
      const texts: unknown[] = [];
      const nodes = [globalThis.reg?.commonUi.getRunningCanvas()];
      for (const node of nodes) {
        if (!node?.activeInTree) continue;
        for (const type of ['Label', 'RichText']) texts.push((node.get(type) as { text?: unknown } | null)?.text);
        nodes.push(...node.children);
      }
      return texts.filter(Boolean).join('\n');
    });
  }
}

/**
 * Runs on the page. The topmost one of that name or text, in the page's pixels; null while there is none. Of many alike
 * "modelNode1 > claimBut" is the one in the first row.
 */
function placeOf(name: string): string | null {
  const canvas = globalThis.reg?.commonUi?.getRunningCanvas();
  const layers = globalThis.reg?.commonUi?.getGameRootNode()?.children ?? [];
  // What has just opened or closed takes a tap at the place of the last one for the second half of a double tap.
  // The result of a fight carries its own.
  const spots = layers.flatMap(node => (node.active ? [node, ...node.children] : []));
  if (spots.some(({ name }) => name === 'spareSpot')) return null;
  const isMeant = (node: Node, wanted: string) =>
    node.name === wanted ||
    ['Label', 'RichText'].some(type => (node.get(type) as { text?: unknown } | null)?.text === wanted);
  const topmost = (node: Node | null | undefined, wanted: string): Node | null => {
    if (!node?.activeInTree) return null;
    for (const child of [...node.children].reverse()) {
      const found = topmost(child, wanted);
      if (found) return found;
    }
    return isMeant(node, wanted) ? node : null;
  };
  const found = name.split(' > ').reduce<Node | null | undefined>(topmost, canvas);
  if (!found) return null;
  const { x, y } = found.worldPosition;
  const scale = innerWidth / canvas!.width;
  return `${Math.round(x * scale)} ${Math.round(innerHeight - y * scale)}`;
}

/** Runs on the page: where the finger points, or anywhere while somebody talks. */
function placeOfGuide(): string | null {
  const overlay = globalThis.reg?.ui?.ngLay?.node;
  if (!overlay?.activeInTree) return null;
  const finger = overlay.child('fingerLay')!;
  const { x, y } = (finger.active ? finger : overlay).worldPosition;
  const scale = innerWidth / reg!.commonUi.getRunningCanvas()!.width;
  return `${Math.round(x * scale)} ${Math.round(innerHeight - y * scale)}`;
}
