import { actions } from './actions';
import { arrange } from './arrange';
import type { AssetSource } from './assets';
import type { AudioBackend } from './audio';
import { report } from './errors';
import { Emitter } from './events';
import { frame } from './frame';
import type { Size, Vec2 } from './geometry';
import { host } from './host';
import { instantiate } from './instantiate';
import { bury, runStarts, runUpdates } from './life';
import { MemoryAssets } from './memory';
import { Node } from './node';
import type { Prefab } from './prefab';
import { scheduler } from './scheduler';
import { SilentAudio } from './silence';
import type { Gesture } from './touch';
import { touches } from './touches';
import { DESIGN, pixel, visibleSize } from './window';

/** After a pause the game goes on instead of leaping ahead. In seconds. */
const LONGEST_FRAME = 0.2;

interface LostScene {
  name: string;
  /** Asks for it anew, unless another one is wanted by now. */
  again(): void;
}

/**
 * The running tree and its frames. It knows no renderer: `step` runs a frame by hand, in Node as well. The page
 * calls `resize`, `touch`, `hide`, `show` and, `frameRate` times a second, `step`; what it draws and measures with
 * stands in host.ts.
 */
class Engine {
  /** Its first child is "Canvas", which carries the scene's component. */
  scene = stage('');
  /** From memory unless the page sets another. */
  assets: AssetSource = new MemoryAssets();
  /** Silent unless the page sets another. */
  audio: AudioBackend = new SilentAudio();
  /** Duration of the last frame in seconds. */
  deltaTime = 0;
  frameRate = 60;
  private window: Size = DESIGN;
  private readonly events = new Emitter();
  /** Counts scene changes, since only the latest wish is fulfilled. */
  private wishes = 0;

  /** Runs one frame; `dt` is the time since the last one in seconds. */
  step(dt: number): void {
    frame.count++;
    this.deltaTime = Math.min(dt, LONGEST_FRAME);
    this.events.emit('beforeUpdate');
    runStarts();
    runUpdates(this.deltaTime);
    scheduler.step(this.deltaTime);
    actions.step(this.deltaTime);
    for (const animation of frame.animated) animation.advance(this.deltaTime);
    touches.check();
    // Last steps may open the next screen, which must have started before it is drawn.
    do {
      runStarts();
      bury();
    } while (frame.starting.length);
    arrange();
    this.draw();
  }

  /** What the one finger does, at a world point: design units, from the window's lower left corner. */
  touch(type: Gesture, point: Vec2): void {
    // On a slow phone the finger is back before the next frame, and what it has closed must be gone.
    if (type === 'touchstart') bury();
    touches.handle(type, point, this.scene);
  }

  /** Where it touched last. */
  get finger(): Vec2 {
    return touches.last;
  }

  /** How far the mouse wheel turned to the right and down, and where the mouse is; both in design units. */
  turnWheel(way: Vec2, point: Vec2): void {
    touches.turnWheel(way, point, this.scene);
  }

  /** The window's size in pixels. */
  resize(width: number, height: number): void {
    const isSame = width === this.window.width && height === this.window.height;
    // A page that is just being folded away has no size.
    if (isSame || width <= 0 || height <= 0) return;
    this.window = { width, height };
    this.fit();
    pixel.size = this.visibleSize().width / width;
    this.events.emit('resize');
  }

  /** The page went to the background. No frames should run until `show`. */
  hide(): void {
    this.events.emit('hide');
  }

  show(): void {
    this.events.emit('show');
  }

  onBeforeUpdate(listener: () => void): void {
    this.events.on('beforeUpdate', listener);
  }

  onHide(listener: () => void): void {
    this.events.on('hide', listener);
  }

  onShow(listener: () => void): void {
    this.events.on('show', listener);
  }

  onResize(listener: () => void): void {
    this.events.on('resize', listener);
  }

  /** A scene did not load; the one before it goes on. */
  onSceneLost(listener: (lost: LostScene) => void): void {
    this.events.on('sceneLost', listener);
  }

  setFrameRate(framesPerSecond: number): void {
    this.frameRate = framesPerSecond;
  }

  /** An independent detached tree. */
  instantiate(source: Prefab | Node): Node {
    return instantiate(source);
  }

  /** `launched` is called after the load steps and before the start steps of the new scene. */
  loadScene(name: string, launched?: () => void): void {
    const wish = ++this.wishes;
    this.assets.load(`scenes/${name}`, 'prefab', (error, prefab) => {
      if (wish !== this.wishes) return;
      if (!prefab) {
        report(error);
        const again = () => {
          if (wish === this.wishes) this.loadScene(name, launched);
        };
        this.events.emit('sceneLost', { name, again } satisfies LostScene);
        return;
      }
      this.enter(name, prefab);
      launched?.();
    });
  }

  preloadScene(name: string, done: () => void): void {
    this.assets.load(`scenes/${name}`, 'prefab', error => {
      if (error) report(error);
      done();
    });
  }

  /** Runs the last steps of destroyed nodes now instead of at the end of the frame. */
  flushDestroyed(): void {
    bury();
  }

  /** In design units. */
  visibleSize(): Size {
    return visibleSize(this.window);
  }

  /** In pixels. */
  frameSize(): Size {
    return this.window;
  }

  /** Fits the design size to the window again. */
  fit(): void {
    const canvas = this.scene.children[0];
    if (!canvas) return;
    const { width, height } = this.visibleSize();
    canvas.resize(width, height);
    canvas.x = width / 2;
    canvas.y = height / 2;
  }

  /** The old scene's last steps all come before the first step of the new one, since both use the same keys. */
  private enter(name: string, prefab: Prefab): void {
    this.scene.destroy();
    bury();
    this.scene = stage(name);
    const canvas = instantiate(prefab);
    canvas.name = 'Canvas';
    canvas.active = false;
    this.scene.add(canvas);
    this.fit();
    canvas.active = true;
  }

  private draw(): void {
    const { changed } = frame;
    host.renderer?.draw(this.scene, changed);
    for (const node of changed) node.changes = 0;
    changed.length = 0;
  }
}

/** The root of a running tree, with its anchor in the window's lower left corner. */
function stage(name: string): Node {
  const root = new Node(name);
  root.live = true;
  return root;
}

export const engine = new Engine();
