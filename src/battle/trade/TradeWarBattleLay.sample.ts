import { reg } from '../../core/registry';
import { openSection } from './boards.sample';

export default (): void => openSection();

export const driver = (): void => {
  const { userMgr } = reg;
  openSection(4);
  Object.values(userMgr.vehicleList)[0]!.talentId = userMgr.getFirstTradeWarAvailableTalentId();
};

/** Everybody has fought. */
export const exhausted = (): void => {
  openSection(1);
  for (const talent of Object.values(reg.userMgr.talentList)) {
    talent.nextChallengeWorldBossTs = reg.time.getServerTime() + 3600;
  }
};
