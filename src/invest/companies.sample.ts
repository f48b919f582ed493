/*
 * Supplies made-up friends and companies for screens that need some, and answers requests in place
 * of the server. The two tables are joined by name: a company belongs to the friend whose name
 * stands as its owner. makeFriends puts the friends into userMgr, while answerWithCompanies
 * replaces the sending of messages, so that callers get their reply at once.
 */
import { reg } from '../core/registry';
import type { CooperationTemp } from '../net/records';
import type { Friend } from '../player/friends';

/** Names, industries and owners for the screens about companies. */

const FRIENDS: [name: string, union: string, identity: number, city: string, cohesion: number][] = [
  ['苏半夏', '晨曦', 9, '橡果城', 1060],
  ['顾知行', '远航', 7, '暖风港', 420],
  ['温以宁', '', 4, '黄铜镇', 20],
  ['程野', '铜雀', 2, '黄铜镇', 640],
];

const OTHERS: [name: string, typeId: number, owner: string, speed: string][] = [
  ['千里香 餐饮', 7, '苏半夏', '82000'],
  ['云中月 旅游', 10, '江百川', '74000'],
  ['百草堂 医药', 13, '程野', '69000'],
  ['好运来 餐饮', 7, '周慕言', '58000'],
  ['光合 能源', 14, '裴景', '51000'],
  ['小算盘 金融', 16, '顾知行', '47000'],
  ['一号仓 物流', 12, '许春山', '39000'],
];

const FIRST_ID = 10;
/**
 * This has to agree with the ids in makeFriends: 程野 is the fourth friend and gets 13. For an owner
 * who is no friend findIndex gives -1, which makes 9, an id that none of the friends has.
 */
const idOf = (owner: string) => FIRST_ID + FRIENDS.findIndex(([name]) => name === owner);

export const companies = (): CooperationTemp[] =>
  OTHERS.map(([name, typeId, nickName, speed], index) => ({
    id: index + 1,
    name,
    typeId,
    speed,
    userid: idOf(nickName),
    nickName,
    cooperationId: 0,
    cooperationNickName: '',
    cooperationTime: 0,
    status: 0,
  }));

export function makeFriends(): void {
  // The first two are online and have the ids 10 and 11, the same two that answerWithCompanies
  // names in `playerIds`.
  reg.userMgr.myFriends = FRIENDS.map(
    ([playerName, unionName, titleId, city, cohesion], index) =>
      ({
        ...{ playerName, unionName, titleId, titleName: city, city, cohesion },
        playerId: FIRST_ID + index,
        headUrl: String(3 + index),
        isOnline: index < 2,
      }) as Friend,
  );
}

/** The server knows these companies. The town may ask it something meanwhile, and wait for no answer. */
export function answerWithCompanies(): void {
  const sendPbMsg = (_id: unknown, _body: unknown, answer?: (reply: object) => void) => {
    // The records are built anew for each answer, so a screen that alters them does not change
    // what the next one gets.
    answer?.({ ret: 0, cooperations: companies(), playerIds: [FIRST_ID, FIRST_ID + 1] });
    return true;
  };
  Object.assign(reg.net, { sendPbMsg });
}
