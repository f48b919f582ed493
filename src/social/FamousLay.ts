/*
 * Shows one hall of fame at a time and lets the player worship its champion. `fameType` is the
 * shown hall: a cup sets it and redraws, and everything else on the page follows from it. The
 * champion is read afresh from reg.userMgr, so a redraw after worship picks up the new likes. An
 * empty hall can be worshipped too, but then the reward floats up from the button instead of
 * opening the worship popup.
 */
import { rankType } from '../core/enums/social';
import { unionTitle } from '../core/names';
import { reg } from '../core/registry';
import { Button, Component, Label, Node, Sprite } from '../engine';
import type { FameTemp } from '../net/records';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { addTalentSkillEffect, updatePlayerHeadImgByData } from '../ui/features/pictures';
import { ResMgr } from '../ui/ResMgr';
import { request } from '../ui/request';
import { identityOf } from './rankedRow';

/**
 * Merges the page into the Screens type, under the same name as its static key.
 */
declare module '../core/registry' {
  interface Screens {
    famousLay: FamousLay;
  }
}

/** Halls, with who enters each. */
const HALLS = [
  '关卡榜冠军获得谈判领袖。',
  '赚钱榜冠军获得财富领袖。',
  '金融币收入榜冠军获得金融领袖。',
  '商战榜冠军获得商业领袖。',
  '管理榜冠军获得管理领袖。',
  '极品座驾改装榜冠军获得制造领袖。',
  '商会赚钱榜冠军获得商会财富领袖。',
  '商会商战榜冠军获得商会商业领袖。',
  '商会亲密度涨幅榜冠军获得商会公关领袖。',
];
/**
 * Halls are numbered from 1 to 9, so the text of hall 2 is HALLS[1]. The numbers also form the
 * names of the cup nodes, so a new hall needs a cup in the prefab.
 */
const KINDS = HALLS.map((_, index) => index + 1);
const ENTRY = '在限时活动中，部分排行榜各期的榜冠军可进入名人堂。\n';
/** Stands in an empty hall. */
const STRANGER = { icon: '500000', isShowEffect: 0 };

/** One hall at a time: its champion, before him the cups that lead to the others. */
export class FamousLay extends Component {
  static readonly key = 'famousLay';
  private fameType = 1;
  private readonly ui = bind(this, {
    guanbiBut: Button,
    talentAvatar: Node,
    famousTitleImg: Sprite,
    rankBtn: Button,
    historyBtn: Button,
    worshipBtn: Button,
    baseSpr: Node,
    headIcon: Node,
    nameLabel: Label,
    titleNameLabel: Label,
    unionNameLabel: Label,
    likesLabel: Label,
    descLabel: Node,
  });

  override onLoad(): void {
    reg.audioMgr.playSFX(reg.audioMgr.SOUND_PATH_FAMOUS);
    const { ui } = this;
    onTap(ui.guanbiBut.node, () => this.node.destroy());
    onTap(ui.rankBtn.node, () => reg.commonUi.createRankByState(rankType.FAME_HALL));
    onTap(ui.historyBtn.node, () => reg.commonUi.createFamousHistoryLay(this.fameType));
    onTap(ui.worshipBtn.node, () => this.worship());
    for (const kind of KINDS) {
      // Redraws without `choose`, which would replace the tapped hall with a random one.
      onTap(bindUnder(this.node, `trophyBtn${kind}`, Node), () => {
        this.fameType = kind;
        this.updateUiInfo();
      });
    }
    this.updateUiInfo(true);
  }

  /** With `choose` in one of the halls that somebody holds. */
  updateUiInfo(choose = false): void {
    // Must come before the next line, because the `holder` getter looks up the hall in `fameType`.
    if (choose) this.fameType = anyHall();
    const { ui, fameType, holder } = this;
    ResMgr.loadSpf(`myGui/famous/${reg.db.FameHallDB[fameType]?.namePic}`, ui.famousTitleImg);
    for (const kind of KINDS) {
      bindUnder(bindUnder(this.node, `trophyBtn${kind}`, Node), 'lightSpr', Node).active = kind === fameType;
    }
    // The champion's plate and the text on how to enter share one place, so exactly one of them is
    // active.
    ui.baseSpr.active = holder !== undefined;
    ui.descLabel.active = holder === undefined;
    bindUnder(ui.descLabel, 'lab', Label).text = ENTRY + HALLS[fameType - 1];
    // The stranger also stands in when the holder's talent is not in the table.
    addTalentSkillEffect(reg.db.TalentDB[holder?.talentId ?? 0] ?? STRANGER, ui.talentAvatar);
    if (holder) this.showHolder(holder);
    // The button goes once worship is done. Missing fame data counts as not yet done.
    ui.worshipBtn.node.active = !reg.userMgr.fame?.hasWorship;
  }

  /**
   * The first in the hall's list is its champion; a missing or empty list gives undefined.
   */
  private get holder(): FameTemp | undefined {
    return reg.userMgr.getFameList(this.fameType)?.[0];
  }

  private showHolder(holder: FameTemp): void {
    const { ui } = this;
    ui.nameLabel.text = holder.playerName;
    ui.titleNameLabel.text = `【${identityOf(holder)}】`;
    ui.unionNameLabel.text = holder.unionName ? unionTitle(holder.unionName) : '无商会';
    ui.likesLabel.text = `人气值：${holder.likeValue}`;
    updatePlayerHeadImgByData(holder.headUrl, ui.headIcon);
  }

  private worship(): void {
    const { userMgr, commonUi, pb } = reg;
    // Hall and champion are taken before the request, so the likes go to the one worshipped even
    // if another cup is tapped before the reply.
    const { fameType, holder, ui } = this;
    if (userMgr.fame?.hasWorship) {
      commonUi.createShowTipInfo('今天已经膜拜');
      return;
    }
    // An empty hall sends player id 0.
    request(pb.M_ID_WORSHIP_FAME, { fameType, playerId: holder?.playerId ?? 0 }, reply => {
      // Stored even when the page has been closed meanwhile. The spread keeps the lists of
      // champions beside the new flag.
      userMgr.fame = { ...userMgr.fame, hasWorship: true };
      if (holder) {
        userMgr.updatePlayerFameLikes(holder.playerId, reply.likeValue ?? holder.likeValue);
        commonUi.createMoBaiLay({ ...reply, isDiamonds: true });
      } else if (this.valid) {
        // Comes before the redraw, which hides the button that the effect is given.
        commonUi.createRewardFloatEffectByNode(`${reg.goods.PRIZE_DIAMOND_ID}=${reply.gold ?? 0}`, ui.worshipBtn.node);
      }
      if (this.valid) this.updateUiInfo();
    });
  }
}

/**
 * Picks at random among the halls whose champion has a player id, or among all nine if there is
 * none. With halls 2 and 5 held, a draw of 0.7 gives index 1, which is hall 5.
 */
function anyHall(): number {
  const held = KINDS.filter(kind => reg.userMgr.getFameList(kind)?.[0]?.playerId);
  const choice = held.length ? held : KINDS;
  return choice[Math.floor(Math.random() * choice.length)]!;
}
