/** Pieces of the kit inside larger drawings. */
import { type Lettering, words } from './lettering';
import { type Picture, picture } from './picture';
import { type Area, inset } from './svg';

const inside = (svg: string) => svg.slice(svg.indexOf('>') + 1, svg.lastIndexOf('</svg>'));

/** A finished picture as a part of another one. Its paints come along. */
export const pictureIn = ({ svg, width, height }: Picture, area: Area) =>
  inset(area, /viewBox="([^"]+)"/.exec(svg)?.[1] ?? `0 0 ${width} ${height}`, inside(svg));

/** A kit piece in another size: its nine parts, of which only the middle ones stretch. */
export function stretched({ svg, width, height, slices = [0, 0, 0, 0] }: Picture, to: Area): string {
  const [left, top, right, bottom] = slices;
  const [x, y, w, h] = to;
  const columns: Span[] = spans(width, left, right, w);
  const rows: Span[] = spans(height, top, bottom, h);
  const body = inside(svg);
  return rows
    .flatMap(row =>
      columns.map(
        column =>
          `<svg x="${x + column.to}" y="${y + row.to}" width="${column.toSize}" height="${row.toSize}" viewBox="${column.from} ${row.from} ${column.size} ${row.size}" preserveAspectRatio="none">${body}</svg>`,
      ),
    )
    .join('');
}

interface Span {
  from: number;
  size: number;
  to: number;
  toSize: number;
}

function spans(size: number, before: number, after: number, toSize: number): Span[] {
  return [
    { from: 0, size: before, to: 0, toSize: before },
    { from: before, size: size - before - after, to: before, toSize: toSize - before - after },
    { from: size - after, size: after, to: toSize - after, toSize: after },
  ].filter(span => span.size > 0 && span.toSize > 0);
}

/** A rounded plate with a word. */
export function label(
  text: string,
  ground: Picture,
  width: number,
  height: number,
  size: number,
  look: Lettering,
): Picture {
  const area: Area = [0, 0, width, height];
  return picture(stretched(ground, area) + words(text, width / 2, height * 0.47, size, look), area);
}
