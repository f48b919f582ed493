/*
 * Lays out the three bodies below the tabs of a talent: his skills, what he drives, and his
 * colleagues. Every one takes the full FACE size, so they can lie in the same place while
 * TalentUpdateLay switches one of them on. That screen finds them by the names of their root
 * nodes, skillLay, vehicleLay and peersLay, so renaming one breaks its binding. The first two
 * carry a component of their own through parts; the third is a bare node that showPeers fills from
 * outside.
 */
import { Button, part } from '../engine';
import {
  Arrows,
  CONTENT,
  Column,
  Cost,
  color,
  GainButton,
  Icon,
  Label,
  List,
  ListRow,
  Peers,
  Picture,
  Piece,
  PrimaryButton,
  Row,
  SecondaryButton,
  Stage,
  Value,
  VehicleStars,
} from '../ui/kit';
import { SkillList } from './SkillList';
import { SKILL_HEIGHT, SkillRow } from './SkillRow';
import { VehicleFace } from './VehicleFace';

/** The room below the tabs of a talent. */
export const FACE = { width: CONTENT, height: 366 };
const SKILL = { width: FACE.width, height: SKILL_HEIGHT };
/**
 * Positions count from the centre, so half the width is taken off to get a place 110 from the left
 * edge. The icon, 56 further left, is centred at 54 and with its size of 84 reaches from 12 to 96,
 * which leaves 14 before the texts begin.
 */
const LEFT = 110 - SKILL.width / 2;

const Skill = () => (
  <node name="modelNode" {...SKILL} parts={[part(SkillRow)]}>
    <ListRow width={SKILL.width} height={142} />
    <Picture name="iconSpr" size={84} x={LEFT - 56} y={4} />
    <Row anchorX={0} height={36} gap={10} x={LEFT} y={48}>
      <Label name="skillLab" size={27} />
      <Label name="lvLab" style="number" size={22} soft />
    </Row>
    <Label name="effectLab" size={22} color={color.good.onLight} align="left" x={LEFT} y={16} width={375} />
    <Label name="nextLab" size={21} soft align="left" x={LEFT} y={-16} width={330} />
    <Label name="conditionLab" size={21} align="left" x={LEFT} y={-46} width={330} />
    <Stage x={220} y={40} scaleX={0.74} scaleY={0.74}>
      <Cost name="cost" icon="" need="needLab" room={226} />
    </Stage>
    <GainButton name="upBut" text="升级" height={72} width={150} x={226} y={-26} redPoint />
    <Label name="statusLab" size={26} x={226} width={150} />
  </node>
);

/** A part that has been modified, and by how much. */
const Modification = () => (
  <node width={64} height={92} parts={[part(Button)]}>
    <Picture name="spr" path="myGui/vehicle/talent_icon_15" size={62} y={14} />
    <Icon name="maxSpr" icon="star" size={26} x={24} y={38} active={false} />
    <Label name="lab" style="number" size={20} color={color.good.onLight} y={-32} width={66} />
  </node>
);

const Driven = () => (
  <ListRow name="drivenLay" {...FACE}>
    <Picture name="carSpr" size={230} x={-206} y={50} />
    <Column anchorX={0} x={-92} y={49} height={212} align="start">
      <Row height={40} gap={8}>
        <Picture name="carJobSpr" size={40} />
        <Label name="carLab" size={29} />
      </Row>
      <VehicleStars name="vehicleStars" side={28} />
      <Value text="等级：" lab="lvLab" />
      <Value text="ZJ_zuojiaLay_zizhiLab" lab="carAptLab" />
      <Value text="人才能力" lab="addLab" />
      <Value text="RC_shengjiLay_jiachengLab" lab="perLab" />
    </Column>
    <SecondaryButton name="changeBut" text="换座驾" width={156} height={72} x={222} y={104} />
    <PrimaryButton name="modifyBut" text="改  装" width={156} height={72} x={222} y={18} />
    <Row name="slots" width={540} height={92} gap={5} y={-112}>
      {Array.from({ length: 8 }, () => (
        <Modification />
      ))}
    </Row>
    <Arrows back="leftPageBut" next="rightPageBut" x={310} y={-98} diameter={50} />
  </ListRow>
);

/**
 * Shown in the place of drivenLay, with the same size, for somebody without a vehicle.
 */
const Walking = () => (
  <ListRow name="noVehicleLay" {...FACE}>
    <Piece look="well" width={598} height={176} y={66}>
      <Icon icon="garage" size={136} y={2} />
    </Piece>
    <Label text="好的老板都给人才配车了" size={26} soft y={-52} />
    <PrimaryButton name="equipBut" text="配备座驾" width={270} height={80} y={-116} />
  </ListRow>
);

export const Skills = () => (
  <node name="skillLay" {...FACE} parts={[part(SkillList)]}>
    <List name="skills" {...FACE}>
      <Skill />
    </List>
  </node>
);

/**
 * Both layers cover the whole face without an offset, so one must be hidden while the other is in
 * use. Their names, drivenLay and noVehicleLay, tell them apart.
 */
export const Vehicle = () => (
  <node name="vehicleLay" {...FACE} parts={[part(VehicleFace)]}>
    <Driven />
    <Walking />
  </node>
);

/**
 * As many columns as places puts each group on one line, 4 above 10. The names of the groups match
 * those in the prefab of TalentInfoLay, where the columns are halved to give two lines, so that
 * showPeers can serve both.
 */
export const Colleagues = () => (
  <Stage name="peersLay" {...FACE}>
    <Column {...FACE} gap={14}>
      <Peers name="lingjunSpr" text="行业领军人才" count={4} columns={4} width={FACE.width} />
      <Peers name="tonghangSpr" text="同行人才" count={10} columns={10} width={FACE.width} side={58} gap={1} />
    </Column>
  </Stage>
);
