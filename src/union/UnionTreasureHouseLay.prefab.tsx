/*
 * Lays out the popup for donating to the union's buildings: the donations left today above a list
 * of houses. The node names tie it to `UnionTreasureHouseLay`, which looks them up in each cell,
 * so a renamed node has to be renamed there too. In the lower part `nextLay` and `manjiLab` share
 * one place on the left, and the component shows the first only if there is a next level and the
 * second only if there is none. It also moves `giveLay` sideways, overriding the `x` given here.
 */
import { prefab } from '../engine';
import { anchorOf } from '../ui/anchors';
import {
  Column,
  Cost,
  color,
  GainButton,
  Hero,
  Label,
  List,
  ListRow,
  Picture,
  Popup,
  PrimaryButton,
  Progress,
  Row,
  Stage,
  Value,
} from '../ui/kit';
import { Prizes } from '../ui/widgets/pieces';
import { UnionTreasureHouseLay } from './UnionTreasureHouseLay';

/** A house behind glass: what a gift to it brings, and how far it is from its next level. */
const House = () => (
  <Stage width={646} height={460}>
    <ListRow name="house" height={448}>
      <Hero width={616} height={194} light={-178} y={116}>
        <Picture path="ui/glow" size={330} x={-178} opacity={190} />
        <Picture name="iconSpr" width={204} height={208} x={-182} y={-40} {...anchorOf('building')} />
        <Label
          name="nameLab"
          style="badge"
          size={34}
          outline={color.moor.night}
          align="left"
          x={-44}
          y={62}
          width={330}
        />
        <Label text="JIAZ_huodeSpr_Lab" size={22} color={color.text.onDarkSoft} align="left" x={-44} y={20} />
        <Prizes count={3} name="prizes" side={84} x={96} y={-42} />
      </Hero>
      <Progress name="expPrb" lab="expLab" fill="blue" width={604} height={38} y={-6} />
      <node name="nextLay" width={300} height={178} x={-156} y={-122}>
        <Row anchorX={0} height={60} gap={0} x={-144} y={60} align="start">
          <Label name="xiajiLab" text="JIAZ_zhencangSpr_xiajiLab" size={22} soft />
          <Label name="nextLab" size={22} color={color.good.onLight} align="left" wrap width={222} height={60} />
        </Row>
        <Value text="需要商会等级：" lab="needLab" anchorX={0} x={-144} y={6} />
        <GainButton name="shengjiBut" text="升  级" scale="small" width={280} height={72} x={-4} y={-52} />
      </node>
      <Label name="manjiLab" text="已满级" size={28} color={color.quality[4].deep} x={-156} y={-122} active={false} />
      <Column name="giveLay" width={290} height={178} x={158} y={-118} gap={8}>
        <Cost icon="gold" lab="costLab" />
        <PrimaryButton name="juanzengBut" text="JIAZ_juanzengBut_juanzengLab" width={280} height={92} />
      </Column>
    </ListRow>
  </Stage>
);

/**
 * The one `House` inside the list is the pattern for its cells; the component fills it with the
 * records of `buildingList`. `timesLab` and `list` are bound by these names.
 */
export default prefab('prefabs/JIAZ_zhencangguanLay', () => (
  <Popup component={UnionTreasureHouseLay} title="titleLab" text="JIAZ_zhencangSpr_Lab" height={1180} gap={10}>
    <Value text="今日剩余次数：" lab="timesLab" size={30} ink={color.good.onLight} />
    <List name="list" width={646} height={1014}>
      <House />
    </List>
  </Popup>
));
