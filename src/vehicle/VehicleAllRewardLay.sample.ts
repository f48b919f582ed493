import type { Node } from '../engine';
import { VehicleAllRewardLay } from './VehicleAllRewardLay';

const LINES = ['红色闪电 满意度+5', '强化零件 x12', '公爵夫人 满意度+5', '精调手册 x1', '飞鱼 满意度+8', '零钱包 x1'];

export default (node: Node): void => node.get(VehicleAllRewardLay)?.setData(LINES);
