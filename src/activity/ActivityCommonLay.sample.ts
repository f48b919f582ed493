import { holdFestival } from './festival.sample';

export default (): void => holdFestival();

export const over = (): void => holdFestival(220, -0.2);
