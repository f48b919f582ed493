import { Layout, part, prefab, Widget } from '../engine';
import {
  color,
  Full,
  GainButton,
  Header,
  Label,
  List,
  ListRow,
  Picture,
  RoundButton,
  SecondaryButton,
} from '../ui/kit';
import { FullPage } from '../ui/layout/FullPage';
import { ActivityTimeLimitRank } from './ActivityTimeLimitRank';
import { RaceCard } from './RaceCard';

/** A race as its poster: what counts, how long it runs, and where one stands. */
const Race = () => (
  <node width={740} height={400} parts={[part(RaceCard)]}>
    <ListRow width={706} height={388}>
      <node name="chongbangSpr" y={80}>
        <Picture name="picSpr" />
        <Label
          name="Lab"
          style="title"
          size={44}
          outline={color.text.outline}
          align="left"
          x={-326}
          y={-66}
          width={290}
        />
      </node>
      <Picture name="state" width={140} height={49} x={-258} y={166} />
      <RoundButton name="ruleBut" glyph="help" diameter={52} x={312} y={158} />
      <Label name="neirongLab" size={24} align="left" x={-330} y={-52} width={660} />
      <Label name="shijianLab" size={21} soft align="left" x={-330} y={-88} width={430} />
      <Label name="daojishiLab" style="number" size={24} color={color.quality[4].deep} align="left" x={-330} y={-124} />
      <Label name="wodeLab" size={27} color={color.good.onLight} align="left" x={-330} y={-162} />
      <SecondaryButton name="jiangliBut" text="奖励预览" width={206} height={82} x={226} y={-114} />
      <GainButton name="lingquBut" text="领取奖励" width={206} height={82} x={226} y={-114} redPoint />
    </ListRow>
  </node>
);

/** Every race that is on, on the lanes of a running track. */
export default prefab('prefabs/HD_chongbangLay', () => (
  <Full name="ActivityTimeLimitRank" parts={[part(ActivityTimeLimitRank), part(FullPage)]}>
    <node width={750} height={1624} parts={[part(Widget, { top: 0 })]}>
      <Picture path="stage/track" />
    </node>
    <Header text="限时冲榜" close="guanbiBut" />
    <node width={740} height={1144} parts={[part(Widget, { top: 190, bottom: 0 }), part(Layout, { type: 'vertical' })]}>
      <List name="list" width={740} height={1144} ground="#C24E4A" grows>
        <Race />
      </List>
    </node>
  </Full>
));
