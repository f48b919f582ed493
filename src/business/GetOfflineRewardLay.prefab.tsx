import { prefab } from '../engine';
import { color, Hero, Icon, Label, Popup, PrimaryButton, Row } from '../ui/kit';
import { GetOfflineRewardLay } from './GetOfflineRewardLay';

export default prefab('prefabs/TY_lixianshouyiLay', () => (
  <Popup component={GetOfflineRewardLay} text="TY_lixianshouyiLay_shouyiLab" width={620} height={620} gap={22}>
    <Hero width={540} height={240}>
      <Icon icon="prize" size={160} y={4} />
    </Hero>
    <Row height={40} gap={8}>
      <Label text="离线时间:" color={color.text.onLightSoft} />
      <Label name="timeLab" />
    </Row>
    <Row height={64} gap={12}>
      <Icon icon="gold" size={60} />
      <Label name="goldLab" style="number" size={52} />
    </Row>
    <PrimaryButton name="claimBut" text="领取" scale="large" width={280} />
  </Popup>
));
