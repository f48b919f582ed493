/** At the pace of the light: so many steps a second, whatever the device draws. */
const PACE = 30;
/** In its last lap it takes three times as long for a step. */
const SLOW = 3;

/** The light that runs round the places of the pool and stops on what was drawn. */
export class LightRun {
  /** Where it is, from 0 on. */
  place = 0;
  isOver = false;
  private wait = 1;
  private time = 0;

  constructor(
    private lapsLeft: number,
    private readonly places: number,
    private readonly isDrawn: (place: number) => boolean,
  ) {}

  advance(seconds: number): void {
    this.time += seconds * PACE;
    for (; this.time >= 1 && !this.isOver; this.time--) this.tick();
  }

  private tick(): void {
    if (--this.wait) return;
    this.wait = this.lapsLeft <= 1 ? SLOW : 1;
    this.place = (this.place + 1) % this.places;
    if (!this.place) this.lapsLeft--;
    this.isOver = this.lapsLeft <= 0 && this.isDrawn(this.place);
  }
}
