import { reg } from '../../src/core/registry';

export default (): void => {
  reg.data.notice = {
    id: 1,
    title: '游戏公告',
    content:
      '<color=#c25f08><size=30>新店开张</size></color>\n镇上的老板们：\n本周六中午十二点，东篱市集开门迎客。头三天进店的掌柜都有一份心意。\n\n<color=#c25f08><size=30>小修小补</size></color>\n1.排行榜看得更清楚了。\n2.路灯换了新灯泡。',
  };
};
