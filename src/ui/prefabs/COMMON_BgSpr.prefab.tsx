import { at, part, prefab, Widget } from '../../engine';
import { Full, Picture, RoundButton } from '../kit';
import { FullPage } from '../layout/FullPage';
import { UiEx } from '../UiEx';

/** A page with nothing on it yet: its ground, and the way out. */
export default prefab('prefabs/COMMON_BgSpr', () => (
  <Full
    name="COMMON_BgSpr"
    parts={[part(FullPage), part(UiEx, { isClose: 0, isAnimeShow: false, closeBut: at('topSpr/guanbiBut') })]}
  >
    <Full name="bgSpr">
      <Picture path="myGui/news/morning" />
      <Full name="uiLay" />
    </Full>
    <node name="topSpr" width={750} height={120} parts={[part(Widget, { left: 0, right: 0, top: 0 })]}>
      <RoundButton name="guanbiBut" glyph="back" diameter={76} x={-321} />
    </node>
  </Full>
));
