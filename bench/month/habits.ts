/*
 * Each habit here plays one feature: it opens a screen through game.open, presses nodes by name
 * and reads reg.userMgr to decide whether another press makes sense. Because those conditions are
 * read again before every round, the client's own answer to the last press decides the next one.
 * Most loops also carry a count, so a condition that stays true cannot hold up the sitting. Habits
 * that visit several screens go home in between, so that each starts from the same place.
 */
import { systemGoToId as GO, systemOpenId as S, taskStateType } from '../../src/core/enums/home';
import { reg } from '../../src/core/registry';
import type { Game } from './Game';

/**
 * What an eager player does at each sitting, one habit a feature: he opens its screen and presses what there is to press.
 * He knows the rules, so whatever is refused is a fault, of the client that offered it or of the server.
 */
interface Habit {
  name: string;
  /** The system that it takes. */
  system?: number;
  play(game: Game): Promise<unknown>;
}

const { CLAIMABLE } = taskStateType;
/**
 * Gives back a function instead of going there at once, so that game.open receives the step that
 * opens the screen.
 */
const goTo = (id: number) => () => reg.fun.goToLayById(id);

export const habits: Habit[] = [
  {
    name: 'mansion',
    async play(game) {
      for (let tap = 0; tap < 20; tap++) game.touch('mansionTouchLay');
      await game.pass(2);
      await game.open(goTo(GO.MANSION_UPDATE));
      for (let level = 0; level < 5 && reg.userMgr.getMansionIsCanUpdate(); level++) await game.press('shengjiBut');
    },
  },
  {
    name: 'buildings',
    async play(game) {
      const { userMgr } = reg;
      if (userMgr.getBuildIsCanUnLock()) {
        const buildingId = userMgr.getLastCanBuildId();
        // The building does not exist yet, so a made-up record stands in for it: level 1, no
        // staff, no talents. The loop below hands over real records.
        await game.open(() => reg.commonUi.createBuildLay({ buildingId, staffCount: 0, level: 1, talentIds: [] }));
        await game.press('jianzaoBut');
      }
      // Whole-number keys come in ascending order, so these are the six highest building ids: of 1
      // to 9, 4 to 9. The list is taken after the unlocking above.
      for (const building of Object.values(userMgr.buildList).slice(-6)) {
        await game.open(() => reg.commonUi.createBuildLay(building));
        // Stops after 30 touches, when the next hire cannot be paid, or when the screen is not
        // there.
        for (let hire = 0; hire < 30 && reg.ui.buildingLay?.['orders'].isPayable; hire++) game.touch('zhaomuBut');
        await game.pass(1.2);
        // This loop has no count: it ends when the level can rise no further or when the button
        // cannot be pressed.
        while (userMgr.getBuildIsCanUpdateLv(building.buildingId) && (await game.press('shengjiBut'))) {
          await game.press('confirmBut');
        }
        await game.home();
      }
    },
  },
  {
    name: 'main tasks',
    async play(game) {
      // Reads the current task afresh on each call, since a claim may put another in its place.
      // Having no task ends the loop too.
      const isDone = () => reg.userMgr.curMaskerTask && reg.fun.getDailyState(reg.userMgr.curMaskerTask) === CLAIMABLE;
      for (let task = 0; task < 10 && isDone(); task++) {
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
      for (let rise = 0; rise < 5 && canRise(); rise++) {
        await game.open(goTo(GO.IDENTITY));
        await game.press('lingquBut');
        await game.press('anniuBut');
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
      for (const kind of [1, 2, 3, 4]) {
        await game.open(goTo(GO.TASK_ACHIEVEMENT));
        await game.press(`yeqianBut${kind}`);
        await game.pressAll('领取');
        await game.home();
      }
    },
  },
  {
    name: 'talents',
    system: S.SYSTEM_TALENT,
    async play(game) {
      // At most five talents, those with the lowest ids; a list that is not there yet counts as
      // empty.
      for (const { talentId } of Object.values(reg.userMgr.talentList ?? {}).slice(0, 5)) {
        await game.open(() => reg.commonUi.createTalentUpLay(talentId));
        for (let level = 0; level < 10 && canRaise(talentId); level++) await game.press('升级');
        await game.home();
      }
    },
  },
];

/**
 * Looks the talent up by id each time, so the check sees its record as it stands after the last
 * press.
 */
const canRaise = (talentId: number) => {
  const talent = reg.userMgr.talentList?.[talentId];
  return talent && reg.userMgr.getTalentIsCanUpdateOrTuPo(talent);
};

/**
 * Two things are needed: a row for the next identity, which the highest one lacks, and a gold
 * speed measured against the present row. At identity 3, the goldSpeed of row 3 counts, while row
 * 4 only has to exist.
 */
const canRise = () => {
  const { arith, db, userMgr } = reg;
  const { goldSpeed } = db.StatusDB[userMgr.identityId]!;
  return db.StatusDB[userMgr.identityId + 1] && arith.isBigSame(userMgr.getNotAddBeiCardGoldSpeed(), goldSpeed);
};
