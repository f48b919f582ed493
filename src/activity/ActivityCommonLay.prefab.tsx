import { Button, part, prefab, Widget } from '../engine';
import {
  CloseButton,
  color,
  Foot,
  Full,
  Ground,
  Label,
  PAPER,
  Picture,
  Piece,
  Plate,
  PrimaryButton,
  RedPoint,
  Rich,
  RoundButton,
  Row,
  Stage,
  Sticker,
  Streets,
} from '../ui/kit';
import { FullPage } from '../ui/layout/FullPage';
import { ActivityCommonLay } from './ActivityCommonLay';

/** One of the ways into the festival. */
const Way = ({ name, icon, text }: { name: string; icon: string; text: string }) => (
  <Piece name={name} look="row-1" width={165} height={146} parts={[part(Button)]}>
    <Sticker icon={icon} size={72} y={22} />
    <Label text={text} size={26} y={-42} />
    <RedPoint x={74} y={64} />
  </Piece>
);

/** The festival at night: its name above, the ways into it before the stage, and what it is about. */
export default prefab('prefabs/HD_commonLay', () => (
  <Full name="ActivityCommonLay" parts={[part(FullPage), part(ActivityCommonLay)]}>
    <Streets />
    <Picture name="actBg" />
    <node width={750} height={240} parts={[part(Widget, { centerX: 0, top: 0 })]}>
      <Picture name="actTitle" y={10} />
      <RoundButton name="wenhaoBut" glyph="help" diameter={70} x={-322} y={66} />
      <CloseButton name="guanbiBut" x={321} y={66} />
      <Stage name="timeSpr" y={-78}>
        <Plate lab="time" quality={5} width={460} height={52} size={27} />
      </Stage>
    </node>
    <PrimaryButton name="enterBtn" text="进入活动" scale="large" width={330} height={104} y={36} />
    <Foot top={-107}>
      <Row name="btnLay" width={PAPER} height={150} gap={14}>
        <Way name="actShopBtn" icon="gift" text="节日礼包" />
        <Way name="partyBtn" icon="banquet" text="节日宴会" />
        <Way name="scoreShopBtn" icon="shop" text="积分商店" />
        <Way name="rankBtn" icon="ranks" text="排行榜" />
      </Row>
      <Ground name="bottomSpr" look="dark" width={PAPER} height={300}>
        <Rich name="des" size={27} color={color.text.onDark} width={660} />
      </Ground>
    </Foot>
  </Full>
));
