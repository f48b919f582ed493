/*
 * Lays out the popup in which a server is chosen, with tabs in a narrow scroll on the left and the
 * list of servers in a well on the right. Tab and Server each stand in the tree once, as the
 * content of the scroll and of the list. The tab, the selection frame and the tag start inactive,
 * and ServerListLay is the popup's component.
 */
import { Button, part, prefab } from '../engine';
import {
  CONTENT,
  color,
  Label,
  List,
  ListRow,
  Picture,
  Piece,
  Popup,
  Row,
  Scroll,
  Stage,
  size,
  Tag,
  Well,
} from '../ui/kit';
import { ServerListLay } from './ServerListLay';

/**
 * Both columns have this height. The popup takes 130 more, which makes 1030, and the list 90 less,
 * which makes 810.
 */
const HEIGHT = 900;
const TABS = 206;
/**
 * The list, its empty text and the well (402 + 20 = 422) take their width from here too.
 */
const CELL = { width: 402, height: 116 };

const Tab = () => (
  <Piece name="butNode" look="seg" width={TABS - 10} height={size.segment} active={false} parts={[part(Button)]}>
    <Label name="Lab" width={TABS - 30} />
  </Piece>
);

const Server = () => (
  <node name="serverItem" {...CELL}>
    <ListRow width={CELL.width - 6} height={CELL.height - 12} />
    <Piece name="selectSpf" look="select" width={CELL.width} height={CELL.height - 6} active={false} />
    <Label name="serverNameLab" style="heading" size={28} align="left" x={-176} y={18} width={250} />
    <Picture name="stateSpr" path="myGui/serverState/sign_icon_03" x={-164} y={-22} />
    <Label name="stateNameLab" style="caption" align="left" x={-140} y={-22} />
    <Tag name="newSpr" text="新" width={56} x={160} y={34} active={false} />
  </node>
);

export default prefab('prefabs/serverLay', () => (
  <Popup component={ServerListLay} height={HEIGHT + 130} text="serverLay_chooseLab">
    <Row width={CONTENT} height={HEIGHT} justify="between">
      <Scroll name="typeSrv" width={TABS} height={HEIGHT} gap={8}>
        <Tab />
      </Scroll>
      <Well width={CELL.width + 20} height={HEIGHT}>
        <Label name="serverLab" style="heading" size={28} y={HEIGHT / 2 - 36} soft />
        <Stage y={-30}>
          <List
            name="serverScv"
            width={CELL.width}
            height={HEIGHT - 90}
            ground={color.panel.well}
            empty={{ text: '还没有玩过的服务器', width: CELL.width }}
          >
            <Server />
          </List>
        </Stage>
      </Well>
    </Row>
  </Popup>
));
