import { prefab } from '../engine';
import { color, Hero, Icon, Picture, Popup, PrimaryButton, Rich, SecondaryButton, Stage } from '../ui/kit';
import { UnionBossOpenLay } from './UnionBossOpenLay';

/** Wakes a monster, or brings it back: the union pays, or the player does. */
export default prefab('prefabs/JIAZ_kaiqifubenLay', () => (
  <Popup component={UnionBossOpenLay} title="titleLab" text="开启副本" height={730} gap={18}>
    <Hero height={330}>
      <Picture path="ui/glow" size={380} opacity={150} />
      <Picture name="iconSpr" path="myGui/singleCheck/union_4" width={320} height={314} y={6} />
    </Hero>
    <Stage width={638} height={196}>
      <PrimaryButton name="wealthBut" lab="wealthLab" width={310} height={188} x={-164}>
        <Icon name="wealthSpr" icon="bank" size={88} y={42} />
      </PrimaryButton>
      <SecondaryButton name="diamondBut" lab="diamondLab" width={310} height={188} x={164}>
        <Icon name="diamondSpr" icon="diamond" size={88} y={42} />
      </SecondaryButton>
    </Stage>
    <Rich name="noteRit" size={25} color={color.text.onLightSoft} align="center" width={600} />
  </Popup>
));
