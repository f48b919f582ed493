import { Button, part, prefab } from '../engine';
import { anchorOf } from '../ui/anchors';
import {
  Amount,
  Card,
  Column,
  color,
  DarkStat,
  GainButton,
  Hero,
  Icon,
  Label,
  ListRow,
  Meadow,
  Picture,
  Piece,
  Plate,
  Popup,
  PrimaryButton,
  Rich,
  Row,
  Speech,
  Stage,
} from '../ui/kit';
import { Prizes } from '../ui/widgets/pieces';
import { RandomEventLay } from './RandomEventLay';

/** A way to deal with it. */
const Answer = ({ number, y }: { number: number; y: number }) => (
  <ListRow name={`answer${number}`} look="row-1" height={92} y={y} parts={[part(Button, { pressScale: 0.97 })]}>
    <Piece look="round-gold" width={54} height={57} x={-270} y={2}>
      <Label text={`${number}.`} style="badge" size={28} outline={color.brass.edge} y={2} />
    </Piece>
    <Label name="lab" size={27} align="left" x={-226} y={2} width={470} />
    <Piece look="arrow" x={284} y={2} />
  </ListRow>
);

/** The building where it happens, and the clerk who reports it. */
const Scene = () => (
  <Stage name="buildLay" height={324}>
    <Meadow>
      <Picture name="buildSpr" {...anchorOf('building')} width={290} height={295} x={96} y={-46} />
      <Picture name="clerkSpr" path="myGui/singleTalent/clerk" size={314} x={-184} y={0} />
      <Plate name="levelPlate" lab="levelLab" width={96} height={42} x={252} y={126} />
      <Plate lab="buildLab" width={230} height={50} size={29} x={96} y={-88} />
      <DarkStat text="赚速" lab="speedLab" width={270} x={96} y={-134} />
    </Meadow>
  </Stage>
);

/** Somebody who comes by with a present. */
const Visitor = () => (
  <Stage name="talentLay" height={324} active={false}>
    <Hero height={324} quality={4} light={-176}>
      <Picture name="talentSpr" size={306} x={-172} y={-6} />
      <Speech name="lineRit" width={270} x={-32} y={136} />
      <Column anchorX={0} x={-14} y={-88} height={96} gap={6} align="start">
        <Label name="talentLab" style="badge" size={34} />
        <Row height={34} gap={4}>
          <Label name="ownLab" style="badge" size={23} />
          <Label name="talentSpeedLab" style="badge" size={23} color={color.text.onDarkGold} />
        </Row>
      </Column>
    </Hero>
  </Stage>
);

/** Something has happened in town: a question with two answers, or a visitor. */
export default prefab('prefabs/RE_RandomEventLay', () => (
  <Popup component={RandomEventLay} title="titleLab" text="企业事务" height={900}>
    <Stage height={324}>
      <Scene />
      <Visitor />
    </Stage>
    <Card height={146}>
      <Rich name="questionRit" size={27} width={580} />
    </Card>
    <Stage height={286}>
      <Stage name="answerLay">
        <Label text="选择处理方式" size={25} soft y={118} />
        <Answer number={1} y={44} />
        <Answer number={2} y={-60} />
      </Stage>
      <Stage name="resultLay" active={false}>
        <Icon name="faceSpr" icon="grinning-face-with-smiling-eyes" size={118} x={-180} y={66} />
        <Label name="resultLab" style="heading" size={34} align="left" x={-92} y={96} />
        <Amount icon="gold" lab="goldLab" size={44} anchorX={0} x={-92} y={38} />
        <PrimaryButton name="sureBut" text="确定" scale="large" width={300} y={-80} />
      </Stage>
      <Stage name="rewardLay" active={false}>
        <Prizes count={2} side={124} gap={26} centred y={62} />
        <GainButton name="getBut" text="领取" scale="large" width={300} y={-80} />
      </Stage>
    </Stage>
  </Popup>
));
