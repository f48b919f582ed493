export { friends as default } from './friendListLayer.sample';

/**
 * Sets nothing up, so the screen opens on whatever state is already there.
 */
export const alone = (): void => {};
