/*
 * Connects the game to the host of instant games. A login copies the player's details from the
 * host and then waits for his signature, which is kept as the token; the login form for the
 * backend carries it, so `identify` has to finish first. Ads and sharing both run through `tell`,
 * which turns a promise into a tip and a yes or no for the base class.
 */
import { reg } from '../../core/registry';
import { BasePlatform, type LoginForm } from '../BasePlatform';
import { settings } from '../settings';

interface Video {
  loadAsync(): Promise<void>;
  showAsync(): Promise<void>;
}

declare global {
  /** The host of instant games. */
  var FBInstant:
    | {
        player: {
          getID(): string;
          getName(): string;
          getPhoto(): string;
          getSignedPlayerInfoAsync(payload: string): Promise<{ getSignature(): string }>;
        };
        getLocale(): string;
        getRewardedVideoAsync(placement: string): Promise<Video>;
        shareAsync(options: { intent: string; image?: string; text?: string; data: object }): Promise<void>;
        onPause(done: () => void): void;
      }
    | undefined;
}

/** Instant games: the host knows the player, and signs who he is. */
export class FBPlatform extends BasePlatform {
  protected pauseCallback: (() => void) | null = null;

  override initSdk(): void {
    this.sellNothing();
  }

  override login(...request: Parameters<BasePlatform['login']>): void {
    super.login(...request);
    // Both outcomes are handed to one `then`, so an error thrown inside `loginCB(true)` doesn't
    // lead to a second call with false.
    this.identify().then(
      () => this.loginCB(true),
      () => this.loginCB(false),
    );
  }

  private async identify(): Promise<void> {
    // Without a host the next line throws, which in an async method is a rejection, and so a
    // failed login.
    const host = globalThis.FBInstant!;
    const { player } = host;
    this.setUid(player.getID());
    // By it the backend knows his servers.
    this.setOpenid(player.getID());
    this.setName(player.getName());
    this.setHeadUrl(player.getPhoto());
    this.setCountry(host.getLocale());
    this.setToken((await player.getSignedPlayerInfoAsync('my_metadata')).getSignature());
  }

  /** The backend lets nobody in on his word alone, nor under another name than the host's. */
  override adaptCGILoginInfo(form: LoginForm): boolean {
    const userName = globalThis.FBInstant!.player.getID();
    // Changes the caller's own form, before the base class gets to see it.
    Object.assign(form, { platform: FBPlatform.PF_FB, userName, token: this.getToken() });
    return super.adaptCGILoginInfo(form);
  }

  override setShowAd(data: Parameters<BasePlatform['setShowAd']>[0]): void {
    super.setShowAd(data);
    this.tell(
      async () => {
        // A failure in any of the three steps, also a missing host, rejects and counts as not
        // watched.
        const video = await globalThis.FBInstant!.getRewardedVideoAsync(settings.videoPlacement);
        await video.loadAsync();
        await video.showAsync();
      },
      { true: '广告观看成功', false: '广告观看失败' },
      watched => this.showAdCB(watched),
    );
  }

  override share(): void {
    const { imgData: image, singleTitle: text } = this.shareData ?? {};
    const options = { intent: 'SHARE', image, text, data: { shareData: 'shareData' } };
    this.tell(
      async () => globalThis.FBInstant!.shareAsync(options),
      { true: '分享成功', false: '分享失败' },
      shared => this.shareCBFun(shared),
    );
  }

  setPauseCB(paused: () => void): void {
    this.pauseCallback = paused;
    globalThis.FBInstant?.onPause(paused);
  }

  private async tell(
    work: () => Promise<void>,
    tips: Record<'true' | 'false', string>,
    answer: (isDone: boolean) => void,
  ): Promise<void> {
    // The reason of a rejection is dropped; callers learn only that it didn't work.
    const isDone = await work().then(
      () => true,
      () => false,
    );
    // The boolean as a text, "true" or "false", is the key of its tip.
    reg.commonUi.createShowTipInfo(tips[`${isDone}`]);
    answer(isDone);
  }
}
