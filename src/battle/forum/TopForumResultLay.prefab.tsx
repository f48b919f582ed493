import { prefab } from '../../engine';
import { color, Hero, Label, Picture, Popup, PrimaryButton, Rich, Stage, Sticker } from '../../ui/kit';
import { TopForumResultLay } from './TopForumResultLay';

/** Only its button closes it: what it tells is told once. */
export default prefab('prefabs/LT_forumResultLay', () => (
  <Popup
    component={TopForumResultLay}
    title="titleLab"
    text="论坛结算"
    close={false}
    isClose={0}
    width={640}
    height={640}
  >
    <Hero width={576} height={246}>
      <Picture path="ui/glow" color={color.brass.light} size={236} x={-168} />
      <Sticker icon="forum" size={156} x={-176} y={2} />
      <Sticker icon="closed-book" size={72} x={-100} y={-52} />
      <Label text="论坛经验：" size={28} color={color.text.onDarkSoft} x={114} y={48} />
      <Label name="expLab" style="number" size={76} color={color.text.onDarkGold} x={114} y={-22} width={300} />
    </Hero>
    <Stage width={576} height={138}>
      <Rich name="resultRit" size={26} width={540} align="center" />
    </Stage>
    <PrimaryButton name="okBtn" text="确定" scale="large" width={300} height={92} />
  </Popup>
));
