import { mainButType as B } from '../../../core/enums/home';
import { Node } from '../../../engine';
import { bindUnder } from '../../../ui/bind';

/** Where the button of each type is: names from the scene down. The types without one have no button. */
export const PLACES: Record<number, string> = {
  [B.BAG]: 'bagBut',
  [B.MAIL]: 'mailBut',
  [B.MANAGER]: 'managerBut',
  [B.SHOP]: 'shopBut',
  [B.ACTIVITY_REWARD]: 'activityRewardBut',
  [B.ACTIVITY_RECHARGE]: 'activityChargeBut',
  [B.ACTIVITY_RANK]: 'activityRankBut',
  [B.OPEN_SERVER]: 'openSevenBut2',
  [B.CHARGE_REWARD]: 'chargeRewardBut',
  [B.WEEK_CARD]: 'monthCardBut',
  [B.DAILY]: 'dailyBut',
  [B.FRIEND]: 'friendBut',
  [B.BUILD]: 'leftBottomLay/industryBut',
  [B.MISSION]: 'leftBottomLay/missionBut',
  [B.INVEST]: 'leftBottomLay/investBut',
  [B.CONSORTIUM]: 'leftBottomLay/consortiumBut',
  [B.RICH]: 'leftBottomLay/richBut',
  [B.TALENT]: 'leftBottomLay/talentBut',
  [B.RANK]: 'mansionLay/airship',
  [B.GUANLI]: 'mansionLay/guanliBut/nameSpr',
  [B.VEHICLE]: 'mansionLay/vehicleBut',
  [B.IDENTITY]: 'myselfUILay/identityBut',
  [B.WISH_RUMOR]: 'xinBg',
  [B.FREE_GIFT]: 'freeGiftBut',
  [B.SMALL_GIFT]: 'smallGiftBut',
  [B.LUCK_POOL]: 'luckPoolBut',
  [B.VIP_SERVER]: 'serviceBut',
  [B.UNION]: 'unionBut',
  [B.SIGNIN]: 'signInBut',
  [B.FAME_HALL]: 'mansionLay/fameBut',
  [B.COLLEGE]: 'mansionLay/collegeBut',
  [B.TOP_FORUM]: 'mansionLay/huiyizhongxin',
  [B.ACTIVITY_FESTIVAL]: 'festivalActBut',
  [B.ABROAD]: 'abroadBut',
  [B.ACTIVITY_THREE]: 'threeRechargeBut',
  [B.RICH_BOX]: 'boxBut',
  [B.WELFARE]: 'welfareBut',
  [B.SERVICE]: 'kefuBut',
};

/** A node by names from the scene down, each anywhere beneath the one before. */
export const nodeAt = (scene: Node, place: string): Node =>
  place.split('/').reduce((node, name) => bindUnder(node, name, Node), scene);
