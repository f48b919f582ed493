import { reg } from '../../core/registry';
import { isDone } from '../../core/reply';
import { bezierTo, Component, call, moveTo, Node, parallel, Sprite, scaleTo, sequence, type Vec2 } from '../../engine';
import type { MessageId, ReplyOf, RequestArgs } from '../../net/messages';
import { WAIT_OUT_TIME } from '../../net/ReplyQueue';
import { bind, bindUnder } from '../../ui/bind';
import { onTap } from '../../ui/common/taps';
import { ResMgr } from '../../ui/ResMgr';
import { LuckBoard } from './LuckBoard';
import { luckyWheelLay } from './luckyWheelLay';

declare module '../../core/registry' {
  interface Screens {
    luckPoolLay: LuckPoolLay;
  }
}

const PICTURES = 'myGui/luckyWheel/';
/** Where the entry of the half in view stands, and on its way there from the left or the right. */
const [FRONT, SIDE] = [-570, -600];
const SMALL = 0.75;
const AWAY = 900;

/** Two lotteries in one: the luck pool, and the diamond wheel as long as it is in town. */
export class LuckPoolLay extends Component {
  static readonly key = 'luckPoolLay';
  /** Something is drawn or shown, and nothing else goes until it is over. */
  showPlayerEffect = false;
  /** When an answer may be lost; 0 while nobody waits. */
  private waitsUntil = 0;
  private readonly ui = bind(this, {
    board: LuckBoard,
    HD_luckyWheelLay: luckyWheelLay,
    luckyWheelBut: Node,
    luckyPoolBut: Node,
  });

  override onLoad(): void {
    const { luckyPoolBut, luckyWheelBut } = this.ui;
    onTap(luckyWheelBut, () => this.turnTo(true));
    onTap(luckyPoolBut, () => this.turnTo(false));
    this.showEntries();
  }

  /** An answer that can't come any more must not keep the player here. */
  override update(): void {
    const { waitsUntil } = this;
    if (waitsUntil && (performance.now() >= waitsUntil || !reg.net.connected)) this.rest();
  }

  /** Once a second. */
  loopUpdate(): void {
    this.showEntries();
    this.ui.board.showPrices();
  }

  updateUiInfo(): void {
    this.showEntries();
    this.ui.board.updateUiInfo();
  }

  /** Asks the server. Until `rest` is called nothing else can be done, unless it refuses or can't be reached. */
  ask<I extends MessageId>(id: I, body: object, done: (reply: ReplyOf<I>) => void): void {
    if (this.showPlayerEffect) return;
    this.showPlayerEffect = true;
    this.waitsUntil = performance.now() + WAIT_OUT_TIME;
    const answered = (reply: ReplyOf<I>) => {
      // What comes late is shown all the same, unless something else is by now.
      if (!this.valid || (this.showPlayerEffect && !this.waitsUntil)) return;
      this.rest();
      if (!isDone(reply as { ret: number })) return;
      this.showPlayerEffect = true;
      done(reply);
    };
    if (!reg.net.sendPbMsg(id, ...([body, answered, id] as unknown as RequestArgs<I>))) this.rest();
  }

  rest(): void {
    this.waitsUntil = 0;
    this.showPlayerEffect = false;
  }

  close(): void {
    if (!this.showPlayerEffect) this.node.destroy();
  }

  /** Both entries are there while the wheel runs, and whoever has not seen it is told of it. */
  private showEntries(): void {
    const { luckyPoolBut, luckyWheelBut, HD_luckyWheelLay: wheel } = this.ui;
    const isRed = reg.userMgr.isLuckPoolButRed();
    const { isLuckyWheelOpen } = reg.userMgr;
    luckyWheelBut.active = isLuckyWheelOpen;
    // The wheel may leave town while somebody stands before it.
    luckyPoolBut.active = isLuckyWheelOpen || wheel.node.active;
    bindUnder(luckyWheelBut, 'redSpr', Node).active = isRed && reg.ui.main?.FirstLuckPool === true;
  }

  private turnTo(isWheel: boolean): void {
    const { board, luckyPoolBut, luckyWheelBut, HD_luckyWheelLay: wheel } = this.ui;
    if (this.showPlayerEffect || wheel.node.active === isWheel) return;
    this.showPlayerEffect = true;
    if (isWheel && reg.ui.main) reg.ui.main.FirstLuckPool = false;
    this.showEntries();
    board.node.active = true;
    wheel.node.active = true;
    dress(luckyWheelBut, 'zp_icon_zuanshi', isWheel);
    dress(luckyPoolBut, 'zp_icon_xyc', !isWheel);
    swing(luckyPoolBut, -200, !isWheel);
    swing(luckyWheelBut, 200, isWheel);
    board.node.run(moveTo(1, { x: isWheel ? -AWAY : 0, y: board.node.y }));
    const arrived = () => {
      board.node.active = !isWheel;
      wheel.node.active = isWheel;
      this.rest();
      if (isWheel) wheel.updateUiInfo();
      else this.updateUiInfo();
    };
    wheel.node.run(sequence(moveTo(1, { x: isWheel ? 0 : AWAY, y: 0 }), call(arrived)));
  }
}

const dress = (entry: Node, picture: string, isInView: boolean) =>
  ResMgr.loadSpf(`${PICTURES}${picture}${isInView ? '_down' : ''}`, bindUnder(entry, 'spr', Sprite));

/** An entry comes to the front in a bow, or makes room to its side. */
function swing(entry: Node, side: number, isFront: boolean): void {
  const way: Vec2[] = [
    { x: side, y: SIDE },
    { x: side, y: FRONT },
    { x: 0, y: FRONT },
  ];
  const [first, second, end] = (isFront ? way : way.reverse()) as [Vec2, Vec2, Vec2];
  entry.run(parallel(bezierTo(1, first, second, end), scaleTo(1, isFront ? 1 : SMALL)));
}
