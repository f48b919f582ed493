import type { Node } from '../../engine';
import { RuleLay } from '../RuleLay';

const RULE = '1.每天最多可以挑战六次，次日零点重置。\n2.挑战成功后获得奖励，失败不扣次数。\n';
const show = (content: string) => (node: Node) => node.get(RuleLay)?.setData({ title: '规则', content });

export default show(RULE.repeat(9));

export const short = show(RULE.trim());
