import { reg } from '../../core/registry';
import type { Plot } from '../../data/rows';
import { engine, type Prefab } from '../../engine';
import type { TaskEntry } from '../../player/tasks';
import { holdAnnouncements } from '../common/announcements';
import { addLayer } from '../common/layers';
import { loadHere } from '../common/scenes';
import { open, opened, openOutcome, openPlain, type SetUps, screenOn } from '../common/setups';
import { whenDrawn } from '../common/whenDrawn';
import { ResMgr } from '../ResMgr';

declare module '../common/setups' {
  interface SetUps {
    AchievementInfoLay: { setData(deed: TaskEntry): void };
    IdentityUpdateCompleteLay: { setData(identityId: number): void };
    IdentityLay: { focusAtUpgradeButton(): void };
    NoviceGuideLay: { initData(step: object | null): void };
    NewSystemOpenLay: { setData(systemId: number): void };
    RenwuLay: { switchTab(tab: number): void };
    StoryLay: { initData(story: Plot, done?: () => void): void };
  }
}

/** Loads an overlay that has its own order above the screens. */
function overlay<C extends keyof SetUps>(
  path: string,
  name: string,
  zOrder: number,
  component: C,
  prepare: (screen: SetUps[C]) => void,
  failed?: () => void,
): void {
  const show = (prefab: Prefab) => {
    const node = engine.instantiate(prefab);
    node.name = name;
    node.zOrder = zOrder;
    prepare(screenOn(node, component)!);
    addLayer(node);
  };
  loadHere(`prefabs/${path}`, show, failed);
}

/** There is one guide, also when its next step comes while it loads. */
export function createNoviceGuideLay(step: object | null, failed?: () => void): void {
  const show = () => {
    const guide = opened('ngLay', 'NoviceGuideLay');
    if (guide) guide.initData(step);
    else overlay('COMMON_yindaoLay', 'noviceGuideLay', 100, 'NoviceGuideLay', screen => screen.initData(step));
  };
  loadHere('prefabs/COMMON_yindaoLay', show, failed);
}

/**
 * What waits for the end of the story goes on without it when it can't be shown. It begins in its own place, and before
 * anything that the game has to say.
 */
export function createStoryLay(story: Plot, done?: () => void): void {
  const goOn = holdAnnouncements();
  const tell = (screen: SetUps['StoryLay']) => {
    screen.initData(story, done);
    goOn();
  };
  const lost = () => {
    goOn();
    done?.();
  };
  const begin = () => overlay('StoryLay', 'StroyLay', 200, 'StoryLay', tell, lost);
  const { main } = reg.ui;
  if (main && story.bgIcon) whenDrawn(main, [placeOf(story)], begin);
  else begin();
}

/** While the player still reads something else: until the story is there, he would tap on what lies beneath it. */
export function fetchStory(story: Plot): void {
  ResMgr.loadPre('prefabs/StoryLay', () => {});
  ResMgr.loadSpf(placeOf(story));
}

const placeOf = ({ bgIcon }: Plot) => `myGui/news/${bgIcon}`;

export const createIdentityLay = () => openPlain('SF_shenfenLay', 'identityLay');

export const createRenwuLay = () => openPlain('RW_renwuLay', 'renwuLay');

export const createSecretBooksLay = () => openPlain('shoufumijiLay', 'secretBooksLay');

export const createTaskMasterLay = () => openPlain('RW_zhuxianrenwuLay', 'taskMaster');

/** With the finger at what the next identity asks for. */
export const createIdentityLayAtUpgrade = () =>
  open('SF_shenfenLay', 'identityLay', 'IdentityLay', screen => screen.focusAtUpgradeButton());

export const createIdentityUpdateCompleteLay = (identityId: number) =>
  openOutcome('SF_shenjiabeizengLay', 'identityUpdateCompleteLay', 'IdentityUpdateCompleteLay', screen =>
    screen.setData(identityId),
  );

/** The page of achievements beside the daily tasks. */
export const createRenwuLayAtAchievements = () =>
  open('RW_renwuLay', 'renwuLay', 'RenwuLay', screen => screen.switchTab(1));

export const createAchievementInfoLay = (deed: TaskEntry) =>
  open('RW_chengjiuxiangqingLay', 'achievementInfo', 'AchievementInfoLay', screen => screen.setData(deed));
