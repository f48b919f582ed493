import { reg } from '../../src/core/registry';
import type { Node } from '../../src/engine';
import { bindUnder } from '../../src/ui/bind';
import { ScrollViewEx } from '../../src/ui/ScrollViewEx';
import { CountdownLine } from '../../src/ui/widgets/CountdownLine';
import { fillList } from '../../src/ui/widgets/fillList';
import { ProgressRow } from '../../src/ui/widgets/rows';

const TASKS = [
  { title: '招募员工到50人', value: 50, target: 50, state: 'claimable' },
  { title: '升级建筑3次', value: 1, target: 3, state: 'open' },
  { title: '投资10次', value: 4, target: 10, state: 'open' },
  { title: '登录游戏', value: 1, target: 1, state: 'claimed' },
] as const;

export default (page: Node): void => {
  bindUnder(page, 'timeLab', CountdownLine).until(reg.time.getServerTime() + 9000);
  fillList(bindUnder(page, 'list', ScrollViewEx), {
    records: () => TASKS,
    fill: (row, task) =>
      row.get(ProgressRow)?.show({ ...task, prizes: '100001=500000;100002=200;300001=2', tap: () => {} }),
  });
};
