import { randomUUID } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { serverStateType } from '../../src/core/enums/home';
import {
  accountName,
  type Credentials,
  findPlayer,
  MAX_ACCOUNT,
  nameFault,
  otherHome,
  register,
  serversOf,
} from '../accounts';
import type { GameServer } from '../GameServer';
import type { Player } from '../player';
import { refusals } from '../refusals';
import { tradeWarBoard } from '../requests/tradeWar';
import { isWelcome, needsSecureLine, newTicket } from './gate';
import { isGenuine } from './signature';

/** Seconds in which a second tap means it. Whoever missed the hint and types his account anew is told again. */
const AT_ONCE = 10;

interface Call {
  game: GameServer;
  /** Name and port under which the client reached this server. */
  host: string;
  /** The page came over a secure line, and may use no other. */
  isSecure: boolean;
  form: string;
  param: Credentials & { nickName?: string; userId?: number; openid?: string; openId?: string };
  query: URLSearchParams;
}

/** What clients read of a name that nobody can have. */
const NAME_FAULTS: Record<number, string> = {
  [refusals.unfit]: 'Dirty NickName',
  [refusals.nameTaken]: 'Same NickName',
};

/** The backend below "/cgi/". Each game server has its own login there. */
const routes: Record<string, (call: Call) => object> = {
  select: ({ game, host, isSecure, param }) => ({
    serverList: JSON.stringify(
      game.servers.map(server => ({ ...server, url: `${isSecure ? 'https' : 'http'}://${host}/cgi` })),
    ),
    userServerList: JSON.stringify(serversOf(game, param.openId)),
    ...(game.notice && { notice: JSON.stringify(encoded(game.notice)) }),
  }),

  login,
  reName,

  getLoginQueueCount: ({ game }) => {
    game.loginQueue = Math.max(0, game.loginQueue - 1);
    return { ququecount: game.loginQueue, isAllowLogin: game.loginQueue === 0 };
  },

  /** Clients tell of their start, their waits and their actions, which nobody here reads. */
  report: () => ({}),
  // Two channels ask who their player is before he logs in. Each names him by what its host has handed out.
  weixinlogin({ form }) {
    const code = new URLSearchParams(form).get('code');
    return code ? { ret: 0, token: randomUUID(), playerId: code } : { ret: 1 };
  },
  qzoneUserinfo: ({ param: { openid } }) =>
    openid ? { ret: 0, userName: openid, nickname: '', figureurl: '' } : { ret: 1, msg: '获取用户信息失败,请重新登录' },

  check: () => ({ errcode: 0 }),
  worldboss({ game, query }) {
    const [group = 0, section = 0, playerId = 0] = ['rank', 'time', 'uid'].map(name => Number(query.get(name)));
    return tradeWarBoard(game, group, section, playerId);
  },
};

/** What whoever wants in reads instead. */
const refused = (text: string) => ({ result: 0, msg: encodeURIComponent(text) });

function login(call: Call): object {
  const { game, param } = call;
  if (game.servers.find(server => server.serverId === param.serverId)?.state !== serverStateType.OPEN) {
    return { data: { allowLogin: 0 } };
  }
  if (game.loginQueue > 0) return { data: { msg: 'ONLINE_FULL', ququecount: game.loginQueue } };
  if (!param.userName) return refused('请输入用户名');
  if (accountName(param).length > MAX_ACCOUNT) return refused('用户名太长');
  if (!isGenuine(param)) return refused('登录失败，请重新登录！');
  const known = findPlayer(game, param);
  const isTold = known && game.now() < known.registerTime + AT_ONCE;
  const home = known?.playerName || isTold || param.nickName ? undefined : otherHome(game, param);
  const player = known ?? register(game, param);
  if (!home) return admitted(call, player);
  // A new phone proposes the newest server, and he would take his town for lost.
  player.registerTime = game.now();
  return refused(`您的公司在“${home}”，请换区；再点一次，就在这里新开`);
}

/** A newcomer has chosen his name. */
function reName(call: Call): object {
  const { game, param } = call;
  const { nickName = '', ...account } = param;
  if (!isGenuine(account)) return { msg: 'NickName Exception' };
  // Forgotten meanwhile, he begins again under the name that he has chosen. Asked once more he might be too late again.
  const anew = !findPlayer(game, account) && login(call);
  const player = findPlayer(game, account);
  // Named in another window. Later names cost a card, and are asked for in the game.
  if (!player || (player.playerName && player.day)) return anew || login(call);
  // Until he comes in he may not know that he has a name: the answer may have been lost.
  const isKnown = nickName !== '' && player.playerName === nickName;
  const fault = isKnown ? undefined : nameFault(game, nickName);
  if (fault) return anew || { msg: NAME_FAULTS[fault] ?? 'NickName Exception' };
  player.playerName = nickName;
  game.players.keep(player);
  game.store.save();
  return anew ? login(call) : { msg: 'RENICKNAME_SUCC' };
}

const FORM = 'param=';
/** Ample for any login. What has come is kept until the rest does, and whoever never sends that may open thousands of lines. */
const MAX_FORM = 8 * 1024;

const encoded = ({ id, title, content }: { id: number; title: string; content: string }) => ({
  id,
  title: encodeURIComponent(title),
  content: encodeURIComponent(content),
});

function admitted({ game, host, param }: Call, player: Player): object {
  const ticket = newTicket(player);
  game.store.save();
  return {
    result: 1,
    msg: player.playerName ? 'Login Succeed' : 'Registered Succeed',
    nickName: player.playerName,
    userId: player.playerId,
    // What the channel's app is asked to confirm.
    user_id: param.userName,
    access_token: randomUUID(),
    // The client opens its socket at just this address, and comes back to it.
    address: `${host}/${ticket}`,
    port: '',
    adminPort: '',
  };
}

async function formOf(request: IncomingMessage): Promise<string> {
  let form = '';
  let length = 0;
  // To the end: who is cut off may miss his answer.
  for await (const text of request.setEncoding('utf8')) {
    length += text.length;
    form = length > MAX_FORM ? '' : form + text;
  }
  if (length > MAX_FORM) throw new RangeError('the form is too long');
  return form;
}

/** Answers a request below "/cgi/". */
export async function cgi(game: GameServer, request: IncomingMessage, response: ServerResponse): Promise<void> {
  const [path = '', query] = (request.url ?? '').split('?');
  const name = path.slice('/cgi/'.length);
  // Whatever goes wrong here must not end the server.
  try {
    const form = await formOf(request);
    if (!isWelcome(request)) {
      response.writeHead(403).end();
      return;
    }
    response.setHeader('Access-Control-Allow-Origin', request.headers.origin ?? '*');
    // The form's one field is JSON, and not percent-encoded.
    const param = form.startsWith(FORM) ? JSON.parse(form.slice(FORM.length)) : {};
    const { host = 'localhost', origin } = request.headers;
    const isSecure = needsSecureLine(host, origin);
    const call = { game, host, isSecure, form, param, query: new URLSearchParams(query) };
    const answer = Object.hasOwn(routes, name) && routes[name]!(call);
    // What repeats the request can be too deep to be written, and behind a head nothing else can be answered.
    const text = JSON.stringify(answer || {});
    response.writeHead(answer ? 200 : 404, { 'Content-Type': 'application/json' }).end(text);
  } catch (error) {
    response.writeHead(400).end(String(error));
  }
}
