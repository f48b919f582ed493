/*
 * Lays out the popup for up to four talents and the experience they bring home. TzTalentExpLay
 * goes through the children of `talents` in order, fills them and hides those it has no talent
 * for. It finds its nodes by the names `talents`, `expLab` and `click`, so these have to change in
 * both places together.
 */
import { prefab } from '../engine';
import { Anywhere, color, Head, Hero, Icon, Label, Picture, Piece, Row, SnugPopup } from '../ui/kit';
import { TzTalentExpLay } from './TzTalentExpLay';

/** Who has learned, and how much. */
const Pupil = ({ number }: { number: number }) => (
  <node name={`talent${number}`} width={134} height={190}>
    <Head side={126} y={28} />
    <Piece look="pill" width={130} height={44} y={-66}>
      <Icon icon="orange-book" size={34} x={-42} />
      <Label name="expLab" style="number" size={26} color={color.text.onDarkGold} x={18} width={84} />
    </Piece>
  </node>
);

/** The panel would keep taps to itself. */
const anywhere = <Anywhere name="click" />;

/**
 * Four places of 134 with three gaps of 9 take 563, which just fits the row of 570.
 */
export default prefab('prefabs/TZ_talentExpLay', () => (
  <SnugPopup component={TzTalentExpLay} text="领取成功" width={660} close="" gap={16} over={anywhere}>
    <Hero width={584} height={290}>
      <Picture path="ui/glow" color={color.brass.light} size={560} opacity={140} />
      <Row name="talents" width={570} height={190} gap={9} y={-2}>
        {[1, 2, 3, 4].map(number => (
          <Pupil number={number} />
        ))}
      </Row>
    </Hero>
    <Label text="TZ_talentExpLay_tipsLab" size={24} soft />
  </SnugPopup>
));
