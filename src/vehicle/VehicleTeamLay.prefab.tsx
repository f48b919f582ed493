import { part, prefab, Widget } from '../engine';
import { Badge, color, Full, Head, Picture, Rich, Row, Scrim, SecondaryButton, Stage } from '../ui/kit';
import { FullPage } from '../ui/layout/FullPage';
import { VehicleTeamLay } from './VehicleTeamLay';

const CAR = 330;

/** A float with two vehicles, each under its lamp. It drives in from the right as soon as they are on it. */
const Float = ({ index, y }: { index: number; y: number }) => (
  <Stage name={`row${index}`} anchorX={0} x={-375} y={y} width={750} height={260} active={false}>
    <Picture path="stage/float" x={375} y={-74} />
    {[193, 557].map((x, i) => (
      <Stage name={`car${i + 1}`} x={x}>
        <Picture
          name="lampSpr"
          path="ui/glow"
          color={color.brass.light}
          width={360}
          height={300}
          y={10}
          active={false}
        />
        <Picture name="carSpr" size={CAR} y={16} />
      </Stage>
    ))}
  </Stage>
);

/** Somebody's vehicles drive through the town, six at a time. */
export default prefab('prefabs/ZJ_goOutLay', () => (
  <Full name="VehicleTeamLay" parts={[part(FullPage), part(VehicleTeamLay)]}>
    <Picture path="stage/boulevard" />
    <node name="vehicleLay" width={750} height={1000} anchorY={1} y={497} parts={[part(Widget, { left: 0, right: 0 })]}>
      <Float index={1} y={-200} />
      <Float index={2} y={-500} />
      <Float index={3} y={-800} />
    </node>
    <Picture path="stage/paperRain" name="paperSpr" y={80} />
    <Stage name="fireworks" y={420} />
    <node width={750} height={190} parts={[part(Widget, { left: 0, right: 0, top: 0 })]}>
      <Scrim y={10} height={200} />
      <Head name="headSpr" side={116} x={-298} y={14} />
      <Row anchorX={0} room={540} x={-200} y={30}>
        <Rich name="nameRit" size={30} color={color.text.onDark} />
      </Row>
      <Badge name="titleSpr" width={190} height={42} x={-118} y={-22} />
    </node>
    <node width={750} height={120} parts={[part(Widget, { left: 0, right: 0, bottom: 12 })]}>
      <SecondaryButton name="skipBut" text="ZJ_cheduichuxingLay_skipBut_Lab" width={220} />
    </node>
  </Full>
));
