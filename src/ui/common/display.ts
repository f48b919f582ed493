import { reg } from '../../core/registry';
import { Button, engine, Label, type Node, type Prefab, Sprite } from '../../engine';
import { num } from '../../player/values';
import { componentOf } from '../bind';
import { ResMgr } from '../ResMgr';
import { home } from '../services';
import { enableButton } from '../widgets/states';
import { open } from './setups';
import { tellWhyClosed } from './tips';

/** The one talent with other pictures in the review edition. */
const REVIEWED_TALENT = 500001;

function showTalent(node: Node | null, path: string, talentId: number): void {
  const edition = Number(talentId) === REVIEWED_TALENT && reg.pageVars.getPageVarAsBoolean('isAudit') ? '_test' : '';
  if (node) ResMgr.loadSpf(path + edition, node.get(Sprite));
}

export const showTalentHead = (node: Node | null, id: number) => showTalent(node, `myGui/talentHead/${id}_1`, id);
export const showTalentHalfIcon = (node: Node | null, id: number) => showTalent(node, ResMgr.talentLayPath + id, id);
export const showTalentWholeIcon = (node: Node | null, id: number) => showTalent(node, ResMgr.talentFrontPath + id, id);
export const showTalentMatchIcon = (node: Node | null, id: number) => showTalent(node, `myGui/singleTalent2/${id}`, id);

const NO_LIMIT = 999;

/** How often an offer can still be bought today; null without such an offer. */
function purchases(goodId: number): { left: number; limit: number } | null {
  const row = reg.db.MallDB[goodId];
  if (!row) return null;
  const limit = num(row.buyUpLimit);
  return { limit, left: Math.max(0, limit - num(reg.userMgr.shopBuyGoods?.[goodId]?.count)) };
}

function enable(button: Node | null | undefined, enabled: boolean): void {
  if (button) enableButton(componentOf(button, Button), enabled);
}

export function updateShopBuyTimeInfo(goodId: number, label: Node | null, button?: Node | null): void {
  const offer = purchases(goodId);
  if (!offer || !label) return;
  const isLimited = offer.limit < NO_LIMIT;
  label.active = isLimited;
  enable(button, !isLimited || offer.left > 0);
  if (!isLimited) return;
  const { RED, DEEP_GREEN } = reg.enum.colorType;
  componentOf(label, Label).text = `今日剩余:${offer.left}次`;
  label.color = offer.left ? DEEP_GREEN : RED;
}

export function updateUnionShopBuyTimeInfo(goodId: number, row: Node | null, label: Node, button?: Node | null): void {
  const offer = purchases(goodId);
  if (!offer || !row) return;
  const isLimited = offer.limit !== NO_LIMIT;
  row.active = isLimited && offer.left > 0;
  enable(button, !isLimited || offer.left > 0);
  if (!isLimited) return;
  const { RED, WHITE } = reg.enum.colorType;
  componentOf(label, Label).text = offer.left;
  label.color = offer.left ? WHITE : RED;
}

export function createRankByState(type?: number, scope?: number): void {
  const { rankType, rankCrossType } = reg.enum;
  const board = [type ?? rankType.GOLD_SPEED, scope ?? rankCrossType.BASE] as const;
  open('PHB_paihangbangLay', 'rankingLay', 'RankingLay', screen => screen.setState(...board));
}

const PANEL = 'lay';

const hostOf = (tab: number) => {
  const host = home()?.layList[tab]?.[0];
  return host?.valid ? host : null;
};

/** Shows the panel of a tab; it is loaded when the tab is first chosen. */
export function addMainLayByLayIndex(tab: number): void {
  const host = hostOf(tab);
  const path = home()?.layPrbStrs[tab];
  const panel = host?.child(PANEL);
  if (panel) panel.active = true;
  else if (host && path) {
    const show = (prefab: Prefab) => {
      if (host.valid && !host.child(PANEL)) host.add(engine.instantiate(prefab), 0, PANEL);
    };
    ResMgr.loadPre(path, show, error => tellWhyClosed(path, error));
  }
}

export function setMainLayByLayIndexShowFalse(tab: number): void {
  const panel = hostOf(tab)?.child(PANEL);
  if (panel) panel.active = false;
}

/** Brings every tab's panel in line with its host. */
export function updateMainShowLay(): void {
  for (const key of Object.keys(home()?.layList ?? {})) {
    const tab = Number(key);
    if (tab === reg.enum.mainButType.BUILD) continue;
    const host = hostOf(tab);
    if (!host) return;
    if (host.active) addMainLayByLayIndex(tab);
    else setMainLayByLayIndexShowFalse(tab);
  }
}
