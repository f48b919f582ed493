import { Button, part, prefab } from '../engine';
import {
  Badge,
  City,
  CONTENT,
  Column,
  color,
  GainButton,
  Head,
  Icon,
  Label,
  ListRow,
  Picture,
  Piece,
  PrimaryButton,
  RedCount,
  Rich,
  Row,
  SecondaryButton,
} from '../ui/kit';
import { friendListItem } from './friendListItem';

const HEIGHT = 138;
const LEFT = 122 - CONTENT / 2;

/** Somebody with what can be done about him at the right; the list says which of the buttons he has. */
export const FriendPiece = () => (
  <node name="friendListItem" width={CONTENT} height={HEIGHT} parts={[part(friendListItem)]}>
    <ListRow height={130} />
    <node name="txSpr" width={104} height={110} x={62 - CONTENT / 2} y={3}>
      <Head side={96} />
      <Picture name="ztSpr" path="myGui/serverState/sign_icon_02" size={32} x={40} y={-39} />
      <Picture name="zt1Spr" path="myGui/serverState/sign_icon_05" size={32} x={40} y={-39} />
    </node>
    <Column anchorX={0} width={280} height={120} gap={3} align="start" x={LEFT} y={4}>
      <Row anchorX={0} room={258}>
        <Rich name="nameRit" size={24} />
      </Row>
      <Row height={34} gap={6}>
        <Badge width={138} height={34} />
        <City />
      </Row>
      <Label name="shijianLab" size={21} color={color.text.onLightHint} align="left" />
    </Column>
    <node name="zanLay" width={42} height={42} x={86} y={3}>
      <Icon name="zanSpr" icon="like" size={42} grey opacity={90} />
      <Icon name="zan1Spr" icon="like" size={42} />
    </node>
    <node name="liaotianBut" width={72} height={76} x={271} y={3} parts={[part(Button)]}>
      <Piece look="round-blue" width={68} height={72} />
      <Icon icon="chat" size={44} y={3} />
      <RedCount name="reddotSpr" x={26} y={30} />
    </node>
    <Row anchorX={1} x={CONTENT / 2 - 14} y={3} gap={10} height={80}>
      <PrimaryButton name="inviteBut" text="邀请" scale="small" width={122} height={72} />
      <GainButton name="agreeBut" text="friendListItem_agreeBut_agreeLab" scale="small" width={106} height={72} />
      <SecondaryButton
        name="refuseBut"
        text="friendListItem_refuseBut_refuseLab"
        scale="small"
        width={106}
        height={72}
      />
    </Row>
    <SecondaryButton name="ssBut" scale="small" width={112} height={72} x={170} y={3} />
  </node>
);

export default prefab('prefabs/friendListItem', FriendPiece);
