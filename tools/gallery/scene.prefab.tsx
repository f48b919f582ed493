import { prefab } from '../../src/engine';

export default prefab('scenes/gallery', () => (
  <node name="Canvas" width={750} height={1334}>
    <node name="RootNode" width={750} height={1334} />
  </node>
));
