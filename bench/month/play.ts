import { DAY, HOUR, MINUTE } from '../../src/core/CommonTime';
import { reg } from '../../src/core/registry';
import { Game } from './Game';
import { habits } from './habits';

const DAYS = Number(process.env['MONTH_DAYS'] ?? 30);

/** The first day is long; later he comes in the morning, at noon and in the evening. Seconds after the one before. */
const FIRST_DAY = [0, 5, 10, 15, 20, 30, 60].map(minutes => minutes * MINUTE);

export async function playMonth(): Promise<Game> {
  const game = new Game();
  await game.start('2026-03-02 08:00');
  for (let day = 1; day <= DAYS; day++) {
    await game.logIn();
    for (const pause of day === 1 ? FIRST_DAY : [0, 4 * HOUR, 6 * HOUR]) {
      if (pause) await game.leap(pause);
      await sit(game, day);
    }
    game.logOut();
    await game.leap(DAY - (game.now % DAY));
  }
  await game.close();
  return game;
}

async function sit(game: Game, day: number): Promise<void> {
  for (const { name, system, play } of habits) {
    if (system && !reg.userMgr.getSystemIsOpenById(system)) continue;
    game.doing = `day ${day}, ${name}`;
    await play(game);
    await game.home();
    await game.compare();
  }
}
