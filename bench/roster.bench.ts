import { inTown } from './town';

const TALENTS = 200;
/** Other programs only add to the time, so the fastest round counts. */
const ROUNDS = 8;
const LIMIT = 16;

/** Script time from a tap on a filter of the roster to the first frame with 200 talents in their new order. */
export default function roster() {
  return inTown(async page => {
    await page.evaluate(crowd, TALENTS);
    await page.evaluate(() => reg!.fun.goToLayById(reg!.enum.systemGoToId.TALENT));
    await page.waitForFunction(() => reg!.ui.talentLay?.hasStarted);
    const times: number[] = [];
    for (let round = 0; round < ROUNDS; round++) times.push(await page.evaluate(sort));
    const value = Math.min(...times);
    return { name: 'roster', value, unit: 'ms', limit: LIMIT, holds: value < LIMIT };
  });
}

/** Copies the player's talents until there are enough. */
function crowd(count: number): void {
  const { db, userMgr } = reg!;
  const own = Object.values(userMgr.talentList);
  for (let copy = 0; Object.keys(userMgr.talentList).length < count; copy++) {
    const talentId = 600_000 + copy;
    const { static: row, ...talent } = own[copy % own.length]!;
    db.TalentDB[talentId] = { ...row!, Id: talentId };
    userMgr.updateSingleTalent({ talent: { ...talent, talentId, level: 1 + (copy % 90) } });
  }
}

async function sort(): Promise<number> {
  const begun = performance.now();
  reg!.ui.talentLay!.setState(1, 1, 1);
  const sorted = performance.now() - begun;
  const [frame] = await runFrames(1, 1000 / 30);
  return sorted + frame!;
}
