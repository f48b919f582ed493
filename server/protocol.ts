import fs from 'node:fs';
import protobuf from 'protobufjs';
import { catalogue } from '../src/net/catalogue';
import { parseSchema, type RecordType } from '../src/net/codec';
import type { Body, Messages } from '../src/net/records';
import { frameBody, frameId, Stream } from '../src/net/Stream';

export type MessageName = keyof Messages;
export type Request<M extends MessageName> = Messages[M]['request'];
export type Reply<M extends MessageName> = Body<Messages[M]['reply']>;

export interface Message {
  name: MessageName;
  id: number;
  request: RecordType | null;
  reply: RecordType | null;
}

interface Listed {
  byId: Map<number, Message>;
  byName: Map<MessageName, Message>;
}
let listed: Listed | null = null;

/** Read at the first use, since the gallery loads the server's features in a browser, where there are no files. */
function messages(): Listed {
  if (listed) return listed;
  const schema = fs.readFileSync(new URL('../assets/protobuf/SorrelMsg.proto', import.meta.url), 'utf8');
  const findType = parseSchema(schema);
  const typeOf = (record: string | null) => (record && findType(`SorrelMsg.${record}`)) || null;
  const all = catalogue.map(([name, id, request, reply]) => ({
    name: name as MessageName,
    id,
    request: typeOf(request),
    reply: typeOf(reply),
  }));
  listed = {
    byId: new Map(all.map(message => [message.id, message])),
    byName: new Map(all.map(message => [message.name, message])),
  };
  return listed;
}

export const messageOf = (name: MessageName) => messages().byName.get(name)!;

/** The request in a frame. What is damaged or unknown throws. */
export function readRequest(frame: Uint8Array): { message: Message; request: object } {
  const message = messages().byId.get(frameId(frame));
  if (!message) throw new Error(`unknown message ${frameId(frame)}`);
  return { message, request: message.request?.decode(frameBody(frame)) ?? {} };
}

export const replyFrame = (message: Message, record: object, playerId: number) =>
  frameFor(playerId, message, replyBody(message, record));

/** What the world keeps goes out as it is, and one that a later version has lived in keeps more than this one knows. */
export const replyBody = ({ reply }: Message, record: object) => reply?.encodeKnown(record);

export function frameFor(playerId: number, { id }: Message, body?: Uint8Array): Uint8Array<ArrayBuffer> {
  const frame = new Stream().init(id % 10000, playerId);
  if (body) frame.writePbBuff(body);
  return frame.parseSendData();
}

/** The smallest valid record: zeros and empty texts where a value is required. */
export function blank(type: protobuf.Type): Record<string, unknown> {
  const required = type.fieldsArray.filter(field => field.required);
  return Object.fromEntries(required.map(field => [field.name, blankValue(field)]));
}

/** On no board. */
export const UNRANKED = -1;

function blankValue({ name, type, resolvedType }: protobuf.Field): unknown {
  if (name === 'myRank') return UNRANKED;
  if (resolvedType instanceof protobuf.Type) return blank(resolvedType);
  return type === 'string' ? '' : type === 'bool' ? false : 0;
}
