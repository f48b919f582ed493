import { guard } from '../../core/guard';
import { reg, type Screens } from '../../core/registry';
import { isPointing } from './fingers';
import { isHomeOnTop } from './layers';

/** What the game has to say of its own accord, by the key of its screen. */
const waiting = new Map<string, () => void>();
/** What is to be shown by them, for those that show something won. */
const rewards = new Map<string, string>();
let current: string | null = null;
/** Seconds between two of them, and those that the others wait at most while one still loads. */
const [REST, PATIENCE] = [2, 15];
let restsUntil = 0;
let isSpeaking = false;
/** One for each screen that still loads: until when the others wait for it. */
const holds = new Set<{ until: number }>();

/** Shows it as soon as the player has nothing else before him. Of one kind only the latest waits. */
export function announce(key: string, show: () => void): void {
  waiting.set(key, show);
  announceNext();
}

/** The same for something won, of which nothing may be missed: what comes while it waits is shown together with it. */
export function announceReward(key: string, reward: string, show: (rewards: string) => void): void {
  const all = [rewards.get(key), reward].filter(Boolean).join(';');
  rewards.set(key, all);
  announce(key, () => {
    rewards.delete(key);
    show(reg.goods.getSameTypeByReward(all) ?? '');
  });
}

/** The home screen asks once a second. */
export function announceNext(): void {
  const [next] = waiting;
  const now = reg.time.getServerTime();
  if (!next || now < restsUntil || [...holds].some(({ until }) => now < until) || !isAtEase()) return;
  const [key, show] = next;
  waiting.delete(key);
  current = key;
  restsUntil = now + REST;
  speak(show);
}

/** What this opens is asked for by the game, not by the player. */
export function speak(show: () => void): void {
  const wasSpeaking = isSpeaking;
  isSpeaking = true;
  guard(show);
  isSpeaking = wasSpeaking;
}

/** Whether it is the game that asks for what is opened now. */
export const isUnasked = (): boolean => isSpeaking;

/** Until the call that this returns nothing else comes, or it would lie over what is still loading. */
export function holdAnnouncements(): () => void {
  const hold = { until: reg.time.getServerTime() + PATIENCE };
  holds.add(hold);
  return () => holds.delete(hold);
}

/** What the game says of its own accord comes wherever the player has gone since. */
export const isAnnounced = (key: string | null): boolean => key !== null && key === current;

/** For another player, or the same one after a new login. */
export function forgetAnnouncements(): void {
  waiting.clear();
  rewards.clear();
  current = null;
  restsUntil = 0;
  holds.clear();
}

/** No guide or finger leads him or is about to, and nothing lies over the town and its tabs. */
export function isAtEase(): boolean {
  const isLed = reg.ngm?.isHaveNovice() || reg.userMgr?.firstStory || isPointing();
  return !isLed && !(current && reg.ui[current as keyof Screens]) && isHomeOnTop();
}
