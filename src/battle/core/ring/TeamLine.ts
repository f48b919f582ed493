import { backOut, Component, call, type Easing, engine, linear, moveTo, Node, sequence } from '../../../engine';
import { bindUnder } from '../../../ui/bind';
import type { Contestant } from './Contestant';

const STEP = 100;
/** Beyond the last place that can be seen. */
const ASIDE = 400;
const IN_VIEW = 5;

/**
 * The heads of a team in a row that slides past the middle. Whoever is in the middle has his turn; those who wait stand
 * on the team's own side, the others have had theirs.
 */
export class TeamLine extends Component {
  isRival = false;
  private row = new Node('row');
  private heads: Node[] = [];
  /** On each head: that it has fallen, and that it fights. */
  private marks: { fallen: Node; fights: Node }[] = [];
  private middle = 0;

  /** Own heads wait at the left. */
  private get side(): number {
    return this.isRival ? -1 : 1;
  }

  seat(team: Contestant[]): void {
    const model = bindUnder(this.node.parent!, 'battleHeadNode', Node);
    this.row.destroy();
    this.row = new Node('row');
    this.node.add(this.row);
    this.heads = team.map((contestant, index) => {
      const head = engine.instantiate(model);
      Object.assign(head, { name: `talent${index + 1}`, x: -STEP * index * this.side });
      this.row.add(head);
      contestant.showHead(bindUnder(head, 'spr', Node));
      return head;
    });
    this.marks = this.heads.map(head => ({
      fallen: bindUnder(head, 'fallenSpr', Node),
      fights: bindUnder(head, 'kuangSpr', Node),
    }));
    this.leave();
  }

  headAt(place: number): Node | undefined {
    return this.heads[place];
  }

  get size(): number {
    return this.heads.length;
  }

  /** All wait beside the stage. */
  leave(): void {
    this.row.stopActions();
    this.row.x = -ASIDE * this.side;
    this.show(0, -1);
  }

  /** The one of that place comes to the middle. */
  turnTo(place: number, seconds: number, done?: () => void, easing: Easing = linear): void {
    this.show(this.middle, place);
    this.middle = place;
    this.slide(STEP * place, seconds, done, easing);
  }

  /** All pass to the other side. */
  pass(speed: number, done: () => void): void {
    const end = STEP * (this.size - 1) + ASIDE;
    this.slide(end, this.distance(end) / speed, done, linear);
  }

  secondsTo(place: number, speed: number): number {
    return this.distance(STEP * place) / speed;
  }

  /** As many as have fallen, and who fights now. */
  mark(fallen: number): void {
    for (const [index, mark] of this.marks.entries()) {
      mark.fallen.active = index < fallen;
      mark.fights.active = index === fallen;
    }
  }

  follow(fallen: number, seconds: number, done?: () => void): void {
    this.mark(fallen);
    this.turnTo(fallen, seconds, done, backOut);
  }

  private distance(x: number): number {
    return Math.abs(x * this.side - this.row.x);
  }

  private slide(x: number, seconds: number, done: (() => void) | undefined, easing: Easing): void {
    this.row.stopActions();
    this.row.run(
      sequence(
        moveTo(seconds, { x: x * this.side, y: 0 }).ease(easing),
        call(() => done?.()),
      ),
    );
  }

  /** Only heads near the middle are drawn, however many there are. */
  private show(from: number, to: number): void {
    const [first, last] = [Math.min(from, to) - IN_VIEW, Math.max(from, to) + IN_VIEW];
    for (const [index, head] of this.heads.entries()) head.active = index >= first && index <= last;
  }
}
