import { prefab } from '../../engine';
import {
  Column,
  color,
  GainButton,
  Label,
  List,
  ListRow,
  Picture,
  Piece,
  Popup,
  PrimaryButton,
  Stage,
  Stamp,
  Tag,
} from '../../ui/kit';
import { Prizes, Segments } from '../../ui/widgets/pieces';
import { ActivitySmallGiftLay } from './ActivitySmallGiftLay';

/** A pack with all that is in it, and its price. */
const Pack = () => (
  <Stage height={230}>
    <ListRow height={218}>
      <Prizes name="items" count={6} side={90} gap={8} y={44} centred />
      <Label name="shijianLab" size={23} soft align="left" x={-286} y={-56} />
      <PrimaryButton name="qianggouBut" lab="Lab" width={232} height={82} x={172} y={-56} />
    </ListRow>
  </Stage>
);

/** What a fund pays when a target is reached. */
const Payment = () => (
  <Stage height={144}>
    <ListRow name="bg" height={134}>
      <Column anchorX={0} x={-296} y={2} height={120} align="start">
        <Label name="titleLab" size={24} soft />
        <Label name="shenfenLab" size={23} align="left" width={160} />
        <Label name="jinduLab" style="number" size={23} color={color.quality[4].deep} />
      </Column>
      <Prizes name="items" count={3} side={86} gap={8} x={12} />
      <GainButton name="lingquBut" text="领取" width={140} height={74} x={232} redPoint />
    </ListRow>
  </Stage>
);

/** Four tabs: what comes every day and every week, and two funds that pay as one grows. */
export default prefab('prefabs/HD_xyuanlibaoLay', () => (
  <Popup component={ActivitySmallGiftLay} title="titleLab" text="超值特惠" height={1180} gap={14}>
    <Segments texts={['每日礼包', '每周礼包', '身份基金', '登录基金']} />
    <Picture name="deliverySpr" path="stage/delivery" />
    <Stage name="jijinLay" height={240}>
      <Picture name="bgSpr" path="myGui/smallGif/fl_hai_shenfen" />
      <Picture name="priceSpr" path="myGui/smallGif/fl_icon_168" x={-170} y={50} />
      <PrimaryButton name="goumaiBut" text="购 买" width={240} height={88} x={-170} y={-34} />
      <node name="yigouSpr" x={-170} y={-4} active={false}>
        <Piece look="row" width={234} height={84} rotation={-8} />
        <Stamp text="已购买" width={212} />
      </node>
    </Stage>
    <ListRow name="dailyLay" look="row-own" height={130}>
      <Tag text="每日奖励" width={116} x={-254} y={44} />
      <Label name="shenfenLab" size={23} align="left" x={-296} y={-14} width={160} />
      <Prizes name="items" count={3} side={86} gap={8} x={12} />
      <GainButton name="lingquBut" text="领取" width={140} height={74} x={232} redPoint />
    </ListRow>
    <List name="packs" height={770} grows>
      <Pack />
    </List>
    <List name="payments" height={582} grows>
      <Payment />
    </List>
  </Popup>
));
