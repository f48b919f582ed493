import { afterEach, expect, test, vi } from 'vitest';
import type { GameServer } from '../../server/GameServer';
import { UNIONS } from '../../server/people/Population';
import { unionWar } from '../../server/requests/unionWar';
import { unionOf } from '../../server/unions';
import { eventually } from '../../tests/eventually';
import { GameTest } from '../boot/GameTest';
import { DAY, HOUR } from '../core/CommonTime';
import { reg } from '../core/registry';
import { appear, closeScreen, openScreen, pass, see, tap, texts } from '../ui/testing';

vi.setConfig({ testTimeout: 60_000 });
afterEach(closeScreen);

const OLD = UNIONS[1]!;

/** To that hour of the next Tuesday, or of this one. */
function toTuesday(game: GameServer, hour: number): void {
  const time = reg.time.getCurWeekFirstDataZeroTime(game.now()) + DAY + hour * HOUR;
  game.advance(time - game.now() + (time < game.now() ? 7 * DAY : 0));
}

test('a member gives to the war, and watches how it was fought', async () => {
  const weekCardEndTime = reg.time.getServerTime() + 30 * DAY;
  const own = { unionName: OLD, weekCardEndTime };
  const { game, player, tips } = await openScreen(() => GameTest.testUnionWar(), { player: own });
  toTuesday(game, 8);
  for (const person of game.population.ofUnion(OLD)) unionWar.act?.(game, person);
  await appear('使用秘笈可增强实力.');

  toTuesday(game, 12.5);
  await appear('点击捐赠资金');
  tap('renwuBut');
  await appear('捐赠资金');
  const { gold } = reg.userMgr;
  tap('juanzengBut');
  expect(tips.at(-1)).toBe('请选择捐赠金额');
  tap('jinduSld');
  tap('juanzengBut');
  await eventually(() => expect(tips).toContain('捐赠成功'));
  const { gifts, rivals } = unionOf(game, player)!.campaign!;
  expect(Number(gifts[player.playerId]) / Number(gold)).toBeCloseTo(0.5, 1);
  await appear('zijinLay');
  expect(texts().some(text => text.endsWith(rivals!.unionName))).toBe(true);

  toTuesday(game, 13.5);
  await appear('老板，商会战已经结束了.');
  expect(player.letters.at(-1)?.title).toMatch(/^商会战/);
  GameTest.testUnionBattle();
  await appear('tiaoguoBut');
  expect(see('playerNameLab')).toBeTruthy();
  tap('tiaoguoBut');
  await eventually(() => expect(reg.ui.commonBattleResultLay?.valid).toBe(true));
  reg.commonUi.getLastLayer()?.destroy();
  pass(0.1);
  GameTest.testUnionHarm();
  await appear('伤害排行');
  // Whose talents did most is a matter of luck.
  expect(texts()).toContainEqual(expect.stringMatching(/^\((会长|副会长|精英|成员)\)$/));
});
