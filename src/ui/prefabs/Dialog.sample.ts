import type { Node } from '../../engine';
import { DialogLay, type DialogOptions } from '../DialogLay';

const ask = (options: DialogOptions) => (node: Node) => node.get(DialogLay)?.setData(options);

export default ask({
  title: '温馨提示',
  content: '网络不稳定，是否重新连接？',
  leftFun: () => {},
  rightFun: () => {},
});

/** One answer costs something, the other can't be given. */
export const priced = ask({
  title: '温馨提示',
  content: '是否立即完成装修？',
  leftData: { name: '等待', gray: 1 },
  rightData: { name: '完成', award: '100002=200' },
});

export const long = ask({
  title: '服务器维护公告',
  content: '各位老板请注意，商会将于今晚对全城街道进行整修，期间店铺暂停营业。'.repeat(8),
  isMultLine: true,
  hideCloseBtn: true,
  rightData: { name: '知道了' },
});

/** Bright colours are made for dark ground. */
export const told = ask({
  title: '翻倍卡加成：x200%',
  content:
    '<color=#FFFFFF><outline color=#372605 width=2>到期时间：<color=#FFC62D>3小时<br/><color=#FFF600>重复使用翻倍卡将延长到期时间</outline>',
});
