import { prefab } from '../engine';
import { Chosen, GoodsCell, Label, List, Popup, PrimaryButton, Stage } from '../ui/kit';
import { ExpandSelectCompose } from './ExpandSelectCompose';

export default prefab('prefabs/ZLHZ_xuanzeLay', () => (
  <Popup component={ExpandSelectCompose} title="titleLab" text="选择战略卡" height={800}>
    <List name="cards" width={640} height={564}>
      <Stage width={160} height={176}>
        <GoodsCell name="cell" quality={4} side={116} y={20}>
          <Chosen width={116} />
        </GoodsCell>
        <Label name="nameLab" size={22} y={-58} width={150} />
      </Stage>
    </List>
    <PrimaryButton name="sureBut" text="确  定" scale="large" width={340} />
  </Popup>
));
