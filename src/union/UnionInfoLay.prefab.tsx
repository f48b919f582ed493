import { prefab } from '../engine';
import { DangerButton, IconButton, Label, List, ListRow, MemberRow, Popup, PrimaryButton } from '../ui/kit';
import { Contact, Field, HeadFact, UnionHead } from './pieces';
import { UnionInfoLay } from './UnionInfoLay';

/** The union's sign and standing, how to reach its master, and everybody in it. */
export default prefab('prefabs/JIAZ_jiazuxinxiLay', () => (
  <Popup component={UnionInfoLay} title="titleLab" text="JIAZ_xinxiBut_Lab" height={1180}>
    <UnionHead rename="gaimingRit">
      <HeadFact text="会长：" lab="masterLab" line={1} />
      <HeadFact text="总赚速：" lab="speedLab" line={2} />
      <HeadFact text="商会成员:" lab="countLab" line={3} />
      <IconButton name="shenqingBut" icon="envelope" text="JIAZ_shenqingBut_Lab" x={252} y={-4} />
    </UnionHead>
    <ListRow name="kanLay" height={246}>
      <Contact text="JIAZ_zuzhangLab" lab="weixinLab" copy="fuzhi1Rit" y={84} />
      <Contact text="Q群：" lab="qqLab" copy="fuzhi2Rit" y={38} />
      <Label name="jiaxunLab" size={24} align="left" wrap width={416} height={80} x={-292} y={-44} soft />
      <DangerButton name="tuichuBut" text="退出商会" scale="small" width={164} height={72} x={214} y={-66} />
    </ListRow>
    <ListRow name="gaiLay" height={326} active={false}>
      <Field text="JIAZ_zuzhangLab" name="weixinEdit" hint="请输入15位以内会长VX" width={306} y={112} />
      <Field text="Q群：" name="qqEdit" hint="请输入15位以内商会Q群" width={306} y={30} />
      <Field text="JIAZ_jiaxunLab" name="jiaxunEdit" hint="点击编辑本文，42字以内" most={42} height={130} y={-82} />
      <PrimaryButton name="baocunBut" text="保存" scale="small" width={126} height={72} x={244} y={112} />
      <DangerButton name="jiesanBut" text="JIAZ_jiesanBut_Lab" scale="small" width={126} height={72} x={244} y={30} />
    </ListRow>
    <List name="list" height={576} grows>
      <MemberRow />
    </List>
  </Popup>
));
