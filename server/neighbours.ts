/*
 * Makes the town's invented people and their chatter. `neighbours` builds a full player from each
 * row of a fixed table, and `smallTalk` lets a random one of those it is given say a random line,
 * signed through `speaker`.
 */
import { establish } from './established';
import { newPlayer, type Player } from './player';

/** People of the town who are no accounts: they stand on the boards, can be visited, and talk. */

const FIRST_ID = 10_400_001;

/**
 * The place in this list decides the number: the third row becomes 10400003. A row put in between
 * would shift the numbers of all behind it, so new people belong at the end.
 */
const PEOPLE: [playerName: string, plots: number, city: string, unionName: string][] = [
  ['早起的阿福', 3, '黄铜镇', ''],
  ['豆浆不加糖', 5, '石磨市', '早市'],
  ['隔壁老柳', 8, '柳桥市', '早市'],
  ['数钱数到困', 11, '暖炉市', '算盘'],
  ['铜铃铛', 14, '铜铃山市', ''],
  ['下午茶公爵', 18, '荷灯市', '三点钟'],
  ['码头小霸王', 23, '旧码头市', '算盘'],
  ['三点一刻', 28, '晨报市', '三点钟'],
];

const LINES = [
  '今天的煎饼摊又排到街角了，谁家的员工在摸鱼？',
  '有人合作吗？我出钱，你出主意，亏了算缘分',
  '庄园点到手酸，管家终于来上班了',
  '谁的跑车停在我家花店门口？香味都变了',
  '刚升了身份，回头一看，名片还没印',
  '求一位会做奶茶的人才，我的珍珠总是煮成弹珠',
  '商会今晚吃什么？别又是会议',
  '新来的朋友，先把员工招满，听我的没错',
];

export const neighbours = (now: number): Player[] =>
  PEOPLE.map(([name, plots, city, unionName], index) => {
    // City and union are set after `establish`, so the table has the last word on them.
    const player = establish(newPlayer(FIRST_ID + index, 1, '', now), name, plots, now);
    return Object.assign(player, { city, unionName });
  });

/** How a line names its writer. */
export const speaker = (player: Player) => ({
  sendId: player.playerId,
  sendName: player.playerName,
  headUrl: player.headUrl,
  ranks: String(player.identityId),
  titleId: player.identityId,
  titleName: player.titleName,
  unionName: player.unionName,
  city: player.city,
  vipLevel: player.vipLevel,
});

/**
 * Random numbers stay below 1, so of 8 entries the last index is 7. An empty list would give
 * undefined in spite of the type.
 */
const pick = <T>(list: readonly T[]): T => list[Math.floor(Math.random() * list.length)]!;

export const smallTalk = (people: readonly Player[]) => ({ ...speaker(pick(people)), content: pick(LINES) });
