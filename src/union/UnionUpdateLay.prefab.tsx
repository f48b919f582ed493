import { prefab } from '../engine';
import { Better, Celebration, CONTENT, color, Label, Piece, PrimaryButton } from '../ui/kit';
import { UnionUpdateLay } from './UnionUpdateLay';

/** The union has grown, and what that changes for its members. */
export default prefab('prefabs/JIAZ_shengjiLay', () => (
  <Celebration component={UnionUpdateLay} text="商会升级" emblem="Union" height={780} snug close="closeBut" gap={10}>
    <Label text="经过全族成员的努力，我们的商会等级提升了！" size={26} width={620} height={50} />
    <Better text="JIAZ_xinxiSpr_dengjiLab" lab="levelLab" />
    <Better text="商会成员上限：" lab="memberLab" />
    <Better name="deputyLay" text="可任命副会长数量：" lab="deputyLab" />
    <Better text="可任命精英数量：" lab="eliteLab" />
    <Better text="贡献兑换折扣：" lab="discountLab" />
    <Piece name="unlockLay" look="tray" width={CONTENT} height={66}>
      <Label name="unlockLab" size={26} color={color.brass.edge} width={600} />
    </Piece>
    <PrimaryButton name="quedingBut" text="确 定" scale="large" width={300} />
  </Celebration>
));
