import { prefab } from '../../engine';
import { besidePlayer, color, Label, List, Piece, PlayerRow, Popup, PrimaryButton, Stage } from '../../ui/kit';
import { CommonBattleInfo } from './CommonBattleInfo';

export default prefab('prefabs/JT_zhanbaoLay', () => (
  <Popup component={CommonBattleInfo} text="JT_zhanbaoLay_zhanbaoLab" close="guanbiBut" height={1172}>
    <Piece look="pill" width={400} height={48}>
      <Label name="dateLab" style="number" size={24} color={color.text.onDarkGold} />
    </Piece>
    <List name="list" width={640} height={990} empty={{ text: '暂无战报', hint: '您的席位一切安好' }}>
      <Stage width={640} height={164}>
        <PlayerRow name="ground">
          <PrimaryButton name="fuchouBut" text="JT_zhanbaoLay_tiaozhanLab" {...besidePlayer} />
        </PlayerRow>
      </Stage>
    </List>
  </Popup>
));
