/*
 * Each row of TalentDB goes through newTalent and initSyncTalentList; newTalent takes off param3
 * of a skill open from the start, so getTalentApt must add it again to reach qualification.
 */
import { expect, test } from 'vitest';
import { reg } from '../src/core/registry';
import { UserMgr } from '../src/player/UserMgr';
import { newTalent } from './roster';
import './world';

test('whoever joins has the aptitude that was told of him before', () => {
  const user = new UserMgr();
  user.initSyncTalentList({ list: Object.keys(reg.db.TalentDB).map(id => newTalent(Number(id))) });
  const talents = Object.values(user.talentList);
  const told = talents.map(({ static: row }) => [row!.name, row!.qualification]);
  expect(talents.map(talent => [talent.static!.name, user.getTalentApt(talent)])).toEqual(told);
});
