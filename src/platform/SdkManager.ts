import { reg } from '../core/registry';
import { BasePlatform } from './BasePlatform';
import { QVPlatform } from './QVPlatform';

/** Chooses the channel's adapter when the page starts. */
export class SdkManager {
  init(): void {
    globalThis.sdkData = BasePlatform;
    const platform = new QVPlatform();
    reg.config.isH5Login = true;
    globalThis.sdk = platform;
    platform.setSdkPlatformName(reg.pageVars.getPageVarAsString(reg.pageVars.PV_PF));
    platform.init();
  }
}
