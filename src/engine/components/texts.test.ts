import { expect, test } from 'vitest';
import { Label, Node, RichText } from '../index';
import { parseMarkup } from '../text/markup';

/** Each piece with its colour, and the outline's colour behind a bar. */
const colors = (text: string) =>
  parseMarkup(text).map(span => `${span.text}:${span.color ?? ''}${span.outline ? `|${span.outline.color} ${span.outline.width}` : ''}`);

test.each([
  ['crossed', '<outline color=#372605 width=2><color=#50FF04>1/1</outline></color>x', ['1/1:#50FF04|#372605 2', 'x:']],
  ['any name closes', '<color=#111111>a<color=#222222>b</c>c</u>d', ['a:#111111', 'b:#222222', 'c:#111111', 'd:']],
  ['never closed', 'a<color= #158209>b<br/>c', ['a:', 'b:#158209', '\n:#158209', 'c:#158209']],
  ['too many closers', 'a</color></color>b<color=#111111>c', ['a:', 'b:', 'c:#111111']],
  ['no blank before the width', '<outline color=#583016width=0><color=#583016>a</c></outline>', ['a:#583016|#583016 0']],
  ['names of players', '&lt;color=#111111&gt;A&amp;B<img src=\'\'/>!', ['<color=#111111>A&B:', '!:']],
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
