/*
 * Puts TalentLay on a tab panel that has RosterFace as its content.
 */
import { prefab } from '../engine';
import { TabPanel } from '../ui/kit';
import { RosterFace } from './RosterFace';
import { TalentLay } from './TalentLay';

export default prefab('prefabs/talentLay', () => (
  <TabPanel component={TalentLay}>
    <RosterFace />
  </TabPanel>
));
