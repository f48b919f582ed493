import { holdOffers } from '../../../tools/gallery/offers';

export default (): void => holdOffers();
export const luxury = (): void => holdOffers({ 零元礼包: { taken: [0] } });
/** The diamonds are on their way back. */
export const bought = (): void => holdOffers({ 零元礼包: { taken: [0, 1, 2] } });
