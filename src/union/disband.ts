import { reg } from '../core/registry';
import { request } from '../ui/request';
import { confirm } from './confirm';

/** Nobody ends a union by one tap too many. */
export function askToDisband(done: () => void): void {
  confirm('<color=#158209>是否确定解散商会？<br/><br/><color=#FF0000>此操作无法恢复并全员扣除50%个人贡献</c></c>', () =>
    confirm('再次确定要解散商会?', () => request(reg.pb.M_ID_UNION_DELETE, null, done)),
  );
}
