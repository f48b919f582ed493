import { reg } from '../../../core/registry';
import type { TalentEntry } from '../../../player/talents';

/** How often somebody can still go, and what it costs to send him all the same. */
export interface Fitness {
  /** For his card in the roster. */
  text: string;
  isFit: boolean;
  /** For his seat. */
  times?: string;
  diamonds?: number;
}

/** What each kind of battle asks of those who go. */
export interface Lineup {
  maxSelect: number;
  /** The ability that they need together. */
  least?: number;
  /** Who goes at first; the editor works on this very list. */
  chosen: number[];
  /** The order of the roster. */
  ordered(talents: TalentEntry[]): TalentEntry[];
  fitness(talent: TalentEntry): Fitness;
  /** Says why, when somebody may not go. */
  allows?(talent: TalentEntry): boolean;
  /** Diamonds for those who are tired. */
  price?(chosen: number[]): number;
  /** It takes a card to name one's rival. */
  takesCard?: boolean;
  /** Somebody who works elsewhere, and can't be called back from here. */
  isPosted?(talent: TalentEntry): boolean;
  /** It is fought with aptitude and level alone: neither abilities nor battle skills count. */
  isByPower?: boolean;
  /** Places that are still closed stand beside the open ones, each with what opens it. */
  closed?: string[];
  /** Sends them, unless something speaks against it. `close` shuts the editor. */
  send(chosen: number[], close: () => void): void;
}

export function refuse(text: string): false {
  reg.commonUi.createShowTipInfo(text);
  return false;
}

export const times = (count: number, isFit = count > 0): Fitness => ({
  text: `剩余次数:${count}次`,
  times: `${count}次`,
  isFit,
});

/** Whoever has nothing left goes for diamonds. */
export const timesOrPrice = (count: number, diamonds: number): Fitness =>
  count > 0 || !diamonds
    ? { text: `${count}次`, times: `${count}次`, isFit: true }
    : { text: '', isFit: false, diamonds };

/** Asks before diamonds are spent on those who are tired. */
export function payForTired(diamonds: number, go: () => void, who = '人才'): void {
  if (diamonds <= 0) {
    go();
    return;
  }
  const { commonUi, goods, userMgr } = reg;
  if (!userMgr.isEnoughItemNum({ itemType: goods.PRIZE_DIAMOND_ID, num: diamonds, isGoTo: true })) return;
  commonUi.createDialogInfo({
    title: '次数不足',
    content: `你出站的阵容中有${who}次数不足,是否花费${diamonds}钻石购买次数,并继续出战`,
    rightFun: go,
    leftFun: () => {},
  });
}
