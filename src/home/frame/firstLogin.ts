import { reg } from '../../core/registry';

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
}
