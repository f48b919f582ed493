import { afterEach, expect, test } from 'vitest';
import { festivalAt } from '../../server/calendar';
import { befriend } from '../../server/friends';
import { eventually } from '../../tests/eventually';
import { DAY, HOUR } from '../core/CommonTime';
import { reg, type Screens } from '../core/registry';
import { Button } from '../engine';
import { openPlain } from '../ui/common/setups';
import { closeScreen, openScreen, pass, see, tap, texts } from '../ui/testing';

afterEach(closeScreen);

const stands = (key: keyof Screens) =>
  eventually(() => {
    pass(0.5);
    expect(reg.commonUi.nodeOf(key)).toBeTruthy();
  });

const reads = (line: string | RegExp) =>
  eventually(() => {
    pass(0.5);
    expect(texts().join('\n')).toMatch(line);
  });

/** The hall on the first day of a festival, for somebody with so many points. */
async function openHall(points: number) {
  const played = await openScreen(() => reg.commonUi.createRuleLay(25));
  const { game, player } = played;
  while (festivalAt(game.now())) game.advance(DAY);
  while (!festivalAt(game.now())) game.advance(DAY);
  await eventually(() => expect(reg.userMgr.festivalTypeId).toBe(festivalAt(game.now())));
  player.celebrated += points;
  await eventually(() => expect(reg.userMgr.getFestivalTotalScore()).toBe(points));
  openPlain('YH_partyLay', 'partyLay');
  await stands('partyLay');
  return played;
}

test('a player opens his table, invites, has guests, and needs more points for the next one', async () => {
  const { game, player, tips } = await openHall(150);
  const friend = game.population.near(player, 1)[0]!;
  befriend(player, friend);
  const { curScore } = player;
  tap('openBtn');
  tap('publicBtn');
  await stands('partySucceedLay');
  tap('tips');
  await reads('获得积分:20');
  const own = game.commons.banquets.find(({ masterId }) => masterId === player.playerId)!;
  expect(player.curScore).toBe(curScore + 20);
  expect(reg.userMgr.partyOpenCnt).toBe(1);

  tap('全服邀请');
  await eventually(() => expect(tips).toContain('邀请成功'));
  expect(game.lines.at(-1)).toMatchObject({ type: 201, sendId: own.tableId });
  tap('全服邀请');
  await eventually(() => expect(tips).toContain('请等待冷却时间'));

  for (let turn = 0; turn < 20; turn++) game.advance(10);
  expect(own.seats.length).toBeGreaterThan(0);
  const earned = own.seats.reduce((sum, { score }) => sum + score, 20);
  await reads(`获得积分:${earned}`);
  expect(player.curScore).toBe(curScore + earned);

  game.advance(2 * HOUR);
  await eventually(() => {
    pass(1);
    expect(tips).toContain('宴会结束');
  });
  openPlain('YH_partyLay', 'partyLay');
  await stands('partyLay');
  expect(see('openBtn').get(Button)?.interactable).toBe(reg.userMgr.getFestivalTotalScore() >= 300);
});
