import { reg } from '../core/registry';
import { Component, Label, Node, Sprite } from '../engine';
import { phaseLeft, phaseOf, UNION_BOARD } from '../player/activities';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { showMyRank } from '../ui/features/boards';
import type { Race } from '../ui/openers/ranks';
import { ResMgr } from '../ui/ResMgr';
import { datesOf } from './ActivityInfo';

/** Number of the picture that tells the phase, and what stands before the time that is left of it. */
const PHASES = {
  announced: [1, '开始倒计时 '],
  running: [2, '结束倒计时 '],
  ended: [3, '领奖倒计时 '],
} as const;

/** The poster of a race. */
export class RaceCard extends Component {
  private race: Race | null = null;
  private phase = '';
  private readonly ui = bind(this, {
    picSpr: Sprite,
    Lab: Label,
    state: Sprite,
    ruleBut: Node,
    neirongLab: Label,
    shijianLab: Label,
    daojishiLab: Label,
    wodeLab: Label,
    jiangliBut: Node,
    lingquBut: Node,
  });

  show(race: Race): void {
    this.race = race;
    this.phase = '';
    const { ui } = this;
    const { activityName, description, pic } = race.static;
    ui.Lab.text = activityName;
    ui.neirongLab.text = `内容：${description}`;
    ui.shijianLab.text = datesOf(race);
    ResMgr.loadSpf(`myGui/singleActivity/${pic}`, ui.picSpr);
    onTap(ui.ruleBut, () => reg.commonUi.createRuleLay(`<color=#925a40>${description}</color>`));
    for (const button of [ui.jiangliBut, ui.lingquBut]) onTap(button, () => reg.commonUi.careteRankRewardShow(race));
    this.showRank();
    this.tick();
  }

  /** The own place, and whether it has earned something. */
  showRank(): void {
    const { ui, race } = this;
    if (!race) return;
    const isUnions = race.static.childType === UNION_BOARD;
    const board = reg.userMgr.rankList[race.activityId];
    const place = board ? showMyRank(board.rank, isUnions ? 2 : 1) : '未上榜';
    ui.wodeLab.text = (isUnions ? '商会排名:' : '我的排名:') + place;
    bindUnder(ui.lingquBut, 'redSpr', Node).active = reg.userMgr.isRacePaying(race);
  }

  /** Once a second. */
  tick(): void {
    const { ui, race } = this;
    const phase = race && phaseOf(race.static);
    if (!phase || phase === 'gone') return;
    const [picture, caption] = PHASES[phase];
    ui.daojishiLab.text = caption + phaseLeft(race.static);
    if (phase === this.phase) return;
    this.phase = phase;
    ResMgr.loadSpf(`myGui/activity/state${picture}`, ui.state);
    ui.jiangliBut.active = phase !== 'ended';
    ui.lingquBut.active = phase === 'ended';
    this.showRank();
  }
}
