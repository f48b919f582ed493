import { sysRule } from '../core/enums/home';
import { unionFightStage } from '../core/enums/rivals';
import { reg } from '../core/registry';
import { Component, Label, Node, ProgressBar, RichText, Sprite } from '../engine';
import type { smUnionFightSyncCapitalPool, smUnionFightTalentInfo } from '../net/records';
import { FEWEST_TALENTS, getUnionFightStage } from '../player/unionWar';
import { num, sum } from '../player/values';
import { bind } from '../ui/bind';
import { opened, type Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { write } from '../ui/write';
import { foreignName } from './foreignName';

const { PQ, PP, MZ, KZ, JS } = unionFightStage;
const REWARDED = [2, 3];

/** What an hour is called, what it asks for, and what is said of it. */
const STAGES: Record<number, { picture: string; tips: string; hint?: string }> = {
  [PQ]: { picture: '002', tips: '使用秘笈可增强实力.', hint: '点击备战' },
  [PP]: { picture: '015', tips: '正在寻找弱鸡对手.' },
  [MZ]: { picture: '012', tips: '募集资金战胜对手可获得加成.', hint: '点击捐赠资金' },
  [KZ]: { picture: '001', tips: '就要开战了，好紧张.' },
  [JS]: { picture: '013', tips: '老板，商会战已经结束了.' },
};

/** The weekly war of the unions: who goes, who pays, and how long until it begins. */
export class UnionFightEntryLay extends Component implements Told<'UnionFightEntryLay'> {
  static readonly key = 'unionFightEntryLay';
  private info: smUnionFightTalentInfo | null = null;
  private stage: ReturnType<typeof getUnionFightStage> = null;
  private readonly ui = bind(this, {
    closeBut: Node,
    guizeBut: Node,
    renwuBut: Node,
    dianjiLay: Node,
    dianjiLab: Label,
    jieduanSpr: Sprite,
    timeLab: Label,
    juanzengBut: Node,
    jiangliBut: Node,
    zijinLay: Node,
    zijinPrb: ProgressBar,
    tipsRit: RichText,
  });

  setData(info: smUnionFightTalentInfo): void {
    this.info = info;
    if (this.loaded) this.updateUiInfo();
  }

  syncUnionFightTalentInfo(info: smUnionFightTalentInfo): void {
    this.setData(info);
    opened('unionFightChooseLay', 'UnionFightChooseLay')?.setData(info);
  }

  override onLoad(): void {
    const { ui } = this;
    onTap(ui.closeBut, () => this.node.destroy());
    onTap(ui.guizeBut, () => reg.commonUi.createRuleLay(sysRule.WORLD_PARTY_RULE));
    onTap(ui.renwuBut, () => this.act());
    this.updateUiInfo();
  }

  loopUpdate(): void {
    const now = reg.time.getServerTime();
    if (getUnionFightStage(now)?.stage !== this.stage?.stage) this.updateUiInfo();
    else this.ui.timeLab.text = reg.time.getTimeStrByTimeLong(num(this.stage?.end) - now);
  }

  /** Whose union has gathered more gold. */
  syncUnionFightCapitalPool({ myGold, enemyServerId, enemyUnionName, enemyGold }: smUnionFightSyncCapitalPool): void {
    const { arith, userMgr } = reg;
    const rivals = enemyServerId ? enemyGold : '0';
    const sum = num(myGold) + num(rivals);
    this.ui.zijinLay.active = true;
    this.ui.zijinPrb.progress = sum ? num(myGold) / sum : 0;
    write(this.node, {
      ownLab: `【${userMgr.getCurServer()?.name ?? ''}】${userMgr.union?.unionName ?? ''}`,
      ownGoldLab: arith.getCostStrUnitNumber(myGold),
      enemyLab: enemyServerId ? foreignName(enemyServerId, enemyUnionName) : '无',
      enemyGoldLab: arith.getCostStrUnitNumber(rivals),
    });
  }

  private get isReady(): boolean {
    return num(this.info?.nums) >= FEWEST_TALENTS;
  }

  private updateUiInfo(): void {
    const { ui, info, isReady } = this;
    this.stage = getUnionFightStage(reg.time.getServerTime());
    const stage = this.stage?.stage ?? JS;
    const { picture, tips, hint } = STAGES[stage]!;
    const lacking = stage === PQ ? '我方派遣人数不足10人，请尽快邀请各位大佬派遣人才.' : '派遣人数不足10人，参战失败.';
    ResMgr.loadSpf(`myGui/familyBattle/battle_fontImg_${picture}`, ui.jieduanSpr);
    ui.timeLab.node.parent!.active = stage !== JS;
    ui.dianjiLay.active = hint !== undefined && (isReady || stage === PQ);
    ui.dianjiLab.text = hint ?? '';
    ui.tipsRit.text = isReady ? tips : lacking;
    ui.juanzengBut.active = stage !== PQ && stage !== PP;
    ui.jiangliBut.active = stage === JS && REWARDED.includes(num(info?.rewardState));
    ui.zijinLay.active = false;
    write(this.node, {
      countLab: `${num(info?.nums)}/${reg.userMgr.unionStaticData?.MaxPeopleNum ?? 0}`,
      sumLab: sum(info?.talents.map(({ attr }) => attr) ?? []),
    });
    this.loopUpdate();
  }

  /** What the hour asks of the player. */
  private act(): void {
    const { info, isReady, stage } = this;
    if (!isReady && stage?.stage !== PQ) reg.commonUi.createShowTipInfo('派遣人数不足10人，参战失败');
    else if (stage?.stage === PQ && info) reg.commonUi.createUnionFightChooseLay(info);
    else if (stage?.stage === MZ) reg.commonUi.createUnionFightInspireLay();
    else if (stage?.stage === KZ) reg.commonUi.createShowTipInfo('战斗尚未开始');
  }
}
