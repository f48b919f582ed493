import { Button, part } from '../../engine';
import { Label, Picture, Space } from '../../ui/kit';
import { AREAS, standing } from '../../ui/standing';
import { Mansion } from './Mansion';

interface LandmarkProps {
  name: string;
  path: string;
  what: keyof typeof AREAS;
  x: number;
  y: number;
  scale?: number;
  /** Its name, and how far beneath its middle it is written. */
  text?: string;
  below?: number;
}

/** A house that opens a feature. */
const Landmark = ({ name, path, what, text, below = 62, scale = 0.84, x, y }: LandmarkProps) => {
  const [left, top, width, height] = AREAS[what];
  return (
    <node
      name={name}
      x={x}
      y={y}
      width={width * scale}
      height={height * scale}
      anchorX={-left / width}
      anchorY={1 + top / height}
      parts={[part(Button)]}
    >
      <Picture path={path} width={width * scale} height={height * scale} {...standing(what)} />
      {text && <Label text={text} style="captionOnMap" size={24} y={-below} />}
    </node>
  );
};

const MANSION = { scaleX: 0.9, scaleY: 0.9 };

/** The mansion and the houses around it. */
export const Landmarks = () => (
  <node name="mansionLay" parts={[part(Mansion)]}>
    <Landmark name="airship" path="town/airship" what="airship" x={10} y={-240} text="排行榜" below={70} />
    <Landmark name="collegeBut" path="town/college" what="hall" x={-220} y={-408} text="商学院" />
    <Landmark name="fameBut" path="town/fame" what="hall" x={228} y={-420} text="名人堂" />
    <Picture name="1" x={19} y={-615} {...MANSION} {...standing('mansion')} />
    <Picture name="2" x={-128} y={-610} {...MANSION} {...standing('statue')} />
    <Picture name="3" x={120} y={-733} {...MANSION} {...standing('pool')} />
    <Space name="mansionTouchLay" x={19} y={-560} width={330} height={300} />
    <Landmark name="vehicleBut" path="town/garage" what="garage" x={-236} y={-876} text="车库" />
    <Landmark name="huiyizhongxin" path="town/forum" what="hall" x={235} y={-880} text="峰会论坛" />
    <Landmark name="nvshenBut" path="town/goddess" what="goddess" x={-175} y={-750} />
    <Landmark name="guanliBut" path="town/butler" what="butler" x={0} y={-815} />
    <Space name="fingerArr" x={19} y={-560} />
  </node>
);
