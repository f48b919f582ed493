/*
 * Runs the loading scene on a `reg` whose data, schema and scene preloading answer at once, unless
 * a case makes them fail. The cases call `loadDB` and `loadProto` themselves, and set `isStateIn`
 * when the player's state is to arrive. `engine.step` drives frames and scheduled retries, but the
 * patience with pictures is measured by `performance.now`, which is mocked to make time pass.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { GamePageVars } from '../boot/GamePageVars';
import { DataMgr } from '../core/DataMgr';
import { Lang } from '../core/Lang';
import { reg } from '../core/registry';
import { engine, MemoryAssets, ProgressBar } from '../engine';
import { sceneLoad } from '../ui/common/scenes';
import { stage } from '../ui/testing';
import type { loadScene } from './loadScene';

// The last case imports page variables into the shared `GamePageVars`; they must not reach other
// tests.
afterEach(() => {
  vi.restoreAllMocks();
  GamePageVars.initPageVars();
});

/** Each answer tells whether the tables have come. */
async function open(answers: boolean[] = []): Promise<loadScene> {
  await stage();
  const loaded = (done: (isLoaded: boolean) => void) => done(true);
  Object.assign(reg, {
    data: new DataMgr(),
    lang: Lang,
    pageVars: GamePageVars,
    resData: {},
    fun: { firstSight: () => ['myGui/home/never'], removeButtonFun: () => {}, addSingleButtonFun: () => {} },
    db: { initData: (_: string, done: (isLoaded: boolean) => void) => done(answers.shift() ?? true) },
    pb: { loadAllCmdMsg: loaded, initStaticParseAllCmdMsg: () => {} },
    commonUi: { ...reg.commonUi, preloadScene: () => (sceneLoad.isLoadScene = true) },
  });
  await new Promise<void>(launched => engine.loadScene('loadScene', launched));
  return engine.scene.children[0]!.get('loadScene') as unknown as loadScene;
}

// The data fails twice and then loads, as the list of answers is used up. With a pause of 2
// seconds the retries fall at about 2 and 4 seconds: after the first 3 seconds one has failed,
// after 6 the other has succeeded.
test('what did not load is asked for again, and the player is told only as long as it is true', async () => {
  const scene = await open([false, false]);
  const ask = vi.spyOn(reg.commonUi, 'createDialogInfo').mockReturnValue();
  const takeBack = vi.spyOn(reg.commonUi, 'takeBackDialog').mockReturnValue();
  const join = vi.fn();
  scene.setLoadedCallback(join);
  scene.loadDB();
  scene.loadProto();
  expect(ask).toHaveBeenCalledOnce();
  for (let time = 0; time < 3; time += 0.1) engine.step(0.1);
  expect([join.mock.calls.length, takeBack.mock.calls.length]).toEqual([0, 0]);
  for (let time = 0; time < 3; time += 0.1) engine.step(0.1);
  expect(join).toHaveBeenCalledOnce();
  expect(ask).toHaveBeenCalledOnce();
  // The dialog is taken back by the very options object it was opened with.
  expect(takeBack).toHaveBeenCalledWith(ask.mock.calls[0]![0]);
});

test('pictures that stay away are done without, but never how the player stands', async () => {
  const scene = await open();
  const enter = vi.spyOn(reg.commonUi, 'doRunNextScene').mockReturnValue();
  scene.loadDB();
  scene.loadProto();
  scene.startLoadRes();
  // Adds to the mocked time that the previous call left, so the pauses add up, and then runs one
  // frame.
  const wait = (milliseconds: number) => {
    vi.spyOn(performance, 'now').mockReturnValue(performance.now() + milliseconds);
    engine.step(0.1);
  };
  // Over a minute without progress, yet without his state nobody enters.
  for (const pause of [1, 6000, 60_000]) wait(pause);
  expect(enter).not.toHaveBeenCalled();
  reg.data.isStateIn = true;
  // The state starts the patience anew and adds a picture that never comes. The first frame notes
  // the time, 4000 ms later is still within the 5000, and 2000 more make 6000.
  for (const pause of [1, 4000]) wait(pause);
  expect(enter).not.toHaveBeenCalled();
  wait(2000);
  expect(enter).toHaveBeenCalledOnce();
});

test('whoever is sent out while his town loads comes to the login, and not into a town of nobody', async () => {
  const scene = await open();
  // The town's scene never reports itself loaded.
  Object.assign(reg.commonUi, { preloadScene: () => {} });
  const change = vi.spyOn(engine, 'loadScene').mockReturnValue();
  reg.commonUi.runNewScene('MainScene', true);
  scene.loadDB();
  scene.loadProto();
  reg.data.isStateIn = true;
  engine.step(0.1);
  reg.commonUi.runNewScene('register');
  engine.step(0.1);
  vi.spyOn(performance, 'now').mockReturnValue(performance.now() + 6000);
  engine.step(0.1);
  // A set, because it matters which scenes were asked for and not how often.
  expect(new Set(change.mock.calls.map(([name]) => name))).toEqual(new Set(['register']));
});

test('whoever reconnects while his town loads is not led into it without a line', async () => {
  const scene = await open();
  const enter = vi.spyOn(reg.commonUi, 'doRunNextScene').mockReturnValue();
  scene.loadDB();
  scene.loadProto();
  scene.startLoadRes();
  // A picture that doesn't come.
  sceneLoad.imgTotalNum++;
  reg.data.isStateIn = true;
  for (let frame = 0; frame < 2; frame++) engine.step(0.1);
  // He has tapped, and the next loading scene is on its way.
  reg.data.setDataNull();
  vi.spyOn(performance, 'now').mockReturnValue(performance.now() + 6000);
  engine.step(0.1);
  expect(enter).not.toHaveBeenCalled();
});

// Data and schema bring the bar to 1 + 4 + 5 = 10 per cent, and the loaded scene fills it up to
// the limit of 99. When the state adds pictures, these share the last per cent instead of lowering
// the bar.
test('the bar never goes back, also when the town wants more pictures than were known', async () => {
  const scene = await open();
  vi.spyOn(reg.commonUi, 'doRunNextScene').mockReturnValue();
  const bar = scene.node.find('loadScenePB')!.get(ProgressBar)!;
  scene.loadDB();
  scene.loadProto();
  scene.startLoadRes();
  engine.step(0.1);
  const before = bar.progress;
  expect(before).toBeGreaterThan(0.9);
  reg.data.isStateIn = true;
  engine.step(0.1);
  expect(bar.progress).toBeGreaterThanOrEqual(before);
});

test("a deployment's own pictures keep their shape: the background fills any phone, the logo stays within", async () => {
  GamePageVars.importPageVars({ logo: 'logo.png', bg: 'bg.png' });
  const sizes = { 'logo.png': { width: 1400, height: 200 }, 'bg.png': { width: 1080, height: 1920 } };
  vi.spyOn(MemoryAssets.prototype, 'loadUrl').mockImplementation((url, done) =>
    done(null, { name: url, slices: null, ...sizes[url as keyof typeof sizes] }),
  );
  const { node } = await open();
  const [background, logo] = ['sign_img_02', 'top'].map(name => node.find(`MainBgLay/${name}`)!);
  const shownIn = (width: number, height: number) => {
    engine.resize(width, height);
    engine.step(0.1);
    return [background!.width * background!.scaleX, background!.height * background!.scaleY].map(Math.round);
  };
  expect(shownIn(375, 667)).toEqual([750, 1334]);
  // 750 units of width make 750 × 800 / 360 = 1667 of height here. The picture is fitted to that
  // height and becomes 1667 × 1080 / 1920 = 938 wide, past both edges.
  expect(shownIn(360, 800)).toEqual([938, 1667]);
  expect(shownIn(1280, 720)).toEqual([750, 1334]);
  engine.resize(750, 1334);
  // Half of 1400 is 700, within the width of 750.
  expect(logo!.scaleX).toBe(0.5);
});
