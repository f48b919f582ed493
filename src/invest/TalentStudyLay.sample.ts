import { HOUR } from '../core/CommonTime';
import { reg } from '../core/registry';
import type { Node } from '../engine';
import { bindUnder } from '../ui/bind';
import { SiteLevelPanel } from './SiteLevelPanel';

type Kind = 'done' | 'busy' | 'free' | 'spent';

const SITES: [investmentId: number, lv: number, seats: Kind[]][] = [
  [7, 5, ['done', 'done', 'busy']],
  [8, 1, ['busy']],
  [9, 4, ['free', 'free']],
  [11, 3, ['busy', 'spent', 'busy', 'busy']],
];

const sites = (): void => {
  const { talentList } = reg.userMgr;
  const people = Object.keys(talentList).map(Number);
  const now = reg.time.getServerTime();
  reg.userMgr.talentLearns = Object.fromEntries(
    SITES.map(([investmentId, lv, seats]) => {
      const holes = seats.map((kind, holeNumber) => ({
        holeNumber,
        talentId: kind === 'done' || kind === 'busy' ? people.shift()! : 0,
        learnTime: kind === 'done' ? 0 : now - HOUR * 0.8,
        learnTimes: kind === 'spent' ? 5 : 2,
      }));
      return [investmentId, { investmentId, lv, totalHole: holes.length, holes }];
    }),
  );
};

export default sites;

export const none = (): void => {
  reg.userMgr.talentLearns = {};
};

const grow = (lv: number) => (node: Node) => {
  sites();
  reg.userMgr.talentLearns[7]!.lv = lv;
  setTimeout(() => bindUnder(node, 'levelPanel', SiteLevelPanel).open(7));
};

export const level = grow(3);
export const topLevel = grow(12);
