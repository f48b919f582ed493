import { prefab } from '../../engine';
import { Picture, Popup, PrimaryButton, Rich, Stage } from '../../ui/kit';
import { PrivilegeTipsLay } from './PrivilegeTipsLay';

/** What one could do with a privilege, and where it is to be had. */
export default prefab('prefabs/TQ_privilegeLay', () => (
  <Popup component={PrivilegeTipsLay} title="titleLab" text="特权" width={620} height={596} gap={18} close="guanbiBut">
    <Picture name="titleImg" width={540} height={250} />
    <Stage width={540} height={86}>
      <Rich name="text" size={27} align="center" width={500} />
    </Stage>
    <PrimaryButton name="gotoBtn" text="前往查看" scale="large" width={330} />
  </Popup>
));
