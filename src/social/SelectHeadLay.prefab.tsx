import { Button, part, prefab } from '../engine';
import { CONTENT, Cost, Grid, Head, Piece, Popup, PrimaryButton, Row, SecondaryButton, Stage } from '../ui/kit';
import { SelectHeadLay } from './SelectHeadLay';

const CELLS = Array.from({ length: 12 }, (_, i) => i + 1);

export default prefab('prefabs/touxiangxuanzeLay', () => (
  <Popup
    component={SelectHeadLay}
    title="biaotiLab"
    text="touxiangxuanzeLay_biaotiSpr_biaotiLab"
    close="guanbiBut"
    height={824}
  >
    <Piece look="well" width={CONTENT} height={540}>
      <Grid name="grid" width={600} height={504} gap={12} justify="center">
        {CELLS.map(number => (
          <node name={`touxiangSpr${number}`} width={140} height={156} parts={[part(Button)]}>
            <Head name="Spr" side={140} />
          </node>
        ))}
      </Grid>
      <Piece name="selectFrameSpr" look="select" width={154} height={154} zOrder={3}>
        <Piece look="tick" width={44} height={44} x={62} y={60} />
      </Piece>
    </Piece>
    <Stage height={60}>
      <Cost name="cost" icon="diamond" />
    </Stage>
    <Row width={CONTENT} height={92} gap={20}>
      <SecondaryButton name="quxiaoBut" text="touxiangxuanzeLay_quxiaoBut_Lab" width={300} height={88} />
      <PrimaryButton name="quedingBut" text="touxiangxuanzeLay_quedingBut_Lab" width={300} height={88} />
    </Row>
  </Popup>
));
