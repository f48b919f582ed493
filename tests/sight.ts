import { Label, type Node, RichText } from '../src/engine';
import { CommonUi } from '../src/ui/CommonUi';

/** What the player sees, topmost first. */
export function* shown(from: Node | null = CommonUi.getGameRootNode()): Generator<Node> {
  if (!from?.activeInTree) return;
  for (const child of [...from.children].reverse()) yield* shown(child);
  yield from;
}

export const textOf = (node: Node) => String(node.get(Label)?.text ?? node.get(RichText)?.text ?? '');

/** The topmost visible node of that name or text; of many alike, "modelNode1 > claimBut" is the one in the first row. */
export const find = (name: string): Node | undefined =>
  name.split(' > ').reduce<Node | undefined>((within, part, index) => {
    if (index && !within) return undefined;
    for (const node of shown(within)) if (node.name === part || textOf(node) === part) return node;
    return undefined;
  }, undefined);
