import { prefab } from '../../engine';
import { DialogLay } from '../DialogLay';
import { DialogButtons, DialogText, Popup } from '../kit';

export default prefab('prefabs/Dialog', () => (
  <Popup
    component={DialogLay}
    width={620}
    height={440}
    title="titleLab"
    text="GK_Tip"
    close="guanbiBut"
    isClose={0}
    gap={20}
  >
    <DialogText height={208} />
    <DialogButtons />
  </Popup>
));
