import { prefab } from '../engine';
import { color, Icon, Label, List, ListRow, Picture, Piece, Popup, Rich, Row, Stage } from '../ui/kit';
import { AchievementInfoLay } from './AchievementInfoLay';

/** A step of the chain on its string. */
const Step = () => (
  <Stage width={640} height={126}>
    <Piece name="string" look="bar" width={128} height={14} rotation={90} x={-280} />
    <ListRow name="ground" width={548} height={112} x={44}>
      <Rich name="chengjiuRit" size={26} x={-246} y={20} anchorX={0} />
      <Row anchorX={0} height={34} gap={6} x={-248} y={-24}>
        <Icon icon="gift" size={30} />
        <Label name="jiangliLab" size={23} color={color.good.onLight} />
      </Row>
    </ListRow>
    <Piece look="round-grey" width={66} height={70} x={-280} />
    <Picture name="biaojiSpr" path="myGui/common/task_icon_03" size={44} x={-280} y={2} />
  </Stage>
);

/** Everything that a chain of deeds asks for, one after another. */
export default prefab('prefabs/RW_chengjiuxiangqingLay', () => (
  <Popup
    component={AchievementInfoLay}
    title="titleLab"
    text="RW_chengjiuxiangqingLay_biaotiLab"
    close="guanbiBut"
    height={1030}
  >
    <List name="list" width={640} height={900}>
      <Step />
    </List>
  </Popup>
));
