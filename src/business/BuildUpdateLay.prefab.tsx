import { prefab } from '../engine';
import { Card, Growth, Label, Picture, Piece, Popup, PrimaryButton, Stage } from '../ui/kit';
import { BuildUpdateLay } from './BuildUpdateLay';

/** One thing that grew: its name, then before and now. */
const Line = ({ text, now, next, y }: { text: string; now: string; next: string; y: number }) => (
  <>
    <Label text={text} size={28} align="left" x={-250} y={y} />
    <Growth now={now} next={next} x={-90} y={y} />
  </>
);

export default prefab('prefabs/JZ_shengjichenggongLay', () => (
  <Popup component={BuildUpdateLay} text="JZ_shengjichenggongLay_Lab" height={784} width={660} gap={20}>
    <Stage width={580} height={286}>
      <Picture path="ui/rays" size={330} x={140} />
      <Stage x={-150} y={-6} scaleX={0.72} scaleY={0.72}>
        <Picture name="oldSpr" />
      </Stage>
      <Piece look="arrow" />
      <Stage x={150} y={-6} scaleX={0.8} scaleY={0.8}>
        <Picture name="newSpr" />
      </Stage>
    </Stage>
    <Card width={580} height={230}>
      <Line text="ZJ_gaizhuangLay_dengjiLab" now="oldLevelLab" next="newLevelLab" y={66} />
      <Line text="JZ_shengjichenggongLay_jiachengLab" now="oldFactorLab" next="newFactorLab" y={0} />
      <Line text="investLay_zhuanqiansuduLab" now="oldSpeedLab" next="newSpeedLab" y={-66} />
    </Card>
    <PrimaryButton name="confirmBut" text="确定" width={260} />
  </Popup>
));
