/*
 * Plays mission stories on a test screen, and checks that long lines are drawn at the label's own
 * font size and that the player's picture follows his head.
 */
import { afterEach, expect, test } from 'vitest';
import { storyType } from '../core/enums/home';
import { reg } from '../core/registry';
import { Label, Sprite } from '../engine';
import { closeScreen, openScreen, pass, see, tap } from '../ui/testing';

afterEach(closeScreen);

test('what people say keeps its size, however long it gets', async () => {
  const stories = Object.values(reg.db.PlotText).filter(({ type }) => type === storyType.MISSION);
  // The lines of all mission stories are strung into one, so a single screen shows them all.
  const npc = stories.flatMap(story => story.npc);
  await openScreen(() => reg.commonUi.createStoryLay({ ...stories[0]!, npc }, () => {}));
  for (const { content } of npc) {
    tap('StroyLay');
    const label = see('contentLab').get(Label)!;
    // Trimming takes off the indent that the page types before each line. A label that had shrunk
    // its text would draw it smaller than fontSize.
    expect([`${label.text}`.trim(), label.drawn.fontSize]).toEqual([content, label.fontSize]);
    tap('StroyLay');
    pass(0.1);
  }
});

test('the player speaks with the face of his own head', async () => {
  const story = Object.values(reg.db.PlotText).find(({ type }) => type === storyType.MISSION)!;
  // A line without a name is spoken by the player.
  const npc = story.npc.filter(({ name }) => !name);
  await openScreen(() => reg.commonUi.createStoryLay({ ...story, npc }, () => {}), { player: { headUrl: '7' } });
  expect(see('selfSpr').get(Sprite)!.frame?.name).toBe('myGui/news/player_7');
});
