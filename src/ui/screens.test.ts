import { beforeEach, describe, expect, it, vi } from 'vitest';
import { eventually } from '../../tests/eventually';
import { reg } from '../core/registry';
import { Component, engine, Node, part } from '../engine';
import type { MemoryAssets } from '../engine/memory';
import { CommonUi } from './CommonUi';
import { forgetAnnouncements } from './common/announcements';
import { openOrTell, openUnasked } from './common/setups';
import { settle, spec, stage } from './testing';
import { UiEx } from './UiEx';

const log: string[] = [];

class Probe extends Component {
  data = 'none';
  override onLoad(): void {
    log.push(`load ${this.data}`);
  }
  override onDestroy(): void {
    log.push('destroy');
  }
}

const screen = (path: string) => ({
  path,
  spec: { props: {}, parts: [part(Probe), part(UiEx)], children: [spec('panel')] },
});
const tell = (node: Node, data: string) => {
  const probe = node.get(Probe);
  if (probe) probe.data = data;
};
const open = (path: string, key: string, data: string, allowSame = false) =>
  CommonUi.createLay(path, key, key, data, tell, allowSame);

let root: Node;
let assets: MemoryAssets;
const names = () => root.children.filter(node => node.valid).map(node => node.name);

beforeEach(async () => {
  ({ root, assets } = await stage('Main Camera', 'mainBuildLay', 'commonButLay', 'mainBaseLay'));
  log.length = 0;
});

describe('opening screens', () => {
  it('opens a screen once, whether the second call comes before or after its prefab', async () => {
    assets.put('prefabs/once', 'prefab', screen('prefabs/once'));
    open('prefabs/once', 'once', 'first');
    open('prefabs/once', 'once', 'second');
    await settle();
    open('prefabs/once', 'once', 'third');
    expect(log).toEqual(['load first']);
    expect(names().filter(name => name === 'once')).toHaveLength(1);
  });

  it('tells a screen that was asked for twice while it came what is known by then', async () => {
    assets.put('prefabs/board', 'prefab', screen('prefabs/board'));
    const show = (data: string) =>
      openOrTell('board', 'rankGoldUpLay', 'Probe' as never, (probe: { data: string }) => {
        probe.data = data;
      });
    for (const data of ['old', 'new']) show(data);
    await settle();
    expect(log).toEqual(['load new']);
  });

  it('hands over the data before the load step, within the call when the prefab is there', async () => {
    assets.put('prefabs/cached', 'prefab', screen('prefabs/cached'));
    open('prefabs/cached', 'a', 'one');
    await settle();
    open('prefabs/cached', 'b', 'two');
    expect(log).toEqual(['load one', 'load two']);
  });

  const asked = (name: string) => open(`prefabs/${name}`, name, name);
  it.each([
    ['hall', asked],
    ['parade', (name: string) => openUnasked(name, () => asked(name))],
  ])('lays screens in the order in which they were asked for, whatever comes first: %s', async (late, ask) => {
    const path = `prefabs/${late}`;
    for (const name of [path, 'prefabs/desk']) assets.put(name, 'prefab', screen(name));
    const load = assets.load.bind(assets);
    let arrive = () => {};
    assets.load = (name, kind, done) => {
      if (name === path) arrive = () => load(name, kind, done);
      else load(name, kind, done);
    };
    ask(late);
    asked('desk');
    await settle();
    arrive();
    await settle();
    expect(log).toEqual(['load desk', `load ${late}`]);
    expect(names().filter(name => [late, 'desk'].includes(name))).toEqual([late, 'desk']);
  });

  it('leaves a screen behind that comes when the player has gone to another page, but neither something won nor what the game announces', async () => {
    const paths = ['prefabs/school', 'prefabs/rules', 'prefabs/car', 'prefabs/award'];
    for (const path of paths) assets.put(path, 'prefab', screen(path));
    open('prefabs/school', 'school', 'school');
    open('prefabs/rules', 'rules', 'rules', true);
    CommonUi.createLay('prefabs/car', 'car', 'car', 'car', tell, true, () => {});
    CommonUi.announce('award', () => open('prefabs/award', 'award', 'award'));
    CommonUi.setAllLayDestroy();
    await settle();
    expect(log).toEqual(['load car', 'load award']);
    open('prefabs/school', 'school', 'school');
    expect(names()).toContain('school');
  });

  it('closes a popup by a tap beside it, but neither by the second half of a double tap nor by a finger that slides', async () => {
    const tapBeside = (slide = 0) => {
      engine.touch('touchstart', { x: 9, y: 9 });
      engine.touch('touchend', { x: 9, y: 9 + slide });
      return names().includes('popup');
    };
    tapBeside();
    assets.put('prefabs/popup', 'prefab', screen('prefabs/popup'));
    open('prefabs/popup', 'popup', 'x');
    await settle();
    expect(tapBeside()).toBe(true);
    for (let frame = 0; frame < 5; frame++) engine.step(0.1);
    expect(tapBeside(300)).toBe(true);
    expect(tapBeside()).toBe(false);
  });

  const popUp = () => open('prefabs/popup', 'popup', 'x');
  it.each([
    ['the town announces it', () => CommonUi.announce('popup', popUp)],
    ['a push brings it', () => openUnasked('popup', popUp)],
  ])(
    'keeps a popup that has come by itself from a finger that still reaches for what lies beneath: %s',
    async (_, come) => {
      const tapBeside = () => {
        for (const type of ['touchstart', 'touchend'] as const) engine.touch(type, { x: 9, y: 9 });
        return names().includes('popup');
      };
      const wait = (frames: number) => {
        for (let frame = 0; frame < frames; frame++) engine.step(0.1);
      };
      engine.touch('touchstart', root.worldPosition);
      engine.touch('touchend', root.worldPosition);
      assets.put('prefabs/popup', 'prefab', screen('prefabs/popup'));
      Object.assign(reg, { ngm: { isHaveNovice: () => false }, userMgr: { firstStory: 0 } });
      forgetAnnouncements();
      come();
      await settle();
      wait(4);
      expect(tapBeside()).toBe(true);
      wait(2);
      expect(tapBeside()).toBe(false);
    },
  );

  it('keeps the second half of a double tap from what lies beneath a popup that still loads', async () => {
    const beneath = vi.fn();
    const button = Object.assign(new Node('button'), { width: 750, height: 1334 });
    root.add(button);
    button.on('touchend', () => {
      beneath();
      open('prefabs/popup', 'popup', 'x');
    });
    const tapButton = () => {
      for (const type of ['touchstart', 'touchend'] as const) engine.touch(type, root.worldPosition);
    };
    assets.put('prefabs/popup', 'prefab', screen('prefabs/popup'));
    tapButton();
    tapButton();
    expect(beneath).toHaveBeenCalledTimes(1);
    await settle();
    expect(names()).toContain('popup');
  });

  it('keeps the next of several quick taps from what lies beneath a popup that closes by itself', async () => {
    const beneath = vi.fn();
    const street = Object.assign(new Node('street'), { width: 750, height: 1334 });
    street.on('touchend', beneath);
    root.add(street);
    const tapStreet = () => {
      for (const type of ['touchstart', 'touchend'] as const) engine.touch(type, root.worldPosition);
    };
    const rest = () => {
      for (let frame = 0; frame < 5; frame++) engine.step(0.1);
    };
    tapStreet();
    assets.put('prefabs/popup', 'prefab', screen('prefabs/popup'));
    open('prefabs/popup', 'popup', 'x');
    await settle();
    rest();
    root.child('popup')?.destroy();
    engine.step(0.1);
    tapStreet();
    expect(beneath).toHaveBeenCalledTimes(1);
    rest();
    tapStreet();
    expect(beneath).toHaveBeenCalledTimes(2);
  });

  it('leaves a screen behind that comes when the player has gone on to another scene, but no message', async () => {
    for (const path of ['prefabs/shop', 'prefabs/prize', 'prefabs/message']) assets.put(path, 'prefab', screen(path));
    open('prefabs/shop', 'shop', 'shop');
    open('prefabs/prize', 'rewardLay', 'prize', true);
    open('prefabs/message', 'dialogLay', 'message', true);
    engine.scene = Object.assign(new Node(), { live: true });
    engine.scene.add(new Node('Canvas'));
    await settle();
    expect(log).toEqual(['load message']);
  });

  it('frees the key of a screen that could not be attached', async () => {
    assets.put('prefabs/lost', 'prefab', screen('prefabs/lost'));
    root.active = false;
    open('prefabs/lost', 'lost', 'early');
    await settle();
    root.active = true;
    open('prefabs/lost', 'lost', 'late');
    expect(log).toEqual(['load late']);
  });

  it('says so when a screen does not come, also to the one who asks while it is loading', async () => {
    open('prefabs/unbuilt', 'unbuilt', 'x');
    open('prefabs/unbuilt', 'unbuilt', 'x');
    await eventually(() => expect(names().filter(name => name === 'showTipInfo')).toHaveLength(2));
    expect(reg.ui).toEqual({});
    expect(names()).not.toContain('uiloading');
  });

  it('frees the key of a full screen that closes', async () => {
    const plain = { props: {}, parts: [part(Probe)], children: [] };
    assets.put('prefabs/plain', 'prefab', { path: 'prefabs/plain', spec: plain });
    open('prefabs/plain', 'plain', 'x');
    await settle();
    root.child('plain')?.destroy();
    engine.step(0.03);
    expect(reg.ui).toEqual({});
  });

  it('keeps the key of the newer of two screens when the older one closes', async () => {
    assets.put('prefabs/twice', 'prefab', screen('prefabs/twice'));
    open('prefabs/twice', 'twice', 'old', true);
    await settle();
    const [older] = root.children.filter(node => node.name === 'twice');
    open('prefabs/twice', 'twice', 'new', true);
    older?.destroy();
    engine.step(0.03);
    expect(Reflect.get(reg.ui, 'twice')).toMatchObject({ valid: true });
  });
});

describe('walks over the layers', () => {
  const visible = () => root.children.filter(node => node.active).map(node => node.name);

  it('brings back with one show what several hides have taken away', () => {
    CommonUi.setBaseLayShowSwitch(false, 'commonButLay');
    CommonUi.setBaseLayShowSwitch(false);
    expect(visible()).toEqual(['Main Camera', 'mainBaseLay']);
    CommonUi.setBaseLayShowSwitch(true);
    expect(visible()).toHaveLength(4);
  });

  it('closes what stands above the home screen at once, but not the guide', async () => {
    assets.put('prefabs/high', 'prefab', screen('prefabs/high'));
    open('prefabs/high', 'high', 'x');
    open('prefabs/high', 'noviceGuideLay', 'y');
    await settle();
    CommonUi.setAllLayDestroy();
    expect(log.filter(step => step === 'destroy')).toHaveLength(1);
    for (let frame = 0; frame < 5; frame++) engine.step(0.1);
    expect(names()).toEqual(['Main Camera', 'mainBuildLay', 'commonButLay', 'mainBaseLay', 'noviceGuideLay']);
  });

  it('finds the top screen among floating things', async () => {
    expect(CommonUi.getLastLayer()?.name).toBe('mainBuildLay');
    CommonUi.createShowTipInfo('你好');
    await eventually(() => expect(names()).toContain('showTipInfo'));
    expect(CommonUi.getLastLayer()?.name).toBe('mainBuildLay');
  });
});
