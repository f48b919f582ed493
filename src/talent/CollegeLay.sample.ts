import { phase } from '../player/college';
import { holdClass } from './classmates.sample';

export default (): void => holdClass(3, phase.SIGN_UP);

export const results = (): void => holdClass(3, phase.RESULTS);
