/** Every piece of the kit by the name that screens use ("panel", "btn-gold"). */
import { controls } from './controls';
import { marks } from './marks';
import type { Pieces } from './pieces';
import { shops } from './shops';
import { surfaces } from './surfaces';

export const kit: Pieces = { ...surfaces, ...controls, ...marks, ...shops };
