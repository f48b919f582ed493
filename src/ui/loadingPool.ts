import { CNodePool } from './CNodePool';

/** Holds the one spinner that all loading screens share. */
export const uiloadingPool = new CNodePool();
