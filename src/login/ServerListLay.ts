/*
 * Shows the servers in tabs of twenty and hands the tapped one to the login screen. `setData` has
 * to run before `onLoad`, which builds the tabs from the servers it stored, and `start` then opens
 * the tab it picked. From there `show` is the one way to change tabs: it replaces `list`, which
 * the scroll view reads again through the `records` callback on each reload.
 */
import type { ServerRecord } from '../core/CommonFront';
import { reg } from '../core/registry';
import { Component, engine, Label, Node, Sprite } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { lookOf, newestOpen, showLook } from './servers';

declare module '../core/registry' {
  interface Screens {
    serverListLay: ServerListLay;
  }
}

/** Servers on one tab. */
const fenNum = 20;
/** The tab with the servers on which the player has played. */
const OWN = 0;

/** All servers by the order in which they were opened, and the player's own on a tab before them. */
export class ServerListLay extends Component implements Told<'ServerListLay'> {
  static readonly key = 'serverListLay';
  /** The oldest first. */
  private servers: ServerRecord[] = [];
  private userServerList: number[] = [];
  private newServerId: number | undefined;
  private selectServerId: number | undefined;
  private typeIndex = OWN;
  /** On the chosen tab, the newest first. */
  private list: ServerRecord[] = [];
  private readonly ui = bind(this, {
    serverLab: Label,
    butNode: Node,
    serverScv: ScrollViewEx,
  });

  /**
   * Expects the newest server first. A last server that is no longer in the list gives way to the
   * newest open one as the selection, and the newest tab is opened.
   */
  setData(servers: readonly ServerRecord[], lastServerId: number, userServerList: number[]): void {
    this.servers = [...servers].reverse();
    this.userServerList = userServerList;
    this.newServerId = newestOpen(servers)?.serverId;
    const isKnown = servers.some(({ serverId }) => serverId === lastServerId);
    this.selectServerId = isKnown ? lastServerId : this.newServerId;
    // Counted from 1, oldest first. Among 45 servers the 21st gives ceil(21 / 20) = tab 2, and an
    // unknown one counts as the 45th, tab 3. An empty list gives 0, which is the tab `OWN`.
    const place = isKnown ? this.servers.findIndex(({ serverId }) => serverId === lastServerId) + 1 : servers.length;
    this.typeIndex = Math.ceil(place / fenNum);
  }

  override onLoad(): void {
    this.addTabs();
  }

  override start(): void {
    fillList(this.ui.serverScv, {
      records: () => this.list,
      fill: (cell, server) => this.fill(cell, server),
      tap: server => this.choose(server),
    });
    this.show(this.typeIndex);
  }

  /** The own servers first, then the newest. */
  private addTabs(): void {
    const { butNode } = this.ui;
    const strip = butNode.parent!;
    const last = Math.ceil(this.servers.length / fenNum);
    // 45 servers give the tabs 0, 3, 2, 1. Without servers there are none, not even the player's
    // own.
    const tabs = last ? [OWN, ...Array.from({ length: last }, (_, i) => last - i)] : [];
    for (const index of tabs) {
      const tab = engine.instantiate(butNode);
      tab.name = `but${index}`;
      tab.active = true;
      bindUnder(tab, 'Lab', Label).text = titleOf(index);
      onTap(tab, () => this.show(index));
      strip.add(tab);
    }
  }

  private show(index: number): void {
    this.typeIndex = index;
    this.ui.serverLab.text = titleOf(index);
    // The template is among these children too, but its name matches no index, so it is never
    // marked as chosen.
    for (const tab of this.ui.butNode.parent!.children) {
      const look = tab.name === `but${index}` ? 'ranking_btn_02' : 'ranking_btn_01';
      reg.resMgr.loadSpf(`myGui/serverState/${look}`, tab.get(Sprite));
    }
    const servers = index === OWN ? this.ownServers() : this.servers.slice((index - 1) * fenNum, index * fenNum);
    // Reversing works in place. Both branches hand over a new array, so `this.servers` keeps its
    // order.
    this.list = servers.reverse();
    this.ui.serverScv.reloadData();
    this.ui.serverScv.scrollToTop();
  }

  /** The backend knows them by the channel's account; without one the device remembers. */
  private ownServers(): ServerRecord[] {
    const isKnown = Boolean(globalThis.sdk?.getOpenid()) && this.userServerList.length > 0;
    const ids = isKnown ? this.userServerList : (reg.front.getStaticUserData().historyServerIds ?? []);
    // The order is that of the ids, and an id whose server is not in the list drops out.
    return ids.flatMap(id => this.servers.filter(({ serverId }) => serverId === id));
  }

  private fill(cell: Node, server: ServerRecord): void {
    const look = lookOf(server, this.newServerId);
    const state = bindUnder(cell, 'stateNameLab', Label);
    bindUnder(cell, 'serverNameLab', Label).text = server.name;
    state.text = look.text;
    state.node.color = look.color;
    showLook(look, null, bindUnder(cell, 'stateSpr', Sprite));
    bindUnder(cell, 'newSpr', Sprite).node.active = server.serverId === this.newServerId;
    bindUnder(cell, 'selectSpf', Sprite).node.active = server.serverId === this.selectServerId;
  }

  private choose({ serverId }: ServerRecord): void {
    reg.ui.loading?.selectServerById(serverId);
    this.node.destroy();
  }
}

/**
 * Tab 2 names 21 to 40. The upper number is the tab's limit, even when the newest tab holds fewer.
 */
const titleOf = (index: number) =>
  index === OWN
    ? reg.lang.get('serverLay_serverLab')
    : reg.lang.get('serverLay_List', (index - 1) * fenNum + 1, index * fenNum);
