declare module '../core/registry' {
  interface Registry {
    stream: typeof Stream;
  }
}

export const HEADER = 29099;
export const BYTES_OF_MSG_HEADER = 18;
/** Room for the usual small body, so that most frames are built without moving. */
const MSG_DATA_LENGTH = 256;
const LENGTH_POSITION = 2;

/**
 * One frame: magic (16 bit), total length (32), message id (32), player id (64), then the encoded record. All numbers
 * are big-endian.
 */
export class Stream {
  msgId = 0;
  offset = 0;
  private view: DataView;

  constructor(public buff: Uint8Array<ArrayBuffer> = new Uint8Array(BYTES_OF_MSG_HEADER + MSG_DATA_LENGTH)) {
    this.view = viewOf(buff);
  }

  /** Starts a frame; the body follows with `writePbBuff`. */
  init(msgId: number, playerId: number | string): this {
    this.msgId = msgId;
    this.writeShort(HEADER);
    this.writeInt(0);
    this.writeInt(msgId);
    this.writeLong(playerId);
    return this;
  }

  /** Reads the header of a received frame and gives its body. A length that lies is an error. */
  readFrame(): Uint8Array {
    const { byteLength } = this.buff;
    if (byteLength < BYTES_OF_MSG_HEADER) throw new RangeError(`frame of ${byteLength} bytes`);
    const length = this.view.getInt32(LENGTH_POSITION);
    this.msgId = this.view.getInt32(LENGTH_POSITION + 4);
    if (length < BYTES_OF_MSG_HEADER || length > byteLength) {
      throw new RangeError(`frame of ${byteLength} bytes claims ${length}`);
    }
    return this.buff.subarray(BYTES_OF_MSG_HEADER, length);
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

  /** Ends the frame: its length goes into the header, the spare room goes. */
  parseSendData(): Uint8Array<ArrayBuffer> {
    this.view.setInt32(LENGTH_POSITION, this.offset);
    this.buff = this.buff.slice(0, this.offset);
    return this.buff;
  }

  private resize(needed: number): void {
    if (needed <= this.buff.length) return;
    const grown = new Uint8Array(needed * 2);
    grown.set(this.buff);
    this.buff = grown;
    this.view = viewOf(grown);
  }
}

const viewOf = (bytes: Uint8Array) => new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
