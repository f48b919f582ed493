/**
 * Captions of the limited offers and the ranking rewards; {0} takes the price in yuan.
 */
export const activity = {
  HD_xyuanlibaoLay_shijianLab: '每日限购一次',
  HD_xyuanlibaoLay_shijianLab2: '每周限购一次',
  HD_xyuanlibaoLay_qianggouBut_Lab: '{0}元抢购',
  HD_xyuanlibaoLay_qianggouBut_Lab1: '已购买',
  HD_jiangliLay_biaotiLab: '排名奖励',
  HD_jiangliLay_xiaohaoLab: '当前消耗：',
  HD_rank_without: '未上榜',
};
