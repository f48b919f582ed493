import type { Screens } from '../../core/registry';
import { type Node, takePlace } from '../../engine';
import { holdAnnouncements, speak } from './announcements';
import { dropHidden } from './keys';
import { nodeOf, openAt } from './layers';
import { createLay } from './opener';
import { loadHere } from './scenes';

/** What each screen is told before it loads, by the name of its class. Each feature adds its screens in openers/. */
export interface SetUps {}

/** A screen keeps its line of them: `class BuildingLay extends Component implements Told<'BuildingLay'>`. */
export type Told<C extends keyof SetUps> = SetUps[C];

/** The screen of that class on a node, as its openers know it. */
export const screenOn = <C extends keyof SetUps>(node: Node | null, component: C): SetUps[C] | null =>
  (node?.get(component) ?? null) as unknown as SetUps[C] | null;

/** The open screen of that key, if it is of that class. */
export const opened = <C extends keyof SetUps>(key: keyof Screens, component: C): SetUps[C] | null =>
  screenOn(nodeOf(key), component);

/** Opens a screen of a feature under its key and hands it its data before it loads. */
export function open<C extends keyof SetUps>(
  path: string,
  key: string | null,
  component: C,
  setUp: (screen: SetUps[C]) => void,
  allowSame = false,
  goOn: (() => void) | null = null,
  nodeName = key,
): void {
  createLay(
    `prefabs/${path}`,
    nodeName,
    key,
    {},
    node => {
      const screen = screenOn(node, component);
      if (!screen) throw new Error(`${path} has no component ${component}`);
      setUp(screen);
    },
    allowSame,
    goOn,
  );
}

/**
 * For what tells how something went. It is done by then: whoever was asked to try again would do it, and pay for it, once
 * more. `goOn` runs when a weak line has lost the screen, or has brought it after the player went elsewhere, and when one
 * with the same key is open already.
 */
export const openOutcome = <C extends keyof SetUps>(
  path: string,
  key: string | null,
  component: C,
  setUp: (screen: SetUps[C]) => void,
  goOn = () => {},
  allowSame = false,
): void => open(path, key, component, setUp, allowSame, goOn);

/** Opens a screen that needs to be told nothing. `shown` runs when it is about to stand, `goOn` as for an outcome. */
export function openPlain(
  path: string,
  key: string,
  shown: (() => void) | null = null,
  goOn: (() => void) | null = null,
): void {
  createLay(`prefabs/${path}`, key, key, {}, shown, false, goOn);
}

/**
 * For what the game shows of its own accord: it comes beneath all that was opened meanwhile, and nobody hears of it when it
 * doesn't load.
 */
export function openUnasked(path: string, open: () => void, failed?: () => void): void {
  const place = takePlace();
  const goOn = holdAnnouncements();
  const loaded = () => {
    openAt(place, () => speak(open));
    goOn();
  };
  const lost = () => {
    failed?.();
    goOn();
  };
  loadHere(`prefabs/${path}`, loaded, lost);
}

/** What screens are told when they come: by then it may be something else than when they were asked for. */
const latest = new Map<keyof Screens, (screen: never) => void>();

/** Tells an open screen, or opens it. */
export function openOrTell<C extends keyof SetUps>(
  path: string,
  key: keyof Screens,
  component: C,
  tell: (screen: SetUps[C]) => void,
): void {
  dropHidden(key);
  const screen = opened(key, component);
  if (screen) {
    tell(screen);
    return;
  }
  latest.set(key, tell);
  open(path, key, component, screen => latest.get(key)!(screen as never));
}
