/*
 * Lays out the nodes of one chat row: two mirrored bubbles, a notice and an invitation to a
 * banquet, of which `TalkRow` shows one at a time. `TalkRow` finds them by name, so a name changed
 * here must change there too; `descRit` may occur twice because it is looked up beneath the layout
 * in use. Font sizes and widths of the two notices come from the constants that `TalkRow` measures
 * with, which keeps the computed heights true to what is drawn.
 */
import { part, prefab } from '../../engine';
import {
  Badge,
  City,
  color,
  Head,
  Icon,
  Label,
  ListRow,
  Picture,
  Piece,
  Rich,
  Row,
  SecondaryButton,
  Speech,
  Stage,
} from '../../ui/kit';
import { NOTICE, PARTY_NOTICE, ROW_WIDTH, TalkRow } from './TalkRow';

/**
 * The same 136 that `TalkRow` takes as the least height of a bubble row; the two must change
 * together.
 */
const HEIGHT = 136;

/** Who speaks, and below it what he says; the player himself at the right. */
const Bubble = ({ name, isOwn = false }: { name: string; isOwn?: boolean }) => {
  // Mirrors the offsets: the head stands at 254 for the player and at -254 for others.
  const side = isOwn ? 1 : -1;
  return (
    <Stage name={name} width={ROW_WIDTH} height={HEIGHT} y={-HEIGHT / 2}>
      <Head side={92} x={side * 254} y={20} />
      <Badge width={118} height={34} x={side * 246} y={-44} />
      <Row height={32} gap={8} room={490} anchorX={isOwn ? 1 : 0} x={side * 192} y={50}>
        <Piece name="Spr" look="i-up" width={26} height={26} active={false} />
        <Picture name="vipSpr" width={66} height={30} active={false} />
        <Rich name="idRit" size={22} />
        <City />
        <Label name="shijianLab" size={20} color={color.text.onLightHint} />
      </Row>
      <Speech name="duihuaRiT" isOwn={isOwn} x={side * 202} y={30} />
    </Stage>
  );
};

/** A line of any chat; it hangs from its upper edge, as high as its text. */
export const TalkPiece = () => (
  <node name="LT_liaotianSpr" width={ROW_WIDTH} height={HEIGHT} anchorY={1} parts={[part(TalkRow)]}>
    <Bubble name="chatLeftLay" />
    <Bubble name="chatRightLay" isOwn />
    <ListRow name="noticeLay" look="row-2" width={ROW_WIDTH} height={NOTICE.least}>
      <Icon icon="notice" size={46} x={-268} y={2} />
      <Rich name="descRit" size={NOTICE.fontSize} width={NOTICE.maxWidth} x={24} y={2} />
    </ListRow>
    <ListRow name="partyLay" look="row-1" width={ROW_WIDTH} height={PARTY_NOTICE.least}>
      <Picture path="stage/laidTable" width={118} height={92} x={-240} y={4} />
      <Rich name="descRit" size={PARTY_NOTICE.fontSize} width={PARTY_NOTICE.maxWidth} x={-28} y={2} />
      <SecondaryButton name="partyBut" text="入席" scale="small" height={72} width={146} x={214} y={2} />
    </ListRow>
  </node>
);

export default prefab('prefabs/LT_liaotianSpr', TalkPiece);
