import { prefabs } from 'virtual:prefabs';
import { expect, test, vi } from 'vitest';
import { faults } from '../../src/core/guard';
import { reg } from '../../src/core/registry';
import { engine } from '../../src/engine';
import { missing } from '../../src/ui/bind';
import { pass, settle, stage } from '../../src/ui/testing';
import { samplesOf, statesOf } from './samples';
import { services } from './services';

const screens = Object.keys(prefabs).filter(path => !path.startsWith('scenes/'));

const silence = new Proxy({}, { get: () => () => {} });

test('every screen shows each of its samples', { timeout: 300_000 }, async () => {
  vi.stubGlobal('localStorage', { getItem: () => null, setItem: () => {} });
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const failed: string[] = [];
  let shown = '';
  const fail = (error: unknown) => failed.push(`${shown}: ${error}`);
  faults.handler = fail;
  vi.stubGlobal('reportError', fail);
  for (const path of screens) {
    const prefab = (await prefabs[path]!()).default;
    const states = await samplesOf(path, prefab.spec.props.name);
    for (const state of await statesOf(path, prefab.spec.props.name)) {
      shown = `${path}:${state}`;
      missing.clear();
      await stage();
      Object.assign(reg, services(), { ui: {}, audioMgr: silence });
      try {
        const node = engine.instantiate(prefab);
        states[state]?.(node);
        reg.commonUi.addLayer(node);
        await settle();
        pass(0.5);
        node.destroy();
        engine.flushDestroyed();
      } catch (error) {
        fail(error);
      }
      failed.push(...[...missing].map(node => `${shown} lacks ${node}`));
    }
  }
  expect(failed).toEqual([]);
});
