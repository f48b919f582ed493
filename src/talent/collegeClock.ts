import { reg } from '../core/registry';

/** What the time below it leads to. */
export const phaseText = (): string => reg.lang.get(`DX_dateDes${reg.userMgr.collegeStatus}`);

/** "2天03:24:18" until the phase ends. */
export function phaseTime(): string {
  const { collegeEndTs } = reg.userMgr;
  return collegeEndTs ? reg.time.getTimeStrByEndTimeDHMS(collegeEndTs - reg.time.getServerTime()) : '';
}
