/*
 * Checks the way of a text from tags to placed lines: parseMarkup cuts it into pieces, Label fits
 * and breaks a text of one style, and RichText places pieces of several. The widths follow the
 * measure in host.ts: a character above code 255 is one font size wide, others half of it.
 */
import { expect, test } from 'vitest';
import { Label, Node, RichText } from '../index';
import { parseMarkup } from '../text/markup';

/** Each piece with its colour, and the outline's colour behind a bar. */
const colors = (text: string) =>
  parseMarkup(text).map(
    span => `${span.text}:${span.color ?? ''}${span.outline ? `|${span.outline.color} ${span.outline.width}` : ''}`,
  );

// A closing tag ends the innermost open one whatever its name. Entities become characters only
// after the tags are read, so an escaped tag stays text. An unknown opening tag stays text too,
// but its closer vanishes and still begins a new piece.
test.each([
  ['crossed', '<outline color=#372605 width=2><color=#50FF04>1/1</outline></color>x', ['1/1:#50FF04|#372605 2', 'x:']],
  ['any name closes', '<color=#111111>a<color=#222222>b</c>c</u>d', ['a:#111111', 'b:#222222', 'c:#111111', 'd:']],
  ['never closed', 'a<color= #158209>b<br/>c', ['a:', 'b:#158209', '\n:#158209', 'c:#158209']],
  ['too many closers', 'a</color></color>b<color=#111111>c', ['a:', 'b:', 'c:#111111']],
  [
    'no blank before the width',
    '<outline color=#583016width=0><color=#583016>a</c></outline>',
    ['a:#583016|#583016 0'],
  ],
  ['names of players', "&lt;color=#111111&gt;A&amp;B<img src=''/>!", ['<color=#111111>A&B:', '!:']],
  ['unknown tags', '1 < 2 <b>c</b> >', ['1 < 2 <b>c:', ' >:']],
])('reads tags: %s', (_name, text, spans) => expect(colors(text)).toEqual(spans));

function label(settings: Partial<Label>, width = 0, height = 0): Label {
  const node = new Node();
  node.width = width;
  node.height = height;
  return Object.assign(node.addComponent(Label), { fontSize: 20, lineHeight: 30, ...settings });
}

test('a label is as wide as its text in the same call', () => {
  const grown = label({ text: '金币 12' });
  expect([grown.node.width, grown.node.height]).toEqual([70, 30]);
  grown.text = 7;
  expect(grown.node.width).toBe(10);
});

// Shrinking scales the line height along: two lines of 30 are too high for 45, but at size 15 each
// takes 22.5. A blank at the end of a line does not count, so "ab cd " fits into 50.
test.each<[string, Partial<Label>, [number, number], string[], number]>([
  ['shrinks to its width', { text: 'abcdefgh', overflow: 'shrink' }, [40, 0], ['abcdefgh'], 10],
  ['stays as large as it is', { text: 'ab', overflow: 'shrink' }, [400, 0], ['ab'], 20],
  ['shrinks and breaks', { text: '金币金币', overflow: 'shrink', wrap: true }, [40, 45], ['金币', '金币'], 15],
  ['cuts off', { text: 'abcdefgh', overflow: 'clamp' }, [40, 30], ['abcd'], 20],
  ['breaks between words', { text: 'ab cd efghij', overflow: 'height' }, [50, 0], ['ab cd ', 'efgh', 'ij'], 20],
  ['leaves no character alone', { text: '金币金币！', overflow: 'height' }, [60, 0], ['金币', '金币！'], 20],
  ['nor with a Latin mark', { text: '金币金币!', overflow: 'height' }, [60, 0], ['金币', '金币!'], 20],
  ['begins no line with a comma', { text: '金币，金币', overflow: 'height' }, [40, 0], ['金', '币，', '金币'], 20],
  ['nor after a number', { text: '金12、金币', overflow: 'height' }, [50, 0], ['金', '12、', '金币'], 20],
  ['tears no emoji apart', { text: '金❤️🇨🇳👍🏻', overflow: 'height' }, [40, 0], ['金', '❤️', '🇨🇳', '👍🏻'], 20],
])('a label %s', (_name, settings, size, lines, fontSize) => {
  const { drawn } = label(settings, ...size);
  expect([drawn.lines, drawn.fontSize]).toEqual([lines, fontSize]);
});

test('a rich text places its pieces', () => {
  const node = new Node();
  node.color = '#111111';
  const rich = Object.assign(node.addComponent(RichText), { fontSize: 20, lineHeight: 30, align: 'center' });
  rich.text = '金币<color=#222222>12</color><br/><size=40>金';
  expect([node.width, node.height]).toEqual([60, 80]);
  // The second line is 40 wide below one of 60, so it begins at (60 - 40) / 2 = 10. y is the
  // middle of a line counted down from the top: 30 + 50 / 2 = 55.
  expect(rich.runs.map(({ text, x, y, color }) => [text, x, y, color])).toEqual([
    ['金币', 0, 15, '#111111'],
    ['12', 40, 15, '#222222'],
    ['金', 10, 55, '#111111'],
  ]);
  // Now the digits need a line of their own: 30 + 30 + 50 = 110.
  rich.maxWidth = 40;
  expect([node.width, node.height]).toEqual([40, 110]);
});
