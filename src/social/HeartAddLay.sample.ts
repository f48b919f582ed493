/*
 * Fills the list of visitors with seven entries, or leaves it empty with no likes.
 */
import { wishType } from '../core/enums/social';
import { reg } from '../core/registry';
import type { WishRumorTemp } from '../net/records';

const NAMES = ['苏半夏', '江百川', '周慕言', '顾知行', '温以宁', '程野', '裴景'];

export default (): void => {
  const now = reg.time.getServerTime();
  reg.userMgr.heartNum = 3;
  // The third visitor spreads a rumour and the others like. Times lie 0, 600, 4800 and so on up to
  // 129600 before now, and indexes 0, 3 and 6 have no union.
  reg.userMgr.wishRumorList = NAMES.map(
    (nickname, index): WishRumorTemp => ({
      nickname,
      operType: index === 2 ? wishType.RUMOUR : wishType.LIKE,
      userid: index + 2,
      lastupdatetime: now - index ** 3 * 600,
      titleId: 9 - index,
      titleName: '柳桥市',
      headUrl: `${3 + 5 * index}`,
      unionName: index % 3 ? '晨曦' : '',
      city: '柳桥市',
    }),
  );
};

export const forgotten = (): void => {
  reg.userMgr.heartNum = 0;
  reg.userMgr.wishRumorList = [];
};
