/*
 * Lays out a bubble with three stacked buttons inside a full-size root that carries ButManager.
 * The node names are what ButManager binds to, so renaming one here breaks its lookup there.
 */
import { Button, Layout, part, prefab } from '../engine';
import { color, Full, Label, Piece, Sticker, type Tone } from '../ui/kit';
import { ButManager } from './ButManager';

/**
 * The label must stay named "lab", since ButManager looks it up under the second button to change
 * its text.
 */
const Act = ({ name, tone, icon, text }: { name: string; tone: Tone; icon: string; text: string }) => (
  <Piece name={name} look={`btn-${tone}`} width={232} height={80} parts={[part(Button)]}>
    <Sticker name="iconSpr" icon={icon} size={40} x={-76} y={5} />
    <Label
      name="lab"
      text={text}
      style="button"
      size={27}
      outline={color.button[tone].outline}
      x={22}
      y={6}
      width={146}
    />
  </Piece>
);

/**
 * Three buttons need 18 + 3 × 80 + 2 × 8 + 26 = 300 in height.
 */
const column = part(Layout, {
  type: 'vertical',
  gapY: 8,
  paddingLeft: 22,
  paddingRight: 22,
  paddingTop: 18,
  paddingBottom: 26,
  fit: true,
});

export default prefab('prefabs/BTN_butManager', () => (
  <Full name="ButManager" parts={[part(ButManager)]}>
    <Piece name="butLay" look="bubble" width={0} zOrder={2} parts={[column]}>
      <Act name="but1" tone="blue" icon="clipboard" text="复制名字" />
      <Act name="but2" tone="green" icon="friends" text="加为好友" />
      <Act name="but3" tone="gold" icon="house-with-garden" text="zhufujiachengLay_tiaozhanLab" />
    </Piece>
  </Full>
));
