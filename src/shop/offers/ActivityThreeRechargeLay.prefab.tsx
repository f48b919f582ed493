import { Button, part, prefab } from '../../engine';
import {
  CONTENT,
  color,
  GainButton,
  Grid,
  Icon,
  Label,
  ListRow,
  Picture,
  Popup,
  PrimaryButton,
  Stage,
  Stamp,
  Well,
} from '../../ui/kit';
import { Prizes } from '../../ui/widgets/pieces';
import { ActivityThreeRechargeLay } from './ActivityThreeRechargeLay';

/** One of the four: how many diamonds for how much. */
const Pack = ({ number }: { number: number }) => (
  <ListRow name={`good${number}`} look="row-1" width={313} height={134} parts={[part(Button)]}>
    <Picture name="heapSpr" path={`myGui/item/diamonds_${number * 2 - 1}`} size={118} x={-96} y={2} />
    <Label name="count" style="number" size={40} color={color.quality[4].deep} x={56} y={34} width={176} />
    <PrimaryButton name="buySpr" lab="price" width={176} height={66} x={56} y={-26} />
  </ListRow>
);

/** A chest that cannot hold its diamonds, four ways to open it, and what comes on top. */
export default prefab('prefabs/HD_shouChongLay', () => (
  <Popup component={ActivityThreeRechargeLay} title="titleLab" text="首充三倍" height={1066} gap={14}>
    <Picture path="stage/triple" />
    <Stage height={326}>
      <node name="goods">
        <Label text="四选一，只有这一次" size={27} soft y={147} />
        <Grid width={CONTENT} height={282} gap={12} y={-22}>
          {[1, 2, 3, 4].map(number => (
            <Pack number={number} />
          ))}
        </Grid>
      </node>
      <Stage name="rewardBtn" width={400} height={270} active={false}>
        <Picture path="stage/wrapped4" size={190} y={46} />
        <GainButton name="claimBut" text="领取" scale="large" width={360} y={-92} redPoint />
      </Stage>
      <Stage name="rewardFlag" width={400} height={270} active={false}>
        <Icon icon="events" size={170} y={44} />
        <Stamp text="weekcard_yilingquLab" width={210} y={-90} />
      </Stage>
    </Stage>
    <Well height={196}>
      <Label text="额外奖励" style="heading" size={28} y={68} />
      <Prizes name="reward" count={6} side={94} gap={8} y={-22} centred />
    </Well>
  </Popup>
));
