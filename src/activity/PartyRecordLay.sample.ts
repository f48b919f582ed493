import { DAY } from '../core/CommonTime';
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { bindUnder } from '../ui/bind';
import { Tabs } from '../ui/widgets/Tabs';
import { banquets, seats } from './banquet.sample';

/** The server remembers them. */
function remember(): void {
  const records = banquets().map((mainParty, index) => {
    const endTs = mainParty.endTs - (2 * index + 1) * DAY;
    const [{ talentId, score, attr }] = seats(index + 1).slice(-1) as [ReturnType<typeof seats>[0]];
    return { endTs, list: seats(6 - 2 * index), mainParty: { ...mainParty, endTs }, talentId, score, attr };
  });
  const answer = (...[, , show]: unknown[]) => {
    setTimeout(() => (show as ((reply: object) => void) | undefined)?.({ records }));
    return true;
  };
  Object.assign(reg.net, { sendPbMsg: answer });
}

export default remember;

export const joined = (node: Node): void => {
  remember();
  bindUnder(node, 'tabs', Tabs).chosen = 1;
};

export const none = (): void => {};
