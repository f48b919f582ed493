/*
 * Lays out the popup of the player's own seats: a list of seat rows above a bar with the totals
 * and the claim button. The names given to nodes here are what the components look up.
 * RichMyStationLay binds list, postedLab, totalLab and claimBut, and finds withdrawBut inside each
 * row, so a name has to change on both sides at once.
 */
import { part, prefab } from '../../engine';
import { anchorOf } from '../../ui/anchors';
import {
  color,
  GainButton,
  Head,
  Label,
  List,
  ListRow,
  Picture,
  Piece,
  Popup,
  Row,
  SecondaryButton,
  Stage,
  Value,
} from '../../ui/kit';
import { OwnSeatRow } from './OwnSeatRow';
import { RichMyStationLay } from './RichMyStationLay';

/**
 * Anchored at its left edge, so that it begins at x -100 like areaLab above it, however long the
 * text is.
 */
const Fact = ({ text, lab, y }: { text: string; lab: string; y: number }) => (
  <Value text={text} lab={lab} anchorX={0} x={-100} y={y} />
);

/**
 * The node is 12 higher than the ListRow inside it, which keeps neighbouring rows apart. The six
 * heads take 6 * 94 + 5 * 6 = 594 of the 610 the inner row has, so a wider head or gap would soon
 * overflow it.
 */
const SeatRow = () => (
  <node width={640} height={326} parts={[part(OwnSeatRow)]}>
    <ListRow height={314}>
      <Picture name="houseSpr" width={176} height={180} x={-212} y={44} {...anchorOf('building')} />
      <Label name="areaLab" size={29} align="left" x={-100} y={114} width={230} />
      <Fact text="RC_wodepaizhuLay_sulvLab" lab="rateLab" y={56} />
      <Fact text="RC_wodepaizhuLay_shouyiLab" lab="incomeLab" y={24} />
      <Fact text="RC_wodepaizhuLay_shijianLab" lab="timeLab" y={-8} />
      <SecondaryButton
        name="withdrawBut"
        text="RC_wodepaizhuLay_chehuiBut_chehuiLab"
        width={140}
        height={72}
        x={232}
        y={114}
      />
      <Row width={610} height={96} gap={6} y={-92}>
        {[1, 2, 3, 4, 5, 6].map(number => (
          <Head name={`talent${number}`} side={94} />
        ))}
      </Row>
    </ListRow>
  </node>
);

export default prefab('prefabs/RC_wodepaizhuLay', () => (
  <Popup component={RichMyStationLay} text="RC_wodepaizhuLay_biaotiLab" height={1172}>
    <List name="list" width={640} height={920} empty={{ text: '还没有派驻人才', hint: '到地图上找一个空席位吧' }}>
      <SeatRow />
    </List>
    <Stage height={110}>
      <Piece look="row-own" width={400} height={100} x={-118}>
        <Value text="RC_wodepaizhuLay_renshuSpr_renshuLab" lab="postedLab" anchorX={0} x={-180} y={20} />
        <Value
          text="RC_wodepaizhuLay_shouyiSpr_shouyiLab"
          lab="totalLab"
          size={30}
          ink={color.good.onLight}
          anchorX={0}
          x={-180}
          y={-20}
        />
      </Piece>
      <GainButton name="claimBut" text="RC_wodepaizhuLay_lingquBut_lingquLab" width={220} height={96} x={206} />
    </Stage>
  </Popup>
));
