import '@fontsource/nunito/latin-900.css';
import { tables } from 'virtual:tables';
import { engine, host } from '../engine';
import { openPage, WebAssets } from '../engine/pixi';
import tokens from '../ui/tokens.json';
import { GameConfig } from './GameConfig';
import { GameControl } from './GameControl';

const LAUNCH_SCENE = 'startLoad';
const FIRST_SCENES = [LAUNCH_SCENE, 'register'];
/** The launch scene is mostly over before it could be drawn. Who waits longer than so many milliseconds sees it. */
const GLIMPSE = 300;

const texts = {
  ...tables,
  'protobuf/SorrelMsg': async () => (await import('../../assets/protobuf/SorrelMsg.proto?raw')).default,
};

/** Runs the engine and its first scene. The splash moves on with what arrives, and ends once there is something to see. */
export async function start(splash: { step(): void; end(): void }): Promise<void> {
  const canvas = document.querySelector<HTMLCanvasElement>('#GameCanvas')!;
  const game = new GameControl();
  game.prevInit();
  const packages = { [GameConfig.splitSubScriptNameDefault]: () => game.loadFeatures() };
  const assets = new WebAssets({ texts, packages });
  // They arrive while the graphics card gets ready.
  for (const scene of FIRST_SCENES) assets.load(`scenes/${scene}`, 'prefab', splash.step);
  await openPage(canvas, { assets, fonts: tokens.fonts });
  const stage = host.renderer!;
  const isHidden = () => host.renderer !== stage;
  let glimpseEnds = Infinity;
  host.renderer = {
    draw(scene, changed) {
      const isFleeting = !scene.name || scene.name === LAUNCH_SCENE;
      if (isFleeting && performance.now() < glimpseEnds) return;
      host.renderer = stage;
      stage.draw(scene, changed);
      canvas.style.visibility = 'visible';
      splash.end();
    },
  };
  await new Promise<void>(launched => engine.loadScene(LAUNCH_SCENE, launched));
  console.log(`Success to load scene: ${LAUNCH_SCENE}`);
  glimpseEnds = performance.now() + GLIMPSE;
  // Frames that nobody sees need not wait for the screen.
  while (isHidden()) {
    engine.step(1 / engine.frameRate);
    await new Promise(done => setTimeout(done));
  }
}
