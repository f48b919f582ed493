import { reg } from '../../core/registry';
import type { PrizeEntry } from '../../data/DbGoods';
import type { Mall } from '../../data/rows';
import { engine, Label, type Node, type Prefab, Sprite } from '../../engine';
import type { Num } from '../../player/values';
import { bindUnder, componentOf } from '../bind';
import { CompCreate } from '../CompCreate';
import { createItemUseLay } from '../openers/shop';
import { ResMgr } from '../ResMgr';
import { COUNT_FONT, entriesOf } from './prizes';
import { onTap } from './taps';

export interface GoodsCell {
  reward: PrizeEntry | null | undefined;
  /** The cell to fill; without one a new cell is made. */
  node?: Node | null;
  isHaveFrame?: boolean;
  /** Keeps the frame that the cell shows. */
  isUseCurFrame?: boolean;
  /** A tap tells about the item. */
  isShowInfo?: boolean;
  /** A tap does this instead. */
  fun?: () => void;
  /** Both given: the count stands in `rootNode`, above all cells. */
  index?: number;
  rootNode?: Node;
}

/** The side for which the measures of a cell are given. */
const SIDE = 108;
const BADGE = { width: 63, height: 29 };

const showInfo = (goodId: number) => createItemUseLay({ goodId, itemState: reg.enum.itemInputType.ITEM_INFO });

/** Shows an item with its count in a cell, in the frame of its quality when asked. */
export function addCommonGoodInfo(options: GoodsCell): Node | null {
  const { reward } = options;
  if (!reward) return null;
  const cell = options.node ?? emptyCell();
  const tap = options.fun ?? (options.isShowInfo ? () => showInfo(reward.typeId) : null);
  onTap(cell, tap);
  showIcon(cell, reward, options);
  showCount(cell, reward, options);
  return cell;
}

/** What a shop sells, under the shop's own picture of it. */
export function showWare(node: Node, { goodsId, iconId }: Mall, count: Num = -1): void {
  const [reward] = entriesOf(`${goodsId}=${count}`);
  const shown = reward && { ...reward, icon: `myGui/item/${iconId}` };
  addCommonGoodInfo({ node, reward: shown, isHaveFrame: true, isShowInfo: true });
}

function emptyCell(): Node {
  const cell = CompCreate.createImg({});
  cell.width = SIDE;
  cell.height = SIDE;
  const sprite = cell.get(Sprite);
  if (sprite) sprite.sizeMode = 'custom';
  return cell;
}

function showIcon(cell: Node, reward: PrizeEntry, { isHaveFrame, isUseCurFrame }: GoodsCell): void {
  const own = cell.get(Sprite);
  const inner = cell.child('spr');
  if (!isHaveFrame) {
    if (inner) inner.active = false;
    ResMgr.changeSpf(reward.icon, own);
    return;
  }
  const icon = inner ?? CompCreate.createImg({});
  if (!inner) cell.add(icon, 0, 'spr');
  icon.active = true;
  const sprite = icon.get(Sprite);
  if (sprite) sprite.sizeMode = 'custom';
  const margin = (14 * cell.width) / SIDE;
  icon.width = cell.width - margin;
  icon.height = cell.height - margin;
  ResMgr.changeSpf(reward.icon, sprite);
  if (!isUseCurFrame) ResMgr.loadSpf(reward.frameIcon, own);
}

function showCount(cell: Node, { count }: PrizeEntry, { index, rootNode }: GoodsCell): void {
  const isCounted = count !== undefined && Number(count) !== -1;
  const over = index !== undefined && rootNode ? { root: rootNode, name: `${cell.name}lab${index}` } : null;
  const badge = cell.child('bgSpr') ?? (isCounted ? addBadge(cell, over) : null);
  if (!badge) return;
  badge.active = isCounted;
  const label = over ? over.root.child(over.name) : badge.child('lab');
  if (!label) return;
  label.active = isCounted;
  if (isCounted) componentOf(label, Label).text = reg.arith.getCostStrUnitNumber(count);
}

function addBadge(cell: Node, over: { root: Node; name: string } | null): Node {
  const badge = CompCreate.createImg({});
  Object.assign(badge, BADGE);
  badge.x = Math.floor(cell.width / 2 - 40);
  badge.y = Math.floor(24 - cell.height / 2);
  cell.add(badge, 1, 'bgSpr');
  const label = CompCreate.createLable({
    str: '',
    color: '#fdf6e4',
    outLineColor: '#252525',
    outLineWidth: 2,
    fontSize: 24,
    lineHeight: 30,
    anchor: { x: 1, y: 0.5 },
    pos: { x: Math.floor((1 - badge.anchorX) * BADGE.width), y: -4 },
  });
  const text = label.get(Label);
  if (text) Object.assign(text, { weight: 900, overflow: 'shrink', align: 'right', verticalAlign: 'bottom' });
  label.width = BADGE.width;
  label.height = 25;
  if (over) {
    const place = over.root.toLocal(badge.toWorld({ x: label.x, y: label.y }));
    Object.assign(label, place);
    over.root.add(label, 1, over.name);
  } else {
    badge.add(label, 0, 'lab');
  }
  return badge;
}

const GIFT_ICON = 68;

/** A cell for each prize, as the gift box shows them; they belong to nobody yet. None where a weak line has lost them. */
export function getShowGoodComp(
  prizes: string | PrizeEntry[] | null,
  done: (cells?: Node[]) => void,
  isShowInfo = false,
): void {
  const entries = entriesOf(prizes);
  if (!entries.length) {
    done();
    return;
  }
  const fill = (prefab: Prefab) => done(entries.map(prize => fillGift(engine.instantiate(prefab), prize, isShowInfo)));
  ResMgr.loadPre('prefabs/COMMON_giftRewardLay', fill, () => done());
}

function fillGift(cell: Node, prize: PrizeEntry, isShowInfo: boolean): Node {
  const label = bindUnder(cell, 'countLab', Label);
  ResMgr.loadLabelSpf(COUNT_FONT, label);
  label.node.active = prize.count !== undefined;
  label.text = `X${reg.arith.getCostStrUnitNumber(prize.count)}`;
  ResMgr.loadSpf(prize.frameIcon, cell.get(Sprite));
  const icon = bindUnder(cell, 'spr', Sprite);
  ResMgr.loadSpf(prize.icon, icon, frame => {
    icon.node.scale = GIFT_ICON / Math.max(frame.width, frame.height);
  });
  if (isShowInfo) cell.on('touchend', () => showInfo(prize.typeId));
  return cell;
}
