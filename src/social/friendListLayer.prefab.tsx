/*
 * Builds the node tree of the popup that holds chat and friends. The main panel `bgSpr` carries
 * the tabs and the three pages below them; requests, search and private talk are its siblings and
 * start inactive. friendListLayer switches between them through `active`, while the components in
 * `parts` drive the single panels. Code finds the nodes by their names, so a renamed node needs
 * the same change in the `bind` table that asks for it. Of the three pages the world talk alone
 * starts active, which matches the tab friendListLayer begins with.
 */
import { part, prefab } from '../engine';
import { MOST_LETTERS } from '../player/chat';
import {
  CONTENT,
  Column,
  color,
  Input,
  Label,
  List,
  Piece,
  type Place,
  Popup,
  PrimaryButton,
  Rich,
  Row,
  SecondaryButton,
  Stage,
  Switch,
  Well,
} from '../ui/kit';
import { Segments } from '../ui/widgets/pieces';
import { friendListApply } from './friendListApply';
import { FriendPiece } from './friendListItem.prefab';
import { friendListLayer } from './friendListLayer';
import { friendListSearch } from './friendListSearch';
import { UnionTalkLay, worldTalkLay } from './talk/channels';
import { friendTalkLayer } from './talk/friendTalkLayer';
import { TalkPiece } from './talk/TalkRow.prefab';

/** Of a panel that fills the popup, and of what stands below its tabs. */
const FULL = 1066;
/**
 * 1066 - 80 = 986. A talk page uses this up exactly: well 890, gap 12 and field 84 make 986.
 * Change one of them and another has to give.
 */
const BELOW = FULL - 80;

/** The lines of a chat. `above` stands over them in the same well. */
const Lines = ({ height, above = 0 }: { height: number; above?: number }) => (
  <List name="list" width={620} height={height - above - 20} y={-above / 2} ground={color.panel.well}>
    <TalkPiece />
  </List>
);

/**
 * Input and button share one line around the middle. The input covers -88 ± 231, so -319 to 143,
 * and the button 237 ± 82, so 155 to 319, which leaves 12 between them. The names `edb` and
 * `laBut` occur in all three talk panels, so a search for them has to start at the panel and not
 * at the popup.
 */
const Field = ({ hint, ...place }: Place & { hint: string }) => (
  <Stage height={84} {...place}>
    <Input name="edb" hint={hint} maxLength={MOST_LETTERS} width={462} x={-88} />
    <PrimaryButton name="laBut" text="LT_friendnoLay_send" width={164} height={80} x={237} />
  </Stage>
);

/**
 * The caller gives the name because each panel's component looks for its own list: `friScv`,
 * `shenScv` or `scv`.
 */
const People = ({ name, text }: { name: string; text: string }) => (
  <List name={name} height={400} grows empty={{ icon: 'friends', text }}>
    <FriendPiece />
  </List>
);

/**
 * `peopleLab` has no text here, since reloadFriendList writes the count into it. The dot on
 * `shenBut` is switched by updateAppButDot.
 */
const Friends = () => (
  <Column name="friLaySpr" width={CONTENT} height={BELOW} gap={12} justify="start" active={false}>
    <Stage height={76}>
      <Label name="peopleLab" size={25} soft align="left" x={8 - CONTENT / 2} />
      <SecondaryButton name="shenBut" text="LT_friendnoLay_applyList_label" width={172} height={72} x={46} redPoint />
      <SecondaryButton name="inputBut" text="LT_friendnoLay_butSpr_inputBut_xinLab" width={172} height={72} x={233} />
    </Stage>
    <People name="friScv" text="LT_friendnoLay_noLab" />
  </Column>
);

/**
 * Takes the place of the whole main panel, hence FULL and not BELOW. It has to start inactive:
 * friendListSearch asks the server for recommendations as soon as it is enabled.
 */
const Search = () => (
  <Column
    name="searchLay"
    width={CONTENT}
    height={FULL}
    gap={12}
    justify="start"
    active={false}
    parts={[part(friendListSearch)]}
  >
    <Stage height={84}>
      <Input name="inputEdb" hint="请输入好友名" maxLength={12} width={462} x={-88} />
      <PrimaryButton name="searchBut" text="LT_friendnoLay_search" width={164} height={80} x={237} />
    </Stage>
    <People name="shenScv" text="没有找到" />
    <Row width={CONTENT} height={84} gap={20}>
      <SecondaryButton name="changeBut" text="LT_friendnoLay_applyListLay_changeBut_lab" width={260} height={80} />
      <PrimaryButton name="addAllBut" text="LT_friendnoLay_applyListLay_yjLab" width={260} height={80} />
    </Row>
  </Column>
);

/**
 * There is no way back among these nodes. While `bgSpr` is hidden, the popup's `closeBut` returns
 * to the main panel, and the same holds for the search.
 */
const Requests = () => (
  <Column
    name="applyListLay"
    width={CONTENT}
    height={FULL}
    justify="start"
    active={false}
    parts={[part(friendListApply)]}
  >
    <People name="scv" text="还没有人来申请" />
  </Column>
);

/**
 * The heights add up to FULL: 76 + 12 + 882 + 12 + 84 = 1066. `returnBut` stands in this panel but
 * is bound by friendListLayer, because going back means showing the main panel again.
 */
const PrivateTalk = () => (
  <Column name="friTalkLay" width={CONTENT} height={FULL} gap={12} active={false} parts={[part(friendTalkLayer)]}>
    <Row width={CONTENT} height={76} gap={12}>
      <SecondaryButton name="returnBut" text="返回" width={116} height={72} />
      <Piece look="pill" width={332} height={60}>
        <Row room={300}>
          <Rich name="nameRit" text="LT_friendnoLay_nameRit" size={27} align="center" />
        </Row>
      </Piece>
      <SecondaryButton name="deleteBut" text="LT_friendnoLay_deleteLab" width={166} height={72} />
    </Row>
    <Well height={882}>
      <Lines height={882} />
    </Well>
    <Field hint="输入您想说的话......" />
  </Column>
);

/** Chat and friends in one popup. */
export default prefab('prefabs/LT_friendnoLay', () => (
  <Popup component={friendListLayer} title="titleLab" height={1178}>
    <Column name="bgSpr" width={CONTENT} height={FULL} gap={12} justify="start">
      <Segments
        texts={[
          'LT_friendnoLay_worldBut_spr0_shijiepindaoLab',
          'LT_friendnoLay_friendBut_spr0_haoyouliebiaoLab',
          'LT_friendnoLay_jiazuBut_spr0_jiazuLab',
        ]}
      />
      <Column name="worLaySpr" width={CONTENT} height={BELOW} gap={12} parts={[part(worldTalkLay)]}>
        <Well height={890}>
          <Switch name="check" text="系统消息" checked height={90} x={194} y={402} scaleX={0.8} scaleY={0.8} />
          <Lines height={890} above={66} />
        </Well>
        <Field hint="说点啥呗..." />
      </Column>
      <Friends />
      <Column name="unionLaySpr" width={CONTENT} height={BELOW} gap={12} active={false} parts={[part(UnionTalkLay)]}>
        <Well height={890}>
          <Lines height={890} />
        </Well>
        <Field hint="说点啥呗..." />
      </Column>
    </Column>
    <Requests />
    <Search />
    <PrivateTalk />
  </Popup>
));
