/*
 * Wraps a given component in a popup with a fixed picture: a phone with a gift, a diamond, gold
 * and a like around it. The caller chooses only the component, the title text and what stands
 * below the picture.
 */
import type { ComponentClass } from '../engine';
import type { Children } from '../engine/jsx/jsx-runtime';
import { color, Hero, Picture, Popup, Stage, Sticker } from '../ui/kit';

/** A small popup that asks for a favour and promises something for it. */
export const Invitation = ({ component, text, children }: InvitationProps) => (
  <Popup component={component} title="titleLab" text={text} width={620} height={560}>
    <Stage width={556} height={6} />
    <Hero width={556} height={300}>
      <Picture path="ui/glow" color={color.brass.light} size={300} />
      <Sticker icon="mobile-phone" size={176} y={4} />
      <Sticker icon="gift" size={92} x={-164} y={-62} />
      <Sticker icon="diamond" size={72} x={156} y={68} />
      <Sticker icon="gold" size={72} x={174} y={-50} />
      <Sticker icon="like" size={58} x={-150} y={70} />
    </Hero>
    {children}
  </Popup>
);
interface InvitationProps {
  component: ComponentClass;
  text: string;
  /**
   * Placed after the picture, so buttons and rewards given here come under it.
   */
  children: Children;
}
