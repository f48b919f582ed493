import { reg } from '../../core/registry';
import { Component, call, delay, expoOut, Label, moveTo, Node, Sprite, scaleTo, sequence } from '../../engine';
import { bind } from '../../ui/bind';
import { CompAction } from '../../ui/CompAction';
import { addNodeAndCreateSpineAction } from '../../ui/common/effects';
import { whenDrawn } from '../../ui/common/whenDrawn';
import { ResMgr } from '../../ui/ResMgr';
import { comeIn, goToTime, placeOf, stepAside } from '../core/entries';
import { digits, type Wave } from './wave';

const DROP = goToTime / 5;
const [GROW, HOLD] = [0.8, 0.2];
/** How far one companion of a boss walks behind the other. */
const SPACING = 80;
/** How high a boss is when he comes into view. */
const HEIGHT = 360;

/** The table in the middle: a rival on the far side, or a boss with his companions, and one of the player's talents. */
export class Faceoff extends Component {
  /** Divides the time of all that begins from now on. */
  pace = 1;
  private readonly ui = bind(this, {
    duishouSpr: Sprite,
    bossSpr: Sprite,
    xiaoguai1: Sprite,
    xiaoguai2: Sprite,
    xiaoguai3: Sprite,
    xiaoguai4: Sprite,
    fortuneSpr: Node,
    talentSpr: Node,
    talkSpr: Node,
    talkLab: Label,
    dalaoSpi: Node,
    fightSpi: Node,
  });

  private get companions(): Sprite[] {
    const { xiaoguai1, xiaoguai2, xiaoguai3, xiaoguai4 } = this.ui;
    return [xiaoguai1, xiaoguai2, xiaoguai3, xiaoguai4];
  }

  /** Both sides come in; `ready` follows when the rival has said what he has to say. */
  begin(wave: Wave, talentId: number, ready: () => void): void {
    const { ui } = this;
    const { isBoss, figure, stage } = wave;
    for (const { node } of [ui.duishouSpr, ui.bossSpr, ...this.companions]) node.active = false;
    for (const node of [ui.talkSpr, ui.talentSpr, ui.dalaoSpi, ui.fightSpi]) node.active = false;
    ui.fortuneSpr.active = !isBoss;
    ui.talkLab.text = wave.line || '让我看看你的本事';
    const talent = reg.db.TalentDB[talentId];
    const rivals = isBoss
      ? stage.bossIcon.split(';').map(name => ResMgr.checkFrontPath + name)
      : [`myGui/singleAvatar/${digits(100 * figure + 1)}`];
    const pictures = [...rivals, ...(talent ? [ResMgr.talentFrontPath + talent.icon] : [])];
    whenDrawn(this, pictures, () => {
      reg.fun.addTalentSkillEffect(talent, ui.talentSpr);
      if (isBoss) this.warn(rivals, ready);
      else this.meet(rivals[0]!, ready);
    });
  }

  /** What the fight looks like while both bars run down. */
  clash(isBoss: boolean): void {
    const name = `zhandoudonghua${isBoss ? 2 : 3}`;
    addNodeAndCreateSpineAction({ node: this.ui.fightSpi, path: `fight/${name}`, actionName: name });
  }

  hush(): void {
    this.ui.talkSpr.active = false;
  }

  private meet(rival: string, ready: () => void): void {
    const { duishouSpr, talentSpr } = this.ui;
    ResMgr.changeSpf(rival, duishouSpr);
    this.slide(duishouSpr.node, -1);
    this.slide(talentSpr, 1, () => this.talk(ready));
  }

  private warn([boss = '', companion = '']: string[], ready: () => void): void {
    const { bossSpr, dalaoSpi } = this.ui;
    ResMgr.changeSpf(boss, bossSpr);
    for (const sprite of this.companions) ResMgr.changeSpf(companion, sprite);
    addNodeAndCreateSpineAction({
      node: dalaoSpi,
      path: 'boss/dalaochumo',
      actionName: 'dalaochumo',
      timeScale: this.pace,
      fun: () => {
        dalaoSpi.active = false;
        this.drop(ready);
      },
    });
  }

  /** He comes down so hard that the screen shakes, and the others follow. */
  private drop(ready: () => void): void {
    const { bossSpr, talentSpr } = this.ui;
    const { node } = bossSpr;
    const place = placeOf(node);
    Object.assign(node, { active: true, x: place.x, y: place.y + HEIGHT });
    const land = call(() => {
      CompAction.singleScreenShake();
      for (const [i, { node }] of this.companions.entries()) {
        this.slide(node, i < 2 ? -1 : 1, i === 3 ? ready : undefined, SPACING * (i % 2));
      }
    });
    node.run(sequence(moveTo(DROP / this.pace, place), land));
    stepAside(talentSpr, 1);
    comeIn(talentSpr, undefined, this.pace, { ...placeOf(talentSpr), x: 0 });
  }

  private slide(node: Node, side: number, done?: () => void, behind = 0): void {
    stepAside(node, side, behind);
    comeIn(node, done, this.pace);
  }

  private talk(ready: () => void): void {
    const { talkSpr } = this.ui;
    Object.assign(talkSpr, { active: true, scale: 0.1 });
    talkSpr.run(sequence(scaleTo(GROW / this.pace, 1).ease(expoOut), delay(HOLD / this.pace), call(ready)));
  }
}
