import { battleType } from '../../core/enums/rivals';
import { reg } from '../../core/registry';
import { Button, Component, Label, Node, Sprite, Toggle } from '../../engine';
import type { ConsortiumTemp } from '../../net/records';
import { num } from '../../player/values';
import { bind, bindUnder } from '../../ui/bind';
import { onTap } from '../../ui/common/taps';
import { ResMgr } from '../../ui/ResMgr';
import { request } from '../../ui/request';
import { enableButton } from '../../ui/widgets/states';

const SLOTS = [1, 2, 3, 4, 5, 6];
const NOBODY = 500000;
const AT_ONCE = 10;

/** A rival has been found: who waits, who goes, and what lifts their spirits before the fight. */
export class MatchFace extends Component {
  private readonly ui = bind(this, {
    duishouLab: Label,
    titleSpr: Node,
    rivalScoreLab: Label,
    rivalCountLab: Label,
    ownScoreLab: Label,
    ownCountLab: Label,
    abilityLab: Label,
    effectLab: Label,
    sumLab: Label,
    shilianToggle: Toggle,
    costLay: Node,
    costLab: Label,
    guwuBut: Button,
    caidaiSpi: Node,
    chuzhanBut: Node,
  });

  override onLoad(): void {
    const { chuzhanBut, guwuBut, shilianToggle } = this.ui;
    shilianToggle.checked = reg.userMgr.consortiumIsMultiGuWu;
    shilianToggle.node.on('toggle', () => this.updateByBuffInfo());
    onTap(guwuBut.node, () => this.inspire());
    onTap(chuzhanBut, () => this.fight());
    // What a won fight brings is told ahead of it, and lies beneath it only if neither has to load by then.
    for (const screen of ['CJ_huodewupinLay', 'ZD_zhandouLay']) ResMgr.loadPre(`prefabs/${screen}`, () => {});
  }

  show(match: ConsortiumTemp): void {
    const { ui } = this;
    const { commonUi, db, lang } = reg;
    const { talentIdList } = match;
    ui.duishouLab.text = match.enemyName || lang.get('consortiumLay_duishouLab_Lab');
    ui.rivalScoreLab.text = num(match.enemyScore);
    // Nobody knows whom the other side will send.
    ui.rivalCountLab.text = '？';
    ui.ownScoreLab.text = match.score;
    ui.ownCountLab.text = talentIdList.length;
    commonUi.updateIndetityInfoByData(ui.titleSpr, match.enemytitleId, match.enemyTitleName);
    for (const number of SLOTS) {
      const slot = bindUnder(this.node, `slot${number}`, Node);
      const talentId = talentIdList[number - 1];
      ResMgr.loadSpf(`ui/card-${db.TalentDB[talentId ?? 0]?.quality ?? 0}`, slot.get(Sprite));
      commonUi.showTalentMatchIcon(bindUnder(slot, 'talentSpr', Node), talentId ?? NOBODY);
    }
    this.updateByBuffInfo();
  }

  /** Also once a second: with more gold a tap takes more steps. */
  updateByBuffInfo(): void {
    const { ui, next } = this;
    const { arith, db, userMgr } = reg;
    const { buyBuffTimes, talentIdList } = this.match;
    const additionAt = (step: number) => db.ConsortiumBuffDB[step]?.attributeAddition;
    const now = additionAt(buyBuffTimes);
    const gain = num(additionAt(buyBuffTimes + next.steps)) - num(now);
    const ability = arith.mul(userMgr.getDATalentAllAttriValue(talentIdList), 1000 + num(now));
    ui.abilityLab.text = arith.getCostStrUnitNumber(arith.div(ability, 1000));
    ui.sumLab.text = now === undefined ? '-' : `${Math.trunc(now / 10)}%`;
    ui.effectLab.text = next.steps ? `+${Math.trunc(gain / 10)}%` : '已满级';
    ui.costLay.active = next.steps > 0;
    ui.costLab.text = arith.getCostStrUnitNumber(next.price);
    enableButton(ui.guwuBut, next.steps > 0, '鼓舞已满级');
  }

  private get match(): Pick<ConsortiumTemp, 'buyBuffTimes' | 'talentIdList'> {
    return reg.userMgr.consortium ?? { buyBuffTimes: 0, talentIdList: [] };
  }

  private get times(): number {
    return this.ui.shilianToggle.checked ? AT_ONCE : 1;
  }

  private get next(): { steps: number; price: string } {
    return reg.userMgr.getNextCheers(this.match, this.times);
  }

  private inspire(): void {
    const { audioMgr, commonUi, fun, goods, pb, userMgr } = reg;
    const { shilianToggle, caidaiSpi } = this.ui;
    userMgr.consortiumIsMultiGuWu = shilianToggle.checked;
    const check = { itemType: goods.PRIZE_GOLD_ID, num: this.next.price, isGoTo: true };
    if (!userMgr.isEnoughItemNum(check)) return;
    request(pb.M_ID_CONSORTIUM_BUYBUFF, { buyTimes: this.times }, ({ buyBuffTimes }) => {
      if (userMgr.consortium) userMgr.consortium.buyBuffTimes = num(buyBuffTimes);
      commonUi.createShowTipInfo('鼓舞成功!');
      audioMgr.playSFX(audioMgr.SOUND_PATH_THUMBS_UP);
      if (!this.valid) return;
      this.updateByBuffInfo();
      fun.addNodeAndCreateSpineAction({ node: caidaiSpi, path: 'caidai/caidai' });
    });
  }

  private fight(): void {
    const { commonUi, pb, userMgr } = reg;
    request(pb.M_ID_CONSORTIUM_FIGHT, null, fight =>
      commonUi.createBattleLay({
        ...fight,
        state: battleType.CONSORTIUM,
        enemyTalents: fight.enemyTalentList,
        enemyVehicleList: fight.vehicleList,
        talentIds: fight.talentIdList,
        enemyPlayerName: userMgr.consortium?.enemyName ?? '',
        before: userMgr.consortium,
      }),
    );
  }
}
