/*
 * Runs the town itself: taps the mansion, hires staff where it pays back soonest, and collects
 * what tasks, identity, events and college have to give. Buildings are chosen by `offers`, which
 * ranks vacancies by payback, and `canRise` decides whether the identity can go up. Loops over
 * changing state test it again before each round and have a fixed upper limit, so a press without
 * effect cannot keep a visit going for ever.
 */
import { ids } from '../../../assets/tables/ids';
import { systemGoToId as GO, systemOpenId as S, taskStateType } from '../../../src/core/enums/home';
import { reg } from '../../../src/core/registry';
import { collegeTicket } from '../../../src/player/college';
import { createMansionUpdateLay } from '../../../src/ui/openers/business';
import { createCollegeLay } from '../../../src/ui/openers/talents';
import { vacancies } from '../../../tools/tables/habits';
import type { Game } from '../Game';
import { goTo, type Habit, repeat } from './habit';

const { CLAIMABLE } = taskStateType;

export const town: Habit[] = [
  {
    name: 'mansion',
    async play(game) {
      // `touch` is not awaited, so all twenty taps are made before the `pass` below lets time go
      // on.
      for (let tap = 0; tap < 20; tap++) game.touch('mansionTouchLay');
      await game.pass(2);
      await game.open(createMansionUpdateLay);
      for (let level = 0; level < 5 && reg.userMgr.getMansionIsCanUpdate(); level++) await game.press('shengjiBut');
    },
  },
  {
    name: 'buildings',
    async play(game) {
      const { userMgr } = reg;
      if (userMgr.getBuildIsCanUnLock()) {
        const buildingId = userMgr.getLastCanBuildId();
        await game.open(() => reg.commonUi.createBuildLay({ buildingId, staffCount: 0, level: 1, talentIds: [] }));
        await game.press('jianzaoBut');
      }
      for (let visit = 0; visit < 5; visit++) {
        // Ranked again on each visit, because the hires of the last one may have changed the
        // order.
        const [best, next] = offers(game);
        // This ends the whole habit: a cheaper building further down the ranking is not tried in
        // place of the best one.
        if (!best || reg.arith.isBig(best.price, userMgr.gold)) return;
        await game.open(() => reg.commonUi.createBuildLay(userMgr.buildList[best.building.buildingId]));
        if (!game.sees('tenCoverBut') && !userMgr.buildIsMultiZhao) await game.press('selectLianTog');
        const orders = reg.ui.buildingLay!['orders'];
        // Hiring goes on a little past the point where the next building would pay back as soon.
        // With a gain of 5 and a `next.payback` of 100, the price may rise to just under 5 * 100 *
        // 1.2 = 600. Without a second offer only `isPayable` counts.
        const isWorthIt = () =>
          orders.isPayable && (!next || Number(orders.zhaoMuGold) < best.gain * next.payback * 1.2);
        for (let hire = 0; hire < 90 && isWorthIt(); hire++) game.touch('zhaomuBut');
        // The touches above take no time of their own, so some has to pass before the level is
        // looked at.
        await game.pass(1.2);
        await repeat(
          5,
          () => userMgr.getBuildIsCanUpdateLv(best.building.buildingId),
          async () => {
            await game.press('shengjiBut');
            await game.press('confirmBut');
          },
        );
        await game.home();
      }
    },
  },
  {
    name: 'main tasks',
    async play(game) {
      // Asks about the current task each time, so that one finished task after another can be
      // claimed. Having no task counts as not done.
      const isDone = () => reg.userMgr.curMaskerTask && reg.fun.getDailyState(reg.userMgr.curMaskerTask) === CLAIMABLE;
      for (let task = 0; task < 10 && isDone(); task++) {
        // Here the screen is opened by a tap on a node of the town.
        await game.open(() => game.touch('achievmentbackBut'));
        await game.press('领取');
        await game.home();
      }
    },
  },
  {
    name: 'identity',
    async play(game) {
      await game.open(goTo(GO.IDENTITY));
      await game.press('lingquBut');
      // Each round ends at home, so the screen has to be opened again.
      for (let rise = 0; rise < 5 && canRise(); rise++) {
        await game.open(goTo(GO.IDENTITY));
        await game.press('lingquBut');
        await game.press('anniuBut');
        await game.home();
      }
    },
  },
  {
    name: 'events',
    async play(game) {
      // Hidden marks are left out. The loop takes its names from a single call, so marks that
      // appear while it runs wait for another visit.
      const marks = () => reg.ui.main!.topics.buildEventList.node.children.filter(spot => spot.activeInTree);
      for (const { name } of marks().slice(0, 3)) {
        await game.press(`buildEventList > ${name}`);
        await game.press('answer1');
        await game.press('getBut');
        await game.press('sureBut');
        await game.home();
      }
    },
  },
  {
    name: 'tasks of the day',
    system: S.SYSTEM_DAILY,
    async play(game) {
      await game.open(goTo(GO.TASK_DAILY));
      await game.pressAll('领取');
      for (const chest of ['baoxiang1', 'baoxiang2', 'baoxiang3']) await game.press(chest);
      await game.home();
      await game.open(goTo(GO.TASK_ACHIEVEMENT));
      for (const kind of [1, 2, 3, 4]) {
        await game.press(`yeqianBut${kind}`);
        await game.pressAll('领取');
      }
    },
  },
  {
    name: 'college',
    system: S.SYSTEM_COLLEGE,
    async play(game) {
      await game.open(createCollegeLay);
      if (await game.press('领取奖励')) {
        await game.press('lingquBut');
        await game.back();
      }
      const { userMgr } = reg;
      const hasTicket = (level: number) => Number(userMgr.getItemNumByType(collegeTicket(level))) > 0;
      // `row` is tested first because a class may lack one, and `row.level` would then throw. The
      // ticket has to be for the level of that class.
      const lesson = userMgr.classList.find(
        ({ static: row, isSignUped }) => row && !isSignUped && hasTicket(row.level),
      );
      if (!lesson) {
        // For next time.
        if (Number(userMgr.diamond) < 500) return;
        await game.open(goTo(GO.ITEM_BUY, ids.lowTicket));
        await game.press('anniuBut');
        return;
      }
      await game.open(() => reg.commonUi.createCollegeStationLay(lesson.classid));
      // The two presses below need what this one opens, so the visit ends if it fails.
      if (!(await game.press('kongSpr'))) return;
      await game.press('modelNode1');
      await game.press('出 战');
    },
  },
];

/**
 * Used further up, which works because `play` is called only after this module has been evaluated.
 */
const canRise = () => {
  const { arith, db, userMgr } = reg;
  const { goldSpeed } = db.StatusDB[userMgr.identityId]!;
  // The last identity has no row after it, so the answer is undefined and the climb ends. At
  // identity 4, row 5 has to exist, but the speed to reach is the one in row 4.
  return db.StatusDB[userMgr.identityId + 1] && arith.isBigSame(userMgr.getNotAddBeiCardGoldSpeed(), goldSpeed);
};

/** Where a hand more pays for itself soonest. */
const offers = ({ player }: Game) => vacancies({ player, user: reg.userMgr }).sort((a, b) => a.payback - b.payback);
