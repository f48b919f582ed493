import { Button, part, prefab } from '../../engine';
import {
  Amount,
  CONTENT,
  color,
  Head,
  Label,
  List,
  ListRow,
  Piece,
  Popup,
  PrimaryButton,
  Rich,
  RoundButton,
  Row,
  Stage,
  Value,
} from '../../ui/kit';
import { ConsortiumBattleArrayLay } from './ConsortiumBattleArrayLay';

const SLOTS = [1, 2, 3, 4, 5, 6];

/** One of up to six talents, and how often he can still fight. */
const Slot = ({ number }: { number: number }) => (
  <node name={`talent${number}`} width={92} height={122}>
    <Head name="spr" side={88} y={16} />
    <Label name="timesLab" style="number" size={22} color={color.good.onLight} y={-44} />
  </node>
);

/** A team that was put together before, or room for another one. */
const Lineup = () => (
  <Stage width={640} height={206}>
    <ListRow name="ground" height={194}>
      <node name="lineupLay">
        <Label name="nameLab" size={29} align="left" x={-293} y={66} />
        <Row height={36} gap={18} room={362} x={-14} y={66}>
          <Value text="SZ_chuzhanrencaiLay_renshuLab" lab="renshuLab" />
          <Value text="talentLay_zongshuxingLab" lab="abilityLab" />
        </Row>
        <node name="bianjiBut" width={130} height={72} x={232} y={64} parts={[part(Button)]}>
          <Rich name="bianjiRit" text="SZ_chuzhanrencaiLay_bianjiRit" size={24} align="center" />
        </node>
        <Row width={600} height={122} gap={8} y={-24}>
          {SLOTS.map(number => (
            <Slot number={number} />
          ))}
        </Row>
      </node>
      <RoundButton name="addBut" glyph="plus" tone="green" diameter={84} active={false} />
      <Piece name="selectSpr" look="select" width={640} height={204} active={false} />
    </ListRow>
  </Stage>
);

/** Teams for the business war: choose one and go. */
export default prefab('prefabs/SZ_chuzhanrencaiLay', () => (
  <Popup component={ConsortiumBattleArrayLay} text="出战人才" close="guanbiBut" height={1172}>
    <Stage height={4} />
    <List name="list" width={640} height={860}>
      <Lineup />
    </List>
    <Row name="costLay" width={CONTENT} height={50} gap={30}>
      <Amount icon="crossed-swords" lab="cardLab" size={30} ink={color.good.onLight} />
      <Amount icon="diamond" lab="diamondLab" size={30} />
    </Row>
    <PrimaryButton name="chuzhanBut" text="SZ_chuzhanrencaiLay_chuzhanLab" scale="large" width={400} height={96} />
  </Popup>
));
