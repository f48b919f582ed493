import { ActivityOpenServerLay } from '../../src/activity/ActivityOpenServerLay';
import { Button, part, prefab } from '../../src/engine';
import { Chosen, CONTENT, color, GoodsCell, Grid, Label, Piece, Popup, Row } from '../../src/ui/kit';

const [WIDTH, HEIGHT] = [146, 196];

const Day = ({ day }: { day: number }) => (
  <Piece name={`Spr${day}`} look="row" width={WIDTH} height={HEIGHT} parts={[part(Button)]}>
    <Label text={`第${day}天`} style="heading" size={25} y={72} />
    <GoodsCell name="liSpr" side={96} y={2} />
    <Label name="nameLab" size={21} soft y={-70} width={WIDTH - 16} />
    <Piece name="graySpr" look="veil" width={96} height={96} y={2} active={false} />
    <Piece name="gouSpr" look="tick" y={2} active={false} />
    <Chosen name="kuangSpr" width={WIDTH} height={HEIGHT} />
  </Piece>
);

/** Seven days, seven gifts. */
export default prefab('gallery/loginGift', () => (
  <Popup component={ActivityOpenServerLay} title="titleLab" text="登录有礼" height={600} gap={16}>
    <Row width={CONTENT} height={40} gap={6}>
      <Label text="累计登录天数：" size={25} soft />
      <Label name="leijiLab" style="number" size={30} color={color.quality[4].deep} />
    </Row>
    <Grid width={CONTENT} height={420} gap={18}>
      {[1, 2, 3, 4, 5, 6, 7].map(day => (
        <Day day={day} />
      ))}
    </Grid>
  </Popup>
));
