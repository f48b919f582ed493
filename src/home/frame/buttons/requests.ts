import { systemOpenId as S } from '../../../core/enums/home';
import { rankType } from '../../../core/enums/social';
import { reg } from '../../../core/registry';
import type { UserMgr } from '../../../player/UserMgr';
import { marks } from './marks';

/** What the player state lacks when the town opens. The push handlers take the replies. */
export function MainSendMsg(): void {
  askForSystems(system => reg.userMgr.getSystemIsOpenById(system));
  reg.net.sendPbMsg(reg.pb.M_ID_BOX_GETINFO);
}

/** What it lacks of those systems: of all that are open, and later of each that opens. */
export function askForSystems(isWanted: (system: number) => boolean): void {
  const { net, pb } = reg;
  if (isWanted(S.SYSTEM_VEHICLESHOW)) net.sendPbMsg(pb.M_ID_VEHICLESHOW_Info);
  if (isWanted(S.SYSTEM_RICH)) net.sendPbMsg(pb.M_ID_RICH_AREA_FIGHT_RECORD_LIST);
  if (isWanted(S.SYSTEM_TOP_FORUM)) {
    net.sendPbMsg(pb.M_ID_TOPFORUM_GET_SKILL);
    net.sendPbMsg(pb.M_ID_TOPFORUM_GET_ALLINFO);
  }
  if (isWanted(S.SYSTEM_COLLEGE)) net.sendPbMsg(pb.M_ID_DAXUE_GETALL);
  if (isWanted(S.SYSTEM_TRADE_WAR)) net.sendPbMsg(pb.M_ID_GET_WORLD_BOSS_GROUP_INFO);
}

/** Of this server, with somebody to be worshipped. */
export const BOARDS = [rankType.GOLD_SPEED, rankType.CONSORTIUM_TURN_TIMES, rankType.TALENT_ATTRI];

/** The boards that tell whether somebody can be worshipped: first those of this server. */
export function askForBoards(player: UserMgr): void {
  const { GOLD_SPEED, UNION } = rankType;
  if (!marks.isSendRankMsg) {
    marks.isSendRankMsg = true;
    const missing = BOARDS.filter(board => !player.rankList[board]);
    for (const board of missing) player.sendRankMsg(board);
    if (missing.length) return;
  }
  if (marks.isSendCrossRankMsg || reg.config.isHideCrossRank) return;
  marks.isSendCrossRankMsg = true;
  if (!player.crossRankList[GOLD_SPEED]) player.sendCrossRankMsg(GOLD_SPEED);
  if (!player.crossRankList[UNION]) player.sendCrossUnionRankMsg();
}

/** The player's seats in the rich area. Says whether this call has asked. */
export function askForSeats(player: UserMgr): boolean {
  if (marks.isSendGetRankList) return false;
  marks.isSendGetRankList = true;
  player.sendGetRichPlayerData(player.playerId);
  return true;
}
