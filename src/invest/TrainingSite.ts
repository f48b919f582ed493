import { reg } from '../core/registry';
import { Button, Component, Label, Node, Sprite } from '../engine';
import type { singleHoleTemp, TalentLearnSiteTemp } from '../net/records';
import { findRow } from '../player/tables';
import { canGrow, nextSeatPrice, type SeatState, seatState, trainingEnd } from '../player/training';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { color } from '../ui/kit/look';
import { ResMgr } from '../ui/ResMgr';
import { showPicture } from '../ui/showPicture';
import { CountdownLine } from '../ui/widgets/CountdownLine';

/** What a seat shows: two more than there are states, for those that are still to be bought. */
type Look = SeatState | 'next' | 'locked';

interface Actions {
  collect(): void;
  choose(): void;
  expand(): void;
  grow(): void;
}

const FADED = 110;
const INKS: Record<Look, string> = {
  finished: color.good.onDark,
  training: color.text.onDark,
  free: color.good.onDark,
  spent: color.bad.onDark,
  next: color.text.onDarkGold,
  locked: color.text.onDark,
};

export const outputOf = ({ lv }: TalentLearnSiteTemp): number =>
  findRow(reg.db.InvestLevelDB, { level: lv })?.addExperience ?? 0;

/** A row of the training list: a company's house, what an armchair there teaches, and its seats. */
export class TrainingSite extends Component {
  private talentLearnData!: TalentLearnSiteTemp;
  private readonly ui = bind(this, {
    companySpr: Sprite,
    nameLab: Label,
    lvLab: Label,
    expLab: Label,
    lvupBut: Button,
    markSpr: Sprite,
    seat1: Node,
    seat2: Node,
    seat3: Node,
    seat4: Node,
  });

  show(site: TalentLearnSiteTemp, actions: Actions): void {
    const { ui } = this;
    const { name, pic } = reg.db.InvestCompanyDB[site.investmentId]!;
    const looks = site.holes.map(seat => seatState(seat));
    this.talentLearnData = site;
    ResMgr.changeSpf(`${ResMgr.investFrontPath}${pic}-3`, ui.companySpr);
    ui.nameLab.text = name;
    ui.lvLab.text = `LV${site.lv}`;
    ui.expLab.text = outputOf(site);
    bindUnder(ui.lvupBut.node, 'redSpr', Node).active = canGrow(reg.userMgr, site);
    onTap(ui.lvupBut.node, actions.grow);
    const mark = looks.includes('finished') ? 'lingqu' : looks.includes('free') ? 'begin' : '';
    showPicture(ui.markSpr, mark && `myGui/invest/rc_zi_${mark}`);
    for (const [index, node] of this.seats.entries()) showSeat(node, this.lookOf(index), site.holes[index], actions);
  }

  /** A seat that was just bought. */
  unlock(): void {
    const node = this.seats[this.talentLearnData.totalHole - 1]!;
    const fun = () => reg.commonUi.createShowTipInfo('增加成功');
    reg.fun.addNodeAndCreateSpineAction({ node, path: 'rencai/kaisuoo', fun });
  }

  private get seats(): Node[] {
    const { seat1, seat2, seat3, seat4 } = this.ui;
    return [seat1, seat2, seat3, seat4];
  }

  /** The next one can be bought while there is a price for it. */
  private lookOf(index: number): Look {
    const { holes, totalHole } = this.talentLearnData;
    const seat = holes[index];
    if (seat) return seatState(seat);
    return index === totalHole && nextSeatPrice(Object.values(reg.userMgr.talentLearns)) ? 'next' : 'locked';
  }
}

const tip = (text: string) => reg.commonUi.createShowTipInfo(text);

/** Seats are used again for other sites, so every part is set. */
function showSeat(node: Node, look: Look, seat: singleHoleTemp | undefined, actions: Actions): void {
  const isTaken = look === 'finished' || look === 'training';
  const label = bindUnder(node, 'stateLab', Label);
  const countdown = bindUnder(node, 'stateLab', CountdownLine);
  const taps: Record<Look, () => void> = {
    finished: actions.collect,
    training: () => tip('正在学习中，请稍候'),
    free: actions.choose,
    spent: () => tip('这个席位今天的次数用完了'),
    next: actions.expand,
    locked: () => tip('请先拓展前面的席位'),
  };
  bindUnder(node, 'chairSpr', Node).opacity = look === 'next' || look === 'locked' ? FADED : 255;
  bindUnder(node, 'talentLay', Node).active = isTaken;
  bindUnder(node, 'addSpr', Node).active = look === 'free' || look === 'next';
  bindUnder(node, 'lockSpr', Node).active = look === 'locked';
  bindUnder(node, 'stateSpr', Node).active = look !== 'locked';
  label.node.color = INKS[look];
  label.text = textOf(look, seat);
  countdown.until(look === 'training' ? trainingEnd(seat!) : 0);
  if (isTaken) reg.commonUi.showTalentHead(bindUnder(node, 'headSpr', Node), seat!.talentId);
  onTap(node, taps[look]);
}

function textOf(look: Look, seat: singleHoleTemp | undefined): string {
  if (look === 'finished') return '可领取';
  return look === 'next'
    ? reg.lang.get('TZ_xiweituozhan_biaotiLab')
    : `${seat?.learnTimes ?? 0}/${num(reg.db.INVEST_TALENT_CANLEARN_TIMES)}`;
}
