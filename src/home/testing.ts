import { vi } from 'vitest';
import { services } from '../../tools/gallery/services';
import { CommonTime } from '../core/CommonTime';
import { faults } from '../core/guard';
import { reg } from '../core/registry';
import { engine, type Node } from '../engine';
import { MemoryAssets } from '../engine/memory';
import { protobuffList } from '../net/protobuffList';
import { nodeAt } from './frame/buttons/places';
import type { MainUiControl } from './MainUiControl';

/** What the town did since it was opened. */
export const seen = {
  /** Requests, to be answered at will. */
  sent: [] as { id: number; body: unknown; answer(reply: object): void }[],
  errors: [] as unknown[],
  tips: [] as string[],
};

/** The home screen of somebody who has been in business for a while, without a page and a server. */
export async function openTown(): Promise<MainUiControl> {
  for (const list of Object.values(seen)) list.length = 0;
  faults.handler = error => seen.errors.push(error);
  vi.stubGlobal('localStorage', { getItem: () => null, setItem: () => {} });
  CommonTime.setServerTime(CommonTime.DateToTime('2019-03-05 12:00')!);
  engine.assets = new MemoryAssets();
  const features = services();
  Object.assign(reg, features, {
    ui: {},
    pb: protobuffList,
    net: { ...features.net, sendPbMsg },
    audioMgr: { playSFX: () => {}, playBGM: () => {}, stopPlayBGM: () => {} },
    commonUi: { ...features.commonUi, createShowTipInfo: (text: string) => seen.tips.push(text) },
  });
  await new Promise<void>(launched => engine.loadScene('MainScene', launched));
  engine.step(0.03);
  return reg.ui.main!;
}

function sendPbMsg(id: number, body: unknown, answer = (_reply: object) => {}): boolean {
  seen.sent.push({ id, body, answer });
  return true;
}

/** A node of the town by names, each anywhere beneath the one before. */
export const at = (home: MainUiControl, place: string): Node => nodeAt(home.node, place);
