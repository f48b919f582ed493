/*
 * Lays out the invitation to add to the desktop, giving `Invitation` its component and a single
 * button as child.
 */
import { prefab } from '../engine';
import { PrimaryButton } from '../ui/kit';
import { Invitation } from './Invitation';
import { sendDeskLay } from './invitations';

export default prefab('prefabs/sendDeskLay', () => (
  <Invitation component={sendDeskLay} text="添加到桌面">
    <PrimaryButton name="sendBut" text="添加" scale="large" width={320} height={96} />
  </Invitation>
));
