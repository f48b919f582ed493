import { part } from '../../engine';
import { Full } from '../../ui/kit';
import { ButtonStates } from './ButtonStates';
import { Drawer } from './Drawer';
import { FeatureTabs } from './FeatureTabs';
import { NoticeTicker } from './NoticeTicker';
import { TaskTip } from './TaskTip';
import { TopBar } from './TopBar';
import { VisitedTown } from './VisitedTown';

/** What lies over the map: the player's own overlay, that of a visited town, and what both share. */
export const Frame = () => (
  <>
    <Full name="otherUILay" active={false} parts={[part(VisitedTown)]} />
    <Full name="myselfUILay" parts={[part(ButtonStates)]}>
      <node name="achievmentbackBut" parts={[part(TaskTip)]} />
      <node name="noticeLay" parts={[part(NoticeTicker)]} />
    </Full>
    <Full name="commonButLay">
      <node name="selfPlayerInfoLay" parts={[part(TopBar)]} />
      <node name="leftCenterLay" parts={[part(Drawer)]} />
      <node name="leftBottomLay" parts={[part(FeatureTabs)]} />
    </Full>
  </>
);
