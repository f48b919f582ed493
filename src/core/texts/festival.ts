/**
 * Texts on earning and spending festival points, and the party's announcement.
 */
export const festival = {
  HD_CommonTips:
    '点击豪宅、商战争霸、复仇均可获得活动道具\n使用道具、开启宴会及参加宴会均可获得活动积分。\n积分可用于兑换物品，累积获得积分可进入排行榜！\n',
  PartySucceedTips: '主人:派对已经开启！\n快去聊天频道喊大家来嗨',
};
