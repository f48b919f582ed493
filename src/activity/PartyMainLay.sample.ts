import { banquetType } from '../core/enums/social';
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { banquets, ownBanquet, seats } from './banquet.sample';
import { PartyMainLay } from './PartyMainLay';

/** As a guest sees it who has not sat down. */
export default (node: Node): void =>
  node.get(PartyMainLay)!.setData({ mainParty: { ...banquets()[0]!, member: 4 }, list: seats(4) });

export const host = (node: Node): void => {
  reg.userMgr.nextInviteTs = reg.time.getServerTime() + 252;
  node.get(PartyMainLay)!.setData(ownBanquet(4));
};

/** Only friends are asked to a private one. */
export const privately = (node: Node): void => {
  const { mainParty, list } = ownBanquet(6);
  node.get(PartyMainLay)!.setData({ mainParty: { ...mainParty, tableType: banquetType.PRIVATE }, list });
};
