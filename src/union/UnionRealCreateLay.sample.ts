/*
 * Puts 41 characters into the notice field, one short of its limit.
 */
import { EditBox, type Node } from '../engine';
import { bindUnder } from '../ui/bind';

export default (node: Node): void => {
  bindUnder(node, 'jiaxunEdit', EditBox).text =
    '今天天气不错，适合赚钱。明天也是，后天也是，下个月看情况，明年再说，先喝一口茶吧。';
};
