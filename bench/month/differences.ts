import { bookGold } from '../../server/earnings';
import type { Player } from '../../server/player';
import { reg } from '../../src/core/registry';
import { income } from '../../src/home/town/GoldTaps';

const BALANCES = [
  'goldSpeed',
  'diamond',
  'finance',
  'talentExp',
  'consortiumCurrency',
  'businessCoin',
  'curScore',
  'boxIntegral',
] as const;

/** Rest is counted by each side when it is needed. */
const RESTS = ['consortiumFightTimes', 'coolStartTime'];

type Records = Record<string, object>;

/** Where the client believes that the player has something else than the server. */
export function* differences(player: Player, now: number): Generator<string> {
  const { userMgr } = reg;
  bookGold(player, now);
  // What was on its way while a second began is a second late, until the next word of the server.
  if (![0, 1, -1].some(late => goldAt(now + late) === player.gold)) yield* between('gold', goldAt(now), player.gold);
  for (const field of BALANCES) yield* between(field, userMgr[field], player[field]);
  const goods = player.items.map(({ itemType, num }) => [itemType, num] as const);
  for (const [type, num] of goods) yield* between(`goods ${type}`, userMgr.getItemNumByType(type), num);
  yield* between('kinds of goods', Object.keys(userMgr.backPackDatas).length, goods.length);
  yield* among('talent', userMgr.talentList, player.talents, 'talentId');
  yield* among('car', userMgr.vehicleList, player.vehicles, 'vehicleId');
  yield* among('building', userMgr.buildList, player.buildings, 'buildingId');
  yield* between('friends', idsOf(userMgr.myFriends), idsOf(player.friends.map(playerId => ({ playerId }))));
}

const idsOf = (people: readonly { playerId: number }[]) => people.map(({ playerId }) => playerId).sort();

/** The client's gold, with what comes in until then. */
function goldAt(time: number): string {
  const { arith, userMgr } = reg;
  return arith.add(userMgr.gold, arith.mul(income(), time - userMgr.goldSyncTime));
}

function* between(what: string, client: unknown, server: unknown): Generator<string> {
  const [mine, theirs] = [client, server].map(value =>
    typeof value === 'object' ? JSON.stringify(value) : `${value}`,
  );
  if (mine !== theirs) yield `${what}: client ${mine}, server ${theirs}`;
}

/** The player state keeps more of a record than travels, so only what the server has is compared. */
function* among<K extends string>(
  what: string,
  client: Records,
  server: readonly (object & Record<K, number>)[],
  key: K,
): Generator<string> {
  yield* between(`number of ${what}s`, Object.keys(client).length, server.length);
  for (const record of server) {
    const own = client[record[key]];
    if (!own) continue;
    for (const [field, value] of Object.entries(record)) {
      if (value !== null && !RESTS.includes(field))
        yield* between(`${what} ${record[key]} ${field}`, Reflect.get(own, field), value);
    }
  }
}
