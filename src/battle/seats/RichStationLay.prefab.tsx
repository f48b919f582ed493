/*
 * Lays out the popup of one house: its picture and number of taken seats on top, its seats in a
 * grid below. RichStationLay finds the nodes by name, and each cell carries a SeatCell.
 */
import { part, prefab } from '../../engine';
import { anchorOf } from '../../ui/anchors';
import { color, Hero, Label, List, Picture, Popup, Row, Seat } from '../../ui/kit';
import { RichStationLay } from './RichStationLay';
import { SeatCell } from './SeatCell';

/**
 * Only the second note below has a name, since the component hides that one on the player's own
 * square.
 */
const Note = (props: { name?: string; text: string; y: number }) => (
  <Label size={23} color={color.text.onDark} align="left" x={-64} {...props} />
);

/** The house itself, and how many of its seats are taken. */
const House = () => (
  <Hero height={196} light={-196}>
    <Picture name="houseSpr" width={230} height={234} x={-206} y={-34} {...anchorOf('building')} />
    <Row anchorX={0} x={-66} y={40} height={60} gap={6}>
      <Label text="RC_wodepaizhuLay_renshuSpr_renshuLab" size={27} color={color.text.onDarkSoft} />
      <Label name="countLab" style="title" size={48} color={color.text.onDarkGold} outline={color.text.outlineMoor} />
    </Row>
    <Note text="*百分比是基本收益之外的加成" y={-20} />
    <Note name="hintLab" text="RC_judianLay_paizhuSpr_Lab" y={-54} />
  </Hero>
);

/**
 * Three cells of 216 fill the list's width of 648, which matches the three columns the component
 * asks for.
 */
export default prefab('prefabs/RC_judianLay', () => (
  <Popup component={RichStationLay} title="titleLab" height={1172}>
    <House />
    <List name="seats" width={648} height={850}>
      <node width={216} height={300} parts={[part(SeatCell)]}>
        <Seat />
      </node>
    </List>
  </Popup>
));
