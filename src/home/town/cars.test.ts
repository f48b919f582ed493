/*
 * Follows the car on road 5 through one trip and into the next.
 */
import { expect, test } from 'vitest';
import { CommonTime } from '../../core/CommonTime';
import { reg } from '../../core/registry';
import { engine } from '../../engine';
import { at, openTown } from '../testing';

test('a car sets off after a while, crosses the town and comes back from the start', async () => {
  const home = await openTown();
  const car = at(home, 'bgList/car5');
  const drive = (seconds: number) => {
    for (let frame = 0; frame < seconds * 10; frame++) engine.step(0.1);
    return Math.round(car.x);
  };
  // Nine seconds outlast the longest wait of eight, whatever was drawn.
  const wait = () => CommonTime.setServerTime(reg.time.getServerTime() + 9);
  expect(drive(2)).toBe(0);
  wait();
  const [start, later] = [drive(0.1), drive(2)];
  expect(start).toBeGreaterThan(400);
  // 100 a second along a road that climbs by half.
  expect(start - later).toBe(179);
  // The road is about 902 long, a trip of nine seconds; after 10.1 the car rests at its end.
  expect(drive(8)).toBe(-393);
  wait();
  expect(drive(0.1)).toBe(start);
});
