import { reg } from '../src/core/registry';
import type { Prize } from '../src/data/rows';
import { FESTIVAL_TASKS, isFestival, isRace, PERSONAL_BOARD, UNION_BOARD } from '../src/player/activities';
import { winnersOf } from './boards';
import { type Run, rivals, runsAt } from './calendar';
import { dayOf } from './day';
import type { GameServer } from './GameServer';
import { sendLetter } from './letters';
import { heldBy, shownValue } from './participation';
import type { Player } from './player';

/** What festivals hold under one name. */
const FESTIVE: Record<number, string> = { [PERSONAL_BOARD]: '个人', [UNION_BOARD]: '商会', [FESTIVAL_TASKS]: '积分' };

/** When an activity goes, whoever has earned a prize and not been there to take it gets it by letter. */
export function endRuns(game: GameServer, since: number): void {
  const now = game.now();
  if (dayOf(since) === dayOf(now)) return;
  const idsAt = (time: number) => new Set(runsAt(time).map(({ activityId }) => activityId));
  const [before, going] = [idsAt(since), idsAt(now)];
  for (const run of runsAt(since)) if (!going.has(run.activityId)) sendRest(game, run);
  for (const { timed } of game.players.all) {
    for (const id of Object.keys(timed).map(Number)) if (!going.has(id)) delete timed[id];
  }
  // A board stays a day longer: whose letter a damaged world has lost still gets the prize of his place.
  const { finals } = game.commons;
  for (const id of Object.keys(finals).map(Number)) if (!going.has(id) && !before.has(id)) delete finals[id];
}

/**
 * Whom a damaged world knows only as he was earlier still has what has ended since. The letter about it is lost, and with
 * it what he had worked for on all those days.
 */
export function sendLostRest(game: GameServer): void {
  for (const player of game.players.all) {
    for (const run of runsAt(player.lastSeen)) {
      const held = player.timed[run.activityId];
      if (!held || run.endShowTime > game.commons.awake.time) continue;
      sendRest(game, run, [player]);
      // It stays there until midnight.
      for (const { conditionId } of run.tiers) held.taken[conditionId] ??= game.now();
    }
  }
}

function sendRest(game: GameServer, run: Run, players = game.players.all): void {
  const { activity } = run;
  const { activityName = '', childType } = activity;
  const kind = isFestival(activity) ? FESTIVE[childType] : '';
  const restOf = isRace(activity) ? placePrizes(game, run) : tierPrizes(game, run);
  for (const player of players) {
    // Whoever came only on the day of the prizes was offered them, too.
    if (player.lastSeen < run.beginTime || player.registerTime >= run.endTime) continue;
    const { prizes, place } = restOf(player);
    sendUnclaimed(game, player, activityName, prizes, kind, place);
  }
}

/** So many kinds of goods have room in a letter, each of them once. */
const ROOM = 10;

export function sendUnclaimed(
  game: GameServer,
  player: Player,
  name: string,
  prizes: Prize,
  kind = '',
  place = '',
): void {
  const content = `亲爱的老板：<br/>“${name}”已经收场，${place}还没领的奖励给您寄来了。`;
  const goods = reg.goods.getSameTypeByReward(prizes)?.split(';') ?? [];
  for (let sent = 0; sent < goods.length; sent += ROOM) {
    sendLetter(game, player, { title: `${name}${kind}奖励`, content, prize: goods.slice(sent, sent + ROOM).join(';') });
  }
}

/** What somebody hasn't taken, and the place that has won it: its board is gone when he reads of it. */
type Rest = (player: Player) => { prizes: string; place?: string };

function placePrizes(game: GameServer, run: Run): Rest {
  const isUnions = run.activity.childType === UNION_BOARD;
  const wonBy = winnersOf(game, run);
  return player => {
    if (Object.keys(heldBy(player, run).taken).length) return { prizes: '' };
    const { prize, rank } = wonBy(player);
    return { prizes: prize, place: rank > 0 ? `${isUnions ? '您的商会' : '您'}名列第${rank}名，` : '' };
  };
}

/** Who hasn't chosen gets the first of the gifts. */
function tierPrizes(game: GameServer, run: Run): Rest {
  return player => {
    if (!(run.activity.pays?.(player, game.now()) ?? true)) return { prizes: '' };
    const { taken } = heldBy(player, run);
    const value = shownValue({ game, player }, run);
    const left = run.tiers.filter((tier, index) => {
      const gifts = rivals(run, index);
      const isTaken = gifts.some(({ conditionId }) => conditionId in taken);
      return tier === gifts[0] && !isTaken && reg.arith.isBigSame(value, tier.param3);
    });
    return { prizes: left.flatMap(({ reward }) => reward || []).join(';') };
  };
}
