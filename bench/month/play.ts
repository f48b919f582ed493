import type { Player } from '../../server/player';
import { isDeed } from '../../server/progress';
import { DAY, HOUR, MINUTE } from '../../src/core/CommonTime';
import { reg } from '../../src/core/registry';
import type { Deed, Measure } from '../../src/data/rows';
import { leaveToChild } from './child';
import { Game } from './Game';
import { daily, often } from './habits';

const DAYS = 30;

/** Seconds between his sittings. The first day is long; later he comes in the morning and in the evening. */
const FIRST_DAY = [0, 4, 5, 5, 5, 10, 10, 15, 30, 60, 180].map(minutes => minutes * MINUTE);
const ANY_DAY = [0, 12.5 * HOUR];
/** On one day he loses his connection, on another he is still there when the next one begins. */
const [UNLUCKY, SLEEPLESS] = [3, 5];

export async function playMonth(): Promise<Game> {
  const game = new Game();
  await game.start('2026-03-02 08:00');
  for (let day = 1; day <= DAYS; day++) {
    await game.logIn();
    for (const [sitting, pause] of (day === 1 ? FIRST_DAY : ANY_DAY).entries()) {
      if (pause) await game.leap(pause);
      await sit(game, day, sitting);
    }
    if (day % UNLUCKY === 0) await game.loseLine();
    if (day % SLEEPLESS === 0) {
      await game.leap(untilMorning() - 8 * HOUR);
      await sit(game, day, 0);
    }
    await game.logOut();
    await game.leap(untilMorning());
  }
  game.found.uncounted = uncounted(game.player);
  await leaveToChild(game);
  await game.close();
  return game;
}

/** Their tasks could never be finished. */
function uncounted({ deeds }: Player): string[] {
  const { AchievmentConditionDB, TargetDB, RichBoxDB } = reg.db;
  const asked = [AchievmentConditionDB, TargetDB, RichBoxDB].flatMap(table =>
    Object.values<{ counts: Measure | Deed }>(table).map(({ counts }) => counts),
  );
  return [...new Set(asked)].filter(counts => isDeed(counts) && !deeds[counts]);
}

/** At eight. */
export const untilMorning = () => reg.time.getCurZeroTime() + DAY + 8 * HOUR - reg.time.getServerTime();

/** What a day brings once has its turn once a day, each day at another hour. */
async function sit(game: Game, day: number, sitting: number): Promise<void> {
  const due = daily.filter((_, index) => (index + day + sitting) % ANY_DAY.length === 0);
  for (const { name, system, play } of [...often, ...due]) {
    if (system && !reg.userMgr.getSystemIsOpenById(system)) continue;
    game.doing = `day ${day}, ${name}`;
    await game.guarded(() => play(game));
    await game.home();
    await game.compare();
  }
}
