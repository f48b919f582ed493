import { reg } from '../core/registry';
import { engine } from '../engine';
import { ResData } from './ResData';

const SCENES = ['loadScene', 'MainScene'];

const nothing = () => {};

let isBegun = false;

/** Fetches what the town will ask for, while the player still types. What fails is asked for again when its time comes. */
export function fetchAhead(): void {
  if (isBegun) return;
  isBegun = true;
  const { assets } = engine;
  const { initSpa = [], pre = [] } = ResData['MainScene']!;
  const furnish = () => {
    for (const scene of SCENES) assets.load(`scenes/${scene}`, 'prefab', nothing);
    for (const path of pre) assets.load(path, 'prefab', nothing);
    for (const path of initSpa) assets.load(path, 'atlas', nothing);
  };
  // One after the other: asked for at once they would leave no line for the login.
  assets.loadPackage(reg.config.splitSubScriptNameDefault, () => {
    assets.load('protobuf/SorrelMsg', 'text', nothing);
    assets.load('json/CommonDataDB', 'text', furnish);
  });
}

/**
 * Who still needs a name reads the morning paper before he sees the town, so it lies ready. It shares its scripts with the
 * town, and asked for before these have come in turn it would take all lines from the name that he sends.
 */
export function fetchOpening(): void {
  if (!reg.config.isOpenStory) return;
  engine.assets.loadPackage(reg.config.splitSubScriptNameDefault, () =>
    reg.resMgr.loadPre('prefabs/StoryLay', nothing),
  );
}
