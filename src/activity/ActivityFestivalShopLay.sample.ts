import { holdFestival } from './festival.sample';

export default (): void => holdFestival();

export const over = (): void => holdFestival(640, -0.2);
