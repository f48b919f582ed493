import { reg } from '../../core/registry';
import type { Mission } from '../../data/rows';
import { type Num, num } from '../../player/values';
import { ResMgr } from '../../ui/ResMgr';

/** Somebody whose market the player wants. */
export interface Wave {
  stage: Mission;
  passId: number;
  /** From 0; whoever has `count` behind him has cleared the stage. */
  index: number;
  count: number;
  isBoss: boolean;
  market: string;
  /** How much of it was taken before. */
  taken: string;
  strength: string;
  reward: string;
  name: string;
  line: string;
  /** Number of his picture and of the place where he is met. */
  figure: number;
}

/** Whom the player faces next; null before the campaign is known. */
export function nextWave(): Wave | null {
  const { missionPassId, missionRemoveBlood, missionStatic: stage } = reg.userMgr;
  if (!stage) return null;
  const passId = num(missionPassId);
  const index = passId - stage.pointid;
  const count = stage.blood.split(';').length;
  const at = (list: string, separator = ';') => list.split(separator)[index] ?? '';
  return {
    stage,
    passId,
    index,
    count,
    isBoss: stage.bossIcon !== '0' && index === count - 1,
    market: at(stage.blood),
    taken: missionRemoveBlood,
    strength: at(stage.attack),
    reward: at(stage.reward, ','),
    name: at(stage.enmyname),
    line: at(stage.actionlines),
    figure: num(at(stage.enmypic)),
  };
}

/** Pictures of rivals and of their places bear numbers. */
export const digits = (number: number) => String(number).padStart(5, '0');

/** Where a wave is fought out. */
export const groundOf = ({ figure, isBoss }: Wave): string =>
  `${ResMgr.crackFrontPath}check_bg_${digits(isBoss ? 0 : figure)}`;

/** The next fight doesn't begin in the dark, nor on the ground of the last one. */
export function fetchGround(): void {
  const wave = nextWave();
  if (wave) ResMgr.loadSpf(groundOf(wave));
}

/** From here on the player is asked whether he means it. */
const BIG = 2000;

export interface CostTier {
  name: string;
  /** A `Quality`, whose colour says the same on paper as the words. */
  quality: number;
  isBig: boolean;
}

/** Green, green, white, red, red. */
const QUALITIES = [1, 1, 0, 5, 5];

/** How much a rival takes out of the player, by his strength against that of all talents. */
export function costTier(strength: Num): CostTier {
  const { arith, db, userMgr } = reg;
  const ratio = arith.div(arith.mul(strength, 1000), userMgr.getAllTalentAllAttriValue() || 1);
  const tiers = db.MISSION_BATTLE_COST_TYPE.split(';').map(tier => tier.split('='));
  const place = Math.max(
    0,
    tiers.findLastIndex(([, threshold]) => arith.isBigSame(ratio, threshold)),
  );
  const [name = '', threshold] = tiers[place] ?? [];
  return { name, quality: QUALITIES[place] ?? 0, isBig: num(threshold) >= BIG };
}

/** How much of the whole one has, from 0 to 1. Whoever has lost all his gold has none of it. */
export const shareOf = (part: Num, whole: Num): number => {
  const { arith } = reg;
  return arith.isBig(whole, 0) ? num(arith.div(arith.getNumberRemoveDian(part), whole)) : 0;
};
