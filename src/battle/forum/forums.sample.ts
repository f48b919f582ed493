import { HOUR, MINUTE } from '../../core/CommonTime';
import { forumNews } from '../../core/enums/rivals';
import { reg } from '../../core/registry';
import type { ForumMemberTemp, ForumTemp } from '../../net/records';

type Person = [id: number, name: string, head: number, titleId: number, city: string, talent: number];

const CHAIRMEN: Person[] = [
  [101, '周慕言', 24, 12, '杭州', 500004],
  [102, '顾知行', 31, 9, '厦门', 500009],
  [103, '苏半夏', 10, 14, '杭州', 500011],
];
const GUESTS: Person[] = [
  [201, '温以宁', 18, 6, '苏州', 500012],
  [202, '江百川', 7, 13, '厦门', 500007],
  [203, '裴景', 19, 11, '上海', 500002],
];

const [LEFT, AGO] = [48 * MINUTE, 72 * MINUTE];

const look = ([, name, head, titleId, titleName, strongestTalentId]: Person) => ({
  name,
  fig: String(head),
  titleId,
  titleName,
  strongestTalentId,
});

function guest(pos: number, person: Person, protectedFor = 0): ForumMemberTemp {
  const now = reg.time.getServerTime();
  const vipEndTs = protectedFor && now + protectedFor;
  return { ...look(person), pos, member: person[0], joinTs: now - 44 * MINUTE, vipEndTs, goldSpeed: '1200000' };
}

/** Three forums in the hall. With `own` the player sits in the first one. */
export function holdForums(own = false): ForumTemp[] {
  const { time, userMgr } = reg;
  const now = time.getServerTime();
  const self: Person = [userMgr.playerId, userMgr.playerName, 2, userMgr.identityId, '杭州', 500001];
  const [first, second, third] = GUESTS as [Person, Person, Person];
  const members = [
    [guest(0, first), guest(1, second, HOUR - 700), ...(own ? [guest(2, self)] : [])],
    [guest(0, third), guest(1, first), guest(2, second)],
    [guest(1, third)],
  ];
  const events: [type: number, minutes: number, who: string, whom?: string][] = [
    [forumNews.OPENED, 72, '周慕言'],
    [forumNews.JOINED, 60, '顾知行'],
    [forumNews.JOINED, 44, '温以宁'],
    [forumNews.TOOK_SEAT, 30, '江百川', '顾知行'],
    [forumNews.PROTECTED, 12, '江百川'],
    [forumNews.SENT_AWAY, 5, '裴景', '江百川'],
  ];
  const dynamic = events.map(([type, minutes, param1, param2 = '']) => ({
    ts: now - minutes * MINUTE,
    type,
    param1,
    param2,
  }));
  const forums = CHAIRMEN.map((person, index) => ({
    ...look(person),
    createUid: person[0],
    endTs: now + LEFT + index * AGO,
    member: members[index]!,
    dynamic,
  }));
  userMgr.initForum(forums);
  return forums;
}
