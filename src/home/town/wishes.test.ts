import { expect, test } from 'vitest';
import { mainButType } from '../../core/enums/home';
import { wishType } from '../../core/enums/social';
import { engine } from '../../engine';
import type { WishRumorTemp } from '../../net/records';
import { at, openTown } from '../testing';

test('whoever comes back to his town after hours sees the latest wishes, and soon has his peace', async () => {
  const home = await openTown();
  home.updateLayByState(mainButType.MISSION);
  for (let wish = 0; wish < 50; wish++) home.addWishRumorData({ operType: wishType.LIKE } as WishRumorTemp);
  home.showPlayerInfo(true);
  const seen = Array.from({ length: 30 }, () => {
    for (let step = 0; step < 10; step++) engine.step(0.1);
    return at(home, 'dianzanSpi').active;
  });
  expect(seen.slice(0, 5)).toContain(true);
  expect(seen.slice(-15)).not.toContain(true);
});
