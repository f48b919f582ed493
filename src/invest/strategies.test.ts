/*
 * Checks the two uses of strategy cards: raising the strategy of an industry, and making a better
 * card out of two lower ones. Each test opens its screen with sample data, taps through it and
 * compares the server's player with what has to come out.
 */
import { afterEach, expect, test } from 'vitest';
import { eventually } from '../../tests/eventually';
import { GameTest } from '../boot/GameTest';
import { reg } from '../core/registry';
import { appear, closeScreen, openScreen, tap } from '../ui/testing';
import { dealCards } from './strategyCards.sample';

afterEach(closeScreen);

test('an industry gets a better strategy for its cards, and talents who help with it', async () => {
  const { player } = await openScreen(() => GameTest.testStrategies());
  // A tap finds the last row of several.
  const id = player.sites.at(-1)!.investmentId;
  const { cardsArr, name } = reg.db.InvestCompanyDB[id]!;
  const { talent: able } = reg.userMgr.getTalentAndSkillById(id);
  await appear(`${name}类企业 LV1`);
  tap('升  级');
  await appear(`${name}类企业 LV2`);
  expect(player.items.find(({ itemType }) => itemType === cardsArr)!.num).toBe(2);

  reg.commonUi.createTalentBuildSkillLay(0, id, 1);
  await appear('聘 请');
  tap('聘 请');
  // Whoever is hired has to be among the talents whose skill helps this industry.
  await eventually(() => expect(able).toContain(reg.userMgr.investLevelList[id]!.talentIds[0]));
  expect(player.strategies[id]).toEqual({ level: 2, talentIds: reg.userMgr.investLevelList[id]!.talentIds });
});

test('two strategy cards make one of the next level', async () => {
  let card = 0;
  const { player } = await openScreen(() => {
    card = dealCards().card;
    reg.commonUi.createExpandCompose(card, {});
  });
  // Cards of neighbouring levels lie 100 apart. dealCards returns the third, 330201, so the one
  // below is 330101.
  const lower = card - 100;
  // dealCards fills only the client's depot, so the server has to get its cards here.
  player.items.push({ itemId: 901, itemType: lower, num: 5, isExist: true });
  tap('jiaBut');
  tap('jiaBut');
  tap('sureBut');
  const held = (type: number) => player.items.find(({ itemType }) => itemType === type)?.num;
  // Two better cards cost two lower ones each: 5 - 4 leaves 1.
  await eventually(() => expect([held(lower), held(card)]).toEqual([1, 2]));
});
