import { reg } from './registry';

/** The page was opened for an audit, which doesn't see all of the game. */
export const isAudit = (): boolean => reg.pageVars.getPageVarAsBoolean(reg.pageVars.PV_IS_AUDIT);
