import { prefab } from '../engine';
import { Chosen, GoodsCell, List, PAPER, SnugPopup, Stage } from '../ui/kit';
import { ExpandSingleSelectCompose } from './ExpandSingleSelectCompose';

export default prefab('prefabs/ZLHZ_daojuLay', () => (
  <SnugPopup component={ExpandSingleSelectCompose} title="titleLab" width={PAPER}>
    <List name="cards" width={640} height={588} snug>
      <Stage width={160} height={146}>
        <GoodsCell name="cell" quality={4} side={116}>
          <Chosen width={116} />
        </GoodsCell>
      </Stage>
    </List>
  </SnugPopup>
));
