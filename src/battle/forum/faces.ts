import { MINUTE } from '../../core/CommonTime';
import { reg } from '../../core/registry';
import { Label, type Node, Sprite } from '../../engine';
import { bindUnder } from '../../ui/bind';
import { getFormatIdentityName } from '../../ui/features/titles';
import { color } from '../../ui/kit/look';
import { ResMgr } from '../../ui/ResMgr';
import { showHead } from '../../ui/widgets/heads';

/** What a chairman and his guests have in common. */
export interface Attendee {
  playerId: number;
  name: string | null;
  fig: string | null;
  titleId: number | null;
  titleName: string | null;
  strongestTalentId: number | null;
}

/** Somebody's picture, in a frame of its own when it is the player himself. */
export function showFace(place: Node, isOwn: boolean, fig: string | null): void {
  const head = bindUnder(place, 'headSpr', Sprite);
  showHead(head, fig);
  ResMgr.loadSpf(isOwn ? 'ui/head-own' : 'ui/head', head.node.parent?.get(Sprite));
}

/** The plate below the talent whom somebody has sent. */
export function showWho(place: Node, { playerId, name, fig, titleId, titleName, strongestTalentId }: Attendee): void {
  const talent = bindUnder(place, 'talentSpr', Sprite);
  talent.node.active = Boolean(strongestTalentId);
  if (strongestTalentId) reg.commonUi.showTalentWholeIcon(talent.node, strongestTalentId);
  const plate = bindUnder(place, 'who', Sprite);
  ResMgr.loadSpf(isOwn(playerId) ? 'ui/row-own' : 'ui/row', plate);
  showFace(plate.node, isOwn(playerId), fig);
  const label = bindUnder(plate.node, 'nameLab', Label);
  label.text = name ?? '';
  const { good, link, text } = color;
  const isUnion = reg.userMgr.isUnionByUserId(playerId);
  label.node.color = isOwn(playerId) ? good.onLight : isUnion ? link.onLight : text.onLight;
  bindUnder(plate.node, 'titleLab', Label).text = getFormatIdentityName(titleId ?? 0, titleName);
}

export const isOwn = (playerId: number) => playerId === reg.userMgr.playerId;

/** What everybody learns in a minute in a forum of that chairman. */
export const experienceRate = (titleId: number | null): number => reg.db.StatusDB[titleId ?? 0]?.forumExp ?? 0;

export const minutesSince = (time: number): number =>
  Math.max(0, Math.floor((reg.time.getServerTime() - time) / MINUTE));
