/*
 * Lists the union's monsters and offers for each what its state allows: waking, fighting, reviving
 * or reading its records. updateUiInfo joins the monsters known to the user manager with locked
 * ones of the next union level and reloads the list, which calls fill for its cells. stateOf is
 * the one place that decides the state, and buttons, lock, portrait and frame follow from it.
 * loopUpdate keeps the countdown to the reset.
 */
import { sysRule } from '../core/enums/home';
import { battleType } from '../core/enums/rivals';
import { reg } from '../core/registry';
import type { UnionBoss } from '../data/rows';
import { Button, Component, delay, forever, Label, Node, ProgressBar, Sprite, scaleTo, sequence } from '../engine';
import type { UnionBossTemp } from '../net/records';
import { bossThanks } from '../player/unionEvents';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { enableButton } from '../ui/widgets/states';
import { write } from '../ui/write';
import { arenaOf } from './UnionBossBattle';

/**
 * The changing record of a monster beside its fixed table row. resetTimes is optional because the
 * locked ones made up here have none.
 */
interface Den {
  data: Pick<UnionBossTemp, 'bossId' | 'isOpen' | 'remainBlood'> & { resetTimes?: number };
  static: UnionBoss;
}

/**
 * Each state bears the name of the node that shows it, so fill can switch on exactly one of the
 * five by comparing names.
 */
type Ability = 'fightBut' | 'openBut' | 'reviveBut' | 'killedSpr' | 'unlockLab';
const ABILITIES: Ability[] = ['fightBut', 'openBut', 'reviveBut', 'killedSpr', 'unlockLab'];

const REWARD = '该副本大佬被击败后，\r\n所有的参与者将会收到如下奖励\r\n（奖励通过邮件发放）：';
/** Portraits that there are. */
const PORTRAITS = 10;

/** The monsters that the union can fight, and those of its next level behind a lock. */
export class UnionBossLay extends Component {
  static readonly key = 'unionBossLay';
  private dens: Den[] = [];
  /** When the awake ones fall asleep; 0 while all sleep. */
  private endTime = 0;
  private readonly ui = bind(this, { guizeBut: Node, timeLab: Label, list: ScrollViewEx });

  override onLoad(): void {
    onTap(this.ui.guizeBut, () => reg.commonUi.createRuleLay(sysRule.UNION_BOSS_RULE));
    const { list } = this.ui;
    fillList(list, { records: () => this.dens, fill: (cell, den) => this.fill(cell, den) });
    this.updateUiInfo();
    // The others sleep or are beaten; leaders wake the strongest ones last, and these stand below the edge.
    list.reloadData(() => list.reveal(this.dens.findIndex(den => this.stateOf(den) === 'fightBut')));
  }

  updateUiInfo(): void {
    const { db, time, userMgr } = reg;
    const known = userMgr.unionBossList ?? {};
    const isAwake = Object.values(known).some(({ data }) => data.isOpen === 1);
    // A copy, so the locked ones added below do not get into the user manager's own list. The ids
    // are integer keys, so Object.values gives the monsters in rising order of id.
    const dens: Record<number, Den> = { ...known };
    for (const row of Object.values(db.UnionBoss)) {
      // Only the very next level is previewed: a union of level 3 sees the monsters of level 4,
      // but not those of level 5.
      if (row.needLevel !== this.level + 1) continue;
      // Marked as open with full blood, yet it cannot be fought: stateOf looks at the level first.
      dens[row.id] = { data: { bossId: row.id, isOpen: 1, remainBlood: row.qualification }, static: row };
    }
    this.dens = Object.values(dens);
    this.endTime = isAwake ? time.getZeroTimeIn(1) : 0;
    this.loopUpdate();
    this.ui.list.reloadData();
  }

  loopUpdate(): void {
    const left = this.endTime - reg.time.getServerTime();
    // Once the time has passed the end stays at 0, and the clock shows 00:00 until updateUiInfo
    // sets a new end.
    if (left <= 0) this.endTime = 0;
    this.ui.timeLab.text = left > 0 ? `${reg.time.getTimeStrByTimeLong(left)}后` : '00:00';
  }

  private get level(): number {
    return num(reg.userMgr.union?.lv);
  }

  private fill(cell: Node, den: Den): void {
    const { data, static: row } = den;
    const state = this.stateOf(den);
    const isLocked = state === 'unlockLab';
    const isAlive = state === 'fightBut';
    // A locked or sleeping monster shows a full bar, whatever blood its record holds.
    const share = isLocked || data.isOpen !== 1 ? 1 : data.remainBlood / row.qualification;
    const part = (name: string) => bindUnder(cell, name, Node);
    const portrait = bindUnder(cell, 'iconSpr', Sprite);
    // An icon number above 10 falls back to portrait 1, so 12 loads the first picture.
    ResMgr.loadSpf(`myGui/Checkhead/${row.icon > PORTRAITS ? 1 : row.icon}`, portrait);
    portrait.grey = isLocked || state === 'openBut';
    bindUnder(cell, 'bloodPrb', ProgressBar).progress = share;
    // The share is cut, not rounded, to two decimals: 0.99999 gives 99.99%, so a scratched monster
    // does not look unhurt. Of the union reward, the part after the first equals sign is shown.
    write(cell, {
      nameLab: row.name,
      expLab: `+${row.unionReward.split('=')[1]}`,
      contributionLab: `+${bossThanks(row.qualification)}`,
      bloodLab: `${Math.floor(10000 * share) / 100}%`,
      unlockLab: `商会${row.needLevel}级解锁`,
    });
    // Every one of them is set on or off, since a cell may be filled again after its monster has
    // changed state.
    for (const name of ABILITIES) part(name).active = name === state;
    part('recordBut').active = !isLocked;
    part('lockSpr').active = isLocked;
    pulse(part('liangSpr'), isAlive);
    this.wire(part, den);
    enableButton(bindUnder(cell, 'rewardBut', Button), !isLocked, `商会${row.needLevel}级解锁`);
  }

  /**
   * The handlers hold on to this very monster, so they are set with each fill; otherwise a
   * refilled cell would act on the one it showed before.
   */
  private wire(part: (name: string) => Node, { data, static: row }: Den): void {
    onTap(part('openBut'), () => this.wake(data));
    onTap(part('reviveBut'), () => this.wake(data));
    onTap(part('fightBut'), () => {
      // It is there when he has chosen who fights.
      ResMgr.loadSpf(arenaOf(row));
      const battle = { boosId: row.id, type: battleType.UNIONBOSS };
      // Closing is handed over as a callback, so this popup stays open until the line-up screen
      // calls it.
      reg.commonUi.createBattleArrayLay(battle, () => this.node.destroy());
    });
    onTap(part('recordBut'), () => showHarm(row.id));
    const reward = { title: '参与奖励', content: REWARD, reward: row.killerReward };
    onTap(part('rewardBut'), () => reg.commonUi.createDialogInfo(reward));
  }

  /**
   * The order of the checks matters: level comes before isOpen, because the previews are marked as
   * open, and isOpen before blood. The number of prices in ResetNeedWealth is the number of
   * revivals: with "100;200;300" a beaten monster can be revived at resetTimes 2, but counts as
   * finished at 3.
   */
  private stateOf({ data, static: row }: Den): Ability {
    if (this.level < row.needLevel) return 'unlockLab';
    if (data.isOpen !== 1) return 'openBut';
    if (data.remainBlood) return 'fightBut';
    return num(data.resetTimes) < row.ResetNeedWealth.split(';').length ? 'reviveBut' : 'killedSpr';
  }

  private wake(data: Den['data']): void {
    // The spread comes last, so a recorded resetTimes wins over the 0.
    reg.commonUi.createUnionBossOpenLay({ resetTimes: 0, ...data });
  }
}

/**
 * Only the ranking is fetched before the popup opens; the popup asks for the blows itself.
 */
function showHarm(bossId: number): void {
  request(reg.pb.M_ID_UNION_BOSS_HARM_RANK, { bossId }, ({ rank }) =>
    reg.commonUi.createUnionBossHarm({ bossId, rankList: rank }),
  );
}

/** Draws the eye to whoever can be fought. */
function pulse(frame: Node, isShown: boolean): void {
  // The cell may still be pulsing from an earlier fill, so the action is stopped and the size
  // restored before anything new starts. Otherwise pulses would pile up, or a frame could keep a
  // size from mid-pulse.
  frame.stopActions();
  frame.scale = 1;
  frame.active = isShown;
  // One round lasts 1.5 seconds: half a second to grow, half to shrink, half to rest.
  if (isShown) frame.run(forever(sequence(scaleTo(0.5, 1.05), scaleTo(0.5, 1), delay(0.5))));
}
