import { part, prefab, Sprite } from '../../src/engine';
import type { Children } from '../../src/engine/jsx/jsx-runtime';
import {
  Column,
  Countdown,
  Counter,
  color,
  DangerButton,
  DialogButtons,
  DisabledButton,
  EmptyState,
  GainButton,
  GoodsCell,
  Head,
  IconButton,
  Input,
  Label,
  ListRow,
  Medal,
  Panel,
  Piece,
  PrimaryButton,
  Progress,
  type Quality,
  RedPoint,
  Ribbon,
  RoundButton,
  Row,
  SecondaryButton,
  Stage,
  Switch,
  Tag,
  TalentCard,
  TickBox,
} from '../../src/ui/kit';

const QUALITIES: Quality[] = [0, 1, 2, 3, 4, 5];
const GOODS = ['gift', 'ticket', 'gold', 'key', 'diamond', 'crown'];

/** A line of the page by the height of its middle, counted from the top. */
const Line = ({ at, gap = 12, children }: { at: number; gap?: number; children: Children }) => (
  <Row y={667 - at} height={10} width={718} gap={gap} justify="between">
    {children}
  </Row>
);

const Person = ({ name, second }: { name: string; second: string }) => (
  <Column align="start" height={84} width={190} gap={2}>
    <Label text={name} size={28} align="left" />
    <Label text={second} style="caption" color={color.text.onLightSoft} align="left" />
  </Column>
);

const Buttons = () => (
  <>
    <Line at={48}>
      <PrimaryButton text="主要" width={138} height={72} />
      <GainButton text="领取" width={138} height={72} />
      <SecondaryButton text="次要" width={138} height={72} />
      <DangerButton text="危险" width={138} height={72} />
      <DisabledButton text="不可用" width={138} height={72} />
    </Line>
    <Line at={142}>
      <PrimaryButton text="大 96" scale="large" width={196} />
      <PrimaryButton text="中 80" width={160} />
      <PrimaryButton text="小 64" scale="small" width={128} />
      <SecondaryButton text="次要" width={194} />
    </Line>
    <Line at={240}>
      <RoundButton glyph="close" tone="red" />
      <RoundButton glyph="help" />
      <RoundButton glyph="back" tone="gold" />
      <IconButton icon="gift" text="普通" />
      <IconButton icon="events" text="红点" />
      <IconButton icon="task" text="数量" count />
      <IconButton icon="ranks" text="未开放" locked />
    </Line>
    <Line at={344}>
      <RoundButton glyph="next" tone="gold" />
      <RoundButton glyph="plus" tone="green" />
      <Countdown name="timeLab" />
      <Counter name="gold" width={150} height={44} />
      <Counter name="diamond" icon="diamond" width={140} height={44} plus="add" />
    </Line>
  </>
);

const Cells = () => (
  <>
    <Line at={430}>
      <Piece look="seg-on" width={128} height={68} />
      <Piece look="seg" width={128} height={68} />
      <Piece look="seg" width={128} height={68}>
        <RedPoint active x={56} y={28} />
      </Piece>
      <Piece look="nav" width={300} height={90} />
    </Line>
    <Line at={520}>
      {QUALITIES.map((quality, i) => (
        <GoodsCell quality={quality} side={84} path={`icon/${GOODS[i]}`} count="×3" />
      ))}
    </Line>
    <Line at={667}>
      {([1, 2, 3, 4, 5] as const).map(quality => (
        <TalentCard
          quality={quality}
          width={134}
          height={178}
          path="myGui/singleTalent1/500001"
          level="Lv12"
          text="顾知行"
        />
      ))}
    </Line>
    <Line at={814}>
      <ListRow look="row-1" width={354} height={90}>
        <Medal place={1} x={-142} />
        <Head x={-66} side={74} path="myGui/head/1" />
        <Stage x={78}>
          <Person name="温以宁" second="3.52亿金/秒" />
        </Stage>
      </ListRow>
      <ListRow look="row-own" width={354} height={90}>
        <Label text="56" size={38} x={-142} color={color.good.onLight} />
        <Head x={-66} side={74} path="myGui/head/2" />
        <Stage x={78}>
          <Person name="林家小宝" second="128.6万金/秒" />
        </Stage>
      </ListRow>
    </Line>
    <Line at={890}>
      <Progress name="green" width={172} />
      <Progress name="gold" fill="gold" width={172} />
      <Progress name="blue" fill="blue" width={172} />
    </Line>
    <Line at={956}>
      <Input name="input" hint="请输入昵称" width={236} />
      <Switch text="十连招" checked />
      <TickBox checked />
      <Tag text="限时" />
    </Line>
  </>
);

const Dialog = () => (
  <Stage y={-504} width={750} height={326}>
    <Panel width={620} height={270} x={-40} y={-20}>
      <Ribbon text="温馨提示" y={120} />
      <Stage y={-60}>
        <DialogButtons />
      </Stage>
    </Panel>
    <EmptyState active x={250} />
  </Stage>
);

/** All pieces on one page, to be laid beside the mock-up. */
export default prefab('gallery/kit', () => (
  <node
    name="kit"
    width={750}
    height={1334}
    color={color.panel.paper}
    parts={[part(Sprite, { path: 'ui/white', sizeMode: 'custom' })]}
  >
    <Buttons />
    <Cells />
    <Dialog />
  </node>
));
