/*
 * Lays out the ranking of seats: column titles, the list, and a bar with the player's own best
 * rank. RichRankSingleLay finds the nodes by the names given here. In a row contestBut and ownLab
 * share the same spot at x 234, and the component shows one of them at a time; ownLab starts
 * hidden.
 */
import { prefab } from '../../engine';
import { ColumnTitle, color, Label, List, ListRow, Popup, PrimaryButton, Stage, Standing } from '../../ui/kit';
import { RichRankSingleLay } from './RichRankSingleLay';

/** A seat: its place in the order, where it is, whose it is and how strong he is. */
const SeatRow = () => (
  <ListRow name="ground" height={105}>
    <Standing x={-272} />
    <Label name="areaLab" size={26} align="left" x={-222} y={18} width={250} />
    <Label name="nameLab" size={23} soft align="left" x={-222} y={-19} width={250} />
    <Label name="valueLab" style="number" size={28} color={color.quality[4].deep} x={96} width={120} />
    <PrimaryButton
      name="contestBut"
      text="RC_tadepaizhuLay_zhengduoLab"
      scale="small"
      width={138}
      height={72}
      x={234}
      y={2}
    />
    <Label name="ownLab" text="我的席位" size={24} color={color.good.onLight} x={234} active={false} />
  </ListRow>
);

/**
 * The titles repeat the x values of the row, -272, -222 and 96, and have to move together with it.
 * The nickname has no column of its own, as it stands below the area. Each row is 105 high in a
 * cell of 113, which leaves 8 between rows.
 */
export default prefab('prefabs/RC_paihangbangLay', () => (
  <Popup component={RichRankSingleLay} text="席位排行" height={1150} gap={8}>
    <Stage height={34}>
      <ColumnTitle text="ZJ_sancaibangLay_paimingLab" x={-272} />
      <ColumnTitle text="RC_tadepaizhuLay_diquLab" align="left" x={-222} />
      <ColumnTitle text="ZJ_sancaibangLay_nichengLab" align="left" x={-150} />
      <ColumnTitle text="RC_tadepaizhuLay_shuxingLab" x={96} />
    </Stage>
    <List name="ranks" width={640} height={890}>
      <Stage width={640} height={113}>
        <SeatRow />
      </Stage>
    </List>
    <ListRow look="row-own" height={86}>
      <Label text="RC_paihangbangLay_bgSpf_wodeLab" size={27} align="left" x={-290} />
      <Label name="bestLab" style="number" size={36} color={color.good.onLight} align="right" x={292} />
    </ListRow>
  </Popup>
));
