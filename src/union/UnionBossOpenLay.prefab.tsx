import { prefab } from '../engine';
import { color, Hero, Icon, Label, Picture, Popup, PrimaryButton, Rich, SecondaryButton, Stage } from '../ui/kit';
import { UnionBossOpenLay } from './UnionBossOpenLay';

/** Wakes a monster, or brings it back: the union pays, or the player does. */
export default prefab('prefabs/JIAZ_kaiqifubenLay', () => (
  <Popup component={UnionBossOpenLay} title="titleLab" text="开启副本" height={730} gap={18}>
    <Hero height={330}>
      <Picture path="ui/glow" size={380} opacity={150} />
      <Picture name="iconSpr" width={320} height={314} y={6} />
    </Hero>
    <Stage height={196}>
      <PrimaryButton name="wealthBut" width={310} height={188} x={-164}>
        <Icon name="wealthSpr" icon="bank" size={88} y={36} />
        <Label name="wealthLab" style="badge" size={32} y={-44} width={280} outline={color.button.gold.outline} />
      </PrimaryButton>
      <SecondaryButton name="diamondBut" width={310} height={188} x={164}>
        <Icon name="diamondSpr" icon="diamond" size={88} y={36} />
        <Label name="diamondLab" style="badge" size={32} y={-44} width={280} outline={color.button.blue.outline} />
      </SecondaryButton>
    </Stage>
    <Rich name="noteRit" size={25} color={color.text.onLightSoft} align="center" width={600} />
  </Popup>
));
