import { reg } from '../core/registry';
import type { WarDuel } from '../player/unionWar';
import type { Donor } from '../ui/openers/union';

/** What the talents of each member did in a war, the most first. The record names its fighters, the union knows more of them. */
export function warHarm(duels: WarDuel[]): Donor[] {
  const harm = new Map<string, Donor>();
  for (const { selfTalent, otherTalent } of duels) {
    const { playerName, position } = selfTalent;
    const damage = otherTalent.maxHp - otherTalent.endHp + Number(harm.get(playerName)?.damage ?? 0);
    const member = reg.userMgr.memberList?.find(({ nickName }) => nickName === playerName);
    harm.set(playerName, {
      userId: member?.userId ?? 0,
      nickName: playerName,
      headIcon: member?.headUrl ?? '',
      titleId: member?.titleId ?? 0,
      titleName: member?.titleName ?? '',
      position,
      city: '',
      damage,
    });
  }
  return [...harm.values()].sort((a, b) => Number(b.damage) - Number(a.damage));
}
