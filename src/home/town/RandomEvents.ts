import { Component } from '../../engine';
import type { EventListTemp } from '../../net/records';

/** What happens in the streets: marks above buildings and visitors. */
export class RandomEvents extends Component {
  produceBuildRandomThing(): void {}

  updateEventBtn(_events: EventListTemp): void {}

  askForEvents(): void {}

  loopIconShake(): void {}
}
