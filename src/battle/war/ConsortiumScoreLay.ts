import { reg } from '../../core/registry';
import type { BusinessBoss, TrialBoss } from '../../data/rows';
import { Button, Component, Label, Node, Sprite } from '../../engine';
import { num } from '../../player/values';
import { bind, bindUnder } from '../../ui/bind';
import { showRedPoint } from '../../ui/common/redPoints';
import { onTap } from '../../ui/common/taps';
import { ResMgr } from '../../ui/ResMgr';
import { request } from '../../ui/request';
import { ScrollViewEx } from '../../ui/ScrollViewEx';
import { fillList } from '../../ui/widgets/fillList';
import { PrizeSlots } from '../../ui/widgets/PrizeSlots';
import { enableButton } from '../../ui/widgets/states';

declare module '../../core/registry' {
  interface Screens {
    consortiumScoreLay: ConsortiumScoreLay;
  }
}

const COLUMNS = 5;
const UNBEATEN = '请先通关本试炼';
const CLAIMED = '已领取过';
const tip = (text: string) => reg.commonUi.createShowTipInfo(text);
const countOf = ({ reward }: TrialBoss) => reward.split('=')[1] ?? '';

/** Trial by trial: a prize for the first victory over each boss, and a large one for all of them, strictly in order. */
export class ConsortiumScoreLay extends Component {
  static readonly key = 'consortiumScoreLay';
  private bossData!: BusinessBoss;
  private readonly ui = bind(this, {
    viewSpr: Sprite,
    nameLab: Label,
    leftBut: Node,
    rightBut: Node,
    list: ScrollViewEx,
    prizes: PrizeSlots,
    lingquBut: Button,
  });

  override onLoad(): void {
    const { leftBut, lingquBut, list, rightBut } = this.ui;
    this.bossData = nextToClaim();
    onTap(leftBut, () => this.turnTo(this.bossData.id - 1));
    onTap(rightBut, () => this.turnTo(this.bossData.id + 1));
    onTap(lingquBut.node, () => this.claimTrial());
    fillList(list, {
      columns: COLUMNS,
      records: () => Object.values(this.bossData.static ?? {}),
      fill: (cell, boss) => this.fill(cell, boss),
    });
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    const { ui, bossData: trial } = this;
    const { db, userMgr } = reg;
    ui.nameLab.text = trial.name;
    ResMgr.changeSpf(ResMgr.singleGounpFrontPath + trial.icon, ui.viewSpr);
    ui.leftBut.active = trial.id > num(db.BUSSINESS_BOSS_DEFAULE_OPEN_ID);
    ui.rightBut.active = db.BusinessBossDB[trial.id + 1] !== undefined;
    const waiting = nextPrizes();
    showRedPoint(
      ui.leftBut,
      waiting.some(id => id < trial.id),
    );
    showRedPoint(
      ui.rightBut,
      waiting.some(id => id > trial.id),
    );
    const isPassed = trial.id < userMgr.bussinessBossUnlockId;
    const isClaimed = trial.id <= userMgr.bussinessBossPassRewardId;
    enableButton(ui.lingquBut, isPassed && !isClaimed, isClaimed ? CLAIMED : UNBEATEN);
    showRedPoint(ui.lingquBut.node, isPassed && trial.id === userMgr.bussinessBossPassRewardId + 1);
    ui.prizes.show(trial.passPrize);
    ui.list.reloadData();
  }

  private fill(cell: Node, boss: TrialBoss): void {
    const { bussinessBossFirstKillId: firstKillId, bussinessBossRewardId: rewardId } = reg.userMgr;
    const head = bindUnder(cell, 'bossSpr', Sprite);
    ResMgr.loadSpf(`myGui/singleCheckHead/${boss.bossIcon}`, head);
    head.grey = boss.index > firstKillId;
    bindUnder(cell, 'countLab', Label).text = countOf(boss);
    bindUnder(cell, 'takenSpr', Node).active = boss.index <= rewardId;
    bindUnder(cell, 'redSpr', Node).active = boss.index === rewardId + 1 && boss.index <= firstKillId;
    onTap(bindUnder(cell, 'bossBut', Node), () => this.claimBoss(boss, cell));
  }

  private claimBoss({ index, reward }: TrialBoss, cell: Node): void {
    const { commonUi, pb, userMgr } = reg;
    const next = userMgr.bussinessBossRewardId + 1;
    if (index > userMgr.bussinessBossFirstKillId) tip('还未击败');
    else if (index < next) tip('奖励已领取');
    else if (index > next) tip('请先领取之前奖励');
    else {
      request(pb.M_ID_CONSORTIUM_BOSS_REWARD, null, () => commonUi.createRewardFloatEffect(reward, cell.worldPosition));
    }
  }

  private claimTrial(): void {
    const { commonUi, pb, userMgr } = reg;
    const { id, passPrize } = this.bossData;
    const next = userMgr.bussinessBossPassRewardId + 1;
    if (id >= userMgr.bussinessBossUnlockId) tip(UNBEATEN);
    else if (id < next) tip(CLAIMED);
    else if (id > next) tip('请先领取之前关卡奖励');
    else request(pb.M_ID_CONSORTIUM_BOSS_PASS_REWARD, null, () => commonUi.createRewardGet({ reward: passPrize }));
  }

  private turnTo(id: number): void {
    const trial = reg.db.BusinessBossDB[id];
    if (!trial) return;
    if (id > this.bossData.id && id > reg.userMgr.bussinessBossUnlockId) {
      tip(UNBEATEN);
      return;
    }
    this.bossData = trial;
    this.updateUiInfo();
  }
}

/** The trials whose prizes can be claimed now: at most one for a boss and one for all of them. */
function nextPrizes(): number[] {
  const { bussinessBossFirstKillId, bussinessBossPassRewardId, bussinessBossRewardId, bussinessBossUnlockId } =
    reg.userMgr;
  const next = bussinessBossPassRewardId + 1;
  return [
    ...(bussinessBossRewardId < bussinessBossFirstKillId ? [nextToClaim().id] : []),
    ...(next < bussinessBossUnlockId ? [next] : []),
  ];
}

/** The trial with the next prize for a boss; the last one when all are claimed. */
function nextToClaim(): BusinessBoss {
  const trials = Object.values(reg.db.BusinessBossDB);
  const next = reg.userMgr.bussinessBossRewardId + 1;
  const holds = (trial: BusinessBoss) => Object.values(trial.static ?? {}).some(({ index }) => index === next);
  return trials.find(holds) ?? trials.at(-1)!;
}
