import { reg } from '../../core/registry';
import type { BusinessBoss, TrialBoss } from '../../data/rows';
import { Component, call, Label, moveTo, Node, Sprite, sequence } from '../../engine';
import { trialFight } from '../../player/trials';
import { bind, bindUnder } from '../../ui/bind';
import { CompAction } from '../../ui/CompAction';
import type { Told } from '../../ui/common/setups';
import { whenDrawn } from '../../ui/common/whenDrawn';
import { type BattleResult, resultOfTrial } from '../../ui/openers/battles';
import { ResMgr } from '../../ui/ResMgr';
import { fetchResult } from '../core/fetchResult';
import { announce } from '../core/ring/Calls';
import { type Contestant, picturesOf, talentInRing } from '../core/ring/Contestant';
import { Music } from '../core/ring/Music';
import { Ring } from '../core/ring/Ring';

declare module '../../core/registry' {
  interface Screens {
    commonBossBattleLay: CommonBossBattleLay;
  }
}

const [DROP, HEIGHT] = [0.12, 260];

/** All talents of the player against the bosses of a trial. Nothing is left to chance, so the fight is computed here. */
export class CommonBossBattleLay extends Component implements Told<'CommonBossBattleLay'> {
  static readonly key = 'commonBossBattleLay';
  private trialId = 0;
  private readonly ui = bind(this, { bgSpr: Sprite, playerNameLab: Label, battleSpi2: Node });

  setData(trialId: number): void {
    this.trialId = trialId;
  }

  override onLoad(): void {
    const { db, userMgr } = reg;
    const { ui } = this;
    const trial = db.BusinessBossDB[this.trialId];
    if (!trial) return;
    ResMgr.loadSpf(arenaOf(trial), ui.bgSpr);
    ui.playerNameLab.text = trial.name;
    const fight = trialFight(userMgr, trial);
    const { bosses, duels, talents } = fight;
    const own = talents.map(talent => talentInRing(talent));
    const rivals = bosses.map(boss => bossInRing(boss));
    const ring = this.node.get(Ring)!;
    ring.seat(own, rivals);
    fetchResult();
    // A weak line brings them in this order, and the player has many more talents than will fight.
    whenDrawn(this, picturesOf([...rivals, ...own]), () =>
      announce(ui.battleSpi2, 'tanpan/tanpan', () =>
        ring.playBattleStartAction(duels, () => this.end(resultOfTrial(trial, fight))),
      ),
    );
  }

  private end(result: BattleResult): void {
    this.node.get(Music)!.end();
    reg.commonUi.createBattleResultLay({ ...result, fun: () => this.valid && this.node.destroy() });
  }
}

/** The picture behind the fight. */
export const arenaOf = ({ battlepic }: BusinessBoss) => ResMgr.crackFrontPath + battlepic.split(';')[0];

function bossInRing({ id, bossIcon, bossName }: TrialBoss): Contestant {
  const [head, whole] = [`myGui/singleCheckHead/${bossIcon}`, ResMgr.checkFrontPath + bossIcon];
  return {
    id,
    name: bossName,
    caption: bossName,
    showHead: node => ResMgr.loadSpf(head, node.get(Sprite)),
    appear: (figure, pace) => drop(bindUnder(figure, 'bossSpr', Sprite), whole, pace),
    pictures: [head, whole],
  };
}

/** He comes down so hard that the stage shakes. */
function drop(boss: Sprite, path: string, pace: number): void {
  const { node } = boss;
  ResMgr.changeSpf(path, boss);
  node.stopActions();
  node.y = HEIGHT;
  const land = moveTo(DROP / pace, { x: node.x, y: 0 });
  node.run(
    sequence(
      land,
      call(() => CompAction.singleScreenShake()),
    ),
  );
}
