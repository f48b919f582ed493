import { reg } from '../../core/registry';

const PEOPLE = ['苏半夏', '江百川', '周慕言', '顾知行', '温以宁', '程野'];

export default (): void => {
  const { time, userMgr } = reg;
  userMgr.battleNotices1 = PEOPLE.map((nickname, index) => ({
    userid: 10_400_001 + index,
    nickname,
    times: 6 - (index % 2),
    lastupdatetime: time.getServerTime() - index ** 3 * 400,
    fightNickName: PEOPLE[(index + 2) % PEOPLE.length]!,
    titleId: 4 + 3 * index,
    titleName: '黄铜镇',
    headUrl: String(3 + 4 * index),
    unionName: index % 3 ? '算盘' : null,
    enemyUnionName: null,
    enemyTitleName: null,
    enemyTitleId: null,
    city: '黄铜镇',
  }));
};
