/*
 * Plays the talent, roster, market and college screens against a game server that runs within the
 * test, by tapping and by reading what is shown. A test opens a screen, often with a prepared
 * player, acts, and compares the client's view in reg with the server's player. Replies take time,
 * so the tests wait with read, soon or eventually before they go on. Where the hour matters, they
 * move the game's clock forward to reach the phase they need.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { ids, prize } from '../../assets/tables/ids';
import type { GameServer } from '../../server/GameServer';
import { earn } from '../../server/purse';
import { refusals } from '../../server/refusals';
import { newTalent } from '../../server/roster';
import { ask } from '../../tests/client';
import { eventually } from '../../tests/eventually';
import { DAY, HOUR, MINUTE } from '../core/CommonTime';
import { systemGoToId } from '../core/enums/home';
import { reg } from '../core/registry';
import { Node } from '../engine';
import { CLASSROOM, collegeTicket } from '../player/college';
import { bindUnder } from '../ui/bind';
import { createCollegeEndRewardLay } from '../ui/openers/talents';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { appear, bag, closeScreen, earnsHisDue, openScreen, pass, read, see, soon, tap, texts } from '../ui/testing';
import { isHeld } from './Roster';

afterEach(closeScreen);

const [SPORTSWOMAN, TEN_AT_ONCE] = [500002, 12];
/**
 * Counts what the client believes the player owns; the server's view is in player.items.
 */
const held = (itemType: number) => reg.userMgr.getItemNumByType(itemType);
const firstCell = (list: string) => see(list).find('scroll/view/content')!.children[0]!;

test('a talent grows by a level, by ten, by a skill and by a star, and earns what both sides compute', async () => {
  // At level 29 one step leads to 30 and ten more to 40, the end of the first star, so the whole
  // path fits into one test.
  const talent = newTalent(SPORTSWOMAN, 29);
  const { player } = await openScreen(() => reg.commonUi.createTalentUpLay(SPORTSWOMAN), {
    player: {
      identityId: TEN_AT_ONCE,
      talents: [talent],
      talentExp: '1000000',
      items: bag([ids.certificate, 5], [ids.skillBook, 5]),
    },
  });
  const mine = () => player.talents[0]!;
  // Waits until the client's experience equals the server's, as the two are computed apart.
  const agree = async () => {
    await earnsHisDue();
    await eventually(() => expect(reg.userMgr.talentExp).toBe(player.talentExp));
  };
  tap('shengjiBut');
  await read('30/40');
  await agree();

  tap('tenTog');
  // Asked before the tap, because afterwards the same call would reckon from level 40.
  const { price } = reg.userMgr.getTalentNextLevels(reg.userMgr.talentList[SPORTSWOMAN]!, 10);
  expect(texts()).toContain(`/ ${reg.arith.getCostStrUnitNumber(price)}`);
  const before = Number(player.talentExp);
  tap('shengjiBut');
  await read('40/40', '升星');
  expect(Number(player.talentExp)).toBe(before - Number(price));
  await agree();

  tap('modelNode1 > upBut');
  await read('LV2');
  expect(mine().lvs).toContain(2);
  await agree();
  expect(held(ids.skillBook)).toBe(player.items.find(({ itemType }) => itemType === ids.skillBook)?.num);

  // At 40/40 the same button offers the star and opens that screen instead of raising the level.
  tap('shengjiBut');
  await read('新人', '骨干');
  pass(1);
  tap('tupoBut');
  await read('40 → 80');
  expect(mine().star).toBe(2);
  await agree();
  tap('quedingBut');
  await read('40/80', '升级');
});

test('whoever raises his talents by ten reads what that takes as soon as he opens one', async () => {
  const raisingByTen = () => {
    // Set before the screen opens, since the test is about its first drawing.
    reg.userMgr.isTalentTenUpdate = true;
    reg.commonUi.createTalentUpLay(SPORTSWOMAN);
  };
  const talents = [newTalent(SPORTSWOMAN, 29)];
  await openScreen(raisingByTen, { player: { identityId: TEN_AT_ONCE, talents, talentExp: '1000000' } });
  const { levels, price } = reg.userMgr.getTalentNextLevels(reg.userMgr.talentList[SPORTSWOMAN]!, 10);
  // From 29 ten levels lead to 39, below the limit of 40, so the full ten are counted.
  expect(levels).toBe(10);
  expect(texts()).toContain(`/ ${reg.arith.getCostStrUnitNumber(price)}`);
});

test('the glow of a strong car lies behind it, also where it stands small beside its driver', async () => {
  const strong = Object.values(reg.db.VehicleDB).find(({ star }) => star === 6)!;
  await openScreen(() => {
    const [car] = Object.values(reg.userMgr.vehicleList).filter(({ talentId }) => talentId);
    // Type and static row are changed together so that they describe the same car.
    Object.assign(car!, { typeId: strong.ID, static: strong, lv: 90 });
    reg.commonUi.createTalentUpLay(car!.talentId!);
  });
  const glow = await soon(() => see('vehicleSpi'));
  expect(glow.parent!.name).toBe('vehicleSpr');
  expect(glow.worldPosition).toEqual(glow.parent!.worldPosition);
});

test('books that arrive while a talent is open raise his skill at once', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createTalentUpLay(SPORTSWOMAN), {
    player: { talents: [newTalent(SPORTSWOMAN, 29)], items: [] },
  });
  earn(game.online(player.playerId)!, `${ids.skillBook}=4`);
  // The books must have reached the client before the tap, or it would still count none.
  await soon(() => expect(held(ids.skillBook)).toBe(4));
  tap('modelNode1 > upBut');
  await read('LV2');
});

test('nobody is sold books for a skill that his talent is still too young for', async () => {
  const { tips } = await openScreen(() => reg.commonUi.createTalentUpLay(SPORTSWOMAN), {
    player: { talents: [newTalent(SPORTSWOMAN)], items: [] },
  });
  tap('upBut');
  await soon(() => expect(tips).toContain('人才等级不足'));
  // He lacks the books too, so this shows that the tip about his level takes the place of an offer
  // to buy them.
  expect(reg.commonUi.nodeOf('itemNotEnoughPropLay')).toBeFalsy();
});

test('whoever has learned enough for a skill shows its button at once', async () => {
  const learned = { ...newTalent(SPORTSWOMAN, 29), star: 4, lvs: [1, 1, 1, 1, 0, 0], exp: 800 };
  await openScreen(() => reg.commonUi.createTalentUpLay(SPORTSWOMAN), { player: { talents: [learned] } });
  await soon(() => {
    const list = see('skillLay');
    const button = see('skillLay > redSpr').parent!;
    // The button lies wholly within the list if their centres are less than half the difference in
    // height apart: a list of 400 and a button of 80 allow less than 160.
    expect(Math.abs(button.worldPosition.y - list.worldPosition.y)).toBeLessThan((list.height - button.height) / 2);
  });
});

test('ten levels at once are a privilege', async () => {
  const { player, tips } = await openScreen(() => reg.commonUi.createTalentUpLay(SPORTSWOMAN), {
    player: { identityId: 0, talents: [newTalent(SPORTSWOMAN)], talentExp: '1000000' },
  });
  tap('tenTog');
  expect(tips.join()).toMatch(/身份升到\[.+\]开启十连升/);
  // After the refusal the button must still raise by one: from 1 to 2, not to 11.
  tap('shengjiBut');
  await read('2/40');
  expect(player.talents[0]!.level).toBe(2);
});

test('a visitor sees whom his host has, and whom he lacks', async () => {
  const { game } = await openScreen(() => reg.commonUi.createRuleLay(6));
  reg.commonUi.setAllLayDestroy();
  const [host] = game.population.near(game.population.all[0]!, 1);
  reg.fun.lookOtherPlayerInfo(host!.playerId);
  await soon(() => see('worldCircleBut'));
  tap(bindUnder(see('otherUILay'), 'talentBut', Node));
  await read(`${host!.playerName}的人才`, `${host!.talents.length}`, '未获得');
  const missing = () => reg.ui.otherTalentLay!.list.filter(talent => !isHeld(talent)).length;
  // Without someone missing at first, the zero after the toggle would prove nothing.
  expect(missing()).toBeGreaterThan(0);
  tap('weihuodeTog');
  expect(missing()).toBe(0);
});

test('whoever is still awake at midnight has rested talents', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createRuleLay(6));
  const [talent] = player.talents;
  Object.assign(talent!, { richareaFightTimes: 0, consortiumFightTimes: 0, attackUnionBoosTime: 1 });
  // Hands the spent figures to the client too, so that midnight has something to restore there.
  reg.userMgr.initSyncTalentList({ list: [talent!] });
  // Goes past midnight to 01:00; starting at 15:00, for example, that is 24 + 1 - 15 = 10 hours.
  sleepUntil(game, 1);
  await eventually(() => {
    const { richareaFightTimes, consortiumFightTimes, attackUnionBoosTime } = reg.userMgr.talentList[talent!.talentId]!;
    expect([richareaFightTimes, consortiumFightTimes, attackUnionBoosTime]).toEqual([3, 3, 0]);
  });
});

test('a talent from the market joins once, and the roster behind it', async () => {
  const { player } = await openScreen(() => reg.fun.goToLayById(systemGoToId.TALENT), {
    player: { items: bag([ids.exchangeCard, 100]) },
  });
  reg.fun.goToLayById(systemGoToId.TALENT_EXCHANGE);
  await appear('offers');
  const before = player.talents.length;
  expect(reg.ui.talentLay!.list.filter(isHeld)).toHaveLength(before);
  tap(bindUnder(firstCell('offers'), 'anniuBut', Node));
  await eventually(() => expect(player.talents).toHaveLength(before + 1));
  await soon(() => expect(reg.commonUi.layerIsShow('missionBattlePassRewardLay')).toBe(true));
  await earnsHisDue();
  // Checks that the roster behind the market knows of him without being opened again.
  expect(reg.ui.talentLay!.list.filter(isHeld)).toHaveLength(before + 1);
  const joined = player.talents.at(-1)!;
  // priceOf gives the part after the equals sign as text, hence Number: a price ending in =30
  // leaves 70 of the 100 cards.
  expect(held(ids.exchangeCard)).toBe(100 - Number(priceOf(joined.talentId)));
});

const priceOf = (talentId: number) =>
  Object.values(reg.db.MallDB)
    .find(({ goodsId }) => goodsId === talentId)!
    .price.split('=')[1];

test('the roster marks who can be raised as soon as goods have come, or a letter tells what he has learned', async () => {
  const [star, pupil] = [newTalent(SPORTSWOMAN, 40), newTalent(SPORTSWOMAN + 1, 20)];
  const { game, player } = await openScreen(() => reg.fun.goToLayById(systemGoToId.TALENT), {
    player: { talents: [star, pupil], items: [] },
  });
  // Uses the place among the held talents as the index of a cell, which relies on the roster
  // listing them before those the player lacks.
  const marked = () =>
    reg.ui
      .talentLay!.list.filter(isHeld)
      .filter(
        (_, place) => bindUnder(see('talents').find('scroll/view/content')!.children[place]!, 'redSpr', Node).active,
      )
      .map(({ talentId }) => talentId);
  await soon(() => expect(marked()).toEqual([]));
  const session = game.online(player.playerId)!;
  earn(session, prize({ certificate: 5 }));
  await soon(() => expect(marked()).toEqual([star.talentId]));
  // Changed on the server's record first and then pushed, so that both sides hold the same
  // experience.
  pupil.exp = 800;
  session.push('M_ID_SYNC_TALENT_LIST', { list: [pupil] });
  await soon(() => expect(marked()).toHaveLength(2));

  // Behind another tab it waits until it is shown again.
  const { talentLay, main } = reg.ui;
  main!.comeHome();
  pass(1);
  const draw = vi.spyOn(bindUnder(talentLay!.node, 'talents', ScrollViewEx), 'reloadData');
  talentLay!.updateItemUiInfo();
  talentLay!.updateUiByState();
  // Two updates while hidden draw nothing; coming back draws once for both.
  expect(draw).not.toHaveBeenCalled();
  reg.fun.goToLayById(systemGoToId.TALENT);
  expect(draw).toHaveBeenCalledOnce();
});

/** The next day, at that hour. */
const sleepUntil = (game: GameServer, hour: number) =>
  game.advance(reg.time.getCurZeroTime(game.now()) + DAY + hour * HOUR - game.now());

test('a class seats a talent, ranks him among people from the town and pays him', async () => {
  const { game, player } = await openScreen(() => reg.fun.goToLayById(reg.enum.systemGoToId.COLLEGE));
  // The door calls him no more, also when he came by another way.
  expect(reg.userMgr.collegeLogin).toBe(false);
  sleepUntil(game, 10);
  await read('距离报名截止时间：');
  await read('进入教室');
  tap('进入教室');
  await read('奖励预览');
  expect(reg.userMgr.collegeSeatList.length).toBeGreaterThan(3);
  tap('kongSpr');
  await appear('出 战');
  tap(bindUnder(firstCell('talents'), 'card', Node));
  tap('出 战');
  await eventually(() => expect(reg.userMgr.collegeSeatList.map(({ uid }) => uid)).toContain(player.playerId));
  expect(player.talents.filter(({ nextSignUpTs }) => nextSignUpTs)).toHaveLength(1);

  // From 10:00 on to 23:00, when the class is over and its prizes can be fetched.
  game.advance(13 * HOUR);
  await read('报名奖励');
  tap('报名奖励');
  await read('领取奖励');
  const speed = player.goldSpeed;
  const rank = reg.userMgr.collegeSeatList.findIndex(({ uid }) => uid === player.playerId);
  // findIndex gives -1 for someone absent, so this proves that he is among those ranked.
  expect(rank).toBeGreaterThanOrEqual(0);
  tap('领取奖励');
  await eventually(() => expect(player.collegePrizes.classes).toHaveLength(1));
  expect(player.goldSpeed).toBe(speed);
});

test('whoever comes too late for a class sees who was faster, and no empty seats where he only hears that it is full', async () => {
  const { game, tips } = await openScreen(() => reg.commonUi.createCollegeStationLay(1));
  const present = () => reg.userMgr.collegeSeatList.length;
  const early = present();
  game.faults.plan('M_ID_DAXUE_SIGNUP', { refuse: refusals.classFull });
  tap('kongSpr');
  await appear('出 战');
  tap(bindUnder(firstCell('talents'), 'card', Node));
  tap('出 战');
  await eventually(() => expect(tips).toEqual(['课程已经满员']));
  // A bare refusal does not tell who is seated, so the seats must stay as they were.
  expect(present()).toBe(early);
  const classmates = game.commons.college.classes[1]!;
  // Copies of the first entrant fill the class on the server, with uids taken from the growing
  // count so that the copies differ from one another.
  while (classmates.length < CLASSROOM) classmates.push({ ...classmates[0]!, uid: classmates.length });
  tap('出 战');
  await eventually(() => expect(present()).toBe(CLASSROOM));
});

test('whoever signs up for a class reads what it takes; once he is in he reads so, and is sold no other ticket for it', async () => {
  const ticket = bag([collegeTicket(reg.db.UniversityClassDB[1]!.level), 1]);
  const { player, tips } = await openScreen(() => reg.commonUi.createCollegeLay(), { player: { items: ticket } });
  await read('进入教室');
  reg.commonUi.createCollegeStationLay(1);
  await read('奖励预览');
  const signUp = async (price: string) => {
    tap('kongSpr');
    await appear('出 战');
    await read(price);
    tap(bindUnder(firstCell('talents'), 'card', Node));
    tap('出 战');
  };
  await signUp('高级课程券 1/1');
  await eventually(() => expect(player.items.filter(({ num }) => num)).toEqual([]));
  await read('奖励预览');
  await signUp('高级课程券 0/1');
  // With no ticket left he is still told that he has signed up, not that he lacks one.
  await eventually(() => expect(tips).toEqual(['您已经报名了这门课程']));
});

test('a prize that is left until midnight goes out by letter, and the player reads so', async () => {
  const { game, player, tips } = await openScreen(() => reg.commonUi.createCollegeLay());
  sleepUntil(game, 10);
  const { type } = reg.db.UniversityClassDB[1]!;
  const pupil = player.talents.find(({ talentId }) => reg.db.TalentDB[talentId]!.type === type)!;
  // Signs up by a direct request, since picking a seat is not what is tested here.
  await ask(reg.pb.M_ID_DAXUE_SIGNUP, { classid: 1, talentId: [pupil.talentId] });
  game.advance(13 * HOUR);
  await eventually(() => expect(reg.userMgr.isHasCollegeReward()).toBe(true));
  createCollegeEndRewardLay(1);
  await read(/请领取奖励$/);
  // 10 + 13 + 1 hours make 24, so this step is the one that reaches midnight.
  game.advance(HOUR);
  await soon(() => expect(tips).toEqual(['课程奖励已寄到您的邮箱']), 1);
  await read('进入教室');
});

test('whoever stays in a classroom sees others come in, and the next class after midnight', async () => {
  const { game } = await openScreen(() => reg.commonUi.createCollegeStationLay(1));
  const present = () => reg.userMgr.collegeSeatList.length;
  const early = present();
  sleepUntil(game, 19);
  await soon(() => expect(present()).toBeGreaterThan(early), 1);
  sleepUntil(game, 23);
  await eventually(() => expect(present()).toBeGreaterThan(5));
  // From 23:00 this leads to 00:01, into the next class, where the seats start over with one.
  game.advance(HOUR + MINUTE);
  await eventually(() => expect(present()).toBe(1));
  await read('奖励预览');
});
