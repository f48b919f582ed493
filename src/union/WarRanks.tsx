/*
 * Lays out a ranking popup whose title, amount heading and empty state come from the caller.
 * `UnionFightInspireRankLay` is its component in every case, so the node names here have to suit
 * each ranking built with it. The headings stand outside the list and line up with the rows only
 * through equal `x` values, such as -266 and -114; a column has to be moved in both places. Below
 * the list, the `own` row reads 暂无 and 0 until it is filled.
 */
import {
  ColumnTitle,
  color,
  Head,
  Icon,
  Label,
  List,
  ListRow,
  Plate,
  Popup,
  Row,
  Score,
  Stage,
  Standing,
} from '../ui/kit';
import { UnionFightInspireRankLay } from './UnionFightInspireRankLay';

/**
 * What one ranking has of its own. `amount` is only a heading; the figures themselves go into
 * `damageLab`.
 */
interface Props {
  title: string;
  /** What is counted. */
  amount: string;
  /** What to read while nobody has done anything. */
  empty: { icon: string; text: string };
}

/** The members, whoever did most for the war first. */
export const WarRanks = ({ title, amount, empty }: Props) => (
  <Popup component={UnionFightInspireRankLay} title="titleLab" text={title} height={1100}>
    <Stage height={32}>
      <ColumnTitle text="排名" x={-266} />
      <ColumnTitle text="昵称" align="left" x={-114} />
      <ColumnTitle text={amount} align="right" x={296} />
    </Stage>
    <List name="list" height={818} empty={empty}>
      <Stage height={132}>
        <ListRow name="ground" height={122}>
          <Standing x={-266} />
          <Head side={92} x={-172} y={2} />
          <Row anchorX={0} height={36} gap={4} room={236} x={-114} y={24}>
            <Label name="nameLab" size={26} />
            <Label name="posLab" size={22} />
          </Row>
          <Row anchorX={0} height={36} gap={8} x={-114} y={-20}>
            <Plate name="titleSpr" lab="Lab" quality={4} width={130} height={34} size={20} />
            <Icon name="citySpr" icon="location" size={26} />
            <Label name="cityLab" size={22} soft />
          </Row>
          <Score name="damageLab" />
        </ListRow>
      </Stage>
    </List>
    <ListRow name="own" look="row-own" height={94}>
      <Label name="rankLab" text="暂无" style="number" size={32} color={color.good.onLight} x={-262} width={100} />
      <Label name="nameLab" size={28} align="left" x={-190} width={260} />
      <Label name="damageLab" text="0" style="number" size={30} color={color.good.onLight} align="right" x={298} />
    </ListRow>
  </Popup>
);
