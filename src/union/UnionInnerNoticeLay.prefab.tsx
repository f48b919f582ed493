import { prefab } from '../engine';
import { Input, Popup, PrimaryButton, Sticker } from '../ui/kit';
import { UnionInnerNoticeLay } from './UnionInnerNoticeLay';

export default prefab('prefabs/JIAZ_gonggaoLay', () => (
  <Popup
    component={UnionInnerNoticeLay}
    title="titleLab"
    text="商会公告"
    width={660}
    height={610}
    gap={24}
    over={<Sticker icon="notice" size={104} x={-272} y={302} />}
  >
    <Input name="gonggaoEdit" hint="点击编辑内容" maxLength={42} lines="several" width={580} height={350} />
    <PrimaryButton name="baocunBut" text="保 存" scale="large" width={340} />
  </Popup>
));
