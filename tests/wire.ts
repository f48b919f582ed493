import { reg } from '../src/core/registry';

/** A socket without a network: frames go in by hand. */
class Wire {
  static readonly OPEN = 1;
  readonly readyState = Wire.OPEN;
  onopen?: (event: object) => void;
  onmessage?: (event: { data: ArrayBuffer }) => void;
  send(): void {}
  close(): void {}

  constructor() {
    current = this;
  }
}

let current: Wire;

/** Connects the client to nothing and gives what hands it a frame, as the browser does. */
export function connectWire(): (frame: ArrayBuffer) => void {
  Object.assign(globalThis, { WebSocket: Wire });
  reg.net.connect();
  current.onopen?.({});
  return data => current.onmessage?.({ data });
}
