import { reg } from '../../core/registry';
import { type Action, Component, call, moveTo, Sprite, sequence, type Vec2 } from '../../engine';
import { ResMgr } from '../../ui/ResMgr';

/** The cars know their way: from corner to corner of the streets. */
// biome-ignore format: one road a line
const ROADS: readonly (readonly [x: number, y: number][])[] = [
  [[410, -1092], [241, -1003], [-256, -1248], [-432, -1147]],
  [[410, -1092], [241, -1003], [-414, -1326]],
  [[400, -1420], [136, -1550], [-75, -1470], [-408, -1620]],
  [[401, -1950], [-100, -2220], [-413, -2080]],
  [[415, -3245], [-393, -2845]],
  [[413, -4258], [301, -4214], [-149, -4433], [-412, -4304]],
  [[411, -5983], [-409, -6393]],
  [[411, -6353], [64, -6172], [-409, -6393]],
];

const LOOKS = 5;
/** Design units a second. */
const SPEED = 100;
/** Seconds from one trip to the next. */
const LONGEST_WAIT = 8;

/** One of the cars that cross the town. It comes back after a while, as another one. */
export class MapCarLay extends Component {
  /** Which of the roads it takes, from 1. */
  road = 1;
  private startsAt: number | null = null;

  override onLoad(): void {
    this.wait(3);
  }

  override update(): void {
    if (this.startsAt !== null && reg.time.getServerTime() > this.startsAt) this.drive();
  }

  private get sprite(): Sprite {
    return this.node.get(Sprite)!;
  }

  private wait(shortest: number): void {
    this.startsAt = reg.time.getServerTime() + reg.tool.getRandomByDis(shortest, LONGEST_WAIT);
    ResMgr.clearSpf(this.sprite);
  }

  private drive(): void {
    const [start, ...corners] = ROADS[this.road - 1]!.map(([x, y]): Vec2 => ({ x, y }));
    if (!start) return;
    this.startsAt = null;
    const look = 1 + reg.tool.getRandom(LOOKS);
    let from = start;
    const legs = corners.flatMap((to): Action[] => {
      const way = to.y > from.y ? 2 : 1;
      const seconds = Math.hypot(to.x - from.x, to.y - from.y) / SPEED;
      from = to;
      const turn = call(() => ResMgr.loadSpf(`myGui/home/car0${look}_${way}`, this.sprite));
      return [turn, moveTo(seconds, to)];
    });
    Object.assign(this.node, start);
    this.node.run(
      sequence(
        ...legs,
        call(() => this.wait(1)),
      ),
    );
  }
}
