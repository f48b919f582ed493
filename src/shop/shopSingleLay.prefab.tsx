/*
 * Lays out the popup of a shop with one currency: a pill with the currency's picture and the
 * amount held, above a list of offers. shopSingleLay finds the nodes by name, jinrongbi and numLab
 * in the pill, goumaiLab, chakanLab, grayLay and jiesuoLab in an offer, so a name changed here
 * must change there too.
 */
import { prefab } from '../engine';
import { CONTENT, color, Label, Picture, Piece, Popup, Stage } from '../ui/kit';
import { Offers } from './pieces';
import { shopSingleLay } from './shopSingleLay';

/**
 * The veil starts inactive; showOffer switches it for each cell and replaces the text of jiesuoLab
 * with the level needed.
 */
export default prefab('prefabs/SC_dangeShangchengLay', () => (
  <Popup
    component={shopSingleLay}
    title="titleLab"
    text="richLay_duihuanLab"
    height={1180}
    over={<Picture path="stage/awningTeal" y={532} />}
  >
    <Stage height={56} />
    <Stage name="jinrongbiSpr" height={84}>
      <Piece look="pill" width={330} height={66} />
      <Picture name="jinrongbi" size={82} x={-136} y={2} />
      <Label name="numLab" style="number" size={38} color={color.text.onDarkGold} x={26} width={230} />
    </Stage>
    <Offers
      height={900}
      about={[
        <Label name="goumaiLab" size={30} />,
        <Label name="chakanLab" text="SC_shangchengLay_chakanLab" size={22} color={color.link.onLight} />,
      ]}
    >
      <Piece name="grayLay" look="veil" width={CONTENT} height={150} active={false}>
        <Piece look="tip" width={190} height={60} x={206} y={2}>
          <Label
            name="jiesuoLab"
            text="SC_dangeShangchengLay_jiesuoLab"
            size={24}
            color={color.text.onDark}
            width={166}
          />
        </Piece>
      </Piece>
    </Offers>
  </Popup>
));
