/*
 * Lays out the popup for one skill, with picture and name above the description and a button to
 * close it. skillInfoLay fills the named nodes, so their names must match its bindings.
 */
import { prefab } from '../engine';
import { color, Hero, Label, Picture, PrimaryButton, Rich, SnugPopup } from '../ui/kit';
import { skillInfoLay } from './skillInfoLay';

/**
 * Narrower than the popup's 580; the name gets 460 and the description 470.
 */
const WIDTH = 500;

export default prefab('prefabs/skillInfoLay', () => (
  <SnugPopup component={skillInfoLay} title="biaotiLab" text="技能信息" width={580} close="guanbiBut" gap={20}>
    <Hero width={WIDTH} height={262}>
      <Picture path="ui/glow" color={color.brass.light} size={330} y={24} opacity={160} />
      <Picture name="skillSpr" size={150} y={28} />
      <Label name="nameLab" style="badge" size={34} outline={color.text.outlineMoor} y={-88} width={WIDTH - 40} />
    </Hero>
    <Rich name="descRit" size={27} width={WIDTH - 30} align="center" />
    <PrimaryButton name="quedingBut" text="touxiangxuanzeLay_quedingBut_Lab" width={260} height={88} />
  </SnugPopup>
));
