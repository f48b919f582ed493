import { Mask, part, prefab } from '../engine';
import { Anywhere, BigRibbon, color, Emblem, Label, Moment, Picture, TapHint } from '../ui/kit';
import { NewSystemOpenLay } from './NewSystemOpenLay';

/** How wide the ribbon's plate lets the title be uncovered. */
const TITLE = 408;

/** A system opens: its icon in the light, the news on the ribbon, uncovered from the left, and its name. */
export default prefab('prefabs/XSYD_xingongnengLay', () => (
  <Moment component={NewSystemOpenLay} isClose={0} light={130}>
    <Emblem y={130} scaleX={1.35} scaleY={1.35} />
    <Picture name="tubiaoSpr" size={270} y={140} />
    <BigRibbon name="ribbonLab" width={620} y={-86}>
      <node name="mask" width={TITLE} height={90} anchorX={1} x={TITLE / 2} y={14} parts={[part(Mask)]}>
        <Picture name="xingongnengSpr" path="stage/newFeature" x={-TITLE / 2} />
      </node>
    </BigRibbon>
    <Label name="nameLab" style="title" size={46} color={color.text.onDarkGold} outline={color.brass.edge} y={-182} />
    <TapHint y={-260} active={false} />
    <Anywhere name="click" />
  </Moment>
));
