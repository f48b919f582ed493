import { Component, prefab } from '../../src/engine';
import {
  Column,
  color,
  DisabledButton,
  GainButton,
  GoodsCell,
  Hero,
  Label,
  ListRow,
  Milestone,
  Picture,
  Plate,
  Popup,
  Progress,
  Stamp,
  Taken,
  Well,
} from '../../src/ui/kit';

class SignInPage extends Component {}

const Banner = () => (
  <Hero>
    <Picture path="myGui/buildManager/signIn" width={176} height={200} x={-235} y={-7} />
    <Label text="已签到" color={color.text.onDarkSoft} x={-94} y={68} />
    <Label
      text="6"
      style="title"
      size={52}
      color={color.text.onDarkGold}
      outline={color.text.outlineMoor}
      x={-23}
      y={71}
    />
    <Label text="天" color={color.text.onDarkSoft} x={16} y={68} />
    <Progress name="days" fill="gold" width={404} x={68} y={-57} />
    <Milestone name="day5" text="第5天" x={0} y={-34} />
    <Milestone text="第10天" x={136} y={-34} />
    <Milestone icon="prize" text="第15天" x={257} y={-34} />
  </Hero>
);

const WIDTH = 604;

/** A popup of the kind "banner and list". */
export default prefab('gallery/signin', () => (
  <Popup component={SignInPage} title="titleLab" text="每日签到" height={1128} gap={17}>
    <Banner />
    <Well height={776}>
      <Column width={WIDTH} height={776} padding={16} gap={15} justify="start">
        <ListRow width={WIDTH} height={235}>
          <Plate quality={1} text="第6天" width={128} height={46} size={26} x={-219} y={75} />
          <GoodsCell quality={3} side={130} path="icon/ticket" count="×2" x={-218} y={-31}>
            <Taken side={130} active />
          </GoodsCell>
          <GoodsCell quality={2} side={130} path="icon/gold" count="30万" x={-70} y={-31}>
            <Taken side={130} active />
          </GoodsCell>
          <Stamp text="已签到" x={167} y={-30} />
        </ListRow>
        <ListRow look="row-1" width={WIDTH} height={235}>
          <Plate quality={4} text="第7天" width={128} height={46} size={26} x={-219} y={75} />
          <Label text="今天" size={24} color={color.quality[4].deep} x={-113} y={77} />
          <GoodsCell quality={5} side={130} path="icon/diamond" count="×200" x={-218} y={-31} />
          <GoodsCell quality={4} side={130} path="icon/key" count="×3" x={-70} y={-31} />
          <GainButton name="claimBut" text="领取" scale="large" width={228} x={167} y={-30} redPoint />
        </ListRow>
        <ListRow width={WIDTH} height={235}>
          <Plate quality={0} text="第8天" width={128} height={46} size={26} x={-219} y={75} />
          <GoodsCell quality={2} side={130} path="icon/gold" count="40万" x={-218} y={-31} />
          <GoodsCell quality={3} side={130} path="icon/material" count="×5" x={-70} y={-31} />
          <DisabledButton text="未完成" width={228} x={167} y={-30} />
        </ListRow>
      </Column>
    </Well>
  </Popup>
));
