declare global {
  /** How far the bar has crept, in per cent. */
  var _loadIndex: number;
  var _loopUpdateId: ReturnType<typeof setInterval> | undefined;
}

const STEP_TIME = 300;

const element = (id: string) => document.getElementById(id);

/** The black layer that covers the page until the first scene runs. */
export const splash = {
  /** The bar creeps on by itself, so that the player sees that the page lives. */
  start(): void {
    globalThis._loadIndex = 1;
    globalThis._loopUpdateId = setInterval(splash.step, STEP_TIME);
    element('text')!.textContent = '正在打开小镇……';
    element('preText')!.textContent = '0%';
  },

  step(): void {
    globalThis._loadIndex = Math.min(99, globalThis._loadIndex + (globalThis._loadIndex + 2 > 90 ? 3 : 2));
    element('bar')!.style.width = `${globalThis._loadIndex.toFixed(2)}%`;
    element('preText')!.textContent = `${globalThis._loadIndex}%`;
  },

  /** The result takes the offer back. */
  offerReload(): () => void {
    const { style } = element('reload')!;
    style.animation = 'none';
    return () => style.removeProperty('animation');
  },

  /** Without a graphics card that the page may use there is nothing to wait for. */
  fail(): void {
    clearInterval(globalThis._loopUpdateId);
    element('text')!.textContent = '这个浏览器画不出小镇，请更新它或换一个打开';
    for (const id of ['preText', 'track']) element(id)!.hidden = true;
  },

  end(): void {
    clearInterval(globalThis._loopUpdateId);
    globalThis._loopUpdateId = undefined;
    element('splash')!.hidden = true;
  },
};
