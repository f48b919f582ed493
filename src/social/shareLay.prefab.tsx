/*
 * Lays out the invitation to share, giving `Invitation` its component and two buttons, one to
 * share and one to confirm.
 */
import { prefab } from '../engine';
import { GainButton, PrimaryButton } from '../ui/kit';
import { Invitation } from './Invitation';
import { shareLay } from './invitations';

export default prefab('prefabs/shareLay', () => (
  <Invitation component={shareLay} text="分享">
    <PrimaryButton name="shareBut" text="分享" scale="large" width={320} height={96} />
    <GainButton name="okBut" text="确定" scale="large" width={320} height={96} />
  </Invitation>
));
