import type { Frame } from './assets';

/** First pictures of prefabs by path. They stay, since their prefabs can be instantiated at any time. */
export const pictures = new Map<string, Frame>();
