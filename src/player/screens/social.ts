/*
 * Types the friend, mail and talk screens, two of which also expose a field for callers to use.
 */
import type { Friend } from '../friends';
import type { Redraws } from './traits';

export interface SocialScreens {
  friendListLay: {
    leaveTalk(playerId: number): void;
    /** The open tab. */
    _curType: number;
    reloadFriendList(): void;
    updateState(): void;
    updateFriButDot(): void;
    updateAppButDot(): void;
    updateUnionButRed(): void;
  };
  mailLay: Redraws;
  /**
   * `_curFriend` may be null, so check it before comparing ids.
   */
  friendTalkLayer: Redraws & { _curFriend: Friend | null };
  worldTalkLay: Redraws;
  unionTalkLay: Redraws;
}
