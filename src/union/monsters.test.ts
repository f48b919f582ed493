/*
 * Plays the union's monster fights through the real screens against a game server in the same
 * process. A test opens the union, taps nodes by name or text, and then either waits for the
 * screen or changes the server's state and has it told to the client. Results that the server
 * would send are sometimes written straight into `reg.userMgr`, which fixes the numbers to expect.
 * The last two tests need no screen and check the arithmetic of the blood bars.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { prize } from '../../assets/tables/ids';
import { tellDungeon } from '../../server/dungeon';
import { UNIONS } from '../../server/people/Population';
import { earn } from '../../server/purse';
import { handlers } from '../../server/requests';
import { membersOf, tellUnion, unionOf } from '../../server/unions';
import { eventually } from '../../tests/eventually';
import { systemGoToId } from '../core/enums/home';
import { battleType } from '../core/enums/rivals';
import { reg } from '../core/registry';
import { appear, closeScreen, lose, openScreen, pass, read, see, soon, tap, texts } from '../ui/testing';
import { bandOf, thirdsLost } from './bossBar';

// Whole screens are loaded and waited for, so a test gets a minute.
vi.setConfig({ testTimeout: 60_000 });
afterEach(closeScreen);

const openUnion = () => void reg.fun.goToLayById(systemGoToId.UNION);
const OLD = UNIONS[1]!;

/** From the union's grounds to the question who pays for waking a monster. */
async function meetMonster(): Promise<void> {
  // Needs the union's grounds open and a monster that still sleeps; it ends with the question open
  // and nothing paid.
  tap('unionBossBut');
  await appear('unionBossLay');
  tap('开 启');
  await appear('unionBossOpenLay');
}

test('a monster that was fought tells how, also where a weak line has lost the fight', async () => {
  await openScreen(openUnion, { player: { unionName: OLD } });
  // The layout of the fight is made to fail before the fight is opened; `find` ends that once the
  // result has been read.
  const find = lose('JIAZ_zhandouLay');
  reg.userMgr.UnionBossBattleData = { ret: 0, boosId: 1, isKill: 0, realDamage: 321, talentList: [] };
  reg.commonUi.createUnionBossBattle();
  await read('本次战斗造成321伤害');
  find();
});

test('whoever taps impatiently at the fight with a monster reads how it has ended', async () => {
  await openScreen(openUnion, { player: { unionName: OLD } });
  // The node is fetched before the result covers the grounds, so both later taps go to the same
  // place beside it.
  const beside = see('exchangeBut');
  reg.userMgr.UnionBossBattleData = { ret: 0, boosId: 1, isKill: 0, realDamage: 321, talentList: [] };
  reg.commonUi.createUnionBossBattleEndLay();
  await soon(() => see('UnionBossBattleEndLay'));
  tap(beside);
  // `see` throws when it finds nothing, so the bare call asserts that the first, hasty tap closed
  // nothing. After half a second the same tap closes the result.
  see('UnionBossBattleEndLay');
  pass(0.5);
  tap(beside);
  expect(() => see('UnionBossBattleEndLay')).toThrow();
});

test('a monster that another member fells before the fight is seen stands at its end', async () => {
  await openScreen(openUnion, { player: { unionName: OLD } });
  const { qualification } = reg.db.UnionBoss[1]!;
  // Tells the client how much blood monster 1 has left, as a message from the server would.
  const leave = (remainBlood: number) =>
    reg.userMgr.syncUnionBossList({ ret: 0, unionBossList: [{ bossId: 1, isOpen: 1, remainBlood, resetTimes: 0 }] });
  leave(qualification / 2);
  // The order matters: the blow arrives while half the blood is left, and only then does the
  // monster fall to 0. With 1000 hit points, 500 are left after a blow of 250, so the fight must
  // run from 750 to 500, which is 75% to 50%, whatever the later message says.
  reg.userMgr.syncUnionBossBattle({ ret: 0, boosId: 1, isKill: 0, realDamage: qualification / 4, talentList: [] });
  leave(0);
  reg.commonUi.createUnionBossBattle();
  await read('75.00%');
  await read('50.00%');
});

test('the one monster that can be fought is in sight, also where weaker ones come before it', async () => {
  await openScreen(openUnion, { player: { unionName: OLD } });
  const { UnionBoss } = reg.db;
  // Only the fifth is open; the four before it fill the top of the list.
  const unionBossList = [1, 2, 3, 4, 5].map(id => ({
    bossId: id,
    isOpen: Number(id === 5),
    remainBlood: UnionBoss[id]!.qualification,
    resetTimes: 0,
  }));
  reg.userMgr.syncUnionBossList({ ret: 0, unionBossList });
  reg.commonUi.createUnionBossLay();
  await appear('unionBossLay');
  // No waiting and no scrolling here: the button must be in view as soon as the layer has
  // appeared.
  see('开 战');
});

test('a monster is woken, beaten and brought back', async () => {
  const own = { unionName: UNIONS.at(-1)!, diamond: 5000 };
  const { player, game, tips } = await openScreen(openUnion, { player: own });
  const { contribution } = player;
  // `toContain` compares by identity, so the server must count this very player object among the
  // members, not a copy.
  expect(membersOf(game, player)).toContain(player);
  await meetMonster();
  // The union's own wealth is spent by its leaders, however little there is.
  reg.userMgr.union!.wealth = 0;
  // With no wealth at all the tip still speaks of the missing right, so the right is checked
  // before the price.
  tap('wealthBut');
  await eventually(() => expect(tips.at(-1)).toBe('权限不够，去找会长商量'));
  tap('diamondBut');
  await eventually(() => expect(tips.at(-1)).toContain('开启成功'));
  await appear('开 战');
  tap('开 战');
  await appear('consortiumEditBALay');
  // Which talents the player owns is not fixed, so the first text that is also a name in the
  // talent table is taken.
  const [first] = texts().filter(text => Object.values(reg.db.TalentDB).some(({ name }) => name === text));
  tap(first!);
  tap('出  战');
  await appear('UnionBossBattleEndLay');
  // The damage depends on the talent chosen, hence a pattern instead of a number.
  expect(texts().some(text => /^本次战斗造成\d+伤害$/.test(text))).toBe(true);
  expect(player.contribution).toBeGreaterThan(contribution);
  tap('继 续');
  await appear('consortiumEditBALay');

  // Others are quicker.
  const boss = Object.values(unionOf(game, player)!.dungeon!.bosses).find(({ isOpen }) => isOpen)!;
  // The monster falls on the server alone; the client learns of it through `tellDungeon`, and the
  // wait below makes sure that it has before the next talent is sent.
  boss.remainBlood = 0;
  tellDungeon(game.online(player.playerId)!);
  await soon(() => expect(reg.userMgr.getUnionBossIsAlive(boss.bossId)).toBe(false));
  const [next] = texts().filter(text => Object.values(reg.db.TalentDB).some(({ name }) => name === text));
  tap(next!);
  tap('出  战');
  await eventually(() => expect(tips.at(-1)).toBe('对手已经倒下了'));
  // Besides the tip, the choice of talents must close, since there is nothing left to fight.
  await soon(() => expect(reg.ui.consortiumEditBALay).toBeFalsy());
});

test('whoever still thinks about waking a monster sees what other members give for it, and that one has', async () => {
  const { player, game } = await openScreen(openUnion, { player: { unionName: UNIONS.at(-1)!, diamond: 5000 } });
  await meetMonster();
  const union = unionOf(game, player)!;
  // Others go on building, so that it may have grown when it is read.
  union.wealth = 5_000_000;
  tellUnion(game, union);
  // Accepts 5,000,000 to 5,099,999 before the slash, which leaves room for what others build in
  // the meantime.
  await eventually(() => expect(texts()).toContainEqual(expect.stringMatching(/^50\d{5}\//)));
  const asleep = Object.values(union.dungeon!.bosses).filter(({ isOpen }) => !isOpen);
  // Calls the server's handler directly, so the open question is not answered by a tap and has to
  // close by itself.
  for (const { bossId } of asleep) handlers.M_ID_UNION_BOSS_OPEN!(game.online(player.playerId)!, { bossId, type: 2 });
  await soon(() => expect(reg.ui.unionBossOpenLay).toBeFalsy());
  await appear('开 战');
});

test('a union that grows while a member stands before its monsters lets him use what the new level brings', async () => {
  const { player, game } = await openScreen(openUnion, { player: { unionName: OLD } });
  const union = unionOf(game, player)!;
  // Raises the union to a level by giving it the experience noted in the entry before: `reach(3)`
  // reads entry 2. The notice of the new level is awaited and closed, or it would lie over what
  // the test taps next.
  const reach = async (level: number) => {
    union.experience = reg.db.Union[level - 1]!.Experience;
    tellUnion(game, union);
    await appear('unionUpdateLay');
    tap('closeBut');
  };
  await reach(2);
  // The notice has to be gone before the grounds can be tapped.
  await soon(() => expect(reg.ui.unionUpdateLay).toBeFalsy());
  tap('unionBossBut');
  await read('商会3级解锁');
  await reach(3);
  await soon(() => expect(texts()).toContain('商会副本重置时间：'));
  await soon(() => expect(texts()).not.toContain('商会3级解锁'));
  reg.commonUi.createBattleArrayLay({ boosId: 1, type: battleType.UNIONBOSS });
  // At level 3 two talents fit and the text names level 6 for more; reaching it while the layer is
  // open must turn 0/2 into 0/3.
  await read('0/2', '商会6级');
  await reach(6);
  await read('0/3');
  expect(texts()).not.toContain('商会6级');
});

test('whoever buys the diamonds that a monster costs reads that he has them', async () => {
  const { player, game } = await openScreen(openUnion, { player: { unionName: UNIONS.at(-1)!, diamond: 100 } });
  await meetMonster();
  await read('100/150');
  // 100 and 300 make 400, and the price of 150 stays. The question is not opened again in between.
  earn(game.online(player.playerId)!, prize({ diamonds: 300 }));
  await read('400/150');
});

test('the list of who hurt a monster most grows while one reads it', async () => {
  const { player, game } = await openScreen(openUnion, { player: { unionName: UNIONS.at(-1)!, diamond: 5000 } });
  await meetMonster();
  tap('diamondBut');
  await appear('开 战');
  tap('recordBut');
  await appear('伤害记录');
  expect(texts()).toContain('暂无');
  const boss = Object.values(unionOf(game, player)!.dungeon!.bosses).find(({ isOpen }) => isOpen)!;
  // So much blood that the blows below can't fell the monster and end the fight.
  boss.remainBlood = 1e9;
  // Spying starts after the list has opened, so its first request does not count.
  const sent = vi.spyOn(reg.net, 'sendPbMsg');
  const strike = (talentId: number) =>
    handlers.M_ID_UNION_BOSS_ATTACK!(game.online(player.playerId)!, { bossId: boss.bossId, talentIdList: [talentId] });
  for (const { talentId } of player.talents.slice(0, 5)) strike(talentId);
  await soon(() => expect(texts()).not.toContain('暂无'));
  // After each blow it would be asked for by each who reads it, and dozens strike at once.
  const asked = sent.mock.calls.filter(([message]) => message === reg.pb.M_ID_UNION_BOSS_HARM_RANK);
  // Up to five blows may cost at most two requests.
  expect(asked.length).toBeLessThan(3);
  // `reg.net` is shared, so the spy would otherwise stay on for later tests.
  sent.mockRestore();
});

// Three bars of 100 each, counted from 0 at the bottom. A full 300 stays in bar 2 instead of
// opening a fourth, and exactly 200 is bar 2 emptied, not bar 1 full.
test.each([
  [300, { band: 2, share: 1 }],
  [200, { band: 2, share: 0 }],
  [150, { band: 1, share: 0.5 }],
  [99, { band: 0, share: 0.99 }],
])('of 300 hit points %i lie in bar %o', (left, place) => {
  expect(bandOf(left, 300)).toEqual(place);
});

test('a blow takes as long as the thirds that it costs', () => {
  // A blow of 0 to 99 counts as one third, 100 begins the second and 200 the third; 300 stays at
  // three.
  expect([0, 99, 100, 199, 200, 300].map(lost => thirdsLost(lost, 300))).toEqual([1, 1, 2, 2, 3, 3]);
});
