import { Label, Node, ProgressBar } from '../../src/engine';
import { bindUnder } from '../../src/ui/bind';

/** Names from the root down, each anywhere under the one before: "gold/lab". */
const nodeAt = (root: Node, path: string) => path.split('/').reduce((node, name) => bindUnder(node, name, Node), root);

/** Writes texts, shows what is hidden (`true`) and fills bars (0 to 1), as a screen would. */
export function fill(root: Node, values: Record<string, string | number | true>): void {
  for (const [path, value] of Object.entries(values)) {
    const node = nodeAt(root, path);
    const bar = node.get(ProgressBar);
    const label = node.get(Label);
    if (bar) bar.progress = Number(value);
    else if (value === true) node.active = true;
    else if (label) label.text = value;
  }
}
