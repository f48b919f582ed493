/*
 * Lays out the panel of one letter: its text, up to five prizes in slots, a wide button to take
 * them, and a head with the close button on top. `mailConLay` finds `contentRit`, `lingquBut`,
 * `lingquLab` and `guanbiBut` by these names.
 */
import { prefab } from '../engine';
import { color, GainButton, PanelHead, Popup, Rich, Stage } from '../ui/kit';
import { Prizes } from '../ui/widgets/pieces';
import { mailConLay } from './mailConLay';

const [WIDTH, HEIGHT] = [700, 760];

export default prefab('prefabs/YJ_youjianxinxiLay', () => (
  <Popup
    component={mailConLay}
    text="标题"
    width={WIDTH}
    height={HEIGHT}
    close={false}
    isClose={0}
    over={<PanelHead close="guanbiBut" width={WIDTH} height={HEIGHT} />}
  >
    <Stage width={600} height={370}>
      <Rich name="contentRit" size={27} width={580} color={color.text.onLight} />
    </Stage>
    <Prizes count={5} side={104} centred />
    <GainButton name="lingquBut" lab="lingquLab" text="领取" scale="large" width={300} />
  </Popup>
));
