declare module '../core/registry' {
  interface Registry {
    stream: typeof Stream;
  }
}

const HEADER = 29099;
export const BYTES_OF_MSG_HEADER = 18;
/** Room for the usual small body, so that most frames are built without moving. */
const MSG_DATA_LENGTH = 256;
const LENGTH_POSITION = 2;
const ID_POSITION = 6;

/**
 * A frame on its way out: magic (16 bit), total length (32), message id (32), player id (64), then the encoded record.
 * All numbers are big-endian.
 */
export class Stream {
  private offset = 0;
  private buff = new Uint8Array(BYTES_OF_MSG_HEADER + MSG_DATA_LENGTH);
  private view = new DataView(this.buff.buffer);

  /** Starts a frame; the body follows with `writePbBuff`. */
  init(msgId: number, playerId: number | string): this {
    this.writeShort(HEADER);
    this.writeInt(0);
    this.writeInt(msgId);
    this.writeLong(playerId);
    return this;
  }

  writeShort(value: number): void {
    this.resize(this.offset + 2);
    this.view.setInt16(this.offset, value);
    this.offset += 2;
  }

  writeInt(value: number): void {
    this.resize(this.offset + 4);
    this.view.setInt32(this.offset, value);
    this.offset += 4;
  }

  writeLong(value: number | string): void {
    this.resize(this.offset + 8);
    this.view.setBigInt64(this.offset, BigInt(value));
    this.offset += 8;
  }

  writePbBuff(record: Uint8Array): void {
    this.resize(this.offset + record.length);
    this.buff.set(record, this.offset);
    this.offset += record.length;
  }

  /** Ends the frame: its length goes into the header, the spare room stays behind. */
  parseSendData(): Uint8Array<ArrayBuffer> {
    this.view.setInt32(LENGTH_POSITION, this.offset);
    return this.buff.slice(0, this.offset);
  }

  private resize(needed: number): void {
    if (needed <= this.buff.length) return;
    const grown = new Uint8Array(needed * 2);
    grown.set(this.buff);
    this.buff = grown;
    this.view = new DataView(grown.buffer);
  }
}

const readInt = (bytes: Uint8Array, at: number) =>
  (bytes[at]! << 24) | (bytes[at + 1]! << 16) | (bytes[at + 2]! << 8) | bytes[at + 3]!;

export const frameId = (frame: Uint8Array) => readInt(frame, ID_POSITION);

/** The encoded record of a received frame. A length that lies is an error. */
export function frameBody(frame: Uint8Array): Uint8Array {
  const length = readInt(frame, LENGTH_POSITION);
  if (length < BYTES_OF_MSG_HEADER || length > frame.length) {
    throw new RangeError(`frame of ${frame.length} bytes claims ${length}`);
  }
  return frame.subarray(BYTES_OF_MSG_HEADER, length);
}
