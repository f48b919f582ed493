import { Button, Layout, part, prefab, Widget } from '../engine';
import {
  Arrows,
  Chosen,
  Column,
  color,
  Full,
  GainButton,
  Grid,
  Header,
  Icon,
  Label,
  List,
  PAPER,
  Picture,
  Piece,
  PrimaryButton,
  type Quality,
  RedPoint,
  Rich,
  Row,
  Stage,
  Well,
} from '../ui/kit';
import { FullPage } from '../ui/layout/FullPage';
import { Prizes } from '../ui/widgets/pieces';
import { ActivityInfo } from './ActivityInfo';
import { ActivityTimeLimitReward } from './ActivityTimeLimitReward';
import { ChooseGiftLay } from './ChooseGiftLay';
import { TierRow } from './pieces';

/** With room for the red points, which the scroll view would cut off. */
const TABS = 68 + 2 * 12;

const fromTop = (top: number) => part(Widget, { top });

const Tab = () => (
  <Stage width={194} height={TABS}>
    <Piece name="base" look="seg" width={182} height={68}>
      <Label name="Lab" style="heading" size={27} width={164} />
      <RedPoint x={79} y={26} />
    </Piece>
  </Stage>
);

const GIFT = { width: 342, height: 253 };

/** One of four presents, with all that is in it. */
const Gift = ({ number }: { number: Quality }) => (
  <Piece name={`cell${number}`} look={`card-${number}`} {...GIFT} parts={[part(Button)]}>
    <Piece look="row" width={GIFT.width - 22} height={170} y={-30} />
    <Picture path={`stage/wrapped${number}`} width={84} height={85} x={-116} y={85} />
    <Label
      name="title"
      style="badge"
      size={28}
      outline={color.quality[number].deep}
      align="left"
      x={-64}
      y={85}
      width={210}
    />
    <Prizes name="items1" count={3} side={72} gap={10} y={11} centred />
    <Prizes name="items2" count={3} side={72} gap={10} y={-71} centred />
    <Chosen name="selected" {...GIFT} />
  </Piece>
);

/** One of four may be taken, and then the next four wait. On a tall phone they stand amid the room that is left. */
const GiftChoice = () => (
  <Column
    name="chooseGiftLay"
    width={PAPER}
    height={740}
    justify="between"
    active={false}
    parts={[part(ChooseGiftLay), part(Widget, { top: 566, bottom: 28 })]}
  >
    <node />
    <Column gap={10}>
      <Row width={PAPER} height={56} gap={16}>
        <Icon icon="gift" size={52} />
        <Label text="自选豪礼" style="heading" size={38} color={color.quality[5].deep} />
        <Icon icon="gift" size={52} />
      </Row>
      <Grid width={PAPER} height={522} gap={16}>
        {([1, 2, 3, 4] as const).map(number => (
          <Gift number={number} />
        ))}
      </Grid>
    </Column>
    <Column gap={12}>
      <Rich name="tipsText" size={25} align="center" />
      <Stage width={380} height={92}>
        <GainButton name="claimBut" text="领取礼包" scale="large" width={380} />
        <PrimaryButton name="gotoChargeBut" text="前往充值" scale="large" width={380} active={false} />
      </Stage>
    </Column>
  </Column>
);

/** A full screen with an inviting head, tabs side by side, and what there is to do. */
export default prefab('prefabs/HD_huodongLay', () => (
  <Full name="ActivityTimeLimitReward" parts={[part(ActivityTimeLimitReward), part(ActivityInfo), part(FullPage)]}>
    <Piece
      look="white"
      color={color.panel.paper}
      width={750}
      height={1334}
      parts={[part(Widget, { left: 0, right: 0, top: 0, bottom: 0 })]}
    />
    <node width={750} height={360} parts={[fromTop(0)]}>
      <Picture name="top" path="myGui/activity/renwuTop" />
      <Piece look="pill" width={330} height={50} x={-25} y={19}>
        <Icon icon="stopwatch" size={36} x={-139} />
        <Label name="shijianLab" size={22} color={color.text.onDarkSoft} align="left" x={-115} />
        <Label
          name="timeLab"
          style="number"
          size={25}
          color={color.text.onDarkGold}
          align="right"
          x={149}
          width={168}
        />
      </Piece>
    </node>
    <Header close="guanbiBut" />
    <Piece
      look="panel"
      width={782}
      height={1040}
      parts={[part(Widget, { left: -16, right: -16, top: 316, bottom: -40 })]}
    />
    <node width={750} height={TABS} parts={[fromTop(329)]}>
      <List name="typeScV" horizontal width={582} height={TABS}>
        <Tab />
      </List>
      <Arrows back="leftBtn" next="rightBtn" x={326} diameter={58} />
    </node>
    <node width={PAPER} height={138} parts={[fromTop(422)]}>
      <Well width={PAPER} height={138}>
        <Label name="neirongLab" size={25} align="left" x={-327} y={39} width={650} />
        <Label name="dateLab" style="caption" soft align="left" x={-327} y={1} />
        <Label name="jinduLab" style="number" size={26} color={color.quality[4].deep} align="left" x={-327} y={-37} />
      </Well>
    </node>
    <node
      width={PAPER}
      height={754}
      parts={[part(Widget, { top: 580, bottom: 0 }), part(Layout, { type: 'vertical' })]}
    >
      <List name="list" width={PAPER} height={754} grows>
        <TierRow width={PAPER} />
      </List>
    </node>
    <GiftChoice />
  </Full>
));
