/*
 * Joins the client's registry to page-free substitutes and to a server on the given local port.
 * Tips and faults land in two arrays that the caller gets back and can watch filling up.
 */
import { faults } from '../src/core/guard';
import { reg } from '../src/core/registry';
import { engine } from '../src/engine';
import { MemoryAssets } from '../src/engine/memory';
import { HTTP } from '../src/net/HTTP';
import { ResvMsg } from '../src/net/ResvMsg';
import { UserMgr } from '../src/player/UserMgr';
import { missing } from '../src/ui/bind';
import { CommonUi } from '../src/ui/CommonUi';
import { services } from '../tools/gallery/services';
import { bindClient } from './client';

/** What the player was told, and what went wrong. */
export interface Noted {
  tips: string[];
  errors: unknown[];
}

const mute = () => {};
/**
 * Whatever property is read, the answer is a function that does nothing, so audio calls need no
 * list of names here.
 */
const SILENCE = new Proxy({}, { get: () => mute });

/** The whole client without a page, for a server of this process. The home screen is there once somebody logs in. */
export function bindGame(port: number): Noted {
  const errors: unknown[] = [];
  const { tips } = bindClient();
  faults.handler = error => errors.push(error);
  missing.clear();
  engine.assets = new MemoryAssets();
  const { net, pb, gameNetMgr, db } = reg;
  const features = services();
  // The entries listed after `features` win over those of the same name in it. `reg.config` is
  // read before the assignment happens, so it is still the old one.
  Object.assign(reg, features, {
    ui: {},
    db,
    net,
    pb,
    gameNetMgr,
    http: HTTP,
    game: { loadAfterJs: () => {}, clearCacheData: () => {} },
    userMgr: new UserMgr(),
    config: {
      ...features.config,
      ...reg.config,
      canPay: true,
      baseServerUrl: `http://localhost:${port}/cgi/`,
    },
    audioMgr: SILENCE,
    commonUi: {
      ...CommonUi,
      createShowTipInfo: (text: string) => tips.push(text),
      runNewScene: (name: string) => engine.loadScene(name),
    },
  });
  reg.net.resvMsg = ResvMsg;
  return { tips, errors };
}
