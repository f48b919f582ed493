import type { BuildManager, BuildManagerStep, Table } from '../../src/data/rows';
import { prize } from './ids';
import { keyed, numbered } from './table';

// biome-ignore format: one manager a line
const MANAGERS: [unlockNum: number, name: string, description: string][] = [
  [1, '准时的老钟', '迟到一分钟，全楼都会听见他叹气'],
  [2, '笑脸阿姨', '投诉的客人，最后都留下来吃饭'],
  [3, '账本先生', '少了一颗瓜子，他也要查到天亮'],
  [4, '电梯小哥', '他记得每个人的楼层，和每个人的秘密'],
  [5, '装修达人', '墙要白，灯要暖，钱要快'],
  [7, '保安队长', '小偷见了他，会主动交代'],
  [9, '大厨总管', '员工餐太好吃，没有人肯辞职'],
  [11, '排班女王', '她的表格里，没有人能生病'],
  [13, '节能博士', '关灯，关灯，关灯。省下的都是利润'],
  [15, '公关主任', '坏消息经过她的嘴，就成了惊喜'],
  [17, '采购老狐狸', '供货商都怕他，又都请他喝喜酒'],
  [19, '夜班经理', '别人下班，他的账本才翻开'],
  [22, '服务之星', '她鞠躬的角度，精确到度'],
  [25, '大数据', '他知道您下周二想吃什么'],
  [28, '首席管家', '您还没有开口，事情已经办妥'],
  [30, '影子董事', '没有人见过他，但业绩一直在涨'],
];

export const BuildManagDB: Table<BuildManager> = keyed(
  'id',
  MANAGERS.map(([unlockNum, name, description], index) => ({
    id: index + 1,
    name,
    description,
    pic: `${index + 1}`,
    unlockNum,
  })),
);

/** The first step is the hiring itself. Later ones take several tries. */
export const BuildManagUpdateDB: Table<BuildManagerStep> = numbered([
  { addition: 50, consume: prize({ managerCard: 2 }), fakeprobability: 1000, addExp: 1000 },
  { addition: 80, consume: prize({ managerCard: 2 }), fakeprobability: 900, addExp: 500 },
  { addition: 120, consume: prize({ managerCard: 3 }), fakeprobability: 800, addExp: 334 },
  { addition: 170, consume: prize({ managerCard: 4 }), fakeprobability: 700, addExp: 250 },
  { addition: 230, consume: prize({ managerCard: 5 }), fakeprobability: 600, addExp: 200 },
  { addition: 300, consume: prize({ managerCard: 6 }), fakeprobability: 500, addExp: 167 },
]);
