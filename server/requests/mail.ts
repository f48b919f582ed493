import { prize } from '../../assets/tables/ids';
import { HOUR } from '../../src/core/CommonTime';
import { mailGetType, mailReadType } from '../../src/core/enums/social';
import { isSettled, LETTERS } from '../../src/player/mail';
import type { Answers, Feature } from '../feature';
import { isAwake } from '../friends';
import { sendLetter, write } from '../letters';
import { happens } from '../people/whims';
import type { Player } from '../player';
import { earn } from '../purse';
import { demand, refusals } from '../refusals';
import type { Session } from '../Session';
import { tellUnion, unionOf } from '../unions';

type Letter = Player['letters'][number];

const answers: Answers = {
  M_ID_SET_READED(session, { mesId }) {
    letterOf(session, mesId).readState = mailReadType.READED;
    return {};
  },

  M_ID_SET_MAIL_GETED(session, { mailId }) {
    const letter = letterOf(session, mailId);
    demand(letter.getState === mailGetType.NO_GET, refusals.alreadyTaken);
    unpack(session, [letter]);
    return {};
  },

  /** Names only those whose gifts were given. */
  M_ID_SET_MAIL_ALL_GETED(session) {
    const full = arrived(session).filter(({ getState }) => getState === mailGetType.NO_GET);
    unpack(session, full);
    return { mesIds: full.map(({ mesId }) => mesId) };
  },

  M_ID_DEL_MES_OR_MAIL({ player }, { type }) {
    demand(type === LETTERS, refusals.notOpen);
    player.letters = player.letters.filter(letter => !isSettled(letter));
    return {};
  },
};

const arrived = ({ player, game }: Session) => player.letters.filter(({ time }) => time <= game.now());

function letterOf(session: Session, mesId: number): Letter {
  const letter = arrived(session).find(other => other.mesId === mesId);
  demand(letter, refusals.notNow);
  return letter;
}

/** What lies there may be thanks for his work, which counts towards a post: his union reads it at once. */
function unpack(session: Session, letters: Letter[]): void {
  const { game, player } = session;
  const { totalContribution } = player.member;
  for (const letter of letters) {
    Object.assign(letter, { getState: mailGetType.GETED, readState: mailReadType.READED });
    earn(session, letter.prizeStr);
  }
  const union = player.member.totalContribution > totalContribution && unionOf(game, player);
  if (union) session.afterwards(() => tellUnion(game, union));
}

const WELCOME = {
  title: '欢迎来到黄铜镇',
  content: '亲爱的老板：<br/>招牌挂好了，水电也通了。这是镇公所的一点心意，祝您生意兴隆！<br/>镇长 敬上',
  prize: prize({ purse: 2, diamonds: 50 }),
  isPinned: true,
};

const POWER_CUT = {
  title: '停电的一点补偿',
  content: '亲爱的老板：<br/>全镇停了一阵电，霓虹灯歇了，您的收银机也歇了。电工已经修好，请收下这点补偿。',
  prize: prize({ purse: 1, buildingCard: 10 }),
};

/** News from people in town, so that the box isn't only full of gifts. Each comes once in a player's life, in this order. */
const NEWS = [
  ['新邻居搬来了', '老板好！我的店就开在您隔壁那条街，改天来喝茶，茶叶我出，热水您出。'],
  ['关于您家的招牌', '您的招牌亮得我家猫睡不着。它说很好看，就是想问问几点关灯。'],
  ['借一下梯子', '上次借的梯子还在我这儿，我先用着，等您想起来了再还。'],
  ['排队的事', '您店门口排着长队，我以为有热闹看，跟着排了半天，最后拎了一袋东西回家。'],
  ['街角的长椅', '街角添了一张长椅，正对着您的招牌。我替您坐过了，风景很好。'],
  ['学您做生意', '我照着您的样子买了一把算盘，还不会打。先摆着，看起来像那么回事。'],
  ['半把伞', '您家伙计送了我半把伞，另外半把他自己撑着。请替我谢谢他。'],
  ['屋顶上的猫', '我家猫又上您家屋顶了。它说那儿看得见整个镇子，劝您也上去坐坐。'],
  ['菜谱还您', '照您说的做了。锅没保住，味道倒是不错，改天再教我一道。'],
  ['多出来的钥匙', '我口袋里多了一把钥匙，全街的门都试过了，就差您家的。您放心，我先敲门。'],
] as const;
/** Of ten thousand chances to write, so many are taken: whoever has ten friends in town hears from them about once a day. */
const ZEAL = 3;

export const mail: Feature = {
  answers,
  begin: () => ({ letters: [], lastLetter: 0, newsHeard: 0 }),

  greet(session) {
    const { player, game } = session;
    if (!player.lastLetter) write(player, WELCOME, game.now());
    session.push('M_ID_GET_MES_AND_MAIL', { mails: player.letters });
  },

  /** After the server has stood still for a while everybody gets something for it, but no second one before he took the first. */
  pulse(game, since) {
    if (game.now() - Math.min(since, game.offSince) <= HOUR) return;
    for (const player of game.players.all) if (!isOwed(player)) sendLetter(game, player, POWER_CUT);
  },

  act(game, person) {
    if (!happens(ZEAL / 10_000) || !isAwake(game, person.playerId)) return;
    for (const friend of game.players.all.filter(({ friends }) => friends.includes(person.playerId))) {
      const [title, content] = NEWS[friend.newsHeard] ?? [];
      if (!title) continue;
      friend.newsHeard++;
      sendLetter(game, friend, { title, content: `${content}<br/>${person.playerName}`, from: person });
    }
  },
};

const isOwed = ({ letters }: Player) =>
  letters.some(({ title, getState }) => title === POWER_CUT.title && getState === mailGetType.NO_GET);
