import { holdClass } from './classmates.sample';
import { phase } from './collegeClock';

export default (): void => holdClass(3, phase.SIGN_UP);

export const results = (): void => holdClass(3, phase.RESULTS);
