/** What stays together on a line. */
export interface Piece {
  text: string;
  width: number;
}

/**
 * Blanks, words and single Chinese characters; both keep the marks that must not begin a line. A sign that makes an emoji
 * of what stands before it (U+FE0F) belongs to that.
 */
const PIECES =
  /(?:[\u2e80-\ufe0e\ufe10-\uffff]\ufe0f?|[^\s\u2e80-\ufe0e\ufe10-\uffff]+)[，。！？、；：）》】”’…!?,;:)]*|\s/gu;
/** With its accents, both halves of a flag, and an emoji with all its parts: by themselves they are as wide as others. */
const LETTERS = /(?:\p{Regional_Indicator}{2}|.)(?:[\p{M}\p{Emoji_Modifier}]|\u200d.)*/gsu;

export const piecesOf = (text: string): string[] => text.match(PIECES) ?? [];
export const lettersOf = (text: string): string[] => text.match(LETTERS) ?? [];

/**
 * Breaks one paragraph into lines no wider than `room`; `split` takes a word apart that is wider by itself. A single
 * character doesn't end up alone on the last line.
 */
export function breakLines<P extends Piece>(pieces: P[], room: number, split: (piece: P) => P[]): P[][] {
  const lines: P[][] = [[]];
  let width = 0;
  const put = (piece: P) => {
    const isBlank = piece.text === ' ';
    if (width + piece.width > room && width > 0 && !isBlank) {
      lines.push([]);
      width = 0;
    }
    lines.at(-1)!.push(piece);
    width += piece.width;
  };
  for (const piece of pieces) {
    if (piece.width > room && piece.text.length > 1) split(piece).forEach(put);
    else put(piece);
  }
  const [last, before = []] = [lines.at(-1)!, lines.at(-2)];
  const company = before.at(-1);
  if (company && before.length > 2 && isAlone(last) && company.text !== ' ' && company.width + width <= room)
    last.unshift(before.pop()!);
  return lines;
}

const isAlone = ([piece, ...others]: Piece[]) => !others.length && piece!.text.replace(/\p{P}/gu, '').length === 1;

/** Breaks a text of one look into lines no wider than `room`. */
export function wrap(text: string, room: number, measure: (text: string) => number): string[] {
  const piece = (part: string) => ({ text: part, width: measure(part) });
  const letters = (long: Piece) => lettersOf(long.text).map(piece);
  return text
    .split('\n')
    .flatMap(paragraph => breakLines(piecesOf(paragraph).map(piece), room, letters))
    .map(line => line.map(({ text }) => text).join(''));
}
