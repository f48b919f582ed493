import { Mask, part, prefab } from '../engine';
import { Badge, Head, Label, ListRow, Picture, Popup, SecondaryButton, Space, Stage } from '../ui/kit';
import { VehicleGoOutLay } from './VehicleGoOutLay';

const [WIDTH, HEIGHT] = [638, 700];

/** Somebody's vehicles come by on four roads, as seen from above the town. */
export default prefab('prefabs/ZJ_cheduichuxingLay', () => (
  <Popup component={VehicleGoOutLay} height={1040} close={false} isClose={0} gap={16}>
    <Stage width={WIDTH} height={92}>
      <ListRow look="row-1" height={142} y={25}>
        <Head name="headSpr" side={112} x={-244} y={2} />
        <Label name="nameLab" size={32} align="left" x={-168} y={28} width={440} />
        <Badge name="titleSpr" width={200} height={42} x={-68} y={-26} />
      </ListRow>
    </Stage>
    <Stage width={WIDTH} height={HEIGHT}>
      <Picture path="stage/avenue" />
      <node width={WIDTH - 12} height={HEIGHT - 12} parts={[part(Mask, { radius: 20 })]}>
        <Space name="vehicleLay" anchorX={0} anchorY={0} x={-WIDTH / 2} y={-HEIGHT / 2} width={WIDTH} height={HEIGHT} />
      </node>
    </Stage>
    <SecondaryButton name="skipBut" text="ZJ_cheduichuxingLay_skipBut_Lab" width={240} />
  </Popup>
));
