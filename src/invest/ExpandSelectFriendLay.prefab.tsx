import { prefab } from '../engine';
import {
  City,
  Head,
  Icon,
  Label,
  List,
  ListRow,
  Picture,
  Piece,
  Plate,
  Popup,
  PrimaryButton,
  Rich,
  Row,
  SecondaryButton,
  Stage,
} from '../ui/kit';
import { ExpandSelectFriendLay } from './ExpandSelectFriendLay';

/** A friend, and how close he is. */
const Friend = () => (
  <ListRow height={170}>
    <Head name="headSpr" side={112} x={-246} y={16} />
    <Plate name="titleSpr" lab="Lab" width={136} height={36} size={20} x={-246} y={-54} />
    <Row anchorX={0} room={290} x={-168} y={34}>
      <Rich name="nameRit" size={24} />
    </Row>
    <Row anchorX={0} x={-168} y={-24} height={30} gap={12}>
      <City />
      <Label name="onlineLab" size={22} />
    </Row>
    <Row anchorX={0} x={-168} y={-56} height={34} gap={8}>
      <Icon icon="heart" size={28} />
      <Piece look="pill" width={150} height={34}>
        <Label name="cohesionLab" style="badge" size={22} width={134} />
      </Piece>
      <Picture name="timesSpr" width={68} height={34} />
    </Row>
    <PrimaryButton name="chooseBut" text="ZLHZ_fabuBut_fabuLab" width={164} height={80} x={218} />
    <SecondaryButton name="lookBut" text="查看" width={164} height={80} x={218} active={false} />
  </ListRow>
);

export default prefab('prefabs/ZLHZ_haoyouliebiaoLay', () => (
  <Popup component={ExpandSelectFriendLay} text="ZLHZ_friend_biaotiLab" help="helpBut" height={1100}>
    <List name="friends" width={640} height={988} empty={{ icon: 'friends', text: '还没有好友' }}>
      <Stage width={640} height={180}>
        <Friend />
      </Stage>
    </List>
  </Popup>
));
