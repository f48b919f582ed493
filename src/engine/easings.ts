/** Maps the part of the time that has passed to the part of the way. */
export type Easing = (t: number) => number;

const OVERSHOOT = 1.70158;

export const linear: Easing = t => t;

export const backIn: Easing = t => (OVERSHOOT + 1) * t ** 3 - OVERSHOOT * t ** 2;
export const backOut: Easing = t => 1 + (OVERSHOOT + 1) * (t - 1) ** 3 + OVERSHOOT * (t - 1) ** 2;

export const circOut: Easing = t => Math.sqrt(1 - (t - 1) ** 2);
export const expoOut: Easing = t => (t === 1 ? 1 : 1 - 2 ** (-10 * t));

export const quartIn: Easing = t => t ** 4;
export const quartOut: Easing = t => 1 - (1 - t) ** 4;
