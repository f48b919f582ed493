import { prefab } from '../../engine';
import { color, Popup, Rich, Scroll, Stage, Well } from '../kit';
import { RuleLay } from '../RuleLay';

const TEXT = { width: 530, height: 430 };

export default prefab('prefabs/Rule', () => (
  <Popup component={RuleLay} width={660} height={600} title="titleLab" text="JZ_rule" close="guanbiBut">
    <Well width={580} height={480}>
      <Stage {...TEXT}>
        <Rich name="contentRit" width={TEXT.width} anchorY={1} y={TEXT.height / 2} />
        <Scroll name="contentSrv" {...TEXT} ground={color.panel.well} active={false}>
          <Rich name="contentRit" width={TEXT.width - 5} />
        </Scroll>
      </Stage>
    </Well>
  </Popup>
));
