import { color } from '../kit/look';

/** What reads well on paper in place of the colours that texts bring along for dark ground. */
const INKS: Record<string, string> = {
  '#ffffff': color.text.onLight,
  '#fff600': color.quality[4].deep,
  '#ffc62d': color.quality[4].deep,
  '#ffac00': color.quality[4].deep,
  '#ff9c00': color.quality[4].deep,
  '#50ff04': color.good.onLight,
  '#00ff00': color.good.onLight,
  '#1dd7ff': color.link.onLight,
  '#0fffff': color.link.onLight,
  '#55d8ec': color.link.onLight,
  '#df30ff': color.quality[3].deep,
};

/** A rich text for light ground: readable, and without the outlines that only a dark one needs. */
export const onPaper = (text: string): string =>
  text
    .replace(/<outline[^>]*>|<\/outline>/gi, '')
    .replace(/#[0-9a-f]{6}/gi, colour => INKS[colour.toLowerCase()] ?? colour);
