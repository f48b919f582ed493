/*
 * These habits spend gold and items on longer undertakings, and most of them repeat a short round
 * of presses while the client's state allows it. The small helpers at the top read reg.userMgr on
 * each call, so loops act on what the last press has changed. Screens matter as much as numbers: a
 * layer found in reg.ui tells whether a press has led anywhere, and the next step depends on it.
 */
import { ids } from '../../../assets/tables/ids';
import { itemSingleUseType } from '../../../src/core/enums/goods';
import { systemGoToId as GO, systemOpenId as S } from '../../../src/core/enums/home';
import { reg } from '../../../src/core/registry';
import { createTalentStudyLay } from '../../../src/ui/openers/invest';
import type { Game } from '../Game';
import { goTo, type Habit, repeat } from './habit';

const company = () => reg.userMgr.investList[1];
const held = (goodsId: number) => Number(reg.userMgr.getItemNumByType(goodsId));
/**
 * Asked before every tap and again after the wait, because the gold moves in between.
 */
const isFull = () => !reg.arith.isSmall(company()?.currentGold, company()?.totalGold);

/** Ten more taps. */
async function takeCard(game: Game): Promise<void> {
  const use = { state: itemSingleUseType.INVEST, useParam: 1 };
  await game.open(() => reg.commonUi.createCommonItemUseLay(use));
  await game.press('使 用');
  await game.back();
}

/** Companies and the tour through the towns. */
export const business: Habit[] = [
  {
    name: 'investments',
    system: S.SYSTEM_INVEST,
    async play(game) {
      await game.open(goTo(GO.INVEST));
      // Up to 60 taps in bursts of ten: only at taps 9, 19 and so on to 59 does the loop go past
      // the continue, wait a second and look after its supply of taps.
      for (let tap = 0; tap < 60 && !isFull(); tap++) {
        game.touch('touchLay');
        if (tap % 10 < 9) continue;
        await game.pass(1);
        // The notice has to go first, as takeCard opens a screen of its own and then steps back to
        // this one.
        if (reg.ui.itemNotEnoughPropLay) await game.back();
        if (!company()?.investmentTimes && held(ids.investCard)) await takeCard(game);
      }
      await game.pass(2);
      // If the button cannot be pressed at first, anniuBut is pressed and the same button tried
      // once more.
      if (isFull() && !(await game.press('getBut'))) {
        await game.press('anniuBut');
        await game.press('getBut');
      }
    },
  },
  {
    name: 'training',
    system: S.SYSTEM_INVEST,
    async play(game) {
      await game.open(createTalentStudyLay);
      for (const row of [1, 2, 3]) {
        await game.press(`modelNode${row} > seat1`);
        await game.press('tzTalentExpLay');
        // Without the chooser there is nobody to pick for this row, so the two presses below are
        // left out and the next row has its turn.
        if (!reg.ui.tzChooseTalentLay2) continue;
        await game.press('modelNode1');
        await game.press('jinxiuBut');
      }
      await game.press('modelNode1 > lvupBut');
      await game.press('levelPanel > shengjiBut');
    },
  },
  {
    name: 'cooperation',
    system: S.SYSTEM_COOPERATION,
    async play(game) {
      await game.open(goTo(GO.COOPERATION));
      await repeat(
        3,
        () => reg.userMgr.cooperations.some(({ status }) => !status),
        async () => {
          await game.press('partnerBut');
          await game.press('joinBut');
          await game.press('quedingBut');
          await game.back();
        },
      );
      if (await game.press('publishBut')) {
        await game.press('allTog');
        await game.press('发  布');
      }
    },
  },
  {
    name: 'stages',
    system: S.SYSTEM_MISSION,
    async play(game) {
      const { arith, userMgr } = reg;
      // Keeps a reserve: with a stage cost of 1,000 he goes on only while he has more than 3,000
      // gold.
      const isCheap = () => arith.isBig(userMgr.gold, arith.mul(userMgr.getCurMissionCostValue(), 3));
      await repeat(4, isCheap, async () => {
        await game.home();
        await game.open(goTo(GO.MISSION));
        // Tries the places in turn and stops at the first that opens the battle screen.
        for (let place = 1; place <= 6 && !reg.ui.missionBattleLay; place++) await game.press(`mission${place}`);
        // Up to five fights for each visit, so 20 at most over the four rounds. It ends early when
        // the battle screen is gone or the gold runs low.
        await repeat(
          5,
          () => reg.ui.missionBattleLay && isCheap(),
          async () => {
            await game.until('pkBut');
            await game.press('pkBut');
            // A question may come up before the fight; it is answered first, since the result is
            // awaited next.
            if (game.sees('dialogLay')) await game.press('rightBut');
            await game.until('commonBattleResultLay');
            await game.press('commonBattleResultLay');
            await game.press('quedingBut');
          },
        );
      });
    },
  },
];
