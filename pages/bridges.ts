/**
 * The scripts between the game and the channels' hosts, by the names under which the pages ask for them: the folder
 * sdk holds them. Each speaks to one kind of host.
 */
export interface Bridge {
  transport: 'AndroidNative' | 'AndroidWebView' | 'FramedPage' | 'IosNative' | 'IosWebView';
  /** The host knows whether a role enters or has just been created. */
  withType: boolean;
}

export const bridges = {
  GamePlatformSDK_Morrow_AndroidNative_200220_1105: { transport: 'AndroidNative', withType: true },
  GamePlatformSDK_Corvel_AndroidNative_190806_1411: { transport: 'AndroidNative', withType: true },
  GamePlatformSDK_Corvel_AndroidH5_190806_1411: { transport: 'AndroidWebView', withType: true },
  GamePlatformSDK_Corvel_H5_190806_1411: { transport: 'FramedPage', withType: true },
  GamePlatformSDK_Corvel_iOSH5_190806_1411: { transport: 'IosWebView', withType: true },
  GamePlatformSDK_Corvel_iOSNative_190806_1411: { transport: 'IosNative', withType: true },

  // For older hosts
  GamePlatformSDK_Corvel_AndroidNative_190704_1425: { transport: 'AndroidNative', withType: false },
  GamePlatformSDK_Corvel_AndroidH5_190702_1133: { transport: 'AndroidWebView', withType: false },
  GamePlatformSDK_Corvel_H5_190717_0938: { transport: 'FramedPage', withType: false },
  GamePlatformSDK_Corvel_iOSH5_190702_1133: { transport: 'IosWebView', withType: false },
  GamePlatformSDK_Corvel_iOSNative_190702_1133: { transport: 'IosNative', withType: false },
} satisfies Record<string, Bridge>;
