import { afterEach, expect, test } from 'vitest';
import { newTalent } from '../../../server/roster';
import { reg } from '../../core/registry';
import { ScrollView } from '../../engine';
import { bindUnder } from '../bind';
import { closeScreen, openScreen, pass, see, tap } from '../testing';

afterEach(closeScreen);

test('another trade begins with its best talent, however far the player had scrolled', async () => {
  const talents = Object.keys(reg.db.TalentDB).map(id => newTalent(Number(id)));
  await openScreen(() => reg.commonUi.createCollegeChooseTalentLay(1), { player: { talents } });
  bindUnder(see('talents'), 'scroll', ScrollView).scrollToBottom();
  pass(0.5);
  expect(() => see('modelNode1')).toThrow();
  tap('明星');
  pass(0.5);
  see('modelNode1');
});
