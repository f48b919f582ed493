import { prefab } from '../engine';
import { Badge, color, Head, Icon, Label, List, ListRow, Piece, type Place, Popup, Row, Stage } from '../ui/kit';
import { Segments } from '../ui/widgets/pieces';
import { PartyRecordLay } from './PartyRecordLay';

const COLUMNS = [-202, -38, 118, 240] as const;

const When = (place: Place) => (
  <Row anchorX={0} height={40} gap={8} x={-296} {...place}>
    <Icon icon="banquet" size={38} />
    <Label name="timeLbl" size={25} />
  </Row>
);

/** A guest, whom he sent, how able that talent is, and how many points it made. */
const Guest = ({ number }: { number: number }) => (
  <node name={`infoNode${number}`} y={124 - number * 49}>
    {number % 2 ? <Piece look="inside" width={602} height={48} color={color.panel.paper} /> : null}
    {COLUMNS.map((x, i) => (
      <Label
        name={`info${i + 1}`}
        style={i > 1 ? 'number' : 'body'}
        size={24}
        color={i === 3 ? color.good.onLight : i === 1 ? color.text.onLightSoft : color.text.onLight}
        x={x}
        width={[180, 140, 140, 90][i]}
      />
    ))}
  </node>
);

/** A banquet that the player held, with its six guests. */
const Held = () => (
  <Stage width={640} height={436}>
    <ListRow name="itemPreHold" height={424}>
      <When y={178} />
      {(['person', 'staff', 'speed', 'festival'] as const).map((icon, i) => (
        <Icon icon={icon} size={34} x={COLUMNS[i]} y={124} />
      ))}
      {[1, 2, 3, 4, 5, 6].map(number => (
        <Guest number={number} />
      ))}
    </ListRow>
  </Stage>
);

/** A banquet of somebody else's: the host at the left, one's own talent at the right. */
const Joined = () => (
  <Stage width={640} height={262}>
    <ListRow name="itemPreJoin" height={250}>
      <When y={92} />
      <Piece name="bg1" look="row-1" width={264} height={166} x={-164} y={-22}>
        <Head name="headIcon" side={88} x={-76} y={16} />
        <Label name="nameLbl" size={26} align="left" x={-22} y={26} width={140} />
        <Badge width={222} height={38} y={-52} />
      </Piece>
      <Piece look="arrow" x={-12} y={-22} />
      <Piece name="bg2" look="row-own" width={298} height={166} x={154} y={-22}>
        <Head name="icon" side={88} x={-92} y={16} />
        <Label name="nameLbl" size={24} x={-92} y={-54} width={110} />
        <Label name="aptLabel" size={22} align="left" x={-36} y={44} width={174} />
        <Label name="points" size={22} align="left" x={-36} y={4} width={174} />
        <Label name="produce" size={23} color={color.good.onLight} align="left" x={-36} y={-38} width={174} />
      </Piece>
    </ListRow>
  </Stage>
);

/** Feasts of the past: one's own, and those where one's talents sat. */
export default prefab('prefabs/YH_records', () => (
  <Popup component={PartyRecordLay} title="titleLab" text="庆功记录" close="closeBut" height={1172}>
    <Segments texts={['举办宴会', '参加宴会']} />
    <Stage width={640} height={970}>
      <List name="itemScv1" width={640} height={970} empty={{ icon: 'banquet', text: '还没有举办过宴会' }}>
        <Held />
      </List>
      <List name="itemScv2" width={640} height={970} empty={{ icon: 'banquet', text: '还没有参加过宴会' }}>
        <Joined />
      </List>
    </Stage>
  </Popup>
));
