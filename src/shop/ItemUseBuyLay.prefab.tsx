/*
 * Lays out one dialog for buying, using and looking at goods. It contains the nodes of all three
 * modes at once, and the component hides those that a mode doesn't need: the number input for a
 * mere look, unit price and total unless something is bought. The texts of title and button are
 * replaced when it is filled.
 */
import { prefab } from '../engine';
import { Column, color, GoodsCell, Hero, Label, Picture, PrimaryButton, Rich, Row, SnugPopup } from '../ui/kit';
import { NumberStepper } from '../ui/widgets/pieces';
import { ItemUseBuyLay } from './ItemUseBuyLay';

/**
 * Hero and description share it, so both end at the same edges.
 */
const WIDTH = 540;

export default prefab('prefabs/ITEM_UseBuyLay', () => (
  <SnugPopup component={ItemUseBuyLay} title="biaotiLab" text="道具购买" close="guanbiBut" gap={18}>
    <Hero name="daojuSpr" width={WIDTH} height={236}>
      <Picture path="ui/glow" color={color.brass.light} size={330} opacity={150} />
      <GoodsCell name="tubiaoSpr" side={158} y={2} />
    </Hero>
    <Column name="itemInfoLay" gap={4}>
      <Label name="touzikaLab" style="heading" size={36} />
      <Rich name="xiaoguoRit" size={25} width={WIDTH} align="center" color={color.text.onLightSoft} />
      <Label name="danjiaLab" size={24} soft />
    </Column>
    <Column name="numInputLay" gap={2}>
      <NumberStepper />
      <Label name="tipLab" text="*长按加减号可快速加减数量" size={20} color={color.text.onLightHint} />
    </Column>
    <Column gap={8}>
      <Row name="zongjiaLab" gap={8} height={52}>
        <Label text="消耗" size={26} soft />
        <Picture name="zuanshiSpr" size={46} />
        <Label name="zuanshiLab" style="number" size={38} />
      </Row>
      <PrimaryButton name="anniuBut" lab="anniuLab" scale="large" width={320} />
    </Column>
  </SnugPopup>
));
