import { picture } from '../picture';
import { PAIRS, shop, type Tier } from '../town/shops';
import type { Pieces } from './pieces';

const little = (tier: Tier) =>
  picture(shop({ colours: PAIRS[tier - 1]!, tier, roof: tier === 2 ? 'hip' : 'flat' }), [-130, -226, 290, 300], {
    width: 116,
    height: 120,
  });

/** Three shops that hop while a screen loads. */
export const shops: Pieces = { 'shop-1': little(1), 'shop-2': little(2), 'shop-3': little(3) };
