import { reg } from '../core/registry';
import { isDone, refused } from '../core/reply';
import type { Friend } from '../player/friends';

export const FRIENDS_ALREADY = '对方已经是您的好友啦！';

/** Those who are in the game before the others, both in the given order. */
export const hereFirst = (friends: readonly Friend[], order: (a: Friend, b: Friend) => number): Friend[] =>
  friends.toSorted(order).sort((a, b) => Number(b.isOnline ?? false) - Number(a.isOnline ?? false));

/** Asks somebody to be a friend. `asked` is called when he knows of it, `answered` after every answer. */
export function askForFriendship(playerId: number, asked: () => void, answered?: () => void): void {
  const { commonUi, net, pb, userMgr } = reg;
  const tip = commonUi.createShowTipInfo;
  if (playerId === userMgr.playerId) {
    tip('您不能添加自己为好友!');
    return;
  }
  const reply = ({ ret }: { ret: number }) => {
    if (isDone({ ret })) tip('申请成功，请等待好友处理！');
    if (ret === refused.alreadyFriends) tip(FRIENDS_ALREADY);
    if (isDone({ ret }) || ret === refused.alreadyAsked) asked();
    answered?.();
  };
  net.sendPbMsg(pb.M_ID_ADD_FRIEND, { playerId }, reply, pb.M_ID_ADD_FRIEND);
}

/** `answered` is called after every answer, and never when the player thinks better of it. */
export function askToPart(playerId: number, answered: () => void): void {
  reg.commonUi.createDialogInfo({
    title: '删除好友',
    content: '确定删除该好友？',
    rightData: { tone: 'red' },
    rightFun: () => endFriendship(playerId, answered),
    leftFun: () => {},
  });
}

function endFriendship(playerId: number, answered: () => void): void {
  const { net, pb, userMgr } = reg;
  const reply = ({ ret }: { ret: number }) => {
    const friend = userMgr.getFriendById(playerId);
    if (isDone({ ret }) && friend) userMgr.updateFriendByMsg({ ...friend, isExist: false });
    answered();
  };
  net.sendPbMsg(pb.M_ID_DEL_FRIEND, { playerId }, reply, pb.M_ID_DEL_FRIEND);
}
