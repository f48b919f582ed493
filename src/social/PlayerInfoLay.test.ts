/*
 * Plays through the player's popup and the screens it opens, mostly by tapping and typing as a
 * player would and then reading tips, texts and the player's record on the server side. Answers
 * come later than the taps, so the tests wait with eventually, appear or read before they go on.
 * Two tests replace the keyboard or the platform for a while and put it back, and one checks
 * drawHeads directly without a screen. The screen is closed after each test.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { ids } from '../../assets/tables/ids';
import { earn } from '../../server/purse';
import { refusals } from '../../server/refusals';
import { eventually } from '../../tests/eventually';
import { HOUR } from '../core/CommonTime';
import type { Platform } from '../core/platform';
import { reg } from '../core/registry';
import { EditBox, engine, host } from '../engine';
import { createChangeNameByState, createPlayerInfoLay } from '../ui/openers/social';
import { appear, closeScreen, openScreen, pass, read, see, tap, texts, typeIn } from '../ui/testing';
import { drawHeads } from './SelectHeadLay';

afterEach(closeScreen);

test('a player takes another name, face and home, and redeems a code', async () => {
  const { player, tips } = await openScreen(createPlayerInfoLay, { player: { heartNum: -2 } });
  const { diamond } = player;
  expect(texts().join()).toMatch(/祝福加成：.*-2%/);

  tap('gaimingBut');
  await appear('changeNameEdb');
  for (const [name, tip] of [
    ['小 梅', '你输入的昵称中包含空格!'],
    ['梅', '请输入(4~12个字符)的昵称'],
    ['小　梅', '你输入的昵称中包含空格!'],
    ['小\u200b梅', '里面有换行、看不见或太宽的字，请改一改'],
    ['开店的小梅', '恭喜您，改名成功!'],
  ] as const) {
    // The first four names are refused and the last is taken. Each tip is awaited before the next
    // name is typed, so that no answer is counted for the wrong name.
    typeIn('changeNameEdb', name);
    tap('quedingBut');
    await eventually(() => expect(tips.at(-1)).toBe(tip));
  }
  await read('开店的小梅');

  tap('chargeHeadBut');
  await appear('touxiangSpr5');
  tap('touxiangSpr5');
  tap('quedingBut');
  await eventually(() => expect(player.chargeHeadUrlTime).toBe(1));
  await eventually(() => expect(reg.userMgr.headUrl).toBe(player.headUrl));

  await appear('dingweiBut');
  tap('dingweiBut');
  await appear('风车');
  tap('okBtn');
  // Confirming the place that is already set is refused on the spot, which is why this tip is not
  // waited for.
  expect(tips.at(-1)).toBe('您已经住在这里了');
  // The same place is now sent straight to the server, past the screen, to show that the server
  // refuses it by itself.
  const stay = { position: '黄铜镇|河谷省|橡果国' };
  const refused = await new Promise<{ ret: number }>(done =>
    reg.net.sendPbMsg(reg.pb.M_ID_MODIFY_POSITION, stay, done),
  );
  expect(refused.ret).toBe(refusals.livesThere);
  tap('风车');
  await appear('葵花市');
  tap('葵花市');
  tap('okBtn');
  await appear('rightBut');
  tap('rightBut');
  await read('风车省  葵花市');
  expect(player).toMatchObject({ city: '葵花市', provincial: '风车省', country: '橡果国', flag: 4 });
  // A place can be changed once, so the button is gone and looking for it must throw.
  expect(() => see('dingweiBut')).toThrow();

  // What else was in the clipboard costs nobody his line.
  typeIn('edb', '黄铜早市的告示'.repeat(1000));
  // Seven characters a thousand times over make 7,000. They begin with a valid code, which must
  // not count, and the code redeemed next shows that the connection has held.
  tap('duihuanBut');
  await eventually(() => expect(tips.at(-1)).toMatch('兑换码不对'));
  typeIn('edb', '黄铜早市');
  tap('duihuanBut');
  await eventually(() => expect(player.diamond).toBe(diamond + 100));
});

test('a name that the dice throw while he types is the one that he reads', async () => {
  await openScreen(createChangeNameByState);
  const shown: string[] = [];
  host.input = { hasKeys: true, open: ({ text }) => shown.push(text), close: () => {} };
  const field = see('changeNameEdb').get(EditBox)!;
  field.typeOn();
  tap('suijiBut');
  expect(field.text).toBeTruthy();
  // Two openings are expected: the one for typing, and another after the throw that carries the
  // field's new text.
  expect(shown).toEqual(['', field.text]);
  // The host is shared, so the keyboard must not stay for later tests.
  host.input = null;
});

test('whoever has had his free faces pays for the next one, after he was asked', async () => {
  const { player } = await openScreen(createPlayerInfoLay, { player: { diamond: 1000, chargeHeadUrlTime: 99 } });
  tap('chargeHeadBut');
  await appear('touxiangSpr5');
  tap('quedingBut');
  await read(new RegExp(`确定要花费${reg.db.headCostDiamond}钻`));
  // Nothing is taken while the question is still open.
  expect(player.diamond).toBe(1000);
  tap('rightBut');
  await eventually(() => expect(player.chargeHeadUrlTime).toBe(100));
  // The price is taken once: the count goes from 99 to 100 and the diamonds fall by one
  // headCostDiamond.
  expect(player.diamond).toBe(1000 - reg.db.headCostDiamond);
});

test('a card that comes while the name is thought of is counted', async () => {
  const { game, player } = await openScreen(() => reg.commonUi.createChangeNameByState(), { player: { items: [] } });
  expect(texts()).toContain('0/1');
  // Given on the server's side while the screen is open, so the count can only change if the news
  // reaches it.
  earn(game.online(player.playerId)!, `${ids.renameCard}=1`);
  await read('1/1');
});

test('a name goes out once, however often the player taps while the channel reads it', async () => {
  const { tips } = await openScreen(() => reg.commonUi.createChangeNameByState());
  const verdicts: (() => void)[] = [];
  // Keeps the answer back instead of giving it, so that the second tap falls into the time of the
  // check.
  const msgSecCheck: Platform['msgSecCheck'] = (_, answer) => {
    verdicts.push(() => answer({ errCode: 0, errMsg: '' }));
  };
  vi.stubGlobal('sdk', { msgSecCheck, getSdkPlatformName: () => '' });
  typeIn('changeNameEdb', '开店的小梅');
  const { worldPosition } = see('quedingBut');
  for (const touch of ['touchstart', 'touchend', 'touchstart', 'touchend'] as const) {
    engine.touch(touch, worldPosition);
    pass(0.1);
  }
  vi.unstubAllGlobals();
  // Two full taps were made, but just one name went out to be checked.
  expect(verdicts).toHaveLength(1);
  verdicts[0]!();
  await eventually(() => expect(tips).toEqual(['恭喜您，改名成功!']));
});

// Each row gives the number of pictures, how many are expected and his own. In the second, 5
// without his own 1 leaves four, and three from above 30 make seven.
test.each([
  [42, 12, 31],
  [5, 7, 1],
])('of %i pictures %i are on offer, three of them special, and never his own', (most, count, own) => {
  const heads = drawHeads(most, own);
  expect(heads).not.toContain(own);
  expect([heads.length, new Set(heads).size]).toEqual([count, count]);
  expect(heads.filter(head => head > 30).length).toBeGreaterThanOrEqual(3);
  // toSorted gives a copy, so the order of heads itself is tested.
  expect(heads).toEqual(heads.toSorted((a, b) => a - b));
});

test('the last day of a week card is a day', async () => {
  // One hour is left, and the screen must round it up to a day.
  await openScreen(createPlayerInfoLay, { player: { weekCardEndTime: Math.floor(Date.now() / 1000) + HOUR } });
  await read('剩余1天');
});
