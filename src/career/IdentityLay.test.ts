import { afterEach, expect, test } from 'vitest';
import { eventually } from '../../tests/eventually';
import { DAY } from '../core/CommonTime';
import { systemGoToId } from '../core/enums/home';
import { reg } from '../core/registry';
import { Button } from '../engine';
import { createIdentityLay } from '../ui/openers/career';
import { appear, closeScreen, openScreen, pass, read, see, soon, tap, texts } from '../ui/testing';

afterEach(closeScreen);

test('the reward of the day comes before the promotion', async () => {
  const { player, tips } = await openScreen(createIdentityLay, { plots: 14, player: { identityId: 1 } });
  tap('anniuBut');
  expect(tips).toContain('请先领取下方的每日奖励！');
  tap('lingquBut');
  await eventually(() => expect(player.identityGetRewardTime).toBeGreaterThan(0));
  await eventually(() => {
    tap('anniuBut');
    expect(player.identityId).toBe(2);
  });
  await read('身份倍增');
  expect(reg.userMgr.identityId).toBe(2);
});

test('all that a day brings is shown before: the card as well as the diamonds', async () => {
  await openScreen(createIdentityLay, { player: { identityId: 10 } });
  expect(texts()).toEqual(expect.arrayContaining(['X60', '3']));
});

test('who stays up until midnight finds the reward of the new day', async () => {
  const { game, player } = await openScreen(createIdentityLay, { player: { identityId: 1 } });
  const claimed = async () => {
    const before = player.identityGetRewardTime;
    await appear('lingquBut');
    tap('lingquBut');
    await eventually(() => expect(player.identityGetRewardTime).toBeGreaterThan(before));
  };
  const isDue = () => see('lingquBut').get(Button)!.interactable;
  await claimed();
  await eventually(() => expect(isDue()).toBe(false));
  game.advance(DAY);
  await soon(() => expect(isDue()).toBe(true), 1);
  await claimed();
});

test('the finger leads to the promotion, to the reward that comes before it, and back', async () => {
  await openScreen(() => reg.fun.goToLayById(systemGoToId.IDENTITY), { plots: 14, player: { identityId: 1 } });
  const touched = (button: string) =>
    eventually(() => {
      reg.fun.loopLookFingerLayer();
      pass(0.1);
      expect(see('fingerLay').worldPosition).toEqual(see(button).worldPosition);
    });
  await touched('anniuBut');
  tap('anniuBut');
  await touched('lingquBut');
  tap('lingquBut');
  await touched('anniuBut');
});

test('whoever earns too little is told how to earn more', async () => {
  const { player } = await openScreen(createIdentityLay, { plots: 1, player: { identityId: 20 } });
  tap('anniuBut');
  await eventually(() => expect(texts()).toContain('首富秘籍'));
  expect(player.identityId).toBe(20);
});
