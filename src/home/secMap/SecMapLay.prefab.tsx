import { Mask, part, prefab, ScrollView, Skeleton, Widget } from '../../engine';
import { color, Full, filled, RoundButton } from '../../ui/kit';
import { Ground, Woods } from '../town/Ground';
import { Grass, Marks, Plots, Signs, Site } from '../town/Town';
import { TownMap } from '../town/TownMap';
import { SecMapLay } from './SecMapLay';
import { SliderLay } from './SliderLay';
import './clouds';

/** Between the buttons at the edges and the middle of the window. */
const Arrow = ({ name, edge }: { name: string; edge: 'left' | 'right' }) => (
  <node name={name} width={80} height={80} active={false} parts={[part(Widget, { [edge]: 112, bottom: 300 })]}>
    <RoundButton name="but" glyph={edge === 'left' ? 'back' : 'next'} tone="gold" diameter={56} />
  </node>
);

/** The streets go on where the first page ends. */
export default prefab('prefabs/secMapLay', () => (
  <Full name="secMapLay" parts={[part(SecMapLay)]}>
    <Full name="buildSrv2" active={false} parts={[part(TownMap, { page: 2 })]}>
      <Full name="buildSrv" parts={[part(ScrollView)]}>
        <Full name="view" parts={[part(Mask)]}>
          <Grass />
          <node name="content" width={750} height={1334} anchorY={1}>
            <node name="bgList">
              <Ground />
              <Site />
              <Woods />
            </node>
            <Plots />
            <Signs />
            <node name="buildEventList">
              <Marks />
            </node>
            <node name="floatLay" />
          </node>
        </Full>
      </Full>
    </Full>
    <Full name="moveStarMask" color={color.text.onDark} active={false} parts={[filled]} />
    <node name="moveSpi" active={false} parts={[part(Skeleton, { path: 'qiehuan/qiehuan' })]} />
    <Full name="sliderLay" active={false} parts={[part(SliderLay)]} />
    <Arrow name="leftPageSpr" edge="left" />
    <Arrow name="rightPageSpr" edge="right" />
  </Full>
));
