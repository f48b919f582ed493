import { reg } from '../../src/core/registry';
import type { Node } from '../../src/engine';
import { bindUnder } from '../../src/ui/bind';
import { ScrollViewEx } from '../../src/ui/ScrollViewEx';
import { fillList } from '../../src/ui/widgets/fillList';
import { type Entry, EntryRow } from '../../src/ui/widgets/rows';

const tap = () => {};

const entries = (): Entry[] => {
  const [gold, diamond] = reg.goods.getResPathByPrizes('100001=500000;100002=200')!;
  return [
    { picture: gold!, title: '金币', note: 'X3', lines: ['立即获得'], button: { text: '购买', tap }, value: '60钻石' },
    { picture: diamond!, title: '每日钻石', lines: ['已连续领取3天', '明天双倍'], isDone: true },
    {
      picture: 'icon/notice',
      title: '派遣人才',
      note: 'Lv12',
      lines: ['赚速+25%'],
      button: { text: '前往', tap, tone: 'blue' },
    },
    { title: '没有图片', lines: ['只有文字和按钮'], button: { text: '领取', tap, tone: 'green', isRed: true } },
    { title: '一行字', value: '2026-2-11' },
  ];
};

const show = (page: Node, records: Entry[]): void =>
  fillList(bindUnder(page, 'list', ScrollViewEx), {
    row: EntryRow,
    records: () => records,
    fill: (row, entry) => row.show(entry),
  });

export default (page: Node): void => show(page, entries());

export const empty = (page: Node): void => show(page, []);
