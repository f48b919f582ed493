/*
 * Drives a player through logins and pushes, then checks what he holds, which calls the screens
 * got and what local storage keeps. `player()` sets up the player, `login` builds the record that
 * starts a session, and later pushes are measured against what that record left. The tests also
 * work on shared objects such as `reg`, `CommonTime` and `done.calls`, so the order of steps
 * within a test matters.
 */
import { expect, test } from 'vitest';
import { CommonTime } from '../core/CommonTime';
import { faults } from '../core/guard';
import { reg } from '../core/registry';
import type { smPlayerData } from '../net/records';
import { done, player } from './testing';
import { slices } from './UserMgr';

/**
 * Only the fields that the tests need, hence the cast. `fields` is spread last and so overrides
 * the defaults.
 */
const login = (fields: Partial<smPlayerData>) =>
  ({ playerId: 5, playerName: '甲', gold: '100', ...fields }) as smPlayerData;

test('no field belongs to two features', () => {
  // Own fields of a fresh instance only: methods sit on the prototype, so two slices with a method
  // of the same name would pass here.
  const fields = slices.flatMap(Slice => Object.keys(new Slice()));
  expect(fields.filter((field, index) => fields.indexOf(field) !== index)).toEqual([]);
});

test('attributes arrive as text; only those that differ count as changed', () => {
  const me = player({ open: ['main'] });
  // Before the login a push changes nothing: `diamond` stays 0.
  me.syncUserData([{ key: 1, value: '7' }]);
  expect(me.diamond).toBe(0);

  me.initUserData(login({ diamond: 100 }));
  // Drops the calls that the login itself caused, so that only those of the push are compared.
  done.calls.length = 0;
  me.syncUserData([
    { key: 1, value: '100' },
    { key: 2, value: '250' },
    { key: 999, value: '1' },
  ]);
  // `diamond` turns from the number 100 into the text '100', which doesn't count as a change; gold
  // goes from '100' to '250' and does. The unknown key 999 is passed over.
  expect([me.diamond, me.gold]).toEqual(['100', '250']);
  expect(done.calls).toEqual([['main.updateAttriUiInfo', { gold: true }]]);
});

test('a system is new from the push that opens it', () => {
  const me = player();
  me.initUserData(login({}));
  me.initSyncPlayerOtherData({ systemOpenId: 0b0110 });
  expect([1, 3].map(id => me.isSystemNewlyOpen(id))).toEqual([false, false]);
  // A system's id is the place of its bit, counted from 0: 0b0110 opens 1 and 2, and 0b1110 adds
  // 3.
  me.syncUserData([{ key: 23, value: String(0b1110) }]);
  expect([1, 3].map(id => me.isSystemNewlyOpen(id))).toEqual([false, true]);
  expect([-1, 0, 3, 4].map(id => me.getSystemIsOpenById(id))).toEqual([true, false, true, false]);
});

test('systems that open while the town is still loading are new to it, all of them', () => {
  const me = player();
  me.initUserData(login({}));
  me.initSyncPlayerOtherData({ systemOpenId: 0b0010 });
  // One push arrives without any main screen, the next while it exists but hasn't started. Systems
  // 2 and 3 must both still be new afterwards, so the second push may not forget the first.
  delete reg.ui.main;
  me.syncUserData([{ key: 23, value: String(0b0110) }]);
  Object.assign(reg.ui, { main: { hasStarted: false } });
  me.syncUserData([{ key: 23, value: String(0b1110) }]);
  expect([1, 2, 3].map(id => me.isSystemNewlyOpen(id))).toEqual([false, true, true]);
});

test('a push loses nothing on screens that load or fail', () => {
  const me = player({ params: { TITLE_AREA_NAME: '西瓜市;省;国;洲' } });
  const seen: string[] = [];
  const broken = () => {
    throw new Error('broken screen');
  };
  // `broken` throws on purpose; its error ends in a handler that does nothing.
  faults.handler = () => {};
  Object.assign(reg.ui, { invest: {}, buildingLay: { updateAttriUiInfo: broken } });
  Object.assign(reg.ui, { richLay: { updateAttriUiInfo: (changed: object) => seen.push(...Object.keys(changed)) } });
  me.initSyncPlayerOtherData({ mansionLevel: 3, totalCooperationTimes: 1 });
  // `richLay` still hears of the change, though `invest` has no update method and `buildingLay`
  // throws.
  expect([me.mansionLevel, me.city, seen]).toEqual([3, '西瓜市', ['mansionLevel', 'totalCooperationTimes']]);
});

test.each([
  ['never was told', -1],
  ['has stood still while the device slept', 1_000_000],
])('gold that came while the clock %s grows from the next server time on', (_, serverTime) => {
  const me = player();
  const now = CommonTime.getServerTime();
  Object.assign(CommonTime, { serverTime, isSure: false });
  me.syncGoldSpeed({ totalGold: '10', goldSpeed: '300' });
  // The first server time after the gold came becomes its sync time; the later one, 60 seconds on,
  // must not move it.
  CommonTime.setServerTime(now);
  expect(me.goldSyncTime).toBe(now);
  CommonTime.setServerTime(now + 60);
  expect(me.goldSyncTime).toBe(now);
});

test('a higher speed is announced, and the doubling card taken out where it must not count', () => {
  const me = player();
  // The first speed has nothing to be compared with and the fall to 250 is no gain, so four pushes
  // give two announcements.
  for (const goldSpeed of ['200', '300', '250', '300']) me.syncGoldSpeed({ totalGold: '10', goldSpeed });
  expect(done.calls).toEqual([
    ['commonUi.createRankGoldSpeedUpShow', 2, '200', '300'],
    ['commonUi.createRankGoldSpeedUpShow', 2, '250', '300'],
  ]);
  me.goldSpeedAddValue = '2000';
  me.goldSpeedAddEndTime = String(CommonTime.getServerTime() + 60);
  expect([me.getNotAddBeiCardGoldSpeed(), me.getInvestAddGoldSpeed(10)]).toEqual(['150', '90000']);
  me.goldSpeedAddEndTime = String(CommonTime.getServerTime() - 1);
  expect(me.getNotAddBeiCardGoldSpeed()).toBe('300');
});

test('a new session forgets the old one, but not the device', () => {
  const me = player();
  me.initUserData(login({}));
  me.getSaveUserData().lastChapterId = 4;
  me.setSaveUserData();
  me.setDataNull();
  expect([me.playerId, me.talentList]).toEqual([-1, {}]);
  // The same player id again, since what is saved is filed under it.
  me.initUserData(login({}));
  expect(me.getSaveUserData()).toEqual({ lastChapterId: 4 });
  expect(JSON.parse(localStorage.getItem('UserData') ?? '')).toEqual({ 5: { lastChapterId: 4 } });
});

test('players in two windows of a device don’t overwrite what it remembers of each other', () => {
  const me = player();
  const store = globalThis.localStorage;
  const other = player();
  // Puts the first player's store back after the second was set up, so that both share one, as two
  // windows do.
  globalThis.localStorage = store;
  Object.assign(me, { playerId: 5 }).getSaveUserData().guide = { id: 1, step: 2 };
  me.setSaveUserData();
  Object.assign(other, { playerId: 6 }).getSaveUserData().lastChapterId = 4;
  me.getSaveUserData().guide = null;
  me.setSaveUserData();
  // The second player saves last, and must leave the first one's newer `guide: null` standing.
  other.setSaveUserData();
  expect(JSON.parse(store.getItem('UserData') ?? '')).toEqual({ 5: { guide: null }, 6: { lastChapterId: 4 } });
});

test('whoever comes back leaves his server with his account, whatever another window has left since', () => {
  const me = player();
  reg.front.curServer = { serverId: 2, name: '铜沼新镇', state: 0, url: '' };
  // Plays the other window, which has meanwhile left server 1 as the latest; the login puts 2 in
  // front again.
  reg.front.rememberServer(1);
  me.initUserData(login({}));
  expect(reg.front.getStaticUserData()).toMatchObject({ lastServerId: 2, historyServerIds: [2, 1] });
});
