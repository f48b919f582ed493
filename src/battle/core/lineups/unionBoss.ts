import { reg } from '../../../core/registry';
import type { smAttackUnionBoss } from '../../../net/records';
import { raidsLeft } from '../../../player/talentFormulas';
import type { BattleRequest } from '../../../ui/openers/battles';
import { request } from '../../../ui/request';
import { type Lineup, refuse, times } from './Lineup';

const PLACES = 4;

/** A boss of the union, whose level opens further places. */
export function unionBoss({ boosId = 0 }: BattleRequest): Lineup {
  const { db, userMgr } = reg;
  const opensAt = (place: number) => Object.values(db.Union).find(({ bossVacancy }) => bossVacancy === place)?.Lv;
  return {
    // The union may grow while he chooses.
    get maxSelect() {
      return userMgr.unionStaticData?.bossVacancy ?? 1;
    },
    chosen: [],
    get closed() {
      const { maxSelect: open } = this;
      return Array.from({ length: Math.max(0, PLACES - open) }, (_, i) => `商会${opensAt(open + i + 1) ?? '?'}级`);
    },
    isByPower: true,
    ordered: talents => talents.sort(reg.sort.talentUnionSort),
    fitness: talent => times(raidsLeft(talent)),
    send(talentIdList, close) {
      const tired = userMgr.getUnBossIsCanToBattle(talentIdList);
      if (tired > 0) {
        refuse('出阵的人才挑战次数不足');
        return;
      }
      const fought = (attack: smAttackUnionBoss) => {
        close();
        userMgr.syncUnionBossBattle({ ...attack, boosId, talentList: talentIdList });
        reg.commonUi.createUnionBossBattle();
      };
      // Others may have felled it meanwhile.
      const refused = () => {
        if (!userMgr.getUnionBossIsAlive(boosId)) close();
      };
      request(reg.pb.M_ID_UNION_BOSS_ATTACK, { bossId: boosId, talentIdList }, fought, refused);
    },
  };
}
