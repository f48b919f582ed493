import { afterEach, expect, test } from 'vitest';
import { reg } from '../core/registry';
import { engine } from '../engine';
import type { smPlayerData } from '../net/records';
import { appear, closeScreen, lose, openScreen, pass, tap } from '../ui/testing';

afterEach(closeScreen);

test('the news of an absence comes again until the player has closed it', async () => {
  const { game, player } = await openScreen(() => {
    reg.userMgr.initPlayerOfflineReward({ offlineTime: 3600, goldCount: '50000' });
  });
  const { userMgr } = reg;
  const logInAnew = () => {
    userMgr.setDataNull();
    reg.ui.getOfflineRewardLay?.node.destroy();
    engine.flushDestroyed();
    userMgr.initUserData({ playerId: player.playerId } as smPlayerData);
    return [userMgr.offlineAward, userMgr.offlineTime];
  };
  expect(logInAnew()).toEqual(['50000', 3600]);
  game.advance(10);
  userMgr.initPlayerOfflineReward({ offlineTime: 600, goldCount: '7000' });
  await appear('5.7万');
  tap('claimBut');
  expect(logInAnew()).toEqual([null, 0]);
});

test('the news of an absence that a weak line has lost comes as soon as it is back', async () => {
  const { game } = await openScreen(() => reg.commonUi.createRuleLay('规则'));
  reg.commonUi.setAllLayDestroy();
  const find = lose('TY_lixianshouyiLay');
  reg.userMgr.initPlayerOfflineReward({ offlineTime: 3600, goldCount: '50000' });
  pass(2);
  find();
  game.advance(10);
  await appear('5.0万');
});
