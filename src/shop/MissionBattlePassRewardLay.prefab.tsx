/*
 * Lays out four alternative layers on one lit stage: a building, a talent, a vehicle and a
 * mansion. MissionBattlePassRewardLay turns on one of them at a time and fills it. The names
 * nameLab and quedingBut recur from layer to layer, so they have to be looked up beneath their
 * layer and not from the root.
 */
import { prefab } from '../engine';
import {
  Amount,
  BigRibbon,
  color,
  Label,
  Moment,
  Picture,
  Piece,
  type Place,
  PrimaryButton,
  Row,
  SecondaryButton,
  VehicleStars,
} from '../ui/kit';
import { MissionBattlePassRewardLay } from './MissionBattlePassRewardLay';

/** To take note of it, or to go there at once. */
const Choice = ({ go, text }: { go: string; text: string }) => (
  <Row width={640} height={100} gap={28} y={-500}>
    <SecondaryButton name="quedingBut" text="确 定" scale="large" width={270} />
    <PrimaryButton name={go} text={text} scale="large" width={310} />
  </Row>
);

/**
 * The place is spread last, so a scale passed in would replace the 1.25; the uses below pass only
 * y.
 */
const Stand = (place: Place) => <Picture path="stage/podium" scaleX={1.25} scaleY={1.25} {...place} />;

/**
 * All four layers start inactive, so none is seen before the component chooses. The first three
 * end in a Choice, whose second button has a name of its own in each layer, as the component binds
 * those from the root. The mansion has nowhere to go and gets a single quedingBut, which the
 * component expects in every layer.
 */
export default prefab('prefabs/GK_guankajiesuoLay', () => (
  <Moment component={MissionBattlePassRewardLay} isClose={0} isAnimeShow={false} light={150}>
    <node name="buildLay" active={false}>
      <Stand y={-74} />
      <Picture name="buildSpr" width={470} height={470} y={150} />
      <BigRibbon name="nameLab" width={560} y={-214} />
      <Choice go="goBuildBut" text="去建造" />
    </node>
    <node name="talentLay" active={false}>
      <Picture name="titleSpr" y={504} />
      <Stand y={-96} />
      <Picture name="talentSpr" y={146} width={440} height={499} />
      <BigRibbon name="nameLab" width={520} y={-134} />
      <Piece look="dark" width={640} height={190} y={-310}>
        <Amount icon="star" lab="aptitudeLab" size={34} ink={color.text.onDarkGold} y={58} />
        <Label name="descLab" size={25} color={color.text.onDark} wrap width={580} height={100} y={-26} />
      </Piece>
      <Choice go="goTalentBut" text="去培养" />
    </node>
    <node name="vehicleLay" active={false}>
      <Stand y={-56} />
      <Picture name="vehicleSpr" size={620} y={112} />
      <BigRibbon name="nameLab" width={560} y={-214} />
      <VehicleStars name="stars" side={56} y={-312} />
      <Choice go="goVehicleBut" text="去车库" />
    </node>
    <node name="villaLay" active={false}>
      <Stand y={-100} />
      <Picture name="villaSpr" path="myGui/home/mansion_main_3" width={560} height={520} y={130} />
      <Row height={80} gap={26} y={-250}>
        <Label name="lastLab" style="title" size={54} outline={color.moor.night} />
        <Piece look="arrow" width={48} height={64} />
        <Label
          name="nextLab"
          style="title"
          size={76}
          color={color.text.onDarkGold}
          outline={color.brass.edge}
          height={90}
        />
      </Row>
      <PrimaryButton name="quedingBut" text="确 定" scale="large" width={310} y={-500} />
    </node>
  </Moment>
));
