import { Label, type Node } from '../engine';
import { bindUnder } from './bind';

/** Writes into the labels of a screen or a row, by their names. */
export function write(root: Node, texts: Record<string, string | number>): void {
  for (const [name, text] of Object.entries(texts)) bindUnder(root, name, Label).text = text;
}
