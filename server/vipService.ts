import { prize } from '../assets/tables/ids';
import { reg } from '../src/core/registry';
import { sendLetter } from './letters';
import type { Session } from './Session';

declare module './player' {
  interface Player {
    /** The last month in which the VIP service wrote to him, as "2026-5"; empty before the first letter. */
    vipMonth: string;
  }
}

const MONTHLY = prize({ diamonds: 200, luckTicket: 3 });

/** Whoever has paid as much as it takes is welcomed once, and gets something every month from then on. */
export function writeToVip({ player, game }: Session): void {
  const [desk, sum] = reg.db.BIGVIP_MESSAGE.split(';');
  if (player.rechargeValue < Number(sum)) return;
  const today = new Date(game.now() * 1000);
  const month = `${today.getFullYear()}-${today.getMonth() + 1}`;
  if (player.vipMonth === month) return;
  const letter = player.vipMonth
    ? { title: 'VIP每月福利', content: `${desk}：这个月的一点心意，请收下。`, prize: MONTHLY }
    : { title: 'VIP认证礼包', content: `${desk}：恭候多时！认证礼包已经备好。`, prize: reg.db.VIP_SERVER_REWARDS };
  player.vipMonth = month;
  sendLetter(game, player, letter);
}
