import { expect, test } from 'vitest';
import { ErJiFingerDB, NoviceGuidesDB } from '../../assets/tables/guides';
import { engine } from '../engine';
import prefab from './BuildingLay.prefab';

const SCREEN = 'BuildingLay';

test('the guides point at buttons that are there', () => {
  const screen = engine.instantiate(prefab);
  const steps = Object.values(NoviceGuidesDB).flatMap(({ data }) => data.split('&'));
  const hints = Object.values(ErJiFingerDB).map(({ compPath }) => compPath);
  const paths = [...steps, ...hints].flatMap(text => text.split('^')).filter(path => path.startsWith(`${SCREEN}/`));
  expect(paths.length).toBeGreaterThan(0);
  expect(paths.filter(path => !screen.find(path.slice(SCREEN.length + 1)))).toEqual([]);
});
