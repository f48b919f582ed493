import { MINUTE } from '../../core/CommonTime';
import { reg } from '../../core/registry';
import { Button, EditBox, ScrollView } from '../../engine';
import { sum } from '../../player/values';
import { bind, bindUnder } from '../../ui/bind';
import { checkText } from '../../ui/checkText';
import { ShownPanel } from '../../ui/common/keys';
import { onTap } from '../../ui/common/taps';
import { ScrollViewEx } from '../../ui/ScrollViewEx';
import { fillList } from '../../ui/widgets/fillList';
import { type Audience, say } from './saying';
import { type Line, sizeOfRow, TalkRow } from './TalkRow';

const topOf = (line: Line, lines: readonly Line[]) =>
  sum(lines.slice(0, lines.indexOf(line)).map(above => sizeOfRow(above).height));

/** Lines of a chat with a field for one's own. Whoever reads the newest one goes on reading the newest. */
export abstract class TalkPanel extends ShownPanel {
  /** Shown when there is nothing to send. */
  protected readonly emptyTip: string = '请输入内容！';
  /** The next rebuild shows the newest line, wherever the reader is. */
  private isOpening = false;
  /** Some lines make room for new ones, and what the reader has before him must stay there. */
  private shown: readonly Line[] = [];
  /** Lines that were not taken while the next one was being typed. They stand in the field once that is sent. */
  private readonly refused: Record<Audience, string> = {};
  protected readonly field = bind(this, { list: ScrollViewEx, edb: EditBox, laBut: Button });

  protected abstract get audience(): Audience;
  protected abstract get lines(): readonly Line[];

  override onLoad(): void {
    const { list, edb, laBut } = this.field;
    onTap(laBut.node, () => this.send());
    edb.node.on('entered', () => {
      this.send();
      edb.typeOn();
    });
    fillList(list, { row: TalkRow, records: () => this.lines, fill: (row, line) => row.show(line) });
    list.registerHandler((_, index) => sizeOfRow(this.lines[index]!), 'cellSize');
  }

  override onEnable(): void {
    super.onEnable();
    this.open();
  }

  override onDisable(): void {
    super.onDisable();
    this.keepDraft();
  }

  /** Once a second. How long ago each line was said is told in minutes. */
  loopUpdate(): void {
    if (reg.time.getServerTime() % MINUTE === 0) this.updateUiInfo();
  }

  /** The player state calls it after every line. */
  updateUiInfo(): void {
    const { list } = this.field;
    const scroll = bindUnder(list.node, 'scroll', ScrollView);
    const end = scroll.getMaxScrollOffset().height;
    const before = Math.min(end, scroll.getScrollOffset().y);
    // Without a new line, whoever looks a little further up stays there.
    const isNew = this.lines.at(-1) !== this.shown.at(-1);
    const isFollowing = end - before <= (isNew ? list.node.height : 0);
    list.reloadData(() => {
      const { y } = scroll.getScrollOffset();
      const shift = this.shiftAt(y);
      this.shown = [...this.lines];
      // His finger may have set out since.
      if (this.isOpening || (isFollowing && y >= before)) scroll.scrollToBottom();
      else if (shift) list.scrollTo(y + shift);
      this.isOpening = false;
    });
  }

  /** How far what the reader has before him there has moved. */
  private shiftAt(y: number): number {
    const { lines, shown } = this;
    const first = shown.find(line => lines.includes(line) && topOf(line, shown) >= y);
    return first ? topOf(first, lines) - topOf(first, shown) : 0;
  }

  protected open(): void {
    this.field.edb.text = reg.userMgr.drafts[this.audience] ?? '';
    this.isOpening = true;
    this.updateUiInfo();
  }

  /** What was typed waits for the next time. */
  protected keepDraft(): void {
    reg.userMgr.drafts[this.audience] = this.field.edb.text;
  }

  /** Whether a line may not go out, which the player has been told. */
  protected isHeldBack(_text: string): boolean {
    return false;
  }

  private send(): void {
    const { text } = this.field.edb;
    if (reg.userMgr.isBiddenSpeak()) return;
    if (!text.trim()) reg.commonUi.createShowTipInfo(this.emptyTip);
    else if (!this.isHeldBack(text)) this.say(text);
  }

  /** The field is empty at once, and has the text again when it was not taken; but never over what is typed since. */
  private say(text: string): void {
    const { audience, refused } = this;
    const { drafts } = reg.userMgr;
    const isShown = () => this.running && this.audience === audience;
    const write = (draft: string) => {
      drafts[audience] = draft;
      if (isShown()) this.field.edb.write(draft);
    };
    write(refused[audience] ?? '');
    delete refused[audience];
    const done = () => {
      if (!this.running) return;
      // He wants to see it, wherever he was reading.
      this.isOpening ||= isShown();
      this.updateUiInfo();
    };
    const giveBack = () => {
      if (isShown() ? this.field.edb.text : drafts[audience]) refused[audience] = text;
      else write(text);
    };
    // Some channels take their time to read it, and keys go on typing meanwhile.
    checkText(text, () => say(audience, text, done, giveBack), undefined, giveBack);
  }
}
