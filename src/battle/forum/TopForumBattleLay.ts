import { Component, call, delay, engine, moveBy, moveTo, Node, sequence } from '../../engine';
import { bind } from '../../ui/bind';
import type { Told } from '../../ui/common/setups';
import type { TalkLine } from '../../ui/openers/forum';
import { write } from '../../ui/write';
import { showFace } from './faces';

declare module '../../core/registry' {
  interface Screens {
    topForumBattleLay: TopForumBattleLay;
  }
}

/** From how far aside somebody steps in, how far a line moves up for the next one, and where it is gone. */
const [ASIDE, RISE, CEILING] = [700, 200, 300];

/** Two people argue about a seat, line by line. */
export class TopForumBattleLay extends Component implements Told<'TopForumBattleLay'> {
  static readonly key = 'topForumBattleLay';
  private script: TalkLine[] = [];
  private done: (() => void) | null = null;
  private readonly said: Node[] = [];
  private readonly ui = bind(this, { talk: Node, selfNode: Node, otherNode: Node });

  setAnimData(script: TalkLine[]): void {
    this.script = [...script];
  }

  setBattleCompleteCallback(done: () => void): void {
    this.done = done;
  }

  override onLoad(): void {
    // Nobody reaches through to the seats.
    this.node.on('touchend', () => {});
  }

  override start(): void {
    this.sayNext();
  }

  override onDestroy(): void {
    this.done?.();
  }

  private sayNext(): void {
    const line = this.script.shift();
    const from =
      line && { 1: { model: this.ui.selfNode, x: ASIDE }, 2: { model: this.ui.otherNode, x: -ASIDE } }[line.type];
    if (!from) {
      this.node.destroy();
      return;
    }
    for (const bubble of this.said.filter(({ active }) => active)) {
      const hide = () => {
        bubble.active = bubble.y <= CEILING;
      };
      bubble.run(sequence(moveBy(0.3, { x: 0, y: RISE }), call(hide)));
    }
    const bubble = engine.instantiate(from.model);
    bubble.active = true;
    Object.assign(bubble, { x: from.x, y: 0 });
    showFace(bubble, line.type === 1, line.fig);
    write(bubble, { talkLab: line.words, nameLab: line.name });
    this.ui.talk.add(bubble);
    this.said.push(bubble);
    const next = call(() => this.sayNext());
    bubble.run(sequence(moveTo(0.5, { x: 0, y: 0 }), delay(0.8), next));
  }
}
