import type { MessageName } from './protocol';

/** Pings that wait for their answer. Browsers give it at once, and who never does must not fill the memory. */
const MOST_UNANSWERED = 200;
/** Milliseconds. A page says something every ten seconds, unless it stands still: apps hold it while a payment covers it. */
const ALIVE = 12_000;
/** What it says also while its town is still loading. */
const BEFORE_TOWN: MessageName[] = ['M_ID_LOGIN', 'M_ID_PING', 'M_ID_PLAYER_RANK', 'M_ID_UNION_ACTIVITY_RANK'];

/**
 * Which news a page has surely read. Browsers answer a ping by themselves, after all that came before it, but also for a
 * page that stands still: so it must say something afterwards, and have a town in which news are read.
 */
export class Hearing {
  private readonly awaited: { ping: number; done: () => void }[] = [];
  private pings = 0;
  /** The last of them that was answered. */
  private answered = 0;
  private spokenAt = 0;
  private hasTown = false;

  /** Gives the number of the ping that has to follow the news. */
  await(done: () => void): number {
    this.awaited.push({ ping: ++this.pings, done });
    return this.pings;
  }

  get isGivenUp(): boolean {
    return this.pings > this.answered + MOST_UNANSWERED;
  }

  pong(ping: number): void {
    this.answered = Math.max(this.answered, ping || 0);
  }

  /** The page has sent something, which may have to wait for its turn. */
  speak(): void {
    this.spokenAt = performance.now();
  }

  /** Now it has its turn. */
  ask(name: MessageName): void {
    this.hasTown ||= !BEFORE_TOWN.includes(name);
    this.settle();
  }

  /** The line is closed: what was answered counts if the page lived until then. */
  end(): void {
    if (performance.now() - this.spokenAt < ALIVE) this.settle();
  }

  private settle(): void {
    while (this.hasTown && this.awaited[0] && this.awaited[0].ping <= this.answered) this.awaited.shift()!.done();
  }
}
