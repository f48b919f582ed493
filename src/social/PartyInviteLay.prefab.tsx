import { prefab } from '../engine';
import { List, PAPER, SnugPopup } from '../ui/kit';
import { FriendPiece } from './friendListItem.prefab';
import { PartyInviteLay } from './PartyInviteLay';

/** Friends, those first who are here. */
export default prefab('prefabs/YH_inviteLay', () => (
  <SnugPopup component={PartyInviteLay} title="titleLab" text="邀请好友" close="closeBut" width={PAPER}>
    <List name="friScv" height={1000} snug empty={{ icon: 'friends', text: 'LT_friendnoLay_noLab' }}>
      <FriendPiece />
    </List>
  </SnugPopup>
));
