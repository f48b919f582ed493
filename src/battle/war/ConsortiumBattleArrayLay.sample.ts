import { reg } from '../../core/registry';

function show(rival: number): void {
  const { userMgr } = reg;
  const talentIds = Object.keys(userMgr.talentList).map(Number);
  const teams = [talentIds.slice(0, 6), talentIds.slice(4, 9), talentIds.slice(2, 4)];
  for (const id of teams[1]!.slice(0, 2)) {
    Object.assign(userMgr.talentList[id]!, { consortiumFightTimes: 0, consortiumChallengeTimes: 0 });
  }
  userMgr.consortiumBattleArray = teams.map(team => ({ talentIds: team }));
  userMgr.consortiumFightUserId = rival;
}

export default (): void => show(0);

/** A rival whom the player has named costs a card, and diamonds for those who are tired. */
export const challenge = (): void => show(10_400_004);
