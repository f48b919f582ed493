import { prefab } from '../engine';
import {
  Card,
  color,
  Label,
  Picture,
  Piece,
  Plate,
  Popup,
  SecondaryButton,
  Showroom,
  Stage,
  VehicleStars,
} from '../ui/kit';
import { Prizes } from '../ui/widgets/pieces';
import { VehicleRewardLay } from './VehicleRewardLay';

/** What a stand gives away, and how well one knows its vehicle. */
export default prefab('prefabs/ZJ_carRewardLay', () => (
  <Popup component={VehicleRewardLay} text="奖品一览" height={846}>
    <Showroom hall="myGui/singleCar/station_6" height={420} carSize={500} carY={44}>
      <Piece look="pill" width={142} height={54} x={-226} y={164}>
        <Picture name="iconSpr" path="myGui/vehicle/qinqie" size={42} x={-42} />
        <Label name="closeLab" size={25} color={color.text.onDarkGold} x={22} />
      </Piece>
      <VehicleStars name="stars" side={42} y={-120} />
      <Plate lab="nameLab" width={320} height={56} size={33} y={-170} />
    </Showroom>
    <Card height={180}>
      <Prizes count={4} side={124} gap={22} />
    </Card>
    <Stage height={100}>
      <SecondaryButton name="backBut" text="返回" width={260} />
    </Stage>
  </Popup>
));
