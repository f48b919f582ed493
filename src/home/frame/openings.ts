import { systemOpenId as S, storyType } from '../../core/enums/home';
import { reg } from '../../core/registry';
import { announce } from '../../ui/common/announcements';
import { loadHere } from '../../ui/common/scenes';

/** Open without a word. */
const QUIET = [S.SYSTEM_PARTY_PRIVATE, S.SYSTEM_FAME_HALL, S.SYSTEM_TRADE_WAR];
/** Missing in the edition for the authorities' review. */
const UNREVIEWED = [S.SYSTEM_RANK, S.SYSTEM_UNION, S.SYSTEM_MANAGER, S.SYSTEM_DAILY];

const KEY = 'newSystemOpenLay';

function isQuiet(id: number): boolean {
  const { canPay, isBanShu } = reg.config;
  if (QUIET.includes(id) || (isBanShu && UNREVIEWED.includes(id))) return true;
  // What the butler brings has its price in money: elsewhere the town would only jump to his empty hands.
  return id === S.SYSTEM_OVERSEA_GOODS && !canPay;
}

/** Notes what has opened just now, to be shown when the player has time for it. He may leave before that. */
export function introduceSystems(updateButtons = () => {}): void {
  const { userMgr } = reg;
  const open = Object.values(S).filter(id => userMgr.getSystemIsOpenById(id));
  const opened = open.filter(id => userMgr.isSystemNewlyOpen(id));
  updateButtons();
  const save = userMgr.getSaveUserData();
  const { openings = [], systems = open } = save;
  // Whoever has got further ones on another device knows by now what waits here.
  const isBack = open.some(id => !systems.includes(id) && !opened.includes(id));
  // Those of an earlier life, in a world that is gone, may still be closed in this one.
  const waiting = isBack ? [] : openings.filter(id => open.includes(id));
  save.openings = [...new Set([...waiting, ...opened.filter(id => !isQuiet(id))])];
  save.systems = open;
  userMgr.setSaveUserData();
  introduceWaiting();
}

/** One system at a time, each after its story if it has one, and after the guide to the one before. */
function introduceWaiting(): void {
  if (!reg.userMgr.getSaveUserData().openings?.length) return;
  // While it was still loading, the next one would be shown as well, and one of them not at all. Nobody has asked for it,
  // so nobody hears of it when it doesn't load.
  loadHere('prefabs/XSYD_xingongnengLay', () => announce(KEY, introduceNext));
}

/** It waits until the player has closed its popup: he may leave before that as well. */
function introduceNext(): void {
  const [id] = reg.userMgr.getSaveUserData().openings ?? [];
  if (!id) return;
  introduce(id);
  introduceWaiting();
}

function introduce(id: number): void {
  const { commonUi, userMgr } = reg;
  const show = () => commonUi.createSystemOpenGuide(id);
  const story = userMgr.getPlotStory({ type: storyType.SYSTEM_UNLOCK, levelId: id });
  if (story) commonUi.createStoryLay(story, show);
  else show();
}
