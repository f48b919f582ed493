/**
 * Holds no texts, but zh.ts imports and spreads it.
 */
export const tradeWar = {};
