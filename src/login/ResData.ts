import type { SceneResources } from '../ui/services';

const FOLDERS = [
  'activity1',
  'newCommon1',
  'invest1',
  '0yuan1',
  'Checkhead1',
  'buildManager1',
  'check1',
  'chongzhi1',
  'choujiang1',
  'common1',
  'commonBattle1',
  'dinner1',
  'family1',
  'familyBattle1',
  'group1',
  'home1',
  'home2',
  'ranking1',
  'register1',
  'singleCheckHead1',
  'talent1',
  'talentHead1',
  'talentSkill1',
  'vehicle1',
  'Sign1',
  'famous1',
  'smallGif1',
  'baseFrame1',
  'goldSpeed1',
  'luckyWheel1',
  'privilege1',
  'preferential1',
];
/** What the town itself shows. Each screen brings its own pictures when it is opened. */
const FIRST_FOLDERS = ['baseFrame1', 'common1', 'home1', 'home2'];
/** What a newcomer meets before he has opened anything. */
const FIRST_PREFABS = [
  'prefabs/LOAD_UILoading',
  'prefabs/COMMON_yindaoLay',
  'prefabs/Dialog',
  'prefabs/HZ_mansionLay',
  'prefabs/JZ_jianzhuLay',
  'prefabs/fingerLay',
  'prefabs/waitLoading',
];

/** What each scene wants first, in the order in which it is loaded. */
export const ResData: Record<string, SceneResources> = {
  MainScene: {
    spa: FOLDERS.map(name => `myGui/${name}`),
    initSpa: FIRST_FOLDERS.map(name => `myGui/${name}`),
    pre: FIRST_PREFABS,
  },
};
