/*
 * Sets the machine's clock and the town's time at odds and checks that the town goes on without
 * turning back or being carried off. The gap comes either from a mocked Date.now, which the
 * running clock sees as a leap, or from advance, which moves only the town. A restart then builds
 * a second server on the kept world, whose clock has only the latest time seen there to start
 * from.
 */
import { expect, test, vi } from 'vitest';
import { DAY, HOUR, MINUTE } from '../src/core/CommonTime';
import { withKeptWorld } from '../tests/keptWorld';
import { register } from './accounts';
import { establish } from './people/established';
import { formulas } from './world';

const { restart } = withKeptWorld();

test('a clock that was ahead and is put right turns no time back', async () => {
  const first = await restart();
  const { playerId } = register(first, { userName: 'demo', serverId: 2 });
  first.advance(30 * DAY);
  const { time } = first.commons.awake;
  const warnings = vi.spyOn(console, 'warn').mockReturnValue();
  // The new clock starts from the latest lastSeen, about thirty days past the machine's, so its
  // first step is negative: the leap keeps the town's time and warns.
  const second = await restart();
  expect(String(warnings.mock.calls)).toContain('clock is behind');
  warnings.mockRestore();
  expect(second.now()).toBeGreaterThanOrEqual(time);
  expect(second.now()).toBeLessThan(time + MINUTE);
  second.advance(MINUTE);
  const staff = second.population.all.flatMap(({ buildings }) => buildings.map(({ staffCount }) => staffCount));
  expect(Math.min(...staff)).toBeGreaterThan(0);
  expect(second.find(playerId)!.lastSeen).toBeLessThanOrEqual(second.now());
});

test('a town that is ahead of the clock waits for it while nobody is there', async () => {
  const machine = vi.spyOn(Date, 'now');
  const right = Date.now();
  const first = await restart();
  machine.mockReturnValue(right + 8 * HOUR * 1000);
  const ahead = first.now();
  // The first look back is a leap of minus eight hours. After it 30 seconds pass at a time against
  // a wait of nearly 28800, so nothing is added.
  for (const seconds of [0, 30, 60, 90]) {
    machine.mockReturnValue(right + seconds * 1000);
    expect(first.now()).toBe(ahead);
  }
  machine.mockRestore();
});

test('in a town that is ahead of the clock a doubling card is over when it ends there', async () => {
  const first = await restart();
  first.advance(8 * HOUR);
  const player = establish(register(first, { userName: 'demo', serverId: 1 }), '老掌柜', 14, first.now());
  // The card ends at this very second of the town. By the machine's clock it would have eight
  // hours left.
  Object.assign(player, { goldSpeedAddValue: 2000, goldSpeedAddEndTime: first.now() });
  expect(formulas(player).getNotAddBeiCardGoldSpeed()).toBe(player.goldSpeed);
});

test('a town that is years ahead of the clock still has its nights while nobody is there', async () => {
  const machine = vi.spyOn(Date, 'now');
  const warnings = vi.spyOn(console, 'warn').mockReturnValue();
  const right = Date.now();
  const first = await restart();
  machine.mockReturnValue(right + (2000 * DAY + HOUR) * 1000);
  const ahead = first.now();
  // Only the part beyond whole days is waited for: 2000 days and an hour leave 3600 seconds, used
  // up after 120 steps of 30. The other eleven hours count in full. Steps above a minute would be
  // taken for leaps.
  for (let seconds = 0; seconds <= 12 * HOUR; seconds += 30) {
    machine.mockReturnValue(right + seconds * 1000);
    first.now();
  }
  expect(first.now() - ahead).toBe(11 * HOUR);
  warnings.mockRestore();
  machine.mockRestore();
});

test('a clock that was behind and is put right takes nobody into the future', async () => {
  const machine = vi.spyOn(Date, 'now');
  const right = Date.now();
  const first = await restart();
  register(first, { userName: 'demo', serverId: 2 });
  machine.mockReturnValue(0);
  expect(first.now()).toBeLessThan(right / 1000 + MINUTE);
  const second = await restart();
  // From 0 to here is a leap, which sets the time to the machine's. Added to the town's time, it
  // would nearly double it.
  machine.mockReturnValue(right + MINUTE * 1000);
  expect(second.now()).toBe(Math.floor(right / 1000) + MINUTE);
  machine.mockRestore();
});

test('a clock beyond all that clients can be told leads nobody there, before or after it is put right', async () => {
  const machine = vi.spyOn(Date, 'now');
  const warnings = vi.spyOn(console, 'warn').mockReturnValue();
  const right = Date.now();
  machine.mockReturnValue(right);
  const first = await restart();
  register(first, { userName: 'demo', serverId: 2 });
  const time = first.now();
  machine.mockReturnValue(Date.parse('2099-01-02'));
  expect(first.now()).toBe(time);
  const second = await restart();
  expect(second.now()).toBe(time);
  machine.mockReturnValue(right + MINUTE * 1000);
  expect(second.now()).toBe(Math.floor(right / 1000) + MINUTE);
  // The way back from 2099 is a negative leap too, but the town never went there, so it is not
  // ahead.
  expect(String(warnings.mock.calls)).not.toContain('clock is behind');
  warnings.mockRestore();
  machine.mockRestore();
});

test('a town that is started further east, where midnight is over, still sends what its races have won', async () => {
  const first = await restart();
  const { playerId } = register(first, { userName: 'demo', serverId: 2 });
  // Thursday evening, the last hours to take it.
  first.advance(DAY + 11 * HOUR);
  const warnings = vi.spyOn(console, 'warn').mockReturnValue();
  vi.stubEnv('TZ', 'Pacific/Auckland');
  const second = await restart();
  // The first tick since the restart. It reckons from the last one less the hours leapt eastward,
  // twelve from UTC to UTC+12, so a midnight among them still counts.
  second.advance(1);
  vi.unstubAllEnvs();
  warnings.mockRestore();
  expect(second.find(playerId)!.letters.map(({ title }) => title)).toContain('赚速大赛奖励');
});
