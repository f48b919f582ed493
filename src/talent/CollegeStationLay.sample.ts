import type { Node } from '../engine';
import { phase } from '../player/college';
import { CollegeStationLay } from './CollegeStationLay';
import { holdClass } from './classmates.sample';

const show = (status: number) => (node: Node) => {
  holdClass(3, status);
  node.get(CollegeStationLay)?.setData(3);
};

export default show(phase.SIGN_UP);

export const results = show(phase.RESULTS);
