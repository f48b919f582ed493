/*
 * Prepares the dinner at different moments, from an open feast to the pause after it, by setting
 * how long ago it was opened.
 */
import { HOUR } from '../core/CommonTime';
import { reg } from '../core/registry';
import { belong, someMembers } from './sampleUnion';

/**
 * Returns a function, so the server time is read when the sample runs and not when the module
 * loads.
 */
const show =
  (openedAgo: number, guests: number, ownPost = 4) =>
  (): void => {
    belong(ownPost);
    const unionUserList = someMembers()
      .slice(0, guests)
      .map(({ userId, nickName, headUrl, position }) => {
        return { userId: userId!, playerName: nickName ?? '', headUrl: headUrl ?? '', pos: position ?? 4 };
      });
    reg.userMgr.syncUnionPartyInfo({ openTime: reg.time.getServerTime() - openedAgo, unionUserList });
  };

export default show(300, 4);

export const joined = show(300, 8);

/** It can be held again. */
export const ready = show(30 * HOUR, 0, 1);

export const pause = show(2 * HOUR, 0);
