import { part, prefab, Sprite } from '../../engine';
import { anchorOf } from '../../ui/anchors';
import { MapCarLay } from './MapCarLay';

/** A car of the town, on the road with its number. */
export const MapCar = ({ road = 1 }: { road?: number }) => (
  <node name={`car${road}`} {...anchorOf('car')} parts={[part(Sprite), part(MapCarLay, { road })]} />
);

export default prefab('prefabs/mapCarSpr', () => <MapCar />);
