import type { SignInBox, Table, LuckyWheel as Wheel } from '../../src/data/rows';
import { prize } from './ids';
import { FROM_SIGN_IN, talentId } from './joining';
import { numbered } from './table';

const talent = (number: number) => prize({ [talentId(number)]: 1 });

/** One box every five days. The third of each fifteen is the one to wait for. */
const BOXES = [
  prize({ buildingCard: 20, diamonds: 50 }),
  prize({ exchangeCard: 10, diamonds: 80 }),
  `${talent(FROM_SIGN_IN[0]!)};${prize({ diamonds: 100 })}`,
  prize({ strengthenCard: 50, diamonds: 100 }),
  prize({ moneyBag: 2, diamonds: 120 }),
  `${talent(FROM_SIGN_IN[1]!)};${prize({ diamonds: 200 })}`,
];
const DAYS = 5;
/** Three years of them. */
const COUNT = 219;

/** After the first month the boxes repeat; a talent who is already there is worth exchange cards instead. */
export const SignInBoxsDB: Table<SignInBox> = numbered(
  Array.from({ length: COUNT }, (_, index) => {
    const special = index % 3 === 2;
    const again = prize({ exchangeCard: 30, diamonds: 200 });
    return {
      cumulativeDays: (index + 1) * DAYS,
      prize: index >= BOXES.length && special ? again : BOXES[index % BOXES.length]!,
      icon: special ? 'register_icon_05' : `register_icon_0${2 + (index % 3)}`,
      isSpecialBox: special ? 1 : 0,
    };
  }),
);

/** How much of the stake comes back, and how often. */
export const LuckyWheel: Table<Wheel> = numbered([{ rate: '1.1=30;1.2=25;1.3=20;1.5=15;1.7=7;2.0=3' }]);
