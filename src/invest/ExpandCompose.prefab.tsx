import { Button, part, prefab } from '../engine';
import type { Children } from '../engine/jsx/jsx-runtime';
import { Chosen, CONTENT, color, GoodsCell, Label, ListRow, Piece, Popup, PrimaryButton, Row, Stage } from '../ui/kit';
import { NumberStepper } from '../ui/widgets/pieces';
import { ExpandCompose } from './ExpandCompose';

const Arrow = () => <Piece look="arrow" scaleX={1.6} scaleY={1.6} width={24} height={32} />;
const Plus = () => <Piece look="i-plus" width={40} height={40} color={color.brass.deep} />;

const Card = ({ name }: { name: string }) => (
  <GoodsCell name={name} quality={3}>
    <Chosen />
  </GoodsCell>
);

const Way = ({ name, text, y, children }: { name: string; text: string; y: number; children: Children }) => (
  <ListRow name={name} height={210} y={y} parts={[part(Button, { pressScale: 0.98 })]}>
    <Label text={text} style="heading" size={29} y={76} />
    {children}
    <Chosen name="chosenSpr" width={CONTENT} height={210} />
  </ListRow>
);

export default prefab('prefabs/ZLHZ_hechengLay', () => (
  <Popup component={ExpandCompose} text="合成与分解" height={806}>
    <Stage height={436}>
      <Way name="composeLay" text="合成" y={112}>
        <Row y={-22} height={112} gap={20}>
          <Card name="lower1" />
          <Plus />
          <Card name="lower2" />
          <Arrow />
          <Card name="higher" />
        </Row>
      </Way>
      <Way name="decomposeLay" text="分解" y={-112}>
        <Row y={-22} height={112} gap={20}>
          <Card name="higher" />
          <Arrow />
          <Card name="lower1" />
          <Plus />
          <Card name="lower2" />
        </Row>
      </Way>
    </Stage>
    <NumberStepper />
    <Label name="restLab" size={24} soft />
    <PrimaryButton name="sureBut" text="确  定" scale="large" width={340} />
  </Popup>
));
