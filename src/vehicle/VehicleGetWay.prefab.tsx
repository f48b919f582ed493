import { prefab } from '../engine';
import { List, Popup, SecondaryButton, Stage, StarTabs, Value, VehicleRow } from '../ui/kit';
import { VehicleGetWay } from './VehicleGetWay';

/** Every vehicle there is, and the way to it. */
export default prefab('prefabs/ZJ_huoquzuojiaLay', () => (
  <Popup component={VehicleGetWay} text="ZJ_huoquzuojiaLay_biaotiLab" height={1180}>
    <StarTabs count={7} />
    <List name="list" width={640} height={966}>
      <Stage width={640} height={177}>
        <VehicleRow name="row">
          <Value text="资质:" lab="aptLab" x={-122} y={-24} anchorX={0} />
          <SecondaryButton name="anniuBut" text="ZJ_huoquzuojiaLay_anniuBut_anniuLab" width={168} height={76} x={218} />
        </VehicleRow>
      </Stage>
    </List>
  </Popup>
));
