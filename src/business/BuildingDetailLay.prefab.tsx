/*
 * Lays out the popup that breaks down a building's earnings, with base values in the upper card
 * and factors in the lower one. Each line pairs a fixed caption with an empty label, whose name
 * BuildingDetailLay binds and fills.
 */
import { Lang } from '../core/Lang';
import { Button, part, prefab } from '../engine';
import type { Children } from '../engine/jsx/jsx-runtime';
import { Card, Column, color, Label, Popup, Rich } from '../ui/kit';
import { BuildingDetailLay } from './BuildingDetailLay';

/**
 * The caption starts at the left edge and the value ends at the right one, half of 532 being 266.
 * Children lie in the same node, as the link in the talent line does.
 */
const Term = ({ text, value, children }: { text: string; value: string; children?: Children }) => (
  <node width={532} height={52}>
    <Label text={text} size={26} soft align="left" x={-266} />
    <Label name={value} style="number" align="right" x={266} />
    {children}
  </node>
);

/**
 * The link to the talents is a Rich because its underline comes from markup within the text.
 */
export default prefab('prefabs/JZ_xianqing', () => (
  <Popup component={BuildingDetailLay} text="收益详情" height={680} width={660} gap={18}>
    <Card text="建筑基础值" width={580} height={290}>
      <Column y={-26}>
        <Term text="JZ_jianzhuLay_jianzhuchanchuLab" value="speedLab" />
        <Term text="JZ_jianzhuLay_yuangongchanchuLab" value="staffSpeedLab" />
        <Term text="JZ_jianzhuLay_zongrencaiLab" value="talentSpeedLab">
          <node name="gotoBut" width={100} height={72} x={-84} parts={[part(Button)]}>
            <Rich text={`<u>${Lang.get('JZ_jianzhuLay_gotoRit')}</u>`} size={24} color={color.link.onLight} />
          </node>
        </Term>
        <Term text="JZ_jianzhuLay_shuliangLab" value="staffLab" />
      </Column>
    </Card>
    <Card text="加成值" width={580} height={238}>
      <Column y={-26}>
        <Term text="JZ_jianzhuLay_jinengLab" value="skillLab" />
        <Term text="JZ_jianzhuLay_dengjiLab" value="levelLab" />
        <Term text="JZ_jianzhuLay_guankaLab" value="missionLab" />
      </Column>
    </Card>
  </Popup>
));
