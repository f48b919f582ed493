/*
 * Lays out the result screen whose nodes CommonBattleResultLay finds by name, so a renamed node
 * has to be renamed there too. FullPage sits on the same node because setData reaches for it.
 * Nodes that start inactive are switched on by the component according to the result. The heights
 * given for the panel and the place of killLay are starting values: once contentLay is filled, the
 * component measures it and sets both anew.
 */
import { Layout, part, prefab, Widget } from '../../engine';
import {
  Column,
  Confetti,
  color,
  Full,
  GoodsCell,
  Icon,
  Label,
  ListRow,
  PAPER,
  Picture,
  Piece,
  Plate,
  PrimaryButton,
  Rich,
  Row,
  SecondaryButton,
} from '../../ui/kit';
import { FullPage } from '../../ui/layout/FullPage';
import { CommonBattleResultLay } from './CommonBattleResultLay';

/**
 * Has to equal CELLS in the component, which opens the second line from the sixth prize on. With
 * four cells here the fifth prize would fall into a line that is still hidden.
 */
const CELLS = [1, 2, 3, 4, 5];
/**
 * With both lines shown the tray becomes 12 + 116 + 8 + 116 + 12 = 264 high.
 */
const TRAY = { paddingTop: 12, paddingBottom: 12 };

/**
 * The cell names repeat in both lines, so the component goes by the order of the children: the
 * first line takes prizes 0 to 4, the second 5 to 9. Five cells and four gaps take 5 * 112 + 4 *
 * 16 = 624 of the width.
 */
const Line = ({ name }: { name: string }) => (
  <Row name={name} width={PAPER} height={116} gap={16}>
    {CELLS.map(cell => (
      <GoodsCell name={`iconSpf${cell}`} side={112} />
    ))}
  </Row>
);

/** One way to do better next time, and the button that goes there. */
const Way = ({ name, icon, text, go, caption }: WayProps) => (
  <ListRow name={name} width={PAPER} height={104}>
    <Icon icon={icon} size={68} x={-298} y={2} />
    <Label text={text} size={27} align="left" x={-248} y={2} width={390} />
    <SecondaryButton name={go} text={caption} width={170} height={74} x={248} y={2} />
  </ListRow>
);
/**
 * `name` is the row, which the component hides as a whole, and `go` is the name of its button, to
 * which the component ties the tap. `caption` is merely what the button says.
 */
interface WayProps {
  name: string;
  icon: string;
  text: string;
  go: string;
  caption: string;
}

/** How a fight has ended: the cup or the rain above, below what it brought and the way on. */
export default prefab('prefabs/COMMON_battleResultLay', () => (
  <Full name="CommonBattleResultLay" parts={[part(FullPage), part(CommonBattleResultLay)]}>
    <node name="sceneLay">
      <Picture name="wonSpr" path="stage/triumph" />
      <Picture name="lostSpr" path="stage/defeat" active={false} />
      <Picture name="titleSpr" path="myGui/group/group_fontImg_01" y={474} />
      <Plate
        name="perfectSpr"
        text="完美"
        quality={5}
        width={140}
        height={62}
        size={38}
        x={212}
        y={352}
        rotation={-10}
        active={false}
      />
    </node>
    <Confetti name="confettiSpr" />
    <Piece
      name="panelSpr"
      look="panel"
      width={782}
      height={680}
      parts={[part(Widget, { left: -16, right: -16, bottom: -40 })]}
    />
    <Column name="contentLay" gap={16} parts={[part(Widget, { centerX: 0, bottom: 30 })]}>
      <Piece
        name="rewardLay"
        look="tray"
        width={PAPER}
        parts={[part(Layout, { type: 'vertical', gapY: 8, fit: true, ...TRAY })]}
      >
        <Line name="iconLay1" />
        <Line name="iconLay2" />
      </Piece>
      <Piece name="ritLay" look="dark" width={PAPER} height={100}>
        <Rich name="rit" size={27} align="center" width={660} color={color.text.onDark} />
      </Piece>
      <Column name="growLay" gap={8} active={false}>
        <Way name="talentWay" icon="staff" text="变强途径：提升人才" go="talentBut" caption="去提升" />
        <Way name="vehicleWay" icon="garage" text="变强途径：提升座驾" go="vehicleBut" caption="去车库" />
        <Way name="goldWay" icon="gold" text="需要更多财力支持" go="goldBut" caption="去获取" />
      </Column>
      <SecondaryButton name="xiangqingBut" text="战斗详情" width={240} active={false} />
      <PrimaryButton name="jixuBut" text="继 续" scale="large" width={330} />
      <Label name="jixuLab" text="点击空白处继续" size={25} soft active={false} />
    </Column>
    <Piece name="killLay" look="tip" width={430} height={84} parts={[part(Widget, { centerX: 0, bottom: 616 })]}>
      <Icon icon="battle" size={60} x={-170} />
      <Label text="击败" size={27} color={color.text.onDarkSoft} x={-100} />
      <Label name="killLab" style="title" size={46} color={color.text.onDarkGold} x={-40} />
      <Row height={70} gap={4} x={106}>
        <Icon name="shangbaoSpr" icon="rumour" size={58} active={false} />
        <Plate name="wanshengSpr" text="完胜" quality={5} width={104} height={50} size={30} active={false} />
      </Row>
    </Piece>
  </Full>
));
