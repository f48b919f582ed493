import { animations, part, prefab, Skeleton } from '../../src/engine';
import '../../src/ui/animations';
import { Label } from '../../src/ui/kit';

const COLUMNS = 6;
const SIDE = 125;

/** Every animation, over and over. */
export default prefab('gallery/effects', () => (
  <node name="effects">
    {Object.keys(animations).map((name, i) => {
      const [path = '', action = 'animation'] = name.split(':');
      return (
        <node x={SIDE * ((i % COLUMNS) - (COLUMNS - 1) / 2)} y={600 - SIDE * 1.3 * Math.floor(i / COLUMNS)}>
          <node scaleX={0.3} scaleY={0.3} parts={[part(Skeleton, { path, action, loop: true })]} />
          <Label text={name.replace(/^\w+\//, '').slice(-14)} size={14} y={-70} />
        </node>
      );
    })}
  </node>
));
