/**
 * Shows one prefab with sample data: /tools/gallery/?gallery/kit or /tools/gallery/?prefabs/Dialog, in another
 * state with ":state" behind it. Without a name it lists them all. Sample data stands beside the screens in *.sample.ts.
 */
import { prefabs } from 'virtual:prefabs';
import { reg } from '../../src/core/registry';
import { engine, type Node, type Prefab } from '../../src/engine';
import { openPage, WebAssets } from '../../src/engine/pixi';
import { missing } from '../../src/ui/bind';
import { color } from '../../src/ui/kit/look';
import tokens from '../../src/ui/tokens.json';
import { services } from './services';

/** Prepares a screen before it opens, as its opener would. */
type Sample = (node: Node) => void;

declare global {
  interface Window {
    /** For the screenshots: what a screen looked for in vain, once it stands. */
    shown?: { missing: string[] };
  }
}

const samples = import.meta.glob<Record<string, Sample>>(['/src/**/*.sample.ts', './*.sample.ts']);

/** Its file bears the name of the prefab, or that of the screen; other states than the default are exported by name. */
async function sampleOf(path: string, screen: string, state = 'default'): Promise<Sample | null> {
  const names = [path.split('/').at(-1), screen].map(name => `/${name}.sample.ts`);
  const found = Object.keys(samples).find(file => names.some(name => file.endsWith(name)));
  return found ? ((await samples[found]?.())?.[state] ?? null) : null;
}

const loaded = (path: string) =>
  new Promise<Prefab>((resolve, reject) => {
    engine.assets.load(path, 'prefab', (error, prefab) => (prefab ? resolve(prefab) : reject(error)));
  });

async function show(name: string, state?: string): Promise<void> {
  const canvas = document.querySelector<HTMLCanvasElement>('#GameCanvas');
  if (!canvas) return;
  await openPage(canvas, { assets: new WebAssets({ texts: {}, packages: {} }), fonts: tokens.fonts });
  Object.assign(reg, services());
  await new Promise<void>(resolve => engine.loadScene('gallery', resolve));
  const node = engine.instantiate(await loaded(name));
  (await sampleOf(name, node.name, state))?.(node);
  reg.commonUi.addLayer(node);
  setTimeout(() => {
    window.shown = { missing: [...missing] };
  }, 1200);
}

function list(): void {
  document.body.style.overflow = 'auto';
  document.body.style.background = color.background.page;
  document.body.innerHTML = Object.keys(prefabs)
    .map(name => `<p><a href="?${name}">${name}</a></p>`)
    .join('');
}

const [name, state] = decodeURIComponent(location.search.slice(1)).split(':');
if (name) show(name, state);
else list();
