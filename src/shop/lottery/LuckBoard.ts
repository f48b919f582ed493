import { itemIdType, luckGrawType } from '../../core/enums/goods';
import { sysRule } from '../../core/enums/home';
import { isAudit } from '../../core/isAudit';
import { reg } from '../../core/registry';
import type { PrizeEntry } from '../../data/DbGoods';
import { Component, Label, Node, Sprite } from '../../engine';
import { num } from '../../player/values';
import { bind, bindUnder } from '../../ui/bind';
import { addCommonGoodInfo } from '../../ui/common/cells';
import { addNodeAndCreateSpineAction, removeNodeAndCreateSpineAction } from '../../ui/common/effects';
import { BALL, createMoveImgByStartPos } from '../../ui/common/flights';
import { nodeOf } from '../../ui/common/layers';
import { entriesOf } from '../../ui/common/prizes';
import { onTap } from '../../ui/common/taps';
import { color } from '../../ui/kit/look';
import { ResMgr } from '../../ui/ResMgr';
import { write } from '../../ui/write';
import { LightRun } from './LightRun';

const PLACES = 12;
const TEN = 10;
const FULL_BOWL = 120;
const SMALL = 0.45;
const { SINGLE, MULTE } = luckGrawType;
/** Laps of the light before it stops on a prize. */
const LAPS = { [SINGLE]: 4, [MULTE]: 2 };

/** What is being shown: the prizes of a draw, and how far the light is. */
interface Show {
  rewards: string;
  prizes: PrizeEntry[];
  /** How many have been reached. */
  shown: number;
  run: LightRun | null;
}

/** The board of the luck pool: draws prizes for a ticket or for diamonds, and shows how they come. */
export class LuckBoard extends Component {
  private show: Show | null = null;
  private places: PrizeEntry[] = [];
  private isLeaving = false;
  private readonly ui = bind(this, {
    guanbiBut: Node,
    wenhaoBut: Node,
    duihuanBut: Node,
    chouBut1: Node,
    chouBut2: Node,
    skipBut: Node,
    butLay: Node,
    paiSpr: Node,
    zuanSpr: Node,
    xingLay: Node,
    jiangliLay: Node,
    maskPre: Node,
    luckLab: Label,
    xingyunzhiLab: Label,
    sureLab: Label,
    xingSpi: Node,
    dengSpi: Node,
  });

  override onLoad(): void {
    const { ui } = this;
    const pool = () => reg.ui.luckPoolLay;
    const whenIdle = (work: () => void) => () => void (pool()?.showPlayerEffect || work());
    onTap(ui.guanbiBut, () => pool()?.close());
    onTap(
      ui.wenhaoBut,
      whenIdle(() => reg.commonUi.createRuleLay(sysRule.LUCKY_POOL_RULE)),
    );
    onTap(
      ui.duihuanBut,
      whenIdle(() => this.exchange()),
    );
    onTap(ui.chouBut1, () => this.draw(1));
    onTap(ui.chouBut2, () => this.draw(TEN));
    onTap(ui.skipBut, () => this.end());
    ui.duihuanBut.active = !isAudit();
    addNodeAndCreateSpineAction({ node: ui.dengSpi, path: 'deng/deng', isloop: true });
    // Asked for only when it flies, the first one would not be seen.
    ResMgr.loadSpf(BALL);
    this.places = entriesOf(reg.db.TURN_TABLE_WEIGHT).slice(0, PLACES);
    for (const [index, prize] of this.places.entries()) this.showPlace(this.placeAt(index), prize);
    this.updateUiInfo();
  }

  override update(dt: number): void {
    // The pool comes back when the exchange closes, so it waits until that is there.
    if (this.isLeaving && nodeOf('talentExchangeLay')) {
      this.isLeaving = false;
      nodeOf('luckPoolLay')!.active = false;
    }
    const { run } = this.show ?? {};
    if (!run) return;
    run.advance(dt);
    this.light(run.place);
    if (run.isOver) this.fly(run.place);
  }

  /** Between two draws. */
  updateUiInfo(): void {
    if (this.show) return;
    const { ui } = this;
    const { luckValue } = reg.userMgr;
    const full = num(reg.db.TURN_TABLE_FULLSTAR);
    ui.jiangliLay.active = ui.skipBut.active = false;
    ui.xingLay.active = ui.butLay.active = true;
    ui.maskPre.height = FULL_BOWL * Math.min(1, luckValue / full);
    ui.luckLab.text = luckValue;
    ui.xingyunzhiLab.text = `星运值${full}时，`;
    if (luckValue >= full) addNodeAndCreateSpineAction({ node: ui.xingSpi, path: 'xing/xing', isloop: true });
    else removeNodeAndCreateSpineAction(ui.xingSpi);
    this.showJoined();
    this.light(null);
    this.showPrices();
  }

  /** A talent joins once. From then on a full bowl brings cards for others. */
  private showJoined(): void {
    const hasJoined = ({ typeId }: PrizeEntry) => reg.userMgr.talentList[typeId] !== undefined;
    for (const [index, prize] of this.places.entries()) {
      bindUnder(this.placeAt(index), 'takenSpr', Node).active = hasJoined(prize);
    }
    const cards = this.places.find(({ typeId }) => typeId === itemIdType.TALENT_EXCHANGE_CARD);
    if (cards && this.places.some(hasJoined)) this.ui.sureLab.text = `下次必定获得${cards.name}×${cards.count}。`;
  }

  /** Tickets and diamonds may come and go at any time. */
  showPrices(): void {
    const { userMgr } = reg;
    const { ui } = this;
    const { one, ten, ticket } = prices();
    const tickets = num(userMgr.getItemNumByType(ticket));
    const diamonds = num(userMgr.diamond);
    const [diamond, card] = entriesOf(`${reg.goods.PRIZE_DIAMOND_ID}=1;${ticket}=1`) as [PrizeEntry, PrizeEntry];
    showPrice(ui.paiSpr, tickets ? card : diamond, tickets ? `${tickets}/1` : one, tickets > 0 || diamonds >= one);
    showPrice(ui.zuanSpr, diamond, ten, diamonds >= ten);
    bindUnder(ui.chouBut1, 'redSpr', Node).active = tickets > 0;
    userMgr.jugeTalentExchange();
    bindUnder(ui.duihuanBut, 'redSpr', Node).active = userMgr.canExchangeTalent;
  }

  private placeAt(index: number): Node {
    return bindUnder(this.node, `jiangliSpr${index + 1}`, Node);
  }

  private showPlace(place: Node, prize: PrizeEntry): void {
    ResMgr.loadSpf(prize.frameIcon, bindUnder(place, 'cell', Sprite));
    ResMgr.loadSpf(prize.icon, bindUnder(place, 'daojuSpr', Sprite));
    write(place, { countLab: reg.arith.getCostStrUnitNumber(prize.count), nameLab: prize.name });
    const goodId = prize.typeId;
    onTap(place, () => reg.commonUi.createItemUseLay({ goodId, itemState: reg.enum.itemInputType.ITEM_INFO }));
  }

  private light(lit: number | null): void {
    for (const index of this.places.keys()) bindUnder(this.placeAt(index), 'kuangSpr', Node).active = index === lit;
  }

  private exchange(): void {
    this.isLeaving = true;
    reg.fun.goToLayById(reg.enum.systemGoToId.TALENT_EXCHANGE);
  }

  private draw(drawType: number): void {
    const pool = reg.ui.luckPoolLay;
    if (!pool || pool.showPlayerEffect) return;
    const { one, ten, ticket } = prices();
    const hasTicket = drawType === 1 && num(reg.userMgr.getItemNumByType(ticket)) > 0;
    const cost = { itemType: reg.goods.PRIZE_DIAMOND_ID, num: drawType === 1 ? one : ten, isGoTo: true };
    if (!hasTicket && !reg.userMgr.isEnoughItemNum(cost)) return;
    pool.ask(reg.pb.M_ID_LUCK_DRAW, { drawType }, ({ luckValue, rewards }) => {
      if (rewards) this.begin(rewards);
      else pool.rest();
      reg.userMgr.luckValue = num(luckValue);
    });
  }

  /** Shows how they come. */
  begin(rewards: string): void {
    const { ui } = this;
    this.show = { rewards, prizes: entriesOf(rewards), shown: 0, run: null };
    for (const cell of ui.jiangliLay.children) cell.active = false;
    ui.jiangliLay.active = ui.skipBut.active = true;
    ui.xingLay.active = ui.butLay.active = false;
    this.next();
  }

  private next(): void {
    const { show } = this;
    if (!show) return;
    const prize = show.prizes[show.shown];
    if (!prize) {
      this.end();
      return;
    }
    const isDrawn = (place: number) => {
      const { typeId, count } = this.places[place]!;
      return typeId === prize.typeId && `${count}` === `${prize.count}`;
    };
    show.run = new LightRun(LAPS[show.prizes.length > 1 ? MULTE : SINGLE]!, this.places.length, isDrawn);
  }

  /** From its place on the board into the middle. */
  private fly(place: number): void {
    const show = this.show!;
    show.run = null;
    const index = show.shown++;
    const cell = bindUnder(this.node, `prize${show.prizes.length > 1 ? index + 1 : 0}`, Node);
    createMoveImgByStartPos(this.placeAt(place).worldPosition, cell.worldPosition, SMALL, () => {
      // Whoever skips has seen the end already.
      if (!this.valid || this.show !== show) return;
      cell.active = true;
      addCommonGoodInfo({ node: cell, reward: show.prizes[index], isHaveFrame: true, isShowInfo: true });
      this.next();
    });
  }

  private end(): void {
    const { show } = this;
    if (!show) return;
    this.show = null;
    reg.ui.luckPoolLay?.rest();
    this.updateUiInfo();
    reg.commonUi.createRewardGet({ reward: show.rewards });
  }
}

function prices() {
  const [one, ticket, ten] = reg.db.TURN_TABLE_CONSUME.split(';').map(Number) as [number, number, number];
  return { one, ticket, ten };
}

function showPrice(cost: Node, { icon }: PrizeEntry, price: string | number, isEnough: boolean): void {
  ResMgr.loadSpf(icon, bindUnder(cost, 'costSpr', Sprite));
  const label = bindUnder(cost, 'costLab', Label);
  label.text = price;
  label.node.color = isEnough ? color.text.onLight : color.bad.onLight;
}
