/*
 * Opens the server list and the notice from the login scene and reads their texts. The popups
 * arrive later than the tap, so `opened` waits for them before anything is read.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { eventually } from '../../tests/eventually';
import { reg } from '../core/registry';
import { engine } from '../engine';
import { openLogin, server } from './testing';

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
});

/** Waits for the popup's code, and lets it run. */
async function opened(key: 'serverListLay' | 'serverNoticeLay'): Promise<void> {
  await eventually(() => expect(reg.ui[key]).toBeDefined());
  // Lists fill themselves in their second frame.
  for (let frame = 0; frame < 2; frame++) engine.step(0.03);
}

test('45 servers stand on three tabs, the newest first; the own tab leaves out those that are gone', async () => {
  // Servers 45 down to 1; the newest gets state 1 and is shown as under maintenance.
  const servers = Array.from({ length: 45 }, (_, i) => server(45 - i, i === 0 ? 1 : 0));
  const login = await openLogin(
    { select: () => ({ serverList: JSON.stringify(servers) }) },
    { lastServerId: 43, historyServerIds: [7, 99, 43] },
  );
  await login.tap('serverChangeLab');
  await opened('serverListLay');
  expect(login.read('typeSrv')).toEqual(['我的服务器', '41-60区', '21-40区', '1-20区']);
  expect(login.read('serverScv')).toEqual(
    ['45区 维护', '44区 流畅 新', '43区 繁忙', '42区 繁忙', '41区 繁忙'].flatMap(cell => cell.split(' ')),
  );
  await login.tap('but0');
  // Of the history 7, 99 and 43, server 99 isn't in the list and drops out; 43, his last one,
  // comes before 7.
  expect(login.read('serverScv')).toEqual(['43区', '繁忙', '7区', '繁忙']);
  reg.ui.serverListLay?.node.destroy();
});

test('a notice opens once by itself, and whenever the player asks', async () => {
  // The title is escaped, while the plain "%" in the content would make `decodeURIComponent`
  // throw.
  const notice = { id: 5, title: encodeURIComponent('公告'), content: '新春奖励提高 50%' };
  const answers = {
    select: () => ({ serverList: JSON.stringify([server(1)]), notice: JSON.stringify(notice) }),
  };
  const first = await openLogin(answers);
  await opened('serverNoticeLay');
  expect(first.read('ServerNoticeLay')).toContain('公告');
  // Notice 5 is noted as seen, so it stays closed until the button asks for it.
  const second = await openLogin(answers, { lastShowNoticeId: 5 });
  expect(reg.ui.serverNoticeLay).toBeUndefined();
  await second.tap('noticeBut');
  await opened('serverNoticeLay');
});
