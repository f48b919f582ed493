import { Component, prefab } from '../../src/engine';
import { List, Popup } from '../../src/ui/kit';
import { EntryPiece } from '../../src/ui/widgets/pieces';

class EntriesPage extends Component {}

/** A list with rows of the common kind, for whoever needs one. */
export default prefab('gallery/entries', () => (
  <Popup component={EntriesPage} text="列表" height={1000}>
    <List name="list" width={640} height={850} empty={{ icon: 'shop', text: '还没有商品', hint: '明天再来看看吧' }}>
      <EntryPiece />
    </List>
  </Popup>
));
