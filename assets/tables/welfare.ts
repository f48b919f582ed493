import type { SignInBox, Table, LuckyWheel as Wheel } from '../../src/data/rows';
import { prize } from './ids';
import { FROM_SIGN_IN, talent, VEHICLES_FROM_SIGN_IN } from './joining';
import { numbered } from './table';

const [twentieth, twentyFifth] = VEHICLES_FROM_SIGN_IN;

/** One box every five days. The third of each fifteen is the one to wait for: no gold brings it any sooner. */
const BOXES = [
  prize({ buildingCard: 20, diamonds: 50 }),
  prize({ exchangeCard: 10, diamonds: 80 }),
  `${talent(FROM_SIGN_IN[0]!)};${prize({ diamonds: 100 })}`,
  prize({ [twentieth!]: 1, strengthenCard: 50, diamonds: 100 }),
  prize({ [twentyFifth!]: 1, moneyBag: 2, diamonds: 120 }),
  `${talent(FROM_SIGN_IN[1]!)};${prize({ diamonds: 200 })}`,
];
/** What comes round every fifteen days after the first month. */
const LATER = [
  prize({ strengthenCard: 50, diamonds: 100 }),
  prize({ moneyBag: 2, diamonds: 120 }),
  prize({ exchangeCard: 30, diamonds: 200 }),
];
const DAYS = 5;
/** Three years of them. */
const COUNT = 219;

export const SignInBoxsDB: Table<SignInBox> = numbered(
  Array.from({ length: COUNT }, (_, index) => {
    const special = index % 3 === 2;
    return {
      cumulativeDays: (index + 1) * DAYS,
      prize: BOXES[index] ?? LATER[index % LATER.length]!,
      icon: special ? 'register_icon_05' : `register_icon_0${2 + (index % 3)}`,
      isSpecialBox: special ? 1 : 0,
    };
  }),
);

/** How much of the stake comes back, and how often. */
export const LuckyWheel: Table<Wheel> = numbered([{ rate: '1.1=30;1.2=25;1.3=20;1.5=15;1.7=7;2.0=3' }]);
