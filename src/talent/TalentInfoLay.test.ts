/*
 * Checks where the popup says a talent can be found, and when that way is hidden, over or open.
 * Each test opens a screen, shows somebody picked by his way or by his tier, changes one condition
 * and shows him again. The popup is closed in between, because the way is worked out when a talent
 * is drawn.
 */
import { afterEach, expect, test } from 'vitest';
import { FROM_TIERS, talentId } from '../../assets/tables/joining';
import { find } from '../../tests/sight';
import { DAY } from '../core/CommonTime';
import { mainButType } from '../core/enums/home';
import { reg } from '../core/registry';
import { ScrollView } from '../engine';
import { appear, closeScreen, openScreen, pass, read, see, soon, tap, texts } from '../ui/testing';

afterEach(closeScreen);

/** Shows somebody who comes that way, and says who it is. */
function show(way: string): string {
  // Matches the beginning of getWay, since the place and further ways may follow the text.
  const { Id, name, type } = Object.values(reg.db.TalentDB).find(({ getWay }) => getWay.startsWith(way))!;
  reg.commonUi.createShowTalentInfo(Id, type, []);
  return name;
}

test('whoever comes with the first payment is shown without a way to him where nothing is sold', async () => {
  const way = '首充好礼';
  await openScreen(() => show(way));
  await read(way);
  reg.commonUi.getLastLayer()?.destroy();
  // The name must still be read below, which proves that the popup is there and just the way is
  // gone.
  reg.config.canPay = false;
  await read(show(way));
  expect(texts()).not.toContain(way);
});

test('the way to the first week is there once that has begun for the player', async () => {
  const way = '七日庆';
  await openScreen(() => show(way), { plots: 0 });
  expect(texts()).not.toContain(way);
  reg.commonUi.getLastLayer()?.destroy();
  reg.userMgr.goldSpeed = '300';
  await read(show(way), way);
  reg.commonUi.getLastLayer()?.destroy();
  // The week is still running here, so it is this setting alone that hides the way.
  reg.config.isBanShu = true;
  await read(show(way));
  expect(texts()).not.toContain(way);
});

test('whoever missed somebody in the first week reads that it is over, and is not sent there', async () => {
  const { game } = await openScreen(() => show('七日庆'));
  await appear('qianwangBut');
  // Eight days lie safely past a week. The button was awaited first, so the way was open before
  // the clock moved.
  game.advance(8 * DAY);
  await soon(() => expect(reg.ui.main!.isShowBut(mainButType.OPEN_SERVER)).toBe(false));
  reg.commonUi.setAllLayDestroy();
  await read(show('七日庆'), '七日庆（已结束）');
  expect(find('qianwangBut')).toBeUndefined();
});

test('the way to what paying brings ends at the level that brings this talent', async () => {
  // Takes the two ends of the tiers, so that going from the last to the first has to move the tab
  // strip all the way back to offset 0.
  const [first, last] = [FROM_TIERS[0]!, FROM_TIERS.at(-1)!].map(talentId) as [number, number];
  await openScreen(() => reg.commonUi.createShowTalentInfo(last), { player: { talents: [] } });
  // The second time the level that he has seen before is still open beneath.
  for (const talent of [last, first]) {
    reg.commonUi.createShowTalentInfo(talent);
    await appear('qianwangBut');
    tap('qianwangBut');
    await appear('renSpr');
    tap('renSpr');
    await read(reg.db.TalentDB[talent]!.name);
    reg.commonUi.getLastLayer()?.destroy();
    pass(0.5);
  }
  // Its tab is in sight again.
  expect(see('tiers').get(ScrollView)!.getScrollOffset().x).toBe(0);
});
