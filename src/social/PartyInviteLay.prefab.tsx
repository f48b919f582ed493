import { prefab } from '../engine';
import { List, Popup } from '../ui/kit';
import { FriendPiece } from './friendListItem.prefab';
import { PartyInviteLay } from './PartyInviteLay';

/** Friends, those first who are here. */
export default prefab('prefabs/YH_inviteLay', () => (
  <Popup component={PartyInviteLay} title="titleLab" text="邀请好友" close="closeBut" height={1120}>
    <List name="friScv" height={1000} empty={{ icon: 'friends', text: 'LT_friendnoLay_noLab' }}>
      <FriendPiece />
    </List>
  </Popup>
));
