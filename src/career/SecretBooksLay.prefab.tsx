import { prefab } from '../engine';
import { GoodsCell, Label, List, ListRow, Picture, Popup, PrimaryButton, SecondaryButton, Stage } from '../ui/kit';
import { Segments } from '../ui/widgets/pieces';
import { SecretBooksLay } from './SecretBooksLay';

/** A way to grow. Gold leads to what can be done right now. */
const Advice = () => (
  <ListRow name="ground" height={140}>
    <GoodsCell name="cell" quality={2} side={108} x={-248} y={3} />
    <Label name="nameLab" size={31} align="left" x={-178} y={30} width={280} />
    <Label name="descLab" size={22} soft align="left" anchorY={1} x={-178} y={10} width={292} wrap />
    <PrimaryButton name="nowBut" height={78} width={164} x={214} />
    <SecondaryButton name="anniuBut" text="前 往" height={78} width={164} x={214} active={false} />
  </ListRow>
);

/** What the richest man advises. */
export default prefab('prefabs/shoufumijiLay', () => (
  <Popup component={SecretBooksLay} title="titleLab" text="shoufumijiLay_chengjiuLab" close="guanbiBut" height={1172}>
    <Picture path="stage/study" />
    <Segments texts={['建筑', '人才', '秘籍']} />
    <List name="list" width={640} height={750}>
      <Stage width={640} height={150}>
        <Advice />
      </Stage>
    </List>
  </Popup>
));
