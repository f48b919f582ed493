import { battleResultType, battleType } from '../../core/enums/rivals';
import { reg } from '../../core/registry';
import { num } from '../../player/values';
import type { BattleResult } from '../../ui/openers/battles';

const { LOST, PASS, WIN } = battleResultType;
const OUTLINE = '<outline color=#372605 width=2>';
const YELLOW = '#FFF59F';

/** What a fight has brought: one or two lines, and the prizes. */
interface Summary {
  line: string;
  reward: string;
}

export function summaryOf(result: BattleResult): Summary {
  const { state, resultType } = result;
  const summary = { line: '', reward: result.reward ?? '' };
  if (state === battleType.RICH) return ofSeat(result);
  if (state === battleType.MISSION && resultType === PASS) return { ...summary, line: gainOf(result) };
  if (state === battleType.CONSORTIUM && resultType === WIN)
    return { ...summary, line: scores(num(result.killTalentCount)) };
  if (state === battleType.UNION_FINGHT && resultType === WIN) return { ...summary, line: spoilsOf(result) };
  return summary;
}

function ofSeat({ reward, resultType, enemyTalentCount, richareaId = 0, talentIds = [] }: BattleResult): Summary {
  const { goods, userMgr } = reg;
  const isLost = resultType === LOST;
  // Where nobody sat there was no fight: the seat itself is what he gets.
  const finance = enemyTalentCount && `${goods.PRIZE_FINANCE}=${userMgr.getRichFightReward(talentIds, !isLost)}`;
  return {
    line: isLost ? '' : `<color=${YELLOW}>入驻${userMgr.getRichStationNameById(richareaId)}</color>`,
    reward: [reward, finance].filter(Boolean).join(';'),
  };
}

/** What a cleared stage adds to a building for good. */
function gainOf({ missionStatic }: BattleResult): string {
  const [building, perMille] = (missionStatic?.addAddition ?? '').split(',');
  const name = reg.db.BuildBaseDB[num(building)]?.name;
  return name ? `<color=${YELLOW}>建筑[${name}]赚钱速度+${num(perMille) / 1000}倍</color>` : '';
}

/** Of a union. What its members get comes by letter. */
function spoilsOf({ addGold, addScore }: BattleResult): string {
  const gold = num(addGold) ? `\n商会赢得金币${reg.arith.getCostStrUnitNumber(addGold)}` : '';
  return `<color=${YELLOW}>商会积分+${num(addScore)}${gold}</color>`;
}

function scores(felled: number): string {
  const lost = felled * num(reg.db.CONSORTIUM_KILL_SCORE);
  return `${OUTLINE}<color=#50FF04>我方积分+${2 * felled}</color>\n<color=#FF6A5E>敌方积分-${lost}</color></outline>`;
}
