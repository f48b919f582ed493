import type { SkeletonData } from './assets';

/** Seconds that most animations last. */
const USUAL = 1;

/** Seconds of those that last longer or shorter, by path, or by path and action. */
const LENGTHS: Record<string, number> = {
  'boss/boss': 1.5,
  'boss/dalaochumo': 1.5,
  'caidai/caidai': 2,
  'dianzan/dianzan': 1.5,
  'guang/guang': 2,
  'guang2/guang2': 2,
  'guanjia/guanjia_01': 3,
  'hanhua/hanhua': 1.2,
  'lihe/lihe:animation': 0.8,
  'lihe/lihe:animation1': 1.5,
  'lihe/lihe:animation2': 0.5,
  'lights/lights': 0.6,
  'tanpan/tanpan': 1.2,
  'yanhua2/yanhua': 2,
  'yaoyan/yaoyan': 1.5,
  // These play at half speed.
  'forum/lichang01': 0.6,
  'forum/lichang02': 0.6,
  'rencai/UIshengjida': 0.6,
  'rencai/UIshengjixiao': 0.5,
  'rencai/UItubiaotexiao8': 0.5,
  'rencai/UItubiaotexiao9': 0.5,
  'rencai/shengji': 0.6,
  'zuojia/jinji': 0.6,
  'zuojia/qianghua': 0.6,
};

/** Every name answers: battles and rewards wait for the end of their animations. */
export function skeleton(path: string): SkeletonData {
  const name = path.replace(/^spine\//, '');
  return { name, duration: action => LENGTHS[`${name}:${action}`] ?? LENGTHS[name] ?? USUAL };
}
