/*
 * Lays out the popup that sets a building's old level against its new one: two pictures with an
 * arrow between them, three lines of values and a button. The node names are the ones
 * BuildUpdateLay binds, so renaming one here means renaming it there.
 */
import { prefab } from '../engine';
import { Card, Column, Growth, Label, Picture, Piece, Popup, PrimaryButton, Stage } from '../ui/kit';
import { BuildUpdateLay } from './BuildUpdateLay';

/** One thing that grew: its name, then before and now. */
const Line = ({ text, ...values }: { text: string; now: string; next: string }) => (
  <node width={580} height={66}>
    <Label text={text} size={28} align="left" x={-262} />
    <Growth {...values} x={-116} room={386} />
  </node>
);

/**
 * The stages scale on top of what the script sets on the picture itself: a picture fitted to 400
 * comes out at 288 in the old stage and at 320 in the new one.
 */
export default prefab('prefabs/JZ_shengjichenggongLay', () => (
  <Popup component={BuildUpdateLay} text="JZ_shengjichenggongLay_Lab" height={760} width={660} gap={20}>
    <Stage width={580} height={286}>
      <Picture path="ui/rays" size={330} x={150} y={-36} />
      <Stage x={-150} y={-6} scaleX={0.72} scaleY={0.72}>
        <Picture name="oldSpr" />
      </Stage>
      <Piece look="arrow" y={-44} />
      <Stage x={150} y={-6} scaleX={0.8} scaleY={0.8}>
        <Picture name="newSpr" />
      </Stage>
    </Stage>
    <Card width={580} height={230}>
      <Column>
        <Line text="ZJ_gaizhuangLay_dengjiLab" now="oldLevelLab" next="newLevelLab" />
        <Line text="JZ_shengjichenggongLay_jiachengLab" now="oldFactorLab" next="newFactorLab" />
        <Line text="investLay_zhuanqiansuduLab" now="oldSpeedLab" next="newSpeedLab" />
      </Column>
    </Card>
    <PrimaryButton name="confirmBut" text="确定" width={260} />
  </Popup>
));
