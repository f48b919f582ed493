import { reg } from '../src/core/registry';
import type { GameServer } from './GameServer';
import type { Player } from './player';
import { gaps, type Line, speaker } from './talks';
import { titlePlace } from './titles';

/** What the whole town hears of whoever does it, by the numbers of the notices. */
export const townNews = {
  PROMOTED: 2,
  CAR: 5,
  LEGEND: 6,
  CHAPTER: 7,
  WAR: 8,
  LEADER: 9,
  PARADE: 10,
  COMPANY: 11,
  FORUM: 17,
  CLASS: 18,
  TRADE_WAR: 20,
  TRIAL: 24,
  SEAT: 25,
};

const NUMBERS = Object.values(townNews);
/** The best `quality` of a talent. */
const LEGENDARY = 4;
/** Seconds. The made-up people are many: what one does so soon after other news, or news of that kind, is passed over. */
const [PAUSE, SAME_PAUSE] = [150, 1200];
/** Of one player so much is told in that time: his news would fill everybody's chat, and run through the town for hours. */
const MOST_OF_ONE = 5;
/** Of all together as much as runs through the town by then: with hundreds who play, everybody would read of the last hour. */
const MOST_OF_ALL = 10;

/** Tells everybody what somebody has done; the values go where the sentence has gaps behind his name. */
export function announce(game: GameServer, person: Player, type: number, ...values: (string | number)[]): void {
  const now = game.now();
  const isRecent = ({ type: other, sendTime }: Line) =>
    NUMBERS.includes(other) && now < sendTime + (other === type ? SAME_PAUSE : PAUSE);
  const recent = game.lines.filter(isRecent);
  const own = recent.filter(({ sendId }) => sendId === person.playerId);
  if (game.population.isOne(person.playerId) ? recent.length : own.length >= MOST_OF_ONE) return;
  if (recent.filter(({ sendTime }) => now < sendTime + PAUSE).length >= MOST_OF_ALL) return;
  game.talk({ ...speaker(person), type, content: gaps(person.playerName, ...values), sendTime: now });
}

/** Only the best talents are talked about. */
export function announceLegend(game: GameServer, person: Player, talentId: number): void {
  const { name, quality } = reg.db.TalentDB[talentId]!;
  if (quality === LEGENDARY) announce(game, person, townNews.LEGEND, name);
}

export function announcePromotion(game: GameServer, person: Player): void {
  const { name, placeType } = reg.db.StatusDB[person.identityId]!;
  const place = titlePlace(person) || reg.db.TITLE_AREA_NAME.split(';')[placeType - 1]!;
  announce(game, person, townNews.PROMOTED, place + name);
}
