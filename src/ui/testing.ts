import { Arith } from '../core/Arith';
import { CommonFront } from '../core/CommonFront';
import { CommonTime } from '../core/CommonTime';
import { GlobalEnumConfig } from '../core/GlobalEnumConfig';
import { reg } from '../core/registry';
import { Tool } from '../core/Tool';
import { engine, Node, type NodeSpec } from '../engine';
import { MemoryAssets } from '../engine/memory';
import { CommonUi } from './CommonUi';
import { ResMgr } from './ResMgr';

/** Lets the loads that are under way answer. */
export const settle = () => new Promise<void>(resolve => setTimeout(resolve));

export const spec = (name: string, ...children: NodeSpec[]): NodeSpec => ({ props: { name }, parts: [], children });

/** An empty home scene with the services that screens use; sounds and the session only take note. */
export async function stage(...layers: string[]): Promise<{ root: Node; assets: MemoryAssets; sounds: string[] }> {
  const assets = new MemoryAssets();
  const sounds: string[] = [];
  engine.assets = assets;
  Object.assign(reg, {
    ui: {},
    arith: Arith,
    front: CommonFront,
    time: CommonTime,
    enum: GlobalEnumConfig,
    tool: Tool,
    resMgr: ResMgr,
    commonUi: CommonUi,
    config: { isLog: false, canPay: true },
    data: { RET_SUCCESS: 0 },
    audioMgr: { playSFX: (path: string) => sounds.push(path) },
  });
  const tree = spec('Canvas', spec('RootNode', ...layers.map(name => spec(name))));
  assets.put('scenes/Test', 'prefab', { path: 'scenes/Test', spec: tree });
  engine.loadScene('Test');
  await settle();
  return { root: CommonUi.getGameRootNode() ?? new Node(), assets, sounds };
}
