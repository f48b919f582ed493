/*
 * Lays out the popup for one gift pack: its picture on a glow, with a grid of goods cells below.
 * LibaoLay finds the label, the picture and the cells by the names given here.
 */
import { prefab } from '../engine';
import { color, GoodsCell, Grid, Hero, Picture, SnugPopup } from '../ui/kit';
import { LibaoLay } from './LibaoLay';

/**
 * Become the names Spr1 to Spr8, which LibaoLay looks up one by one, so its own SLOTS has to stay
 * at the same count.
 */
const SLOTS = [1, 2, 3, 4, 5, 6, 7, 8];

export default prefab('prefabs/SC_libaoLay', () => (
  <SnugPopup component={LibaoLay} title="Lab" text="XXX礼包" close="guanbiBut" gap={22}>
    <Hero width={540} height={270}>
      <Picture path="ui/glow" color={color.brass.light} size={380} opacity={170} />
      <Picture name="packSpr" size={196} y={2} />
    </Hero>
    <Grid name="bgSpr2" width={540} gap={14} justify="center">
      {SLOTS.map(number => (
        <GoodsCell name={`Spr${number}`} side={124} />
      ))}
    </Grid>
  </SnugPopup>
));
