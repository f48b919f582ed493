declare module '../core/registry' {
  interface Registry {
    stream: typeof Stream;
  }
}

/** A frame under way: a growing byte buffer with big-endian numbers. */
export declare class Stream {
  msgId: number;
  buff: Uint8Array;
  offset: number;
}
