import '@fontsource/nunito/latin-900.css';
import { tables } from 'virtual:tables';
import { engine, host, type Node } from '../engine';
import { fetchFurther, openPage, WebAssets } from '../engine/pixi';
import { renew } from '../login/renewal';
import tokens from '../ui/tokens.json';
import { GameConfig } from './GameConfig';
import { GameControl } from './GameControl';

const LAUNCH_SCENE = 'startLoad';
const FIRST_SCENES = [LAUNCH_SCENE, 'register'];
/** They are mostly over before they could be drawn. */
const FLEETING = [LAUNCH_SCENE, 'loadScene'];
/** Who waits in them for longer than so many milliseconds sees them. Until then the last picture stays. */
const GLIMPSE = 700;

const texts = {
  ...tables,
  'protobuf/SorrelMsg': async () => {
    await fetchFurther('town');
    return (await import('../../assets/protobuf/SorrelMsg.proto?raw')).default;
  },
};

/** Runs the engine and its first scene. The splash moves on with what arrives, and ends once there is something to see. */
export async function start(splash: { step(): void; end(): void }): Promise<void> {
  const canvas = document.querySelector<HTMLCanvasElement>('#GameCanvas')!;
  const game = new GameControl();
  game.prevInit();
  const packages = { [GameConfig.splitSubScriptNameDefault]: () => game.loadFeatures() };
  const assets = new WebAssets({ texts, packages, failed: renew });
  // They arrive while the graphics card gets ready.
  for (const scene of FIRST_SCENES) assets.load(`scenes/${scene}`, 'prefab', splash.step);
  await openPage(canvas, { assets, fonts: tokens.fonts });
  let isHidden = true;
  drawWhatLasts(() => {
    if (!isHidden) return;
    isHidden = false;
    canvas.style.visibility = 'visible';
    splash.end();
  });
  await new Promise<void>(launched => engine.loadScene(LAUNCH_SCENE, launched));
  console.log(`Success to load scene: ${LAUNCH_SCENE}`);
  // Frames that nobody sees need not wait for the screen.
  while (isHidden) {
    engine.step(1 / engine.frameRate);
    await new Promise(done => setTimeout(done));
  }
}

function drawWhatLasts(drawn: () => void): void {
  const stage = host.renderer!;
  const draw = stage.draw.bind(stage);
  let last: Node | null = null;
  let begun = 0;
  stage.draw = (scene, changed) => {
    const now = performance.now();
    if (scene !== last) [last, begun] = [scene, now];
    const isFleeting = FLEETING.includes(scene.name) && now - begun < GLIMPSE;
    // Until the first scene is there, the splash says more than an empty one.
    if (!scene.name || isFleeting) return;
    draw(scene, changed);
    drawn();
  };
}
