/*
 * Tries out companies and cooperation against one served game that all tests share, along with the
 * player `one`. Most tests begin with a harvest, which gives `one` a company under a chosen name,
 * and then look at result codes, at messages pushed to a player or at the state of the game
 * itself. Clock and chance are replaced where a result depends on them, and restored when that
 * test ends.
 */
import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest';
import { ids } from '../../assets/tables/ids';
import { DAY, HOUR } from '../../src/core/CommonTime';
import { systemOpenId } from '../../src/core/enums/home';
import { rankType } from '../../src/core/enums/social';
import { reg } from '../../src/core/registry';
import { IDLE } from '../../src/player/companies';
import { type SecondPlayer, secondPlayer } from '../../tests/secondPlayer';
import { playerBoard } from '../boards';
import { nextCompany } from '../companies';
import { befriend } from '../friends';
import { companyOf, publish } from '../people/partners';
import { earn } from '../purse';
import { refusals } from '../refusals';
import { type Served, serve } from '../serve';
import { cooperation } from './cooperation';

let served: Served;
let one: SecondPlayer;

beforeAll(async () => {
  served = await serve();
  one = await secondPlayer(served, '起名的');
});
afterAll(async () => {
  one.leave();
  await served.close();
});

/**
 * Gives `one` a company that is already full, asks for its award under the given name and returns
 * the result code, 0 if the name was accepted. The older cooperations are dropped first, so tests
 * can take what the list holds afterwards as the fruit of this harvest.
 */
async function harvest(name: string): Promise<number> {
  const company = nextCompany(one.player, served.game.now());
  one.player.company = { ...company, currentGold: company.totalGold };
  one.player.cooperations = [];
  const { shortName } = reg.db.InvestCompanyDB[company.investmentId]!;
  return (await one.ask('M_ID_GET_INVENT_AWARD', { index: company.index, name: `${name} ${shortName}` })).ret;
}

test('companies are named as decently as people', async () => {
  // Spaces between the characters must not hide an indecent word.
  for (const name of ['大笨蛋', '大 笨 蛋']) expect(await harvest(name)).toBe(refusals.unfit);
  // A line break, a zero-width space and a name of nothing but blanks.
  for (const name of ['一\n二', '铜豆\u200b', '  \u3000']) expect(await harvest(name)).toBe(refusals.unreadable);
  for (const name of ['Big Joe', '铜豆 ', '铜\u3000豆']) expect(await harvest(name)).toBe(0);
  const drawn = Object.keys(reg.db.InvestNameDB);
  const refused: string[] = [];
  // Any code but 0 counts as refused. The names are gathered first, so a failure shows all of them
  // at once.
  for (const name of drawn) if (await harvest(name)) refused.push(name);
  expect(refused).toEqual([]);
});

test('whoever comes first finds a town that has invested since Monday, and nothing of the week before', () => {
  onTestFinished(() => void vi.restoreAllMocks());
  const monday = reg.time.getCurWeekFirstDataZeroTime(served.game.now());
  const now = vi.spyOn(served.game, 'now').mockReturnValue(monday + DAY);
  // The 7 belongs to the week that starts at `monday`. A day later it still counts; eight days
  // later the next week has begun, and the board must show 0 though nobody has touched the field.
  one.player.invested = { today: 0, week: 7, monday };
  // Built anew at each call, so it follows the mocked clock.
  const board = () => playerBoard(served.game, one.player, rankType.INVEST_WEEK);
  expect(board().worldRanks.rankList?.length).toBeGreaterThan(10);
  expect(board().value).toBe('7');
  now.mockReturnValue(monday + 8 * DAY);
  expect(board().value).toBe('0');
});

test('a company bears the new name of its owner', async () => {
  expect(await harvest('铜豆')).toBe(0);
  earn(served.game.online(one.player.playerId)!, `${ids.renameCard}=1`);
  await one.ask('M_ID_CHANGE_NAME', { name: '改名的' });
  expect(one.heard('M_ID_COOPERATION_SYNC_INFO').at(-1)?.cooperation).toMatchObject({ nickName: '改名的' });
});

test('the people of the town offer again what nobody has taken up', () => {
  onTestFinished(() => void vi.restoreAllMocks());
  vi.spyOn(Math, 'random').mockReturnValue(0.9);
  const [person] = served.game.population.some(1);
  const offer = companyOf(person!);
  publish(served.game, offer);
  // Made two hours older instead of moving the clock, which the other tests share.
  offer.cooperationTime -= 2 * HOUR;
  cooperation.act!(served.game, person!);
  // `toBe` asks for the very same object: a new company in place of the old offer would fail.
  expect(companyOf(person!)).toBe(offer);
});

test('somebody of the town offers his company to any of his friends who are there and can cooperate', async () => {
  onTestFinished(() => void vi.restoreAllMocks());
  const [newcomer, late] = [await secondPlayer(served, '刚来的'), await secondPlayer(served, '晚来的')];
  const [person] = served.game.population.some(1);
  for (const { player } of [one, late, newcomer]) {
    befriend(player, person!);
    // Each system is one bit of `systemOpenId`. With 0 the newcomer has none open, so he is a
    // friend who is there but can't cooperate.
    player.systemOpenId = player === newcomer.player ? 0 : 1 << systemOpenId.SYSTEM_COOPERATION;
  }
  // The first draw gives 0.9 and every later one 0. The offer has to land on `late`, which shows
  // that the choice goes beyond the first friend and leaves out the newcomer.
  vi.spyOn(Math, 'random').mockReturnValue(0).mockReturnValueOnce(0.9);
  cooperation.act!(served.game, person!);
  expect(person!.cooperations).toContainEqual(expect.objectContaining({ cooperationId: late.player.playerId }));
  newcomer.leave();
  late.leave();
});

test('what a friend refuses can be offered again at once', async () => {
  expect(await harvest('铜豆')).toBe(0);
  const friend = await secondPlayer(served, '挑剔的');
  // The default only keeps the destructuring from throwing if the list is empty.
  const [{ id } = { id: 0 }] = one.player.cooperations;
  // Asked three times with the same id: accepted, then `notNow` while the friend has yet to
  // answer, and accepted again once he has refused.
  const offer = () => one.ask('M_ID_COOPERATION_PUBLISH', { ids: [id], oppsitePlayerName: '挑剔的' });
  expect(await offer()).toMatchObject({ ret: 0 });
  expect(await offer()).toMatchObject({ ret: refusals.notNow });
  const no = { oppositeCooperationId: id, oppositeUserId: one.player.playerId, isAgree: false, type: 2 };
  expect(await friend.ask('M_ID_COOPERATION_AGREE', no)).toMatchObject({ ret: 0 });
  // The owner must hear of the refusal too, with his company back at `IDLE`.
  expect(one.heard('M_ID_COOPERATION_SYNC_INFO').at(-1)?.cooperation).toMatchObject({ id, status: IDLE });
  expect(await offer()).toMatchObject({ ret: 0 });
  // Somebody of the town may offer one, too.
  const { cooperations } = await friend.ask('M_ID_COOPERATION_REQUEST_LIST');
  expect(cooperations).toContainEqual(expect.objectContaining({ id, userid: one.player.playerId }));
  friend.leave();
});

test('an offer reaches whom it is for, however his capitals are written', async () => {
  expect(await harvest('铜豆')).toBe(0);
  const friend = await secondPlayer(served, 'Tommy');
  // Hides the imported `ids` table within this test.
  const ids = one.player.cooperations.map(({ id }) => id);
  expect(await one.ask('M_ID_COOPERATION_PUBLISH', { ids, oppsitePlayerName: 'tommy' })).toMatchObject({
    ret: 0,
    cooperations: [{ cooperationNickName: 'Tommy' }],
  });
  friend.leave();
});

test('offers call nobody before he can cooperate, and then those that wait', async () => {
  const newcomer = await secondPlayer(served, '新来的');
  const { player } = newcomer;
  const calls = () => newcomer.heard('M_ID_COOPERATION_HAVE_NEW_REQUEST').length;
  // Investing is open but cooperation is not, so the offer published below has to wait.
  player.systemOpenId = 1 << systemOpenId.SYSTEM_INVEST;
  const [person] = served.game.population.all;
  publish(served.game, companyOf(person!));
  for (const harvested of [1, 2]) {
    const company = nextCompany(player, served.game.now());
    player.company = { ...company, currentGold: company.totalGold };
    const { shortName } = reg.db.InvestCompanyDB[company.investmentId]!;
    await newcomer.ask('M_ID_GET_INVENT_AWARD', { index: company.index, name: `铜豆 ${shortName}` });
    // What comes behind an answer comes before the next one.
    await newcomer.ask('M_ID_COOPERATION_REQUEST_LIST');
    // No call after the first harvest, one after the second: 1 - 1 = 0, then 2 - 1 = 1. The
    // waiting offer is announced only then, though it was there all along.
    expect(calls()).toBe(harvested - 1);
  }
  newcomer.leave();
});
