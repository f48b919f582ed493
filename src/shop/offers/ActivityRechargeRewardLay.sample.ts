import { holdOffers } from '../../../tools/gallery/offers';

export default (): void => holdOffers({ 充值好礼: { value: '128', taken: [0, 1, 2, 3] } });
/** The first tier only says how much it has been so far. */
export const first = (): void => holdOffers({ 充值好礼: { value: '30' } });
export const last = (): void => holdOffers({ 充值好礼: { value: '12000', taken: [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10] } });
