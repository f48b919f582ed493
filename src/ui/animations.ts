import { type Animation, animations } from '../engine';
import {
  burst,
  cheer,
  clash,
  confetti,
  drop,
  fireworks,
  halo,
  open,
  parade,
  ripples,
  shatter,
  slam,
  sparkle,
  still,
  sway,
  together,
  twinkle,
} from '../engine/effects';
import { color } from './kit/look';

const { light: LIGHT, base: GOLD } = color.brass;
const GREEN = color.quality[1].base;
const BLUE = color.quality[2].base;
const PURPLE = color.quality[3].base;
const RED = color.quality[5].base;

const improved = together(burst(GOLD, 150), sparkle(LIGHT, 260, 200));
const improvedCell = together(burst(GOLD, 70, 8), sparkle(LIGHT, 150, 70, 6));

/** Vehicles that lead a convoy of the parade, and how they look at a high level. */
const CONVOYS = [400021, 400023, 400022, 400024, 400025, 400028, 400026, 400027];
const convoys = CONVOYS.flatMap((vehicle, index) => {
  const look = (state: string) => [sway(`myGui/singleVehicle/${vehicle}${state}`, 210), 1];
  const path = `chedui/chedui0${index + 1}`;
  return [
    [path, look('')],
    [`${path}:animation2`, look('_1')],
  ];
});

/** Boxes for signing in: each waits to be opened, and then stands empty in its light. */
const boxes = [3, 2, 1, 4].flatMap((action, index) => {
  const box = `myGui/register/register_icon_0${index + 2}` as const;
  const light = [halo(GOLD, 70), twinkle(LIGHT, 110, 90, 6)] as const;
  return [
    [`qiandaolihe/liwu:liwu${action}`, [sway(box, 84), 1.5]],
    [`qiandaolihe/liwuguangxiao:liwuguangxiao${action}`, [together(...light, still(box, 84, 0.6)), 3]],
  ];
});

/**
 * By path, or by path and action: the effect, and its seconds where it lasts longer or shorter than usual. Those that
 * last about half a second are played at half speed.
 */
Object.assign(animations, Object.fromEntries([...convoys, ...boxes]), {
  // The town
  'dianzan/dianzan': [cheer('sticker/like', 190, 'heart', RED), 1.5],
  'yaoyan/yaoyan': [cheer('sticker/rumour', 190, 'spark', PURPLE), 1.5],
  'guanjia/guanjia_01:guanjia_01': [together(sway('town/butler', 124), twinkle(GOLD, 140, 150, 6)), 3],
  'guanjia/guanjia_01': [sway('town/butler', 124), 3],
  'ui039/ui039': [fireworks(240, 150), 1.5],
  'chedui/chedui': [parade(['sticker/racing-car', 'sticker/automobile', 'sticker/taxi'], 150, 1100), 4],

  // Better than before
  'rencai/UIshengjida': [improved, 0.6],
  'rencai/UIshengjixiao': [improvedCell, 0.5],
  'rencai/UItubiaotexiao8': [improvedCell, 0.5],
  'rencai/UItubiaotexiao9': [improvedCell, 0.5],
  'rencai/shengji': [improved, 0.6],
  'rencai/shengxingcheliang01': [burst(GOLD, 60, 8), 0.6],
  'rencai/qiyeshengji': [improved, 0.6],
  'rencai/kaisuoo': [open('sticker/locked', 130, GOLD)],
  'zuojia/jinji': [improved, 0.6],
  'zuojia/qianghua': [improved, 0.6],
  'ui005/ui005': [burst(GREEN, 120)],
  'tubiao/UItubiaotexiao4': [improvedCell, 0.6],
  'tubiao/UItubiaotexiao5': [burst(GOLD, 130), 0.6],
  'tubiao/UItubiaotexiao15': [halo(PURPLE, 190), 3],
  'tubiao/UItubiaotexiao15_01': [twinkle(PURPLE, 420, 260, 12), 1.5],
  'tubiao/UItubiaotexiao16': [halo(GOLD, 190), 3],
  'tubiao/UItubiaotexiao16_01': [twinkle(GOLD, 420, 260, 12), 1.5],
  'guang/guang': [together(halo(GOLD, 260), twinkle(LIGHT, 420, 480)), 4],
  'guang2/guang2': [together(halo(BLUE, 240), twinkle(color.quality[2].light, 460, 300)), 4],

  // Prizes and parties
  'caidai/caidai': [confetti(700, 620), 2],
  'yanhua2/yanhua': [fireworks(600, 500), 2],
  'chedui/chezhanyanhua': [fireworks(600, 500), 2],
  'lihe/lihe:animation': [drop('sticker/gift', 260), 0.8],
  'lihe/lihe:animation1': [open('sticker/gift', 260, GOLD), 1.5],
  'lihe/lihe:animation2': [open('sticker/gift', 260, GOLD), 0.5],
  'huodong/shuijingbaozha02': [shatter(BLUE, 170), 0.6],
  'huodong/shuijingbaozha03': [shatter(PURPLE, 170), 0.6],

  // Lotteries
  'deng/deng': [twinkle(LIGHT, 640, 640, 24), 2],
  'xing/xing': [together(halo(GOLD, 90), twinkle(LIGHT, 190, 170, 10)), 3],

  // Battles
  'boss/boss': [slam('大佬来了', RED), 1.5],
  'boss/dalaochumo': [slam('大佬出没', RED), 1.5],
  'hanhua/hanhua': [slam('喊话', GOLD), 1.2],
  'tanpan/tanpan': [slam('谈判', BLUE), 1.2],
  'lights/lights:hong': [burst(RED, 150), 0.6],
  'lights/lights': [burst(BLUE, 150), 0.6],
  'fight/zhandoudonghua2': [clash(RED, 130), 1.3],
  'fight/zhandoudonghua3': [clash(GOLD, 110), 1.3],
  'fight/zhandoudonghua4': [clash(GOLD, 110), 1.3],
  'forum/lichang01': [burst(color.quality[0].base, 110, 8), 0.6],
  'forum/lichang02': [burst(GOLD, 110), 0.6],

  // The finger that shows where to tap
  dianji: [ripples(color.panel.row, 80)],
} satisfies Record<string, Animation>);
