/*
 * Sends talents to learn at the sites of companies and checks their seats, hours and experience.
 * The sites come from newSite, and some tests change them directly on the server; the client hears
 * of that only through the push of M_ID_SYNC_TALENT_LEARN that follows. Learning goes by the
 * game's clock, so game.advance replaces the waiting, and three hours are enough for one round.
 */
import { afterEach, expect, test } from 'vitest';
import { newSite } from '../../server/companies';
import { eventually } from '../../tests/eventually';
import { HOUR } from '../core/CommonTime';
import { mainButType } from '../core/enums/home';
import { reg } from '../core/registry';
import { isButShowRed } from '../ui/common/redPoints';
import { createTalentStudyLay } from '../ui/openers/invest';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { appear, closeScreen, openScreen, see, soon, tap, texts } from '../ui/testing';

afterEach(closeScreen);

test('talents learn in seats that can be bought, and bring home what their site teaches', async () => {
  // The server works on this very object, so the checks below can read its changes from here.
  const site = newSite(7);
  const { game, player } = await openScreen(createTalentStudyLay, { player: { sites: [site] } });
  // The number is taken before the purchase, so that the price of 50 can be worked out afterwards.
  const { diamond } = player;
  tap('扩充席位');
  await appear('quedingBut');
  tap('quedingBut');
  await eventually(() => expect([site.totalHole, diamond - player.diamond]).toEqual([2, 50]));

  await appear('lvupBut');
  tap('lvupBut');
  await appear('shengjiBut');
  tap('shengjiBut');
  await soon(() => expect(site.lv).toBe(2));
  tap('levelCloseBut');

  await appear('0/5');
  tap('0/5');
  await appear('jinxiuBut');
  // This is the order in which the screen lists idle talents, so these two stand at its top, where
  // they can be tapped.
  const [first, second] = reg.userMgr.getTalentListByProp().sort(reg.sort.talentStudySort);
  tap(first!.static!.name);
  tap(second!.static!.name);
  tap('jinxiuBut');
  await eventually(() =>
    expect(site.holes.map(({ talentId }) => talentId)).toEqual([first!.talentId, second!.talentId]),
  );
  const before = player.talents.find(({ talentId }) => talentId === first!.talentId)!.exp ?? 0;
  game.advance(3 * HOUR);
  await appear('可领取');
  tap('可领取');
  await appear('领取成功');
  // The site was raised to level 2 above, so the gain is that of row 2.
  const output = reg.db.InvestLevelDB[2]!.addExperience;
  await eventually(() => expect(reg.userMgr.talentList[first!.talentId]!.exp).toBe(before + output));
  expect(site.holes.map(({ learnTimes }) => learnTimes)).toEqual([1, 1]);
  // The rounds are counted by the day: a day later both seats are back at 0.
  game.advance(24 * HOUR);
  expect(site.holes.map(({ learnTimes }) => learnTimes)).toEqual([0, 0]);
  tap('点击任意区域关闭');
  expect(texts()).not.toContain('领取成功');
});

test('whoever is through far down the list brings his site to its top', async () => {
  // One site for each industry makes the list longer than what the screen shows at a time.
  const sites = Object.keys(reg.db.InvestCompanyDB).map(id => newSite(Number(id)));
  const { game, player } = await openScreen(createTalentStudyLay, { player: { sites } });
  const [site] = sites;
  const company = reg.db.InvestCompanyDB[site!.investmentId]!.name;
  Object.assign(site!.holes[0]!, { talentId: player.talents[0]!.talentId, learnTime: game.now() });
  game.online(player.playerId)!.push('M_ID_SYNC_TALENT_LEARN', { siteList: [site!] });
  // With somebody learning there, the site sinks out of the part of the list that is drawn. Only
  // then does its return to the top prove anything.
  await soon(() => expect(texts()).not.toContain(company));
  game.advance(3 * HOUR);
  await soon(() => expect(texts()).toEqual(expect.arrayContaining([company, '可领取'])));
});

test('whoever buys a seat far down the list sees it where its site stands then', async () => {
  const sites = Object.keys(reg.db.InvestCompanyDB).map(id => newSite(Number(id)));
  const { game, player, tips } = await openScreen(createTalentStudyLay, { player: { sites } });
  // Every site gets a talent in its first seat, so no '0/5' is left. The one that turns up after
  // the purchase can only belong to the new seat.
  for (const [index, { holes }] of sites.entries())
    Object.assign(holes[0]!, { talentId: player.talents[index]!.talentId, learnTime: game.now() });
  game.online(player.playerId)!.push('M_ID_SYNC_TALENT_LEARN', { siteList: sites });
  await soon(() => expect(texts()).not.toContain('0/5'));
  // This is far beyond the end of the list, to bring its last site into view.
  see('sites').get(ScrollViewEx)!.scrollTo(9999);
  await soon(() => expect(texts()).toContain('金融'));
  tap('扩充席位');
  await appear('quedingBut');
  tap('quedingBut');
  await soon(() => expect(texts()).toEqual(expect.arrayContaining(['金融', '0/5'])));
  await soon(() => expect(tips).toContain('增加成功'));
});

test('the way to them wears a red point as soon as somebody is through', async () => {
  const site = newSite(7);
  // There is one row for each level, so this is the highest. No possible upgrade can light the red
  // point in place of the talent.
  Object.assign(site, { lv: Object.keys(reg.db.InvestLevelDB).length });
  const { game, player } = await openScreen(() => reg.ui.main!.updateLayByState(mainButType.INVEST), {
    player: { sites: [site] },
  });
  Object.assign(site.holes[0]!, { talentId: player.talents[0]!.talentId, learnTime: game.now() });
  game.online(player.playerId)!.push('M_ID_SYNC_TALENT_LEARN', { siteList: [site] });
  await appear('studyBut');
  await soon(() => expect(isButShowRed(see('studyBut'))).toBe(false));
  game.advance(3 * HOUR);
  await soon(() => expect(isButShowRed(see('studyBut'))).toBe(true), 1);
});
