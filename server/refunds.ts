import { prize } from '../assets/tables/ids';
import { sendLetter, write } from './letters';
import type { Session } from './Session';

declare module './player' {
  interface Player {
    /** Diamonds that come back to him by letter, each at its time. */
    refunds: { time: number; diamonds: number; pack: string }[];
  }
}

/** Sends what is due. Who has just come in will be told of all his letters anyway. */
export function payBack({ player, game }: Session, isComingIn = false): void {
  const now = game.now();
  const due = player.refunds.filter(({ time }) => time <= now);
  if (!due.length) return;
  player.refunds = player.refunds.filter(refund => !due.includes(refund));
  for (const { time, diamonds, pack } of due) {
    const letter = {
      title: '零元礼包返还',
      content: `您购买${pack}花去的${diamonds}钻石，现在如数奉还。礼包还是您的！`,
      prize: prize({ diamonds }),
      time,
    };
    if (isComingIn) write(player, letter, now);
    else sendLetter(game, player, letter);
  }
}
