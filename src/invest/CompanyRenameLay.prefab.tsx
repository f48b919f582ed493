import { Button, Mask, part, prefab } from '../engine';
import { anchorOf } from '../ui/anchors';
import {
  CONTENT,
  color,
  GainButton,
  GoodsCell,
  Icon,
  Input,
  Label,
  ListRow,
  Meadow,
  Picture,
  Piece,
  Popup,
  Row,
  Stage,
} from '../ui/kit';
import { CompanyRenameLay } from './CompanyRenameLay';

export default prefab('prefabs/TZ_qiyemingmingLay', () => (
  <Popup component={CompanyRenameLay} title="titleLab" text="TZ_qiyemingmingLay_qiyemingmingLab" height={880}>
    <Stage height={324}>
      <Meadow>
        <Picture path="ui/glow" size={470} color={color.brass.light} opacity={150} y={20} />
        <Picture name="companySpr" {...anchorOf('building')} width={350} height={357} y={-82} />
        <node width={628} height={314} parts={[part(Mask, { radius: 24 })]}>
          <Picture path="stage/paperRain" scaleX={0.84} scaleY={0.84} y={-60} />
        </node>
      </Meadow>
    </Stage>
    <ListRow height={180}>
      <Label text="TZ_qiyemingmingLay_qiyemingmingSpr_qiyemingLab" size={25} soft align="left" x={-294} y={52} />
      <Input name="nameInput" hint="请输入企业名称" width={384} x={-102} y={-20} />
      <Label name="shortLab" style="heading" size={32} align="left" x={108} y={-20} />
      <Piece name="randomBut" look="round-blue" width={76} height={80} x={256} y={-18} parts={[part(Button)]}>
        <Icon icon="game-die" size={50} y={2} />
      </Piece>
    </ListRow>
    <Row width={CONTENT} height={124} gap={20}>
      <Label text="TZ_qiyemingmingLay_qiyemingmingSpr_jiangliLab" size={26} soft />
      <GoodsCell name="rewardCell" side={112} quality={3} path="myGui/item/100001" />
    </Row>
    <GainButton name="getBut" text="TZ_qiyemingmingLay_qiyemingmingLab" scale="large" width={340} />
  </Popup>
));
