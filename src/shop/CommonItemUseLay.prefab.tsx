/*
 * Lays out the popup for using goods of one kind: a block for a talent, a block for a company, and
 * the list of goods below. `CommonItemUseLay` turns each block on or off and binds the parts by
 * name.
 */
import { prefab } from '../engine';
import {
  CONTENT,
  Column,
  color,
  GoodsCell,
  Label,
  List,
  ListRow,
  PAPER,
  PrimaryButton,
  SnugPopup,
  Stage,
  Stat,
} from '../ui/kit';
import { CommonItemUseLay } from './CommonItemUseLay';

/**
 * One width for every `Stat`, so that the lines of both blocks align.
 */
const WIDTH = 620;

/**
 * Positions within a row are measured from its middle, so `58 - CONTENT / 2` puts the cell 58 from
 * the left edge.
 */
export default prefab('prefabs/ITEM_danyongLay', () => (
  <SnugPopup component={CommonItemUseLay} text="道具使用" width={PAPER}>
    <Column name="talentLay" gap={8}>
      <Label name="nameLab" style="heading" size={34} />
      <Stat text="能力" lab="abilityLab" width={WIDTH} />
    </Column>
    <Column name="companyLay" gap={4}>
      <Stat text="赚钱速度" lab="speedLab" width={WIDTH} />
      <Stat text="基础赚钱速度" lab="baseLab" width={WIDTH} />
      <Stat text="距下一规模还差" lab="missingLab" width={WIDTH} />
    </Column>
    <List name="items" width={640} height={500} snug>
      <Stage width={CONTENT} height={124}>
        <ListRow height={116} />
        <GoodsCell name="cell" side={84} x={58 - CONTENT / 2} y={2} />
        <Column anchorX={0} x={116 - CONTENT / 2} y={3} align="start">
          <Label name="titleLab" size={28} align="left" />
          <Label name="detailLab" size={22} color={color.good.onLight} align="left" wrap width={350} />
        </Column>
        <PrimaryButton name="but" scale="small" width={152} x={CONTENT / 2 - 92} y={2} />
      </Stage>
    </List>
  </SnugPopup>
));
