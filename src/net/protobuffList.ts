import type { Messages } from './records';

declare module '../core/registry' {
  interface Registry {
    pb: typeof protobuffList;
  }
}

type Constants = { readonly [K in keyof Messages]: Messages[K]['id'] };

/** The message catalogue: every message id by its name, and the record types once the schema is loaded. */
export declare const protobuffList: Constants & {
  /** Loads the schema; the answer tells whether it arrived. */
  loadAllCmdMsg(done: (loaded: boolean) => void): void;
  /** Builds the record types after a load. */
  initStaticParseAllCmdMsg(): void;
};
