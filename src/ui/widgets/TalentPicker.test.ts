/*
 * Plays through two screens that choose talents, by taps on nodes found by name. Each test opens
 * its own screen, which is closed again afterwards.
 */
import { afterEach, expect, test } from 'vitest';
import { newTalent } from '../../../server/roster';
import { battleType } from '../../core/enums/rivals';
import { reg } from '../../core/registry';
import { ScrollView } from '../../engine';
import { bindUnder } from '../bind';
import { closeScreen, openScreen, pass, see, tap, texts } from '../testing';

afterEach(closeScreen);

test('another trade begins with its best talent, however far the player had scrolled', async () => {
  const talents = Object.keys(reg.db.TalentDB).map(id => newTalent(Number(id)));
  await openScreen(() => reg.commonUi.createCollegeChooseTalentLay(1), { player: { talents } });
  bindUnder(see('talents'), 'scroll', ScrollView).scrollToBottom();
  pass(0.5);
  // The first cell has to be gone here, or finding it after the change of tab would prove nothing.
  expect(() => see('modelNode1')).toThrow();
  tap('明星');
  pass(0.5);
  see('modelNode1');
});

test('whoever taps twice to send somebody away keeps the one who moves up', async () => {
  await openScreen(() => reg.commonUi.createConsortiumEditBALay({ type: battleType.CONSORTIUM, baList: [] }));
  for (const place of [1, 2, 3]) tap(`modelNode${place}`);
  expect(texts()).toContain('3/6');
  const seat = see('seat1');
  tap(seat);
  tap(seat);
  // The first tap frees a seat, 3 to 2; a second removal would leave 1/6.
  expect(texts()).toContain('2/6');
});
