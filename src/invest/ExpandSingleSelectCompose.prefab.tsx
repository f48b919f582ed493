import { prefab } from '../engine';
import { Chosen, GoodsCell, List, Popup, Stage } from '../ui/kit';
import { ExpandSingleSelectCompose } from './ExpandSingleSelectCompose';

export default prefab('prefabs/ZLHZ_daojuLay', () => (
  <Popup component={ExpandSingleSelectCompose} title="titleLab" height={700}>
    <List name="cards" width={640} height={588}>
      <Stage width={160} height={146}>
        <GoodsCell name="cell" quality={4} side={116}>
          <Chosen width={116} />
        </GoodsCell>
      </Stage>
    </List>
  </Popup>
));
