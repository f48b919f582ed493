import { prefab } from '../engine';
import {
  Badge,
  City,
  CONTENT,
  color,
  GainButton,
  Head,
  Input,
  Label,
  List,
  ListRow,
  Picture,
  Popup,
  PrimaryButton,
  Rich,
  Row,
  Stage,
} from '../ui/kit';
import { PartySearchLay } from './PartySearchLay';

/** As many digits as a table's number can have. */
const MOST_DIGITS = 9;
const LEFT = -189;

/** Who gives the banquet that was found, for whom, and for how long. */
const Found = () => (
  <Stage width={640} height={190}>
    <ListRow name="item" height={176}>
      <Head side={104} x={-254} y={3} />
      <Row anchorX={0} room={325} x={LEFT} y={50}>
        <Rich name="nameRit" size={28} />
      </Row>
      <Row anchorX={0} height={36} gap={8} x={LEFT} y={7}>
        <Badge />
        <City />
      </Row>
      <Label name="type" size={23} soft align="left" x={LEFT} y={-38} />
      <Label name="time" style="number" size={28} color={color.good.onLight} x={220} y={48} />
      <GainButton name="joinBtn" text="进入" scale="small" width={150} height={76} x={220} y={-20} />
    </ListRow>
  </Stage>
);

export default prefab('prefabs/YH_searchLay', () => (
  <Popup component={PartySearchLay} title="titleLab" text="搜索宴会" close="closeBut" height={620}>
    <Row width={CONTENT} height={96} gap={14}>
      <Input name="inputEdb" hint="请输入宴会id" maxLength={MOST_DIGITS} width={444} height={80} />
      <PrimaryButton name="tianBut" text="查 找" width={180} height={80} />
    </Row>
    <Stage height={384}>
      <Picture name="tableSpr" path="stage/laidTable" width={300} height={235} y={-104} />
      <List name="list" width={640} height={200} y={86} ground="">
        <Found />
      </List>
    </Stage>
  </Popup>
));
