import { Node, Sprite } from '../../src/engine';
import { bindUnder } from '../../src/ui/bind';
import { ScrollViewEx } from '../../src/ui/ScrollViewEx';
import { fillList } from '../../src/ui/widgets/fillList';
import { showHead } from '../../src/ui/widgets/PlayerCard';
import { RankRow } from '../../src/ui/widgets/rows';
import { fill } from './fill';

const PLAYERS = ['苏半夏', '江百川', '周慕言', '顾知行', '程野', '温以宁'].map((playerName, index) => ({
  playerId: index + 1,
  playerName,
  headUrl: String(index + 3),
  titleId: 9 - index,
  city: '杭州',
  speed: `${(3.52 - index * 0.4).toFixed(2)}亿`,
}));

const own = { playerId: 9, playerName: '林家小宝', headUrl: '1', titleId: 3, city: '杭州' };

export default (page: Node): void => {
  for (const [index, { playerName, headUrl, speed }] of PLAYERS.slice(0, 3).entries()) {
    const winner = `winner${index + 1}`;
    fill(page, { [`${winner}/nameLab`]: playerName, [`${winner}/valueLab`]: speed });
    showHead(bindUnder(bindUnder(page, winner, Node), 'headSpr', Sprite), headUrl);
  }
  fill(page, { 'worshipBut/redSpr': true });
  bindUnder(page, 'ownRow', RankRow).show(56, own, '128.6万', true);
  fillList(bindUnder(page, 'list', ScrollViewEx), {
    records: () => PLAYERS,
    fill: (row, player, index) => row.get(RankRow)?.show(index + 1, player, player.speed, false),
  });
};
