import { systemOpenId as S, storyType } from '../../core/enums/home';
import { reg } from '../../core/registry';

/** Open without a word. */
const QUIET = [S.SYSTEM_PARTY_PRIVATE, S.SYSTEM_FAME_HALL, S.SYSTEM_TRADE_WAR];
/** Missing in the edition for the authorities' review. */
const UNREVIEWED = [S.SYSTEM_RANK, S.SYSTEM_UNION, S.SYSTEM_MANAGER, S.SYSTEM_DAILY];

/**
 * Shows the player what has opened just now, after its story if it has one. Of several systems the first comes at once
 * and the last when the guide to the first is over.
 */
export function introduceSystems(updateButtons: () => void): void {
  const { commonUi, config, userMgr } = reg;
  const isQuiet = (id: number) => QUIET.includes(id) || (config.isBanShu && UNREVIEWED.includes(id));
  const opened = Object.values(S).filter(id => userMgr.isSystemNewlyOpen(id) && !isQuiet(id));
  const [chosen = 0, ...later] = opened;
  if (later.length) userMgr.nextSystemOpenId = later.at(-1)!;
  const introduce = () => {
    updateButtons();
    if (chosen) commonUi.createSystemOpenGuide(chosen);
  };
  const story = userMgr.getPlotStory({ type: storyType.SYSTEM_UNLOCK, levelId: chosen });
  if (story) commonUi.createStoryLay(story, introduce);
  else introduce();
}
