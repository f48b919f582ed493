/*
 * Lays out the celebration after two companies have joined: both partners side by side, the
 * friendship between their owners, and two prizes. Partner and Gain are each used twice with a
 * number in the node's name, so their inner names repeat, and CooperationSuccessLay looks them up
 * under qiye1, qiye2, gain1 or gain2.
 */
import { prefab } from '../engine';
import {
  Celebration,
  CONTENT,
  Icon,
  Label,
  Picture,
  Piece,
  type Place,
  PrimaryButton,
  Prize,
  Row,
  Stage,
  Tag,
} from '../ui/kit';
import { CooperationSuccessLay } from './CooperationSuccessLay';

/** One of the two companies that have shaken hands. */
const Partner = ({ number, look, ...place }: Place & { number: 1 | 2; look: 'row' | 'row-own' }) => (
  <Piece name={`qiye${number}`} look={look} width={306} height={220} {...place}>
    <Picture name="companySpr" width={150} height={110} y={46} />
    <Label name="nameLab" size={24} y={-30} width={286} />
    <Label name="typeLab" size={22} soft y={-66} width={286} />
    <Picture name="beiSpr" path="myGui/invest/icon_bei_2" x={108} y={80} active={false} />
  </Piece>
);

/**
 * The ×2 tag starts hidden, and showGain shows it when both companies are of the same type.
 */
const Gain = ({ number }: { number: number }) => (
  <node name={`gain${number}`} width={150} height={164}>
    <Prize name="itemSpr" lab="itemLab" side={116} />
    <Tag name="doubleSpr" text="×2" width={70} x={40} y={78} active={false} />
  </node>
);

/**
 * The partners are 306 wide and stand at -166 and 166, so they end at -13 and 13, and the round
 * piece with the plus covers the gap of 26 between them. The row for the friendship starts hidden,
 * as the partner may be a stranger.
 */
export default prefab('prefabs/ZLHZ_hezuochenggongLay', () => (
  <Celebration
    component={CooperationSuccessLay}
    title="biaotiLab"
    text="ZLHZ_hezuochenggongLab1"
    ribbon={580}
    emblem="Deal"
    height={720}
    close="closeBut"
    gap={14}
  >
    <Stage height={222}>
      <Partner number={1} look="row-own" x={-166} />
      <Partner number={2} look="row" x={166} />
      <Piece look="round-gold" width={72} height={76} y={40} />
      <Piece look="i-plus" width={46} height={46} y={42} />
      <node name="caidaiSpi" y={200} />
    </Stage>
    <Row name="cohesionLay" height={36} gap={8} active={false}>
      <Icon icon="like" size={34} />
      <Label name="cohesionLab" size={25} />
    </Row>
    <Piece look="tray" width={CONTENT} height={190}>
      <Row width={600} height={170} gap={50}>
        <Gain number={1} />
        <Gain number={2} />
      </Row>
    </Piece>
    <PrimaryButton name="quedingBut" text="touxiangxuanzeLay_quedingBut_Lab" scale="large" width={300} />
  </Celebration>
));
