/*
 * Plays a plot in one of two forms, which start picks by its type, so initData has to come first;
 * any other plot, or none, destroys the page at once. The dialogue runs on two counters, one for
 * the line and one for its letters: showing a line resets the letters, a repeating timer adds
 * them, and taps either finish the line or go on to the next. The ways out all destroy the node,
 * and onDestroy then stops the typing sound and calls the callback.
 */
import { reportType, storyType } from '../core/enums/home';
import { reg } from '../core/registry';
import type { Plot } from '../data/rows';
import {
  Button,
  Component,
  delay,
  forever,
  Label,
  moveBy,
  moveTo,
  Node,
  parallel,
  rotateTo,
  Sprite,
  scaleTo,
  sequence,
} from '../engine';
import { bind } from '../ui/bind';
import type { Told } from '../ui/common/setups';
import { onTap } from '../ui/common/taps';
import { ResMgr } from '../ui/ResMgr';
import { headNumber } from '../ui/widgets/heads';

declare module '../core/registry' {
  interface Screens {
    StoryLay: StoryLay;
  }
}

type Line = Plot['npc'][number];

/** The paper lies there: counted with the steps of the guides. */
const PAPER_READ = 4;
const TYPING = 0.1;
const SLIDE = 0.8;
/**
 * The indent is typed like the rest: 8 spaces at 0.1 seconds take 0.8 seconds, as long as the
 * slide, so the words begin about when the speaker has arrived.
 */
const INDENT = ' '.repeat(8);
/**
 * The picture waits at x = away, outside the page, and slides to x = here. The character comes
 * from the left, the player from the right.
 */
const CHARACTER = { text: '#eae4c9', arrow: '#ffffff', away: -1083, here: -180 };
const PLAYER = { text: '#f4a763', arrow: '#f4a763', away: 638, here: 238 };

/** Tells a story: the morning paper that opens the game, or people who talk to the player, typed letter by letter. */
export class StoryLay extends Component implements Told<'StoryLay'> {
  static readonly key = 'StoryLay';
  private story: Plot | null = null;
  private done: (() => void) | null = null;
  private index = 0;
  /** How much of the line has been typed. */
  private typed = 0;
  private isPaperRead = false;
  private readonly ui = bind(this, {
    bgSpr: Sprite,
    talkLay: Node,
    boxLay: Node,
    npcSpr: Sprite,
    selfSpr: Sprite,
    nameLab: Label,
    contentLab: Label,
    continueBut: Button,
    skipBut: Button,
    pageLay: Node,
    page1: Node,
    page2: Node,
    page3: Node,
    page4: Node,
    enterBut: Button,
  });

  initData(story: Plot, done?: () => void): void {
    // The first story stays, whatever later calls bring. The callback is replaced each time, and a
    // call without one clears it.
    this.story ??= story;
    this.done = done ?? null;
  }

  override onLoad(): void {
    const { ui } = this;
    onTap(this.node, () => this.hurry());
    onTap(ui.continueBut.node, () => this.next('continue'));
    onTap(ui.skipBut.node, () => this.close('escape'));
  }

  override start(): void {
    // Without a story the type is undefined, which ends in the last branch.
    const { type, res } = this.story ?? {};
    if (type === storyType.FIRST_GAME && Number(res) === 1) this.showPaper();
    else if (type === storyType.MISSION) this.startTalk();
    else this.node.destroy();
  }

  override onDestroy(): void {
    reg.audioMgr.stopKeyBoardVoice();
    const { done } = this;
    // Cleared before the call, so the callback cannot run twice.
    this.done = null;
    done?.();
  }

  private close(answer: string): void {
    tell(answer);
    this.node.destroy();
  }

  // The morning paper

  private showPaper(): void {
    const { ui } = this;
    for (const node of [ui.bgSpr.node, ui.talkLay, ui.boxLay, ui.skipBut.node]) node.active = false;
    ui.pageLay.active = true;
    // The button stays invisible until offerStart lets it grow.
    ui.enterBut.node.scale = 0;
    for (const [index, page] of [ui.page1, ui.page2, ui.page3].entries()) onTap(page, () => tell(`paper${index + 1}`));
    onTap(ui.page4, () => this.leavePaper('paper4'));
    onTap(ui.pageLay, () => this.leavePaper());
    onTap(ui.enterBut.node, () => this.close('startGame'));
    // The town's music begins when the paper is put away.
    reg.audioMgr.stopPlayBGM();
    reg.audioMgr.playOtherVoice('voice/PageTurn');
    // The last page flies up from y -1100 to its place in 0.5 seconds, and the button is offered
    // after the same time.
    ui.page4.run(parallel(moveTo(0.5, { x: 0, y: 0 }), scaleTo(0.5, 1)));
    this.scheduleOnce(() => this.offerStart(), 0.5);
  }

  private offerStart(): void {
    // From here on a tap on the top page or the ground closes the paper; until now it left
    // everything in place.
    this.isPaperRead = true;
    globalThis.sdk?.reportLoadAndNoviceFun(reportType.NOVICE, PAPER_READ);
    const tilt = (angle: number) => rotateTo(0.2, angle);
    const wobble = forever(sequence(tilt(-5), tilt(0), tilt(5), tilt(0), delay(0.3)));
    const { node } = this.ui.enterBut;
    node.run(scaleTo(0.5, 1));
    // The wobble waits for the 0.5 seconds of growing. One round takes 4 × 0.2 + 0.3 = 1.1
    // seconds.
    this.scheduleOnce(() => node.run(wobble), 0.5);
  }

  private leavePaper(answer?: string): void {
    if (answer) tell(answer);
    if (this.isPaperRead) this.node.destroy();
  }

  // The dialogue

  private startTalk(): void {
    const { ui, story } = this;
    ui.pageLay.active = false;
    if (story!.bgIcon) ResMgr.loadSpf(`myGui/news/${story!.bgIcon}`, ui.bgSpr);
    ui.continueBut.node.run(forever(sequence(moveBy(SLIDE, { x: 0, y: 15 }), moveBy(SLIDE, { x: 0, y: -15 }))));
    // One timer serves all lines. Between them it keeps ticking, and type() returns at once.
    this.schedule(() => this.type(), TYPING);
    this.showLine();
  }

  private get line(): Line {
    return this.story!.npc[this.index]!;
  }

  private get text(): string {
    return INDENT + this.line.content;
  }

  /**
   * Strictly greater, so the count runs one past the text. A content of 10 letters makes a text of
   * 18: the 18th tick shows the last letter, and the 19th ends the line.
   */
  private get isTyped(): boolean {
    return this.typed > this.text.length;
  }

  private showLine(): void {
    const { ui, line } = this;
    const isPlayer = !line.name;
    const look = isPlayer ? PLAYER : CHARACTER;
    const speaker = isPlayer ? ui.selfSpr : ui.npcSpr;
    this.typed = 0;
    ui.contentLab.text = '';
    ui.continueBut.node.active = false;
    // Both speakers are stopped and sent outside, since a slide still under way would bring the
    // former one back in. Whoever speaks twice in a row slides in again.
    for (const [{ node }, { away }] of [
      [ui.npcSpr, CHARACTER],
      [ui.selfSpr, PLAYER],
    ] as const) {
      node.stopActions();
      node.x = away;
    }
    // A line without an icon loads no picture, so the sprite would still show the former one if it
    // were not made transparent.
    speaker.node.opacity = line.icon ? 255 : 0;
    // The player looks like the head that he has chosen.
    const picture = isPlayer ? `news/${line.icon}_${headNumber(reg.userMgr.headUrl)}` : `story/${line.icon}`;
    if (line.icon) ResMgr.changeSpf(`myGui/${picture}`, speaker);
    speaker.node.run(moveTo(SLIDE, { x: look.here, y: speaker.node.y }));
    ui.nameLab.text = line.name || reg.userMgr.playerName;
    ui.contentLab.node.color = look.text;
    ui.continueBut.node.color = look.arrow;
  }

  /** A letter more; the tick after the last one shows the arrow. */
  private type(): void {
    if (this.isTyped) return;
    // Nothing typed yet means the first tick of a line, the one moment to start the sound.
    if (!this.typed) reg.audioMgr.playKeyBoardVoice(reg.audioMgr.SOUND_PATH_KEYBOARD);
    this.typed++;
    this.ui.contentLab.text = this.text.slice(0, this.typed);
    if (this.isTyped) this.endLine();
  }

  private endLine(): void {
    reg.audioMgr.stopKeyBoardVoice();
    this.ui.continueBut.node.active = true;
  }

  /** The first tap shows the whole line, the second one goes on. */
  private hurry(): void {
    // The tap on the whole page is hooked up for every plot, but the paper has taps of its own.
    if (this.story?.type !== storyType.MISSION) return;
    if (this.isTyped) {
      this.next('continue-bg');
      return;
    }
    tell('speedup-bg');
    // One past the length is what isTyped asks for, so the timer adds nothing more and endLine is
    // not run a second time.
    this.typed = this.text.length + 1;
    this.ui.contentLab.text = this.text;
    this.endLine();
  }

  private next(answer: string): void {
    tell(answer);
    // Past the last line the page is destroyed, which also calls the callback.
    this.index++;
    if (this.index < this.story!.npc.length) this.showLine();
    else this.node.destroy();
  }
}

/**
 * Where no sdk is set on the global object, nothing is reported.
 */
const tell = (answer: string) => globalThis.sdk?.reportAction('story', answer);
