import { itemIdType } from '../core/enums/goods';
import { reg } from '../core/registry';
import { Component, Node, Sprite } from '../engine';
import type { smUnionFightTalentInfo, UnionFightTalentInfoTemp } from '../net/records';
import { sum } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { write } from '../ui/write';

declare module '../core/registry' {
  interface Screens {
    unionFightChooseLay: UnionFightChooseLay;
  }
}

const NONE = '无';
const bookName = (bookType = 0) => reg.db.GoodsDB[bookType]?.name ?? NONE;

/** Whom the union sends into the war, the player's own above. */
export class UnionFightChooseLay extends Component implements Told<'UnionFightChooseLay'> {
  static readonly key = 'unionFightChooseLay';
  private info!: smUnionFightTalentInfo;
  private readonly ui = bind(this, { own1: Node, own2: Node, mijiBut: Node, list: ScrollViewEx });

  setData(info: smUnionFightTalentInfo): void {
    this.info = info;
    if (this.loaded) this.updateUiInfo();
  }

  override onLoad(): void {
    fillList(this.ui.list, { records: () => this.info.talents, fill });
    onTap(this.ui.mijiBut, () => this.read());
    this.updateUiInfo();
  }

  private get own(): UnionFightTalentInfoTemp[] {
    return this.info.talents.filter(({ playerId }) => playerId === reg.userMgr.playerId);
  }

  private get book(): number {
    return this.own.find(({ bookType }) => bookType)?.bookType ?? 0;
  }

  private updateUiInfo(): void {
    const { own1, own2, list } = this.ui;
    const { nums, talents } = this.info;
    own2.active = this.book === itemIdType.UNION_FIGHT_LURK_CARD;
    this.fillOwn(own1, this.own[0]);
    this.fillOwn(own2, this.own[1]);
    write(this.node, {
      countLab: `${nums}/${reg.userMgr.unionStaticData?.MaxPeopleNum ?? 0}`,
      sumLab: sum(talents.map(({ attr }) => attr)),
      mijiLab: bookName(this.book),
    });
    list.reloadData();
  }

  private fillOwn(slot: Node, entry: UnionFightTalentInfoTemp | undefined): void {
    const { commonUi, db, userMgr } = reg;
    commonUi.showTalentHead(bindUnder(slot, 'headSpr', Node), entry?.talentId);
    write(slot, {
      nameLab: db.TalentDB[entry?.talentId ?? 0]?.name ?? NONE,
      attriLab: entry ? userMgr.getTalentAllAttriValue(userMgr.talentList[entry.talentId]) : 0,
    });
    const button = bindUnder(slot, 'but', Node);
    write(button, { lab: entry ? '更  换' : '参  战' });
    onTap(button, () => commonUi.createUnionFightChooseTalentLay(entry ?? null));
  }

  private read(): void {
    if (this.book) reg.commonUi.createShowTipInfo('已使用秘笈，不能更换');
    else if (!this.own.length) reg.commonUi.createShowTipInfo('请先派遣人才，在使用秘笈');
    else reg.commonUi.createUnionFightUseBookLay();
  }
}

function fill(cell: Node, { attr, bookType, nickName, position, talentId }: UnionFightTalentInfoTemp): void {
  ResMgr.loadSpf(`myGui/familyBattle/battle_fontImg_00${9 - position}`, bindUnder(cell, 'posSpr', Sprite));
  write(cell, {
    nameLab: reg.db.TalentDB[talentId]?.name ?? NONE,
    playerLab: nickName,
    attriLab: attr,
    bookLab: bookName(bookType),
  });
}
