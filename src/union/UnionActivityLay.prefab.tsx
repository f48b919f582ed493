import { prefab } from '../engine';
import { Icon, List, ListRow, PAPER, Piece, Rich, SnugPopup, Stage } from '../ui/kit';
import { UnionActivityLay } from './UnionActivityLay';

/** What has happened in the union, the latest first. */
export default prefab('prefabs/JIAZ_dongtaiLay', () => (
  <SnugPopup component={UnionActivityLay} title="titleLab" text="商会动态" width={PAPER}>
    <List name="list" width={640} height={1004} snug empty={{ icon: 'notice' }}>
      <Stage width={640} height={188}>
        <ListRow height={176}>
          <Piece look="head" width={92} height={92} x={-254} y={2}>
            <Icon icon="notice" size={62} />
          </Piece>
          <Rich name="contentRit" size={25} width={490} anchorX={0} x={-190} y={2} />
        </ListRow>
      </Stage>
    </List>
  </SnugPopup>
));
