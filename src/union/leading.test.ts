/*
 * Plays the leaders' part of a union with the client's screens on one side and the game server's
 * state on the other, and checks that the two agree. `lead` puts the player into a union with a
 * given post, and `openRequests` goes on to the waiting applicants. The tests then tap through the
 * screens or change the server's records, as another leader would. Changes written straight into
 * those records reach the client through `tellUnion`, and take time, so the tests wait for their
 * effect.
 */
import { afterEach, expect, test } from 'vitest';
import { ids } from '../../assets/tables/ids';
import type { GameServer } from '../../server/GameServer';
import { answer, apply, expel, handOver, tellRequests } from '../../server/membership';
import { UNIONS } from '../../server/people/Population';
import type { Player } from '../../server/player';
import { refusals } from '../../server/refusals';
import { membersOf, tellUnion, type Union, unionOf } from '../../server/unions';
import { ask } from '../../tests/client';
import { eventually } from '../../tests/eventually';
import { systemGoToId } from '../core/enums/home';
import { unionButType, unionPositionType } from '../core/enums/rivals';
import { reg } from '../core/registry';
import { Toggle } from '../engine';
import { appear, bag, closeScreen, openScreen, pass, read, see, soon, tap, typeIn } from '../ui/testing';

afterEach(closeScreen);

const { CUSTOM, DEPUTY_MASTER, MASTER } = unionPositionType;

/** The grounds of an old union, for somebody who has just got that post. */
async function lead(post: number, own: Partial<Player> = {}) {
  const open = () => void reg.fun.goToLayById(systemGoToId.UNION);
  // `own` is spread last, so a test can add to the player or replace what is set here.
  const played = await openScreen(open, { player: { unionName: UNIONS[1]!, ...own } });
  const { game, player } = played;
  const union = unionOf(game, player)!;
  // The post of master is kept in two places, the member's position and the union's `ownerId`.
  // Both are moved, and the former master steps down, or the union would have two.
  if (post === MASTER) {
    game.find(union.ownerId)!.member.position = CUSTOM;
    union.ownerId = player.playerId;
  }
  player.member.position = post;
  tellUnion(game, union);
  // The screens go by the client's own copy of the post, so nothing may be tapped before it has
  // arrived.
  await eventually(() => expect(reg.userMgr.selfUnionMemberData?.position).toBe(post));
  return { ...played, union };
}

/** With five waiting nobody else asks; some have done so already when the machine takes its time. */
function waitInLine(game: GameServer, union: Union): void {
  // The length is checked anew for each person, so those who were already waiting count towards
  // the five.
  for (const person of game.population.all) {
    if (!person.unionName && union.requests.length < 5) apply(game, person, union);
  }
}

/** A master looks at five of them. */
async function openRequests() {
  const led = await lead(MASTER);
  waitInLine(led.game, led.union);
  // Counted before any request is answered, so that `before + 1` later means that exactly one
  // person came in.
  const before = membersOf(led.game, led.player).length;
  tap('managerBut');
  await appear('shenqingBut');
  tap('shenqingBut');
  await read('5/50');
  return { ...led, before };
}

test('a master lets one in and refuses the others', async () => {
  const { before, game, player, tips, union } = await openRequests();
  // Whoever comes now doesn't push the one away whom the finger has nearly reached.
  const [first] = Object.values(reg.userMgr.unionJoinList);
  // This sixth request is made up and given to the client alone; the server knows nothing of it.
  // It has to be withdrawn in the same way further down. The counter goes 5, 6, then 5 after the
  // acceptance, 4 after the withdrawal and 0 after the refusal of the rest.
  reg.userMgr.syncUnionJoin({ list: [{ ...first!, userId: 1, nickName: '后来的' }] });
  await read('6/50');
  tap('modelNode1 > tongyiBut');
  await read('5/50');
  reg.userMgr.syncUnionJoin({ list: [{ ...first!, userId: 1, exist: false }] });
  await read('4/50');
  // The one let in is the person who stood first before the latecomer appeared.
  expect(game.find(first!.userId!)!.unionName).toBe(union.unionName);
  expect(membersOf(game, player)).toHaveLength(before + 1);
  pass(0.5);
  tap('一键拒绝');
  await read('0/50');
  expect(membersOf(game, player)).toHaveLength(before + 1);
  // One tip for the acceptance and one for refusing the rest together, not one for each person.
  expect(tips).toEqual(['操作成功', '操作成功']);
});

test('who reaches for a request that another leader has just answered does not let in the next one', async () => {
  const { before, game, player, union } = await openRequests();
  // Answers on the server, past the player's screen, which is how another leader's decision looks
  // from here.
  answer(game, union, [union.requests[0]!.playerId], false);
  await read('4/50');
  tap('modelNode1 > tongyiBut');
  // Whatever was sent before it has arrived with its answer.
  await ask(reg.pb.M_ID_UNION_RANK_LIST);
  expect(membersOf(game, player)).toHaveLength(before);
  // Only the tap that came too soon is lost. Once the button is there again, the same tap lets in
  // whoever now stands in that row.
  await appear('tongyiBut');
  tap('modelNode1 > tongyiBut');
  await eventually(() => expect(membersOf(game, player)).toHaveLength(before + 1));
});

test('who asks and withdraws again and again keeps no leader from letting in those above', async () => {
  const { before, game, player } = await openRequests();
  const [first] = Object.values(reg.userMgr.unionJoinList);
  // Feeds the client alone, as in the first test: `exist` false takes the request with that
  // `userId` away again.
  const come = (userId: number, exist = true) => reg.userMgr.syncUnionJoin({ list: [{ ...first!, userId, exist }] });
  come(1);
  come(2);
  await read('7/50');
  come(1, false);
  await read('6/50');
  // Five and two make seven, and one withdrawal leaves six. Unlike in the test before, there is no
  // wait for the button: a change further down must not block the first row.
  tap('modelNode1 > tongyiBut');
  await eventually(() => expect(membersOf(game, player)).toHaveLength(before + 1));
});

test('a member who works for a post while his master stands ready gets it', async () => {
  const { game, player, tips, union } = await lead(MASTER);
  const [{ playerId }] = membersOf(game, player).filter(person => person !== player) as [Player];
  const { member } = game.find(playerId)!;
  // Without any contribution he can't be made master, which the first tap is to show.
  Object.assign(member, { position: CUSTOM, totalContribution: 0 });
  tellUnion(game, union);
  const record = () => reg.userMgr.memberList!.find(({ userId }) => userId === playerId)!;
  await eventually(() => expect(record().totalContribution).toBe(0));
  reg.commonUi.createUnionButManager({ state: unionButType.POS_CHANGE, member: record() });
  await appear('masterBut');
  tap('masterBut');
  expect(tips.at(-1)).toContain('历史贡献不足');
  // The menu stays open while the contribution rises, so the second tap has to go by the new
  // figure and not by the one from when it was opened.
  member.totalContribution = 10_000;
  tellUnion(game, union);
  await eventually(() => expect(record().totalContribution).toBe(10_000));
  tap('masterBut');
  await appear('rightBut');
  tap('rightBut');
  await eventually(() => expect(union.ownerId).toBe(playerId));
});

test('a leader who thinks about a member’s post needs not decide it once another has thrown him out', async () => {
  const { game, player, union } = await lead(DEPUTY_MASTER);
  const [{ playerId }] = membersOf(game, player).filter(({ member }) => member.position === CUSTOM) as [Player];
  const member = reg.userMgr.memberList!.find(({ userId }) => userId === playerId)!;
  reg.commonUi.createUnionButManager({ state: unionButType.POS_CHANGE, member });
  await appear('unionButManager');
  // The member is thrown out on the server while the menu about him is open; the menu has to close
  // without a tap.
  expel(game, union, game.find(playerId)!);
  await soon(() => expect(reg.ui.unionButManager).toBeFalsy());
});

test('a master gives his union another name, and ends it when he has said so twice', async () => {
  // One rename card is in the bag, and the empty `items` below show that the renaming used it up.
  const { game, player, union } = await lead(MASTER, { items: bag([ids.unionRenameCard, 1]) });
  tap('managerBut');
  await appear('gaimingRit');
  tap('gaimingRit');
  await appear('changeNameEdb');
  typeIn('changeNameEdb', '新的招牌');
  tap('quedingBut');
  await eventually(() => expect(player).toMatchObject({ unionName: '新的招牌', items: [] }));
  await read('新的招牌');
  // Gathered while the union still exists, so that the same people can be checked once it is gone.
  const members = membersOf(game, player);
  tap('jiesanBut');
  // The name is still there at each question, which shows that neither the first tap nor the first
  // yes ends the union.
  for (const question of [/此操作无法恢复/, /再次确定/]) {
    await read(question);
    expect(player.unionName).toBe('新的招牌');
    // For a moment a tap there is the second half of a double tap.
    pass(0.5);
    tap('rightBut');
  }
  // The end has to show in three places: no former member keeps the union's name, the server drops
  // its record, and the client returns to the main screen.
  await eventually(() => expect(members.filter(({ unionName }) => unionName)).toEqual([]));
  expect(game.commons.unions).not.toHaveProperty(String(union.unionId));
  await soon(() => expect(reg.commonUi.getLastLayer()?.name).toBe('mainBuildLay'));
});

test('what the master types outlasts the news, and a refused change of the rule is taken back', async () => {
  const { game, tips, union } = await lead(MASTER);
  tap('managerBut');
  await appear('unionInfoLay');
  typeIn('weixinEdit', 'zhanggui');
  union.innerNotice = '八点开会';
  tellUnion(game, union);
  await soon(() => expect(reg.userMgr.union?.innerNotice).toBe('八点开会'));
  // Its end would be lost.
  typeIn('weixinEdit', '找副会长要微信：ab12345');
  tap('保存');
  // `splice(0)` empties the list while handing it over, so later expectations count only the tips
  // that come after this.
  expect(tips.splice(0)).toEqual(['会长WeChat太长了，请少写几个汉字']);
  typeIn('weixinEdit', 'zhanggui');
  tap('保存');
  await eventually(() => expect(tips).toContain('恭喜您,修改成功!'));
  expect(union.weiXin).toBe('zhanggui');

  // Saving closed the screen, so the way to the requests starts again from the grounds.
  tap('managerBut');
  await appear('shenqingBut');
  tap('shenqingBut');
  await appear('unionJoinLay');
  const rule = see('suijiTog').get(Toggle)!;
  const { isAllowRandomJoin } = union;
  // A new request would draw the screen anew.
  waitInLine(game, union);
  await read('5/50');
  // Has the server refuse the change. The tap moves the switch, and the refusal must bring it
  // back.
  game.faults.plan('M_ID_UNION_MODIFY', { refuse: refusals.notNow });
  tap('suijiTog');
  // The two tips are the successful save from above and this refusal.
  await soon(() => expect(tips).toHaveLength(2));
  expect([rule.checked, union.isAllowRandomJoin]).toEqual([isAllowRandomJoin, isAllowRandomJoin]);
  tap('suijiTog');
  // The second tap meets no refusal, so the switch and the server's rule both end at the opposite
  // of the old value.
  await eventually(() => expect([rule.checked, union.isAllowRandomJoin]).toEqual(Array(2).fill(!isAllowRandomJoin)));
});

test('whoever is given the lead while he looks at the union keeps its motto, but not the way to the former master', async () => {
  const { game, player, union } = await lead(CUSTOM);
  tap('managerBut');
  await appear('unionInfoLay');
  // Both are set before the lead changes hands, so the motto and the contact start out as the
  // former master's.
  Object.assign(union, { outNotice: '和气生财', weiXin: 'zhanggui' });
  handOver(game, union, player);
  tellUnion(game, union);
  await appear('qqEdit');
  typeIn('qqEdit', '12345');
  tap('保存');
  await eventually(() => expect(union.qqMessage).toBe('12345'));
  // Saving sends all three texts, not just the one typed. A motto input left blank would wipe the
  // motto, and one still holding the old contact would bring it back.
  expect(union).toMatchObject({ outNotice: '和气生财', weiXin: '' });
});

test('whoever stops leading his union is told so over the requests, which go', async () => {
  const { player, game, tips, union } = await lead(DEPUTY_MASTER);
  waitInLine(game, union);
  await soon(() => expect(reg.userMgr.isHaveNewUnionJionList()).toBe(true));
  tap('managerBut');
  await appear('shenqingBut');
  tap('shenqingBut');
  await appear('5/50');
  player.member.position = CUSTOM;
  // The requests and the post are told separately, and the client has to act on both: its list
  // empties and the screen closes.
  tellRequests(game, player);
  tellUnion(game, union);
  // Exactly one tip, although two pieces of news have arrived.
  await eventually(() => expect(tips).toEqual(['您的职位已变动，不能再修改']));
  await soon(() => expect(reg.ui.unionJoinLay).toBeFalsy());
  expect(reg.userMgr.unionJoinList).toEqual({});
});

test('whoever stops leading his union needs not fill in what he may no longer save', async () => {
  const { player, game, tips, union } = await lead(DEPUTY_MASTER);
  tap('gonggaoBut');
  await appear('gonggaoEdit');
  // News that leaves the post as it was must not close the form; the typing below needs it still
  // open.
  tellUnion(game, union);
  typeIn('gonggaoEdit', '八点开会');
  player.member.position = CUSTOM;
  tellUnion(game, union);
  await eventually(() => expect(tips).toEqual(['您的职位已变动，不能再修改']));
});
