import type { bridges } from './bridges.ts';

/** The pages under which the game is published, by file name. They differ only in what stands here. */
export interface Channel {
  pf: 'corvel' | 'morrow' | 'tessel';
  /** Role of the backend; the settings VITE_HOST_LIVE and so on name the hosts. */
  host: Host;
  /** Purchases are granted for the asking. */
  isGmRecharge?: boolean;
  isLog?: boolean;
  /** The script between the game and the channel's app, in the folder sdk. */
  bridge?: keyof typeof bridges;
  /** Runs in a frame of the channel's own page, whose origin is the setting VITE_FRAME_ORIGIN. */
  isFramed?: boolean;
  /** Where the page asks for its main script; without it the page runs its own. */
  settingsHost?: Host;
}

export type Host = 'live' | 'test1' | 'test2' | 'test3' | 'test4';

const android = 'GamePlatformSDK_Corvel_AndroidH5_190806_1411';
const androidShell = 'GamePlatformSDK_Corvel_AndroidNative_190806_1411';
const shell = { pf: 'corvel', host: 'test1', settingsHost: 'test1', isLog: false } as const;

export const channels: Record<string, Channel> = {
  index_android: { pf: 'corvel', host: 'live', settingsHost: 'live', isLog: false, bridge: android },
  index_android_dx: { ...shell, bridge: androidShell },
  index_ios: { ...shell, bridge: 'GamePlatformSDK_Corvel_iOSH5_190806_1411' },
  index_ios_dx: { ...shell, bridge: 'GamePlatformSDK_Corvel_iOSNative_190806_1411' },
  index_android_morrow: {
    pf: 'morrow',
    host: 'test3',
    settingsHost: 'test1',
    isLog: false,
    bridge: 'GamePlatformSDK_Morrow_AndroidNative_200220_1105',
  },

  // For tests
  index_android_test: { pf: 'corvel', host: 'test2', settingsHost: 'test2', isLog: false, bridge: android },
  index_android_dx_test: {
    pf: 'corvel',
    host: 'test2',
    settingsHost: 'test2',
    isGmRecharge: true,
    bridge: androidShell,
  },
  index_h5_test: {
    pf: 'corvel',
    host: 'test2',
    isLog: true,
    bridge: 'GamePlatformSDK_Corvel_H5_190806_1411',
    isFramed: true,
  },
  index_test: { pf: 'tessel', host: 'test4', isLog: true },
};
