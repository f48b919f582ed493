import { reg } from '../../core/registry';
import { levelRow } from '../../player/tables';
import { headPicture } from '../../ui/widgets/heads';
import { mansionPictures } from '../../ui/widgets/mansion';

/** The shops that stand below the mansion, as far as a phone shows them. */
const IN_VIEW = 4;

/** The player's own face, mansion and first shops: without them his town would open as wasteland. */
export function firstSight(): string[] {
  const { buildList, headUrl, mansionLevel } = reg.userMgr;
  const shops = Object.values(buildList)
    .filter(({ staffCount }) => staffCount > 0)
    .slice(0, IN_VIEW);
  const pictures = shops.flatMap(({ buildingId, level }) => levelRow(buildingId, level)?.pic ?? []);
  return [
    headPicture(headUrl),
    ...mansionPictures(mansionLevel).filter(Boolean),
    ...pictures.map(picture => `myGui/build/${picture}`),
  ];
}
