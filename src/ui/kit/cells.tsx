import type { Children } from '../../engine/jsx/jsx-runtime';
import { color, type Place, type Quality, size } from './look';
import { Plate, RedPoint } from './marks';
import { Picture, Piece } from './pictures';
import { Label } from './text';

/** An item with its count. 108 in grids, 84 in rows, 130 as a prize. */
export function GoodsCell({ quality = 0, side = size.cell, path, count = '', children, ...place }: GoodsProps) {
  const edge = side / 2;
  return (
    <Piece look={`cell-${quality}`} width={side} height={side} {...place}>
      <Picture name="iconSpr" path={path} size={side * 0.7} y={3} />
      <Label
        name="numLab"
        text={count}
        style="badge"
        size={side > 90 ? 24 : 20}
        align="right"
        x={edge - 10}
        y={20 - edge}
        width={side - 16}
      />
      {children}
    </Piece>
  );
}
interface GoodsProps extends Place {
  quality?: Quality;
  side?: number;
  path?: string;
  count?: string;
  children?: Children;
}

/** A talent: level at the upper left, stars above the name. */
export function TalentCard({
  quality = 1,
  width = 168,
  height = 242,
  path,
  level = '',
  text = '',
  children,
  ...place
}: TalentProps) {
  const [right, top] = [width / 2, height / 2];
  return (
    <Piece look={`card-${quality}`} width={width} height={height} {...place}>
      <Picture
        name="bodySpr"
        path={path}
        width={width - 20}
        height={(width - 20) * 1.135}
        y={top - 12 - (width - 20) * 0.5675}
      />
      <Label
        name="levelLab"
        text={level}
        style="badge"
        align="left"
        x={12 - right}
        y={top - 22}
        outline={color.quality[quality].deep}
      />
      <node name="stars" y={52 - top} width={width - 24} height={30} />
      <Plate quality={quality} lab="nameLab" text={text} width={width - 18} height={42} y={30 - top} />
      <RedPoint x={right - 8} y={top - 8} />
      {children}
    </Piece>
  );
}
interface TalentProps extends Place {
  quality?: Quality;
  path?: string;
  level?: string;
  text?: string;
  children?: Children;
}

/** A player's picture in its frame. */
export const Head = ({ name = 'headSpr', side = 84, path, ...place }: Place & { side?: number; path?: string }) => (
  <node {...place} width={side} height={side}>
    <Picture path="ui/head" size={side} />
    <Picture name={name} path={path} size={side * 0.84} />
  </node>
);
