import { reg } from '../core/registry';
import { noticeText } from '../player/notices';

const NEWS = [
  [111, '林家小宝|涨价怪'],
  [107, '苏半夏|藏书楼'],
  [106, '江百川|挂灯笼'],
  [109, '9'],
  [101, '程野'],
  [104, '顾知行|精英'],
] as const;

export default (): void => {
  reg.data.baseUnionNoticeInfos = NEWS.map(([type, content], index) => {
    return { type, times: 1, content: noticeText({ type, content }), sendTime: -index };
  });
};

export const empty = (): void => {
  reg.data.baseUnionNoticeInfos = [];
};
