import { parade } from './VehicleTeamLay.sample';

export default (): void => parade(12);
