import { reg } from '../core/registry';
import { request } from '../ui/request';

/** Its master, or whoever helps him, answers in his own time. */
export function askToJoin(unionId: number, asked: () => void, refused?: () => void): void {
  const { commonUi, pb, userMgr } = reg;
  if (userMgr.union) {
    commonUi.createShowTipInfo('您已经加入商会了，不能再次申请加入');
    return;
  }
  const done = () => {
    commonUi.createShowTipInfo('申请成功，等待会长同意。');
    asked();
  };
  request(pb.M_ID_UNION_JOIN, { unionId }, done, refused);
}
