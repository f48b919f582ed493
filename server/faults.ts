import type { MessageName } from './protocol';

/** How an answer goes wrong. `refuse` answers with that result code, `after` once something else has happened. */
export type Fault =
  | { refuse: number }
  | { after: Promise<unknown> }
  /** No answer at all. */
  | 'silence'
  /** The connection ends instead. */
  | 'drop'
  /** The frame loses its last byte. */
  | 'truncate'
  | 'twice'
  /** Goes out after the next answer. */
  | 'swap';

/** What tests make the server do wrong, each to the next answers of one message. */
export class Faults {
  private readonly planned = new Map<MessageName, Fault[]>();

  plan(message: MessageName, fault: Fault, times = 1): void {
    const faults = this.planned.get(message) ?? [];
    this.planned.set(message, faults.concat(Array<Fault>(times).fill(fault)));
  }

  take(message: MessageName): Fault | undefined {
    return this.planned.get(message)?.shift();
  }
}
