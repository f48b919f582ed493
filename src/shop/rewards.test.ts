/*
 * Checks the popups that show prizes: how they reveal, close, queue and lie over one another,
 * above all when their resources come late or never. holdBack and lose stand for a weak line; each
 * returns a function that ends the hindrance. The top layer's name then tells what the player can
 * really tap.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { ids, prize } from '../../assets/tables/ids';
import { eventually } from '../../tests/eventually';
import { reg } from '../core/registry';
import { ResMgr } from '../ui/ResMgr';
import { appear, closeScreen, holdBack, loaded, lose, openScreen, pass, see, soon, tap, texts } from '../ui/testing';

afterEach(closeScreen);

test('the gift box reveals its prizes, and lets itself be closed only then', async () => {
  let isRevealed = false;
  const reveal = () => {
    isRevealed = true;
  };
  await openScreen(() => reg.commonUi.createRewardDialogInfo(prize({ gold: 500, purse: 2, diamonds: 3 }), reveal));
  const popup = reg.commonUi.getLastLayer()!;
  tap('shadeBut');
  await eventually(() => expect(isRevealed).toBe(true));
  // The tap that starts the reveal must not close the box as well.
  expect(popup.valid).toBe(true);
  // Gives the prizes time to appear; only with the closing hint on show does the next tap close
  // the box.
  pass(2);
  expect(texts()).toEqual(expect.arrayContaining(['X500', 'X2', 'X3', '点击任意地方关闭']));
  tap('tipLab');
  expect(popup.valid).toBe(false);
});

test.each([
  ['has lost', lose],
  ['holds back', holdBack],
])('a gift box can be closed when a weak line %s what lies in it', async (_, keep) => {
  const find = keep('COMMON_giftRewardLay');
  await openScreen(() => reg.commonUi.createRewardDialogInfo(prize({ diamonds: 1 })));
  await appear('tipLab');
  tap('tipLab');
  expect(reg.commonUi.getLastLayer()?.name).not.toBe('commonRewardLay');
  // Makes the resource available again, since the tests after this one need it.
  find();
});

test('prizes whose popup a weak line has lost rise by themselves, and nobody is asked to get them once more', async () => {
  await openScreen(() => reg.commonUi.createRuleLay('规则'));
  const { commonUi } = reg;
  let isOver = false;
  const over = () => {
    isOver = true;
  };
  const popups: [path: string, show: (reward: string) => void][] = [
    ['commonRewardLay', reward => commonUi.createRewardDialogInfo(reward, over)],
    ['CJ_huodewupinLay', reward => commonUi.createRewardGet({ reward })],
    ['singlePrizeLay', reward => commonUi.createSinglePrize(reward)],
    ['singlePrizeItem', reward => commonUi.createSinglePrize(reward)],
  ];
  // Each popup gets its own number of diamonds, 1 to 4, so that a rising text can be told from the
  // one before.
  for (const [index, [path, show]] of popups.entries()) {
    const find = lose(path);
    show(prize({ diamonds: index + 1 }));
    await soon(() => see(`+${index + 1}`));
    // Ended before the next round, because the last two popups share one call and differ only in
    // which resource is lost.
    find();
  }
  await soon(() => see('已完成！网络不稳定，画面未能显示'));
  // Whoever waits for the gift box is still called back, although it was never seen.
  expect(isOver).toBe(true);
  expect(commonUi.getLastLayer()?.name).toBe('ruleLay');
});

test('whoever waits for a gift box sees that it loads, and finds nothing beneath it to tap', async () => {
  await openScreen(() => reg.commonUi.createRuleLay('规则'));
  const { commonUi } = reg;
  const arrive = holdBack('commonRewardLay');
  const top = () => commonUi.getLastLayer()?.name;
  commonUi.createRewardDialogInfo(prize({ diamonds: 1 }));
  pass(0.1);
  // The loading layer takes the taps meanwhile, so nothing on the rules beneath can be hit.
  expect(top()).toBe('uiloading');
  // A banner flies by.
  await loaded('TY_zhuanqianpaimingLay');
  commonUi.createRankGoldSpeedUpShow(1, '1', '2');
  expect(reg.ui.rankGoldUpLay).toBeTruthy();
  // The banner is there but has not moved the loading layer from the top.
  expect(top()).toBe('uiloading');
  arrive();
  await appear('tipLab');
  expect(top()).toBe('commonRewardLay');
});

test('a screen that comes first lays nothing open while what will lie over it still loads', async () => {
  await openScreen(() => reg.commonUi.createRuleLay('规则'));
  const { commonUi } = reg;
  const [showMansion, showGift] = [holdBack('HZ_mansionLay'), holdBack('commonRewardLay')];
  commonUi.createMansionUpdateLay();
  commonUi.createRewardDialogInfo(prize({ diamonds: 1 }));
  // Lets the lower screen arrive first, although the gift box was asked for after it.
  showMansion();
  await eventually(() => expect(commonUi.nodeOf('mansionUpdateLay')).toBeTruthy());
  // The mansion screen exists by now, yet the cover stays as long as the gift box is missing.
  expect(commonUi.getLastLayer()?.name).toBe('uiloading');
  showGift();
  await appear('tipLab');
  expect(commonUi.getLastLayer()?.name).toBe('commonRewardLay');
});

test('a gift box that comes while another one is open waits for its turn', async () => {
  await openScreen(() => {
    // All three are asked for in one go, before the first can open.
    for (const diamonds of [1, 2, 3]) reg.commonUi.createRewardDialogInfo(prize({ diamonds }));
  });
  // They come in the order of asking, and each waits until the one before is closed.
  for (const count of ['X1', 'X2', 'X3']) {
    await appear('tipLab');
    expect(texts()).toContain(count);
    tap('tipLab');
  }
  expect(reg.commonUi.getLastLayer()?.name).not.toBe('commonRewardLay');
});

test('a popup lies beneath what was asked for after it, however late it comes', async () => {
  await openScreen(() => {
    reg.commonUi.createRewardGet({ reward: prize({ diamonds: 1 }) });
    reg.commonUi.createRuleLay('规则');
  });
  await appear('获得物品');
  // The rules were asked for last and stay on top, even if the prize popup is finished later.
  expect(reg.commonUi.getLastLayer()?.name).toBe('ruleLay');
});

test('what was received stands with its name, up to ten prizes', async () => {
  // Twelve different items in the amounts 1 to 12, so that each amount names its place in the
  // list.
  const reward = [...Array(12).keys()].map(index => `${ids.certificate + index}=${index + 1}`).join(';');
  await openScreen(() => reg.commonUi.createRewardGet({ reward }));
  expect(texts()).toEqual(expect.arrayContaining(['获得物品', '结业证书', '10']));
  // The eleventh prize is left out, while the tenth is still shown.
  expect(texts()).not.toContain('11');
  tap('确  定');
  expect(reg.ui.getRewardLay).toBeUndefined();
});

test('quick prizes go by themselves', async () => {
  await openScreen(() => reg.commonUi.createSinglePrize(prize({ diamonds: 30 })));
  // Nothing is tapped here; the popup has to leave on its own.
  await soon(() => expect(reg.commonUi.getLastLayer()?.name).not.toBe('singlePrizeLay'), 0.2);
});

test('a talent is revealed before the vehicles, one after another', async () => {
  const vehicleList = [400001, 400002].map(typeId => ({ typeId }));
  await openScreen(() =>
    reg.commonUi.careteMissionBattleGetReward({ unLockTalentData: reg.db.TalentDB[500001], vehicleList }),
  );
  // The order of this list is the order expected on the screen.
  const names = [reg.db.TalentDB[500001], reg.db.VehicleDB[400001], reg.db.VehicleDB[400002]].map(row => row!.name);
  for (const name of names) {
    see(name);
    tap('确 定');
    // The second half of a double tap would skip the next one.
    pass(0.3);
  }
  expect(reg.ui.missionBattlePassRewardLay).toBeUndefined();
  // The caller's list must stay whole: the screen may not use it up while showing one after
  // another.
  expect(vehicleList).toHaveLength(2);
});

test('a new vehicle is seen together with its name', async () => {
  await openScreen(() => reg.commonUi.createRuleLay('规则'));
  const load = ResMgr.loadSpf;
  let arrive = () => {};
  const loading = vi.spyOn(ResMgr, 'loadSpf').mockImplementation((...picture) => {
    // Keeps the request instead of loading, so that the test decides when the picture comes.
    arrive = () => load(...picture);
  });
  reg.commonUi.careteMissionBattleGetReward({ vehicleList: [{ typeId: 400003 }] });
  await soon(() => expect(loading).toHaveBeenCalled());
  // Later pictures load as usual; only the one caught above is still outstanding.
  loading.mockRestore();
  const { name } = reg.db.VehicleDB[400003]!;
  // A name without its vehicle would give away what is about to be shown.
  expect(texts()).not.toContain(name);
  arrive();
  await soon(() => see(name));
});

test('goods that a stage unlocks come in the gift box', async () => {
  const unlockbuilding = prize({ doctorate: 2 });
  // With neither a talent nor vehicles there is nothing to reveal on the stand, so the goods go
  // straight to the gift box.
  await openScreen(() => reg.commonUi.careteMissionBattleGetReward({ missionStatic: { unlockbuilding } }));
  expect(reg.commonUi.getLastLayer()?.name).toBe('commonRewardLay');
});

test('a vehicle that only a newer server knows holds nobody before an empty stand', async () => {
  await openScreen(() => reg.commonUi.createRuleLay('规则'));
  reg.commonUi.careteMissionBattleGetReward({ vehicleList: [{ typeId: 499999 }] });
  // Without waiting for the resource, the check below could pass before the screen had a chance to
  // open.
  await loaded('GK_guankajiesuoLay');
  await soon(() => expect(reg.ui.missionBattlePassRewardLay).toBeUndefined());
});
