import { prefab } from '../engine';
import { Celebration, CONTENT, color, Label, Piece, Plate, PrimaryButton, Prize } from '../ui/kit';
import { UnionBossBattleEndLay } from './UnionBossBattleEndLay';

/** What one's talents have done to the union's rival, and what the union thanks them with. */
export default prefab('prefabs/JIAZ_shengliLay', () => (
  <Celebration
    component={UnionBossBattleEndLay}
    text="战斗结束"
    emblem="Boss"
    height={520}
    gap={18}
    crest={
      <Plate name="killSpr" text="击杀" quality={5} width={140} height={62} size={38} x={126} y={70} rotation={-10} />
    }
  >
    <Label name="damageLab" style="heading" size={34} color={color.quality[5].deep} width={620} />
    <Piece look="tray" width={CONTENT} height={186}>
      <Prize name="itemSpr" lab="itemLab" side={124} y={-2} />
    </Piece>
    <PrimaryButton name="jixuBut" text="继 续" scale="large" width={300} />
  </Celebration>
));
