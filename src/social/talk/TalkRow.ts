import { noticeType } from '../../core/enums/home';
import { reg } from '../../core/registry';
import { Button, Component, Node, RichText, type Size } from '../../engine';
import type { smSyncWorldTalk, talkTemp } from '../../net/records';
import { bind, bindUnder } from '../../ui/bind';
import { onTap } from '../../ui/common/taps';
import { showPlayerTalkUiInfo } from '../../ui/features/talk';

/** A line or a notice of any chat. Texts are stored escaped. */
export type Line = Partial<Omit<smSyncWorldTalk, 'type'>> & Partial<Pick<talkTemp, 'type' | 'receiveId' | 'tableId'>>;

const { WORLD_TALK, UNION_TALK } = noticeType;
const PARTY = 200;

export const ROW_WIDTH = 610;
/** What stands above a bubble, with its own edges; and the least that a row takes, for the head. */
const [AROUND_BUBBLE, HEAD] = [78, 136];
const GAP = 8;

/** How texts are set in each layout; longer ones break into lines. */
const SPEECH = { fontSize: 26, maxWidth: 416 };
export const NOTICE = { fontSize: 23, maxWidth: 506, around: 34, least: 72 };
export const PARTY_NOTICE = { fontSize: 24, maxWidth: 290, around: 34, least: 104 };

type Look = 'left' | 'right' | 'notice' | 'party';

function lookOf({ type, sendId, receiveId }: Line): Look {
  // Among friends a line that is no talk is an invitation.
  if (receiveId && type) return 'party';
  if (!type || type === WORLD_TALK || type === UNION_TALK) return sendId === reg.userMgr.playerId ? 'right' : 'left';
  return type > PARTY ? 'party' : 'notice';
}

const ruler = new Node('ruler').addComponent(RichText);

function measure(text: string, fontSize: number, maxWidth: number): Size {
  Object.assign(ruler, { text, fontSize, lineHeight: fontSize + 12, maxWidth });
  ruler.onMeasure();
  return { width: ruler.node.width, height: ruler.node.height };
}

const heights = new WeakMap<Line, number>();

/** As high as its text. */
export function sizeOfRow(line: Line): Size {
  const height = heights.get(line) ?? heightOf(line);
  heights.set(line, height);
  return { width: ROW_WIDTH, height: height + GAP };
}

function heightOf(line: Line): number {
  const text = line.content ?? '';
  const look = lookOf(line);
  if (look === 'left' || look === 'right') {
    return Math.max(HEAD, AROUND_BUBBLE + measure(text, SPEECH.fontSize, SPEECH.maxWidth).height);
  }
  const { fontSize, maxWidth, around, least } = look === 'party' ? PARTY_NOTICE : NOTICE;
  return Math.max(least, around + measure(text, fontSize, maxWidth).height);
}

/** One of four layouts: what another says, what the player says, a notice, and the way to a banquet. */
export class TalkRow extends Component {
  private readonly ui = bind(this, {
    chatLeftLay: Node,
    chatRightLay: Node,
    noticeLay: Node,
    partyLay: Node,
    partyBut: Button,
  });

  /** A copy would take the size of the bubble that it was copied from for one that somebody wants. */
  override onLoad(): void {
    for (const layout of [this.ui.chatLeftLay, this.ui.chatRightLay]) {
      bindUnder(layout, 'duihuaRiT', Node).parent!.width = 0;
    }
  }

  show(line: Line): void {
    const { chatLeftLay, chatRightLay, noticeLay, partyLay, partyBut } = this.ui;
    const layouts: Record<Look, Node> = { left: chatLeftLay, right: chatRightLay, notice: noticeLay, party: partyLay };
    const look = lookOf(line);
    const shown = layouts[look];
    for (const layout of Object.values(layouts)) layout.active = layout === shown;
    if (look === 'left' || look === 'right') {
      const { content = '' } = line;
      const isLong = measure(content ?? '', SPEECH.fontSize, 0).width > SPEECH.maxWidth;
      bindUnder(shown, 'duihuaRiT', RichText).maxWidth = isLong ? SPEECH.maxWidth : 0;
      showPlayerTalkUiInfo(shown, { ...line, type: line.type ?? WORLD_TALK });
      return;
    }
    bindUnder(shown, 'descRit', RichText).text = line.content ?? '';
    shown.height = heightOf(line);
    shown.y = -shown.height / 2;
    const table = line.tableId ?? line.sendId ?? 0;
    onTap(partyBut.node, () => reg.commonUi.enterPartyMainLay(table));
  }
}
