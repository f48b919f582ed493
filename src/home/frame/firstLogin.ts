import { reg } from '../../core/registry';
import { FIRST_BUILDING } from '../../player/buildings';
import { levelRow } from '../../player/tables';
import { entriesOf } from '../../ui/common/prizes';
import { ResMgr } from '../../ui/ResMgr';

const TEN_MINUTES = 600_000;

/**
 * A new player is watched for a while, and led by the hand: by the opening story or by the first guide. Whoever was
 * interrupted is led on.
 */
export function beginGuide(): void {
  const { commonUi, config, db, ngm, ui, userMgr } = reg;
  if (userMgr.firstStory) {
    config.isUploadAction = true;
    config.uploadActionEndTime = Date.now() + TEN_MINUTES;
  }
  if (ngm.resume()) {
    userMgr.firstStory = userMgr.firstNGId = 0;
    return;
  }
  if (!userMgr.firstStory) return;
  const opening = config.isOpenStory && db.PlotText[0];
  if (opening) {
    commonUi.createStoryLay(opening, () => {
      ui.main?.playMusic();
      startFirstGuide();
    });
  } else setTimeout(startFirstGuide, 100);
}

function startFirstGuide(): void {
  const { ngm, userMgr } = reg;
  ngm.addNGDataById(userMgr.firstNGId);
  userMgr.firstStory = userMgr.firstNGId = 0;
  fetchFirstSteps();
}

/** His first shop and his first prize: they come while the butler speaks, and stand there when he leads to them. */
function fetchFirstSteps(): void {
  const shop = levelRow(FIRST_BUILDING, 1)?.pic;
  const prizes = entriesOf(reg.userMgr.curMaskerTask?.reward);
  const pictures = prizes.flatMap(({ icon, frameIcon }) => [icon, frameIcon]);
  for (const picture of [`myGui/build1/${shop}`, `myGui/build/${shop}`, ...pictures]) ResMgr.loadSpf(picture);
  ResMgr.loadPre('prefabs/RW_zhuxianrenwuLay', () => {});
}
