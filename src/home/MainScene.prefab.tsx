import { part, prefab } from '../engine';
import { color, Full, Label, SecondaryButton } from '../ui/kit';
import { Arrival } from './Arrival';

/** Shows who has arrived, until there is a town to arrive in. */
export default prefab('scenes/MainScene', () => (
  <node name="Canvas" width={750} height={1334} parts={[part(Arrival)]}>
    <Full name="RootNode">
      <Label name="nameLab" style="title" y={120} />
      <Label name="goldLab" style="number" color={color.text.onDarkGold} y={40} />
      <SecondaryButton name="logoutBut" text="切换账号" y={-80} />
    </Full>
  </node>
));
