/*
 * Raises and employs what the player owns: talents, their skills, cars and managers. Each visit
 * picks its targets from `reg.userMgr`, opens the screen for one of them and presses its buttons.
 * The conditions given to `repeat` are functions that read the player's state again, since a press
 * may change it, and the first argument bounds the rounds. Where a visit handles several targets,
 * it goes home after each, so that the next screen opens from the same place.
 */
import { ids } from '../../../assets/tables/ids';
import { systemGoToId as GO, systemOpenId as S } from '../../../src/core/enums/home';
import { reg } from '../../../src/core/registry';
import { skillsOf } from '../../../src/player/talentFormulas';
import { priceOf } from '../../../tools/tables/company';
import type { Game } from '../Game';
import { goTo, type Habit, repeat } from './habit';

/**
 * Highest level first, and among equal levels the higher `apt`.
 */
const best = () =>
  Object.values(reg.userMgr.talentList).toSorted((a, b) => b.level - a.level || Number(b.apt) - Number(a.apt));

/** The best ones, and whom the main task wants to see at a higher level. */
function pupils(): number[] {
  const { curMaskerTask, talentList } = reg.userMgr;
  // Without a task the key is NaN, which finds nobody, and neither does the id of a talent that
  // the player lacks.
  const asked = talentList[Number(curMaskerTask?.condition1)];
  // The asked one goes first, and the Set drops its second mention: asked 7 with the best 3, 7, 9,
  // 4, 1 gives 7, 3, 9, 4, 1. If it is not among the five, there are six pupils.
  return [...new Set([...(asked ? [asked] : []), ...best().slice(0, 5)].map(({ talentId }) => talentId))];
}

/** Its place in the list; 0 for none. */
function skillToRaise(talentId: number): number {
  const talent = reg.userMgr.talentList[talentId]!;
  // Cut from the front, so that places in `open` are still places in the full list.
  const open = skillsOf(talent).slice(0, reg.userMgr.getTalentOpenSkillNum(talent));
  // `findIndex` gives -1 if no open skill can be raised, which makes 0 and ends the `repeat` that
  // asks. A match at index 2 gives 3, as in `modelNode3`.
  return (
    1 +
    open.findIndex(
      ({ static: { id, isCanUpdate }, lv }) => isCanUpdate && reg.userMgr.getTalentSkillIsCanUpdate(talent, id, lv),
    )
  );
}

/** Talents and what they drive. */
export const roster: Habit[] = [
  {
    name: 'talents',
    system: S.SYSTEM_TALENT,
    async play(game) {
      for (const talentId of pupils()) {
        // Looked up on each call, so that the checks below judge the talent as it is after the
        // last press.
        const talent = () => reg.userMgr.talentList[talentId]!;
        await game.open(() => reg.commonUi.createTalentUpLay(talentId));
        const isAtCap = () => talent().level >= reg.db.TalentUpdateStarDB[talent().star]!.level;
        // The cap is tested first because there the same button begins the three presses further
        // down, which this loop must not start.
        const canGrow = () => !isAtCap() && reg.userMgr.getTalentIsCanUpdateOrTuPo(talent());
        await repeat(20, canGrow, () => game.press('levelCard > shengjiBut'));
        if (isAtCap() && reg.userMgr.getTalentIsCanTuPo(talent())) {
          await game.press('levelCard > shengjiBut');
          await game.press('tupoBut');
          await game.press('quedingBut');
        }
        // The place is worked out again for each press, so the three rounds may go to different
        // skills.
        await repeat(
          3,
          () => skillToRaise(talentId),
          () => game.press(`modelNode${skillToRaise(talentId)} > upBut`),
        );
        await game.home();
      }
    },
  },
  {
    name: 'the market of talents',
    system: S.SYSTEM_TALENT,
    async play(game) {
      await game.open(goTo(GO.TALENT_EXCHANGE));
      const cards = Number(reg.userMgr.getItemNumByType(ids.exchangeCard));
      // The first offer that the player does not own, that has no `priceRMB` and that costs no
      // more than the cards in hand. Nodes count from 1, so row 2 is `modelNode3`.
      const row = reg.ui.talentExchangeLay!['offers'].findIndex(
        ({ good, talent }) => !reg.userMgr.talentList[talent.Id] && !good.priceRMB && priceOf(good.price) <= cards,
      );
      await game.press(`offers > modelNode${row + 1} > anniuBut`);
    },
  },
  {
    name: 'talents in buildings',
    system: S.SYSTEM_TALENT,
    async play(game) {
      const { userMgr } = reg;
      const isWanted = ({ buildingId }: { buildingId: number }) => userMgr.getBuildIsCanEmpoyTalent(buildingId);
      // Filtered before it is cut, so these are three buildings that want somebody, not those
      // among the first three.
      for (const { buildingId } of Object.values(userMgr.buildList).filter(isWanted).slice(0, 3)) {
        await game.open(() => reg.commonUi.createBuildEmpoyTalentLay(buildingId));
        for (let place = 1; place <= 4; place++) await game.press(`modelNode${place}`);
        await game.press('confirmBut');
        await game.home();
      }
    },
  },
  {
    name: 'cars',
    system: S.SYSTEM_VEHICLE,
    async play(game) {
      const { userMgr } = reg;
      // The last three in the order of the list, or all of them if there are fewer.
      for (const { vehicleId } of Object.values(userMgr.vehicleList).slice(-3)) {
        await game.open(() => reg.commonUi.createVehicleLay(vehicleId));
        await game.pressAll('upBut', 5);
        await game.home();
      }
      // Asked only after the upgrades; without an answer nothing is left to equip.
      const driver = userMgr.getFreeVehicleAndIsFreeTalent();
      if (!driver) return;
      await game.open(() => reg.commonUi.createVehicleEqupLay(driver.talentId));
      await game.press('配 备');
    },
  },
  {
    name: 'tuning',
    system: S.SYSTEM_VEHICLE,
    async play(game) {
      // Cars with an empty `list` are passed over, and without any other no screen is opened.
      const car = Object.values(reg.userMgr.vehicleList).find(({ list }) => list.length > 0);
      if (!car) return;
      await game.open(() => reg.commonUi.createVehicleLay(car.vehicleId));
      await game.press('modifyBut');
      await game.press('vehicleModifyLay > modifyBut');
      await game.press('agreeBut');
    },
  },
  {
    name: 'managers',
    system: S.SYSTEM_MANAGER,
    async play(game) {
      await game.open(goTo(GO.STAFF_MANAGER));
      await game.press('modelNode1');
      await game.press('unlockBut');
      await game.press('updateBut');
    },
  },
  {
    name: 'car show',
    system: S.SYSTEM_VEHICLESHOW,
    async play(game) {
      await game.open(() => reg.commonUi.createVehicleShowLay());
      // Both amounts are read before each round, and a `vehicleLucky` of exactly 10 is still
      // enough.
      await repeat(
        5,
        () => Number(reg.userMgr.vehiclePower) > 0 && Number(reg.userMgr.vehicleLucky) >= 10,
        async () => {
          await game.press('提车');
          await game.press('drawBut');
          await closeShow(game);
        },
      );
    },
  },
  {
    name: 'parade',
    system: S.SYSTEM_VEHICLE,
    async play(game) {
      await game.open(() => reg.commonUi.createVehicleListLay());
      await game.press('paradeBut');
      if (game.sees('dialogLay')) await game.press('rightBut');
    },
  },
];

/** What a visit has brought is shown after a while. */
async function closeShow(game: Game): Promise<void> {
  await game.pass(6);
  await game.press('sureBut');
}
