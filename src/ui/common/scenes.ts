import { reg } from '../../core/registry';
import { engine, type Prefab } from '../../engine';
import { ResMgr } from '../ResMgr';
import { getRunningCanvas } from './layers';

interface Preload {
  type: 'spa' | 'pre' | 'audio';
  name: string;
}

/** How far the next scene is loaded; the loading scene draws it. */
export const sceneLoad = {
  /** False while the next scene is being preloaded. */
  isLoadScene: false,
  imgTotalNum: 0,
  /** Finished loads, failed ones included. */
  loadImgNum: 0,
};

let nextSceneName = '';
let loadResList: Preload[] = [];

/** Loads what has no business in another scene than the running one: whoever asked is not told there any more. */
export function loadHere(path: string, show: (prefab: Prefab) => void, failed?: () => void): void {
  const { scene } = engine;
  const here =
    <T>(tell?: (value: T) => void) =>
    (value: T) => {
      if (scene === engine.scene) tell?.(value);
    };
  ResMgr.loadPre(path, here(show), here(failed));
}

/** Changes the scene at once, or through the loading scene that runs already. */
export function runNewScene(name: string, throughLoading = false): void {
  // Also for a loading scene that he has left: until the other one is there, it would lead him on into the town.
  nextSceneName = name;
  if (throughLoading) {
    sceneLoad.isLoadScene = false;
    (getRunningCanvas()?.get('loadScene') as unknown as { startLoadRes(): void } | null)?.startLoadRes();
  } else {
    // It may take a moment, in which an answer to a login must no longer lead into the town.
    delete reg.ui.loading;
    engine.loadScene(name);
    sceneLoad.isLoadScene = true;
  }
}

export function preloadScene(): void {
  engine.preloadScene(nextSceneName, () => {
    sceneLoad.isLoadScene = true;
  });
}

export function loadSceneImage(): void {
  loadCurSceneImage(true);
  sceneLoad.imgTotalNum = loadResList.length;
  sceneLoad.loadImgNum = 0;
  ResMgr.setLoadErrorCallBack(loopLoadResCallBack);
}

/** Further pictures that the next scene wants to have at hand: few, and the last that it waits for, so all start at once. */
export function loadAsWell(pictures: readonly string[]): void {
  sceneLoad.imgTotalNum += pictures.length;
  for (const name of pictures) ResMgr.loadSpf(name, null, loopLoadResCallBack);
}

export function loadCurSceneImage(withInitialAtlases: boolean): void {
  const lists = reg.resData[nextSceneName];
  ResMgr.setSceneSpa(lists?.spa ?? null, true);
  const queue = (type: Preload['type'], names: readonly string[] = []) => names.map(name => ({ type, name }));
  loadResList = [
    ...(withInitialAtlases ? queue('spa', lists?.initSpa) : []),
    ...queue('pre', lists?.pre),
    ...queue('audio', lists?.audio),
  ];
}

/** Starts the next load of the list; three start in each frame. */
export function loopLoadRes(): void {
  const next = loadResList.shift();
  if (next?.type === 'spa') ResMgr.loadSpa(next.name, loopLoadResCallBack);
  else if (next?.type === 'pre') ResMgr.loadPre(next.name, loopLoadResCallBack);
  else if (next?.type === 'audio') ResMgr.loadAudio(next.name, loopLoadResCallBack);
}

export function loopLoadResCallBack(): void {
  sceneLoad.loadImgNum += 1;
}

export function doRunNextScene(): void {
  engine.loadScene(nextSceneName);
  syncSceneRes(nextSceneName);
}

/** Sounds that a scene will want soon. */
export function syncSceneRes(scene: string): void {
  for (const name of reg.resData[scene]?.syncAudio ?? []) ResMgr.loadAudio(name, () => {});
}
