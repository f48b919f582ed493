/**
 * Captions shared between screens; Common_gold1 takes two amounts, around its arrow.
 */
export const common = {
  GK_Tip: '温馨提示',
  GK_Tip_Message: '对面财力雄厚，我们损耗将会极大，确定要挑战？\n',
  GK_Tip_Message1: '无网络，麻烦检查您的网络？',
  Common_diamond: '{0}钻',
  Common_gold: '{0}金',
  Common_gold1: '{0}金 → {1}金',
  commonRewardLay_tipLab: '点击任意地方关闭',
};
