import { battleResultType, battleType } from '../../core/enums/rivals';
import { privilegeTipsType } from '../../core/enums/town';
import { reg } from '../../core/registry';
import { Component, Label, Node } from '../../engine';
import { type Caller, callersOf } from '../../player/calls';
import type { TalentEntry } from '../../player/talents';
import { num } from '../../player/values';
import { bind } from '../../ui/bind';
import type { Told } from '../../ui/common/setups';
import { onTap } from '../../ui/common/taps';
import type { BattleResult, Fight } from '../../ui/openers/battles';
import { Calls } from './ring/Calls';
import { type Contestant, talentInRing, whenDrawn } from './ring/Contestant';
import { hasWeekCard } from './ring/Pace';
import { Ring } from './ring/Ring';

declare module '../../core/registry' {
  interface Screens {
    commonBattleLay: CommonBattleLay;
  }
}

const GLOW = 3;

/** Shows a fight that the server has decided: what both teams call out, then one duel after another, then the result. */
export class CommonBattleLay extends Component implements Told<'CommonBattleLay'> {
  static readonly key = 'commonBattleLay';
  private fight: Fight | null = null;
  private isOver = false;
  private readonly ui = bind(this, { playerNameLab: Label, tiaoguoBut: Node, tiaoguoTips: Node });

  setData(fight: Fight): void {
    this.fight = fight;
    if (this.loaded) this.play(fight);
  }

  override onLoad(): void {
    const { audioMgr, config, pageVars } = reg;
    const { tiaoguoBut, tiaoguoTips } = this.ui;
    audioMgr.playBGM(audioMgr.SOUND_PATH_BGM2);
    const isSold = config.canPay && !pageVars.getPageVarAsBoolean(pageVars.PV_IS_AUDIT);
    tiaoguoBut.active = isSold;
    tiaoguoTips.active = isSold && !hasWeekCard();
    onTap(tiaoguoBut, () => this.skip());
    if (this.fight) this.play(this.fight);
  }

  private play(fight: Fight): void {
    const { db, userMgr } = reg;
    const own = fight.talentIds.map(id => userMgr.talentList[id]).filter(talent => talent !== undefined);
    const rivals = fight.enemyTalents.map(talent => ({ ...talent, static: db.TalentDB[talent.talentId] }));
    const teams: [Contestant[], Contestant[]] = [
      own.map(talent => talentInRing(talent, GLOW, userMgr.getVehicleByTalentId(talent.talentId))),
      rivals.map(talent => talentInRing(talent, GLOW, vehicleOf(talent, fight))),
    ];
    const isSeat = fight.state === battleType.RICH;
    const callers: [Caller[], Caller[]] = [
      callersOf(userMgr, own, rivals),
      // In the business war only the attacker's are heard.
      isSeat ? callersOf(userMgr, rivals, own) : [],
    ];
    const ring = this.node.get(Ring)!;
    this.ui.playerNameLab.text = `玩家：${fight.enemyPlayerName}`;
    ring.seat(...teams);
    whenDrawn(this, teams.flat(), () =>
      this.node.get(Calls)!.play(teams, callers, () => {
        if (this.isOver) return;
        ring.seat(...teams);
        ring.fight(
          fight.fightMsgs.flatMap(({ list }) => list),
          () => this.end(fight),
        );
      }),
    );
  }

  private skip(): void {
    if (!hasWeekCard()) reg.commonUi.createPrivilegeTipsLay(privilegeTipsType.BATTLE_ESCAPE);
    else if (this.fight) this.end(this.fight);
  }

  private end(fight: Fight): void {
    this.isOver = true;
    this.node.get(Ring)!.stop();
    reg.audioMgr.playBGM(reg.audioMgr.SOUND_PATH_BGM1);
    reg.commonUi.createBattleResultLay({ ...resultOf(fight), fun: () => this.leave(fight) });
  }

  private leave({ consortium }: Fight): void {
    if (this.valid) this.node.destroy();
    if (consortium) reg.userMgr.initConsortiumByMsg({ consortium });
  }
}

const vehicleOf = ({ talentId }: TalentEntry, { enemyVehicleList }: Fight) =>
  enemyVehicleList.find(vehicle => vehicle.talentId === talentId);

function resultOf({ state, talentIds, richareaId, enemyTalents, ...fight }: Fight): BattleResult {
  const isWon = state === battleType.RICH ? fight.winId === reg.userMgr.playerId : num(fight.addScore) > 0;
  return {
    state,
    resultType: isWon ? battleResultType.WIN : battleResultType.LOST,
    talentIds,
    richareaId,
    reward: fight.reward,
    killTalentCount: fight.killTalentCount,
    enemyTalentCount: enemyTalents.length,
  };
}
