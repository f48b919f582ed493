/*
 * Lays out the compose popup: the result cell on top, two ingredients below it, then name,
 * description and the two buttons. The component finds its nodes by these names, so a rename has
 * to be made on both sides. Both ingredient columns use the names countLab and daojumingLab, which
 * is why those are looked up beneath partLay1 or partLay2.
 */
import { prefab } from '../engine';
import {
  Column,
  color,
  GoodsCell,
  Hero,
  Label,
  Picture,
  Piece,
  PrimaryButton,
  Rich,
  Row,
  SecondaryButton,
  SnugPopup,
} from '../ui/kit';
import { ItemComposeLay } from './ItemComposeLay';

/**
 * Shared by the hero and the description, whose text is 20 narrower, so 520.
 */
const WIDTH = 540;

/** What goes in, and how much of it is there. */
const Ingredient = ({ number }: { number: 1 | 2 }) => (
  <Column name={`partLay${number}`} gap={6} width={190}>
    <GoodsCell name={`daojuSpr${number}`} side={116} />
    <Piece look="pill" width={132} height={42}>
      <Label name="countLab" style="number" size={26} width={116} />
    </Piece>
    <Label name="daojumingLab" size={23} color={color.text.onDark} width={186} />
  </Column>
);

export default prefab('prefabs/ITEM_hechengLay', () => (
  <SnugPopup component={ItemComposeLay} text="道具" close="guanbiBut" gap={18}>
    <Hero width={WIDTH} height={500}>
      <Picture path="ui/glow" color={color.brass.light} size={400} y={128} opacity={190} />
      <GoodsCell name="daojuSpr" side={158} y={138} />
      <Piece look="i-up" color={color.text.onDarkGold} width={62} height={62} y={18} />
      <Row name="daojuLay" y={-118} height={200} gap={36}>
        <Ingredient number={1} />
        <Ingredient number={2} />
      </Row>
    </Hero>
    <Column gap={4}>
      <Label name="nameLab" style="heading" size={36} />
      <Rich name="xiaoguoRit" size={25} width={WIDTH - 20} align="center" color={color.text.onLightSoft} />
    </Column>
    <Row gap={24} height={88}>
      <SecondaryButton name="hechengallBut" text="全部合成" width={256} height={88} />
      <PrimaryButton name="hechengBut" text="合成" width={256} height={88} />
    </Row>
  </SnugPopup>
));
