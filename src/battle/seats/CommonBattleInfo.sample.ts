import { reg } from '../../core/registry';
import { openArea } from './sample';

export default (): void => {
  const { held, now } = openArea();
  reg.userMgr.battleNotices2 = held.slice(0, 6).map((seat, index) => ({
    enmyUserId: seat.userId!,
    enmyNickName: seat.nickname!,
    lastupdatetime: now - index ** 3 * 1400,
    richareaId: String(100 + 77 * index),
    isWin: index % 3 === 0,
    titleId: 4 + 3 * index,
    titleName: '黄铜镇',
    headUrl: seat.headUrl,
    unionName: seat.unionName,
    city: '黄铜镇',
  }));
};

export const empty = openArea;
