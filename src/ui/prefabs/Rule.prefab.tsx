import { prefab } from '../../engine';
import { color, Popup, Rich, Scroll, Stage, Well } from '../kit';
import { RuleLay } from '../RuleLay';

export default prefab('prefabs/Rule', () => (
  <Popup component={RuleLay} width={660} height={760} title="titleLab" text="规则" close="guanbiBut">
    <Well width={580} height={640}>
      <Stage width={530} height={590}>
        <Rich name="contentRit" width={530} anchorY={1} y={295} />
        <Scroll name="contentSrv" width={530} height={590} ground={color.panel.well} active={false}>
          <Rich name="contentRit" width={525} />
        </Scroll>
      </Stage>
    </Well>
  </Popup>
));
