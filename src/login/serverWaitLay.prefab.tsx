import { prefab } from '../engine';
import { color, Label, Picture, Popup, Row, Stage } from '../ui/kit';
import { ServerWaitLay } from './ServerWaitLay';

export default prefab('prefabs/serverWaitLay', () => (
  <Popup component={ServerWaitLay} width={620} height={480} text="登录排队" close="guanbiBut" isClose={0} gap={20}>
    <Row gap={14} height={76}>
      <Label text="服务器" />
      <Stage width={380} height={68}>
        <Picture name="lighSpr" path="myGui/serverState/ligh3" width={380} height={68} />
        <Picture name="dianSpr" path="myGui/serverState/sign_icon_03" x={-156} />
        <Label name="quLab" size={28} color={color.text.onDark} align="left" x={-128} width={290} />
      </Stage>
    </Row>
    <Label text="你所登录的服务器已满，需要排队" color={color.text.onLightSoft} />
    <Label name="weiLab" style="heading" size={44} />
    <Row gap={4}>
      <Label text="预计等待时间：" />
      <Label name="Lab" style="number" />
    </Row>
  </Popup>
));
