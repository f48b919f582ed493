import type { Children } from '../engine/jsx/jsx-runtime';
import { Column, color, GoodsCell, Label, List, ListRow, Picture, PrimaryButton, Stage } from '../ui/kit';

/** The shelf of a shop: what an offer is, how often it can be had, and the price on its button. */
export const Offers = ({ height, about, children }: { height: number; about: Children; children?: Children }) => (
  <List name="offers" height={height}>
    <Stage height={160}>
      <ListRow height={150}>
        <GoodsCell name="cell" side={114} x={-240} y={2} />
        <Column anchorX={0} x={-160} y={2} height={136} gap={2} align="start">
          {about}
          <Label name="limitLab" size={23} color={color.good.onLight} />
        </Column>
        <PrimaryButton name="anniuBut" lab="anniuLab" width={190} height={86} x={206} y={2}>
          <Picture name="tubiaoSpr" size={42} x={-60} y={5} />
        </PrimaryButton>
        {children}
      </ListRow>
    </Stage>
  </List>
);
