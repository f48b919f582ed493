/*
 * Leads a host through one festival, from the first sparkler to the prize of the ranking. The test
 * prepares friends and counters on the server, acts through the page, and reads the outcome from
 * the server's player and its list of banquets. The clock stands on a day of the festival until
 * the ranking's end is leapt over, so whatever needs a running festival comes before that.
 */
import { expect, test } from 'vitest';
import { ids } from '../../assets/tables/ids';
import { festivalAt, isOn, runsAt } from '../../server/calendar';
import { befriend } from '../../server/friends';
import { withGame } from '../browser/game';
import { eventually } from '../eventually';
import { leapWhile } from '../leapWhile';

const game = withGame();

test('a festival: things to light, points, a banquet with friends, a seat at another, and a prize', async () => {
  const { server } = game;
  // Leaves a festival that is already running, so that the next leap stops on the first day of a
  // new one and not in the middle of this one.
  leapWhile(server, now => festivalAt(now) > 0);
  leapWhile(server, now => !festivalAt(now));
  const player = game.settle('host');
  // Without a title nobody is offered his gift of the day, which would lie over the festival.
  player.identityId = 0;
  const friends = server.population.near(player, 2);
  for (const friend of friends) befriend(player, friend);
  const held = () => player.items.find(({ itemType }) => itemType === ids.sparkler)?.num ?? 0;

  const hand = await game.enter('host');
  const { page } = hand;
  // The page must have learned of the festival before the mansion is tapped.
  await page.waitForFunction(() => reg!.userMgr.festivalTypeId > 0);

  // The fiftieth tap on the mansion brings something to light, which he is shown.
  const before = held();
  // Puts the count 49 above the festival's own mark, so the single tap that follows is the
  // fiftieth.
  player.deeds.taps = player.festive.taps + 49;
  await hand.tap('mansionTouchLay');
  await eventually(() => expect(held()).toBe(before + 1));
  await hand.tap('singlePrizeLay');

  await page.evaluate(() => reg!.commonUi.createActivityCommonLay());
  await hand.tap('进入活动');
  await hand.tap('tenTog');
  await hand.tap('useBtn');
  await eventually(() => expect(held()).toBe(0));
  player.celebrated += 100;

  await hand.tap('openBtn');
  await hand.tap('举办宴会');
  await hand.tap('privateBtn');
  await hand.tap('tips');
  await hand.tap('friendBtn');
  await hand.tap('modelNode1 > inviteBut');
  await hand.tap('modelNode2 > inviteBut');
  // Throws while the banquet does not exist yet. Inside `eventually` that merely leads to another
  // try.
  const own = () => server.commons.banquets.find(({ masterId }) => masterId === player.playerId)!;
  // Both friends must have a seat, in whatever order, and other guests may sit there too.
  await eventually(() =>
    expect(own().seats.map(({ userId }) => userId)).toEqual(
      expect.arrayContaining(friends.map(({ playerId }) => playerId)),
    ),
  );
  await hand.tap('closeBut');
  await hand.see(friends[0]!.playerName);
  await hand.tap('guanbiBut');

  await hand.tap('modelNode1 > enterBtn');
  await hand.tap('sitBtn');
  await hand.tap('modelNode1');
  await hand.tap('chuzhanBut');
  const isGuest = () =>
    server.commons.banquets.some(({ seats }) => seats.some(({ userId }) => userId === player.playerId));
  await eventually(() => expect(isGuest()).toBe(true));
  await hand.tap('guanbiBut');
  await hand.tap('guanbiBut');

  await hand.tap('rankBtn');
  // Picked before the leap, because `isOn` asks for a run that is on at this moment.
  const race = runsAt(server.now()).find(
    run => run.activity.activityType === festivalAt(server.now()) && isOn(run, server.now()),
  )!;
  // Sixty seconds past the end, when the page counts down the time for collecting prizes.
  server.advance(race.endTime - server.now() + 60);
  await hand.see('领奖倒计时:');
  // Copies the number, so the comparison below sets the old amount against the player's new one.
  const { diamond } = player;
  await hand.tap('rewardBtn');
  await hand.see('已领取');
  expect(player.diamond).toBeGreaterThan(diamond);
  expect(hand.errors).toEqual([]);
});
