import { Container, DOMAdapter, Sprite, Texture, type TextureSource, WebGLRenderer } from 'pixi.js';
import { engine } from '../engine';
import { Change } from '../frame';
import type { Renderer } from '../host';
import type { Node } from '../node';
import { CARD, pageScale } from './early';
import { sharpen } from './lettering';
import { paintSheets } from './sheets';
import { View } from './View';

/** Textures in one call. Every pixel asks which of them is its own, which costs more than further calls. */
const BATCH = 4;

/** Mirrors the tree into PixiJS, which draws it. Only what has changed is looked at. */
export class Stage implements Renderer {
  private readonly root = new Container({ isRenderGroup: true });
  private scene: Node | null = null;
  private isStale = true;

  private constructor(private readonly renderer: WebGLRenderer) {
    this.fit();
    engine.onResize(() => this.fit());
    // Phones take the card away from pages in the background, and give it back with an empty canvas.
    renderer.canvas.addEventListener('webglcontextrestored', () => {
      this.isStale = true;
    });
  }

  static async open(canvas: HTMLCanvasElement): Promise<Stage> {
    const renderer = new WebGLRenderer<HTMLCanvasElement>();
    const context = canvas.getContext('webgl2', CARD) as WebGL2RenderingContext | null;
    // Whoever looked away while the page was loading may have lost it already.
    if (context?.isContextLost()) {
      await new Promise(back => canvas.addEventListener('webglcontextrestored', back, { once: true }));
    }
    if (context) takeAtOnce(context);
    const adapter = DOMAdapter.get();
    // PixiJS would open the card a second time, only to ask what it can do.
    if (context) DOMAdapter.set({ ...adapter, createCanvas: () => ({ getContext: () => context }) as never });
    // In its final size from the beginning: each change of it waits for the card.
    const size = { ...engine.frameSize(), resolution: window.devicePixelRatio };
    await renderer.init({ canvas, ...size, manageImports: false });
    DOMAdapter.set(adapter);
    card = renderer;
    renderer.limits.maxBatchableTextures = BATCH;
    // The card gets its program ready at the first picture, and has the time for it now.
    renderer.render(new Sprite(Texture.WHITE));
    return new Stage(renderer);
  }

  draw(scene: Node, changed: readonly Node[]): void {
    // A window that moves to a sharper screen stays as large as it was, and no event tells of it.
    if (this.renderer.resolution !== window.devicePixelRatio) this.fit();
    if (scene !== this.scene) this.enter(scene);
    for (const node of changed) {
      if (node.view) node.view.sync(node.changes);
      // Hidden nodes get their view when they are first shown.
      else if (node.active) node.parent?.view?.sync(Change.Children);
    }
    paintSheets();
    if (changed.length || this.isStale) this.renderer.render(this.root);
    this.isStale = false;
  }

  private enter(scene: Node): void {
    this.scene = scene;
    this.root.removeChildren();
    this.root.addChild(View.of(scene).display);
    this.isStale = true;
  }

  /** The canvas fills the window; y points up from its lower edge. */
  private fit(): void {
    const { width, height } = engine.frameSize();
    const scale = width / engine.visibleSize().width;
    const { canvas } = this.renderer;
    this.renderer.resize(width, height, window.devicePixelRatio);
    // PixiJS would leave it as it was where only the page's zoom has changed: the window still has as many pixels.
    const sharpness = window.devicePixelRatio * pageScale();
    canvas.style.width = `${canvas.width / sharpness}px`;
    canvas.style.height = `${canvas.height / sharpness}px`;
    this.root.position.set(0, height);
    this.root.scale.set(scale);
    sharpen(scale * window.devicePixelRatio);
    if (this.scene) redraw(this.scene);
    this.isStale = true;
  }
}

let card: WebGLRenderer | null = null;

/** Sends a picture to the card when it has come, and not when it is first drawn, together with many others. */
export const send = (picture: TextureSource) => card?.texture.initSource(picture);

/** The card takes a picture in while the next one is being sent. It would wait for the last one otherwise. */
function takeAtOnce(context: WebGL2RenderingContext): void {
  const give = context.texImage2D as (...picture: unknown[]) => void;
  context.texImage2D = (...picture: unknown[]) => {
    give.apply(context, picture);
    context.flush();
  };
}

/** Letters are painted for one size of the screen. */
function redraw(node: Node): void {
  node.redraw();
  node.children.forEach(redraw);
}
