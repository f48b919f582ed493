/*
 * Lays out a popup with a page of daily tasks and a page of achievements, each column run by its
 * own component. Only the first starts active, in line with the first segment.
 */
import { part, prefab } from '../engine';
import { Column, Popup } from '../ui/kit';
import { Segments } from '../ui/widgets/pieces';
import { AchievementLay } from './AchievementLay';
import { Achievements } from './Achievements';
import { DailyTasks } from './DailyTasks';
import { RenwuLay } from './RenwuLay';
import { TaskDailyLay } from './TaskDailyLay';

/**
 * Spread into both columns, so that the pages have the same frame.
 */
const PAGE = { width: 640, height: 978, gap: 14 };

/** What to do today, and the deeds that stay. */
export default prefab('prefabs/RW_renwuLay', () => (
  <Popup component={RenwuLay} title="titleLab" text="任务" height={1172}>
    <Segments texts={['日常', '成就']} />
    <Column name="meiriLay" {...PAGE} parts={[part(TaskDailyLay)]}>
      <DailyTasks />
    </Column>
    <Column name="chengjiuLay" {...PAGE} active={false} parts={[part(AchievementLay)]}>
      <Achievements />
    </Column>
  </Popup>
));
