/*
 * Builds the popup for a full server: the server's plate, a note that one has to queue, a large
 * text and the expected waiting time, with ServerWaitLay as its component.
 */
import { prefab } from '../engine';
import { Label, Popup, Row, Value } from '../ui/kit';
import { ServerPlate } from './ServerPlate';
import { ServerWaitLay } from './ServerWaitLay';

export default prefab('prefabs/serverWaitLay', () => (
  <Popup component={ServerWaitLay} width={620} height={430} text="登录排队" close="guanbiBut" isClose={0} gap={20}>
    <Row gap={14} height={76}>
      <Label text="服务器" />
      <ServerPlate plate="lighSpr" dot="dianSpr" lab="quLab" width={380} />
    </Row>
    <Label text="你所登录的服务器已满，需要排队" soft />
    <Label name="weiLab" style="heading" size={44} />
    <Value text="预计等待时间：" lab="Lab" size={30} />
  </Popup>
));
