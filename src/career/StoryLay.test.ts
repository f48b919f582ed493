import { afterEach, expect, test } from 'vitest';
import { storyType } from '../core/enums/home';
import { reg } from '../core/registry';
import { Label } from '../engine';
import { closeScreen, openScreen, pass, see, tap } from '../ui/testing';

afterEach(closeScreen);

test('what people say keeps its size, however long it gets', async () => {
  const stories = Object.values(reg.db.PlotText).filter(({ type }) => type === storyType.MISSION);
  const npc = stories.flatMap(story => story.npc);
  await openScreen(() => reg.commonUi.createStoryLay({ ...stories[0]!, npc }, () => {}));
  for (const { content } of npc) {
    tap('StroyLay');
    const label = see('contentLab').get(Label)!;
    expect([`${label.text}`.trim(), label.drawn.fontSize]).toEqual([content, label.fontSize]);
    tap('StroyLay');
    pass(0.1);
  }
});
