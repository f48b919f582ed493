export { fetchFurther } from './early';
export { openPage, type PageSettings } from './page';
export { type Files, WebAssets } from './WebAssets';
