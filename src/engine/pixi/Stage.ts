import { Container, WebGLRenderer } from 'pixi.js';
import { engine } from '../engine';
import { Change } from '../frame';
import type { Renderer } from '../host';
import type { Node } from '../node';
import { sharpen } from './lettering';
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
  }

  static async open(canvas: HTMLCanvasElement): Promise<Stage> {
    const renderer = new WebGLRenderer<HTMLCanvasElement>();
    await renderer.init({ canvas, autoDensity: true, manageImports: false });
    renderer.limits.maxBatchableTextures = BATCH;
    return new Stage(renderer);
  }

  draw(scene: Node, changed: readonly Node[]): void {
    if (scene !== this.scene) this.enter(scene);
    for (const node of changed) {
      if (node.view) node.view.sync(node.changes);
      // Hidden nodes get their view when they are first shown.
      else if (node.active) node.parent?.view?.sync(Change.Children);
    }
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
    this.renderer.resize(width, height, window.devicePixelRatio);
    this.root.position.set(0, height);
    this.root.scale.set(scale);
    sharpen(scale * window.devicePixelRatio);
    if (this.scene) redraw(this.scene);
    this.isStale = true;
  }
}

/** Letters are painted for one size of the screen. */
function redraw(node: Node): void {
  node.redraw();
  node.children.forEach(redraw);
}
