/*
 * Plays the prelude to a fight as one long chain of callbacks, with nothing running in parallel to
 * wait for. The sides take turns: a caller steps into his corner and speaks his calls one by one,
 * and for each call a row of heads slides through the middle, stopping at those it concerns. When
 * neither side has callers left, a closing animation plays and hands control back through `done`.
 * The rows must already be seated with the same teams in the same order, since a head is found by
 * its index.
 */
import { backOut, Component, hide, Label, moveBy, Node, sequence } from '../../../engine';
import type { Call, Caller } from '../../../player/calls';
import { bind } from '../../../ui/bind';
import { CompAction } from '../../../ui/CompAction';
import { addNodeAndCreateSpineAction } from '../../../ui/common/effects';
import { color } from '../../../ui/kit/look';
import type { Contestant } from './Contestant';
import { Corner } from './Corner';
import { Pace } from './Pace';
import { TeamLine } from './TeamLine';

/**
 * Seconds at pace 1 for a spoken line and for the effect on a head; at pace 8 that is 0.3 / 8 =
 * 0.0375.
 */
const STEP = 0.3;
/** Units a second of heads that pass by. */
const SPEED = 1200;
const [FLOAT, RISE] = [0.6, 40];

/** One team's callers, and the two rows of heads that they reach. */
interface Side {
  corner: Corner;
  /**
   * Used up from the front as turns are taken, hence a copy of the list handed in.
   */
  callers: Caller[];
  members: Map<number, Contestant>;
  own: TeamLine;
  /**
   * The same object as the other side's `own`: there are two rows in all, shared crosswise.
   */
  others: TeamLine;
}

/** Before a fight: talents of both teams step up in turn and call out what they can do for their own, or to the others. */
export class Calls extends Component {
  private readonly ui = bind(this, {
    battleSpi1: Node,
    battleSpi2: Node,
    rencaiLay1: Corner,
    rencaiLay2: Corner,
    headLay1: TeamLine,
    headLay2: TeamLine,
    addLab1: Label,
    addLab2: Label,
  });
  private done: () => void = () => {};
  private teams: [Contestant[], Contestant[]] = [[], []];

  /** The player's talents begin. */
  playTalentEffectStartAction(
    teams: [Contestant[], Contestant[]],
    callers: [Caller[], Caller[]],
    done: () => void,
  ): void {
    this.done = done;
    this.teams = teams;
    const { rencaiLay1, rencaiLay2, headLay1, headLay2, battleSpi1 } = this.ui;
    const [own, rival] = teams.map(team => new Map(team.map(one => [one.id, one]))) as [
      Side['members'],
      Side['members'],
    ];
    const sides: [Side, Side] = [
      { corner: rencaiLay1, callers: [...callers[0]], members: own, own: headLay1, others: headLay2 },
      { corner: rencaiLay2, callers: [...callers[1]], members: rival, own: headLay2, others: headLay1 },
    ];
    // Without callers the opening animation is skipped, but the chain still runs, so the closing
    // one plays and `done` is reached.
    if (callers.some(list => list.length))
      announce(battleSpi1, 'hanhua/hanhua', () => this.playNextTalentEffectAction(...sides));
    else this.playNextTalentEffectAction(...sides);
  }

  private get pace(): number {
    // Read afresh at each step, so a change of speed counts from the next step on.
    return this.node.get(Pace)?.curBei ?? 1;
  }

  /** Once one side has nothing more to say, the other goes on alone. */
  private playNextTalentEffectAction(side: Side, other: Side): void {
    const speaks = side.callers.length ? side : other;
    const caller = speaks.callers.shift();
    if (!caller) {
      announce(this.ui.battleSpi2, 'tanpan/tanpan', this.done);
      return;
    }
    // The turn passes to whichever side did not just speak. With three callers against one the
    // order is own, rival, own, own.
    const after =
      speaks === side
        ? () => this.playNextTalentEffectAction(other, side)
        : () => this.playNextTalentEffectAction(side, other);
    const talent = speaks.members.get(caller.talentId);
    // A caller who is not in his team is passed over. The others enter as not fighting, so with
    // plain name and no vehicle.
    if (talent)
      speaks.corner.enter(talent, false, this.pace, () =>
        this.playPlayerEffectAction(speaks, [...caller.calls], after),
      );
    else after();
  }

  private playPlayerEffectAction(side: Side, calls: Call[], done: () => void): void {
    const next = calls.shift();
    if (!next) {
      done();
      return;
    }
    const line = next.isCheer ? side.own : side.others;
    // Targets missing from that row give -1 and are dropped; left in, one would have no head and
    // end the call before the remaining targets.
    const places = next.targets.map(id => this.placeOf(line, id)).filter(place => place >= 0);
    side.corner.say(next.name, STEP / this.pace, () => {
      line.leave();
      this.playEffectTalentIntoAction(line, places, next, () => this.playPlayerEffectAction(side, calls, done));
    });
  }

  private placeOf(line: TeamLine, id: number): number {
    return this.teams[line.isRival ? 1 : 0].findIndex(one => one.id === id);
  }

  /** Everybody who is meant passes the middle and gets his share. */
  private playEffectTalentIntoAction(line: TeamLine, places: number[], said: Call, done: () => void): void {
    const place = places.shift();
    const speed = SPEED * this.pace;
    const head = place === undefined ? undefined : line.headAt(place);
    if (place === undefined || !head) {
      line.pass(speed, done);
      return;
    }
    // Time follows distance: from place 0 to place 2 is 200 units, about 0.17 seconds at pace 1.
    line.turnTo(place, line.secondsTo(place, speed), () => {
      this.float(line.isRival ? this.ui.addLab2 : this.ui.addLab1, said);
      CompAction.battleHeadEffect(head, STEP / this.pace, said.isCheer, () =>
        this.playEffectTalentIntoAction(line, places, said, done),
      );
    });
  }

  private float(label: Label, { isCheer, percent }: Call): void {
    label.text = `${isCheer ? '+' : '-'}${percent}%`;
    label.node.color = isCheer ? color.good.onDark : color.bad.onDark;
    label.node.active = true;
    const rise = moveBy(FLOAT / this.pace, { x: 0, y: RISE }).ease(backOut);
    // The move of zero length takes the rise back before the label is hidden; otherwise it would
    // climb 40 units with each use.
    label.node.run(sequence(rise, moveBy(0, { x: 0, y: -RISE }), hide()));
  }
}

/** Written across the ring. */
export function announce(node: Node, path: string, done: () => void): void {
  addNodeAndCreateSpineAction({
    node,
    path,
    fun() {
      node.active = false;
      done();
    },
  });
}
