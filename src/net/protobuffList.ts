import { reg } from '../core/registry';
import { catalogue } from './catalogue';
import { parseSchema, type RecordType } from './codec';
import type { Messages, Records } from './records';

declare module '../core/registry' {
  interface Registry {
    pb: typeof protobuffList;
  }
}

type Constants = { readonly [K in keyof Messages]: Messages[K]['id'] };

interface Entry {
  /** Replies and pushes travel under the last four digits of the full id. */
  smMsgId: number;
  cmMethod: string | null;
  smMethod: string | null;
}

const constants = Object.fromEntries(catalogue.map(([name, id]) => [name, id])) as unknown as Constants;
const PREFIX = 'SorrelMsg.';
const typeName = (record: string | null) => record && `${PREFIX}${record}`;

/** The message catalogue: every message id by its name, and the record types once the schema is loaded. */
export const protobuffList = {
  ...constants,

  /** By full id. */
  cmdList: {} as Record<number, Entry>,
  /** By reply id. */
  resvCmdList: {} as Record<number, { smMethod: string; record: keyof Records }>,
  /** Record types by their names, "SorrelMsg.smLogin". */
  messages: {} as Record<string, RecordType | undefined>,
  protoTxt: '',
  isLoadAllMsg: false,

  /** Fills the catalogue and loads the schema; the answer tells whether it arrived. */
  loadAllCmdMsg(done: (loaded: boolean) => void): void {
    this.initAllMsgData();
    reg.loadText('protobuf/SorrelMsg', (error, text) => {
      if (!error && text !== null) this.protoTxt = text;
      done(!error && text !== null);
    });
  },

  /** Builds the record types, once after each load. */
  initStaticParseAllCmdMsg(): void {
    if (!this.isLoadAllMsg) this.loadParseAllCmdMsg();
    this.isLoadAllMsg = true;
  },

  initAllMsgData(): void {
    this.isLoadAllMsg = false;
    for (const [, id, request, reply, used] of catalogue) {
      if (used === false) continue;
      this.cmdList[id] = { smMsgId: id % 10000, cmMethod: typeName(request), smMethod: typeName(reply) };
    }
  },

  /** Goes by rising id: where two messages share a reply id, the higher one has it. */
  loadParseAllCmdMsg(): void {
    const findType = parseSchema(this.protoTxt);
    for (const { smMsgId, cmMethod, smMethod } of Object.values(this.cmdList)) {
      if (cmMethod) this.messages[cmMethod] = findType(cmMethod);
      if (!smMethod) continue;
      this.messages[smMethod] = findType(smMethod);
      this.resvCmdList[smMsgId] = { smMethod, record: smMethod.slice(PREFIX.length) as keyof Records };
    }
  },

  /** The record type of a request by its full id, or of a reply by its reply id. */
  getMsg(id: number, isSend: boolean): RecordType | undefined {
    const name = isSend ? this.cmdList[id]?.cmMethod : this.resvCmdList[id]?.smMethod;
    return name ? this.messages[name] : undefined;
  },
};
