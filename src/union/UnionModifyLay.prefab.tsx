import { prefab } from '../engine';
import { ListRow, Popup, PrimaryButton } from '../ui/kit';
import { Field, HeadFact, UnionHead } from './pieces';
import { UnionModifyLay } from './UnionModifyLay';

/** What a union says about itself. */
export default prefab('prefabs/JIAZ_xinxixiugaiLay', () => (
  <Popup component={UnionModifyLay} title="titleLab" text="JIAZ_xinxiBut_Lab" height={834} gap={20}>
    <UnionHead rename="xiugaiBut">
      <HeadFact text="JIAZ_xinxiSpr_zuzhangLab" lab="masterLab" line={1} />
      <HeadFact text="JIAZ_xinxiSpr_renshuLab" lab="countLab" line={2} />
      <HeadFact text="JIAZ_xinxiSpr_zhuansuLab" lab="speedLab" line={3} />
    </UnionHead>
    <ListRow height={342}>
      <Field text="JIAZ_zuzhangLab" name="weixinEdit" hint="请输入15位以内会长VX" y={120} />
      <Field text="JIAZ_qunLab" name="qqEdit" hint="请输入20位以内商会Q群" most={20} y={38} />
      <Field text="JIAZ_jiaxunLab" name="jiaxunEdit" hint="点击编辑本文，40字以内" most={40} height={144} y={-80} />
    </ListRow>
    <PrimaryButton name="baocunBut" text="JIAZ_bgSpr_baocunBut_baocunLab" scale="large" width={380} />
  </Popup>
));
