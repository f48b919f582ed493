import { part, Widget } from '../../engine';
import {
  Countdown,
  Counter,
  color,
  Full,
  Head,
  IconButton,
  Label,
  Picture,
  Piece,
  Rich,
  Row,
  Scrim,
  size,
} from '../../ui/kit';
import { Hearts } from './hearts';
import { IdentityBadge } from './IdentityBadge';
import { VisitedTown } from './VisitedTown';

const HEIGHT = size.topBar;
/** Above the tabs. */
const BOTTOM = size.tabBar + 14;

/** Whose town it is. */
const Host = () => (
  <node name="playerInfoLay" width={640} height={HEIGHT} parts={[part(Widget, { left: 0, top: 0 })]}>
    <node width={108} height={108} x={-252} y={7}>
      <Head side={108} />
      <Picture name="vipSpr" y={-51} />
    </node>
    <Rich name="playerHomeRit" size={28} color={color.text.onDark} anchorX={0} x={-184} y={40} />
    <Label name="unionLab" style="captionOnMap" align="left" x={-184} y={4} width={400} />
    <Counter name="goldBgSpf" lab="goldLab" width={232} height={42} x={-68} y={-38} />
    <Counter name="speedBgSpf" lab="speedLab" icon="speed" inside width={252} height={42} x={186} y={-38} />
  </node>
);

/** What a visitor can leave behind, with what it takes and when it can be done again. */
const Deed = ({ name, text }: { name: string; text: string }) => (
  <IconButton name={name} text={text} path={`myGui/home/${name}`} width={170}>
    <Piece look="pill" width={168} height={36} y={-71}>
      <Rich name="infoRit" size={21} align="center" color={color.text.onDark} />
    </Piece>
    <node name="daojishi" y={70} active={false}>
      <Countdown name="lab" width={140} />
    </node>
  </IconButton>
);

/** Over another player's town. */
export const Visit = () => (
  <Full name="otherUILay" active={false} parts={[part(VisitedTown)]}>
    <Scrim parts={[part(Widget, { left: 0, right: 0, top: 0 })]} />
    <Host />
    <node name="rightTopLay" width={110} height={240} parts={[part(Widget, { right: 16, top: 78 })]}>
      <Hearts name="xinSpr" y={85} />
      <node y={-26}>
        <IdentityBadge />
      </node>
    </node>
    <node width={size.iconButton} height={112} parts={[part(Widget, { left: 8, bottom: BOTTOM })]}>
      <IconButton name="worldCircleBut" text="回家" path="myGui/home/worldCircleBut" />
    </node>
    <node width={400} height={150} parts={[part(Widget, { centerX: 0, bottom: BOTTOM })]}>
      <Row name="butLay" gap={12} y={19}>
        <Deed name="likeBut" text="点赞" />
        <Deed name="rumorBut" text="散布谣言" />
      </Row>
    </node>
    <node
      name="rightBottomLay"
      width={size.iconButton}
      height={230}
      parts={[part(Widget, { right: 8, bottom: BOTTOM })]}
    >
      <IconButton name="vehicleBut" text="座驾" path="myGui/home/vehicleBut" y={58} />
      <IconButton name="talentBut" text="人才" path="myGui/home/talentBut" y={-58} />
    </node>
  </Full>
);
