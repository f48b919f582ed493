/**
 * Shows one prefab with sample data: /tools/gallery/?gallery/kit or /tools/gallery/?prefabs/Dialog, in another
 * state with ":state" behind it. Without a name it lists them all. Sample data stands beside the screens in *.sample.ts.
 */
import { prefabs } from 'virtual:prefabs';
import { reg } from '../../src/core/registry';
import { engine, type Prefab } from '../../src/engine';
import type { AssetKind, AssetTypes, Loaded } from '../../src/engine/assets';
import { openPage, WebAssets } from '../../src/engine/pixi';
import { missing } from '../../src/ui/bind';
import { color } from '../../src/ui/kit/look';
import tokens from '../../src/ui/tokens.json';
import { samplesOf } from './samples';
import { services } from './services';

declare global {
  interface Window {
    /** For the screenshots: what a screen looked for in vain, once it stands. */
    shown?: { missing: string[] };
  }
}

/** Knows how many pictures and other things are on their way. */
class CountedAssets extends WebAssets {
  underWay = 0;

  override load<K extends AssetKind>(path: string, kind: K, done: Loaded<AssetTypes[K]>): void {
    this.underWay += 1;
    super.load(path, kind, (error, asset) => {
      this.underWay -= 1;
      done(error, asset);
    });
  }
}

/** Until everything has been there for a dozen frames, in which a popup has come to rest, however busy the machine. */
async function settled(assets: CountedAssets): Promise<void> {
  for (let quiet = 0; quiet < 12; quiet = assets.underWay ? 0 : quiet + 1) {
    await new Promise(requestAnimationFrame);
    await new Promise(resolve => setTimeout(resolve, 100));
  }
}

const loaded = (path: string) =>
  new Promise<Prefab>((resolve, reject) => {
    engine.assets.load(path, 'prefab', (error, prefab) => (prefab ? resolve(prefab) : reject(error)));
  });

async function show(name: string, state = 'default'): Promise<void> {
  const canvas = document.querySelector<HTMLCanvasElement>('#GameCanvas');
  if (!canvas) return;
  const assets = new CountedAssets({ texts: {}, packages: {} });
  await openPage(canvas, { assets, fonts: tokens.fonts });
  Object.assign(reg, services());
  await new Promise<void>(resolve => engine.loadScene('gallery', resolve));
  const node = engine.instantiate(await loaded(name));
  (await samplesOf(name, node.name))[state]?.(node);
  reg.commonUi.addLayer(node);
  await settled(assets);
  window.shown = { missing: [...missing] };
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
