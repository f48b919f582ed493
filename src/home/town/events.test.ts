/*
 * Checks when the server is asked for new events, how marks and visitors appear, and that the
 * spots for visitors keep clear of other things. Each test starts from a freshly opened town,
 * hands it an event list as the server would, and then looks at the messages sent or at the nodes
 * shown.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { CommonTime } from '../../core/CommonTime';
import { reg } from '../../core/registry';
import type { Node } from '../../engine';
import type { EventListTemp } from '../../net/records';
import type { MainUiControl } from '../MainUiControl';
import { at, openTown, seen } from '../testing';
import { SPOTS } from './plots';

let home: MainUiControl;
let now: number;

beforeEach(async () => {
  home = await openTown();
  now = reg.time.getServerTime();
  reg.userMgr.buildCountKeyed = 7;
  // Fixed limits, so that the expected results don't hang on the tables. They are strings because
  // the code parses them itself.
  Object.assign(reg.db, {
    BUILD_UNLOCK_CONDITON: '3',
    BUILD_EVENT_COUNT_LIMIT: '3',
    PERSON_UNLOCK_CONDITON: '3,2',
    PERSON_EVENT_COUNT_LIMIT: '6',
  });
});

/** Nothing is due unless the test says so. */
const events = (fields: Partial<EventListTemp>): EventListTemp => ({
  eventList: [],
  nextAddBuildEventTs: 0,
  curDayRemainAddBuildCnt: 0,
  nextAddPersonEventTs: 0,
  curDayRemainAddPersonCnt: 0,
  ...fields,
});
/**
 * The same numbers stand in the type of a request and in the rows of RandomEvent.
 */
const [SHOPS, VISITORS] = [1, 2];
/**
 * Asking may also fetch the whole list when events have not begun yet; that message has another id
 * and is not counted.
 */
const asked = () => seen.sent.filter(({ id }) => id === reg.pb.M_ID_RANDOM_ADD_EVENTS);
const askedFor = () => asked().map(({ body }) => (body as { type: number }).type);
const ask = () => home.topics.buildEventList.askForEvents();

// The fields are functions of the time because this table is built before beforeEach has set it. A
// time equal to now is due, one second later is not. For shops a time of 0 means that none is set,
// while a visitor is asked for even so. With seven shops there is room for a fourth visitor but
// not for a fifth.
test.each<[string, number, (now: number) => Partial<EventListTemp>, number[]]>([
  ['its time has come', 7, t => ({ nextAddBuildEventTs: t, curDayRemainAddBuildCnt: 1 }), [SHOPS]],
  ['its time is still to come', 7, t => ({ nextAddBuildEventTs: t + 1, curDayRemainAddBuildCnt: 1 }), []],
  ['no time is set', 7, () => ({ curDayRemainAddBuildCnt: 1 }), []],
  ['none are left today', 7, t => ({ nextAddBuildEventTs: t }), []],
  ['too few shops', 2, t => ({ nextAddBuildEventTs: t, curDayRemainAddBuildCnt: 1 }), []],
  [
    'the shops are busy',
    7,
    t => ({ nextAddBuildEventTs: t, curDayRemainAddBuildCnt: 1, eventList: [101, 102, 103] }),
    [],
  ],
  ['room for a visitor', 7, () => ({ curDayRemainAddPersonCnt: 1, eventList: [201, 202, 203] }), [VISITORS]],
  ['four visitors for seven shops', 7, () => ({ curDayRemainAddPersonCnt: 1, eventList: [201, 202, 203, 204] }), []],
  ['no visitors below three shops', 2, () => ({ curDayRemainAddPersonCnt: 1 }), []],
])('%s: with %d shops the server is asked accordingly', (_, shops, fields, kinds) => {
  reg.userMgr.buildCountKeyed = shops;
  home.updateEventBtn(events(fields(now)));
  ask();
  expect(askedFor()).toEqual(kinds);
});

test('a request that led to nothing is repeated after a while', () => {
  home.updateEventBtn(events({ nextAddBuildEventTs: now, curDayRemainAddBuildCnt: 5 }));
  // Seconds count from the start of the test, not from the previous call, and the result is the
  // total of requests so far.
  const after = (seconds: number) => {
    CommonTime.setServerTime(now + seconds);
    ask();
    return asked().length;
  };
  // The first request goes out at once, and the next only when 15 seconds have passed without an
  // answer.
  expect([0, 1, 14, 15, 16].map(after)).toEqual([1, 1, 1, 2, 2]);
  // A new list brings its own time: nothing is sent at 89, and the third request goes at 90.
  home.updateEventBtn(events({ nextAddBuildEventTs: now + 90, curDayRemainAddBuildCnt: 4 }));
  expect([after(89), after(90)]).toEqual([2, 3]);
});

test('the third shop begins it', () => {
  const begun = () => seen.sent.filter(({ id }) => id === reg.pb.M_ID_RANDOM_ALL_EVENTS).length;
  reg.userMgr.buildCountKeyed = 2;
  // With two shops this resets the state to not begun, whatever opening the town had sent. Hence
  // the count is taken after it.
  home.topics.buildEventList.produceBuildRandomThing();
  const before = begun();
  ask();
  expect(begun()).toBe(before);
  reg.userMgr.buildCountKeyed = 3;
  ask();
  // The second call shows that the list is fetched once and not at every asking.
  ask();
  expect(begun()).toBe(before + 1);
});

test('each event has its mark, visitors on the same spot share one', () => {
  const [first, second] = Object.entries(reg.db.RandomEvent).filter(([, row]) => row.type !== SHOPS);
  // Moves the second visitor to the spot of the first, so three events should light up only two
  // nodes.
  second![1].attachId = first![1].attachId;
  home.updateEventBtn(events({ eventList: [101, Number(first![0]), Number(second![0])] }));
  const shown = () => at(home, 'buildEventList').children.filter(({ active }) => active);
  expect(shown().map(({ name }) => name)).toEqual(['Mark_200100', `${first![1].attachId}`]);
  home.updateEventBtn(events({}));
  expect(shown()).toEqual([]);
});

test('a visitor is the same one until he has left, whoever comes or goes meanwhile', () => {
  const [visitor, row] = Object.entries(reg.db.RandomEvent).find(([, { type }]) => type !== SHOPS)!;
  const open = vi.fn();
  reg.commonUi = { ...reg.commonUi, createRandomEventLay: open };
  let draws = 0;
  // Each draw gives a higher number than the one before, so a newly made visitor can't match an
  // earlier one by chance.
  const lot = vi.spyOn(reg.tool, 'getRandom').mockImplementation(() => draws++);
  const calls = (shop: number) => {
    home.updateEventBtn(events({ eventList: [Number(visitor), shop] }));
    // The tap handler carries the visitor's number, so what the opened layer receives tells who
    // stands there.
    at(home, `buildEventList/${row.attachId}`).emit('click', {});
    return open.mock.lastCall![0].randomNumber;
  };
  const first = calls(101);
  expect([calls(102), calls(103)]).toEqual([first, first]);
  // Only visitors in the latest list are carried over, so an empty one forgets him and he comes
  // back as somebody else.
  home.updateEventBtn(events({}));
  expect(calls(101)).not.toBe(first);
  lot.mockRestore();
});

test('no visitor stands before the airship or the mark of a shop, which he would hide and whose taps he would take', () => {
  // Edges are in the coordinates of the node's parent, so comparing them needs layers that share
  // one origin.
  const edges = ({ x, y, width, height, anchorX, anchorY }: Node) => {
    const [left, bottom] = [x - width * anchorX, y - height * anchorY];
    return { left, bottom, right: left + width, top: bottom + height };
  };
  const marks = at(home, 'buildEventList').children.filter(({ name }) => name.startsWith('Mark_'));
  // As large as the picture that they wait for.
  for (const mark of marks) Object.assign(mark, { width: 76, height: 90 });
  const hidden = [at(home, 'mansionLay/airship'), ...marks].map(edges);
  const inTheWay = SPOTS.filter((_, index) => {
    // Spots are named from 1, the array counts from 0.
    const visitor = edges(at(home, `buildEventList/${index + 1}`));
    return hidden.some(({ left, right, bottom, top }) => {
      const isBeside = visitor.left > right || visitor.right < left;
      // Two boxes collide only if they overlap both sideways and in height. One that merely
      // touches from above or below is still allowed.
      return !isBeside && visitor.top > bottom && visitor.bottom < top;
    });
  });
  // If the marks were named differently, the filter would find none and only the airship would be
  // checked.
  expect(marks).not.toEqual([]);
  expect(inTheWay).toEqual([]);
});

test('the mark over a visitor hides nobody who waits behind him', () => {
  // Both distances must be small: two spots 50 apart sideways and 120 in height are fine.
  const hides = ([a, b]: typeof SPOTS) => Math.abs(a!.x - b!.x) < 60 && Math.abs(a!.y - b!.y) < 110;
  // Pairs each spot only with later ones, so none meets itself and no pair comes twice.
  const pairs = SPOTS.flatMap((one, index) => SPOTS.slice(index + 1).map(other => [one, other]));
  expect(pairs.filter(hides)).toEqual([]);
});
