/** The script of the channels' pages: the settings of the deployment tell which main script they run. */
import './older';
import { retry } from '../../core/retry';
import { readParams } from './params';
import { splash } from './splash';

interface PageSettings {
  /** Address of the main script. */
  main?: string;
  logo?: string;
  loading?: string;
  bg?: string;
}

declare global {
  /** From the settings script: the default, and one entry for each application key. */
  var globalInitSettings: Record<string, PageSettings> | undefined;
}

const params = readParams();
globalThis.pageParams = params;
globalThis.getGamePageVars = () => params;

const scheme = [true, '1'].includes(params.isSSL ?? false) ? 'https' : 'http';
const host = params.settingServer || params.server || document.querySelector<HTMLElement>('#page')?.dataset.settings;
await retry(() => run(`${scheme}://${host}/quarrowSettings.php`), splash.offerReload);
const main = choose(globalThis.globalInitSettings);
if (main && isOwn(main)) document.body.append(document.querySelector<HTMLTemplateElement>('#ahead')!.content);
// Settings don't know the build, by which the page has asked for this script.
const build = main && isOwn(main) ? new URL(import.meta.url).search : '';
if (main) await retry(() => run(main + build, 'module'), splash.offerReload);

/** Takes over the pictures of the page's application key, and gives the address of its main script. */
function choose(settings: Record<string, PageSettings> = {}): string | undefined {
  const key = String(params.appkey ?? '');
  const own: PageSettings = key && Object.hasOwn(settings, key) ? settings[key]! : {};
  for (const picture of ['logo', 'loading', 'bg'] as const) if (own[picture]) params[picture] = own[picture];
  return own.main || settings.default?.main;
}

/** Then the page knows what it will want next. */
function isOwn(main: string): boolean {
  const folder = (address: string) => new URL('.', new URL(address, location.href)).href;
  return folder(main) === folder(location.href);
}

function run(address: string, type = 'text/javascript'): Promise<void> {
  const script = Object.assign(document.createElement('script'), { src: address, type });
  const loaded = new Promise<void>((resolve, reject) => {
    script.onload = () => resolve();
    script.onerror = () => reject(new Error(`${address} does not load`));
  });
  document.head.append(script);
  return loaded.finally(() => script.remove());
}
