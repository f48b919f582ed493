import { prefab } from '../../src/engine';
import {
  Bubble,
  color,
  Damage,
  Full,
  Head,
  HitPoints,
  Label,
  Picture,
  type Place,
  PrimaryButton,
  SecondaryButton,
} from '../../src/ui/kit';

/** Who stands in the ring is larger. */
const Team = ({ heads, y, from, step }: Place & { heads: number[]; y: number; from: number; step: number }) => (
  <>
    {heads.map((head, i) => (
      <Head
        side={i ? 72 : 86}
        path={`myGui/talentHead/50000${head}_1`}
        x={from + step * i + (i && Math.sign(step) * 8)}
        y={y}
      />
    ))}
  </>
);

/** A free stage: two fighters and what they have left. */
export default prefab('gallery/battle', () => (
  <Full name="battle">
    <Picture path="stage/duel" />
    <Picture path="myGui/singleTalent/500006" x={153} y={216} scaleX={1.15} scaleY={1.15} />
    <Picture path="stage/duelFront" />
    <Label text="玩家：江百川" style="badge" size={26} align="left" x={-355} y={603} />
    <Team heads={[6, 2, 3, 4, 5]} from={319} step={-84} y={593} />
    <Label text="江百川" style="badge" size={32} align="right" x={347} y={520} />
    <HitPoints name="rivalHp" isRival x={104} y={471} />
    <Bubble width={270} height={86} tip={77} x={-212} y={363}>
      <Label text="商业封锁！" size={34} color={color.quality[5].deep} y={4} />
    </Bubble>
    <Damage text="暴击" x={-139} y={214} />
    <Picture path="myGui/singleVehicle/400021" size={190} x={-207} y={46} />
    <Picture path="myGui/singleTalent/500001" x={-159} y={-226} scaleX={1.15} scaleY={1.15} />
    <Picture path="myGui/singleVehicle/400026" size={250} x={210} y={-350} scaleX={-1} />
    <Picture path="stage/versus" />
    <Label text="沈清禾" style="badge" size={32} align="left" x={-349} y={-410} />
    <HitPoints name="ownHp" x={-104} y={-459} />
    <Team heads={[1, 7, 8, 9, 3]} from={-319} step={84} y={-545} />
    <SecondaryButton text="×2" scale="small" width={116} x={303} y={-546} />
    <PrimaryButton text="跳过" height={72} width={196} x={263} y={-625} />
  </Full>
));
