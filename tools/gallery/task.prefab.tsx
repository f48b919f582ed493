import { Component, prefab } from '../../src/engine';
import { List, Popup } from '../../src/ui/kit';
import { TaskRow, TimeLine } from '../../src/ui/widgets/pieces';

class TaskPage extends Component {}

/** A popup with things to do until a certain time. */
export default prefab('gallery/task', () => (
  <Popup component={TaskPage} title="titleLab" text="每日任务" height={930}>
    <TimeLine pattern="剩余{0}" />
    <List name="list" width={638} height={720}>
      <TaskRow />
    </List>
  </Popup>
));
