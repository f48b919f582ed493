/*
 * Lays out the popup for lacking goods: a header with cell, name, description and count, and below
 * it the list of ways. The list holds one Way, whose lab1, lab2, cell and gotoBut the component
 * looks up by name in each row it fills. Positions of lab1 and lab2 given here are only a start,
 * since the component moves them for rows without a cell.
 */
import { prefab } from '../engine';
import {
  CONTENT,
  color,
  GoodsCell,
  Heading,
  Hero,
  Label,
  List,
  ListRow,
  PAPER,
  Piece,
  Row,
  SecondaryButton,
  SnugPopup,
  Stage,
} from '../ui/kit';
import { ItemNotEnoughPropLay } from './ItemNotEnoughPropLay';

/** One way to get it, with what of it is there already. */
const Way = () => (
  <node name="modelNode" width={CONTENT} height={126}>
    <ListRow height={114}>
      <GoodsCell name="cell" side={84} x={-256} y={2} />
      <Label name="lab1" size={29} align="left" x={-194} width={300} y={2} />
      <Label name="lab2" size={22} soft align="left" x={-194} width={300} y={-20} />
      <SecondaryButton name="gotoBut" height={76} width={182} x={210} y={2} />
    </ListRow>
  </node>
);

/**
 * The description hangs from its top edge (anchorY 1), so longer text wraps downward from y 48 and
 * doesn't run into the name at 70. The title text stays unless the request brings its own.
 */
export default prefab('prefabs/ITEM_NotEnoughPropuyLay', () => (
  <SnugPopup component={ItemNotEnoughPropLay} title="biaotiLab" text="道具不足" close="guanbiBut" width={PAPER}>
    <Hero name="daojuSpr" height={224} light={-210}>
      <GoodsCell name="tubiaoSpr" side={158} x={-210} y={2} />
      <node name="itemInfoLay" width={380} height={180} x={100}>
        <Label
          name="touzikaLab"
          style="badge"
          size={34}
          outline={color.text.outlineMoor}
          align="left"
          x={-190}
          y={70}
          width={380}
        />
        <Label
          name="xiaoguoLab"
          size={22}
          color={color.text.onDarkSoft}
          align="left"
          wrap
          anchorY={1}
          x={-190}
          y={48}
          width={380}
        />
        <Piece look="row" width={380} height={58} y={-68}>
          <Row height={50} y={2}>
            <Label name="numberLab" style="number" size={32} width={350} />
          </Row>
        </Piece>
      </node>
    </Hero>
    <Stage height={40}>
      <Heading text="获取途径" x={-312} />
    </Stage>
    <List name="ways" width={640} height={496} snug>
      <Way />
    </List>
  </SnugPopup>
));
