import { reg } from '../core/registry';
import { belong } from './sampleUnion';

const fight =
  (boosId: number, talents: number, part: number, isKill = 0) =>
  (): void => {
    belong();
    const talentList = Object.keys(reg.userMgr.talentList).slice(0, talents).map(Number);
    const { qualification } = reg.db.UnionBoss[boosId]!;
    const remainBlood = Math.round(qualification * part);
    const realDamage = Math.round(qualification / 6);
    reg.userMgr.syncUnionBossList({
      ret: 0,
      unionBossList: [{ bossId: boosId, isOpen: 1, remainBlood, resetTimes: 0 }],
    });
    reg.userMgr.syncUnionBossBattle({ ret: 0, isKill, realDamage, boosId, talentList });
  };

export default fight(3, 4, 0.6);
export const first = fight(1, 1, 0.4);
export const last = fight(2, 2, 0, 1);
