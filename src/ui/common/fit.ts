import { engine, type Size, type Vec2 } from '../../engine';

/** Taller screens of that host have a notch at the top and a bar at the bottom. */
const TALL = 1.8;
const TOP_HEIGHT = 72;
const BOTTOM_HEIGHT = 24;

/** Fits the stage to the window again; cheap when nothing has changed. */
export function fitWidthHeightReset(): void {
  engine.fit();
}

export function isAdaptFullScreen(): boolean {
  return globalThis.sdk?.getSdkPlatformName() === 'wechat';
}

function hasInsets(): boolean {
  const { width, height } = engine.visibleSize();
  return isAdaptFullScreen() && height / width > TALL;
}

export function getTopHeight(): number {
  return hasInsets() ? TOP_HEIGHT : 0;
}

export function getBottomHeight(): number {
  return hasInsets() ? BOTTOM_HEIGHT : 0;
}

/** The part of the window that is free of notches and bars, in design units. */
export function getGameWinSize(): Size {
  const { width, height } = engine.visibleSize();
  return { width, height: height - getTopHeight() - getBottomHeight() };
}

/** From a point on the screen to the place in the root layer, whose origin is the middle of that part. */
export function rootPosition(point: Vec2): Vec2 {
  const { width, height } = getGameWinSize();
  return { x: Math.floor(point.x - width / 2), y: Math.floor(point.y - getBottomHeight() - height / 2) };
}
