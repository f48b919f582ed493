import { reg } from '../../core/registry';
import type { smJoinForum } from '../../net/records';
import { num } from '../../player/values';
import { getFormatIdentityName, getMySelfIdentityName } from '../../ui/features/titles';
import type { TalkLine } from '../../ui/openers/forum';

const [SELF, OTHER] = [1, 2];

type Line = [speaker: number, words: string];

const ATTACK: Line = [SELF, '这个座位是你能坐的嘛？快给我让开'];
const DOUBT: Line = [OTHER, '就凭你的身份也敢这样跟我说话'];
const FAREWELL: Line = [OTHER, '这次算你厉害，我还会回来的'];
const RETREAT: Line = [SELF, '小的有眼不识泰山，您先忙着，我这就走'];

/** How the player and who holds a seat argue about it: with their identities, or else with what they earn. */
export function duelOf({ isJoined, titleId, titleName, goldSpeed, fig, name }: smJoinForum): TalkLine[] {
  const { userMgr } = reg;
  const [own, theirs] = [userMgr.identityId, num(titleId)];
  const title: Line = [SELF, `我是${getMySelfIdentityName()}，给我麻溜的闪开`];
  const income: Line = [SELF, `我的赚钱速度是${speed(userMgr.goldSpeed)}/秒`];
  const lines: Line[] = isJoined
    ? own > theirs
      ? [[SELF, '起开，起开，这地方是你能来的吗？'], [OTHER, '你是哪位？很厉害吗？'], title, FAREWELL]
      : [ATTACK, DOUBT, income, FAREWELL]
    : own < theirs
      ? [ATTACK, DOUBT, title, [OTHER, `我是${getFormatIdentityName(theirs, titleName)}`], RETREAT]
      : [ATTACK, DOUBT, income, [OTHER, `我的赚钱速度是${speed(goldSpeed)}/秒`], RETREAT];
  const speakers = { [SELF]: { fig: userMgr.headUrl, name: userMgr.playerName }, [OTHER]: { fig, name: name ?? '' } };
  return lines.map(([type, words]) => ({ type, words, ...speakers[type]! }));
}

/** At least five digits, so that two who are close can be told apart. */
const speed = (goldSpeed: string | null) => reg.arith.getCostStrUnitNumber(goldSpeed, null, 5);
