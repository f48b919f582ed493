import { mix } from '../svg';

/** Light is warm and shade is violet, on everybody. */
export const lit = (colour: string, share = 0.3) => mix(colour, '#FFFFFF', share);
export const shaded = (colour: string, share: number) => mix(colour, '#3A2470', share);
