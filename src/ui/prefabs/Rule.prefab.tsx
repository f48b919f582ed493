import { Layout, part, prefab } from '../../engine';
import { Column, color, Piece, Rich, Scroll, SnugPopup } from '../kit';
import { RuleLay } from '../RuleLay';

const WIDTH = 530;

const aroundText = part(Layout, { type: 'vertical', fit: true, paddingTop: 26, paddingBottom: 26 });

/** As high as the text, which scrolls when it is long. */
export default prefab('prefabs/Rule', () => (
  <SnugPopup component={RuleLay} width={660} title="titleLab" text="JZ_rule" close="guanbiBut">
    <Piece look="well" width={580} parts={[aroundText]}>
      <Column width={WIDTH}>
        <Rich name="contentRit" width={WIDTH} />
        <Scroll name="contentSrv" width={WIDTH} height={430} ground={color.panel.well} active={false}>
          <Rich name="contentRit" width={WIDTH - 5} />
        </Scroll>
      </Column>
    </Piece>
  </SnugPopup>
));
