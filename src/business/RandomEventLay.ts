import { eventType } from '../core/enums/town';
import { reg } from '../core/registry';
import type { RandomEvent } from '../data/rows';
import { Button, Component, Label, Node, RichText, Sprite } from '../engine';
import { levelRow } from '../player/tables';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap, spareFingerOnTop } from '../ui/common/taps';
import { speedText } from '../ui/features/speed';
import { color, type Quality } from '../ui/kit/look';
import { ResMgr } from '../ui/ResMgr';
import { request } from '../ui/request';
import { PrizeSlots } from '../ui/widgets/PrizeSlots';

const INDENT = ' '.repeat(7);
const GOOD = 1;
/** The answer of somebody who only takes what a visitor brings. */
const TAKE = 0;
const OUTCOMES = {
  good: { text: '大额收入', color: '#d16d0b', face: 'icon/grinning-face-with-smiling-eyes' },
  poor: { text: '小额收入', color: '#a39aa5', face: 'icon/crying-face' },
};

/** Something has happened in town: a question with two answers, or a visitor with a present. */
export class RandomEventLay extends Component implements Told<'RandomEventLay'> {
  private eventId = 0;
  /** The talent who visits. */
  private randomNumber = 0;
  private readonly ui = bind(this, {
    buildLay: Node,
    buildSpr: Sprite,
    clerkSpr: Node,
    levelLab: Label,
    buildLab: Label,
    speedLab: Label,
    talentLay: Node,
    talentSpr: Node,
    lineRit: RichText,
    talentLab: Label,
    ownLab: Label,
    talentSpeedLab: Label,
    questionRit: RichText,
    answerLay: Node,
    answer1: Button,
    answer2: Button,
    resultLay: Node,
    faceSpr: Sprite,
    resultLab: Label,
    goldLab: Label,
    sureBut: Button,
    rewardLay: Node,
    prizes: PrizeSlots,
    getBut: Button,
  });

  setData({ eventId, randomNumber }: { eventId: number; randomNumber: number }): void {
    Object.assign(this, { eventId, randomNumber });
  }

  override onLoad(): void {
    const { ui, row } = this;
    if (!row) return;
    const isShop = row.type === eventType.SHOP;
    ui.buildLay.active = ui.answerLay.active = isShop;
    ui.talentLay.active = ui.rewardLay.active = !isShop;
    ui.questionRit.text = INDENT + row.emergencies;
    if (isShop) this.showShop(row);
    else this.showVisitor(row);
    onTap(ui.sureBut.node, () => this.node.destroy());
  }

  private get row(): RandomEvent | undefined {
    return reg.db.RandomEvent[this.eventId];
  }

  private showShop({ attachId, method }: RandomEvent): void {
    const { ui } = this;
    const { db, userMgr } = reg;
    const level = userMgr.buildList[attachId]?.level ?? 1;
    ResMgr.loadSpf(`myGui/build/${levelRow(attachId, level)?.pic}`, ui.buildSpr);
    ui.buildLab.text = db.BuildBaseDB[attachId]?.name ?? '';
    ui.levelLab.text = `LV${level}`;
    ui.speedLab.text = speedText(userMgr.getSingleBuildGoldSpeed(attachId));
    for (const [index, button] of [ui.answer1, ui.answer2].entries()) {
      bindUnder(button.node, 'lab', Label).text = method.split(';')[index] ?? '';
      onTap(button.node, () => this.answer(index));
    }
  }

  private answer(index: number): void {
    const row = this.row!;
    const speed = reg.userMgr.getSingleBuildGoldSpeed(row.attachId);
    request(reg.pb.M_ID_RANDOM_GET_REWARD, { id: this.eventId, param: index + 1 }, ({ event }) => {
      this.showResult(row, index, speed);
      if (event) reg.ui.main?.updateEventBtn(event);
    });
  }

  private showResult({ K, feedback, effect }: RandomEvent, index: number, speed: string): void {
    const { ui } = this;
    const { arith, audioMgr, lang } = reg;
    const isGood = Number(effect.split(',')[index]) === GOOD;
    const outcome = isGood ? OUTCOMES.good : OUTCOMES.poor;
    const gold = arith.mul(speed, K.split(',')[index]);
    ui.answerLay.active = false;
    ui.resultLay.active = true;
    spareFingerOnTop();
    ui.clerkSpr.active = isGood;
    ui.questionRit.text = INDENT + (feedback.split(';')[index] ?? '');
    ui.goldLab.text = lang.get('Common_gold', arith.getCostStrUnitNumber(gold));
    ui.resultLab.text = outcome.text;
    for (const { node } of [ui.goldLab, ui.resultLab]) node.color = outcome.color;
    ResMgr.loadSpf(outcome.face, ui.faceSpr);
    audioMgr.playSFX(isGood ? audioMgr.SOUND_PATH_EVENT_GOOD : audioMgr.SOUND_PATH_EVENT_BAD);
  }

  private showVisitor({ method, K }: RandomEvent): void {
    const { ui, randomNumber } = this;
    const { commonUi, db, userMgr } = reg;
    const talent = db.TalentDB[randomNumber];
    const owned = userMgr.talentList[randomNumber];
    ui.lineRit.text = method.split(';')[0] ?? '';
    commonUi.showTalentWholeIcon(ui.talentSpr, randomNumber);
    ui.talentLab.text = talent?.name ?? '';
    ui.talentLab.node.color = color.quality[(talent?.quality ?? 1) as Quality].light;
    ui.ownLab.text = owned ? '人才赚钱:' : '(人才未获得)';
    ui.talentSpeedLab.node.active = owned !== undefined;
    if (owned) ui.talentSpeedLab.text = `(${speedText(userMgr.getTalentSpeed(owned))})`;
    ui.prizes.show(K);
    onTap(ui.getBut.node, () => this.take(K));
  }

  private take(reward: string): void {
    const from = this.ui.getBut.node.worldPosition;
    request(reg.pb.M_ID_RANDOM_GET_REWARD, { id: this.eventId, param: TAKE }, ({ event }) => {
      if (event) reg.ui.main?.updateEventBtn(event);
      reg.commonUi.createRewardFloatEffect(reward, from);
      this.node.destroy();
    });
  }
}
