import { reg } from '../core/registry';
import { belong, someMembers } from './sampleUnion';

export default (): void => {
  belong(1);
  const list = someMembers()
    .slice(5)
    .map(({ userId, nickName, headUrl, goldSpeed, titleId, titleName }) => {
      return { userId, nickName, headUrl, goldSpeed, titleId, titleName, exist: true };
    });
  reg.userMgr.initUnionJoinList({ list });
};

export const nobody = (): void => {
  belong(1);
  reg.userMgr.initUnionJoinList({ list: [] });
};
