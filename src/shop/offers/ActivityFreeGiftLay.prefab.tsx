import { prefab } from '../../engine';
import { color, Label, ListRow, Picture, Piece, Popup, PrimaryButton, Stage, Stamp } from '../../ui/kit';
import { Prizes, Segments } from '../../ui/widgets/pieces';
import { ActivityFreeGiftLay } from './ActivityFreeGiftLay';

/** Three packs whose diamonds come back: what is in them, when it is so, and the honest note. */
export default prefab('prefabs/HD_lingyuanlibaoLay', () => (
  <Popup component={ActivityFreeGiftLay} title="titleLab" text="零元礼包" height={972} gap={14} close="guanbiBut">
    <Segments texts={['超值礼包', '豪华礼包', '专属礼包']} />
    <Stage height={356}>
      <Picture name="bgSpr" path="myGui/0yuan/0yuan_chaozihh" />
      <node name="yimaiLay" x={178} y={-90} active={false}>
        <Piece look="row" width={222} height={80} rotation={-8} />
        <Stamp text="已购买" width={200} />
      </node>
    </Stage>
    <ListRow height={130}>
      <Prizes name="items" count={6} side={94} gap={8} centred />
    </ListRow>
    <Stage height={76}>
      <Label name="shijianBtLab" size={23} soft y={20} />
      <Label name="shijianLab" style="number" size={26} y={-17} />
    </Stage>
    <PrimaryButton name="goumaiBut" text="购 买" scale="large" width={360} />
    <Label name="noteLab" size={23} color={color.good.onLight} />
  </Popup>
));
