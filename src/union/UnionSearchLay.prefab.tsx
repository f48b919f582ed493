/*
 * Lays out the search: the name field and its button on top, and below them a stage shared by the
 * result and the hint for an empty search. The whole result hangs under jieguoLay, so it can be
 * shown or hidden as one, while the hint is its sibling and lies over the same area. Each contact
 * row names its own copy button along with its label.
 */
import { prefab } from '../engine';
import {
  CONTENT,
  color,
  EmptyState,
  GainButton,
  Hero,
  Input,
  Label,
  ListRow,
  Picture,
  Popup,
  PrimaryButton,
  Stage,
  Value,
} from '../ui/kit';
import { Contact } from './pieces';
import { UnionSearchLay } from './UnionSearchLay';

/**
 * Anchored at its left edge, so x is where the text begins, however long the value gets. The
 * height is fixed, which puts both facts on one line: members from -292, earnings from 20. It is
 * also the top of an even step of 50, with the contacts following at 62 and 12.
 */
const Fact = ({ text, lab, x }: { text: string; lab: string; x: number }) => (
  <Value text={text} lab={lab} anchorX={0} x={x} y={112} />
);

/** Asks for a union by its name, and shows whom one would join. */
export default prefab('prefabs/JIAZ_chaxunjiazuLay', () => (
  <Popup component={UnionSearchLay} title="titleLab" text="JIAZ_jiazuLay_chaxunBut_Lab" height={920}>
    <Stage height={130}>
      <Label text="商会名称查询：" size={25} soft align="left" x={-310} y={44} />
      <Input name="mingchengEdit" hint="请输入商会名称" width={440} height={80} x={-99} y={-20} />
      <PrimaryButton name="chaxunBut" text="查 询" width={184} height={84} x={227} y={-18} />
    </Stage>
    <Stage height={650}>
      <node name="jieguoLay" width={CONTENT} height={650}>
        <Hero height={200} light={-220} y={220}>
          <Picture path="town/crest" width={140} height={156} x={-222} y={4} />
          <Label text="商会信息：" size={24} color={color.text.onDarkSoft} align="left" x={-120} y={52} />
          <Label
            name="nameLab"
            style="badge"
            size={38}
            outline={color.moor.night}
            align="left"
            x={-120}
            y={4}
            width={400}
          />
          <Value text="商会ID：" lab="idLab" dark anchorX={0} x={-120} y={-44} />
        </Hero>
        <ListRow height={304} y={-44}>
          <Fact text="人数：" lab="countLab" x={-292} />
          <Fact text="总赚速：" lab="speedLab" x={20} />
          <Contact text="JIAZ_zuzhangLab" lab="weixinLab" copy="fuzhi1Rit" y={62} />
          <Contact text="Q群：" lab="qqLab" copy="fuzhi2Rit" y={12} />
          <Label name="jiaxunLab" size={24} soft align="left" wrap width={584} height={80} x={-292} y={-74} />
        </ListRow>
        <GainButton name="jiaruBut" text="申请加入" scale="large" width={420} y={-262} />
      </node>
      <EmptyState icon="search" text="输入名称，查找商会" y={40} />
    </Stage>
  </Popup>
));
