/*
 * Shows the result of a cooperation: both companies, the owners' friendship and the two prizes.
 * setData must come before onLoad, since show reads both companies and the multiplier there. Later
 * changes of the friendship come in through updateCohesion, which rewrites that one label. The
 * prizes are calculated here for display from the two companies and the multiplier; the button
 * plays an effect and closes the screen.
 */
import { reg } from '../core/registry';
import { Component, Label, Node, Sprite } from '../engine';
import type { CooperationTemp } from '../net/records';
import { cooperationCards, cooperationGold } from '../player/companies';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { addCommonGoodInfo } from '../ui/common/cells';
import { entriesOf } from '../ui/common/prizes';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { getCohesionTimesRes } from '../ui/features/companies';
import { ResMgr } from '../ui/ResMgr';
import { showPicture } from '../ui/showPicture';
import { write } from '../ui/write';
import { industryOf } from './CompanyChoice';

declare module '../core/registry' {
  interface Screens {
    cooperationSuccess: CooperationSuccessLay;
  }
}

const COINS = 10;

/** Two companies have come to terms; both gain. */
export class CooperationSuccessLay extends Component implements Told<'CooperationSuccessLay'> {
  static readonly key = 'cooperationSuccess';
  private own!: CooperationTemp;
  private partner!: CooperationTemp;
  /** What their friendship has multiplied. */
  private times = 1;
  private readonly ui = bind(this, {
    biaotiLab: Label,
    caidaiSpi: Node,
    qiye1: Node,
    qiye2: Node,
    cohesionLay: Node,
    cohesionLab: Label,
    gain1: Node,
    gain2: Node,
    quedingBut: Node,
  });

  setData(own: CooperationTemp, partner: CooperationTemp, times: number): void {
    Object.assign(this, { own, partner, times });
  }

  override onLoad(): void {
    const { audioMgr, commonUi, fun } = reg;
    const { quedingBut, caidaiSpi } = this.ui;
    audioMgr.playSFX(audioMgr.SOUND_PATH_THUMBS_UP);
    fun.addNodeAndCreateSpineAction({ node: caidaiSpi, path: 'caidai/caidai' });
    onTap(quedingBut, () => {
      // The effect takes its starting point from the button, so it is created before the node is
      // destroyed.
      commonUi.createConsortiumGetRewardEffect(quedingBut.worldPosition, null, COINS);
      this.node.destroy();
    });
    this.show();
  }

  /** Working together has brought them closer; word of it comes after this screen. */
  updateCohesion(): void {
    const { nickName, userid } = this.partner;
    // For a stranger there is no cohesion to read; the text is written all the same, but show
    // hides its row.
    this.ui.cohesionLab.text = `与${nickName}的亲密度：${num(reg.userMgr.getFriendById(userid)?.cohesion)}`;
  }

  private show(): void {
    const { goods, lang, userMgr } = reg;
    const { own, partner, times, ui } = this;
    const friend = userMgr.getFriendById(partner.userid);
    this.showSide(ui.qiye1, own, '我的企业');
    this.showSide(ui.qiye2, partner, `${partner.nickName}的企业`);
    ui.biaotiLab.text = lang.get(friend ? 'ZLHZ_hezuochenggongLab2' : 'ZLHZ_hezuochenggongLab1');
    ui.cohesionLay.active = friend !== null;
    this.updateCohesion();
    // The card depends on the partner's company, while its amount is worked out from both
    // companies and the multiplier.
    const card = userMgr.getOutputExpandCard(partner);
    // Prizes are passed as text in the form id=amount, so 3 pieces of card 12 become 12=3, which
    // showGain takes apart again with entriesOf.
    this.showGain(ui.gain1, `${card}=${cooperationCards(own, partner, times)}`);
    this.showGain(ui.gain2, `${goods.PRIZE_GOLD_ID}=${cooperationGold(userMgr, own, partner, times)}`);
  }

  private showSide(side: Node, company: CooperationTemp, whose: string): void {
    const { pic } = reg.db.InvestCompanyDB[company.typeId] ?? {};
    // The picture's file name is pic from the table with -1 added.
    ResMgr.loadSpf(`${ResMgr.investFrontPath}${pic}-1`, bindUnder(side, 'companySpr', Sprite));
    write(side, { nameLab: `${whose}：${company.name}`, typeLab: `行业：${industryOf(company)}` });
    // Both sides show the same multiplier, as it belongs to the pair.
    showPicture(bindUnder(side, 'beiSpr', Sprite), getCohesionTimesRes(this.times));
  }

  private showGain(gain: Node, prize: string): void {
    // Just the first entry is used, and each caller passes a single one. Without an entry typeId
    // falls back to 0, and the name is empty if the table has no such row.
    const [reward] = entriesOf(prize);
    const { typeId = 0 } = reward ?? {};
    addCommonGoodInfo({ node: bindUnder(gain, 'itemSpr', Node), reward, isHaveFrame: true, isShowInfo: true });
    bindUnder(gain, 'itemLab', Label).text = reg.db.GoodsDB[typeId]?.name ?? '';
    // The tag depends on the two companies and not on the prize, so it appears on both gains or on
    // neither.
    bindUnder(gain, 'doubleSpr', Node).active = this.own.typeId === this.partner.typeId;
  }
}
