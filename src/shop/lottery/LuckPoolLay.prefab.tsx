import { Button, part, prefab } from '../../engine';
import {
  Cost,
  color,
  Full,
  GoodsCell,
  Head,
  Label,
  PAPER,
  Panel,
  PanelHead,
  Picture,
  Piece,
  PrimaryButton,
  PrizePlace,
  RedPoint,
  SecondaryButton,
  Stage,
  StarBowl,
} from '../../ui/kit';
import { UiEx } from '../../ui/UiEx';
import { LuckBoard } from './LuckBoard';
import { LuckPoolLay } from './LuckPoolLay';
import { WheelPanel } from './luckyWheelLay.prefab';

const STEP = 144;
/** Round the board, from the upper left corner. */
const PLACES = [
  [0, 0],
  [1, 0],
  [2, 0],
  [3, 0],
  [3, 1],
  [3, 2],
  [3, 3],
  [2, 3],
  [1, 3],
  [0, 3],
  [0, 2],
  [0, 1],
] as const;

/** The middle of the board between two draws: how near the next talent is. */
const StarLuck = () => (
  <Stage name="xingLay">
    <StarBowl y={66} scaleX={0.86} scaleY={0.86} />
    <node name="xingSpi" y={66} />
    <Label name="luckLab" style="title" size={42} outline={color.brass.edge} y={56} />
    <Label name="xingyunzhiLab" style="badge" size={21} outline={color.text.outlineMoor} y={-27} />
    <Label
      name="sureLab"
      text="下次必定获得人才卡。"
      style="badge"
      size={21}
      outline={color.text.outlineMoor}
      y={-53}
    />
    <SecondaryButton name="duihuanBut" text="人才兑换" scale="small" width={190} y={-108} redPoint />
  </Stage>
);

const SMALL = 68;
/** Three, four and three. */
const ROWS = [
  [1, 2, 3],
  [4, 5, 6, 7],
  [8, 9, 10],
] as const;

/** The same place while prizes are drawn: one large, or ten small ones. */
const Drawn = () => (
  <Stage name="jiangliLay" active={false}>
    <GoodsCell name="prize0" side={130} />
    {ROWS.flatMap((row, line) =>
      row.map((number, index) => (
        <GoodsCell
          name={`prize${number}`}
          side={SMALL}
          x={(index - (row.length - 1) / 2) * (SMALL + 4)}
          y={(1 - line) * (SMALL + 10)}
        />
      )),
    )}
  </Stage>
);

const Entry = ({ name, path, x, y, scale }: { name: string; path: string; x: number; y: number; scale: number }) => (
  <node name={name} width={136} height={130} x={x} y={y} scaleX={scale} scaleY={scale} parts={[part(Button)]}>
    <Picture name="spr" path={path} />
    <RedPoint x={46} y={50} />
  </node>
);

/** Twelve prizes round a bowl of stars, and the way to the diamond wheel below. */
export default prefab('prefabs/CJ_xingyunchiLay', () => (
  <Full name="LuckPoolLay" parts={[part(UiEx, { isClose: 0, isDestroy: 0 }), part(LuckPoolLay)]}>
    <node name="board" width={PAPER} height={1060} y={50} parts={[part(LuckBoard)]}>
      <Panel width={PAPER} height={1060}>
        <PanelHead text="幸运池" help="wenhaoBut" close="guanbiBut" height={1060} />
        <Head side={104} path="myGui/talentHead/500003_1" x={-262} y={392} />
        <Piece look="bubble" width={500} height={76} x={66} y={394}>
          <Piece look="bubble-tip" rotation={90} x={-256} />
          <Label text="CJ_xingyunchiLay_biaoyanLab" size={27} y={2} width={460} />
        </Piece>
        <Stage y={8}>
          <Picture path="stage/luckBoard" />
          <node name="dengSpi" />
          {PLACES.map(([column, row], i) => (
            <PrizePlace name={`jiangliSpr${i + 1}`} x={(column - 1.5) * STEP} y={(1.5 - row) * STEP + 3} />
          ))}
          <StarLuck />
          <Drawn />
        </Stage>
        <node name="butLay">
          <Cost name="paiSpr" icon="wish" x={-164} y={-350} />
          <SecondaryButton name="chouBut1" text="抽1次" scale="large" width={300} x={-164} y={-430} redPoint />
          <Cost name="zuanSpr" icon="diamond" x={164} y={-350} />
          <PrimaryButton name="chouBut2" text="抽10次" scale="large" width={300} x={164} y={-430} />
        </node>
        <SecondaryButton name="skipBut" text="跳　过" scale="large" width={300} y={-410} active={false} />
      </Panel>
    </node>
    <WheelPanel x={900} active={false} />
    <Entry name="luckyPoolBut" path="myGui/luckyWheel/zp_icon_xyc_down" x={0} y={-570} scale={1} />
    <Entry name="luckyWheelBut" path="myGui/luckyWheel/zp_icon_zuanshi" x={200} y={-600} scale={0.75} />
  </Full>
));
