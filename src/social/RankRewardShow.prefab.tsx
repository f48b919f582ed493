import { part, prefab } from '../engine';
import {
  color,
  GainButton,
  GoodsCell,
  Grid,
  Hero,
  Label,
  ListRow,
  Picture,
  Piece,
  Popup,
  Row,
  Scroll,
  Stage,
  Sticker,
} from '../ui/kit';
import { PrizeSlots } from '../ui/widgets/PrizeSlots';
import { RankRewardShow } from './RankRewardShow';

const CELLS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
/** So that the fifth one looks out at the end of the list, and the player sees that there are more. */
const TIER = 142;

const Own = ({ title, lab, y }: { title: string; lab: string; y: number }) => (
  <Row anchorX={0} height={48} gap={4} x={-156} y={y}>
    <Label name={`${lab}Title`} text={title} size={26} color={color.text.onDarkSoft} />
    <Label name={lab} style="title" size={38} color={color.text.onDarkGold} outline={color.moor.night} />
  </Row>
);

/** A place, and what it wins; the first one also a cup for the hall of fame. */
const Tier = ({ name, isFirst = false }: { name: string; isFirst?: boolean }) => (
  <ListRow name={name} look={isFirst ? 'row-1' : 'row'} height={isFirst ? 206 : TIER}>
    <Piece name="paimingSpr" look="beam" x={-292} y={isFirst ? 74 : 44} />
    <Label name="paimingLab" size={28} align="left" x={-278} y={isFirst ? 74 : 44} width={380} />
    <Grid
      name="goodLay"
      parts={[part(PrizeSlots)]}
      width={isFirst ? 440 : 590}
      height={78}
      gap={8}
      x={isFirst ? -75 : 0}
      y={isFirst ? -15 : -20}
    >
      {CELLS.map(cell => (
        <GoodsCell name={`good${cell}`} side={78} active={false} />
      ))}
    </Grid>
    {isFirst && (
      <node name="jueshiSpr" x={226} y={6}>
        <Picture path="ui/glow" color={color.brass.light} size={190} y={12} />
        <Picture name="trophySpr" path="myGui/famous/mrt_trophy_002" size={142} y={18} />
        <Picture name="titleSpr" path="myGui/famous/mrt_title_002" scaleX={0.58} scaleY={0.58} y={-70} />
      </node>
    )}
  </ListRow>
);

/** What each place in a race wins, and the own prize once it is over. */
export default prefab('prefabs/HD_jiangliLay', () => (
  <Popup component={RankRewardShow} title="biaotiLab" text="HD_jiangliLay_biaotiLab" close="guanbiBut" height={1172}>
    <Hero height={164} light={-232}>
      <Sticker icon="ranks" size={112} x={-232} y={4} />
      <Own title="ZJ_sancaibangLay_paimingLab1" lab="rankLab" y={32} />
      <Own title="赚钱速度：" lab="valueLab" y={-26} />
    </Hero>
    <Scroll name="jiangliScV" width={640} height={734} gap={10} ground={color.panel.paper}>
      <Tier name="firstTier" isFirst />
      <Tier name="nextTier" />
    </Scroll>
    <Stage height={118}>
      <Label name="tipLab" text="*每个商会最多领取人数=商会人数上限" size={22} soft y={44} active={false} />
      <GainButton name="getBut" text="领  取" width={320} height={88} y={-20} redPoint />
    </Stage>
  </Popup>
));
