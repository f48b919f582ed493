import { prefab } from '../engine';
import { Head, List, ListRow, PAPER, Rich, SnugPopup, Stage } from '../ui/kit';
import { WechatRewardRecord } from './invitations';

export default prefab('prefabs/WX_huojiangjiluLay', () => (
  <SnugPopup component={WechatRewardRecord} title="titleLab" text="获奖记录" width={PAPER}>
    <List name="huojiangjiluScv" width={640} height={770} snug empty={{ active: true }}>
      <Stage width={640} height={116}>
        <ListRow height={108}>
          <Head side={84} x={-262} y={3} />
          <Rich name="Rit" size={25} x={-202} y={2} anchorX={0} width={480} />
        </ListRow>
      </Stage>
    </List>
  </SnugPopup>
));
