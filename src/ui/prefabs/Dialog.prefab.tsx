import { prefab } from '../../engine';
import { DialogLay } from '../DialogLay';
import { DialogButtons, SnugPopup, SnugText } from '../kit';

export default prefab('prefabs/Dialog', () => (
  <SnugPopup component={DialogLay} title="titleLab" text="GK_Tip" close="guanbiBut" isClose={0} gap={30}>
    <SnugText />
    <DialogButtons />
  </SnugPopup>
));
