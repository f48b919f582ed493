import type { Node } from '../../engine';
import { RewardLay } from '../RewardLay';

const PRIZES = [
  '100001=500000',
  '100002=200',
  '100006=3000',
  '300001=2',
  '340002=5',
  '370032=1',
  '370038=4',
  '300002=6',
];

const open =
  (content: string, reward = '', name = '领取', gray = 0) =>
  (page: Node): void =>
    page
      .get(RewardLay)
      ?.setData({ title: '邮件详情', content, reward, rightData: { name, gray, tone: reward ? 'green' : 'gold' } });

const POWER = '亲爱的老板：<br/>全镇停电了一小时，霓虹灯歇了，您的收银机也歇了。电工已经修好，这是镇公所的一点补偿。';

export default open(POWER, PRIZES.slice(0, 3).join(';'));

/** The gift has been taken out. */
export const taken = open(POWER, PRIZES.slice(0, 3).join(';'), '已领取', 1);

/** Nothing but words. */
export const plain = open(
  '亲爱的老板：<br/>感谢您把第一块招牌挂到东街。孩子们说，现在上学路上闻得到煎饼香了。<br/>镇长 敬上',
  '',
  '确定',
);

/** Bright colours are made for dark ground. */
export const coloured = open(
  '<color=#ffffff><outline color=#372605 width=2>积分达到<color=#FFC62D>450<color=#ffffff>可领取</outline>',
  PRIZES[0],
);

/** A second row from six prizes on. */
export const many = open('灯会开张，人人有份！', PRIZES.join(';'));

/** More words than there is room for. */
export const long = open(
  Array.from(
    { length: 7 },
    (_, i) => `${i + 1}. 灯会期间，河边的每一盏灯都由镇上的商铺点亮，请在天黑以前把灯笼挂好。`,
  ).join('<br/>'),
  PRIZES.slice(0, 5).join(';'),
);
