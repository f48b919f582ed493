import { reg } from '../../core/registry';
import type { Node } from '../../engine';
import type { smConsortiumRecordList } from '../../net/records';
import { bindUnder } from '../../ui/bind';
import { Tabs } from '../../ui/widgets/Tabs';

const PEOPLE = ['钱多多', '沈大掌柜', '林家小宝', '顾知行', '江百川'];

/** Visits of every kind: matches, revenge and challenges, with and without harm, one answered already. */
function answer(_id: unknown, _body: unknown, received: (reply: smConsortiumRecordList) => void): void {
  const foes = PEOPLE.map((enmyNickname, index) => ({
    enmyUserId: 10_400_001 + index,
    enmyNickname,
    lastupdatetime: reg.time.getServerTime() - index ** 3 * 900,
    enemyTitleId: 4 + 3 * index,
    enemyTitleName: '黄铜镇',
    headUrl: String(3 + 4 * index),
    unionName: index % 2 ? '算盘' : null,
    city: '黄铜镇',
  }));
  received({
    recordlist: foes.map((foe, index) => ({
      ...foe,
      killTalentCount: index && 7 - index,
      score: 800,
      isFight: index === 1,
      attackType: index % 3,
    })),
    enemylist: foes.slice(1).map((foe, index) => ({ ...foe, enmyScore: 1350 - 220 * index })),
  });
}

export default (): void => {
  Object.assign(reg.net, { sendPbMsg: answer });
};

export const enemies = (node: Node): void => {
  Object.assign(reg.net, { sendPbMsg: answer });
  bindUnder(node, 'tabs', Tabs).chosen = 1;
};
