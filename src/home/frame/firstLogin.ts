import { reg } from '../../core/registry';

const TEN_MINUTES = 600_000;

/** A new player is watched for a while, and led by the hand: by the opening story or by the first guide. */
export function welcomeNewPlayer(): void {
  const { audioMgr, commonUi, config, db, userMgr } = reg;
  if (!userMgr.firstStory) return;
  config.isUploadAction = true;
  config.uploadActionEndTime = Date.now() + TEN_MINUTES;
  const opening = config.isOpenStory && db.PlotText[0];
  if (opening) {
    audioMgr.stopBGM();
    commonUi.createStoryLay(opening);
  } else setTimeout(startFirstGuide, 100);
}

function startFirstGuide(): void {
  const { userMgr } = reg;
  if (userMgr.firstNGId) reg.ngm?.addNGDataById(userMgr.firstNGId);
  userMgr.firstNGId = 0;
}
