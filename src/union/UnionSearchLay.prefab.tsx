import { prefab } from '../engine';
import type { Children } from '../engine/jsx/jsx-runtime';
import {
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
  Rich,
  Row,
  Stage,
} from '../ui/kit';
import { UnionSearchLay } from './UnionSearchLay';

const Fact = ({ text, lab, children }: { text: string; lab: string; children?: Children }) => (
  <Row anchorX={0} height={38} gap={4}>
    <Label text={text} size={24} color={color.text.onLightSoft} />
    <Label name={lab} size={25} />
    {children}
  </Row>
);

const Copy = ({ name }: { name: string }) => <Rich name={name} text="<color=#0E83B8><u>复制</u></color>" size={24} />;

/** Asks for a union by its name, and shows whom one would join. */
export default prefab('prefabs/JIAZ_chaxunjiazuLay', () => (
  <Popup component={UnionSearchLay} title="titleLab" text="JIAZ_jiazuLay_chaxunBut_Lab" height={920}>
    <Stage width={638} height={130}>
      <Label text="商会名称查询：" size={25} color={color.text.onLightSoft} align="left" x={-310} y={44} />
      <Input name="mingchengEdit" hint="请输入商会名称" width={440} height={80} x={-99} y={-20} />
      <PrimaryButton name="chaxunBut" text="查 询" width={184} height={84} x={227} y={-18} />
    </Stage>
    <Stage width={638} height={650}>
      <node name="jieguoLay" width={638} height={650}>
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
          <Row anchorX={0} height={34} gap={4} x={-120} y={-44}>
            <Label text="商会ID：" size={23} color={color.text.onDarkSoft} />
            <Label name="idLab" size={24} color={color.text.onDark} />
          </Row>
        </Hero>
        <ListRow height={304} y={-44}>
          <Stage x={-292} y={112}>
            <Fact text="人数：" lab="countLab" />
          </Stage>
          <Stage x={20} y={112}>
            <Fact text="总赚速：" lab="speedLab" />
          </Stage>
          <Stage x={-292} y={62}>
            <Fact text="会长WeChat：" lab="weixinLab">
              <Copy name="fuzhi1Rit" />
            </Fact>
          </Stage>
          <Stage x={-292} y={12}>
            <Fact text="Q群：" lab="qqLab">
              <Copy name="fuzhi2Rit" />
            </Fact>
          </Stage>
          <Label
            name="jiaxunLab"
            size={24}
            color={color.text.onLightSoft}
            align="left"
            wrap
            width={584}
            height={80}
            x={-292}
            y={-74}
          />
        </ListRow>
        <GainButton name="jiaruBut" text="申请加入" scale="large" width={420} y={-262} />
      </node>
      <EmptyState icon="search" text="输入名称，查找商会" y={40} />
    </Stage>
  </Popup>
));
