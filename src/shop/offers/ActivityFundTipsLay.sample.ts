import { reg } from '../../core/registry';
import type { Node } from '../../engine';
import { ActivityFundTipsLay } from './ActivityFundTipsLay';

export default (page: Node): void =>
  page.get(ActivityFundTipsLay)?.setData({ content: '购买身份基金即可领取1200钻石', mallData: reg.db.MallDB[1510]! });
