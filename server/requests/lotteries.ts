import { prize } from '../../assets/tables/ids';
import { FROM_LUCK_POOL, talentId } from '../../assets/tables/joining';
import { noticeType } from '../../src/core/enums/home';
import { reg } from '../../src/core/registry';
import { activityKind, LUCKY_WHEEL } from '../../src/player/activities';
import { FRIDAY, isOn, runsAt, type TimedActivity } from '../calendar';
import { draw, odds } from '../draws';
import type { Answers, Feature } from '../feature';
import { heldBy, tellProgress } from '../participation';
import type { Player } from '../player';
import { earn, held, pay } from '../purse';
import { demand, refusals } from '../refusals';
import { employs } from '../roster';
import { gaps, speaker } from '../talks';

declare module '../player' {
  interface Player {
    /** What the diamond wheel gave back, until the town hears of it. */
    wheelNews: { time: number; rate: string }[];
  }
}

const TEN = 10;
/** Places in the pool: the talent, and cards for another one. */
const [TALENT, TALENT_CARDS] = [4, 10];

const answers: Answers = {
  /** One for a ticket, or for diamonds; ten for diamonds at a better price. */
  M_ID_LUCK_DRAW(session, { drawType }) {
    const { player } = session;
    demand(drawType === 1 || drawType === TEN, refusals.notUsable);
    const [one, ticket, ten] = reg.db.TURN_TABLE_CONSUME.split(';');
    const hasTicket = drawType === 1 && Number(held(player, Number(ticket))) > 0;
    pay(session, hasTicket ? `${ticket}=1` : prize({ diamonds: drawType === 1 ? one : ten }));
    const rewards = drawPrizes(player, drawType);
    earn(session, rewards);
    return { rewards, luckValue: player.luckValue };
  },

  M_ID_LUCKY_WHEEL(session) {
    const { player, game } = session;
    const run = runsAt(game.now()).find(({ activity }) => activity === wheel);
    demand(run && isOn(run, game.now()), refusals.eventOver);
    const progress = heldBy(player, run);
    const price = Number(reg.db.LUCKY_WHEEL_COST.split(';')[Number(progress.value)]);
    demand(price, refusals.usedUpToday);
    pay(session, prize({ diamonds: price }));
    const result = spin();
    const reward = Math.round(price * Number(result));
    earn(session, prize({ diamonds: reward }));
    progress.value = String(Number(progress.value) + 1);
    player.wheelNews.push({ time: game.now() + TURN, rate: result });
    session.afterwards(() => tellProgress(session));
    return { result, reward: String(reward) };
  },
};

/** Each draw brings luck, and when there is enough of it the best prize comes by itself. */
export function drawPrizes(player: Pick<Player, 'luckValue' | 'talents'>, count: number): string {
  const prizes = reg.db.TURN_TABLE_WEIGHT.split(';');
  let hasTalent = employs(player, talentId(FROM_LUCK_POOL));
  const drawn = Array.from({ length: count }, () => {
    const isSure = player.luckValue >= Number(reg.db.TURN_TABLE_FULLSTAR);
    player.luckValue = isSure ? 0 : player.luckValue + 1;
    const left = hasTalent ? odds.luckPool.filter(([place]) => place !== TALENT) : odds.luckPool;
    const place = !isSure ? draw(left) : hasTalent ? TALENT_CARDS : TALENT;
    hasTalent ||= place === TALENT;
    return prizes[place - 1]!;
  });
  return drawn.join(';');
}

/** How much of the stake comes back, as the table writes it. */
export function spin(): string {
  const [{ rate }] = Object.values(reg.db.LuckyWheel) as [{ rate: string }];
  return draw(rate.split(';').map(pair => [pair.split('=')[0]!, Number(pair.split('=')[1])] as const));
}

/** Seconds until the wheel has stopped and shown its field. */
const TURN = 8;

/** It gives back more than it takes, so it is there for a weekend a month. */
const wheel: TimedActivity = {
  id: 101,
  activityType: activityKind.WELFARE,
  childType: LUCKY_WHEEL,
  activityName: '钻石转盘',
  description: '投入钻石，收回更多',
  when: { every: 28, day: FRIDAY, days: 3 },
  tiers: [{ titie: '钻石转盘' }],
};

export const lotteries: Feature = {
  answers,
  timed: [wheel],
  begin: () => ({ wheelNews: [] }),
  tick({ player, game }) {
    const due = player.wheelNews.filter(({ time }) => time <= game.now());
    if (!due.length) return;
    player.wheelNews = player.wheelNews.filter(news => !due.includes(news));
    for (const { rate } of due) {
      const content = gaps(player.playerName, rate);
      game.talk({ ...speaker(player), type: noticeType.LUCKY_WHEEL, content, sendTime: game.now() });
    }
  },
};
