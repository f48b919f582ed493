import { mainButType as B, systemOpenId as S } from '../../../core/enums/home';

/** What must be open for a button to lead anywhere; -1 always is. */
export const systemIds: Record<number, number> = {
  [B.BUILD]: -1,
  [B.INVEST]: S.SYSTEM_INVEST,
  [B.BUILDLIST]: S.SYSTEM_COOPERATION,
  [B.CONSORTIUM]: S.SYSTEM_CONSORTIUM,
  [B.MISSION]: S.SYSTEM_MISSION,
  [B.RICH]: S.SYSTEM_RICH,
  [B.TALENT]: S.SYSTEM_TALENT,
  [B.VEHICLE]: S.SYSTEM_VEHICLE,
  [B.RANK]: S.SYSTEM_RANK,
  [B.DAILY]: S.SYSTEM_DAILY,
  [B.MANAGER]: S.SYSTEM_MANAGER,
  [B.UNION]: S.SYSTEM_UNION,
  [B.FAME_HALL]: S.SYSTEM_FAME_HALL,
  [B.COLLEGE]: S.SYSTEM_COLLEGE,
  [B.TOP_FORUM]: S.SYSTEM_TOP_FORUM,
};
