/*
 * Builds short animations from the engine's actions and runs them on nodes, mostly ones passed in
 * by the caller. The endless ones go through loop, which first stops what the node was doing; many
 * of the others end by calling back, so that the caller can go on. Two things outlast a call: hops
 * remembers where a hopping node belongs, and reg.data keeps the pool from which
 * showGoldDropOutEffect takes its coins and to which they return.
 */
import { reg } from '../core/registry';
import {
  type Action,
  type ActionHandle,
  backIn,
  backOut,
  call,
  delay,
  fadeTo,
  forever,
  hide,
  jumpBy,
  Label,
  moveBy,
  moveTo,
  Node,
  parallel,
  rotateTo,
  Sprite,
  scaleTo,
  sequence,
  type Vec2,
} from '../engine';
import { bindUnder } from './bind';
import { CNodePool } from './CNodePool';
import { CompCreate } from './CompCreate';
import { getLastLayer } from './common/layers';
import { ResMgr } from './ResMgr';

declare module '../core/registry' {
  interface Registry {
    action: typeof CompAction;
  }
}

interface Pop {
  node: Node | null;
  fun?: () => void;
  time?: number;
  toScale?: number;
  endScale?: number;
}

interface Entry {
  spr: Sprite;
  path?: string;
  time?: number;
  startPos?: Vec2;
  endPos?: Vec2;
  isEaseBackOut?: boolean;
  fun?: () => void;
}

interface Convoy {
  /** The end lies more than 300 to the right of the start. */
  startPos: Vec2;
  endPos: Vec2;
  /**
   * Seconds for the whole way, both legs together; 2 when left out.
   */
  time?: number;
  /** Called with phase 1 when the convoy is in view and 2 when it has left. */
  fun?: (index: number, phase: number) => void;
  /**
   * Handed back to `fun` unchanged, so that one callback can serve several convoys.
   */
  index?: number;
  aniPath?: string;
  actionName?: string;
}

/** Where nodes stand that hop at the moment. */
const hops = new WeakMap<Node, { place: Vec2; run: ActionHandle }>();

const HERE: Vec2 = { x: 0, y: 0 };
/**
 * Moves relative to where the node stands; a negative height goes down.
 */
const up = (seconds: number, height: number) => moveBy(seconds, { x: 0, y: height });

/** Starts an endless effect, in place of whatever the node was doing. */
function loop(node: Node, ...steps: Action[]): void {
  node.stopActions();
  node.run(forever(sequence(...steps)));
}

/** The little animations that many screens share. Seconds, pixels and degrees; 0 takes the default. */
export class CompAction {
  static setNodeUpDownAction(node: Node, time?: number, height?: number): void {
    // With the defaults the node rises 10 in one second and sinks 10 in the next. The two moves
    // cancel out, so it doesn't drift however long the loop runs.
    const [seconds, rise] = [time || 1, height || 10];
    loop(node, up(seconds, rise), up(seconds, -rise));
  }

  /** One turn in four seconds, for the glow behind rewards. */
  static setNodeRotation(node: Node): void {
    const reset = () => {
      node.rotation = 0;
    };
    reset();
    // 360 looks the same as 0, so the reset can't be seen, and the next round starts from 0 again
    // instead of from 360.
    loop(node, rotateTo(2, 180), rotateTo(2, 360), call(reset));
  }

  static frameBigSmall(node: Node): void {
    node.scale = 1;
    loop(node, scaleTo(0.5, 1.05), scaleTo(0.5, 1), delay(0.5));
  }

  /** Says that something can be had here. */
  static actionShake(node: Node, time?: number, angle?: number, pause?: number): void {
    // By default 0.3 seconds out, 0.3 back and 0.8 of rest, so a round takes 1.4 seconds.
    const half = (time || 0.6) / 2;
    loop(
      node,
      parallel(rotateTo(half, angle || 20), scaleTo(half, 1.3)),
      parallel(rotateTo(half, 0), scaleTo(half, 1)),
      delay(pause || 0.8),
    );
  }

  static actionShakeHead(node: Node, time?: number, angle?: number, pause?: number): void {
    // The middle swing goes from one side to the other, twice as far, and so gets two quarters:
    // 0.15, 0.3 and 0.15 seconds by default.
    const [quarter, tilt] = [(time || 0.6) / 4, angle || 10];
    loop(node, rotateTo(quarter, tilt), rotateTo(2 * quarter, -tilt), rotateTo(quarter, 0), delay(pause || 1.2));
  }

  static clearActionShake(node: Node | null): void {
    if (!node) return;
    // The loop may be stopped in mid-swing, so tilt and size have to be put back by hand.
    node.stopActions();
    node.rotation = 0;
    node.scale = 1;
  }

  static nodeBigSmall(node: Node, isForever: boolean, isMirrored: boolean): void {
    // A negative horizontal scale mirrors the picture. The targets of the pulse carry the same
    // sign, or the node would turn over while it grows.
    const side = isMirrored ? -1 : 1;
    node.scaleX = side;
    node.scaleY = 1;
    const pulse = sequence(scaleTo(0.5, 1.5 * side, 1.5), delay(0.5), scaleTo(0.5, side, 1));
    node.run(isForever ? forever(pulse) : pulse);
  }

  static animationForPopupNoOpacity(node: Node, done?: () => void): void {
    node.active = true;
    node.scale = 0.1;
    node.run(
      sequence(
        scaleTo(0.5, 1).ease(backOut),
        call(() => done?.()),
      ),
    );
  }

  /** A number that swells, shrinks and is gone. */
  static shuToBigShuToSmall({ node, fun, time, toScale, endScale }: Pop): void {
    // With no node, or one already destroyed, nothing happens and `fun` is not called.
    if (!node?.valid) return;
    const seconds = time || 0.3;
    node.active = true;
    node.stopActions();
    node.scale = 0.1;
    // With the defaults: 0.3 seconds up to 1.4, 0.15 down to 1, 0.3 standing, so the node is
    // hidden after 0.75 seconds and `fun` follows.
    const swell = [scaleTo(seconds, toScale || 1.4), scaleTo(seconds / 2, endScale || 1), delay(seconds)];
    node.run(
      sequence(
        ...swell,
        hide(),
        call(() => fun?.()),
      ),
    );
  }

  static hourEffectAni(node: Node, done?: () => void): void {
    node.scale = 3;
    node.run(
      sequence(
        scaleTo(0.2, 1),
        call(() => done?.()),
      ),
    );
  }

  static hourSmallDisAni(node: Node, done?: () => void, wait = 0): void {
    node.scale = 1;
    node.run(
      sequence(
        delay(wait),
        scaleTo(0.2, 0.01),
        call(() => done?.()),
      ),
    );
  }

  /** Squeezes a node and lets it hop; `done` comes halfway up, so that the next one can follow. */
  static setNodeToUpAction(
    node: Node,
    done?: (() => void) | null,
    time?: number,
    height?: number,
    squash?: number,
    stretch?: number,
  ): void {
    const seconds = time || 0.1;
    // A quick second tap finds the node in the air.
    const last = hops.get(node);
    // A position set in `_loadPos` wins. Otherwise a hop still under way lends its resting place:
    // a node that belongs at y 100 and is tapped at 106 still returns to 100. Taking the present
    // position there would let it climb with every quick tap.
    const place =
      (node._loadPos as Vec2 | undefined) ?? (last?.run.done === false ? last.place : { x: node.x, y: node.y });
    const rest = () => Object.assign(node, place);
    node.stopActions();
    rest();
    node.scale = 1;
    // With the defaults the squeeze takes 0.025 seconds, the rise 0.1 and the fall 0.1; `done`
    // comes 0.05 into the rise, at 0.075.
    const run = node.run(
      sequence(
        scaleTo(seconds / 4, squash || 0.93),
        parallel(
          moveTo(seconds, { x: place.x, y: place.y + (height || 10) }),
          scaleTo(seconds, stretch || 1.05),
          sequence(
            delay(seconds / 2),
            call(() => done?.()),
          ),
        ),
        parallel(moveTo(seconds, place).ease(backIn), scaleTo(seconds, 1).ease(backIn)),
        call(rest),
      ),
    );
    hops.set(node, { place, run });
  }

  /** Without a node the top screen shakes. */
  static screenShake(node?: Node | null, amount?: number): void {
    const height = amount || 10;
    // For 10 the moves are -10, +20, -20, +20, -20, +10. They add up to 0, so the screen ends at
    // its old height after half a second.
    const swing = [up(0.1, 2 * height), up(0.1, -2 * height)];
    (node ?? getLastLayer())?.run(sequence(up(0.05, -height), ...swing, ...swing, up(0.05, height)));
  }

  static singleScreenShake(node?: Node | null, amount?: number): void {
    const height = amount || 10;
    (node ?? getLastLayer())?.run(sequence(up(0.05, -height), up(0.1, height)));
  }

  /** A speech bubble that pops up with the name of a skill. */
  static talkFrameShake(node: Node, done?: (() => void) | null, time?: number, text: string | number = ''): void {
    const seconds = time || 0.2;
    const label = bindUnder(node, 'Lab', Label);
    node.stopActions();
    node.active = true;
    node.scale = 0.1;
    // The text stays hidden while the bubble pops, and `say` shows it after the three pops. At 0.2
    // seconds a step that is after 0.6, and the bubble goes at 1.2.
    label.node.active = false;
    const say = call(() => {
      label.text = text;
      label.node.active = true;
      label.node.scale = 1.3;
      label.node.run(scaleTo(seconds, 1));
    });
    const pops = [1.3, 0.9, 1].map(scale => scaleTo(seconds, scale).ease(backOut));
    node.run(
      sequence(
        ...pops,
        say,
        delay(3 * seconds),
        hide(),
        call(() => done?.()),
      ),
    );
  }

  /** The flash and the arrow on a head when a skill adds or takes something. */
  static battleHeadEffect(node: Node, time?: number, isUp = false, done?: () => void): void {
    const seconds = time || 0.3;
    const flash = bindUnder(node, 'effectSpr', Sprite);
    const rising = bindUnder(node, 'upSpr', Node);
    const falling = bindUnder(node, 'downSpr', Node);
    const arrow = isUp ? rising : falling;
    node.stopActions();
    flash.node.stopActions();
    // An earlier effect may have left either arrow moving or visible, perhaps the one for the
    // other direction, so both are stopped and hidden first.
    for (const one of [rising, falling]) {
      one.stopActions();
      one.active = false;
    }
    flash.node.active = true;
    node.active = true;
    ResMgr.loadSpf(`myGui/talent/common_other_${isUp ? 19 : 20}`, flash);
    flash.node.scale = 1.5;
    const point = call(() => {
      arrow.y = 0;
      arrow.active = true;
      arrow.run(up(seconds, isUp ? 30 : -30));
    });
    const end = call(() => {
      flash.node.active = false;
      arrow.active = false;
      done?.();
    });
    flash.node.run(scaleTo(seconds, 1).ease(backOut));
    // By default the flash shrinks for 0.3 seconds, then the arrow travels 30 for another 0.3, and
    // `end` hides both before `done`.
    node.run(sequence(delay(seconds), point, delay(seconds), end));
  }

  /** A fighter slides into the field. */
  static playTalentInfoBattle({ spr, path, time, startPos, endPos, isEaseBackOut, fun }: Entry): void {
    if (path) ResMgr.loadSpf(path, spr);
    Object.assign(spr.node, startPos ?? HERE);
    const slide = moveTo(time || 1, endPos ?? HERE);
    spr.node.run(
      sequence(
        isEaseBackOut ? slide.ease(backOut) : slide,
        call(() => fun?.()),
      ),
    );
  }

  /** A coin jumps out of the mansion and rolls away. */
  static showGoldDropOutEffect(node: Node | null): void {
    if (!node) return;
    const coin = coins().get();
    const gold = coin?.child('goldSpr');
    if (!coin || !gold) return;
    // A coin from the pool comes back as its last flight left it, faded to 0 and displaced, so it
    // is made ready anew.
    coin.stopActions();
    coin.opacity = 255;
    Object.assign(coin, { x: 0, y: -node.height / 2 });
    gold.scale = 0.5;
    gold.active = false;
    node.add(coin);
    // A whole number from -180 to 180. The farther a coin rolls sideways, the higher it ends: the
    // vertical move is -40 for 0 and 68 for 180.
    const dx = Math.floor(Math.random() * 361) - 180;
    const jump = (height: number) => jumpBy(0.5, HERE, height, 1);
    const appear = call(() => {
      gold.active = true;
    });
    // The first jump takes 0.5 seconds, with the gold showing after 0.15. Three lower jumps of 0.5
    // then fill the 1.5 seconds of the roll, and the fade takes the last 0.5.
    coin.run(
      sequence(
        parallel(sequence(delay(0.15), appear), jump(250)),
        parallel(moveBy(1.5, { x: dx, y: 0.6 * Math.abs(dx) - 40 }), sequence(jump(150), jump(100), jump(50))),
        fadeTo(0.5, 0),
        call(() => {
          // The pool may have been dropped while the coin was flying; then the coin is destroyed.
          if (reg.data.showGoldNodePool) reg.data.showGoldNodePool.put(coin);
          else coin.destroy();
        }),
      ),
    );
  }

  /** Vehicles of the daily parade cross the map; the caller adds the node to its layer. */
  static playVehicleGoOut({ startPos, endPos, time, fun, index = 0, aniPath, actionName }: Convoy): Node {
    const node = new Node();
    Object.assign(node, startPos);
    reg.fun.addNodeAndCreateSpineAction({
      node,
      path: aniPath ?? 'chedui/chedui',
      actionName: actionName ?? 'animation',
      isloop: true,
    });
    // The share of the way that covers the first 300. From x -400 to 800 it is 0.25, so with 2
    // seconds phase 1 comes at 0.5. The same share is used for y and for the time, which keeps
    // both legs on one line at one speed. At 300 or less nothing would be left for the second leg.
    const part = 300 / (endPos.x - startPos.x);
    const seconds = time || 2;
    const inView = { x: startPos.x + 300, y: startPos.y - (startPos.y - endPos.y) * part };
    const tell = (phase: number) => call(() => fun?.(index, phase));
    node.run(sequence(moveTo(seconds * part, inView), tell(1), moveTo(seconds * (1 - part), endPos), tell(2)));
    return node;
  }
}

/** Coins in flight return here; the reset of the session drops the pool. */
function coins(): CNodePool {
  const kept = reg.data.showGoldNodePool;
  if (kept) return kept;
  const pool = new CNodePool();
  // Three coins are made ahead, and the pool builds more when none waits. The name goldSpr is the
  // one by which showGoldDropOutEffect finds the picture.
  pool.init(3, () => {
    const coin = new Node();
    coin.add(CompCreate.createImg({ path: 'myGui/item/100001' }), 0, 'goldSpr');
    return coin;
  });
  reg.data.showGoldNodePool = pool;
  return pool;
}
