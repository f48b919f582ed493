import { Button, part, prefab } from '../engine';
import { color, filled, Icon, Label, Picture, PrimaryButton, Row } from '../ui/kit';
import { GoldSpeedAchieveLay } from './GoldSpeedAchieveLay';

/** Darkens the screen beneath and keeps its taps. */
const Shade = () => (
  <node
    width={3000}
    height={3000}
    opacity={178}
    color={color.background.dim}
    parts={[filled, part(Button, { pressScale: 1 })]}
  />
);

export default prefab('prefabs/ZS_chengjiuLay', () => (
  <node name="GoldSpeedAchieveLay" width={750} height={1334} parts={[part(GoldSpeedAchieveLay)]}>
    <Shade />
    <Picture name="backSpr" path="myGui/goldSpeed/blueBg" />
    <node name="effectLay" />
    <Picture path="ui/rays" size={560} y={170} />
    <Icon icon="fame" size={170} y={236} />
    <Picture name="titleSpr" path="myGui/goldSpeed/title1" y={80} />
    <Label name="speedCaption" text="当前赚速" y={-10} />
    <Label name="speedLab" style="title" size={46} y={-62} />
    <Row y={-136} height={64} gap={14}>
      <Label name="rewardCaption" text="奖励" />
      <Icon icon="diamond" size={56} />
      <Label name="diamondLab" style="title" />
    </Row>
    <Label name="nextLab" text="下一级" size={24} y={-204} />
    <PrimaryButton name="confirmBut" text="确定" scale="large" width={280} y={-280} />
  </node>
));
