import { prefab } from '../engine';
import {
  Column,
  color,
  Hero,
  Icon,
  Label,
  List,
  Picture,
  Piece,
  Plate,
  Popup,
  RedPoint,
  Row,
  Stage,
  Sticker,
} from '../ui/kit';
import { StaffSMLay } from './StaffSMLay';

/** A manager at his post; whoever has not come yet is grey and says when he will. */
const Manager = () => (
  <Piece name="card" look="card-2" width={150} height={202}>
    <Picture name="spr" width={136} height={154} y={14} />
    <Label name="levelLab" style="badge" size={22} align="left" x={-62} y={80} />
    <Plate name="namePlate" quality={2} lab="nameLab" width={142} height={36} size={21} y={-72} />
    <Piece name="stateSpr" look="tag" width={92} height={36} x={-24} y={82}>
      <Label name="stateLab" size={21} color={color.text.onDark} />
    </Piece>
    <Piece name="conditionSpr" look="pill" width={142} height={66} y={-57}>
      <Label name="conditionLab" size={20} color={color.text.onDark} wrap width={126} />
    </Piece>
    <RedPoint x={60} y={88} />
  </Piece>
);

/** Those who run the buildings, and what they bring the whole town. */
export default prefab('prefabs/GL_jianzhuguanliLay', () => (
  <Popup component={StaffSMLay} text="建筑管理" height={1152}>
    <Hero height={162}>
      <Sticker icon="managers" size={96} x={-246} />
      <Column anchorX={0} x={-176} height={130} gap={8} align="start">
        <Row height={40} gap={4}>
          <Label name="captionLab" size={25} color={color.text.onDarkSoft} />
          <Label name="countLab" style="number" size={32} color={color.text.onDark} />
        </Row>
        <Row height={60} gap={4}>
          <Label text="基础收益：" size={25} color={color.text.onDarkSoft} />
          <Label name="addLab" style="number" size={38} color={color.text.onDarkGold} />
        </Row>
      </Column>
      <Piece look="pill" width={170} height={56} x={206}>
        <Icon icon="managers" size={46} x={-50} />
        <Label name="cardLab" style="number" size={30} color={color.text.onDark} x={24} width={90} />
      </Piece>
    </Hero>
    <List name="managers" width={640} height={862}>
      <Stage width={160} height={214}>
        <Manager />
      </Stage>
    </List>
  </Popup>
));
