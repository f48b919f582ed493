import { Label, type Node, ProgressBar } from '../../src/engine';

const TEXTS: Record<string, string> = {
  'gold/lab': '128.5万',
  'diamond/lab': '860',
  'green/barLab': '35/50',
  'gold/barLab': '45%',
};

export default (kit: Node): void => {
  const all: Node[] = [kit];
  for (const node of all) all.push(...node.children);
  for (const node of all) {
    const text = TEXTS[`${node.parent?.name}/${node.name}`];
    const label = node.get(Label);
    if (text && label) label.text = text;
    if (node.name === 'timeLab' && label) label.text = '02:15:36';
    if (node.name === 'countLab' && label) label.text = 5;
    if (node.name === 'redSpr') node.active = true;
    const bar = node.get(ProgressBar);
    if (bar) bar.progress = 0.7;
  }
};
