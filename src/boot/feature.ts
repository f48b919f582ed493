/** The package with the features: fetched before the first login, and bound anew at each. */

import { NoviceGuideMgr } from '../career/NoviceGuideMgr';
import { reg } from '../core/registry';
import { CommonFun } from '../home/CommonFun';
import { ResData } from '../login/ResData';
import { protobuffList } from '../net/protobuffList';
import { ResvMsg } from '../net/ResvMsg';
import { UserMgr } from '../player/UserMgr';

export function bindFeatures(): void {
  reg.userMgr = new UserMgr();
  reg.userMgr.takeMissed();
  globalThis.UMGR = reg.userMgr;
  reg.fun = CommonFun;
  reg.ngm = NoviceGuideMgr;
  reg.pb = protobuffList;
  reg.net.resvMsg = ResvMsg;
  reg.userMgr.curServer = reg.front.curServer;
  reg.userMgr.serverList = reg.front.serverList;
  reg.resData = ResData;
}
