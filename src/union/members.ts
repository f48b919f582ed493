/*
 * Fills a scrolling list with a union's people, one row each. `listMembers` hands `fillList` the
 * source of records, a filler and a tap handler; the filler draws the row from the member and from
 * the tables in `reg`. Whether the union is the player's own is passed as a function, so the
 * answer is asked for at each fill and not fixed when the list is made.
 */
import { unionButType, unionPositionType } from '../core/enums/rivals';
import { reg } from '../core/registry';
import { Node, Sprite } from '../engine';
import type { UnionMemberTemp } from '../net/records';
import { hasBuilt } from '../player/union';
import { num } from '../player/values';
import { bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { updateIndetityInfoByData } from '../ui/features/identity';
import { ResMgr } from '../ui/ResMgr';
import type { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { showHead } from '../ui/widgets/heads';
import { meet } from '../ui/widgets/RaceRow';
import { write } from '../ui/write';

/** The more somebody gave today, the finer the plate. */
const FINEST = 5;

/** The master first. */
export const byPost = (members: readonly UnionMemberTemp[] | null): UnionMemberTemp[] =>
  (members ?? []).toSorted((a, b) => num(a.position) - num(b.position));

/** The badge of somebody's post. */
export const showPost = (row: Node, post: number | null) =>
  ResMgr.loadSpf(`myGui/family/family_fontImg_1${post}`, bindUnder(row, 'posSpr', Sprite));

/** Lists the people of a union; in the player's own a leader may change their posts. */
export function listMembers(list: ScrollViewEx, members: () => UnionMemberTemp[], isOwn = () => true): void {
  fillList(list, {
    records: members,
    fill: (row, member) => fill(row, member, isOwn()),
    tap: ({ userId, nickName }, _, row) => meet({ playerId: userId, playerName: nickName }, row),
  });
}

function fill(row: Node, member: UnionMemberTemp, isOwn: boolean): void {
  const { userMgr, time, db } = reg;
  const built = num(member.lastBuildingTime);
  // Undefined when `hasBuilt` denies it or the table has no such entry; both cases hide the plate
  // below.
  const option = hasBuilt(member) ? db.UnionConstruction[num(member.constructID)] : undefined;
  const tag = bindUnder(row, 'jiansheSpr', Node);
  const post = bindUnder(row, 'zhiweiBut', Node);
  // The player himself and the master are ruled out here, so neither gets a button for changing
  // posts.
  const isSubordinate = member.userId !== userMgr.playerId && member.position !== unionPositionType.MASTER;
  showHead(bindUnder(row, 'headSpr', Sprite), member.headUrl);
  showPost(row, member.position);
  updateIndetityInfoByData(bindUnder(row, 'titleSpr', Node), member.titleId, member.titleName);
  write(row, {
    nameLab: member.nickName ?? '',
    gongxianLab: `${num(member.contribution)} / ${num(member.totalContribution)}`,
    jiansheLab: built > 0 ? time.timeToSubTimeString(built) : '未建设',
  });
  // Set in both cases, so that a row filled again for somebody else does not keep the former
  // plate.
  tag.active = option !== undefined;
  if (option) {
    // An ID of 3 loads `plate-3`; an ID of 7 is capped and loads `plate-5`.
    ResMgr.loadSpf(`ui/plate-${Math.min(FINEST, option.ID)}`, tag.get(Sprite));
    write(tag, { lab: option.Name });
  }
  // All three must hold: the player's own union, a member whose post may change, and a player who
  // leads.
  post.active = isOwn && isSubordinate && userMgr.isUnionLeader();
  onTap(post, () => reg.commonUi.createUnionButManager({ state: unionButType.POS_CHANGE, member }));
}
