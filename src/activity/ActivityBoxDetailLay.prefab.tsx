import { prefab } from '../engine';
import { List, ListRow, Picture, Piece, Plate, Popup, Stage } from '../ui/kit';
import { Prizes } from '../ui/widgets/pieces';
import { ActivityBoxDetailLay } from './ActivityBoxDetailLay';

/** What is in each chest. */
export default prefab('prefabs/HD_boxDetailLay', () => (
  <Popup component={ActivityBoxDetailLay} close="guanbiBut" title="titleLab" text="宝箱奖励" height={930}>
    <List name="boxes" height={816}>
      <Stage height={162}>
        <ListRow name="ground" height={152}>
          <Picture name="boxSpr" width={150} height={128} x={-228} y={4} />
          <Plate name="indexSpr" lab="index" quality={4} width={48} height={40} x={-286} y={48} />
          <Prizes name="goods" count={4} side={92} gap={8} x={54} />
          <Piece name="gou" look="tick" width={48} height={48} x={284} />
        </ListRow>
      </Stage>
    </List>
  </Popup>
));
