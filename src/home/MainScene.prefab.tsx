/*
 * Lays out the main scene: the town, the frame over it and an empty layer, all within `RootNode`,
 * then a cover at the top and bottom edges.
 */
import { part, prefab, Widget } from '../engine';
import { KeyHolder } from '../ui/common/keys';
import { color, Full, filled } from '../ui/kit';
import { Frame } from './frame/Frame';
import { MainUiControl } from './MainUiControl';
import { Town } from './town/Town';

/** Hides what reaches behind a notch or the bar of the host; elsewhere it has no height. */
const Cover = ({ name, top, bottom }: { name: string; top?: number; bottom?: number }) => (
  <node
    name={name}
    height={0}
    color={color.moor.night}
    parts={[filled, part(Widget, { left: 0, right: 0, top, bottom })]}
  />
);

/**
 * `MainUiControl` finds `RootNode`, `TopCover` and `FootCover` by these names and gives the covers
 * their heights. They come last to lie above the rest.
 */
export default prefab('scenes/MainScene', () => (
  <node name="Canvas" width={750} height={1334} parts={[part(KeyHolder), part(MainUiControl)]}>
    <Full name="RootNode">
      <Town />
      <Frame />
      <Full name="mainBaseLay" />
    </Full>
    <Cover name="TopCover" top={0} />
    <Cover name="FootCover" bottom={0} />
  </node>
));
