import { Button, part, prefab } from '../engine';
import {
  CONTENT,
  Counter,
  color,
  GoodsCell,
  Icon,
  Label,
  List,
  Picture,
  Piece,
  Popup,
  PrimaryButton,
  RedCount,
  Row,
  Stage,
  Tag,
} from '../ui/kit';
import { Segments } from '../ui/widgets/pieces';
import { UnionShopLay } from './UnionShopLay';

/** An offer on its shelf; the next level's lies under a cover. */
const Offer = () => (
  <Stage width={212} height={320}>
    <Piece name="offer" look="row" width={202} height={308}>
      <GoodsCell name="cell" quality={2} side={124} y={62} />
      <Tag name="zhekouSpr" width={86} x={-58} y={130} />
      <RedCount name="limitSpr" x={72} y={122} active />
      <Label name="nameLab" size={23} y={-28} width={184} />
      <PrimaryButton name="buyBut" lab="priceLab" width={180} height={78} y={-94}>
        <Icon name="costSpr" icon="rosette" size={38} x={-64} y={5} />
      </PrimaryButton>
      <Piece name="coverLay" look="veil" width={202} height={308} active={false} zOrder={6} parts={[part(Button)]} />
      <Piece name="unlockLay" look="tip" width={186} height={62} y={-91} active={false} zOrder={7}>
        <Label name="unlockLab" size={22} color={color.text.onDark} width={166} />
      </Piece>
    </Piece>
  </Stage>
);

/** What the union thanks its people with. */
export default prefab('prefabs/JIAZ_duihuaLay', () => (
  <Popup
    component={UnionShopLay}
    title="titleLab"
    text="贡献兑换"
    height={1050}
    over={<Picture path="stage/awning" y={467} />}
  >
    <Stage height={42} />
    <Segments texts={['道具', '珍宝']} />
    <Row width={CONTENT} height={52} gap={14}>
      <Counter name="contribution" lab="contributionLab" icon="rosette" width={220} />
      <Label name="discountLab" size={23} soft width={400} />
    </Row>
    <List name="list" height={720}>
      <Offer />
    </List>
  </Popup>
));
