import { loadingLoginStep } from '../core/enums/home';
import { reportStep } from '../core/platform';
import { reg } from '../core/registry';
import { isDone } from '../core/reply';
import type { PushHandlers } from './messages';
import type { smLogin } from './records';
import { errorText } from './WebNet';

/** Recharge total from which the VIP service shows when the server names none. */
const VIP_RECHARGE = '1000000';

/** The reply to the socket login, and notices about the server itself. */
export const loginHandlers = {
  smLogin: reply => {
    if (isOutdated(reply)) askForUpdate(reply);
    else if (isDone(reply)) enter(reply);
    else return reg.gameNetMgr.refuse(errorText(reply.ret));
    reportStep(loadingLoginStep.LOGIN_COMPLETE);
  },

  /** Nobody asked: the server's clock was moved. */
  smPing: ({ time }) => reg.time.setServerTime(time),

  smInitDataEnd: () => {
    reg.data.isStateIn = true;
  },

  smServerStopNotice: ({ content }) => {
    if (content) reg.commonUi.showStopServerNotice(content);
  },
} satisfies PushHandlers;

/** An app is updated by its store; a page only needs to be loaded anew. */
function isOutdated({ clientVer }: smLogin): boolean {
  const { CLIENT_VER, IS_SHOW_CHANGE_ACCOUNT } = reg.config;
  return !globalThis.CommonControl && !IS_SHOW_CHANGE_ACCOUNT && Number(clientVer) > CLIENT_VER;
}

function askForUpdate({ clientVer }: smLogin): void {
  const fun = () => reg.gameNetMgr.reStart();
  reg.commonUi.createDialogInfo({
    title: reg.lang.get('GK_Tip'),
    content: `客户端版本与服务端版本不匹配,需要前往更新新版本.\n客户端版本:${reg.config.CLIENT_VER}\n服务端版本:${clientVer}`,
    rightData: { fun },
    closeData: { fun },
  });
}

/** The pushes that follow need the derived values and the server's clock. */
function enter({ vipWChatNumber, vipRechargeNumber, QQNumberDB }: smLogin): void {
  const { db } = reg;
  reg.data.init();
  db.initStaticData();
  reg.net.ping();
  reg.fun.addTouchInfoByStr1('sendLoginMsgEND');
  reg.fun.addTouchInfoByStr1('loadingStart');
  db.vipWChatNumber = vipWChatNumber || reg.config.vipContact;
  db.vipRechargeNumber = vipRechargeNumber || VIP_RECHARGE;
  db.QQNumberDB = QQNumberDB || '';
  reg.commonUi.runNewScene('MainScene', true);
}
