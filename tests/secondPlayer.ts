import { WebSocket } from 'ws';
import { register } from '../server/accounts';
import type { Player } from '../server/player';
import { blank, type MessageName, messageOf, type Reply, type Request } from '../server/protocol';
import type { Served } from '../server/serve';
import { newTicket } from '../server/web/gate';
import { frameBody, frameId, Stream } from '../src/net/Stream';

/** A session with the game server that shows nothing. */
export interface Line {
  ask<M extends MessageName>(name: M, body?: Partial<Request<M>>): Promise<Reply<M>>;
  /** What the server has told him so far, the latest last. */
  heard<M extends MessageName>(name: M): Reply<M>[];
  leave(): void;
}

export interface SecondPlayer extends Line {
  player: Player;
}

/**
 * Somebody else who is online, beside the player whom the client of this process plays:
 *
 *     const rival = await secondPlayer(served, '对面老板');
 *     await rival.ask('M_ID_SEND_WORLD_TALK', { content: '早' });
 */
export async function secondPlayer(
  { game, port }: Pick<Served, 'game' | 'port'>,
  playerName: string,
): Promise<SecondPlayer> {
  const player = register(game, { userName: playerName, serverId: 1 });
  player.playerName = playerName;
  const line = await openLine(`localhost:${port}/${newTicket(player)}`, player.playerId, game.socketPassword);
  return { player, ...line };
}

/** Logs in at the address that the backend gave. */
export async function openLine(address: string, playerId: number, password = ''): Promise<Line> {
  const socket = new WebSocket(`ws://${address}`);
  socket.binaryType = 'arraybuffer';
  const frames: Uint8Array[] = [];
  const waiting: { id: number; answer(frame: Uint8Array): void }[] = [];

  const idOf = (name: MessageName) => messageOf(name).id % 10000;
  const read = <M extends MessageName>(name: M, frame: Uint8Array) =>
    messageOf(name).reply?.decode(frameBody(frame)) as Reply<M>;
  socket.on('message', (data: ArrayBuffer) => {
    const frame = new Uint8Array(data);
    const asked = waiting.findIndex(({ id }) => id === frameId(frame));
    if (asked < 0) frames.push(frame);
    else waiting.splice(asked, 1)[0]!.answer(frame);
  });
  const ask: SecondPlayer['ask'] = (name, body) =>
    new Promise(answer => {
      const { id, request } = messageOf(name);
      const frame = new Stream().init(id, playerId);
      if (request) frame.writePbBuff(request.encode({ ...blank(request.type), ...body }));
      waiting.push({ id: idOf(name), answer: reply => answer(read(name, reply)) });
      socket.send(frame.parseSendData());
    });

  await new Promise(open => socket.once('open', open));
  await ask('M_ID_LOGIN', { playerId, password });
  return {
    ask,
    heard: name => frames.filter(frame => frameId(frame) === idOf(name)).map(frame => read(name, frame)),
    leave: () => socket.close(),
  };
}
