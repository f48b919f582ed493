import { afterEach, expect, test } from 'vitest';
import { ids } from '../../assets/tables/ids';
import { UNIONS } from '../../server/people/Population';
import { eventually } from '../../tests/eventually';
import { itemInputType, itemSingleUseType } from '../core/enums/goods';
import { reg } from '../core/registry';
import { engine, Node } from '../engine';
import { bindUnder } from '../ui/bind';
import { nodeOf } from '../ui/common/layers';
import { appear, bag, closeScreen, openScreen, pass, read, see, soon, stands, tap, texts } from '../ui/testing';

afterEach(closeScreen);

const { ITEM_BUY, ITEM_INFO, ITEM_USE } = itemInputType;
/** For a class of beginners. */
const TICKET = 370082;
const held = (itemType: number) => reg.userMgr.getItemNumByType(itemType);

test('an offer that gets dearer shows what the next ones cost, and takes no more than that', async () => {
  const PURSE_OFFER = 1108; // 20 diamonds, 10 more each time
  const open = () => reg.commonUi.createItemUseLay({ goodId: 0, mallId: PURSE_OFFER, itemState: ITEM_BUY });
  const { player } = await openScreen(open, {
    player: {
      diamond: 100,
      items: [],
      day: new Date().toDateString(),
      bought: [{ shopId: PURSE_OFFER, count: 1 }],
    },
  });
  expect(texts()).toEqual(expect.arrayContaining(['零钱包', '单价：30钻石', '30', '购 买']));
  for (let i = 0; i < 4; i++) tap('jiaBut');
  expect(texts()).toEqual(expect.arrayContaining(['2', '单价：40钻石', '70']));
  tap('购 买');
  await eventually(() => expect([player.diamond, held(ids.purse)]).toEqual([30, 2]));
  expect(Number(reg.userMgr.diamond)).toBe(30);
});

test('whoever can not pay is shown where to get the money', async () => {
  const open = () => reg.commonUi.createNotEnoughItem(ids.skillBook);
  await openScreen(open, { player: { diamond: 5 } });
  tap('购 买');
  await soon(() => see('数量：5 / 8'));
  expect(reg.ui.itemUseBuy).toBeUndefined();
});

test('whoever has bought all of the day reads that, and is not sent for money', async () => {
  const offer = Object.values(reg.db.MallDB).find(({ goodsId }) => goodsId === ids.exchangeCard)!;
  const { player, tips } = await openScreen(() => reg.commonUi.createNotEnoughItem(ids.exchangeCard), {
    player: { diamond: 0, day: new Date().toDateString(), bought: [{ shopId: offer.id, count: offer.buyUpLimit }] },
  });
  tap('购 买');
  await soon(() => expect(tips).toEqual(['今天的限购数量已经买完']));
  expect([player.diamond, reg.ui.itemUseBuy !== undefined]).toEqual([0, true]);
});

test('prizes that come over an open item tell what they are all the same', async () => {
  await openScreen(() => reg.commonUi.createItemUseLay({ goodId: ids.purse, itemState: ITEM_INFO }));
  reg.commonUi.createRewardGet({ reward: `${ids.moneyBag}=1` });
  await appear('getRewardLay');
  tap('daojuSpr1');
  await read(`效果：${reg.db.GoodsDB[ids.moneyBag]!.introduct}`);
});

test('a pack opens once, and the dialog follows the bag', async () => {
  const open = () => reg.commonUi.createItemUseLay({ goodId: ids.builderPack });
  const { player } = await openScreen(open, { player: { items: bag([ids.builderPack, 3]) } });
  tap('jiaBut');
  tap('jiaBut');
  reg.userMgr.updateDepotDataByMsg({ items: [{ itemId: 1, itemType: ids.builderPack, num: 2, isExist: true }] }, true);
  expect(texts()).toContain('2');
  tap('使  用');
  tap('使  用');
  await eventually(() => expect(held(ids.buildingCard)).toBe(120));
  expect(player.items.find(({ itemType }) => itemType === ids.builderPack)?.num).toBe(1);
  await eventually(() => expect(reg.commonUi.layerIsShow('commonRewardLay')).toBe(true));
});

test('a talent among prizes tells who he is, on his own page if the player has him', async () => {
  const somebody = (isHeld: boolean) =>
    Object.values(reg.db.TalentDB).find(({ Id }) => Id in reg.userMgr.talentList === isHeld)!;
  const show = ({ Id }: { Id: number }) =>
    reg.commonUi.createItemUseLay({ goodId: Id, itemState: itemInputType.ITEM_INFO });
  await openScreen(() => show(somebody(false)));
  const { name, description } = somebody(false);
  expect(texts()).toEqual(expect.arrayContaining([name, description]));
  reg.commonUi.getLastLayer()?.destroy();
  show(somebody(true));
  await stands('talentUpdateLay');
});

test('a held button lets the number run to its bound', async () => {
  const open = () => reg.commonUi.createItemUseLay({ goodId: ids.purse, itemState: ITEM_USE });
  await openScreen(open, { player: { items: bag([ids.purse, 50]) } });
  const { worldPosition } = see('jiaBut');
  engine.touch('touchstart', worldPosition);
  pass(3);
  engine.touch('touchend', worldPosition);
  expect(texts()).toContain('50');
});

test('the list of ways leads from a lack of gold to a purse, which fills it', async () => {
  const open = () => reg.userMgr.isEnoughItemNum({ itemType: ids.gold, num: 10 ** 9, isGoTo: true });
  const { player } = await openScreen(open, { player: { gold: '5', goldSpeed: '0', items: bag([ids.purse, 1]) } });
  tap('使 用');
  await soon(() => see('使  用'));
  tap('使  用');
  await eventually(() => expect(player.items).toEqual([]));
  expect(reg.ui.itemNotEnoughPropLay?.valid).toBe(true);
});

test.each([
  ['his mansion', () => reg.commonUi.createMansionUpdateLay(), ids.buildingCard, 'mansionUpdateLay'],
  ["the union's grounds", () => reg.commonUi.createUnionBuildingLay(), ids.buildingCard, 'unionBuildingLay'],
  ['a class', () => reg.commonUi.createCollegeChooseTalentLay(1), TICKET, 'collegeChooseTalentLay'],
  ['something better in his safe', () => reg.commonUi.createBagLay(), ids.certificate, 'bag'],
] as const)('whoever has got what he lacked for %s goes back there', async (_, open, itemId, screen) => {
  await openScreen(open, { player: { unionName: UNIONS[1]!, items: bag([itemId, 1]) } });
  reg.commonUi.createItemNotEnoughLay({ itemId });
  await appear('获取途径');
  const ways = see('ways')
    .find('scroll/view/content')!
    .children.filter(way => way.activeInTree);
  tap(bindUnder(ways.at(-1)!, 'gotoBut', Node));
  pass(0.5);
  expect([nodeOf('itemNotEnoughPropLay'), nodeOf(screen)?.valid]).toEqual([null, true]);
});

test('stages are a way to materials until the last one is cleared', async () => {
  const LAST_STAGE = 300;
  const ask = () => reg.commonUi.createItemNotEnoughLay({ itemId: ids.buildingCard });
  const { player } = await openScreen(ask, { player: { missionPassId: LAST_STAGE } });
  await read('推广闯关', '做日常任务');
  player.missionPassId++;
  reg.userMgr.missionPassId = player.missionPassId;
  ask();
  await read('做日常任务');
  expect(texts()).not.toContain('推广闯关');
});

test('cards for a company are used one by one, and then there are ways to more', async () => {
  const use = { state: itemSingleUseType.INVEST, useParam: 1 };
  const show = () => reg.commonUi.createCommonItemUseLay(use);
  const { player } = await openScreen(show, { player: { items: bag([ids.investCard, 1]) } });
  const taps = player.company!.investmentTimes;
  tap('使 用');
  await appear('获 取');
  expect([player.items, player.company!.investmentTimes]).toEqual([[], taps + 10]);
  tap('获 取');
  await appear('获取途径');
});

test('a challenge for the business war goes to whoever asked for it', async () => {
  const CHALLENGE = 370036;
  const chosen: number[] = [];
  const use = { state: itemSingleUseType.CONSORTIUM, fun: (goodsId: number) => chosen.push(goodsId) };
  const show = () => reg.commonUi.createCommonItemUseLay(use);
  await openScreen(show, { player: { items: bag([CHALLENGE, 1]) } });
  tap('使 用');
  expect([chosen, reg.ui.commonItemUseLay]).toEqual([[CHALLENGE], undefined]);
});
