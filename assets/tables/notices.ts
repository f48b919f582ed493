import type { Message, SystemNotice, Table } from '../../src/data/rows';

/** Lines of the server's news. "|" stands where a parameter goes. 14 to 16 are no news but lines of the chats. */
// biome-ignore format: one notice a line
const NOTICES: Record<number, string> = {
  1: '|请您赴宴，快来入席！',
  2: '恭喜|晋升为|，今天全镇的煎饼加个蛋！',
  5: '|从车展带走了“|”，销售员哭着挥手。',
  6: '|聘请到了传奇人才|，猎头们集体叹气。',
  7: '|通关了|，下一位对手正在练习微笑。',
  8: '|在商战中连胜|人，请注意保暖，风头太大。',
  9: '|登上了|首位，望远镜里都能看见。',
  10: '|开着他的车队上街了，路边有钱捡！',
  11: '|投资的“|”估值达到|，合伙人正在买新西装。',
  17: '|主办的巅峰论坛开始了，茶点有限。',
  18: '|在“|”课上考了第一名，他的同桌正在抄笔记。',
  20: '贸易战争第|场开始了，商船正在进港！',
  21: '|转动钻石转盘，收回了|倍钻石！',
  24: '|通过了商战试炼“|”，评委要求合影。',
  25: '|抢到了|的头把椅子，椅子还是热的。',

  101: '欢迎|加入商会，请他讲个笑话！',
  102: '|离开了商会，他的椅子暂时归猫。',
  103: '|被请出了商会。',
  104: '|现在是|，请大家改口。',
  105: '|接过了会长的木槌。',
  106: '|为商会|，大家都看见了。',
  107: '|给|捐了金币，它又高了一点点。',
  108: '|升到了|级，可以多放一张桌子。',
  109: '商会升到了|级！今晚加菜！',
  110: '|开启了副本“|”，请大家有序排队。',
  111: '|给了|最后一击，收获了掌声。',
  112: '|召开了商会宴会，先到先坐。',
  113: '|修改了商会公告，请抽空看一眼。',

  201: '|的宴会开席了，桌号|，来晚了只剩汤！',
};

export const SystemNoticeDB: Table<SystemNotice> = Object.fromEntries(
  Object.entries(NOTICES).map(([type, content]) => [type, { content }]),
);

/** Nothing opens the strip that shows this one. */
export const ChannelDB: Table<SystemNotice> = { 1: { content: '|说：|' } };

/** Groups in the message settings. */
enum Group {
  System = 1,
  Friends,
  Union,
  BusinessWar,
  RichArea,
  Rewards,
}

/** Kinds of message in the inbox, by the tens: system from 1, friends from 11, and so on. */
export const MessageDB: Table<Message> = Object.fromEntries(
  [Group.System, Group.Friends, Group.Union, Group.BusinessWar, Group.RichArea, Group.Rewards].flatMap(genre =>
    Array.from({ length: 10 }, (_, index) => [(genre - 1) * 10 + index + 1, { genre }]),
  ),
);
