/*
 * Lays out the safe: a popup with three tabs above a scrolling grid whose places are all copies of
 * `Place`. `BagLay` fills it and finds the parts by their names, so a renamed node must be renamed
 * there too.
 */
import { prefab } from '../engine';
import { GoodsCell, List, Piece, Popup, RedPoint } from '../ui/kit';
import { Segments } from '../ui/widgets/pieces';
import { BagLay } from './BagLay';

const [STEP, HEIGHT, SIDE] = [149, 177, 124];

/** What stands on a board of the safe, or room for it. */
const Place = () => (
  <node name="itemPre" width={STEP} height={HEIGHT}>
    <Piece look="board" width={STEP} height={26} y={-70} />
    <Piece name="kongSpr" look="inside" color="#0C2F33" opacity={90} width={SIDE - 8} height={SIDE - 8} y={2} />
    <GoodsCell name="cell" side={SIDE} y={5}>
      <RedPoint x={SIDE / 2 - 8} y={SIDE / 2 - 8} />
    </GoodsCell>
  </node>
);

/**
 * The list is four steps wide to match `COLUMNS` in `BagLay`.
 */
export default prefab('prefabs/ITEM_bagLay', () => (
  <Popup component={BagLay} title="titleLab" text="ITEM_titleBgSpr_lab" height={1150} gap={16}>
    <Segments texts={['ITEM_allBut_Lab1', 'ZLHZ__huodeSpr_daojuLab', 'ITEM_hechengBut_Lab1']} />
    <Piece look="vault" width={650} height={952}>
      <List name="goods" width={STEP * 4} height={888} y={-1} ground="#1D4A4E">
        <Place />
      </List>
    </Piece>
  </Popup>
));
