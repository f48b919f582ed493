import { Label, type Node, RichText } from '../src/engine';
import { CommonUi } from '../src/ui/CommonUi';

/** What the player sees, topmost first. */
export function* shown(from: Node | null = CommonUi.getGameRootNode()): Generator<Node> {
  if (!from?.activeInTree) return;
  for (const child of [...from.children].reverse()) yield* shown(child);
  yield from;
}

export const textOf = (node: Node) => String(node.get(Label)?.text ?? node.get(RichText)?.text ?? '');

/** All visible nodes of that name or text, topmost first; of many alike, "modelNode1 > claimBut" is in the first row. */
export function findAll(name: string): Node[] {
  const [last, ...rows] = name.split(' > ').reverse();
  const within = rows.length ? find(rows.reverse().join(' > ')) : null;
  if (within === undefined) return [];
  return [...shown(within ?? undefined)].filter(node => node.name === last || textOf(node) === last);
}

export const find = (name: string): Node | undefined => findAll(name)[0];

/** They lie over the screens while something is on its way. */
export const COVERS = ['uiloading', 'waitLoading'];
