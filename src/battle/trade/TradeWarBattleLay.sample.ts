/*
 * Prepares the trade war battle in three states: a section just opened, a single talent left to
 * fight, and nobody left.
 */
import { reg } from '../../core/registry';
import { openSection } from './boards.sample';

export default (): void => openSection();

/** Only one is left, who comes by car. */
export const driver = (): void => {
  const { userMgr } = reg;
  exhausted();
  // `exhausted` opens section 1 itself, so section 4 has to be opened after it.
  openSection(4);
  const [vehicle] = Object.values(userMgr.vehicleList);
  const [talent] = Object.values(userMgr.talentList);
  vehicle!.talentId = talent!.talentId;
  // A time long past frees this one talent from the hour's wait that `exhausted` gave to all.
  talent!.nextChallengeWorldBossTs = 0;
};

/** Everybody has fought. */
export const exhausted = (): void => {
  openSection(1);
  for (const talent of Object.values(reg.userMgr.talentList)) {
    talent.nextChallengeWorldBossTs = reg.time.getServerTime() + 3600;
  }
};
