/*
 * Plays the social part of a day as a list of visits, each of which opens a screen through the
 * game driver and presses nodes by name or by caption. What gets pressed depends on what
 * `reg.userMgr` holds at that moment and on what the screen shows, so a visit may end early or
 * skip steps. The visits leave their last screen open, because `sit` in play.ts goes home after
 * each habit.
 */
import { systemGoToId as GO, systemOpenId as S } from '../../../src/core/enums/home';
import { reg } from '../../../src/core/registry';
import { EditBox } from '../../../src/engine';
import { createFamousLay } from '../../../src/ui/openers/ranks';
import { createMailLay } from '../../../src/ui/openers/social';
import { find } from '../../../tests/sight';
import { sendTeam } from './battles';
import { goTo, type Habit, repeat } from './habit';

/** Union, friends and everybody else in town. */
export const people: Habit[] = [
  {
    name: 'union',
    system: S.SYSTEM_UNION,
    async play(game) {
      await game.open(goTo(GO.UNION));
      // The rest of the visit needs a union, so without one it only applies and leaves.
      if (!reg.userMgr.union) {
        await game.press('商会榜单');
        await game.press('申请加入');
        return;
      }
      await game.press('unionBuildBut');
      await game.press('建 设');
      await game.back();
      await game.press('unionTreasureHouseBut');
      // Read anew on each call, so that `repeat` sees the count after a donation. Without member
      // data this is NaN, and NaN is below nothing, so no donation is tried.
      const given = () => Number(reg.userMgr.selfUnionMemberData?.buildingTimes);
      await repeat(
        5,
        () => given() < reg.db.unionBuildCosts.length,
        () => game.press('juanzengBut'),
      );
      // This layer takes a step back of its own, or the next step would only close it.
      if (game.sees('itemNotEnoughPropLay')) await game.back();
      await game.back();
      await game.press('unionBossBut');
      // Checked from left to right: `openBut` is pressed only if no fight is on offer and there
      // are more than 1000 diamonds, and exactly 1000 are too few.
      if (!game.sees('fightBut') && Number(reg.userMgr.diamond) > 1000 && (await game.press('openBut'))) {
        await game.press('diamondBut');
      }
      if (await game.press('fightBut')) {
        await sendTeam(game, 1);
        await game.press('继 续');
      }
    },
  },
  {
    name: 'friends',
    system: S.SYSTEM_RANK,
    async play(game) {
      await game.open(goTo(GO.FRIEND));
      if (reg.userMgr.myApplys.length) {
        await game.press('shenBut');
        await game.pressAll('agreeBut', 5);
        await game.press('returnBut');
      }
      // With 9 friends more are asked for, with 10 nobody is.
      if (reg.userMgr.myFriends.length < 10) {
        await game.press('inputBut');
        await game.press('addAllBut');
      }
    },
  },
  {
    name: 'chat',
    async play(game) {
      await game.open(goTo(GO.CHAT));
      // The text goes straight into the edit box. If there is none, nothing is typed and `laBut`
      // is pressed all the same.
      find('edb')?.get(EditBox)?.type('早上好');
      await game.press('laBut');
    },
  },
  {
    name: 'likes',
    system: S.SYSTEM_RANK,
    async play(game) {
      const [friend] = reg.userMgr.myFriends;
      // An empty list gives undefined here, and reading `playerId` from it would throw.
      if (!friend) return;
      await game.open(() => reg.fun.lookOtherPlayerInfo(friend.playerId));
      await game.press('likeBut');
      await game.press('worldCircleBut');
    },
  },
  {
    name: 'a talk with a friend',
    async play(game) {
      if (!reg.userMgr.myFriends.length) return;
      await game.open(goTo(GO.FRIEND));
      await game.press('liaotianBut');
      find('edb')?.get(EditBox)?.type('吃了吗');
      await game.press('laBut');
    },
  },
  {
    name: 'ranks',
    system: S.SYSTEM_RANK,
    async play(game) {
      await game.open(() => reg.commonUi.createRankByState());
      for (const board of ['赚钱榜', '人才榜']) {
        await game.press(board);
        await game.press('mobaiBut');
      }
    },
  },
  {
    name: 'hall of fame',
    system: S.SYSTEM_FAME_HALL,
    async play(game) {
      await game.open(createFamousLay);
      await game.press('worshipBtn');
    },
  },
  {
    name: 'mail',
    async play(game) {
      await game.open(createMailLay);
      await game.press('一键领取');
      await game.press('删除已读');
    },
  },
];
