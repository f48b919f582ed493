import { Component, Label, Node } from '../../../engine';
import type { FinanceFightDetailTemp } from '../../../net/records';
import { bind, bindUnder } from '../../../ui/bind';
import { CompAction } from '../../../ui/CompAction';
import { addNodeAndCreateSpineAction } from '../../../ui/common/effects';
import type { Contestant } from './Contestant';
import { Corner } from './Corner';
import { Pace } from './Pace';
import { TeamLine } from './TeamLine';

/** Frames in which a blow takes effect at the usual speed. */
const maxBaseIndex = 40;
const talentListGoToTime = 1;

/** One of the two teams while it fights. */
class Team {
  fallen = 0;
  /** Who stands in the ring, with what he is shown to have left. */
  private id: number | null = null;
  maxHp = 0;
  curHp = 0;
  /** What the blow leaves him. */
  private endHp = 0;
  drop = 0;

  constructor(
    readonly corner: Corner,
    readonly line: TeamLine,
    private readonly countLab: Label,
    readonly members: Map<number, Contestant>,
  ) {}

  /** Whether somebody new steps into the ring; the one before has fallen then. */
  meet(id: number, maxHp: number): boolean {
    if (this.id === id) return false;
    if (this.id !== null) this.fallen++;
    Object.assign(this, { id, maxHp, curHp: maxHp });
    return true;
  }

  playBattleTalentListByPlayerUpdate(pace: number, done?: () => void): void {
    const { size } = this.line;
    this.countLab.text = `${size - this.fallen}/${size}`;
    this.countLab.node.parent!.active = true;
    this.line.follow(this.fallen, talentListGoToTime / pace, done);
  }

  playTalentIntoBattle(pace: number, done?: () => void): void {
    this.corner.enter(this.members.get(this.id!)!, true, pace, done);
    this.corner.showPlayerBlood(this.curHp, this.maxHp);
  }

  /** A blow from what is left down to `end`, in so many frames. */
  take(end: number, frames: number, pace: number): void {
    this.curHp = Math.trunc(this.curHp);
    this.corner.strike(this.curHp - end, pace);
    this.endHp = end;
    this.drop = Math.trunc((this.curHp - end) / frames) + 1;
  }

  /** Whether that was all of it. */
  sink(): boolean {
    this.curHp = Math.max(this.endHp, this.curHp - this.drop);
    this.corner.showPlayerBlood(this.curHp, this.maxHp);
    return this.curHp === this.endHp;
  }
}

/** Plays duels one after another: heads move up, fighters step in, and both lose what the blow costs them. */
export class Ring extends Component {
  private own!: Team;
  private rival!: Team;
  private duels: FinanceFightDetailTemp[] = [];
  private ended: (() => void) | null = null;
  /** Frames of the blow that are left; null while nobody strikes. */
  private frames: number | null = null;
  /** Whom it fells. */
  private beaten: Corner[] = [];
  private readonly ui = bind(this, {
    battleLay: Node,
    rencaiLay1: Corner,
    rencaiLay2: Corner,
    headLay1: TeamLine,
    headLay2: TeamLine,
    countLay1: Node,
    countLay2: Node,
    pkSpi: Node,
    lianshengLab: Label,
  });

  get pace(): number {
    return this.node.get(Pace)?.curBei ?? 1;
  }

  /** Empties the ring and lets both teams wait beside it. */
  seat(own: Contestant[], rivals: Contestant[]): void {
    const { rencaiLay1, rencaiLay2, headLay1, headLay2, countLay1, countLay2, lianshengLab } = this.ui;
    const team = (corner: Corner, line: TeamLine, count: Node, members: Contestant[]) => {
      corner.clear();
      line.seat(members);
      count.active = false;
      return new Team(corner, line, bindUnder(count, 'lab', Label), new Map(members.map(one => [one.id, one])));
    };
    this.own = team(rencaiLay1, headLay1, countLay1, own);
    this.rival = team(rencaiLay2, headLay2, countLay2, rivals);
    lianshengLab.node.active = false;
    this.beaten = [];
  }

  /** Whoever belongs to neither team has no part in it. */
  playBattleStartAction(duels: FinanceFightDetailTemp[], ended: () => void): void {
    const isKnown = ({ selfTalentId, enemyTalentId }: FinanceFightDetailTemp) =>
      this.own.members.has(selfTalentId) && this.rival.members.has(enemyTalentId);
    this.duels = duels.filter(isKnown);
    this.ended = ended;
    this.updateNextPlayData();
  }

  /** What is under way has no end any more. */
  stop(): void {
    this.ended = null;
    this.frames = null;
  }

  private updateNextPlayData(): void {
    const { own, rival, pace } = this;
    const duel = this.duels.shift();
    if (!this.ended) return;
    if (!duel) {
      this.ended();
      return;
    }
    const ownEnters = own.meet(duel.selfTalentId, duel.selfMaxHp);
    const rivalEnters = rival.meet(duel.enemyTalentId, duel.enemyMaxHp);
    if (rivalEnters && rival.fallen) this.cheer(rival.fallen);
    own.playBattleTalentListByPlayerUpdate(pace);
    rival.playBattleTalentListByPlayerUpdate(pace, () => {
      if (!this.ended) return;
      const begin = () => this.playFightingAction(duel);
      if (ownEnters) own.playTalentIntoBattle(this.pace, begin);
      if (rivalEnters) rival.playTalentIntoBattle(this.pace, ownEnters ? undefined : begin);
      if (!ownEnters && !rivalEnters) begin();
    });
  }

  private cheer(streak: number): void {
    const { lianshengLab } = this.ui;
    lianshengLab.text = `连胜${streak}`;
    CompAction.shuToBigShuToSmall({ node: lianshengLab.node });
  }

  private playFightingAction({ selfEndHp, enemyEndHp }: FinanceFightDetailTemp): void {
    if (!this.ended) return;
    const { own, rival, pace, ui } = this;
    const frames = Math.trunc(maxBaseIndex / pace);
    const [ownEnd, rivalEnd] = [selfEndHp, enemyEndHp].map(end => Math.max(0, Math.trunc(end))) as [number, number];
    own.take(ownEnd, frames, pace);
    rival.take(rivalEnd, frames, pace);
    this.frames = frames;
    this.beaten = [...(ownEnd ? [] : [own.corner]), ...(rivalEnd ? [] : [rival.corner])];
    addNodeAndCreateSpineAction({ node: ui.pkSpi, path: 'lights/lights', actionName: rivalEnd ? 'hong' : 'lai' });
  }

  override update(): void {
    if (this.frames === null) return;
    const { own, rival } = this;
    if (this.frames > 0) {
      const areOver = [own.sink(), rival.sink()];
      this.frames = areOver.includes(false) ? this.frames - 1 : 0;
      return;
    }
    this.frames = null;
    this.settle();
    this.updateNextPlayData();
  }

  /** The stage trembles when somebody falls, and only then. */
  private settle(): void {
    for (const corner of this.beaten) corner.fall(this.pace);
    if (this.beaten.length) CompAction.singleScreenShake(this.ui.battleLay, 16);
  }
}
