/*
 * Plays the vehicle screens against a test server: strengthening, scrapping, rerolling skills,
 * adding slots, changing drivers and finding ways to get a vehicle. A test opens a screen with a
 * prepared player, taps by node name or label, and waits for a text or screen to appear. Results
 * are checked on two sides, the server's player and the client's reg.userMgr. The client learns of
 * a change later than the server, so its side is mostly polled.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { ids } from '../../assets/tables/ids';
import type { Player } from '../../server/player';
import { earn } from '../../server/purse';
import { refusals } from '../../server/refusals';
import { ask } from '../../tests/client';
import { eventually } from '../../tests/eventually';
import { DAY } from '../core/CommonTime';
import { reg } from '../core/registry';
import { Button, Label, Node } from '../engine';
import { bindUnder } from '../ui/bind';
import { appear, closeScreen, earnsHisDue, openScreen, pass, read, see, soon, stands, tap, texts } from '../ui/testing';
import { record, skills } from './fleet.sample';

// The tests share the global reg, so the screen of one must be gone before the next begins.
afterEach(closeScreen);

const [STAR_CAR, NOBLE_CAR, PLAIN, FOUR_STARS] = [400023, 400025, 400001, 400018];
/**
 * A player without the item has no entry for it, which counts as 0.
 */
const held = ({ items }: Player, type: number) => items.find(({ itemType }) => itemType === type)?.num ?? 0;

test('a vehicle is strengthened out of the garage, and its driver feels it', async () => {
  const { player } = await openScreen(() => reg.commonUi.createVehicleListLay());
  tap('雪橇一号');
  pass(0.1);
  tap('carBut');
  await appear('车辆信息');
  expect(texts()).toContain('雪橇一号');
  tap('closeBut');
  tap('实验急救车');
  const [driver] = player.talents;
  const best = player.vehicles.at(-1)!;
  // This changes the server's object directly, so the client has to be told of it by hand through
  // syncVehicle().
  best.talentId = driver!.talentId;
  reg.userMgr.syncVehicle({ vt: best });
  tap('carBut');
  await appear('车辆信息');
  const cards = held(player, ids.strengthenCard);
  expect(bindUnder(see('upBut'), 'redSpr', Node).active).toBe(true);
  expect(bindUnder(see('huishouBut'), 'redSpr', Node).active).toBe(false);
  // The second tap doesn't wait for the answer to the first, and both must count: level 0 becomes
  // 2.
  tap('upBut');
  tap('upBut');
  await eventually(() => expect(best.lv).toBe(2));
  expect(held(player, ids.strengthenCard)).toBeLessThan(cards);
  await earnsHisDue();
  await eventually(() => expect(texts()).toContain('2'));
});

test('who has a driver is not scrapped, and who has none is gone for its parts', async () => {
  // The first vehicle has a driver and must be refused. The second has none, and its level and
  // skills add to what scrapping pays back.
  const vehicles = [
    record(1, STAR_CAR, { talentId: 500001 }),
    record(2, PLAIN, { lv: 3, list: skills([1, 2], [2, 2]) }),
  ];
  const { player, tips } = await openScreen(() => reg.commonUi.createVehicleLay(1), { player: { vehicles } });
  tap('huishouBut');
  expect(tips).toContain('已经装备的座驾不能进行回收，请先卸下吧');
  tap('closeBut');
  // Opened for the other vehicle, the same button now asks for confirmation instead of refusing.
  reg.commonUi.createVehicleLay(2);
  await appear('车辆信息');
  const cards = held(player, ids.strengthenCard);
  tap('huishouBut');
  await appear('确定');
  tap('确定');
  // The server drops the vehicle first, then the client's list follows. Keys of vehicleList are
  // strings, hence '1'.
  await eventually(() => expect(player.vehicles.map(({ vehicleId }) => vehicleId)).toEqual([1]));
  await eventually(() => expect(Object.keys(reg.userMgr.vehicleList)).toEqual(['1']));
  expect(held(player, ids.strengthenCard)).toBe(cards + 2 + 3);
});

test('turning the page chooses its first skill; where none is, nothing can be rerolled', async () => {
  // Eight skills fill the first page, so that the next one has no skill to choose. None of them
  // reaches 30, so the slot there stays locked as well.
  const full = record(1, NOBLE_CAR, { list: skills(...Array.from({ length: 8 }, () => [1, 5] as [number, number])) });
  const { tips } = await openScreen(() => reg.commonUi.createVehicleLay(1), { player: { vehicles: [full] } });
  tap('rightBut');
  tap('modifyBut');
  expect(tips).toEqual(['还没有可以改装的技能']);
  tap('slot1');
  expect(tips).toContain('拥有3个30%的技能方可解锁');
});

/** Drives best with the skills of his own profession. */
const DRIVER = 500001;

test('a reroll that makes the driver stronger is taken, or thrown away on purpose', async () => {
  // Both skills are worth 1, so that a reroll easily beats them.
  const weak = record(1, STAR_CAR, { talentId: DRIVER, list: skills([6, 1], [6, 1]) });
  const { game, player, tips } = await openScreen(() => reg.commonUi.createVehicleLay(1), {
    player: { vehicles: [weak] },
  });
  const own = reg.db.TalentDB[DRIVER]!.type;
  const cards = held(player, ids.modifyCard);
  tap('modifyBut');
  await appear('改装结果');
  // Before the first reroll the screen has no new skill to show yet.
  expect(texts()).toContain('???');
  tap('modifyToggle');
  // Rerolls until the new skill suits the driver's profession or the cards run out. Each round
  // waits for the server to take one card before it looks at tunedSkills, or it might judge the
  // result of the round before.
  do {
    const tuned = held(player, ids.modifyCard);
    tap('modifyBut');
    await eventually(() => expect(held(player, ids.modifyCard)).toBe(tuned - 1));
    await appear('改装结果');
  } while (player.tunedSkills[1]!.skillId !== own && held(player, ids.modifyCard));
  expect(held(player, ids.modifyCard)).toBeLessThan(cards);
  // Gold comes in meanwhile.
  const told = () => texts().filter(text => !text.endsWith('/0'));
  const shown = told();
  // The next reroll will be refused. As a good skill is still waiting to be taken, the game first
  // asks whether to throw it away.
  game.faults.plan('M_ID_VEHICLE_MODIFY_DATA', { refuse: 5 });
  tap('modifyBut');
  await appear('确定');
  tap('确定');
  const canTake = () => bindUnder(reg.commonUi.nodeOf('vehicleModifyLay')!, 'agreeBut', Button).interactable;
  // While the request is under way nothing can be taken. This is checked at once, before the
  // refusal can arrive.
  expect(canTake()).toBe(false);
  // What is refused takes nothing away.
  await soon(() => expect([canTake(), told()]).toEqual([true, shown]));
  // tunedSkills is keyed by vehicle id. The skill must have outlived the refused reroll, as the
  // rest of the test takes it.
  const { skillId, value } = player.tunedSkills[1]!;
  expect(value).toBeGreaterThanOrEqual(20);
  // Closing with a skill not yet taken asks first. Cancelling stays on the screen and leaves the
  // vehicle's old skill, worth 1, in place.
  tap('closeBut');
  await appear('温馨提示');
  tap('取消');
  expect(player.vehicles[0]!.list[0]!.value).toBe(1);
  tap('agreeBut');
  await eventually(() => expect(tips).toContain('恭喜你，替换成功'));
  // The new skill lands at position 0 on both sides, server and client.
  expect(player.vehicles[0]!.list[0]).toEqual({ pos: 0, skillId, value });
  expect(reg.userMgr.vehicleList[1]!.list[0]).toEqual({ pos: 0, skillId, value });
  await earnsHisDue();
});

test('whoever gets what he lacked goes on with the vehicle that he was at, not with a better one', async () => {
  // The vehicle worked on is the second in the list, so falling back to the first would be
  // noticed.
  const vehicles = [record(1, NOBLE_CAR), record(2, FOUR_STARS)];
  const { game, player } = await openScreen(() => reg.commonUi.createVehicleLay(2), {
    player: { vehicles, items: [] },
  });
  // Waits for the list of ways to get the goods, has the server grant 50 of them, and follows the
  // last visible way once the new amount is shown. Hidden rows are left out, since a tap on them
  // would lead nowhere.
  const get = async (goods: number) => {
    await appear('获取途径');
    earn(game.online(player.playerId)!, `${goods}=50`);
    await soon(() => expect(texts()).toContain('拥有数量:50'));
    const rows = see('ways')
      .find('scroll/view/content')!
      .children.filter(row => row.activeInTree);
    tap(bindUnder(rows.at(-1)!, 'gotoBut', Node));
  };
  // The player owns no items, so strengthening leads to the ways instead of raising the level.
  // Rerolling does the same further down.
  tap('upBut');
  await get(ids.strengthenCard);
  await appear('车辆信息');
  // The name proves that the way back led to the second vehicle.
  expect(see('nameLab').get(Label)!.text).toBe(reg.db.VehicleDB[FOUR_STARS]!.name);
  tap('modifyBut');
  await appear('改装结果');
  tap('modifyToggle');
  tap('modifyBut');
  await get(ids.modifyCard);
  await appear('改装结果');
});

test('whoever loses his line before he takes a skill that he has paid for is asked again once he is back', async () => {
  const { player } = await openScreen(() => reg.commonUi.createVehicleRerollLay(1, 0), {
    player: { vehicles: [record(1, STAR_CAR)] },
  });
  tap('modifyBut');
  // The button becomes active once the rerolled skill has arrived. Destroying the screen then
  // leaves it neither taken nor thrown away.
  await soon(() => expect(see('agreeBut').get(Button)!.interactable).toBe(true));
  see('vehicleModifyLay').destroy();
  // Announcements are shown at once here, so that the test needn't wait for their turn, and their
  // calls are counted.
  const announce = vi.spyOn(reg.commonUi, 'announce').mockImplementation((_, show) => show());
  reg.userMgr.showMissedSkill();
  await appear('vehicleModifyLay');
  tap('agreeBut');
  // Taking the skill clears it on the server and, a little later, on the client. Only then does
  // asking again prove something: the count of announcements stays at 1.
  await eventually(() => expect(player.tunedSkills).toEqual({}));
  await soon(() => expect(reg.userMgr.tunedSkill).toBe(null));
  reg.userMgr.showMissedSkill();
  expect(announce).toHaveBeenCalledTimes(1);
});

test('a reroll takes whole coins, so that the last one leaves no debt', async () => {
  const vehicles = [record(1, STAR_CAR, { modifyTimes: 3 })];
  const { player } = await openScreen(() => reg.commonUi.createVehicleLay(1), { player: { vehicles } });
  await ask(reg.pb.M_ID_VEHICLE_MODIFY_DATA, { vehicleId: 1, pos: 0, customModify: false });
  // gold is a string of digits. The pattern allows neither a fraction nor a minus sign.
  expect(player.gold).toMatch(/^\d+$/);
});

test('masterly skills open one more slot', async () => {
  const list = skills([1, 30], [1, 30], [1, 5], [1, 5], [1, 5], [1, 5]);
  const vehicles = [record(1, STAR_CAR, { list: skills([1, 5]), skillUnlockState: 0 }), record(2, NOBLE_CAR, { list })];
  // With six skills the next position is 6, and bit 6 marks it as unlocked. The first vehicle has
  // no bit set and is refused.
  vehicles[1]!.skillUnlockState = 1 << 6;
  const { player } = await openScreen(() => reg.commonUi.createVehicleLay(2), { player: { vehicles } });
  const cards = held(player, ids.extensionCard);
  expect(await ask(reg.pb.M_ID_VEHICLE_SKILL_EXTEND, { vehicleId: 1 })).toMatchObject({ ret: refusals.skillLocked });
  tap('slot7');
  await appear('技能数量：');
  tap('addBut');
  await eventually(() => expect(reg.userMgr.vehicleList[2]!.list).toHaveLength(7));
  // Using the slot moves the mark on from bit 6 to bit 7, 64 to 128, and counts one opened hole.
  // The name then ends in +1.
  expect(player.vehicles[1]).toMatchObject({ openHoleCount: 1, skillUnlockState: 1 << 7 });
  expect(held(player, ids.extensionCard)).toBe(cards - 1);
  await appear('车辆信息');
  expect(texts()).toContain('黄铜特快+1');
});

test('a vehicle has one driver, and a driver one vehicle', async () => {
  const cars = [record(1, STAR_CAR, { talentId: DRIVER }), record(2, NOBLE_CAR)];
  const { game, player, tips } = await openScreen(() => reg.commonUi.createTalentUpLay(DRIVER), {
    player: { vehicles: cars },
  });
  // The server's view, and below it the client's. Both list the driver of each vehicle, with 0 for
  // none.
  const drivers = () => player.vehicles.map(({ talentId }) => talentId);
  const known = () => Object.values(reg.userMgr.vehicleList).map(({ talentId }) => talentId);
  reg.commonUi.createVehicleEqupLay(DRIVER);
  await appear('更换座驾');
  expect(reg.ui.talentUpdateLay!.node.active).toBe(false);
  tap('配 备');
  // Giving the driver the second vehicle takes him out of the first in the same step.
  await eventually(() => expect(drivers()).toEqual([0, DRIVER]));
  await eventually(() => expect(known()).toEqual([0, DRIVER]));
  await appear('talentUpdateLay');
  await earnsHisDue();

  reg.commonUi.createVehicleEqupLay(DRIVER);
  await appear('更换座驾');
  // The node is kept, because the second tap must hit the same button even if its label has
  // changed.
  const button = see('卸 下');
  tap(button);
  await soon(() => expect(tips).toContain('已卸下'));
  // The second half of a double tap doesn't have him drive it again.
  tap(button);
  // A round trip to the server gives a request from the second tap time to take effect, if there
  // were one.
  await ask(reg.pb.M_ID_PING);
  expect(drivers()).toEqual([0, 0]);
  const { diamond } = player;
  // Uses up the free changes on both sides: Object.assign() alters the server's object, and
  // syncVehicle() passes it to the client. The next change must then be paid for with diamonds.
  for (const vt of player.vehicles) reg.userMgr.syncVehicle({ vt: Object.assign(vt, { equipTimes: 0 }) });
  tap('closeBut');
  reg.commonUi.createVehicleEqupLay(DRIVER);
  await appear('配 备');
  tap('配 备');
  await appear('次数不足');
  tap('确定');
  await eventually(() => expect(player.diamond).toBeLessThan(diamond));
  await appear('talentUpdateLay');
  await earnsHisDue();

  reg.commonUi.createVehicleEqupLay(DRIVER);
  await stands('vehicleEqupLay');
  // A new day gives one free change back to both vehicles and forgets the bought ones, while the
  // screen stays open.
  game.advance(DAY);
  await read('今日可配备1次');
  const free = { equipTimes: 1, buyTimes: 0 };
  await eventually(() => expect(Object.values(reg.userMgr.vehicleList)).toMatchObject([free, free]));
});

test('whoever is about to fight keeps his vehicle, and nobody is sent for diamonds to change it', async () => {
  // No changes left and no diamonds: without the earlier check for the fight, this tap would lead
  // to a purchase.
  const { tips } = await openScreen(() => reg.commonUi.createVehicleEqupLay(DRIVER), {
    player: { diamond: 0, vehicles: [record(1, STAR_CAR, { equipTimes: 0 })] },
  });
  reg.userMgr.consortium!.talentIdList = [DRIVER];
  tap('配 备');
  pass(0.5);
  // toEqual() demands that this is the sole message, so no other refusal came with it.
  expect(tips).toEqual(['该人才已经在集团中,不能对座驾进行操作']);
  expect(reg.ui.itemNotEnoughPropLay).toBeUndefined();
});

test('nobody takes the vehicle of a talent who is about to fight', async () => {
  const FIGHTER = DRIVER + 1;
  const { player, tips } = await openScreen(() => reg.commonUi.createVehicleEqupLay(DRIVER), {
    player: { vehicles: [record(1, STAR_CAR, { talentId: FIGHTER })] },
  });
  // Server and client guard this separately. First the server refuses a direct request because of
  // its match, then the client stops the tap because of its own talentIdList.
  player.war.match = { rival: 0, talentIds: [FIGHTER], inspires: 0, kind: 1 };
  const taken = await ask(reg.pb.M_ID_TALENT_EQUIP_VEHICLE, { talentId: DRIVER, vehicleId: 1 });
  expect(taken).toMatchObject({ ret: refusals.busy });
  expect(player.vehicles[0]!.talentId).toBe(FIGHTER);
  reg.userMgr.consortium!.talentIdList = [FIGHTER];
  tap('配 备');
  expect(tips).toContain('车主已经在集团中,不能对座驾进行操作');
});

test('spare vehicles are marked, until the player looks at others', async () => {
  const cars = [1, 2, 3, 4].map(id => record(id, PLAIN));
  const vehicles = [...cars, record(5, STAR_CAR, { talentId: DRIVER }), record(6, NOBLE_CAR)];
  const open = () => reg.commonUi.createVehicleRecycleLay();
  const { player, tips } = await openScreen(open, { plots: 1, player: { vehicles } });
  const marked = () => Object.values(reg.userMgr.vehicleList).filter(({ isDestroy }) => isDestroy).length;
  // The number of marks rests on this: six vehicles for two talents leave four to spare.
  expect(player.talents).toHaveLength(2);
  expect(marked()).toBe(4);
  // Another star tab clears the marks, so confirming there finds nothing to recycle.
  tap('二星');
  expect(marked()).toBe(0);
  tap('确定');
  expect(tips).toContain('无可回收车辆');
  tap('一星');
  // One tap marks a single vehicle though four share the name. Then the button for all takes the
  // remaining three as well.
  tap('二手小方');
  expect(marked()).toBe(1);
  tap('全选');
  tap('确定');
  await appear('回收座驾');
  tap('确定');
  await eventually(() => expect(player.vehicles.map(({ vehicleId }) => vehicleId)).toEqual([5, 6]));
  await eventually(() => expect(Object.keys(reg.userMgr.vehicleList)).toEqual(['5', '6']));
});

test('of the spare vehicles the least are marked, and whatever the player takes out stays out', async () => {
  // Two talents again leave two to spare. Kept are the one with four stars and the plain one of
  // level 9.
  const vehicles = [record(1, FOUR_STARS), record(2, PLAIN, { lv: 9 }), record(3, PLAIN), record(4, PLAIN)];
  await openScreen(() => reg.commonUi.createVehicleRecycleLay(), { plots: 1, player: { vehicles } });
  const all = () => Object.values(reg.userMgr.vehicleList);
  // Hides the imported ids within this test.
  const ids = (list: typeof vehicles) => list.map(({ vehicleId }) => vehicleId);
  const marked = () => ids(all().filter(({ isDestroy }) => isDestroy));
  expect(marked()).toEqual([3, 4]);
  tap('二手小方');
  expect(marked()).toEqual([3]);
  tap('确定');
  await appear('回收座驾');
  tap('确定');
  await eventually(() => expect(ids(all())).toEqual([1, 2, 4]));
  // Three vehicles for two talents would leave one to spare, yet nothing is marked anew after the
  // player has chosen for himself.
  expect(marked()).toEqual([]);
});

test('a stage is a way to the vehicle that it brings until it is cleared', async () => {
  // Hides the imported ask() within this test, and opens the list of ways for an item instead.
  const ask = (itemId: number) => reg.commonUi.createItemNotEnoughLay({ itemId });
  await openScreen(() => ask(PLAIN));
  await read('逛车展');
  expect(texts()).not.toContain('推广闯关');
  ask(STAR_CAR);
  await read('推广闯关', '逛车展');
});
