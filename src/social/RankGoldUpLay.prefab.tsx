import { part, prefab } from '../engine';
import { color, Head, Icon, Label, Piece, Row } from '../ui/kit';
import { RankGoldUpLay } from './RankGoldUpLay';

const PANEL = { look: 'tip', width: 430, height: 92, active: false };

const Figures = ({ text, now, rise }: { text: string; now: string; rise: string }) => (
  <>
    <Label text={text} style="caption" color={color.text.onDarkSoft} align="left" x={-120} y={21} />
    <Row anchorX={0} x={-120} y={-14} height={44} gap={14}>
      <Label name={now} style="number" size={36} color={color.text.onDarkGold} />
      <Label name={rise} style="number" size={26} color={color.good.onDark} />
    </Row>
  </>
);

export default prefab('prefabs/TY_zhuanqianpaimingLay', () => (
  <node name="RankGoldUpLay" parts={[part(RankGoldUpLay)]}>
    <Piece name="rankLay" {...PANEL}>
      <Head name="touxiangSpr2" side={72} x={-166} />
      <Figures text="TY_zhuanqianpaimingLay_rankLay" now="paimingLab" rise="rankRiseLab" />
    </Piece>
    <Piece name="goodSpeedLay" {...PANEL}>
      <Icon icon="speed" size={66} x={-166} />
      <Figures text="TY_zhuanqianpaimingLay_goodSpeedLay" now="suduLab" rise="addLab" />
    </Piece>
  </node>
));
