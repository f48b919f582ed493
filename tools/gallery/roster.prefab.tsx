import { Component, prefab } from '../../src/engine';
import { color, Label, List, PrimaryButton, SecondaryButton, Stage, TabPanel, TalentCard } from '../../src/ui/kit';
import { Segments } from '../../src/ui/widgets/pieces';

class RosterPage extends Component {}

/** The screen of a main tab. */
export default prefab('gallery/roster', () => (
  <TabPanel component={RosterPage}>
    <Segments width={702} texts={['全部', '运动员', '明星', '企业家', '贵族', '科学家']} />
    <Stage width={702} height={36}>
      <Label name="countLab" style="number" size={26} align="left" x={-344} />
      <Label name="abilityLab" style="number" size={26} color={color.quality[4].deep} align="right" x={344} />
    </Stage>
    <List name="talents" width={712} height={700} grows>
      <Stage width={178} height={254}>
        <TalentCard name="card" />
      </Stage>
    </List>
    <Stage width={702} height={96}>
      <SecondaryButton text="一键派遣" scale="large" width={300} x={-201} />
      <PrimaryButton name="hireBut" text="招聘人才" scale="large" width={300} x={201} redPoint />
    </Stage>
  </TabPanel>
));
