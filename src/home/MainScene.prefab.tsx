import { part, prefab } from '../engine';
import { Full } from '../ui/kit';
import { Frame } from './frame/Frame';
import { MainUiControl } from './MainUiControl';
import { Town } from './town/Town';

export default prefab('scenes/MainScene', () => (
  <node name="Canvas" width={750} height={1334} parts={[part(MainUiControl)]}>
    <Full name="RootNode">
      <Town />
      <Frame />
      <Full name="mainBaseLay" />
    </Full>
  </node>
));
