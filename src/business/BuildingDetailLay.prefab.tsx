import { Lang } from '../core/Lang';
import { Button, part, prefab } from '../engine';
import { Card, color, Label, Popup, Rich } from '../ui/kit';
import { BuildingDetailLay } from './BuildingDetailLay';

const Term = ({ text, value, y }: { text: string; value: string; y: number }) => (
  <>
    <Label text={text} size={26} color={color.text.onLightSoft} align="left" x={-266} y={y} />
    <Label name={value} style="number" align="right" x={266} y={y} />
  </>
);

export default prefab('prefabs/JZ_xianqing', () => (
  <Popup component={BuildingDetailLay} text="收益详情" height={680} width={660} gap={18}>
    <Card text="建筑基础值" width={580} height={290}>
      <Term text="JZ_jianzhuLay_jianzhuchanchuLab" value="speedLab" y={52} />
      <Term text="JZ_jianzhuLay_yuangongchanchuLab" value="staffSpeedLab" y={0} />
      <Term text="JZ_jianzhuLay_zongrencaiLab" value="talentSpeedLab" y={-52} />
      <node name="gotoBut" width={100} height={72} x={-84} y={-52} parts={[part(Button)]}>
        <Rich text={`<u>${Lang.get('JZ_jianzhuLay_gotoRit')}</u>`} size={24} color={color.link.onLight} />
      </node>
      <Term text="JZ_jianzhuLay_shuliangLab" value="staffLab" y={-104} />
    </Card>
    <Card text="加成值" width={580} height={238}>
      <Term text="JZ_jianzhuLay_jinengLab" value="skillLab" y={26} />
      <Term text="JZ_jianzhuLay_dengjiLab" value="levelLab" y={-26} />
      <Term text="JZ_jianzhuLay_guankaLab" value="missionLab" y={-78} />
    </Card>
  </Popup>
));
