/*
 * Shows for one monster who did the most damage and which blows were struck, on two tabs. The
 * opener hands the data over through setData, and the lists read the stored arrays through
 * callbacks, so new data shows only after a reload. The blows are fetched when their tab is turned
 * to. News of a blow merely marks the data as outdated; the next loopUpdate then asks for it
 * again.
 */
import { reg } from '../core/registry';
import { Component, Label, Node, Sprite } from '../engine';
import type { UnionBossDamageRankTemp, UnionBossDamageTemp } from '../net/records';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { updateIndetityInfoByData } from '../ui/features/identity';
import type { Harm } from '../ui/openers/union';
import { request } from '../ui/request';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { showHead } from '../ui/widgets/heads';
import { showStanding } from '../ui/widgets/showStanding';
import { Tabs } from '../ui/widgets/Tabs';
import { write } from '../ui/write';
import { showPost } from './members';

/**
 * The page numbers follow the order of the captions in the prefab.
 */
const [RANK, RECORDS] = [0, 1];

/** Who hurt the monster most, and every blow that it took. */
export class UnionBossHarm extends Component implements Told<'UnionBossHarm'> {
  static readonly key = 'unionBossHarm';
  private bossId = 0;
  private ranked: UnionBossDamageRankTemp[] = [];
  /** The latest first. */
  private blows: UnionBossDamageTemp[] = [];
  private isOutdated = false;
  private readonly ui = bind(this, { tabs: Tabs, rank: Node, list: ScrollViewEx, own: Node, records: ScrollViewEx });

  /**
   * Takes partial data: whatever is left out keeps its earlier value, so a reply with the ranking
   * alone does not wipe out the blows. It only stores; drawing is left to onLoad, renew and show.
   */
  setData({ bossId = this.bossId, rankList, damageRecord }: Harm): void {
    this.bossId = bossId;
    if (rankList) this.ranked = rankList.damageList;
    // The reversal makes a copy, so the list in the reply keeps its own order.
    if (damageRecord) this.blows = damageRecord.damageList.toReversed();
  }

  override onLoad(): void {
    const { list, records, tabs } = this.ui;
    tabs.onChange = page => this.turn(page);
    // The lists are given functions rather than the arrays, because setData replaces the arrays
    // and a captured one would go stale.
    fillList(list, { records: () => this.ranked, fill: fillRanked });
    fillList(records, { records: () => this.blows, fill: fillBlow });
    this.showOwn();
    this.show(RANK);
  }

  /** Somebody has struck a monster. */
  updateUiInfo(): void {
    this.isOutdated = true;
  }

  /** Dozens strike at once while others read: to ask after each blow would hold up the whole town. */
  loopUpdate(): void {
    if (!this.isOutdated) return;
    // Cleared before asking, so a blow reported while the replies are under way leads to another
    // round.
    this.isOutdated = false;
    const { bossId } = this;
    const { net, pb } = reg;
    net.sendPbMsg(pb.M_ID_UNION_BOSS_HARM_RANK, { bossId }, ({ rank }) => this.renew({ rankList: rank }));
    // The blows are renewed only if some have been loaded; until then turn fetches them when they
    // are wanted.
    if (this.blows.length) net.sendPbMsg(pb.M_ID_UNION_BOSS_HARM_RECORD, { bossId }, reply => this.renew(reply));
  }

  private renew(harm: Harm): void {
    // The reply can arrive after the popup has been closed.
    if (!this.valid) return;
    this.setData(harm);
    this.ui.list.reloadData();
    this.ui.records.reloadData();
    this.showOwn();
  }

  private showOwn(): void {
    const { playerId, playerName } = reg.userMgr;
    // For a player who is not ranked findIndex gives -1, and ranked[-1] is undefined, so the line
    // shows no place and his name from the user manager. Index 0 is shown as place 1.
    const place = this.ranked.findIndex(({ userId }) => userId === playerId);
    const own = this.ranked[place];
    write(this.ui.own, {
      rankLab: own ? place + 1 : '暂无',
      nameLab: own?.nickName ?? playerName,
      damageLab: num(own?.damage),
    });
  }

  /** The blows are asked for when they are first looked at. */
  private turn(page: number): void {
    const { bossId } = this;
    // No blows counts as not loaded: as long as the list is empty, each turn to this tab asks
    // again. Without a monster id there is nothing to ask for, and the page is shown as it is.
    if (page === RANK || this.blows.length || !bossId) {
      this.show(page);
      return;
    }
    // The ranking stays in view until the reply is there.
    this.show(RANK);
    request(reg.pb.M_ID_UNION_BOSS_HARM_RECORD, { bossId }, ({ damageRecord }) => {
      if (!this.valid) return;
      this.setData({ damageRecord });
      this.show(RECORDS);
    });
  }

  private show(page: number): void {
    const { rank, records, tabs } = this.ui;
    tabs.chosen = page;
    rank.active = page === RANK;
    records.node.active = page === RECORDS;
    if (page === RECORDS) records.reloadData();
  }
}

/**
 * A blow carries the same details of its member as a ranking entry, so both kinds of row are
 * filled here.
 */
function fillWho(cell: Node, who: UnionBossDamageRankTemp): void {
  showHead(bindUnder(cell, 'headSpr', Sprite), who.headIcon);
  showPost(cell, who.position);
  updateIndetityInfoByData(bindUnder(cell, 'titleSpr', Node), who.titleId, who.titlename);
  write(cell, { nameLab: who.nickName ?? '', damageLab: num(who.damage) });
}

function fillRanked(cell: Node, who: UnionBossDamageRankTemp, index: number): void {
  fillWho(cell, who);
  showStanding(cell, index + 1);
}

function fillBlow(cell: Node, blow: UnionBossDamageTemp): void {
  fillWho(cell, blow);
  bindUnder(cell, 'killSpr', Node).active = blow.kill === 1;
  // A talent id with no row in the table yields an empty array, which flatMap drops, so no stray
  // separator is left.
  bindUnder(cell, 'talentsLab', Label).text = blow.talentList.flatMap(id => reg.db.TalentDB[id]?.name ?? []).join('、');
}
