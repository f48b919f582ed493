import { contest } from '../../../src/battle/seats/station';
import { systemGoToId as GO, systemOpenId as S } from '../../../src/core/enums/home';
import { reg } from '../../../src/core/registry';
import { OWN_SQUARE } from '../../../src/player/seats';
import type { Game } from '../Game';
import { goTo, type Habit, repeat } from './habit';

/** Whoever comes first in the choice of a team goes. */
export async function sendTeam(game: Game, size = 6): Promise<void> {
  // A press on somebody who sits there from the last time would send him away.
  if (game.sees('emptySpr')) await game.press('xiazhenBut');
  for (let place = 1; place <= size && game.sees('emptySpr'); place++) await game.press(`modelNode${place}`);
  await game.press('chuzhanBut');
}

/** Until the fight is over and its result has been read. */
async function watch(game: Game): Promise<void> {
  await game.press('jiasuBut');
  await game.until('commonBattleResultLay');
  await game.press('commonBattleResultLay');
}

/** One for beginners. */
const HOUSE = 1120;

/** From his own seats to somebody else's; his best ones may sit there, and are called back. */
async function moveOn(game: Game): Promise<void> {
  if (await game.press('withdrawBut')) await game.press('rightBut');
  await game.back();
  await game.open(() => reg.commonUi.createRichStationLay(HOUSE));
  const taken = reg.ui.richStationLay!['richList'] ?? [];
  const rival = taken.find(({ userId }) => userId !== reg.userMgr.playerId);
  // Where nobody else sits he takes the next free chair.
  const isFree = (place: number) => !taken.some(({ pos }) => pos === place);
  const free = Array.from({ length: taken.length + 1 }, (_, index) => index + 1).find(isFree)!;
  await game.open(() => contest(HOUSE, rival?.pos ?? free, rival));
  await sendTeam(game);
  // He may be too weak yet.
  if (!reg.ui.consortiumEditBALay) await watch(game);
}

/** What the player fights for with others. */
export const battles: Habit[] = [
  {
    name: 'business war',
    system: S.SYSTEM_CONSORTIUM,
    async play(game) {
      await game.open(goTo(GO.CONSORTIUM));
      if (!reg.userMgr.hasConsortiumFightTimes()) return;
      // His own parade may pass over it.
      await game.press('skipBut');
      if (await game.press('kaizhanBut')) await sendTeam(game);
      // He waits until they have rested.
      if (game.sees('0次')) return;
      await game.until('guwuBut');
      await game.press('guwuBut');
      if (game.sees('itemNotEnoughPropLay')) await game.back();
      await game.press('chuzhanBut');
      await watch(game);
    },
  },
  {
    name: 'trials',
    system: S.SYSTEM_CONSORTIUM_BOSS,
    async play(game) {
      await game.open(goTo(GO.CONSORTIUM_BOSS));
      if (await game.press('tiaozhanBut')) {
        await game.press('jiasuBut');
        await game.until('jixuBut');
        await game.press('jixuBut');
      }
      await game.press('shoushaBut');
      await game.press('lingquBut');
    },
  },
  {
    name: 'seats',
    system: S.SYSTEM_RICH,
    async play(game) {
      const { curMaskerTask: task, richMyStationRanks: own } = reg.userMgr;
      await game.open(goTo(GO.TALENT_BATTLE));
      await game.press('reportBut');
      await game.back();
      await game.press('paizhuBut');
      await game.press('一键领取');
      if (!own?.length || task?.static?.goToScene === GO.TALENT_BATTLE) await moveOn(game);
      if (reg.userMgr.getSelfRealRichList().length) return;
      await game.home();
      await game.open(() => contest(OWN_SQUARE, 1));
      await sendTeam(game);
    },
  },
  {
    name: 'trade war',
    system: S.SYSTEM_TRADE_WAR,
    async play(game) {
      await game.open(goTo(GO.TRADE_WAR));
      const section = reg.userMgr.tradeWarModel?.timeSection;
      if (!section || !(await game.press(`gate${section}`))) return;
      await repeat(
        3,
        () => reg.ui.tradeWarBattleLay,
        async () => {
          await game.pass(4);
          await game.press('fightBut');
          await game.pass(4);
          await game.press('commonBattleResultLay');
        },
      );
    },
  },
  {
    name: 'forum',
    system: S.SYSTEM_TOP_FORUM,
    async play(game) {
      await game.press('huiyizhongxin');
      // What the last one has brought, and what can be learned with it.
      await game.press('okBtn');
      await game.press('skillBut');
      await game.press('upBtn');
      await game.back();
      if (Number(reg.userMgr.getItemNumByType(reg.db.CREATE_FORUM_COST_ITEM))) {
        await game.press('创建论坛');
        await game.press('创建');
      } else {
        const tables = reg.userMgr.getForumCount();
        for (let table = 1; table <= tables; table++) {
          await game.press(`modelNode${table}`);
          if (await game.press('sitBut')) return;
          await game.press('guanbiBut');
        }
      }
    },
  },
];
