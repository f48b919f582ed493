import { reg } from '../core/registry';
import { BasePlatform } from './BasePlatform';
import { QVPlatform } from './QVPlatform';

type Adapter = new () => BasePlatform;

/** By the `pf` of a channel's pages. Only those pages fetch its adapter. */
const adapters: Record<string, () => Promise<Adapter>> = {
  [BasePlatform.PF_FB]: async () => (await import('./channels/FBPlatform')).FBPlatform,
  [BasePlatform.PF_WECHAT]: async () => (await import('./channels/WeChatPlatform')).WeChatPlatform,
  [BasePlatform.PF_NAME_TESSEL]: async () => (await import('./channels/TesselPlatform')).TesselPlatform,
  [BasePlatform.PF_CORVEL]: async () => (await import('./channels/CorvelPlatform')).CorvelPlatform,
  [BasePlatform.PF_MORROW]: async () => (await import('./channels/MorrowPlatform')).MorrowPlatform,
};

/** Channels without a page. */
const unused: Record<string, () => Promise<Adapter>> = {
  QQKJPlatform: async () => (await import('./channels/QQKJPlatform')).WBPlatform,
  QVAppPlatform: async () => (await import('./channels/QVAppPlatform')).QVAppPlatform,
  QVWXPlatform: async () => (await import('./channels/QVWXPlatform')).QVWXPlatform,
  TesselMiniGamePlatform: async () => (await import('./channels/TesselMiniGamePlatform')).TesselMiniGamePlatform,
};

/** Chooses the channel's adapter when the page starts. The host of instant games shows itself by its object. */
export class SdkManager {
  async init(): Promise<void> {
    const pf = reg.pageVars.getPageVarAsString(reg.pageVars.PV_PF);
    const channel = globalThis.FBInstant ? BasePlatform.PF_FB : pf;
    const adapter = Object.hasOwn(adapters, channel) ? await adapters[channel]!() : null;
    await fetchLostBridge();
    if (!adapter) reg.config.isH5Login = true;
    start(adapter ?? QVPlatform, pf);
  }

  async use(name: string): Promise<void> {
    start(await unused[name]!(), name);
  }
}

/** A page goes on without a script that was lost on the way, and then nobody could log in. */
async function fetchLostBridge(): Promise<void> {
  const script = globalThis.document?.querySelector<HTMLScriptElement>('script[src^="sdk/"]');
  if (script?.src && !globalThis.GameSDKInterface) await import(/* @vite-ignore */ script.src);
}

function start(Adapter: Adapter, name: string): void {
  globalThis.sdkData = BasePlatform;
  const platform = new Adapter();
  globalThis.sdk = platform;
  platform.setSdkPlatformName(name);
  platform.init();
}
