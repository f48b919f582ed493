/**
 * Shows one prefab with sample data: /tools/gallery/?gallery/kit or /tools/gallery/?prefabs/Dialog, in another
 * state with ":state" behind it. Without a name it lists them all. Sample data stands beside the screens in *.sample.ts.
 */
import { prefabs } from 'virtual:prefabs';
import { reg } from '../../src/core/registry';
import { engine, Node, type Prefab } from '../../src/engine';
import type { AssetKind, AssetTypes, Loaded } from '../../src/engine/assets';
import { openPage, WebAssets } from '../../src/engine/pixi';
import { HOSTS } from '../../src/home/frame/Frame';
import { bindUnder, missing } from '../../src/ui/bind';
import { holdKeys } from '../../src/ui/common/keys';
import { color } from '../../src/ui/kit/look';
import tokens from '../../src/ui/tokens.json';
import { type Crowded, findCrowded, frame } from './crowding';
import { showLongTexts } from './longTexts';
import { samplesOf, statesOf } from './samples';
import { services } from './services';

declare global {
  interface Window {
    /** For the screenshots, which take one page for many screens: answers what the screen looked for in vain. */
    show(name: string): Promise<string[]>;
    /** Makes the texts on the screen long, and answers which of them then leave their room. */
    crowd(): Promise<Crowded[]>;
  }
}

/** Knows how many pictures and other things are on their way. */
class CountedAssets extends WebAssets {
  underWay = 0;
  /** Each is named once, and not again by the next screen: it is asked for a while longer. */
  private readonly lost = new Set<string>();

  override load<K extends AssetKind>(path: string, kind: K, done: Loaded<AssetTypes[K]>): void {
    this.underWay += 1;
    super.load(path, kind, (error, asset) => {
      this.underWay -= 1;
      if (error && kind === 'frame' && !this.lost.has(path)) {
        this.lost.add(path);
        missing.add(`the picture ${path}`);
      }
      done(error, asset);
    });
  }
}

/** Until everything has been there for more than a second, in which a popup has come to rest, however busy the machine. */
async function settled(assets: CountedAssets): Promise<void> {
  for (let quiet = 0; quiet < 8; quiet = assets.underWay ? 0 : quiet + 1) {
    await new Promise(requestAnimationFrame);
    await new Promise(resolve => setTimeout(resolve, 150));
  }
}

const loaded = (path: string) =>
  new Promise<Prefab>((resolve, reject) => {
    engine.assets.load(path, 'prefab', (error, prefab) => (prefab ? resolve(prefab) : reject(error)));
  });

/** As the engine does with the scene that it plays. */
function fillWindow(node: Node): void {
  const { width, height } = engine.visibleSize();
  node.resize(width, height);
}

/** What the tabs at the bottom show lies between curtains in a wide window. */
function openTab(node: Node): void {
  const host = bindUnder(reg.commonUi.getGameRootNode()!, 'tabLay', Node);
  host.active = true;
  holdKeys(node);
  host.add(node);
}

/** Frames a second. */
const SLOW = 8;

const assets = new CountedAssets({ texts: {}, packages: {} });
let page: Promise<void> | null = null;

window.show = async fullName => {
  const [name = '', state = 'default'] = fullName.split(':');
  page ??= openPage(document.querySelector<HTMLCanvasElement>('#GameCanvas')!, { assets, fonts: tokens.fonts });
  await page;
  // Drawn by software, each frame is dear.
  engine.setFrameRate(SLOW);
  missing.clear();
  showLongTexts(false);
  frame([]);
  Object.assign(reg, services(), { ui: {} });
  // The town before it may have begun to guide, and screens look otherwise meanwhile.
  reg.ngm.clearData();
  await new Promise<void>(resolve => engine.loadScene('gallery', resolve));
  const node = engine.instantiate(await loaded(name));
  if (name.startsWith('scenes/')) fillWindow(node);
  (await samplesOf(name, node.name))[state]?.(node);
  if (HOSTS.some(host => name === `prefabs/${host}`)) openTab(node);
  else reg.commonUi.addLayer(node);
  await settled(assets);
  return [...missing];
};

window.crowd = async () => {
  const key = ({ where, what }: Crowded) => `${where} ${what}`;
  const before = new Set(findCrowded().map(key));
  showLongTexts(true);
  await settled(assets);
  const list = findCrowded().filter(crowded => !before.has(key(crowded)));
  frame(list);
  return list;
};

/** Under their names as `show` takes them. */
async function list(): Promise<void> {
  const states = await Promise.all(
    Object.entries(prefabs).map(async ([path, load]) =>
      (await statesOf(path, (await load()).default.spec.props.name)).map(state =>
        state === 'default' ? path : `${path}:${state}`,
      ),
    ),
  );
  document.body.style.overflow = 'auto';
  document.body.style.background = color.background.page;
  document.body.innerHTML = states
    .flat()
    .map(name => `<p><a href="?${name}">${name}</a></p>`)
    .join('');
}

const wanted = decodeURIComponent(location.search.slice(1));
if (wanted) window.show(wanted);
else list();
