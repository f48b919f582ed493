import { DAY, HOUR } from '../../src/core/CommonTime';
import { reg } from '../../src/core/registry';
import type { Target } from '../../src/data/rows';
import type { TargetTemp } from '../../src/net/records';
import type { Feature } from '../feature';
import type { GameServer } from '../GameServer';
import type { Player } from '../player';
import { measureOf } from '../progress';
import { earn } from '../purse';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';
import { sendUnclaimed } from '../unclaimed';

/** Studying abroad: one aim after the other, once in a player's life. */

/** The aims in an order in which none holds up the next ones, each with the hours in which it pays extra. */
const STEPS = [
  [1, 24],
  [3, 24],
  [6, 24],
  [4, 24],
  [2, 48],
  [5, 48],
  [7, 48],
  [8, 96],
] as const;

/** Who earns so much a second sets out, and has so many days. */
const [SETS_OUT_AT, DAYS] = [100_000, 10];

declare module '../player' {
  interface Player {
    /** Null until he sets out. At the end its `step` is that after the last one. */
    journey: { step: number; value: string; targetEndTs: number; systemEndTs: number } | null;
  }
}

const NOWHERE: TargetTemp = { id: 0, value: '0', targetEndTs: 0, systemEndTs: 0 };

function targetOf({ journey }: Player): TargetTemp {
  const [id = 0] = STEPS[journey?.step ?? STEPS.length] ?? [];
  if (!journey) return NOWHERE;
  const { value, targetEndTs, systemEndTs } = journey;
  return { id, value, targetEndTs, systemEndTs };
}

function measured(player: Player, step: number): string {
  const row = reg.db.TargetDB[STEPS[step]?.[0] ?? 0];
  return row ? String(measureOf(player, row.counts)) : '0';
}

/** How far he is by now. What he has reached waits to be claimed. */
function progressOf(player: Player, { step, value }: NonNullable<Player['journey']>): string {
  const target = reg.db.TargetDB[STEPS[step]?.[0] ?? 0]?.param1;
  return target && reg.arith.isBigSame(value, target) ? value : measured(player, step);
}

/** No aim pays extra for longer than he is abroad. */
function begin({ player, game }: Session, step: number, systemEndTs: number): void {
  const hours = STEPS[step]?.[1] ?? 0;
  const targetEndTs = Math.min(game.now() + hours * HOUR, systemEndTs);
  player.journey = { step, value: measured(player, step), targetEndTs, systemEndTs };
}

const prizeOf = ({ reward, extraReward }: Target, isQuick: boolean) => (isQuick ? `${reward};${extraReward}` : reward);

/** His time abroad is over: what he had reached by then and didn't take comes by letter. */
function comeHome(game: GameServer, player: Player, journey: NonNullable<Player['journey']>): void {
  const aims = STEPS.slice(journey.step).map(([id]) => reg.db.TargetDB[id]!);
  const isReached = ({ counts, param1 }: Target, index: number) =>
    reg.arith.isBigSame(index ? measureOf(player, counts) : progressOf(player, journey), param1);
  const next = aims.findIndex((aim, index) => !isReached(aim, index));
  const reached = aims.slice(0, next < 0 ? aims.length : next);
  // Only the first of them had begun to pay extra.
  const isQuick = journey.systemEndTs <= journey.targetEndTs;
  journey.step = STEPS.length;
  sendUnclaimed(game, player, '留学', reached.map((aim, index) => prizeOf(aim, isQuick && !index)).join(';'));
}

const tell = (session: Session) => session.push('M_ID_ABROAD_GETINFO', { target: targetOf(session.player) });

export const journey: Feature = {
  begin: () => ({ journey: null }),

  greet(session) {
    if (session.player.journey) tell(session);
  },

  answers: {
    M_ID_ABROAD_GETINFO: ({ player }) => ({ target: targetOf(player) }),

    M_ID_ABROAD_REWARD(session, { id }) {
      const { player, game } = session;
      const { journey } = player;
      const row = reg.db.TargetDB[id];
      demand(journey && row && game.now() <= journey.systemEndTs, refusals.eventOver);
      demand(id === targetOf(player).id, refusals.alreadyTaken);
      demand(reg.arith.isBigSame(progressOf(player, journey), row.param1), refusals.notDone);
      const isQuick = game.now() < journey.targetEndTs;
      earn(session, prizeOf(row, isQuick));
      begin(session, journey.step + 1, journey.systemEndTs);
      return { nextTarget: targetOf(player), isRewardExtraReward: isQuick };
    },
  },

  pulse(game, since) {
    for (const player of game.players.all) {
      const { journey } = player;
      if (journey && since <= journey.systemEndTs && journey.systemEndTs < game.now()) comeHome(game, player, journey);
    }
  },

  tick(session) {
    const { player, game } = session;
    const { journey } = player;
    if (!journey) {
      if (!reg.arith.isBigSame(player.goldSpeed, SETS_OUT_AT)) return;
      begin(session, 0, game.now() + DAYS * DAY);
      tell(session);
      return;
    }
    const value = progressOf(player, journey);
    if (value === journey.value || game.now() > journey.systemEndTs) return;
    journey.value = value;
    session.push('M_ID_ABROAD_SYNC', { target: targetOf(player) });
  },
};
