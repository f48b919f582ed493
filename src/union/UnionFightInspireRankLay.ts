import { unionPositionType, unionPosts } from '../core/enums/rivals';
import { reg } from '../core/registry';
import { Component, Node, Sprite } from '../engine';
import { num } from '../player/values';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { getPlaceShortNameChange, updateIndetityInfoByData } from '../ui/features/identity';
import { color } from '../ui/kit/look';
import type { Donor } from '../ui/openers/union';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { showHead } from '../ui/widgets/heads';
import { showStanding } from '../ui/widgets/showStanding';
import { write } from '../ui/write';

/** Who gave most to the union's pool, or whose talents did most in its war. */
export class UnionFightInspireRankLay extends Component implements Told<'UnionFightInspireRankLay'> {
  private donors: Donor[] = [];
  private readonly ui = bind(this, { list: ScrollViewEx, own: Node });

  setData(donors: Donor[]): void {
    this.donors = donors;
  }

  override onLoad(): void {
    const { playerId, playerName } = reg.userMgr;
    const place = this.donors.findIndex(({ userId }) => userId === playerId);
    fillList(this.ui.list, { records: () => this.donors, fill });
    write(this.ui.own, {
      nameLab: playerName,
      rankLab: place < 0 ? '暂无' : place + 1,
      damageLab: num(this.donors[place]?.damage),
    });
  }
}

function fill(cell: Node, donor: Donor, index: number): void {
  const post = donor.position ?? unionPositionType.CUSTOM;
  showStanding(cell, index + 1);
  showHead(bindUnder(cell, 'headSpr', Sprite), donor.headIcon);
  updateIndetityInfoByData(bindUnder(cell, 'titleSpr', Node), donor.titleId, donor.titleName);
  bindUnder(cell, 'citySpr', Node).active = Boolean(donor.city);
  write(cell, {
    nameLab: donor.nickName ?? '',
    posLab: `(${unionPosts[post]})`,
    cityLab: donor.city && getPlaceShortNameChange(donor.city),
    damageLab: num(donor.damage),
  });
  bindUnder(cell, 'posLab', Node).color =
    (post < unionPositionType.CUSTOM && reg.enum.unionColorStr[post]) || color.text.onLightSoft;
}
