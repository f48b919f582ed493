import { reg } from '../../core/registry';
import { Component, moveBy, Node, Sprite, sequence, type Vec2 } from '../../engine';
import type { EventListTemp } from '../../net/records';
import { num } from '../../player/values';
import { bindUnder } from '../../ui/bind';
import { onTap } from '../../ui/common/taps';
import { ResMgr } from '../../ui/ResMgr';
import { EventRequests, isInShop, visitorSteps } from './EventRequests';
import { getBuildPageIndex } from './plots';

const FIRST_TALENT = 500001;
/** Faces that visitors may have. */
const FACES = 10;

/** What happens in the streets: marks above buildings, and visitors with theirs. */
export class RandomEvents extends Component {
  private readonly requests = new EventRequests();
  /** Where the shown marks stand while they are not being shaken. */
  private readonly places = new Map<Node, Vec2>();
  /** Each stays who he is while others come and go. Next time it is somebody else. */
  private visitors: Record<number, { face: number; randomNumber: number }> = {};
  private hasBegun = false;
  /** Holds the marks on the second page of the map. */
  further: Node | null = null;

  override onLoad(): void {
    this.produceBuildRandomThing();
  }

  /** Begins anew with what the server knows. */
  produceBuildRandomThing(): void {
    this.clear();
    this.hasBegun = isLively();
    if (this.hasBegun) reg.net.sendPbMsg(reg.pb.M_ID_RANDOM_ALL_EVENTS, {});
  }

  updateEventBtn(events: EventListTemp): void {
    this.requests.take(events);
    this.clear();
    const { visitors } = this;
    this.visitors = Object.fromEntries(events.eventList.map(eventId => [eventId, visitors[eventId] ?? newVisitor()]));
    for (const eventId of events.eventList) this.showEvent(eventId);
  }

  /** The first ones come with the shop that was still missing. */
  askForEvents(): void {
    if (!this.hasBegun && isLively()) this.produceBuildRandomThing();
    this.requests.askForEvents();
  }

  loopIconShake(): void {
    this.calm();
    for (const mark of this.places.keys()) mark.run(SHAKE);
  }

  private calm(): void {
    for (const [mark, place] of this.places) {
      mark.stopActions();
      Object.assign(mark, place);
    }
  }

  private clear(): void {
    this.calm();
    this.places.clear();
    for (const list of [this.node, this.further]) for (const spot of list?.children ?? []) spot.active = false;
  }

  private showEvent(eventId: number): void {
    const { attachId = 0 } = reg.db.RandomEvent[eventId] ?? {};
    const inShop = isInShop(eventId);
    const list = getBuildPageIndex(attachId) === 1 ? this.node : this.further;
    const spot = list?.child(inShop ? `Mark_${attachId}` : `${attachId}`);
    if (!spot) return;
    spot.active = true;
    const mark = inShop ? spot : bindUnder(spot, 'Mark', Node);
    this.places.set(mark, { x: mark.x, y: mark.y });
    const { face, randomNumber } = this.visitors[eventId]!;
    if (!inShop) ResMgr.loadSpf(`myGui/home/p${face}`, bindUnder(spot, 'personSpr', Sprite));
    onTap(spot, () => reg.commonUi.createRandomEventLay({ eventId, randomNumber }));
  }
}

const newVisitor = () => ({
  face: reg.tool.getRandom(FACES),
  randomNumber: FIRST_TALENT + reg.tool.getRandom(Object.keys(reg.db.TalentDB).length),
});

/** Nothing happens in a town of a few shops. */
function isLively(): boolean {
  const shops = reg.userMgr.buildCountKeyed;
  const [needed] = visitorSteps();
  return shops >= num(reg.db.BUILD_UNLOCK_CONDITON) || shops >= needed;
}

const up = (seconds: number, height: number) => moveBy(seconds, { x: 0, y: height });
const SHAKE = sequence(up(0.025, -8), up(0.05, 16), up(0.05, -16), up(0.05, 16), up(0.05, -16), up(0.025, 8));
