import { part, prefab } from '../engine';
import { color, Label, Progress, SecondaryButton } from '../ui/kit';
import { loadScene } from './loadScene';
import { AtBottom, LegalLines, Scenery } from './Scenery';

export default prefab('scenes/loadScene', () => (
  <node name="Canvas" width={750} height={1334} parts={[part(loadScene)]}>
    <Scenery />
    <AtBottom>
      <Label name="tipLab" size={28} color={color.text.onDark} y={268} />
      <Progress name="loadScenePB" lab="loading_label" fill="gold" width={600} height={40} y={212} />
      <SecondaryButton name="reloadBtn" text="loadScene_reloadBtn_lab" scale="small" width={150} y={130} />
      <LegalLines />
    </AtBottom>
  </node>
));
