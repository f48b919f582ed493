import { parade } from './fleet.sample';

export default (): void => parade(12);
export const last = (): void => parade(1);
