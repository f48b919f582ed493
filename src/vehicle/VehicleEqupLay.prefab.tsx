import { part, prefab } from '../engine';
import {
  Amount,
  Column,
  color,
  EmptyState,
  Head,
  Label,
  List,
  Picture,
  Piece,
  Popup,
  PrimaryButton,
  Row,
  Stage,
  Value,
  VehicleRow,
} from '../ui/kit';
import { DriverWaits } from './DriverWaits';
import { VehicleEqupLay } from './VehicleEqupLay';

/** Up to the button. */
const ROOM = 280;

/** A vehicle, what it would do for the talent, and who drives it now. */
const Offer = () => (
  <VehicleRow name="row">
    <Column anchorX={0} x={-122} y={-36} height={74} gap={4} align="start">
      <Row anchorX={0} height={30} gap={8} room={ROOM}>
        <Value text="ZJ_zuojiaLay_zizhiLab" lab="aptLab" />
        <Value text="技能：" lab="skillLab" />
      </Row>
      <Row anchorX={0} height={34} gap={4} room={ROOM}>
        <Picture name="talentJobSpr" size={30} />
        <Value text="RC_genghuanzuojiaLay_nengliLab" lab="gainLab" ink={color.good.onLight} />
      </Row>
    </Column>
    <Stage name="driverLay" x={-170} y={-38}>
      <Head name="driverSpr" side={62} />
      <Piece name="equipedSpr" look="tick" width={32} height={32} x={26} y={-22} />
    </Stage>
    <Label name="freeLab" size={20} color={color.good.onLight} x={232} y={50} width={160} />
    <Amount name="priceLay" icon="diamond" lab="priceLab" x={236} y={50} />
    <PrimaryButton name="anniuBut" lab="anniuLab" width={142} height={76} x={236} y={-16} />
  </VehicleRow>
);

/** A vehicle for a talent. */
export default prefab('prefabs/RC_genghuanzuojiaLay', () => (
  <Popup
    component={VehicleEqupLay}
    parts={[part(DriverWaits)]}
    text="RC_genghuanzuojiaLay_bgSpr_biaotiLab"
    height={1100}
    over={<EmptyState name="noCarSpr" icon="garage" text="还没有座驾" />}
  >
    <List name="list" width={640} height={988}>
      <Stage width={640} height={175}>
        <Offer />
      </Stage>
    </List>
  </Popup>
));
