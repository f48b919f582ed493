import { part, prefab, Sprite } from '../../src/engine';
import { Host } from '../../src/home/frame/Frame';
import { color, Full, filled } from '../../src/ui/kit';

/** A piece of the town, so that screens are seen on what they lie on. */
export default prefab('scenes/gallery', () => (
  <node name="Canvas" width={750} height={1334}>
    <Full color={color.background.dim} parts={[filled]} />
    <node
      width={3400}
      height={2200}
      scaleX={0.92}
      scaleY={0.92}
      parts={[part(Sprite, { path: 'town/streets', tiled: true, sizeMode: 'custom' })]}
    />
    <Full name="RootNode">
      <Full name="mainBaseLay" />
      <Host name="tabLay" />
    </Full>
  </node>
));
