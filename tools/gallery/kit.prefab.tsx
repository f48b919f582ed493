import { prefab } from '../../src/engine';
import {
  Bubble,
  Chosen,
  Countdown,
  Counter,
  color,
  DangerButton,
  EmptyState,
  filled,
  GainButton,
  GoodsCell,
  Head,
  HitPoints,
  IconButton,
  Input,
  Label,
  ListRow,
  Medal,
  NavBar,
  NavTab,
  Panel,
  Piece,
  type Place,
  PrimaryButton,
  Progress,
  RedPoint,
  Ribbon,
  RoundButton,
  SecondaryButton,
  Stage,
  Switch,
  Tag,
  Taken,
  TalentCard,
  TickBox,
  Well,
} from '../../src/ui/kit';
import { Segments } from '../../src/ui/widgets/pieces';

const Buttons = () => (
  <>
    <PrimaryButton text="主要" width={138} height={72} x={85} y={-48} />
    <GainButton text="领取" width={138} height={72} x={230} y={-48} />
    <SecondaryButton text="次要" width={138} height={72} x={375} y={-48} />
    <DangerButton text="危险" width={138} height={72} x={520} y={-48} />
    <PrimaryButton name="disabled" text="不可用" width={138} height={72} x={665} y={-48} />
    <PrimaryButton text="大 96" scale="large" width={196} x={114} y={-142} />
    <PrimaryButton text="中 80" width={160} x={302} y={-142} />
    <PrimaryButton text="小 64" scale="small" width={126} x={455} y={-142} />
    <PrimaryButton name="pressed" text="按下" width={206} x={631} y={-142} />
    <RoundButton glyph="close" tone="red" diameter={66} x={52} y={-242} />
    <RoundButton glyph="help" diameter={66} x={132} y={-242} />
    <RoundButton glyph="back" tone="gold" diameter={66} x={212} y={-242} />
    <RoundButton glyph="next" tone="gold" diameter={66} x={52} y={-322} />
    <RoundButton glyph="plus" tone="green" diameter={66} x={132} y={-322} />
    <RoundButton glyph="minus" tone="grey" diameter={66} x={212} y={-322} />
    <IconButton icon="gift" text="普通" x={306} y={-266} />
    <IconButton name="events" icon="events" text="红点" x={408} y={-266} />
    <IconButton name="task" icon="task" text="数量" count x={510} y={-266} />
    <Countdown name="timeLab" x={338} y={-340} />
    <Counter name="gold" width={146} height={44} x={503} y={-340} />
    <Counter name="diamond" icon="diamond" width={136} height={44} plus="add" x={664} y={-340} />
  </>
);

const Tabs = () => (
  <>
    <Segments name="segments" texts={['选中', '普通', '红点']} width={400} x={216} y={-428} />
    <NavBar name="nav" width={425} x={583} y={-418} scaleX={0.72} scaleY={0.72}>
      <NavTab name="industryBut" text="产业" path="myGui/home/industryBut" />
      <NavTab text="投资" path="myGui/home/investBut" />
      <NavTab name="consortiumBut" text="商战" path="myGui/home/consortiumBut" />
    </NavBar>
  </>
);

const cell = (index: number): Place & { side: number } => ({ x: 59 + 91 * index, y: -521, side: 86 });

const Goods = () => (
  <>
    <GoodsCell quality={0} path="icon/package" count="×1" {...cell(0)} />
    <GoodsCell quality={1} path="icon/ticket" count="×2" {...cell(1)} />
    <GoodsCell quality={2} path="icon/gold" count="30万" {...cell(2)} />
    <GoodsCell quality={3} path="icon/key" count="×3" {...cell(3)} />
    <GoodsCell quality={4} path="icon/diamond" count="200" {...cell(4)} />
    <GoodsCell quality={5} path="icon/crown" {...cell(5)}>
      <RedPoint active x={35} y={35} />
    </GoodsCell>
    <GoodsCell quality={2} path="icon/gold" {...cell(6)}>
      <Taken active side={86} />
    </GoodsCell>
  </>
);

const TALENTS = [
  { text: '顾知行', level: 'Lv12', path: 'myGui/singleTalent1/500004' },
  { text: '程野', level: 'Lv25', path: 'myGui/singleTalent1/500002' },
  { text: '温以宁', level: 'Lv31', path: 'myGui/singleTalent1/500003' },
  { text: '沈清禾', level: 'Lv48', path: 'myGui/singleTalent1/500001' },
  { text: '裴景', level: 'Lv60', path: 'myGui/singleTalent1/500005' },
];

const People = () => (
  <>
    {TALENTS.map((talent, i) => (
      <TalentCard
        name={`talent${i + 1}`}
        quality={(i + 1) as 1}
        width={134}
        height={178}
        x={83 + 146 * i}
        y={-667}
        {...talent}
      >
        <Chosen active={i === 3} width={134} height={178} />
      </TalentCard>
    ))}
    <ListRow look="row-1" width={354} height={92} x={193} y={-814}>
      <Medal place={1} x={-141} scaleX={0.77} scaleY={0.77} />
      <Head x={-69} side={72} path="myGui/head/1" />
      <Label text="温以宁" size={26} align="left" x={-21} y={15} />
      <Label text="3.52亿金/秒" size={20} soft align="left" x={-21} y={-16} />
    </ListRow>
    <ListRow look="row-own" width={354} height={92} x={557} y={-814}>
      <Label text="56" style="number" size={32} x={-141} color={color.good.onLight} />
      <Head x={-69} side={72} path="myGui/head/2" />
      <Label text="林家小宝" size={26} align="left" x={-21} y={15} />
      <Label text="128.6万金/秒" size={20} soft align="left" x={-21} y={-16} />
    </ListRow>
  </>
);

const Forms = () => (
  <>
    <Progress name="greenBar" width={172} x={102} y={-890} />
    <Progress name="goldBar" fill="gold" width={172} x={284} y={-890} />
    <Progress name="blueBar" fill="blue" width={172} x={466} y={-890} />
    <HitPoints name="redBar" isRival width={172} height={40} x={648} y={-890} />
    <Input hint="请输入昵称" width={236} height={72} x={134} y={-956} />
    <Switch checked width={104} x={318} y={-956} />
    <Switch width={104} x={432} y={-956} />
    <TickBox checked x={524} y={-957} />
    <TickBox x={590} y={-957} />
    <Tag text="限时" width={100} x={684} y={-957} />
  </>
);

const Overlays = () => (
  <>
    <node width={750} height={326} x={375} y={-1171} color="#2A5A55" parts={[filled]} />
    <Panel width={404} height={262} x={218} y={-1173}>
      <Stage y={113} scaleX={0.86} scaleY={0.86}>
        <Ribbon text="温馨提示" />
      </Stage>
      <RoundButton glyph="close" tone="red" diameter={64} x={186} y={119} />
      <Label text="网络不稳定，是否重新连接？" size={25} y={9} />
      <SecondaryButton text="取消" width={162} height={70} x={-91} y={-70} />
      <PrimaryButton text="确定" width={162} height={70} x={89} y={-70} />
    </Panel>
    <Piece look="tip" width={296} height={68} x={586} y={-1062}>
      <Label text="升级成功！" color={color.text.onDark} />
    </Piece>
    <Bubble width={296} height={66} tip={-87} x={586} y={-1143}>
      <Label text="企业家：赚速更快" size={24} />
    </Bubble>
    <Well width={296} height={104} x={586} y={-1252}>
      <EmptyState active width={260} height={96} hint="去别处看看吧" />
    </Well>
  </>
);

/** All pieces on one page, to be laid beside the mock-up; places are counted from the upper left corner. */
export default prefab('gallery/kit', () => (
  <node
    name="kit"
    width={750}
    height={1334}
    anchorX={0}
    anchorY={1}
    x={-375}
    y={667}
    color={color.panel.paper}
    parts={[filled]}
  >
    <Buttons />
    <Tabs />
    <Goods />
    <People />
    <Forms />
    <Overlays />
  </node>
));
