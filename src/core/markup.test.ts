/*
 * Round trip of one text, whose ready-made entity survives because unescaping makes a single pass.
 */
import { expect, test } from 'vitest';
import { escape2Html, html2Escape } from './markup';

test('escaped texts come back as they were written', () => {
  const text = `<b>"Tom" & 'Jerry' &lt;</b>`;
  expect(escape2Html(html2Escape(text))).toBe(text);
});
