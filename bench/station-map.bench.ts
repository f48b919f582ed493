import { mean, median } from './averages';
import { atMost } from './results';
import { inTown } from './town';

const LIMIT = { open: 16, frame: 4 };
const TIMES = 11;
/** A quick thumb: from the first house to the last. */
const FRAMES = 150;

/** Script time from the call to the first frame of the rich area's map with all of its seats taken, and of a frame while it scrolls. */
export default function stationMap() {
  return inTown(async page => {
    const run = (frames: number) => page.evaluate(frames => runFrames(frames), frames);
    /** The tab of the town, or that of the map. */
    const choose = (tab: 'BUILD' | 'RICH') =>
      page.evaluate(tab => {
        const begun = performance.now();
        reg!.ui.main!.updateLayByState(reg!.enum.mainButType[tab]);
        return performance.now() - begun;
      }, tab);
    await choose('RICH');
    await page.waitForFunction(() => reg?.ui.richLay && reg.userMgr.richStationPlayerNums);
    await page.waitForLoadState('networkidle');
    const openings: number[] = [];
    for (let time = 0; time < TIMES; time++) {
      await choose('BUILD');
      await run(10);
      const called = await choose('RICH');
      const [drawn = 0] = await run(1);
      openings.push(called + drawn);
      await run(10);
    }
    await page.evaluate(seconds => {
      const { RichStationDatas } = reg!.userMgr;
      reg!.userMgr.initRichStationPlayerNum({ rids: Object.keys(RichStationDatas!).map(Number) });
      const list = reg!.ui.richLay!['ui'].stations;
      list['scrollBox'].scrollToBottom(seconds);
    }, FRAMES / 30);
    const frames = await run(FRAMES);
    const [open, frame] = [median(openings), mean(frames)];
    return [atMost(LIMIT.open, 'station-map-open', open, 'ms'), atMost(LIMIT.frame, 'station-map-frame', frame, 'ms')];
  });
}
