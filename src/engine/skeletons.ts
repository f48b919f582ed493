import type { AssetSource, SkeletonData } from './assets';
import {
  burst,
  cheer,
  clash,
  confetti,
  drop,
  type Effect,
  fireworks,
  halo,
  open,
  parade,
  ripples,
  shatter,
  slam,
  sway,
  together,
  twinkle,
} from './effects';
import { loadPictures } from './pictures';

const GOLD = '#ffb93a';
const GREEN = '#5cc453';
const BLUE = '#45aaf2';
const PURPLE = '#ae6bf0';
const RED = '#fa5560';

/** Seconds that most animations last. */
const USUAL = 1;

type Definition = [effect: Effect, seconds?: number];

const improved = together(burst(GOLD, 150), twinkle('#ffe08a', 260, 200));
const improvedCell = together(burst(GOLD, 70, 8), twinkle('#ffe08a', 150, 70, 6));

/**
 * By path, or by path and action: the effect, and its seconds where it lasts longer or shorter than usual. Those that
 * last about half a second are played at half speed.
 */
const ANIMATIONS: Record<string, Definition> = {
  // The town
  'dianzan/dianzan': [cheer('sticker/like', 190, 'heart', RED), 1.5],
  'yaoyan/yaoyan': [cheer('sticker/rumour', 190, 'spark', PURPLE), 1.5],
  'guanjia/guanjia_01:guanjia_01': [together(sway('town/butler', 124), twinkle(GOLD, 140, 150, 6)), 3],
  'guanjia/guanjia_01': [sway('town/butler', 124), 3],
  'qiehuan/qiehuan': [parade(['town/cloud', 'town/cloud'], 400, 900)],
  'ui039/ui039': [fireworks(240, 150), 1.5],
  'chedui/chedui': [parade(['sticker/racing-car', 'sticker/automobile', 'sticker/taxi'], 150, 1100), 4],

  // Better than before
  'rencai/UIshengjida': [improved, 0.6],
  'rencai/UIshengjixiao': [improvedCell, 0.5],
  'rencai/UItubiaotexiao8': [improvedCell, 0.5],
  'rencai/UItubiaotexiao9': [improvedCell, 0.5],
  'rencai/shengji': [improved, 0.6],
  'rencai/shengxingcheliang01': [burst(GOLD, 60, 8), 0.6],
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
  'guang/guang': [together(halo(GOLD, 260), twinkle('#ffe08a', 420, 480)), 4],
  'guang2/guang2': [together(halo(BLUE, 240), twinkle('#d2edff', 460, 300)), 4],

  // Prizes and parties
  'caidai/caidai': [confetti(700, 620), 2],
  'yanhua2/yanhua': [fireworks(600, 500), 2],
  'chedui/chezhanyanhua': [fireworks(600, 500), 2],
  'lihe/lihe:animation': [drop('sticker/gift', 260), 0.8],
  'lihe/lihe:animation1': [open('sticker/gift', 260, GOLD), 1.5],
  'lihe/lihe:animation2': [open('sticker/gift', 260, GOLD), 0.5],
  'huodong/shuijingbaozha02': [shatter(BLUE, 170), 0.6],
  'huodong/shuijingbaozha03': [shatter(PURPLE, 170), 0.6],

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
  'forum/lichang01': [burst('#bdb3a4', 110, 8), 0.6],
  'forum/lichang02': [burst(GOLD, 110), 0.6],

  // The finger that shows where to tap
  dianji: [ripples('#fffdf4', 80)],
};

/** "chedui/chedui", or with an action "lihe/lihe:animation1". */
export const animations = Object.keys(ANIMATIONS);

const UNKNOWN: Definition = [burst(GOLD, 120)];

/** Convoys have numbers, and pass alike. */
const definition = (name: string, action: string) =>
  ANIMATIONS[`${name}:${action}`] ?? ANIMATIONS[name] ?? ANIMATIONS[name.replace(/\d+$/, '')] ?? UNKNOWN;

/** Every name answers: battles and rewards wait for the end of their animations. */
export function skeleton(path: string): SkeletonData {
  const name = path.replace(/^spine\//, '');
  return {
    name,
    duration: action => definition(name, action)[1] ?? USUAL,
    draw: (action, part) => definition(name, action)[0](part),
  };
}

export async function loadSkeleton(path: string, source: AssetSource): Promise<SkeletonData> {
  const data = skeleton(path);
  await loadPictures(picturesOf(data.name), source);
  return data;
}

/** The pictures of all its actions. They are there from the first moment of a pass. */
export function picturesOf(name: string): string[] {
  const actions = Object.keys(ANIMATIONS).flatMap(key =>
    key.startsWith(`${name}:`) ? key.slice(name.length + 1) : [],
  );
  const looks = ['', ...actions].flatMap(action => definition(name, action)[0](0).map(({ look }) => look));
  return looks.filter(look => typeof look === 'string' && look.includes('/')) as string[];
}
