/*
 * Lays out the loading screen: scenery, a reload button in the top right corner, and tip, bar and
 * legal lines at the bottom. The `loadScene` class binds to the nodes by name, so renaming one
 * here means renaming it there.
 */
import { part, prefab, Widget } from '../engine';
import { color, Label, Progress, SecondaryButton } from '../ui/kit';
import { loadScene } from './loadScene';
import { AtBottom, LegalLines, Scenery } from './Scenery';

export default prefab('scenes/loadScene', () => (
  <node name="Canvas" width={750} height={1334} parts={[part(loadScene)]}>
    <Scenery />
    {/* Far from the login button, which some touch twice. */}
    <node width={150} height={72} parts={[part(Widget, { right: 16, top: 16 })]}>
      <SecondaryButton name="reloadBtn" text="loadScene_reloadBtn_lab" scale="small" width={150} />
    </node>
    <AtBottom>
      <Label name="tipLab" size={28} color={color.text.onDark} y={268} />
      <Progress name="loadScenePB" lab="loading_label" fill="gold" width={600} height={40} y={212} />
      <LegalLines />
    </AtBottom>
  </node>
));
