import { DAY, MINUTE } from '../src/core/CommonTime';
import { reg } from '../src/core/registry';
import { LARGEST } from '../src/player/values';

const dateOf = (time: number) => reg.time.TimeToDateHang(time, 2);

/** The town's time in seconds. It goes on evenly, and never back, wherever the clock of its machine leaps. */
export class Clock {
  /** Tests move the town on, and it goes back to catch up with what it has missed. */
  shift = 0;
  /** What the machine's clock said last. */
  private machine: number;
  /** The time at which it stands still, if it does. */
  private still: number | null = null;

  /** `time` is the latest that anybody has seen. */
  constructor(
    private time: number,
    private readonly isDeserted: () => boolean,
  ) {
    this.machine = time;
  }

  /** For work that midnight must not interrupt: begun on one day and ended on the next, it would begin that one twice. */
  standStill(work: () => void): void {
    this.still = this.now();
    try {
      work();
    } finally {
      this.still = null;
    }
  }

  now(): number {
    if (this.still !== null) return this.still;
    const machine = Math.floor(Date.now() / 1000);
    const passed = machine - this.machine;
    // What opens at ten would open at another hour for good. Whole days it stays ahead, or a night would be missing.
    const wait = this.isDeserted() ? Math.max(0, this.time - this.machine) % DAY : 0;
    this.machine = machine;
    if (passed < 0 || passed > MINUTE) this.leap(passed);
    else this.time += Math.max(0, passed - wait);
    return this.time + this.shift;
  }

  private leap(passed: number): void {
    const { machine } = this;
    // No record can hold it, and nobody could come to town any more.
    if (machine > LARGEST) {
      console.warn(`game server: this machine's clock is wrong: ${dateOf(machine)}. The town goes on without it`);
      return;
    }
    this.time = Math.max(this.time, machine);
    if (passed >= -MINUTE || this.time <= machine + MINUTE) return;
    const advice = 'No time is turned back: the town goes on, and waits for the right hour whenever nobody plays';
    console.warn(`game server: this machine's clock is behind the town, where it is ${dateOf(this.time)}. ${advice}`);
  }
}
