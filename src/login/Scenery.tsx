import { part, Widget } from '../engine';
import type { Children } from '../engine/jsx/jsx-runtime';
import { color, Full, filled, Label, Picture, Plate } from '../ui/kit';
import { Meadows } from './Meadows';

const SCENE = { width: 750, height: 1624 };

/** A wide window sees the land around the town. There is one sun over all of it. */
const Neighbourhood = () => (
  <node name="sides">
    <node parts={[part(Meadows)]}>
      {[-3, -2, -1, 1, 2, 3].map(i => (
        <Picture {...SCENE} x={i * SCENE.width} scaleX={i % 2 ? -1 : 1} />
      ))}
    </node>
    <Picture path="myGui/loadingscene/sun" x={-245} y={517} />
  </node>
);

/** A strip of one colour at an edge, for windows that are taller than the picture. */
const Strip = ({ ink, ...edge }: { ink: string; top?: number; bottom?: number }) => (
  <node height={200} color={ink} parts={[filled, part(Widget, { left: 0, right: 0, ...edge })]} />
);

/** The town behind the scenes before the game. A deployment may bring pictures of its own; see `initLoadingImages`. */
export const Scenery = () => (
  <Full name="MainBgLay">
    <Full name="rim">
      <Strip ink={color.background.sky} top={0} />
      <Strip ink={color.moor.night} bottom={0} />
    </Full>
    <Picture name="sign_img_02" path="myGui/loadingscene/town" {...SCENE} />
    <Neighbourhood />
    <Picture name="top" path="myGui/loadingscene/bg_2_1" y={420} />
    <Plate text="从一间小店到商业帝国" width={350} height={52} size={28} y={293} />
    <Picture name="ren" />
  </Full>
);

/** What stays at the lower edge, whatever the window's height. */
export const AtBottom = ({ children }: { children: Children }) => (
  <node width={750} height={0} parts={[part(Widget, { bottom: 0 })]}>
    {children}
  </node>
);

/** The notices that the law asks for; the licence shows only where the operator wants it. */
export const LegalLines = () => (
  <>
    <Label
      name="fangchenmiLab"
      text="register_fangchenmiLab"
      style="caption"
      size={20}
      color={color.text.onDarkSoft}
      y={44}
    />
    <Label name="banHouLab" text="register_banHouLab" style="caption" size={20} color={color.text.onDarkSoft} y={8} />
  </>
);

export const Version = () => (
  <Label name="verLab" style="captionOnMap" align="left" parts={[part(Widget, { left: 14, top: 10 })]} />
);
