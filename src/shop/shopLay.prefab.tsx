import { prefab } from '../engine';
import { Label, Picture, Popup, Rich, Stage } from '../ui/kit';
import { Segments } from '../ui/widgets/pieces';
import { Offers } from './pieces';
import { shopLay } from './shopLay';

/** A popup under an awning: three shelves, each with its offers. */
export default prefab('prefabs/SC_shangchengLay', () => (
  <Popup
    component={shopLay}
    title="titleLab"
    text="SC_shangchengLay_shangchengLab"
    height={1180}
    gap={16}
    over={<Picture path="stage/awning" y={532} />}
  >
    <Stage height={50} />
    <Segments texts={['SC_shangchengLay_zuanshiLab', 'SC_shangchengLay_libaoLab', 'SC_shangchengLay_daojuLab']} />
    <Offers height={910} about={[<Rich name="goumaiLab" size={31} />, <Label name="actTime" size={22} soft />]}>
      <Picture name="heapSpr" size={128} x={-240} y={-2} />
      <Picture name="shouchongSpr" path="myGui/common/shop_icon_01" x={-274} y={58} active={false} />
    </Offers>
  </Popup>
));
