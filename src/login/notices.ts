import { reg } from '../core/registry';
import { createServerNoticeLay } from '../ui/openers/login';

export const tip = (text: string): void => reg.commonUi.createShowTipInfoLoading(text);

/** Each notice opens once by itself, with the second list of servers at the earliest; the button and a closed server insist. */
export function showNotice(force = false, isAsked = false): void {
  const notice = reg.config.IS_SHOW_CHANGE_ACCOUNT ? null : reg.data.notice;
  if (!notice?.content) {
    if (isAsked) createServerNoticeLay();
    else if (force) tip('服务器在维护中，请稍候再试');
    return;
  }
  const { lastShowNoticeId } = reg.front.getStaticUserData();
  if (force || (lastShowNoticeId && lastShowNoticeId !== notice.id)) {
    createServerNoticeLay();
    remember(notice.id);
  } else if (!lastShowNoticeId) remember(-1);
}

function remember(noticeId: number): void {
  reg.front.getStaticUserData().lastShowNoticeId = noticeId;
  reg.front.setStaticUserData();
}
