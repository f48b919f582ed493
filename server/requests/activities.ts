/*
 * Answers claims for prizes and keeps each session's progress up to date. A claim is looked up
 * among the runs of the moment and goes to `payRace` or `payTier`; both refuse through `demand`,
 * note the prize in the player's `taken` record and hand it out with `earn`. `tick` counts on in
 * between, and tells the client the whole list only when a run has changed its phase. The order
 * within a claim matters: whatever can be refused is checked before anything is noted or paid.
 */
import { prize } from '../../assets/tables/ids';
import { reg } from '../../src/core/registry';
import { activityKind, CHOOSE_GIFT, isRace } from '../../src/player/activities';
import { winnersOf } from '../boards';
import { FRIDAY, MONDAY, PAID, type Run, rivals, runsAt, THURSDAY, type TimedActivity, WEDNESDAY } from '../calendar';
import type { Feature } from '../feature';
import { countProgress, heldBy, progressOf, shownValue, tellActivities, tellProgress } from '../participation';
import { isThrough } from '../progress';
import { earn } from '../purse';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';
import { endRuns } from '../unclaimed';

/*
 * Plays the calendar (see calendar.ts, where it says how to add to it): tells what runs, and pays prizes. Its own part
 * are the weekly tasks and the recharge days.
 */

const { TASKS, RECHARGE } = activityKind;

/** `tiersFor('招募{0}人', [[100, { diamonds: 50 }]])`: what is asked for, how much of it, and the prize. */
export const tiersFor = (title: string, steps: [target: number, reward: Parameters<typeof prize>[0]][], type = 0) =>
  steps.map(([target, reward]) => ({
    titie: title.replace('{0}', String(target)),
    type,
    param3: String(target),
    reward: prize(reward),
  }));

/**
 * The three runs cover the whole week: Monday to Wednesday, Wednesday to Friday, Friday to Sunday.
 * On the days they share, both count. `after` keeps each one day longer for claims.
 */
const tasks: TimedActivity[] = [
  {
    id: 1,
    activityType: TASKS,
    childType: 1,
    activityName: '招募季',
    description: '招募员工，人手越多奖励越好',
    conditionalText: '累计招募;招募人数',
    unit: '人',
    when: { day: MONDAY, days: 3, after: 1 },
    // A total over the player's whole life; a run counts only what is added to it. With 500 hires
    // before Monday and 560 now, he stands at 60. Who has never hired has no entry yet, hence the
    // 0.
    counts: player => player.deeds.hires ?? 0,
    tiers: tiersFor('累计招募{0}人', [
      [50, { leaflets: 5, diamonds: 20 }],
      [200, { leaflets: 10, purse: 2, diamonds: 30 }],
      [600, { managerCard: 2, purse: 3, diamonds: 50 }],
      [1500, { managerCard: 3, moneyBag: 1, buildingCard: 20, diamonds: 80 }],
    ]),
  },
  {
    id: 2,
    activityType: TASKS,
    childType: 2,
    activityName: '练兵场',
    description: '给人才升级，练得越勤奖励越好',
    conditionalText: '累计升级;升级次数',
    unit: '次',
    when: { day: WEDNESDAY, days: 3, after: 1 },
    counts: player => player.deeds.trainings ?? 0,
    // With nothing left to train he couldn't reach any target, so he is taken to have reached the
    // highest.
    isThrough: player => isThrough(player, 'trainings'),
    tiers: tiersFor('人才升级{0}次', [
      [10, { talentExp: 2000, skillBook: 2 }],
      [40, { skillBook: 5, certificate: 5, diamonds: 30 }],
      [100, { diploma: 3, skillBook: 8, diamonds: 50 }],
      [250, { doctorate: 1, exchangeCard: 5, diamonds: 80 }],
    ]),
  },
  {
    id: 3,
    activityType: TASKS,
    childType: 3,
    activityName: '扩建潮',
    description: '升级建筑，街面越气派奖励越好',
    conditionalText: '累计升级;升级次数',
    unit: '次',
    when: { day: FRIDAY, days: 3, after: 1 },
    counts: player => player.deeds.upgrades ?? 0,
    // As with the training: fully built streets count as all 25 upgrades.
    isThrough: player => isThrough(player, 'upgrades'),
    tiers: tiersFor('建筑升级{0}次', [
      [3, { buildingCard: 10, diamonds: 20 }],
      [10, { buildingCard: 20, leaflets: 10, diamonds: 30 }],
      [25, { buildingCard: 40, managerCard: 2, diamonds: 60 }],
    ]),
  },
];

/**
 * Gifts of the same price exclude each other, while different prices don't: 128 paid gives one
 * gift of 30 and one of 128. The order counts, too, as the first of a price goes to whoever
 * doesn't choose. `CHOICE_PRICES` names each price once, in this order.
 */
const CHOICES = [
  [30, '地产大礼', { buildingCard: 30, leaflets: 10, managerCard: 2, purse: 3, diamonds: 50 }],
  [30, '伯乐大礼', { skillBook: 15, certificate: 20, diploma: 5, aptitudePill: 5, exchangeCard: 5 }],
  [30, '座驾大礼', { strengthenCard: 30, modifyCard: 3, showEnergy: 2, diamonds: 50 }],
  [30, '投资大礼', { investCard: 10, seedCapital: 10, purse: 5, diamonds: 50 }],
  [128, '楼王大礼', { buildingCard: 80, managerCard: 6, moneyBag: 2, diamonds: 150 }],
  [128, '名师大礼', { skillBook: 40, doctorate: 2, diploma: 10, exchangeCard: 15 }],
  [128, '车迷大礼', { strengthenCard: 80, modifyCard: 8, extensionCard: 1, diamonds: 150 }],
  [128, '巨头大礼', { investCard: 25, seedCapital: 25, moneyBag: 2, diamonds: 150 }],
] as const;
/** Their screen shows four gifts at a time, and no prices. */
const CHOICE_PRICES = [...new Set(CHOICES.map(([target]) => `${target}元`))].join('、');

const recharges: TimedActivity[] = [
  {
    id: 11,
    activityType: RECHARGE,
    childType: CHOOSE_GIFT,
    activityName: '自选豪礼',
    description: `累计充值满${CHOICE_PRICES}，各选一份大礼`,
    conditionalText: '累计充值;充值金额',
    unit: '元',
    when: { day: THURSDAY, days: 4, after: 1 },
    // The same total as for the packs below, so a payment on Thursday or Friday counts in both
    // runs.
    counts: player => player.rechargeValue,
    tiers: CHOICES.map(([target, titie, reward]) => ({
      titie,
      type: PAID,
      param3: String(target),
      reward: prize(reward),
    })),
  },
  {
    id: 12,
    activityType: RECHARGE,
    childType: 2,
    activityName: '累计充值',
    description: '活动期间累计充值，档档有礼',
    conditionalText: '累计充值;充值金额',
    unit: '元',
    when: { day: MONDAY, days: 5, after: 1 },
    // Unlike the gifts above, these tiers add up: 100 paid gives the prizes for 6, 30 and 98.
    counts: player => player.rechargeValue,
    tiers: tiersFor(
      '累计充值{0}元',
      [
        [6, { diamonds: 60, purse: 2 }],
        [30, { diamonds: 120, buildingCard: 20, exchangeCard: 3 }],
        [98, { diamonds: 300, moneyBag: 1, skillBook: 20, strengthenCard: 20 }],
        [328, { diamonds: 800, moneyBag: 3, doctorate: 2, extensionCard: 1 }],
      ],
      PAID,
    ),
  },
];

/**
 * Pays one tier of a task or recharge run, or refuses.
 */
function payTier(session: Session, run: Run, conditionId: number) {
  const { player, game } = session;
  const { activity } = run;
  // An unknown condition gives -1 and so no tier, which the first `demand` refuses before `rivals`
  // uses the index.
  const index = run.tiers.findIndex(tier => tier.conditionId === conditionId);
  const tier = run.tiers[index];
  demand(tier?.reward && (activity.pays?.(player, game.now()) ?? true), refusals.notNow);
  const { taken } = heldBy(player, run);
  // The rivals include the tier itself, so this also stops a second claim for the same prize. It
  // comes before the check of progress: who took one gift of a price hears that it is taken.
  demand(!rivals(run, index).some(other => other.conditionId in taken), refusals.alreadyTaken);
  // Values are compared as big numbers, and more than the target will do: 190 passes for 50.
  demand(reg.arith.isBigSame(shownValue(session, run), tier.param3), refusals.notDone);
  // That the key is there means paid; its value is the time.
  taken[conditionId] = game.now();
  earn(session, tier.reward);
  return {};
}

/** A race has one prize for each, after its end. */
function payRace(session: Session, run: Run) {
  // Also refuses whoever registered after the end. The condition sent by the client plays no part,
  // as a race has a single prize.
  const { player, game } = session;
  // Until its board is closed, within a second of its end, a union's members could take turns as its president.
  demand(run.activityId in game.commons.finals && player.registerTime < run.endTime, refusals.notNow);
  const { taken } = heldBy(player, run);
  // Any entry at all means that he has had it.
  demand(!Object.keys(taken).length, refusals.alreadyTaken);
  const { prize, isPresident } = winnersOf(game, run)(player);
  demand(prize, refusals.notNow);
  // Noted under the first tier, whatever place he won.
  taken[run.tiers[0]!.conditionId] = game.now();
  earn(session, prize);
  return { isPresidentReward: isPresident };
}

export const activities: Feature = {
  timed: [...tasks, ...recharges],
  // A new player starts with no records; they are kept by `activityId`, so next week's run begins
  // afresh.
  begin: () => ({ timed: {} }),
  greet: tellActivities,
  pulse: endRuns,

  answers: {
    M_ID_ACTIVITY_GET_REWARD(session, { activityId, conditionId }) {
      const run = runsAt(session.game.now()).find(one => one.activityId === activityId);
      demand(run, refusals.eventOver);
      // Set up before paying, so that the client hears of the new state once the claim is through.
      session.afterwards(() => tellProgress(session));
      return isRace(run.activity) ? payRace(session, run) : payTier(session, run, conditionId);
    },
  },

  // Compares the phases at the last tick with those now. If a run ended in between, its progress
  // is first counted as of `since`, because afterwards it would no longer be open to count.
  tick(session, since) {
    if (phasesAt(since) === phasesAt(session.game.now())) {
      tellProgress(session);
      return;
    }
    // What has ended since then counts to its last second.
    countProgress(session.player, runsAt(since), since);
    tellActivities(session);
  },

  /** Only races have one: what somebody has paid is nobody else's business. */
  board(type, game) {
    // No board for a type that isn't a race now held: the result is then `undefined`.
    const run = runsAt(game.now()).find(({ activity, activityId }) => activityId === type && isRace(activity));
    return run && (person => progressOf(game, person, run));
  },
};

/** Differs before and after anything is announced, begins, ends or goes. */
const phasesAt = (now: number) =>
  runsAt(now)
    .map(({ activityId, beginTime, endTime }) => activityId + (now < beginTime ? 'a' : now < endTime ? 'b' : 'c'))
    .join();
