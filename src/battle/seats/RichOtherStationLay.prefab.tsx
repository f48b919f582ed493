import { prefab } from '../../engine';
import { anchorOf } from '../../ui/anchors';
import { color, Label, List, ListRow, PAPER, Picture, PrimaryButton, SnugPopup, Stage } from '../../ui/kit';
import { RichOtherStationLay } from './RichOtherStationLay';

/** Each seat with its house: where it is, what it earns and how strong those are who sit there. */
export default prefab('prefabs/RC_tadepaizhuLay', () => (
  <SnugPopup component={RichOtherStationLay} text="RC_tadepaizhuLay_biaotiLab" width={PAPER}>
    <List name="seats" width={640} height={784} snug empty={{ text: '他还没有席位', hint: '' }}>
      <Stage width={640} height={126}>
        <ListRow height={118}>
          <Picture name="houseSpr" width={128} height={130} x={-248} y={-18} {...anchorOf('building')} />
          <Label name="areaLab" size={27} align="left" x={-176} y={30} width={330} />
          <Label name="rateLab" size={23} color={color.good.onLight} align="left" x={-176} y={-4} width={330} />
          <Label text="RC_tadepaizhuLay_shuxingLab" size={22} soft align="left" x={-176} y={-36} />
          <Label name="valueLab" style="number" size={23} align="left" x={-102} y={-36} width={240} />
          <PrimaryButton
            name="contestBut"
            text="RC_tadepaizhuLay_zhengduoLab"
            scale="small"
            width={146}
            height={72}
            x={228}
            y={2}
          />
        </ListRow>
      </Stage>
    </List>
  </SnugPopup>
));
