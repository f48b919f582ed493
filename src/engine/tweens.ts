/*
 * Makes the actions that change a node's place, turn, scale or opacity over time. Each function
 * here returns a `Tween`, a mere plan; its `start` reads the node through `begin` and hands the
 * resulting pose to a `TweenRun`. The run's ticks turn elapsed time into an eased part of the way
 * and show the node there. Moves go through a `Path` and add up, while the others set their values
 * outright.
 */
import type { Act, Action, Run } from './actions';
import { type Easing, linear } from './easings';
import type { Vec2 } from './geometry';
import type { Node } from './node';

/** Shows the node at a part of the way, from 0 to 1. */
type Pose = (part: number) => void;

/** An action that takes a time. `begin` reads where the node is when its turn comes, not when it was planned. */
class Tween implements Action {
  constructor(
    private readonly seconds: number,
    private readonly begin: (node: Node) => Pose,
    private readonly easing: Easing = linear,
  ) {}

  /**
   * Leaves this tween as it is. A second call replaces the first easing instead of adding to it.
   */
  ease(easing: Easing): Tween {
    return new Tween(this.seconds, this.begin, easing);
  }

  start(node: Node): Run {
    return new TweenRun(this.seconds, this.easing, this.begin(node));
  }
}

class TweenRun implements Run {
  private elapsed = 0;

  constructor(
    private readonly seconds: number,
    private readonly easing: Easing,
    private readonly pose: Pose,
  ) {}

  /**
   * Returns null while it runs, then the time left over: 0.5 seconds ticked by 0.4 twice leave
   * 0.3. With 0 seconds the first tick is already the last, so nothing is divided by 0.
   */
  tick(_act: Act, dt: number): number | null {
    this.elapsed += dt;
    const over = this.elapsed - this.seconds;
    this.pose(over >= 0 ? this.easing(1) : this.easing(this.elapsed / this.seconds));
    return over >= 0 ? over : null;
  }
}

/** Ends exactly on `to`. */
const between = (from: number, to: number, part: number) => (part === 1 ? to : from + (to - from) * part);

/** Moves a node away from its start and keeps what others moved it meanwhile, so that moves add up. */
class Path {
  private startX: number;
  private startY: number;
  private lastX: number;
  private lastY: number;

  constructor(private readonly node: Node) {
    this.startX = this.lastX = node.x;
    this.startY = this.lastY = node.y;
  }

  /**
   * What the node has moved since the last call was somebody else's doing and shifts the start.
   * Begun at 0, put at 10 and pushed to 15, it has its start at 5, so `go(20, 0)` leads to 25.
   */
  go(dx: number, dy: number): void {
    const { node } = this;
    this.startX += node.x - this.lastX;
    this.startY += node.y - this.lastY;
    this.lastX = node.x = this.startX + dx;
    this.lastY = node.y = this.startY + dy;
  }
}

export function moveTo(seconds: number, to: Vec2): Tween {
  return new Tween(seconds, node => {
    const path = new Path(node);
    // The way is fixed here: a node pushed by others meanwhile ends beside `to` by as much.
    const [dx, dy] = [to.x - node.x, to.y - node.y];
    return part => path.go(dx * part, dy * part);
  });
}

export function moveBy(seconds: number, by: Vec2): Tween {
  return new Tween(seconds, node => {
    const path = new Path(node);
    return part => path.go(by.x * part, by.y * part);
  });
}

export function jumpBy(seconds: number, by: Vec2, height: number, jumps: number): Tween {
  return new Tween(seconds, node => {
    const path = new Path(node);
    return part => {
      // Runs from 0 to 1 in each jump, and the parabola below reaches `height` at 0.5. With whole
      // `jumps` the last part gives 0, so the node lands exactly at `by`.
      const jump = (part * jumps) % 1;
      path.go(by.x * part, by.y * part + height * 4 * jump * (1 - jump));
    };
  });
}

/** Along a curve from the node's place past two control points. */
export function bezierTo(seconds: number, first: Vec2, second: Vec2, end: Vec2): Tween {
  return new Tween(seconds, node => {
    const path = new Path(node);
    const { x, y } = node;
    // Everything is measured from the start, whose own term is therefore 0 and left out. At `t` 1
    // only `c` remains.
    const along = (a: number, b: number, c: number, t: number) =>
      3 * a * t * (1 - t) ** 2 + 3 * b * t ** 2 * (1 - t) + c * t ** 3;
    return part =>
      path.go(along(first.x - x, second.x - x, end.x - x, part), along(first.y - y, second.y - y, end.y - y, part));
  });
}

export function scaleTo(seconds: number, x: number, y = x): Tween {
  return new Tween(seconds, node => {
    const { scaleX, scaleY } = node;
    return part => {
      node.scaleX = between(scaleX, x, part);
      node.scaleY = between(scaleY, y, part);
    };
  });
}

/**
 * Goes straight through the numbers, not the shorter way round: from 350 to 10 it turns back by
 * 340.
 */
export function rotateTo(seconds: number, degrees: number): Tween {
  return new Tween(seconds, node => {
    const { rotation } = node;
    return part => {
      node.rotation = between(rotation, degrees, part);
    };
  });
}

export function rotateBy(seconds: number, degrees: number): Tween {
  return new Tween(seconds, node => {
    const { rotation } = node;
    return part => {
      node.rotation = rotation + degrees * part;
    };
  });
}

export function fadeTo(seconds: number, opacity: number): Tween {
  return new Tween(seconds, node => {
    const from = node.opacity;
    return part => {
      node.opacity = between(from, opacity, part);
    };
  });
}

/** Vanishes and comes back `times` times. It goes by opacity, since hidden nodes stand still. */
export function blink(seconds: number, times: number): Tween {
  // With `times` 2 the node is seen up to a quarter of the time, gone up to the half, and so on. A
  // whole number of `times` ends with it visible.
  return new Tween(seconds, node => {
    const { opacity } = node;
    return part => {
      node.opacity = (part * times) % 1 < 0.5 ? opacity : 0;
    };
  });
}

export const delay = (seconds: number): Tween => new Tween(seconds, () => () => {});
