import { noticeType } from '../../core/enums/home';
import { FRIEND_ITEM_TYPE } from '../../core/enums/social';
import { reg } from '../../core/registry';
import { Label, Node, RichText, Sprite } from '../../engine';
import type { smSyncWorldTalk } from '../../net/records';
import { TALKS } from '../../player/chat';
import { num } from '../../player/values';
import { bindUnder } from '../bind';
import { onTap } from '../common/taps';
import { showVip } from '../widgets/heads';
import { updatePlayerHeadImgByData } from './pictures';
import { ownTitlePlace } from './titles';

/** A line of a chat, or a notice among them. Players' texts are stored escaped. */
type Line = Partial<smSyncWorldTalk> & { isPartyMarster?: boolean | null };

const BROWN = '<outline color=#583016width=0><color=#583016>';

/** Fills a row of a chat: who says it, since when, and what. A tap tells what can be done with the writer. */
export function showPlayerTalkUiInfo(row: Node, line: Line): void {
  const { commonUi, time, userMgr } = reg;
  const isTalk = TALKS.includes(line.type ?? noticeType.WORLD_TALK);
  const part = (name: string) => bindUnder(row, name, Node);
  userMgr.updatePlayerNameUnionNameShow(bindUnder(row, 'idRit', RichText), line.sendName, line.unionName);
  bindUnder(row, 'shijianLab', Label).text = time.timeToSubTimeString(num(line.sendTime));
  if (isTalk) updatePlayerHeadImgByData(line.headUrl ?? null, part('headSpr'));
  bindUnder(row, 'duihuaRiT', RichText).text = isTalk ? `${BROWN}${line.content}</c></outline>` : (line.content ?? '');
  showVip(bindUnder(row, 'vipSpr', Sprite), line.vipLevel);
  const { city, titleId, titleName } = standingOf(line);
  commonUi.updateCityInfoByCityName(part('cityInfo'), city);
  commonUi.updateIndetityInfoByData(part('identityBut'), titleId, titleName);
  part('Spr').active = Boolean(line.isPartyMarster);
  onTap(row, line.sendId === userMgr.playerId ? null : () => showActions(row, line));
}

/** What the writer is today, if it is known, and else what he was when he wrote. */
function standingOf(line: Line): Pick<Line, 'city' | 'titleId' | 'titleName'> {
  const { db, userMgr } = reg;
  if (line.sendId !== userMgr.playerId) return userMgr.getFriendByUserId(num(line.sendId)) ?? line;
  const { city, identityId } = userMgr;
  return db.StatusDB[identityId] ? { city, titleId: identityId, titleName: ownTitlePlace() } : { ...line, city };
}

function showActions(row: Node, { sendId, sendName }: Line): void {
  const { x, y } = row.worldPosition;
  const friend = { playerId: num(sendId), playerName: sendName };
  const record = { friend, state: FRIEND_ITEM_TYPE.RANK, posX: x, posY: y };
  reg.commonUi.createFirendButManager(record);
}
