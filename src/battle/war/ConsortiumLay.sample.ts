import { consortiumBigType } from '../../core/enums/rivals';
import { reg } from '../../core/registry';
import type { Node } from '../../engine';
import { ConsortiumLay } from './ConsortiumLay';

const NEWS = {
  userid: 10_400_004,
  nickname: '钱多多',
  times: 6,
  fightNickName: '顾知行',
  titleId: 12,
  titleName: '黄铜镇',
  headUrl: '7',
  unionName: '算盘',
  enemyUnionName: null,
  enemyTitleName: null,
  enemyTitleId: null,
  city: '黄铜镇',
};

function show(page: number, rival = 0): void {
  const { userMgr } = reg;
  userMgr.battleNotices1 = [{ ...NEWS, lastupdatetime: reg.time.getServerTime() - 200 }];
  Object.assign(userMgr, { newPaper: 2, newViewRecord: 5, consortiumCurrency: '3680' });
  userMgr.consortium = {
    buyBuffTimes: 1,
    talentIdList: Object.keys(userMgr.talentList).slice(0, 5).map(Number),
    score: 1350,
    enemyUserId: rival,
    enemyName: '钱多多',
    enemyScore: 1280,
    enemytitleId: 12,
    enemyTitleName: '黄铜镇',
  };
  setTimeout(() => reg.ui.consortium?.updateData(page));
}

const { CONSORTIUM, CONSORTIUM_BOSS, MAIN } = consortiumBigType;

export default (): void => show(MAIN);

export const ready = (): void => show(CONSORTIUM);

export const match = (): void => show(CONSORTIUM, NEWS.userid);

export const trials = (): void => {
  Object.assign(reg.userMgr, {
    bussinessBossUnlockId: 3,
    bussinessBossRemainChallengeTimes: 2,
    bussinessBossTodayChallengeTimes: 1,
    bussinessBossScore: 1260,
    bussinessBossFirstKillId: 4,
    bussinessBossLastRecoverTime: reg.time.getServerTime() - 600,
  });
  show(CONSORTIUM_BOSS);
};

/** What is still closed says what opens it. */
export const locked = (node: Node): void => {
  reg.userMgr.systemOpenId = 2 ** reg.enum.systemOpenId.SYSTEM_CONSORTIUM;
  if (node.get(ConsortiumLay)) show(MAIN);
};
