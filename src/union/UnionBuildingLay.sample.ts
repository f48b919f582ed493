/*
 * Sets up the sample union before the popup is shown, and passes nothing else.
 */
import { belong } from './sampleUnion';

export default (): void => {
  belong();
};
