/*
 * Flattens the visible part of a node tree into a map from path to text and state, so that two
 * moments of a screen can be compared. A hidden node takes its whole subtree out of the map.
 */
import { Button, type Node, Sprite } from '../../src/engine';
import { textOf } from '../../tests/sight';

/** What can be seen, by where it stands. A row of a list stands for itself, since its place may change. */
export type Look = Map<string, string>;

const ROW = /^modelNode\d+$/;
const TIMES = /\d+(:\d\d)+|\d+(天|小时|分钟?|秒)前?|刚刚/g;

export function look(screen: Node): Look {
  const seen: Look = new Map();
  visit(screen, '', (path, what) => seen.set(path, what));
  return seen;
}

function visit(node: Node, path: string, see: (path: string, what: string) => void): void {
  if (!node.activeInTree || !node.opacity) return;
  if (ROW.test(node.name)) {
    const parts: string[] = [];
    for (const child of node.children) visit(child, '', (_, what) => parts.push(what));
    // The row's own name is cut off and its times are dropped: /list/modelNode3 with "Ann" and
    // "5分钟前" becomes "/list [Ann ]". Rows that read alike share one entry.
    see(`${path.slice(0, path.lastIndexOf('/'))} [${parts.filter(Boolean).join(' ').replace(TIMES, '')}]`, 'there');
    return;
  }
  see(path, stateOf(node));
  for (const [index, child] of node.children.entries()) visit(child, `${path}/${child.name || index}`, see);
}

/**
 * A node without a button is never "off".
 */
function stateOf(node: Node): string {
  const marks = [node.get(Sprite)?.grey && 'grey', node.get(Button)?.interactable === false && 'off'];
  return [textOf(node), ...marks].filter(Boolean).join(' ');
}

/** Where two looks differ. */
export const changes = (one: Look, other: Look): string[] =>
  [...new Set([...one.keys(), ...other.keys()])].filter(path => one.get(path) !== other.get(path));
