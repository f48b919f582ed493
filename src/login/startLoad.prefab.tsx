/*
 * Builds the 750 by 1334 canvas of the first scene, with scenery, version, loading text and legal
 * lines; the component startLoad on the root does the work.
 */
import { part, prefab } from '../engine';
import { color, Full, Label } from '../ui/kit';
import { AtBottom, LegalLines, Scenery, Version } from './Scenery';
import { startLoad } from './startLoad';

export default prefab('scenes/startLoad', () => (
  <node name="Canvas" width={750} height={1334} parts={[part(startLoad)]}>
    <Scenery />
    <Full name="loadLay">
      <Version />
      <AtBottom>
        <Label name="loadLab" text="startLoad_loadLay_loadLab" color={color.text.onDark} y={190} />
      </AtBottom>
    </Full>
    <AtBottom>
      <LegalLines />
    </AtBottom>
  </node>
));
