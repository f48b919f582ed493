import { afterEach, expect, test, vi } from 'vitest';
import { GamePageVars } from '../boot/GamePageVars';
import { DataMgr } from '../core/DataMgr';
import { Lang } from '../core/Lang';
import { reg } from '../core/registry';
import { engine } from '../engine';
import { sceneLoad } from '../ui/common/scenes';
import { stage } from '../ui/testing';
import type { loadScene } from './loadScene';

afterEach(() => vi.restoreAllMocks());

test('pictures that stay away are done without, but never how the player stands', async () => {
  await stage();
  const enter = vi.fn();
  const loaded = (done: (isLoaded: boolean) => void) => done(true);
  Object.assign(reg, {
    data: new DataMgr(),
    lang: Lang,
    pageVars: GamePageVars,
    resData: {},
    fun: { firstSight: () => ['myGui/home/never'], removeButtonFun: () => {}, addSingleButtonFun: () => {} },
    db: { initData: (_: string, done: (isLoaded: boolean) => void) => loaded(done) },
    pb: { loadAllCmdMsg: loaded, initStaticParseAllCmdMsg: () => {} },
    commonUi: {
      ...reg.commonUi,
      doRunNextScene: enter,
      preloadScene: () => (sceneLoad.isLoadScene = true),
    },
  });
  await new Promise<void>(launched => engine.loadScene('loadScene', launched));
  const scene = engine.scene.children[0]!.get('loadScene') as unknown as loadScene;
  scene.loadDB();
  scene.loadProto();
  scene.startLoadRes();
  const wait = (milliseconds: number) => {
    vi.spyOn(performance, 'now').mockReturnValue(performance.now() + milliseconds);
    engine.step(0.1);
  };
  for (const pause of [1, 6000, 60_000]) wait(pause);
  expect(enter).not.toHaveBeenCalled();
  reg.data.isStateIn = true;
  for (const pause of [1, 4000]) wait(pause);
  expect(enter).not.toHaveBeenCalled();
  wait(2000);
  expect(enter).toHaveBeenCalledOnce();
});
