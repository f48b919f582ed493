import { parseAddress } from '../../core/address';
import { reg } from '../../core/registry';

const BUILDINGS = [200100, 200200, 200300, 200400, 200500, 200600];
const from = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, index) => first + index);

/** Fills the pockets of somebody who tries the game out. */
const ALL = [
  'coin 100000000',
  'cash 100000000',
  ...BUILDINGS.map(id => `build ${id}`),
  ...BUILDINGS.map(id => `recruit ${id} 1000`),
  ...BUILDINGS.map(id => `blv ${id} 5`),
  'pass 100337',
  'item 300002 1000',
  'item 100006 10000000000000',
  ...[...from(370033, 370037), 370039].map(id => `item ${id} 10000`),
  ...[...from(400025, 400028), ...from(500039, 500058)].map(id => `item ${id}`),
  ...from(370001, 370018).map(id => `item ${id} 1000`),
];

const PRIVATE = /^(localhost$|127\.|10\.|192\.168\.|172\.(1[6-9]|2\d|3[01])\.)/;

/** "@all", where the game is tried out against a backend in the house. Tells whether that was it. */
export function masterCommands(text: string): boolean {
  const { config, net, pb } = reg;
  if (text !== '@all' || !config.isGmRecharge) return false;
  if (!PRIVATE.test(parseAddress(config.baseServerUrl)?.hostname ?? '')) return false;
  const message = pb.M_ID_SEND_WORLD_TALK;
  for (const command of ALL) net.sendPbMsg(message, { content: `@${command}`, type: 0 }, () => {}, message);
  return true;
}
