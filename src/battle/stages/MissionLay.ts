/*
 * Draws one chapter of the campaign: its road, the places along it, the facts of the current stage
 * and the prize at the road's end. What it shows is read from `reg.userMgr` at each `updateData`,
 * so the component keeps no progress of its own that could grow stale. Enabling the node redraws
 * it. A tap on the current stage's marker leads into battle, and a button lists the bonuses by
 * building.
 */
import { systemOpenId } from '../../core/enums/home';
import { reg } from '../../core/registry';
import type { Mission } from '../../data/rows';
import { Component, Label, Node, Sprite } from '../../engine';
import { num } from '../../player/values';
import { bind, bindUnder } from '../../ui/bind';
import { entriesOf } from '../../ui/common/prizes';
import { onTap } from '../../ui/common/taps';
import { ResMgr } from '../../ui/ResMgr';
import { ROADS } from './roads';
import { StageMarker } from './StageMarker';
import { fetchGround } from './wave';

declare module '../../core/registry' {
  interface Screens {
    missionLay: MissionLay;
  }
}

const STARS = [1, 2, 3, 4, 5, 6];
const FACTOR = 1000;

/** The tab of the tour: a chapter's road with its six stages, over what the current one is worth. */
export class MissionLay extends Component {
  static readonly key = 'missionLay';
  private readonly ui = bind(this, {
    bgSpr: Sprite,
    roadSpr: Sprite,
    jiachengBut: Node,
    zhangjieLay: Node,
    mingchengLab: Label,
    nanduLab: Label,
    miaoshuLab: Label,
    buildSpr: Sprite,
    buildLab: Label,
    additionLab: Label,
    rewardLay: Node,
    rewardSpr: Sprite,
    rewardLab: Label,
  });

  override onLoad(): void {
    onTap(this.ui.jiachengBut, showTotalBonus);
  }

  override onEnable(): void {
    this.updateData();
  }

  updateData(): void {
    // A call that comes before loading or while the tab is hidden is dropped; `onEnable` draws
    // afresh when the tab is shown.
    if (this.loaded && this.node.activeInTree) this.updateUiInfo();
  }

  private updateUiInfo(): void {
    const { missionStatic: stage, missionStaticList: stages } = reg.userMgr;
    const isOpen = reg.userMgr.getSystemIsOpenById(systemOpenId.SYSTEM_MISSION);
    const { ui } = this;
    ui.jiachengBut.active = isOpen;
    ui.zhangjieLay.active = stage !== null;
    if (!stage) return;
    this.showStage(stage);
    fetchGround();
    // The prize shown belongs to the last stage of the list. With an empty list `at(-1)` is
    // undefined, and the current stage serves instead.
    this.showChapterReward(stages.at(-1) ?? stage);
    // It goes by places, not by stages, so that markers without a stage are hidden too. A road
    // number that is not in `ROADS` gets the first layout.
    for (const [index, place] of (ROADS[stage.road] ?? ROADS[1]!).entries()) {
      const marker = bindUnder(this.node, `mission${index + 1}`, StageMarker);
      const shown = stages[index];
      marker.node.active = isOpen && shown !== undefined;
      if (shown) marker.show(shown, place);
      // Set on each draw, so that the tap moves along the road with the current stage.
      onTap(marker.node, shown?.pointid === stage.pointid ? () => enter(stage) : null);
    }
  }

  private showStage(stage: Mission): void {
    const { ui } = this;
    // Building and bonus are parted by a comma: '3,500' names building 3, and 500 / 1000 is shown
    // as +0.5倍.
    const [building, bonus] = stage.addAddition.split(',');
    ui.mingchengLab.text = stage.chaptername;
    ui.nanduLab.text = reg.lang.get(`MissionDifficulty${stage.difficulty}`);
    for (const star of STARS) {
      const mark = bindUnder(this.node, `star${star}`, Sprite);
      // A difficulty of 4 lights stars 1 to 4 and leaves 5 and 6 grey and faint.
      const isLit = star <= stage.difficulty;
      mark.grey = !isLit;
      mark.node.opacity = isLit ? 255 : 120;
    }
    // Drops what stands before the first full-width colon and keeps the later ones: 'A：B：C'
    // becomes 'B：C'.
    ui.miaoshuLab.text = stage.description.split('：').slice(1).join('：');
    ui.buildLab.text = `【${reg.db.BuildBaseDB[num(building)]?.name ?? ''}】`;
    ui.additionLab.text = `+${num(bonus) / FACTOR}倍`;
    ResMgr.loadSpf(`myGui/singleCrackBg/${stage.chapterBg}`, ui.bgSpr);
    ResMgr.loadSpf(`myGui/singleCrackBg/check_road_0${stage.road}`, ui.roadSpr);
    ResMgr.changeSpf(`myGui/build/${stage.pic.split(';')[0]}`, ui.buildSpr);
  }

  /** What waits at the end of the road. */
  private showChapterReward({ unlockbuilding }: Mission): void {
    const { ITEM_BIG_TYPE_BUILD, ITEM_BIG_TYPE_TALENT, ITEM_BIG_TYPE_VEHICLE } = reg.goods;
    const { rewardLay, rewardLab, rewardSpr } = this.ui;
    const [prize] = entriesOf(unlockbuilding);
    const { bigType = 0, typeId = 0 } = prize ?? {};
    const pictures: Record<number, string> = {
      [ITEM_BIG_TYPE_BUILD]: `myGui/build/${typeId}_01`,
      [ITEM_BIG_TYPE_VEHICLE]: `myGui/singleVehicle/${typeId}`,
      [ITEM_BIG_TYPE_TALENT]: `myGui/talentHead/${typeId}_1`,
    };
    // Only these three kinds have a picture. For another kind this is undefined, and the whole
    // reward block is hidden.
    const picture = pictures[bigType];
    rewardLay.active = Boolean(picture);
    rewardLab.text = bigType === ITEM_BIG_TYPE_BUILD ? '解锁' : '获得';
    if (picture) ResMgr.changeSpf(picture, rewardSpr);
  }
}

function enter(stage: Mission): void {
  const { commonUi, userMgr } = reg;
  // The handler holds the stage it was drawn with, so that stage may have been cleared between the
  // drawing and the tap.
  if (userMgr.isMissionPassed(stage)) commonUi.createShowTipInfo('本关节已经通关了');
  else commonUi.createMissionBattleLay();
}

/** Names are filled up to this width, so that the figures stand in a column. */
const NAME_WIDTH = 18;

function showTotalBonus(): void {
  const { commonUi, db, userMgr } = reg;
  const lines = Object.entries(userMgr.buildMissionAditionlist).map(([id, bonus]) => {
    const name = `${db.BuildBaseDB[Number(id)]?.name ?? ''}加成`;
    return `<color=#6f370a>${padded(name)}</color><color=#158209>${bonus / FACTOR}倍</color>`;
  });
  commonUi.createDialogInfo({
    title: '总加成',
    content: lines.join('\n') || '暂无建筑加成！',
    isMultLine: true,
  });
}

/**
 * A letter with a code above 255 counts as two columns, and so does each ideographic space that is
 * added. '银行加成' is 8 wide, lacks 10 and gets 5 spaces; an odd rest is rounded up, and a name of 18
 * or more gets none.
 */
function padded(name: string): string {
  const width = [...name].reduce((sum, letter) => sum + (letter.charCodeAt(0) > 255 ? 2 : 1), 0);
  return name + '\u3000'.repeat(Math.max(0, Math.ceil((NAME_WIDTH - width) / 2)));
}
