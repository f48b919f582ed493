/*
 * Plays the university's day through the client's own messages, against a game whose clock the
 * tests move by hand. Each test opens a screen, sets the hour, and then signs up a talent, asks
 * for classes or claims a prize. The answers are checked along with the server's player object and
 * the client's copy in reg.userMgr. The client learns some changes by push, so checks on that copy
 * may have to wait with eventually.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { DAY, HOUR, MINUTE } from '../../src/core/CommonTime';
import { systemOpenId } from '../../src/core/enums/home';
import { reg } from '../../src/core/registry';
import type { smSignUpClass } from '../../src/net/records';
import { CLASSROOM, collegeRewards, collegeTicket } from '../../src/player/college';
import { closeScreen, openScreen } from '../../src/ui/testing';
import { ask } from '../../tests/client';
import { eventually } from '../../tests/eventually';
import { hasReached } from '../progress';
import { held } from '../purse';
import { refusals } from '../refusals';

afterEach(closeScreen);

const LOW_CLASS = 12;
/**
 * A refusal resolves the promise too, with its code in ret, so a test compares ret instead of
 * catching an error.
 */
const signUp = (classid: number, talentId: number[]) =>
  new Promise<smSignUpClass>(answered => {
    reg.net.sendPbMsg(reg.pb.M_ID_DAXUE_SIGNUP, { classid, talentId }, answered);
  });

test('a talent goes to one class a term, and a forgotten prize comes by mail', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createRuleLay(22));
  // Goes to ten in the morning of the next day, whatever the hour at the start: from 15:00 that is
  // 24 + 10 - 15 = 19 hours. Sign-up is then open, with twelve hours left.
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
  // At 10:05 the next morning the term is over, and starting the new one mails the prize that
  // wasn't claimed.
  game.advance(12 * HOUR);
  await isPrizeCalling(false);
  const mailed = player.letters.slice(letters).filter(({ title }) => title.endsWith('课程奖励'));
  expect(mailed).toEqual([expect.objectContaining({ content: expect.stringMatching(/您名列第\d+名/) })]);
  expect(player.talents.find(({ talentId }) => talentId === first)!.exp).toBeGreaterThan(0);
  expect((await signUp(LOW_CLASS, [first!])).ret).toBe(0);
});

test('a class takes a ticket, and pays its prize once', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createRuleLay(22));
  const { type, level } = reg.db.UniversityClassDB[LOW_CLASS]!;
  const [best, reserve] = player.talents.filter(({ talentId }) => reg.db.TalentDB[talentId]!.type === type);
  // Level 500 is there to win first place, whose reward is read at index 0 below. With exp at 0,
  // the exp at the end is exactly what the class taught.
  Object.assign(best!, { level: 500, exp: 0 });
  game.advance(reg.time.getCurZeroTime(game.now()) + DAY + 10 * HOUR - game.now());
  const ticket = collegeTicket(level);
  const tickets = held(player, ticket);
  expect((await signUp(LOW_CLASS, [best!.talentId])).ret).toBe(0);
  expect(held(player, ticket)).toBe(Number(tickets) - 1);
  await eventually(() => expect(reg.userMgr.talentList[best!.talentId]!.nextSignUpTs).toBeGreaterThan(game.now()));

  const claim = async () => (await ask(reg.pb.M_ID_DAXUE_REWARD, { classid: LOW_CLASS })).ret;
  expect(await claim()).toBe(refusals.notDone);
  game.advance(12 * HOUR + 5 * MINUTE);
  expect((await signUp(LOW_CLASS + 1, [reserve!.talentId])).ret).toBe(refusals.signUpClosed);
  const { reward, talentreward } = collegeRewards(level)[0]!;
  const [prize] = reg.goods.CreatePrize(reward);
  const before = Number(held(player, prize!.typeId));
  // The calls run one after the other, so the second claim meets the record left by the first.
  expect([await claim(), await claim()]).toEqual([0, refusals.alreadyTaken]);
  game.advance(12 * HOUR);
  expect(player.letters.filter(({ title }) => title.endsWith('课程奖励'))).toEqual([]);
  expect([held(player, prize!.typeId), best!.exp]).toEqual([before + Number(prize!.count), talentreward]);
});

test('whoever comes first still competes with all who come later', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createRuleLay(22));
  const { type, level } = reg.db.UniversityClassDB[LOW_CLASS]!;
  const pupil = player.talents.find(({ talentId }) => reg.db.TalentDB[talentId]!.type === type)!;
  Object.assign(pupil, { level: 1, exp: 0 });
  // One minute after midnight 1/1320 of the sign-up time has passed: even 18 expected guests come
  // to a fraction, rounded up to a single one.
  game.advance(reg.time.getCurZeroTime(game.now()) + DAY + MINUTE - game.now());
  expect((await signUp(LOW_CLASS, [pupil.talentId])).signupList.length).toBeLessThan(4);
  // When the term turns, the class is filled as at the end of sign-up before it is ranked, so the
  // pupil of level 1 meets the whole field and not just the early guest.
  game.advance(DAY);
  expect(pupil.exp).toBeGreaterThan(0);
  expect(pupil.exp).toBeLessThan(collegeRewards(level)[4]!.talentreward);
});

test('a full class takes nobody else, and for a player somebody from the town gives up his seat', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createRuleLay(22));
  const { type, level } = reg.db.UniversityClassDB[LOW_CLASS]!;
  const pupil = player.talents.find(({ talentId }) => reg.db.TalentDB[talentId]!.type === type)!;
  game.advance(reg.time.getCurZeroTime(game.now()) + DAY + 10 * HOUR - game.now());
  const [somebody] = (await ask(reg.pb.M_ID_DAXUE_GET_CLASSINFO, { classId: LOW_CLASS })).signupList;
  const classmates = Array.from({ length: CLASSROOM }, (_, uid) => ({ ...somebody!, uid }));
  // The server now holds this very array, so the changes made to classmates below reach the class
  // itself.
  game.commons.college.classes[LOW_CLASS] = classmates;
  const tickets = held(player, collegeTicket(level));
  const { ret, signupList } = await signUp(LOW_CLASS, [pupil.talentId]);
  expect([ret, signupList.length]).toEqual([refusals.classFull, CLASSROOM]);
  expect(held(player, collegeTicket(level))).toBe(tickets);
  // One seat is free now, but the town leaves the last one alone, so the count is the same ten
  // hours later.
  classmates.pop();
  game.advance(10 * HOUR);
  const { classList } = await ask(reg.pb.M_ID_DAXUE_GETALL, {});
  expect(classList.find(({ classid }) => classid === LOW_CLASS)?.count).toBe(CLASSROOM - 1);
  // Puts in one guest who really is from the town. The player's entry then fills the last seat,
  // and makeRoom sends this guest home, which leaves CLASSROOM - 1 again.
  classmates[0] = somebody!;
  const { signupList: seated } = await signUp(LOW_CLASS, [pupil.talentId]);
  expect(seated).toHaveLength(CLASSROOM - 1);
  expect(seated.map(({ uid }) => uid)).not.toContain(somebody!.uid);
});

test('nobody sits in a class to whom the university is still closed', async () => {
  const { game } = await openScreen(() => reg.commonUi.createRuleLay(22));
  game.advance(reg.time.getCurZeroTime(game.now()) + DAY + 21 * HOUR - game.now());
  for (const classId of Object.keys(reg.db.UniversityClassDB).map(Number)) {
    const { signupList } = await ask(reg.pb.M_ID_DAXUE_GET_CLASSINFO, { classId });
    expect(signupList.length).toBeGreaterThan(7);
    for (const { uid } of signupList) expect(hasReached(game.look(uid)!, systemOpenId.SYSTEM_COLLEGE)).toBe(true);
  }
});

test('some classes draw more people than others', async () => {
  const { game } = await openScreen(() => reg.commonUi.createRuleLay(22));
  game.advance(reg.time.getCurZeroTime(game.now()) + DAY + 19 * HOUR - game.now());
  await eventually(() => {
    const counts = reg.userMgr.classList.map(({ count }) => count);
    expect(new Set(counts).size).toBeGreaterThan(3);
  });
});

test('classes take pupils until ten in the evening, also on the day on which clocks are put back', async () => {
  // Only Date is replaced, so timers go on running and answers can arrive. On a day of 25 hours,
  // 21:30 is 22.5 hours after midnight; sign-up counted in elapsed hours would be over by now.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.parse('1986-09-14 21:30') });
  const { game, player } = await openScreen(() => reg.commonUi.createRuleLay(22));
  const { type } = reg.db.UniversityClassDB[LOW_CLASS]!;
  const pupil = player.talents.find(({ talentId }) => reg.db.TalentDB[talentId]!.type === type)!;
  expect((await signUp(LOW_CLASS, [pupil.talentId])).ret).toBe(0);
  game.advance(HOUR / 2);
  // At exactly 22:00 sign-up has ended. The pupil is tired as well, but the phase is checked
  // first.
  expect((await signUp(LOW_CLASS + 1, [pupil.talentId])).ret).toBe(refusals.signUpClosed);
  vi.useRealTimers();
});
