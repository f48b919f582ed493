import { reg } from '../../core/registry';
import type { ForumRewardTemp } from '../../net/records';
import { announce } from '../common/announcements';
import { open, openOutcome, openPlain, openUnasked, type SetUps } from '../common/setups';

/** What one of two people says in an argument. */
export interface TalkLine {
  /** 1 the player, 2 the other one. */
  type: number;
  words: string;
  fig: string | null;
  name: string;
}

declare module '../common/setups' {
  interface SetUps {
    TopForumBattleLay: {
      setAnimData(script: TalkLine[]): void;
      setBattleCompleteCallback(done: () => void): void;
    };
    TopForumDetailLay: { updateForumInfo(createUid: number): void };
    TopForumResultLay: { setRewardInfo(reward: ForumRewardTemp): void };
  }
}

/** The forum of that chairman. `shown` runs when the screen is about to stand, `goOn` as for an outcome. */
export function createForumDetailLay(createUid: number, shown?: () => void, goOn?: () => void): void {
  const tell = (screen: SetUps['TopForumDetailLay']) => {
    screen.updateForumInfo(createUid);
    shown?.();
  };
  open('LT_forumDetailLay', 'topForumDetailLay', 'TopForumDetailLay', tell, false, goOn);
}

/** What a forum has brought: at once among the forums, anywhere else as soon as the player is back in town. */
export function createForumResultLay(): void {
  const show = () => {
    const { forumRewards } = reg.userMgr;
    if (!forumRewards) return;
    openUnasked('LT_forumResultLay', () =>
      open('LT_forumResultLay', 'topForumResultLay', 'TopForumResultLay', screen => screen.setRewardInfo(forumRewards)),
    );
  };
  if (reg.ui.topForumLay) show();
  else announce('topForumResultLay', show);
}

export const createTopForumCreateLay = () => openPlain('LT_createForumLay', 'topForumCreateLay');

/** The hall with all forums. `shown` runs when it is about to stand, `goOn` as for an outcome. */
export const createTopForumLay = (shown?: () => void, goOn?: () => void) =>
  openPlain('LT_forumLay', 'topForumLay', shown, goOn);

export const createTopForumSkillLay = () => openPlain('LT_forumSkillLay', 'topForumSkillLay');

/** An argument about a seat. */
export function createTopForumBattleLay(script: TalkLine[], done = () => {}): void {
  const tell = (screen: SetUps['TopForumBattleLay']) => {
    screen.setAnimData(script);
    screen.setBattleCompleteCallback(done);
  };
  openOutcome('LT_forumBattleLay', 'topForumBattleLay', 'TopForumBattleLay', tell, done);
}
