import { part, prefab, Widget } from '../../engine';
import {
  CloseButton,
  color,
  Full,
  HitPoints,
  Label,
  List,
  Medals,
  PAPER,
  Picture,
  Piece,
  Plate,
  PrimaryButton,
  Row,
  SecondaryButton,
} from '../../ui/kit';
import { FullPage } from '../../ui/layout/FullPage';
import { Round } from '../core/Round';
import { Music } from '../core/ring/Music';
import { SectionRanks } from './SectionRanks';
import { SectionWatch } from './SectionWatch';
import { TradeWarBattleLay } from './TradeWarBattleLay';

/** One line of the board: place, server, name and waves. */
const Line = ({ name = 'modelNode', gate = -24 }: { name?: string; gate?: number }) => (
  <node name={name} width={PAPER} height={50}>
    <Piece name="stripeSpr" look="well" width={PAPER} height={50} active={false} />
    <Medals x={-310} scaleX={0.56} scaleY={0.56} />
    <Label name="rankLab" style="number" size={26} x={-310} width={70} />
    <Label name="serverLab" size={24} soft x={-212} />
    <Label name="nameLab" size={26} align="left" x={-150} width={PAPER / 2 + gate + 60} />
    <Label name="gateLab" style="number" size={26} color={color.good.onLight} align="right" x={PAPER / 2 + gate} />
  </node>
);

/** Who fights for the player. */
const Fighter = () => (
  <Piece name="infoLay" look="tip" width={286} height={72} parts={[part(Widget, { right: 18, bottom: 505 })]}>
    <Label name="nameLab" style="number" size={26} color={color.text.onDark} y={15} width={256} />
    <Row height={32} y={-16}>
      <Label name="attriLab" style="number" size={22} color={color.text.onDarkGold} />
    </Row>
  </Piece>
);

/** A boss at the left, the chosen talent at the right, and below them the board of this section. */
export default prefab('prefabs/MY_tradeWarBattleLay', () => (
  <Full
    name="TradeWarBattleLay"
    parts={[part(FullPage), part(Music), part(Round), part(SectionWatch), part(TradeWarBattleLay)]}
  >
    <Picture name="bgSpr" path="myGui/singleTradeWar/bg_00002" />
    <node width={750} height={420} parts={[part(Widget, { centerX: 0, bottom: 510 })]}>
      <Picture name="bossSpr" path="myGui/singleTradeWar/avatar_00002" x={-182} y={-1} />
      <node name="figure" width={560} height={400} x={196}>
        <Picture name="talentSpr" y={-28} />
        <Picture name="vehicleSpr" size={190} x={-194} y={-163} />
      </node>
      <node name="fightSpi" />
    </node>
    <node width={750} height={150} parts={[part(Widget, { centerX: 0, top: 0 })]}>
      <Piece look="scrim" width={750} height={170} y={-10} />
      <Plate lab="boLab" quality={5} width={126} height={48} size={30} x={-288} y={33} />
      <Label name="bossLab" style="badge" size={34} align="left" x={-212} y={33} />
      <HitPoints name="hp" isRival width={560} x={-71} y={-24} />
      <CloseButton x={322} y={28} />
    </node>
    <Piece look="panel" width={782} height={560} parts={[part(Widget, { left: -16, right: -16, bottom: -40 })]} />
    <Fighter />
    <node
      name="ranks"
      width={PAPER}
      height={480}
      parts={[part(Widget, { centerX: 0, bottom: 14 }), part(SectionRanks)]}
    >
      <SecondaryButton name="chooseBut" text="选择人才" scale="large" width={300} x={-201} y={180} />
      <PrimaryButton name="fightBut" text="出战" scale="large" width={380} x={161} y={180} />
      <List name="list" width={PAPER} height={254} y={-14} empty={{ icon: 'trade', text: '还没有人击退对手' }}>
        <Line />
      </List>
      <Piece look="row-own" width={PAPER} height={76} y={-194}>
        <Line name="ownRow" gate={-156} />
        <SecondaryButton name="moreBut" text="更多" height={56} width={118} x={276} y={2} />
      </Piece>
    </node>
  </Full>
));
