import { parade } from './fleet.sample';

export default (): void => parade(12);
