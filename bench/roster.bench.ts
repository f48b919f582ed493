import { atMost } from './results';
import { inTown } from './town';

const TALENTS = 200;
/** Other programs only add to the time, so the fastest round counts. */
const ROUNDS = 8;
const LIMIT = 16;

/** Script time to the first frame with 200 talents: from a tap on the tab of the roster, and from one on its filters. */
export default function roster() {
  return inTown(async page => {
    await page.evaluate(crowd, TALENTS);
    await page.evaluate(() => reg!.fun.goToLayById(reg!.enum.systemGoToId.TALENT));
    await page.waitForFunction(() => reg!.ui.talentLay?.hasStarted);
    const times = { 'roster-open': [] as number[], 'roster-sort': [] as number[] };
    for (let round = 0; round < ROUNDS; round++) {
      times['roster-sort'].push(await page.evaluate(sort));
      times['roster-open'].push(await page.evaluate(comeBack));
    }
    return Object.entries(times).map(([name, rounds]) => {
      const value = Math.min(...rounds);
      return atMost(LIMIT, name, value, 'ms');
    });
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
  const [frame] = await runFrames(1);
  return sorted + frame!;
}

/** Out of the town. */
async function comeBack(): Promise<number> {
  const { BUILD, TALENT } = reg!.enum.mainButType;
  reg!.ui.main!.updateLayByState(BUILD);
  await runFrames(10);
  const begun = performance.now();
  reg!.ui.main!.updateLayByState(TALENT);
  const opened = performance.now() - begun;
  const [frame] = await runFrames(1);
  return opened + frame!;
}
