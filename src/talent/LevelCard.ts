import { identityAddType } from '../core/enums/town';
import { reg } from '../core/registry';
import { Button, Component, Label, Node, Toggle } from '../engine';
import type { TalentEntry } from '../player/talents';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { heldAndNeeded } from '../ui/widgets/prices';
import { tint } from '../ui/widgets/states';

const { TALENT_TEN_UPDATE } = identityAddType;
const TEN = 10;

/** The next level with its price, or at the end of a star the next star. */
export class LevelCard extends Component {
  onRaise: ((times: number) => void) | null = null;
  private talent!: TalentEntry;
  private readonly ui = bind(this, {
    tenTog: Toggle,
    costLay: Node,
    heldLab: Label,
    costLab: Label,
    shengjiBut: Button,
    fullLab: Node,
  });

  override onLoad(): void {
    const { tenTog, shengjiBut } = this.ui;
    tenTog.checked = reg.userMgr.isTalentTenUpdate;
    tenTog.node.on('toggle', () => this.toggle());
    onTap(shengjiBut.node, () => this.raise());
    // The screen loads first, and has shown the price of one level.
    this.show(this.talent);
  }

  show(talent: TalentEntry): void {
    this.talent = talent;
    const { ui, isAtCap } = this;
    const hasNext = reg.db.TalentUpdateStarDB[talent.star + 1] !== undefined;
    ui.tenTog.node.active = !isAtCap;
    ui.costLay.active = !isAtCap;
    ui.shengjiBut.node.active = !isAtCap || hasNext;
    ui.shengjiBut.node.x = isAtCap ? 0 : UP_X;
    ui.fullLab.active = isAtCap && !hasNext;
    bindUnder(ui.shengjiBut.node, 'lab', Label).text = isAtCap ? '升星' : '升级';
    bindUnder(ui.shengjiBut.node, 'redSpr', Node).active = reg.userMgr.getTalentIsCanTuPo(talent);
    if (!isAtCap) this.showPrice();
  }

  private get isAtCap(): boolean {
    const { level, star } = this.talent;
    return level >= reg.db.TalentUpdateStarDB[star]!.level;
  }

  private get price(): string {
    return reg.userMgr.getTalentNextLevels(this.talent, this.times).price;
  }

  private get times(): number {
    return this.ui.tenTog.checked ? TEN : 1;
  }

  private showPrice(): void {
    const { ui, price } = this;
    const { arith, userMgr } = reg;
    const [held, needed] = heldAndNeeded(userMgr.talentExp, price);
    ui.heldLab.text = held;
    tint(ui.heldLab, arith.isBigSame(userMgr.talentExp, price));
    ui.costLab.text = `/ ${needed}`;
  }

  /** Ten levels a press are a privilege. */
  private toggle(): void {
    const { commonUi, db, lang, userMgr } = reg;
    if (!userMgr.isCanAddByIdentityType(db.StatusDB[userMgr.identityId], TALENT_TEN_UPDATE)) {
      this.ui.tenTog.checked = false;
      const first = userMgr.getFirstOpenByIdentityType(TALENT_TEN_UPDATE);
      if (first) commonUi.createShowTipInfo(lang.get('RC_open_ten_update', userMgr.getPlayerIdentityName(first)));
    }
    this.showPrice();
  }

  private raise(): void {
    const { goods, userMgr } = reg;
    const { talentId } = this.talent;
    if (this.isAtCap) {
      reg.commonUi.createTalentStarLay(this.talent);
      return;
    }
    userMgr.isTalentTenUpdate = this.ui.tenTog.checked;
    const price = { itemType: goods.PRIZE_TALENT_EXP, num: this.price, isGoTo: true, useParam: talentId };
    if (userMgr.isEnoughItemNum(price)) this.onRaise?.(this.times);
  }
}

/** Where the button stands beside its price. */
export const UP_X = 203;
