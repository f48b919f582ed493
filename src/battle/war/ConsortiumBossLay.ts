import { shopSingleType } from '../../core/enums/goods';
import { sysRule } from '../../core/enums/home';
import { reg } from '../../core/registry';
import type { BusinessBoss } from '../../data/rows';
import { Label, Node, RichText, ScrollView, Sprite } from '../../engine';
import { mostChallenges, nextChallenge, regainChallenges } from '../../player/trials';
import { num, sum } from '../../player/values';
import { bind, bindUnder } from '../../ui/bind';
import { ShownPanel } from '../../ui/common/keys';
import { onTap } from '../../ui/common/taps';
import { ResMgr } from '../../ui/ResMgr';
import { request } from '../../ui/request';
import { ScrollViewEx } from '../../ui/ScrollViewEx';
import { fillList } from '../../ui/widgets/fillList';
import { write } from '../../ui/write';
import { arenaOf } from './CommonBossBattleLay';

declare module '../../core/registry' {
  interface Screens {
    consortiumBossLay: ConsortiumBossLay;
  }
}

const IN_VIEW = 3;

/** The trials that are open, the newest at the foot, and the next one still closed. */
export class ConsortiumBossLay extends ShownPanel {
  static readonly key = 'consortiumBossLay';
  private trials: BusinessBoss[] = [];
  private readonly ui = bind(this, {
    currency: Node,
    duihuanBut: Node,
    shoushaBut: Node,
    helpBut: Node,
    timesLab: Label,
    cdLab: Label,
    todayLab: RichText,
    list: ScrollViewEx,
  });

  override onLoad(): void {
    const { commonUi } = reg;
    const { duihuanBut, helpBut, list, shoushaBut } = this.ui;
    onTap(duihuanBut, () => commonUi.createShopSingleLay(shopSingleType.CONSORTIUM_BOSS));
    onTap(shoushaBut, () => commonUi.createConsortiumScoreLay());
    onTap(helpBut, () => commonUi.createRuleLay(sysRule.TRIALS_RULE));
    fillList(list, {
      records: () => this.trials,
      fill: (cell, trial) => this.fill(cell, trial),
      tap: ({ id }) => {
        if (id > this.openId) commonUi.createShowTipInfo('试炼未解锁');
      },
    });
    // What a won trial brings is told ahead of its fight, and lies beneath it only if nothing has to load by then.
    ResMgr.loadPre('prefabs/ZD_zhandouBossLay', () => {});
  }

  override onEnable(): void {
    super.onEnable();
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    const { ui } = this;
    const { arith, db, lang, userMgr } = reg;
    this.trials = Object.values(db.BusinessBossDB).slice(0, this.openId + 1);
    bindUnder(ui.currency, 'lab', Label).text = arith.getCostStrUnitNumber(userMgr.bussinessBossScore);
    ui.todayLab.text = lang.get('consortiumLay_cishuSpr_todayLab', userMgr.bussinessBossTodayChallengeTimes);
    bindUnder(ui.shoushaBut, 'redSpr', Node).active = userMgr.consortiumBossFirstKillRedDot();
    this.loopUpdate();
    ui.list.reloadData(() => {
      if (this.trials.length > IN_VIEW) (ui.list.disposeScv ?? ui.list.node).get(ScrollView)?.scrollToBottom();
    });
  }

  /** Once a second: challenges come back. */
  loopUpdate(): void {
    const { time, userMgr } = reg;
    regainChallenges(userMgr, time.getServerTime());
    const { bussinessBossRemainChallengeTimes: left } = userMgr;
    const wait = left < mostChallenges() && time.getTimeStrByEndTimeLong(nextChallenge(userMgr), 2);
    this.ui.timesLab.text = `${left}/${mostChallenges()}`;
    this.ui.cdLab.text = `（${wait || '00:00'}）`;
  }

  private get openId(): number {
    return reg.userMgr.bussinessBossUnlockId || num(reg.db.BUSSINESS_BOSS_DEFAULE_OPEN_ID);
  }

  private fill(cell: Node, trial: BusinessBoss): void {
    const { arith } = reg;
    const isOpen = trial.id <= this.openId;
    const power = sum(trial.qualification.split(';').map(num));
    ResMgr.changeSpf(ResMgr.singleGounpFrontPath + trial.icon, bindUnder(cell, 'iconSpr', Sprite));
    write(cell, { nameLab: trial.name, powerLab: arith.getCostStrUnitNumber(power) });
    bindUnder(cell, 'rewardRit', RichText).text =
      `<color=#b4b29d>每击杀1个BOSS获得<color=#dc9840>${trial.currencyBase}</color>枚试炼币</color>`;
    bindUnder(cell, 'lockSpr', Node).active = !isOpen;
    const button = bindUnder(cell, 'tiaozhanBut', Node);
    button.active = isOpen;
    onTap(button, () => this.challenge(trial));
  }

  private challenge(trial: BusinessBoss): void {
    const { commonUi, db, pb, userMgr } = reg;
    if (userMgr.bussinessBossTodayChallengeTimes >= num(db.BUSSINESS_BOSS_DAY_CHALLENGE_TIME)) {
      commonUi.createShowTipInfo('今日已达挑战上限');
    } else if (userMgr.bussinessBossRemainChallengeTimes <= 0) {
      commonUi.createShowTipInfo('挑战次数已用尽，等待恢复');
    } else {
      const { id } = trial;
      // It is there when the fight begins.
      ResMgr.loadSpf(arenaOf(trial));
      request(pb.M_ID_CONSORTIUM_BOSS_ATK, { id }, () => commonUi.createCommonBossBattleLay(id));
    }
  }
}
