/*
 * Checks the drawings against everything that asks for them, and the packing of pictures into an
 * atlas. The first tests gather names from tables, sources and screens and expect the list of
 * misfits to be empty, so a failure prints the culprits. The last two pack small made-up pictures
 * and look at the frames that come out.
 */
import { expect, test } from 'vitest';
import { canDraw, draw, named } from '../../assets/art';
import { FIRST } from '../../assets/art/first';
import { ICON_SLOT, isIcon } from '../../assets/art/icons';
import { type Picture, picture } from '../../assets/art/picture';
import { rect } from '../../assets/art/svg';
import { picturesIn } from '../../src/engine/prefabs';
import { inSources } from './inSources';
import { inTables } from './inTables';
import { pack } from './pack';

const wanted = [...new Set([...named(), ...inTables(), ...inSources().named])];

test('somebody has drawn every picture that tables and screens name', () => {
  expect(wanted.filter(path => !canDraw(path))).toEqual([]);
});

test('drawings use only icons that the set has', () => {
  // A path without a drawing adds no icons here; the test above already reports it.
  const icons = new Set(
    wanted.flatMap(path => [...(draw(path)?.svg.matchAll(ICON_SLOT) ?? [])].map(([, name]) => name!)),
  );
  expect([...icons].filter(name => !isIcon(name))).toEqual([]);
});

test('the page before the game shows nothing that its own atlas lacks, but for the town behind it', async () => {
  const scenes = await Promise.all([
    import('../../src/login/startLoad.prefab'),
    import('../../src/login/register.prefab'),
    import('../../src/login/loadScene.prefab'),
    import('../../src/login/gonggaoLay.prefab'),
    import('../../src/ui/prefabs/Dialog.prefab'),
    import('../../src/ui/prefabs/showTipInfoLoading.prefab'),
  ]);
  const shown = new Set(scenes.flatMap(scene => [...picturesIn(scene.default.spec)]));
  // The town must be the one exception: a further picture fails the test, and so does the town
  // once it is in the first atlas.
  expect([...shown].filter(path => !FIRST.has(path))).toEqual(['myGui/loadingscene/town']);
});

test('an atlas cuts transparent rims off, remembers where they were, and keeps those of pictures that stretch', async () => {
  const dot = picture(rect(20, 30, 10, 8, 0, '#f00'), [0, 0, 60, 50]);
  const panel: Picture = { ...picture(rect(4, 4, 32, 32, 8, '#fff'), [0, 0, 40, 40]), slices: [12, 12, 12, 12] };
  const { list } = await pack(
    new Map([
      ['dot', dot],
      ['twin', dot],
      ['panel', panel],
    ]),
    2,
  );
  const [first, twin, stretched] = ['dot', 'twin', 'panel'].map(
    name => list.frames.find(frame => frame.name === name)!,
  );
  // The scale is 2, so the 10 by 8 dot fills 20 by 16 in the atlas.
  expect(first!.rect.slice(2)).toEqual([20, 16]);
  // Offset and full size stay in the drawing's own units, 20, 30 and 60 by 50, so the dot can be
  // put back in its place.
  expect(first!.whole).toEqual([20, 30, 60, 50]);
  // Two names for the same picture share one place.
  expect(twin!.rect).toEqual(first!.rect);
  // Its shape measures only 32 by 32, yet the full 40 by 40 is kept and doubled to 80, since the
  // slices are measured from the outer edges.
  expect(stretched).toMatchObject({ rect: [expect.any(Number), expect.any(Number), 80, 80], whole: [0, 0, 40, 40] });
});

test('an atlas that would be too high for a graphics card becomes wider', async () => {
  const tall = (fill: string) => picture(rect(0, 0, 700, 1050, 0, fill), [0, 0, 700, 1050]);
  // Two colours keep these from being merged as twins. Stacked they would reach 2100; the equal
  // upper edges checked below show that they lie side by side.
  const { list } = await pack(new Map(['#f00', '#00f'].map(fill => [fill, tall(fill)])), 1);
  const [first, second] = list.frames;
  expect(second!.rect[1]).toBe(first!.rect[1]);
});
