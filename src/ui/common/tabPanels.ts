import { reg } from '../../core/registry';
import { engine, type Prefab } from '../../engine';
import { ResMgr } from '../ResMgr';
import { holdKeys } from './keys';
import { getGameRootNode } from './layers';
import { showSpinner, stopSpinner } from './spinner';
import { tellWhyClosed } from './tips';

const PANEL = 'lay';

const hostOf = (tab: number) => {
  const host = reg.ui.main?.layList[tab]?.[0];
  return host?.valid ? host : null;
};

/** Shows the panel of a tab; it is loaded when the tab is first chosen. */
export function addMainLayByLayIndex(tab: number): void {
  const host = hostOf(tab);
  const path = reg.ui.main?.layPrbStrs[tab];
  const panel = host?.child(PANEL);
  if (panel) panel.active = true;
  else if (host && path) {
    // Nobody waits for what is still closed, and the lock says why it is.
    const arrive = getGameRootNode()?.child('lockLay')?.active ? () => {} : showSpinner(true);
    const show = (prefab: Prefab) => {
      arrive(true);
      if (!host.valid || host.child(PANEL)) return;
      const panel = engine.instantiate(prefab);
      holdKeys(panel);
      host.add(panel, 0, PANEL);
    };
    const failed = (error: Error | null) => {
      arrive(false);
      tellWhyClosed(path, error);
      // Nothing lies where the panel should be, not even the town. Under a page the player would find that later.
      const { main } = reg.ui;
      if (main && hostOf(main.shownTab) === host) main.updateLayByState(reg.enum.mainButType.BUILD);
    };
    ResMgr.loadPre(path, show, failed);
  }
}

export function setMainLayByLayIndexShowFalse(tab: number): void {
  const panel = hostOf(tab)?.child(PANEL);
  if (panel) panel.active = false;
}

/** The tab that is shown still waits for its panel. */
export const isPanelOnItsWay = (): boolean =>
  Object.entries(reg.ui.main?.layPrbStrs ?? {}).some(([tab, path]) => {
    const host = path ? hostOf(Number(tab)) : null;
    return host?.active === true && !host.child(PANEL);
  });

/** Brings every tab's panel in line with its host. */
export function updateMainShowLay(): void {
  stopSpinner();
  for (const key of Object.keys(reg.ui.main?.layList ?? {})) {
    const tab = Number(key);
    if (tab === reg.enum.mainButType.BUILD) continue;
    const host = hostOf(tab);
    if (!host) return;
    if (host.active) addMainLayByLayIndex(tab);
    else setMainLayByLayIndexShowFalse(tab);
  }
}
