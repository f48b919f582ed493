import type { Browser } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { type Served, serve } from '../../server/serve';
import { openChromium } from '../../tools/chromium';
import { Hand } from './hand';

let browser: Browser;
let served: Served;

beforeAll(async () => {
  browser = await openChromium();
  served = await serve({ dist: 'dist', socketPassword: import.meta.env['VITE_SOCKET_PASSWORD'] });
});

afterAll(async () => {
  await browser?.close();
  await served?.close();
});

test('from the page into the town, back after a lost connection, and out for another player', async () => {
  const page = await browser.newPage({ viewport: { width: 375, height: 667 } });
  page.setDefaultTimeout(10_000);
  const errors: string[] = [];
  page.on('pageerror', error => errors.push(error.message));
  const hand = new Hand(page);
  const arrive = async (playerName: string) => {
    await page.waitForFunction(name => reg?.ui.main && reg.userMgr.playerName === name, playerName);
    return served.game.people.find(player => player.playerName === playerName)!;
  };

  await page.goto(`http://localhost:${served.port}/`);
  await hand.type('un_eb', 'new');
  await hand.tap('loginBut');
  await hand.see('createNameBut');
  await hand.type('un_eb', '新来的掌柜');
  await hand.tap('createNameBut');
  const { playerId } = await arrive('新来的掌柜');

  served.game.online(playerId)!.close();
  await hand.see('dialogLay');
  expect(await hand.read()).toContain('是否要重新连接?');
  await hand.tap('rightBut');
  await hand.see('loadScenePB');
  await arrive('新来的掌柜');

  await page.evaluate(() => reg?.fun.logout());
  await hand.type('un_eb', 'demo');
  await hand.tap('loginBut');
  const { buildings } = await arrive('黄铜先生');
  expect(await hand.read()).not.toContain('新来的');
  expect(await page.evaluate(() => Object.keys(reg!.userMgr.buildList).length)).toBe(buildings.length);
  expect(served.game.online(playerId)).toBeUndefined();
  expect(errors).toEqual([]);
});
