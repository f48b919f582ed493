import { Button, part, prefab } from '../engine';
import {
  Column,
  color,
  Full,
  Head,
  Header,
  IconButton,
  Label,
  Picture,
  Piece,
  type Place,
  PrimaryButton,
  Row,
  Sticker,
} from '../ui/kit';
import { FullPage } from '../ui/layout/FullPage';
import { FamousLay } from './FamousLay';

/** On two steps: four cups behind, five in front of them. */
const CUPS = [
  [-246, -350],
  [-82, -350],
  [82, -350],
  [246, -350],
  [-292, -538],
  [-146, -538],
  [0, -538],
  [146, -538],
  [292, -538],
] as const;

/** The cup of a hall; behind that of the shown one is a light. */
const Cup = ({ kind, ...place }: Place & { kind: number }) => (
  <node name={`trophyBtn${kind}`} width={138} height={146} {...place} parts={[part(Button)]}>
    <Picture name="lightSpr" path="ui/glow" color={color.brass.light} size={236} active={false} />
    <Picture name="cupSpr" path={`myGui/famous/mrt_trophy_00${kind}`} size={146} />
  </node>
);

/** Who holds the hall, on the foot of his niche. */
const Champion = () => (
  <Piece name="baseSpr" look="row-1" width={486} height={134}>
    <Head name="headIcon" side={104} x={-178} y={3} />
    <Column anchorX={0} x={-112} y={2} height={116} gap={2} align="start">
      <Row anchorX={0} height={40} gap={8} room={340}>
        <Label name="nameLabel" size={31} />
        <Label name="titleNameLabel" size={22} color={color.quality[4].deep} />
      </Row>
      <Label name="unionNameLabel" size={22} soft />
      <Row height={34} gap={6}>
        <Sticker icon="like" size={26} />
        <Label name="likesLabel" style="number" size={23} color={color.bad.onLight} />
      </Row>
    </Column>
  </Piece>
);

/** A free stage: the champion in his niche, before him the cups, each of which leads to its own champion. */
export default prefab('prefabs/MR_famousLay', () => (
  <Full name="FamousLay" parts={[part(FamousLay), part(FullPage)]}>
    <Picture path="stage/fameHall" />
    <Picture name="talentAvatar" width={330} height={375} y={236} />
    <Picture name="famousTitleImg" path="myGui/famous/mrt_title_002" y={500} />
    <IconButton name="rankBtn" icon="ranks" text="排行榜" x={-306} y={432} />
    <IconButton name="historyBtn" icon="story" text="查看往期" x={306} y={432} />
    <node name="infoLay" y={-6}>
      <Champion />
      <Piece name="descLabel" look="row" width={640} height={134} active={false}>
        <Label name="lab" size={23} width={612} wrap />
      </Piece>
    </node>
    <PrimaryButton name="worshipBtn" text="膜拜" scale="large" width={290} y={-140} />
    {CUPS.map(([x, y], i) => (
      <Cup kind={i + 1} x={x} y={y} />
    ))}
    <Header text="名人堂" close="guanbiBut" />
  </Full>
));
