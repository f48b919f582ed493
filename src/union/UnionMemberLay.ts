/*
 * Shows the member list of the player's union with a count above it. Each refresh takes the
 * members from reg.userMgr, puts them in order with byPost, and has the list draw them anew.
 */
import { reg } from '../core/registry';
import { Component, Label } from '../engine';
import type { UnionMemberTemp } from '../net/records';
import { bind } from '../ui/bind';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { byPost, listMembers } from './members';

/** Everybody in the player's union. */
export class UnionMemberLay extends Component {
  static readonly key = 'unionMemberLay';
  private members: UnionMemberTemp[] = [];
  private readonly ui = bind(this, { countLab: Label, list: ScrollViewEx });

  override onLoad(): void {
    // Takes a function and not the array, because updateUiInfo replaces members with a new array
    // each time; the list would otherwise hold on to the first, empty one.
    listMembers(this.ui.list, () => this.members);
    this.updateUiInfo();
  }

  updateUiInfo(): void {
    const { memberList, unionStaticData } = reg.userMgr;
    this.members = byPost(memberList);
    this.ui.countLab.text = `成员:${this.members.length}/${unionStaticData?.MaxPeopleNum ?? 0}`;
    this.ui.list.reloadData();
  }
}
