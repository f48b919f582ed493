/*
 * Fills the client's college with an invented class, without sending a request. Each entrant is a
 * full player set up by the server's own code, whose formulas then pick up to six talents of the
 * lesson's profession and work out their abilities. The finished lists go into the user manager,
 * from which the screens read them.
 */
import { establish } from '../../server/people/established';
import { newPlayer } from '../../server/player';
import { formulas } from '../../server/world';
import { HOUR } from '../core/CommonTime';
import { reg } from '../core/registry';
import type { classSignUpTemp } from '../net/records';

const NAMES = [
  '钱多多',
  '沈大掌柜',
  '顾知行',
  '阿福',
  '温以宁',
  '裴景',
  '许小满',
  '乔老爷',
  '唐果',
  '苏半城',
  '林小鱼',
];

/** By class, since it takes a while to set up their companies. */
const classmates: Record<number, classSignUpTemp[]> = {};

/** A class in which the player has come third, in some phase of the term. */
export function holdClass(classId: number, status: number): void {
  const { db, time, userMgr } = reg;
  const now = time.getServerTime();
  const lesson = db.UniversityClassDB[classId]!;
  const entrant = (uid: number, name: string, plots: number): classSignUpTemp => {
    const player = establish(newPlayer(uid, 1, '', now), name, plots, now);
    const user = formulas(player);
    const talentIdList = user
      .getTalentListByProfession(lesson.type)
      .slice(0, 6)
      .map(talent => talent.talentId);
    const talentAbilityList = talentIdList.map(id => user.getTalentAllAttriValue(user.talentList[id]));
    const { headUrl: fig, identityId: titleId } = player;
    return { uid, name, fig, titleId, titleName: '黄铜镇', talentIdList, talentAbilityList };
  };
  // Built once per class and reused. The names hold 26, 24, 22 plots and so on down to 6, so the
  // player's 23 put him behind the second name and ahead of the third.
  classmates[classId] ??= [
    ...NAMES.map((name, index) => entrant(index + 2, name, 26 - 2 * index)),
    entrant(userMgr.playerId, userMgr.playerName, 23),
  ];
  const signupList = classmates[classId];
  // The seven counts repeat from the eighth class on.
  const classList = Object.keys(db.UniversityClassDB).map((id, index) => ({
    classid: Number(id),
    count: [12, 8, 17, 5, 14, 21, 9][index % 7]!,
    isReward: 0,
    isSignUped: Number(id) === classId,
  }));
  userMgr.updateCollegeInfo({ classList, status, endTs: now + 5 * HOUR + 189 });
  userMgr.updateClassInfo({ ret: 0, signupList, lastFirstPlayer: signupList[1]! });
}
