import { afterEach, expect, test } from 'vitest';
import { DAY, HOUR, MINUTE } from '../../src/core/CommonTime';
import { reg } from '../../src/core/registry';
import type { smSignUpClass } from '../../src/net/records';
import { collegeRewards } from '../../src/player/college';
import { closeScreen, openScreen } from '../../src/ui/testing';
import { eventually } from '../../tests/eventually';
import { refusals } from '../refusals';

afterEach(closeScreen);

const LOW_CLASS = 12;
const signUp = (classid: number, talentId: number[]) =>
  new Promise<smSignUpClass>(answered => {
    reg.net.sendPbMsg(reg.pb.M_ID_DAXUE_SIGNUP, { classid, talentId }, answered);
  });

test('a talent goes to one class a term, and a forgotten prize comes by mail', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createRuleLay(22));
  game.advance(reg.time.getCurZeroTime(game.now()) + DAY + 10 * HOUR - game.now());
  const { type, level } = reg.db.UniversityClassDB[LOW_CLASS]!;
  const pupils = player.talents.map(({ talentId }) => talentId).filter(id => reg.db.TalentDB[id]!.type === type);
  const stranger = player.talents.find(({ talentId }) => !pupils.includes(talentId))!;
  const other = Object.entries(reg.db.UniversityClassDB).find(([, row]) => row.type === type && row.level !== level)!;
  const [first, second] = pupils;

  expect((await signUp(LOW_CLASS, [stranger.talentId])).ret).toBe(refusals.notNow);
  expect((await signUp(LOW_CLASS, [first!])).ret).toBe(0);
  expect((await signUp(LOW_CLASS, [second!])).ret).toBe(refusals.signedUp);
  const tired = await signUp(Number(other[0]), [first!]);
  expect(tired.ret).toBe(refusals.talentSignedUp);
  expect(tired.signupList.length).toBeGreaterThan(0);

  const isPrizeCalling = (isCalling: boolean) =>
    eventually(() => expect(reg.userMgr.isHasCollegeReward()).toBe(isCalling));
  game.advance(12 * HOUR + 5 * MINUTE);
  await isPrizeCalling(true);
  expect(reg.userMgr.classList[0]?.classid).toBe(LOW_CLASS);
  const letters = player.letters.length;
  game.advance(12 * HOUR);
  await isPrizeCalling(false);
  const mailed = player.letters.slice(letters).filter(({ title }) => title.endsWith('的课程奖励'));
  expect(mailed).toHaveLength(1);
  expect(player.talents.find(({ talentId }) => talentId === first)!.exp).toBeGreaterThan(0);
  expect((await signUp(LOW_CLASS, [first!])).ret).toBe(0);
});

test('whoever comes first still competes with all who come later', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createRuleLay(22));
  const { type, level } = reg.db.UniversityClassDB[LOW_CLASS]!;
  const pupil = player.talents.find(({ talentId }) => reg.db.TalentDB[talentId]!.type === type)!;
  Object.assign(pupil, { level: 1, exp: 0 });
  game.advance(reg.time.getCurZeroTime(game.now()) + DAY + MINUTE - game.now());
  expect((await signUp(LOW_CLASS, [pupil.talentId])).signupList.length).toBeLessThan(4);
  game.advance(DAY);
  expect(pupil.exp).toBeGreaterThan(0);
  expect(pupil.exp).toBeLessThan(collegeRewards(level)[4]!.talentreward);
});

test('some classes draw more people than others', async () => {
  const { game } = await openScreen(() => reg.commonUi.createRuleLay(22));
  game.advance(reg.time.getCurZeroTime(game.now()) + DAY + 19 * HOUR - game.now());
  await eventually(() => {
    const counts = reg.userMgr.classList.map(({ count }) => count);
    expect(new Set(counts).size).toBeGreaterThan(3);
  });
});
