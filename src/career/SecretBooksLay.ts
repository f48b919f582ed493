/*
 * Lists advice by tab, each row with a button that closes this page and goes to the place where
 * the advice can be followed. The list reads its records from a getter that filters by the chosen
 * tab and by whether the way is open, so a reload is enough to show another tab.
 */
import { secretBooksType } from '../core/enums/home';
import { reg } from '../core/registry';
import type { SecretBook } from '../data/rows';
import { Component, Label, Node, Sprite } from '../engine';
import { bind, bindUnder } from '../ui/bind';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { ScrollViewEx } from '../ui/ScrollViewEx';
import { fillList } from '../ui/widgets/fillList';
import { Tabs } from '../ui/widgets/Tabs';
import { write } from '../ui/write';

const { BUILD, TALENT, INVEST } = secretBooksType;
/**
 * The position here is the number of the tab: TALENT is at 1, so setState(TALENT) chooses tab 1.
 */
const TABS = [BUILD, TALENT, INVEST];

/** What the richest man advises: ways to earn more, and which of them can be gone right now. */
export class SecretBooksLay extends Component {
  private readonly ui = bind(this, { tabs: Tabs, list: ScrollViewEx });

  override onLoad(): void {
    const { list, tabs } = this.ui;
    tabs.onChange = () => {
      list.reloadData();
      list.scrollToTop();
    };
  }

  override start(): void {
    fillList(this.ui.list, { records: () => this.advice, fill: (row, advice) => this.fill(row, advice) });
  }

  setState(type: number): void {
    this.ui.tabs.chosen = TABS.indexOf(type);
    // Before start the list has no source of records yet. The chosen tab is kept, and start fills
    // the list from it.
    if (this.hasStarted) this.ui.list.reloadData();
  }

  private get advice(): SecretBook[] {
    return Object.values(reg.db.SecretBooksDB).filter(
      ({ type, getWay }) => type === TABS[this.ui.tabs.chosen] && reg.fun.isWayOpen(getWay),
    );
  }

  private fill(row: Node, { Id, name, desc, iconId, butStr, getWay }: SecretBook): void {
    const isPossible = reg.userMgr.getSecretBooksIsCanUpdate(Id);
    const [now, later] = [bindUnder(row, 'nowBut', Node), bindUnder(row, 'anniuBut', Node)];
    const cell = bindUnder(row, 'cell', Node);
    write(row, { nameLab: name, descLab: desc });
    bindUnder(now, 'lab', Label).text = butStr;
    ResMgr.changeSpf(`myGui/item/${iconId}`, bindUnder(cell, 'spr', Sprite));
    ResMgr.loadSpf(isPossible ? 'ui/cell-4' : 'ui/cell-2', cell.get(Sprite));
    now.active = isPossible;
    later.active = !isPossible;
    // Either button leads to the same place; isPossible only decides which of the two is seen.
    const go = () => {
      this.node.destroy();
      reg.fun.goToLayById(Number.parseInt(`${getWay}`, 10));
    };
    for (const button of [now, later]) onTap(button, go);
  }
}
