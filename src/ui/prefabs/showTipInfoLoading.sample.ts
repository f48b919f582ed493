export { default } from './showTipInfo.sample';
