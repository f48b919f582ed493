import { reg } from '../../core/registry';
import { Label as EngineLabel, type Node, Sprite } from '../../engine';
import { heartPercent } from '../../player/friends';
import type { Num } from '../../player/values';
import { bindUnder } from '../../ui/bind';
import { color, Label, Picture, Piece, type Place } from '../../ui/kit';
import { ResMgr } from '../../ui/ResMgr';

/** Room for them: a heart with its per cent. */
export const Hearts = (place: Place) => (
  <Piece look="pill" width={106} height={42} {...place}>
    <Picture name="xinIcon" path="myGui/common/home_icon_05" size={40} x={-32} />
    <Label name="xinLab" style="number" size={22} color={color.text.onDark} x={17} width={64} />
  </Piece>
);

export function showHearts(pill: Node, hearts: Num | null): void {
  if (hearts === null || !Number.isInteger(Number(hearts))) return;
  const percent = heartPercent(hearts);
  const isLiked = percent >= 0;
  const label = bindUnder(pill, 'xinLab', EngineLabel);
  const { WHITE, RED } = reg.enum.colorType;
  label.text = `${isLiked ? '+' : ''}${percent}%`;
  label.node.color = isLiked ? WHITE : RED;
  ResMgr.loadSpf(`myGui/common/home_icon_0${isLiked ? 5 : 6}`, bindUnder(pill, 'xinIcon', Sprite));
}
