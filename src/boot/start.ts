import '@fontsource/nunito/latin-900.css';
import { tables } from 'virtual:tables';
import { engine } from '../engine';
import { openPage, WebAssets } from '../engine/pixi';
import tokens from '../ui/tokens.json';
import { GameConfig } from './GameConfig';
import { GameControl } from './GameControl';

const LAUNCH_SCENE = 'startLoad';
const FIRST_SCENES = [LAUNCH_SCENE, 'register'];

const texts = {
  ...tables,
  'protobuf/SorrelMsg': async () => (await import('../../assets/protobuf/SorrelMsg.proto?raw')).default,
};

/** Runs the engine and its first scene. The splash moves on with what arrives, and ends once the scene stands. */
export async function start(splash: { step(): void; end(): void }): Promise<void> {
  const canvas = document.querySelector<HTMLCanvasElement>('#GameCanvas')!;
  const game = new GameControl();
  game.prevInit();
  const packages = { [GameConfig.splitSubScriptNameDefault]: () => game.loadFeatures() };
  const assets = new WebAssets({ texts, packages });
  // They arrive while the graphics card gets ready.
  for (const scene of FIRST_SCENES) assets.load(`scenes/${scene}`, 'prefab', splash.step);
  await openPage(canvas, { assets, fonts: tokens.fonts });
  engine.loadScene(LAUNCH_SCENE, () => {
    canvas.style.visibility = 'visible';
    console.log(`Success to load scene: ${LAUNCH_SCENE}`);
    splash.end();
  });
}
