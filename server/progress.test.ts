import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DAY } from '../src/core/CommonTime';
import { systemOpenId, taskType } from '../src/core/enums/home';
import { reg } from '../src/core/registry';
import { ask, bindClient, logIn, logOut } from '../tests/client';
import { register } from './accounts';
import { beginDay } from './day';
import type { Player } from './player';
import { hasOpened, newTask, openTasks } from './progress';
import { held } from './purse';
import { refusals } from './refusals';
import { newTalent, newVehicle } from './roster';
import { type Served, serve } from './serve';

const { DAILY, MASTER } = taskType;

// The server's clock moves only when a test moves it.
vi.useFakeTimers({ toFake: ['Date'], now: new Date('2026-05-04T10:00:00') });

let served: Served;
let player: Player;

beforeEach(async () => {
  served = await serve();
  bindClient();
  player = register(served.game, { userName: 'dev', serverId: 1 });
  await logIn(served.port, player.playerId);
});

afterEach(async () => {
  logOut();
  await served.close();
});

const build = () => ask(reg.pb.M_ID_UNLOCK_BUILD, { buildingId: 200100 });

test('managers come with the first building of level 10, before its reward is taken', async () => {
  await build();
  player.buildings[0]!.level = 10;
  for (let times = 0; times < 3; times++) await ask(reg.pb.M_ID_PING);
  expect(hasOpened(player, systemOpenId.SYSTEM_MANAGER)).toBe(true);
});

test('all that a promotion opens is open at once, each in news of its own', async () => {
  const { SYSTEM_INVEST, SYSTEM_CONSORTIUM_BOSS, SYSTEM_PARTY_PRIVATE, SYSTEM_TRADE_WAR } = systemOpenId;
  const heard: number[] = [];
  reg.net.resvMsg.smAttriuteArr = ({ attrs }) => heard.push(...attrs.map(({ value }) => Number(value)));
  player.identityId = 9;
  await ask(reg.pb.M_ID_PING);
  const opened = [SYSTEM_INVEST, SYSTEM_CONSORTIUM_BOSS, SYSTEM_PARTY_PRIVATE, SYSTEM_TRADE_WAR];
  expect(heard).toEqual(opened.map((_, index) => opened.slice(0, index + 1).reduce((bits, id) => bits + 2 ** id, 0)));
});

test('each milestone of the gold speed is celebrated once', async () => {
  await build();
  const told: number[] = [];
  reg.net.resvMsg.SysnNewGoldSpeedReward = ({ curRewardIndex }) => told.push(curRewardIndex);
  const earns = async (goldSpeed: string) => {
    player.goldSpeed = goldSpeed;
    await ask(reg.pb.M_ID_PING);
    return player.diamond;
  };
  const speeds = ['999', '10000', '500', '10000'];
  const diamonds: number[] = [];
  for (const speed of speeds) diamonds.push(await earns(speed));
  expect(diamonds).toEqual([50, 100, 100, 100]);
  expect(told).toEqual([1, 2]);
});

test('a task is claimed once, when it is done, and the next one follows', async () => {
  const task = Object.values(reg.db.TaskDB).find(row => row.type === MASTER && !row.preTaskId)!;
  const claim = () => ask(reg.pb.M_ID_GET_ACHIEVEMENT_AWARD, { achievementId: task.taskId, isAd: false });
  expect(await claim()).toMatchObject({ ret: refusals.notDone });
  await build();
  player.buildings[0]!.staffCount = 100;
  await ask(reg.pb.M_ID_PING);
  const [reward] = reg.goods.CreatePrize(task.reward);
  const before = Number(held(player, reward!.typeId));
  expect(await claim()).toMatchObject({ ret: 0, achievement: { achievementId: task.nextTaskId, state: 0 } });
  expect(Number(held(player, reward!.typeId)) - before).toBe(Number(reward!.count));
  expect(await claim()).toMatchObject({ ret: refusals.alreadyTaken });
});

test('what was reached can be claimed later, when a doubling card has run out', async () => {
  await build();
  const asksForSpeed = ({ counts }: { counts: string }) => counts === 'goldSpeed';
  const idIn = (table: object) => Number(Object.entries(table).find(([, row]) => asksForSpeed(row))![0]);
  const [achievementId, box, aim] = [3201, idIn(reg.db.RichBoxDB), idIn(reg.db.TargetDB)];
  const end = served.game.now() + DAY;
  player.journey = { step: aim - 1, value: '100000000', targetEndTs: end, systemEndTs: end };
  for (const goldSpeed of ['100000000', '500']) {
    player.goldSpeed = goldSpeed;
    await ask(reg.pb.M_ID_BOX_GETINFO);
  }
  expect(await ask(reg.pb.M_ID_GET_ACHIEVEMENT_AWARD, { achievementId })).toMatchObject({ ret: 0 });
  expect(await ask(reg.pb.M_ID_BOX_GETREWARD, { id: box })).toMatchObject({ nextBox: { isReward: true } });
  expect(await ask(reg.pb.M_ID_ABROAD_REWARD, { id: aim })).toMatchObject({ ret: 0 });
});

test('the main line counts what was done before, unless it asks for more of it; a day begins anew', () => {
  player.deeds = { bows: 2, investments: 400, hires: 400 };
  const begun = (type: number, text: string) => {
    const { taskId } = Object.values(reg.db.TaskDB).find(row => row.type === type && row.introduction === text)!;
    return newTask(player, taskId).param1;
  };
  expect(begun(MASTER, '在排行榜上膜拜1次')).toBe('2');
  expect(begun(MASTER, '再投资300次')).toBe('0');
  expect(begun(DAILY, '招募20名员工')).toBe('0');
});

test('what a day asks for is done where nothing is left to do', () => {
  const last = Object.values(reg.db.MissionDB).at(-1)!;
  const end = last.pointid + last.reward.split(',').length;
  const top = Object.values(reg.db.TalentUpdateStarDB).at(-1)!.level;
  const [car, strongest] = [Object.values(reg.db.VehicleDB).find(({ star }) => star === 1)!.ID, 20];
  const begun = (missionPassId: number, levels: number[] = [], strengths: number[] = []) => {
    const talents = levels.map((level, index) => newTalent(500_001 + index, level));
    const vehicles = strengths.map(lv => ({ ...newVehicle(player, car), lv }));
    Object.assign(player, { missionPassId, talents, vehicles, day: '' });
    beginDay(player, served.game.now());
    return ['推广闯过3关', '人才升级10次', '强化座驾3次'].map(text => {
      const { taskId } = Object.values(reg.db.TaskDB).find(row => row.introduction === text)!;
      return player.tasks.find(({ achievementId }) => achievementId === taskId)!.param1;
    });
  };
  expect(begun(end - 1)).toEqual(['0', '0', '0']);
  expect(begun(end - 1, [top, top - 1], [strongest, strongest - 1])).toEqual(['0', '0', '0']);
  expect(begun(end, [top, top], [strongest, strongest])).toEqual(['3', '10', '3']);
});

test('whoever is through with the main line goes on when it has grown longer', () => {
  const [first, second, third] = Object.values(reg.db.TaskDB).filter(row => row.type === MASTER);
  const isMain = ({ achievementId }: { achievementId: number }) => reg.db.TaskDB[achievementId]!.type === MASTER;
  player.tasks = player.tasks.filter(task => !isMain(task));
  player.claimed = [first!.taskId, second!.taskId];
  openTasks(player);
  openTasks(player);
  expect(player.tasks.filter(isMain)).toMatchObject([{ achievementId: third!.taskId }]);
});
