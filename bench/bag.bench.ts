import { smooth } from './results';
import { inTown } from './town';

const KINDS = 500;
/** A quick thumb: from the first row to the last in five seconds. */
const FRAMES = 150;

/** The safe with 500 kinds of goods, scrolled from end to end. */
export default function bag() {
  return inTown(async page => {
    await page.evaluate(fill, KINDS);
    await page.evaluate(() => reg!.commonUi.createBagLay());
    await page.waitForFunction(() => reg!.ui.bag);
    await page.waitForLoadState('networkidle');
    await page.evaluate(() => runFrames(5));
    await page.evaluate(seconds => reg!.ui.bag!['ui'].goods['scrollBox'].scrollToBottom(seconds), FRAMES / 30);
    const frames = await page.evaluate(count => runFrames(count), FRAMES);
    return smooth('bag', frames);
  });
}

/** Copies the player's goods until there are enough. */
function fill(count: number): void {
  const { backPackDatas } = reg!.userMgr;
  const own = Object.values(backPackDatas);
  for (let copy = 0; Object.keys(backPackDatas).length < count; copy++) {
    backPackDatas[900_000 + copy] = own[copy % own.length]!;
  }
}
