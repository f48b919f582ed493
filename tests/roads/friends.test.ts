/*
 * Runs two pages side by side against one server and follows a friendship from request to parting.
 * What one player does by hand is checked in the server's records and, for talk and names, in the
 * other's page. The steps build on each other: both must be friends before they chat and visit,
 * and the visits leave each in the other's home, where the like is given.
 */
import { expect, test } from 'vitest';
import { SMALL, withGame } from '../browser/game';
import type { Hand } from '../browser/hand';
import { eventually } from '../eventually';

const game = withGame();

/**
 * Both belong to the same union, without which the union's channel would not carry a line from one
 * to the other.
 */
const UNION = '算盘';

test('two players meet, talk in every channel, visit each other and part', async () => {
  const settle = (account: string, name: string) =>
    // So low in town that no calendar opens by itself.
    Object.assign(game.settle(account, name, 5), { unionName: UNION, identityId: 0 });
  const [mei, old] = [settle('mei', '卖花的小梅'), settle('old', '磨刀的老周')];
  const enter = async (account: string) => {
    const hand = await game.enter(account, SMALL);
    await hand.go('FRIEND');
    await hand.see('inputBut');
    return hand;
  };
  const hers = await enter('mei');
  const his = await enter('old');
  // Reads the page again and again until the text turns up, since it has to travel through the
  // server first.
  const reads = (hand: Hand, text: string) => eventually(async () => expect(await hand.read()).toContain(text));

  await hers.tap('inputBut');
  await hers.type('inputEdb', old.playerName);
  await hers.tap('searchBut');
  await reads(hers, old.playerName);
  await hers.tap('ssBut');
  await eventually(() => expect(old.applies).toEqual([mei.playerId]));
  await his.tap('shenBut');
  await his.tap('agreeBut');
  await eventually(() => expect(mei.friends).toContain(old.playerId));
  await hers.tap('closeBut');

  const say = async (hand: Hand, text: string) => {
    await hand.type('edb', text);
    await hand.tap('laBut');
  };
  await Promise.all([hers, his].map(hand => hand.tap('liaotianBut')));
  await say(hers, '刀磨好了吗');
  await reads(his, '刀磨好了吗');
  await say(his, '换一束花');
  await reads(hers, '换一束花');
  await Promise.all([hers, his].map(hand => hand.tap('returnBut')));
  // The first line carries a tag to see that talk is shown as text: `<b>` has to arrive as
  // `&lt;b&gt;`. The second has none, so `replace` leaves it as it is.
  for (const [channel, line] of [
    ['世界', '卖花啦<b>'],
    ['商会', '自己人半价'],
  ] as const) {
    // Both change the channel before anything is said, so the listener is already there when the
    // line comes.
    await Promise.all([hers, his].map(hand => hand.tap(channel)));
    await say(hers, line);
    await reads(his, line.replace('<b>', '&lt;b&gt;'));
  }

  // Pairs each visitor with the other player as host: her page shows his home, his page hers.
  for (const [hand, host] of [
    [hers, old],
    [his, mei],
  ] as const) {
    await hand.tap('好友');
    await hand.tap('ssBut');
    // The closing colour tag belongs to the text that is read, as the name is coloured and the
    // rest is not.
    await reads(hand, `${host.playerName}</color>的家`);
  }
  await hers.tap('worldCircleBut');
  await his.tap('likeBut');
  // He is standing in her home, so his like is noted with her, under his id.
  await eventually(() => expect(mei.wishes[0]).toMatchObject({ userid: old.playerId, operType: 1 }));
  // Her page must hear of the like as well, without being reloaded.
  await eventually(async () =>
    expect(await hers.page.evaluate(() => reg!.userMgr.wishRumorList[0]?.nickname)).toBe(old.playerName),
  );

  await hers.tap('closeBut');
  await hers.tap('headSpf');
  await hers.tap('gaimingBut');
  await hers.type('changeNameEdb', '开店的小梅');
  await hers.tap('quedingBut');
  await eventually(() => expect(mei.playerName).toBe('开店的小梅'));
  // His list of friends was loaded under the old name and has to take over the new one.
  await eventually(async () =>
    expect(await his.page.evaluate(() => reg!.userMgr.myFriends[0]?.playerName)).toBe('开店的小梅'),
  );

  await his.tap('worldCircleBut');
  await his.go('FRIEND');
  await his.tap('txSpr');
  await his.tap('but2');
  await his.tap('rightBut');
  // He alone ends the friendship, yet it must vanish from both lists.
  await eventually(() => expect([mei.friends, old.friends]).toEqual([[], []]));
  expect([...hers.errors, ...his.errors]).toEqual([]);
}, 240_000);
