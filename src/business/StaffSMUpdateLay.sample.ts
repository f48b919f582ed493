import type { Node } from '../engine';
import { ABSENT } from './StaffSMLay';
import { StaffSMUpdateLay } from './StaffSMUpdateLay';

const show = (node: Node, id: number, exp: number) => node.get(StaffSMUpdateLay)?.setStaffUpdateData({ id, exp });

export default (node: Node): void => show(node, 1, 3500);

export const hire = (node: Node): void => show(node, 6, 0);

export const locked = (node: Node): void => show(node, 12, ABSENT);

export const complete = (node: Node): void => show(node, 2, 6000);
