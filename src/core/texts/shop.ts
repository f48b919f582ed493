/**
 * Captions of the shop and its tabs, the item box, and the notice that gold runs short.
 */
export const shop = {
  SC_shangchengLay_shangchengLab: '商  城',
  SC_shangchengLay_chakanLab: '点击查看',
  SC_shangchengLay_zuanshiLab: '钻石',
  SC_shangchengLay_libaoLab: '礼包',
  SC_shangchengLay_daojuLab: '道具',
  SC_dangeShangchengLay_jiesuoLab: '2级商会解锁',
  ITEM_titleBgSpr_lab: '保险箱',
  ITEM_allBut_Lab1: '全  部',
  ITEM_hechengBut_Lab1: '合  成',
  jinbibuzuLay_jinbibuzuLab: '金币不足',
};
