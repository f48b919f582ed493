import { noticeType } from '../../core/enums/home';
import { html2Escape } from '../../core/markup';
import { reg } from '../../core/registry';
import { isDone } from '../../core/reply';
import type { smSendFriendTalk, talkTemp } from '../../net/records';
import type { TalkLine } from '../../player/chat';
import type { Waiting } from '../../player/unsent';
import { num } from '../../player/values';

/** Who hears a line: a channel by its `noticeType`, or the friend with that id. */
export type Audience = number;

/** A line on its way. */
interface Said {
  to: Audience;
  text: string;
  time: number;
  /** Of the session in which it was said: the next one has new histories. */
  session: object;
}

const { WORLD_TALK, UNION_TALK } = noticeType;
const isChannel = (to: Audience) => to === WORLD_TALK || to === UNION_TALK;

/** Says something. A line that no answer comes for is given back after the next login, unless it has been heard. */
export function say(to: Audience, text: string, done: () => void, refused: () => void): void {
  const { net, pb, time, userMgr } = reg;
  const { entries } = onTheirWay();
  const line = { to, text, time: time.getServerTime(), session: userMgr.worldTalkHistorys };
  entries.push(line);
  const answered = (reply: { ret: number }) => {
    entries.splice(entries.indexOf(line), 1);
    if (isDone(reply)) done();
    else refused();
  };
  if (isChannel(to)) {
    net.sendPbMsg(pb.M_ID_SEND_WORLD_TALK, { content: text, type: to }, answered, pb.M_ID_SEND_WORLD_TALK);
    return;
  }
  const talk = toFriend(to, text);
  const kept = (reply: { ret: number }) => {
    if (isDone(reply)) userMgr.updataAllFriendTalkList(to, talk);
    answered(reply);
  };
  net.sendPbMsg(pb.M_ID_SEND_TALK, { talk }, kept, pb.M_ID_SEND_TALK);
}

export function toFriend(receiveId: number, content: string, type = 0, tableId: number | null = null): talkTemp {
  const { playerId, playerName, headUrl, titleId, vipLevel } = reg.userMgr;
  return {
    sendId: playerId,
    sendName: reg.tool.subNameLen(playerName),
    content,
    sendTime: reg.time.getServerTime(),
    headUrl: `${headUrl}`,
    receiveId,
    ranks: `${titleId}`,
    vipLevel: num(vipLevel),
    type,
    tableId,
  };
}

const onTheirWay = (): Waiting<Said> => reg.userMgr.unsent<Said>('lines', 1, ([line]) => giveBack(line!));

/** After a login: what nobody has heard stands in its field again. False while its own session goes on. */
function giveBack(line: Said): boolean {
  const { net, pb, userMgr } = reg;
  const { to, text } = line;
  if (line.session === userMgr.worldTalkHistorys) return false;
  const restore = (history: readonly Partial<TalkLine | talkTemp>[]) => {
    if (!isHeard(line, history)) userMgr.drafts[to] ||= text;
  };
  if (isChannel(to)) restore(to === UNION_TALK ? userMgr.unionTalkHistorys : userMgr.worldTalkHistorys);
  else {
    return net.sendPbMsg(pb.M_ID_SEND_FRIEND_TALK, { playerId: to }, (reply: smSendFriendTalk) => {
      net.resvMsg.smSendFriendTalk?.(reply);
      restore(userMgr.allFriTalkList[to] ?? []);
    });
  }
  return true;
}

const isHeard = ({ text, time }: Said, history: readonly Partial<TalkLine | talkTemp>[]) =>
  history.some(
    ({ sendId, content, sendTime }) =>
      sendId === reg.userMgr.playerId && content === html2Escape(text) && num(sendTime) >= time,
  );
