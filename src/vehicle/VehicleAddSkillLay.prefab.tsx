import { prefab } from '../engine';
import { Cost, color, Hero, Icon, Label, Picture, Piece, Popup, PrimaryButton, Row, Stage } from '../ui/kit';
import { VehicleAddSkillLay } from './VehicleAddSkillLay';

const WIDTH = 556;

/** One more place for a skill. */
export default prefab('prefabs/ZJ_jinengtuozhanLay', () => (
  <Popup component={VehicleAddSkillLay} text="技能拓展" width={620} height={640}>
    <Hero width={WIDTH} height={300}>
      <Picture path="ui/glow" color={color.brass.light} size={340} y={26} opacity={190} />
      <Picture path="myGui/vehicle/studio-microphone" size={92} x={-176} y={30} opacity={200} />
      <Picture path="myGui/vehicle/sunglasses" size={92} x={176} y={30} opacity={200} />
      <Picture path="myGui/vehicle/talent_icon_15" size={156} y={30} />
      <Icon icon="sparkles" size={58} x={74} y={92} />
      <Row y={-100} height={56} gap={10}>
        <Label text="技能数量：" size={26} color={color.text.onDarkSoft} />
        <Label name="nowLab" style="number" size={38} color={color.text.onDark} />
        <Piece look="arrow" />
        <Label name="nextLab" style="number" size={48} color={color.text.onDarkGold} />
      </Row>
    </Hero>
    <Stage width={WIDTH} height={74}>
      <Row height={60} gap={6}>
        <Label text="消耗：" size={26} soft />
        <Cost icon="puzzle-piece" />
      </Row>
    </Stage>
    <PrimaryButton name="addBut" text="拓 展" scale="large" width={300} />
  </Popup>
));
