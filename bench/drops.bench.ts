import { setTimeout as sleep } from 'node:timers/promises';
import { register } from '../server/accounts';
import { establish } from '../server/people/established';
import type { Player } from '../server/player';
import { handlers } from '../server/requests';
import { serve } from '../server/serve';
import { StaffOrders } from '../src/business/StaffOrders';
import { reg } from '../src/core/registry';
import { isDone } from '../src/core/reply';
import { GoldTaps } from '../src/home/town/GoldTaps';
import { businessHandlers } from '../src/net/ResvMsgBusiness';
import { playerHandlers } from '../src/net/ResvMsgPlayer';
import type { buildingTemp } from '../src/net/records';
import { UserMgr } from '../src/player/UserMgr';
import { bindClient, logIn } from '../tests/client';
import { interruptedStarts, restartsInDevelopment } from './restarts';
import { atMost } from './results';

const CUTS = 300;
const LAST_LOOKS = 100;
const PANCAKES = 200100;
const TAPS = 'M_ID_RECEV_GOLD';
const HIRES = 'M_ID_RECRUIT_STAFF';
const LEVELS = 'M_ID_UPDATE_BUILD';

/** What became of the taps, or the hires, or the upgrades. */
class Ledger {
  made = 0;
  sent = 0;
  answered = 0;
  booked = 0;
}

const random = (below: number) => Math.floor(Math.random() * below);

type Ledgers = Record<typeof TAPS | typeof HIRES | typeof LEVELS, Ledger>;

/**
 * Cuts the line at random while somebody taps, hires and upgrades, then compares what both sides know. Afterwards it stops
 * whole servers.
 */
export default async function drops() {
  const ledgers: Ledgers = { [TAPS]: new Ledger(), [HIRES]: new Ledger(), [LEVELS]: new Ledger() };
  const { game, port } = await serve();
  const player = register(game, { userName: 'unlucky', serverId: 1 });
  establish(player, '倒霉掌柜', 3, game.now());
  Object.assign(player, { gold: '9'.repeat(40) });
  const building = player.buildings.find(({ buildingId }) => buildingId === PANCAKES)!;
  building.staffCount = 1000;
  const seen = bindClient();
  reg.userMgr = new UserMgr();
  reg.commonUi.createRankGoldSpeedUpShow = () => {};
  reg.game.clearCacheData = () => reg.userMgr.setDataNull();
  reg.net.resvMsg = { ...playerHandlers, smBuildingList: businessHandlers.smBuildingList };
  watchServer(ledgers, player);
  watchClient(ledgers);

  // A second passes for both sides between two reports, without anybody waiting for it.
  const { now } = Date;
  let leap = 0;
  Date.now = () => now() + leap;

  await logIn(port, player.playerId);
  const taps = new GoldTaps();
  const orders = new StaffOrders(PANCAKES, () => {});
  const act = () => {
    for (let left = random(10); left > 0; left--) {
      taps.addMansionTouchGold();
      ledgers[TAPS].made++;
    }
    if (random(2) && orders.add(1)) ledgers[HIRES].made++;
  };
  const report = () => {
    leap += 1000;
    reg.userMgr.sendUnsent();
  };

  for (let cut = 0; cut < CUTS; cut++) {
    act();
    report();
    act();
    if (!random(10) && upgrade()) ledgers[LEVELS].made++;
    await sleep(random(10));
    const asked = seen.dialogs.length;
    // Before an answer, with one, or between two frames.
    if (random(2)) game.online(player.playerId)?.close();
    else game.faults.plan(random(2) ? TAPS : HIRES, 'drop');
    while (seen.dialogs.length === asked) {
      act();
      report();
      await sleep(1);
    }
    act();
    const back = arrived();
    seen.dialogs.at(-1)!.rightData.fun();
    await back;
  }
  while (taps.addMansionTouchGoldTime || orders.staffNum !== building.staffCount) {
    report();
    await sleep(5);
  }
  // The last answers are still on their way.
  for (let looks = 0; looks < LAST_LOOKS && differences(player, building); looks++) await sleep(10);
  return [...results(ledgers, differences(player, building)), ...(await stops())];
}

async function stops() {
  const forgotten = { 'drops-starts': await interruptedStarts(), 'drops-restarts': await restartsInDevelopment() };
  return Object.entries(forgotten).map(([name, value]) => atMost(0, name, value, 'forgotten'));
}

const upgrade = () =>
  reg.net.sendPbMsg(reg.pb[LEVELS], { buildingId: PANCAKES }, reply => reg.userMgr.updateBuildByMsg(reply));

/** The player's state has come again. */
const arrived = () =>
  new Promise<void>(done => (reg.net.resvMsg = { ...reg.net.resvMsg, smInitDataEnd: () => done() }));

function amountIn(body: object): number {
  const { recevNum, staffCount } = body as { recevNum?: number; staffCount?: number };
  return recevNum ?? staffCount ?? 1;
}

/** Notes what the server books. Taps count only when they were paid. */
function watchServer(ledgers: Ledgers, player: Player): void {
  for (const [name, ledger] of Object.entries(ledgers)) {
    const handle = handlers[name]!;
    handlers[name] = (session, request) => {
      const before = player.gold;
      const answer = handle(session, request);
      const price = amountIn(request) * reg.db.MansionUpdateDB[player.mansionLevel]!.addGoldSpeed;
      const isPaid = name !== TAPS || reg.arith.isBigSame(player.gold, reg.arith.add(before, price));
      if (isPaid) ledger.booked += amountIn(request);
      return answer;
    };
  }
}

/** Notes what the client has sent, and what was answered. */
function watchClient(ledgers: Ledgers): void {
  const sendPbMsg = reg.net.sendPbMsg as (id: number, body: object, done?: (reply: object) => void) => boolean;
  reg.net.sendPbMsg = ((id: number, body: object, done?: (reply: object) => void) => {
    const ledger = Object.entries(ledgers).find(([name]) => reg.pb[name as typeof TAPS] === id)?.[1];
    if (!ledger) return sendPbMsg(id, body, done);
    const amount = amountIn(body);
    const isSent = sendPbMsg(id, body, reply => {
      if (isDone(reply as { ret: number })) ledger.answered += amount;
      done?.(reply);
    });
    if (isSent) ledger.sent += amount;
    return isSent;
  }) as typeof reg.net.sendPbMsg;
}

/** In how much the client is wrong about the player. */
function differences({ gold }: Player, { staffCount, level }: buildingTemp): number {
  const { buildList, gold: shownGold } = reg.userMgr;
  const shown = buildList[PANCAKES];
  return [shown?.staffCount !== staffCount, shown?.level !== level, shownGold !== gold].filter(Boolean).length;
}

function results(ledgers: Ledgers, differences: number) {
  const all = Object.values(ledgers);
  const sum = (amount: (ledger: Ledger) => number) =>
    all.reduce((total, ledger) => total + Math.max(0, amount(ledger)), 0);
  const twice = sum(({ booked, sent }) => booked - sent);
  const missing = sum(({ made, sent }) => made - sent) + sum(({ answered, booked }) => answered - booked);
  return [
    atMost(0, 'drops-twice', twice, 'booked twice'),
    atMost(0, 'drops-missing', missing, 'missing'),
    atMost(0, 'drops-differences', differences, 'differences'),
  ];
}
